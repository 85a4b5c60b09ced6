/*
 * Ties the dialogue's buttons to what they do, and decides for each line which of them show. The
 * view calls begin when it opens, show when a line has come in, and take with the target of a
 * touch before reading that touch as a wish to go on. Leaving and skipping ask first: the dialogue
 * is held while the question is open and resumes when it closes. Speed and reading by itself are
 * passed on to the pace.
 */
import type { StoryLine } from '#common/dialogue/StoryLine';
import { PlotEvents } from '#common/events/PlotEvents';
import { CommonTipsViewParam } from '#common/tips/CommonTipsViewParam';
import { DialogueConfHelp } from '#config/helpers/DialogueConfHelp';
import type { DialogueConf } from '#config/rows/dialogue';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import type { DisplayObject } from '#engine';
import type { CreationStory } from './CreationStory.ts';
import type { DialogueCommonView } from './DialogueCommonView.ts';
import type { DialoguePace } from './DialoguePace.ts';
import { TextBox } from './TextBox.ts';

/** What the player can do with a dialogue, beside reading on: leave it, skip it, read again, let it go by itself. */
export class DialogueButtons {
  constructor(
    private readonly view: DialogueCommonView,
    private readonly pace: DialoguePace,
    private readonly creation: CreationStory,
  ) {}

  /** What she has read before may be skipped. For a contest's story the server knows. */
  begin({ isNew, sectionId }: StoryLine): void {
    const { view } = this;
    // A missing isNew hides the button too; just an explicit false counts as read.
    view.btnJump.visible = isNew === false;
    view.eJumpBtn.visible = App.GmMgr.isOpen;
    if (!sectionId) return;
    const plot = App.getModel('PlotModel');
    const follow = () => {
      // This can show the button but doesn't hide it, so a story known as read from begin stays
      // skippable.
      if (plot.getStoryReadState(sectionId)) view.btnJump.visible = true;
    };
    plot.addEventListen(PlotEvents.PLOT_UPDATE_STORY_READ_STATE, follow, view);
  }

  show(row: DialogueConf): void {
    const { view, pace } = this;
    const isThought = TextBox.isThought(row);
    const { isRunning } = this.creation;
    view.eBackBtn.visible = view.eReviewBtn.visible = !isThought && !isRunning;
    view.btnSpeed.visible = pace.canChoose && !isRunning;
    view.eAutoPlayBtn.visible = !isThought;
  }

  /** False for a tap beside them. */
  take(target: DisplayObject): boolean {
    const { view, pace, creation } = this;
    const skip = () => this.ask('跳过剧情', '确认跳过该剧情', () => view.DialogueFinish());
    const taps = new Map<DisplayObject, () => void>([
      [view.eBackBtn, () => this.ask('退出剧情', '确认退出剧情？退出将不保留当前进度。', () => this.quit())],
      [view.btnJump, skip],
      [view.eJumpBtn, skip],
      [view.eReviewBtn, () => this.showLog()],
      [view.eAutoPlayBtn, () => pace.setIsAuto(!DialogueConfHelp.isAuto)],
      [view.btnSpeed, () => pace.changeSpeed()],
      [view.btnFast, () => creation.onBtnFast()],
    ]);
    // Buttons are found by identity: a target that isn't itself a key of the map gives undefined,
    // and the view handles the tap.
    const act = taps.get(target);
    act?.();
    return act !== undefined;
  }

  private ask(title: string, question: string, agreed: () => void): void {
    const { view } = this;
    // Stops the writer and the timer before the question opens, so no line goes on behind it.
    view.stopStr();
    const param = new CommonTipsViewParam(title, question, 2, [], new CallFunc(agreed, view));
    App.ViewMgr.open(App.ViewConf.CommonTipsView, [param], new CallFunc(view.playStr, view));
  }

  /** Whoever waits for the end isn't told. */
  private quit(): void {
    const { view } = this;
    view.closeCb?.free();
    // Emptied before closeSelf, so closing finds no callback to run.
    view.closeCb = null;
    view.closeSelf();
  }

  private showLog(): void {
    // Read before auto is turned off, to restore it later. If it was on and the line is already
    // written, coming back goes straight to the next line.
    const { isAuto } = DialogueConfHelp;
    this.pace.setIsAuto(false);
    const back = new CallFunc(() => this.pace.setIsAuto(isAuto), this.view);
    App.ViewMgr.open(App.ViewConf.DialogueDetailsTipsView, [this.view.record], back);
  }
}
