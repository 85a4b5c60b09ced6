import type { StoryLine } from '#common/dialogue/StoryLine';
import { ClientReportDataType } from '#common/report/events';
import { Reporter } from '#common/report/Reporter';
import { DialogueConfHelp } from '#config/helpers/DialogueConfHelp';
import type { DialogueConf } from '#config/rows/dialogue';
import { App } from '#core/App';
import { type Callback, CallFunc } from '#core/CallFunc';
import { checkHasGuoChange, guoChangEff } from '#core/utils/curtain';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type Group, type Parts, type StageTouch, Tween } from '#engine';
import { resources } from '#engine/assets/ResourceLoader';
import { CreationStory } from './CreationStory.ts';
import { DialogueButtons } from './DialogueButtons.ts';
import { DialoguePace } from './DialoguePace.ts';
import { Portraits } from './Portraits.ts';
import { ReadingTimes } from './ReadingTimes.ts';
import { Scenery } from './Scenery.ts';
import { TextBox } from './TextBox.ts';

/** What makes a dialogue go on: a tap, time, or the end of the first evening's ride. */
export type Source = 'tap' | 'time' | 'ride';

/** Where the skin has the sign that a tap goes on. */
const ARROW_Y = 164;

export interface DialogueCommonView extends Parts<'DialogueCommonViewSkin'> {}

/**
 * Plays a dialogue, line by line. Each line loads its pictures, comes in, is written, waits, and goes:
 *
 *   App.ViewMgr.open(App.ViewConf.DialogueCommonView, [{ id: 10001, step: 1 }], whenItIsOver);
 *
 * With a function as its second parameter it stays open at the end and calls that instead.
 */
export class DialogueCommonView extends BaseUxView {
  storyLine!: StoryLine;
  /** The lines so far. At the end of a dialogue comes one that doesn't exist. */
  record: (DialogueConf | undefined)[] = [];
  /** The line that shows. */
  row: DialogueConf | undefined;
  portraits!: Portraits;
  box!: TextBox;

  private scenery!: Scenery;
  private pace!: DialoguePace;
  private creation!: CreationStory;
  private buttons!: DialogueButtons;
  private whenOver: (() => void) | null = null;
  /** A line comes, is written, or goes. */
  private bActioning = false;
  /** The player is asked something. */
  private isTips = false;
  /** Carries the pauses between a line's steps; the next line ends them. */
  private readonly steps = {};
  /** Counts what is loaded, since only the latest line may come. */
  private loading = 0;
  private times: ReadingTimes | null = null;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'DialogueCommonViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.portraits = new Portraits(this);
    this.scenery = new Scenery(this);
    this.box = new TextBox(this, () => this.onWritten());
    this.pace = new DialoguePace(this);
    this.creation = new CreationStory(this);
    this.buttons = new DialogueButtons(this, this.pace, this.creation);
    this.labSerial.text = '';
    this.addTouchEvent(this, this.onTouchEvent);
  }

  override open(storyLine: StoryLine, whenOver?: Callback | null, receiver?: unknown): void {
    super.open();
    this.storyLine = storyLine;
    this.whenOver = whenOver ? () => whenOver.call(receiver) : null;
    this.times = null;
    this.record = [];
    this.isTips = false;
    const { clothesArr, id, step } = storyLine;
    const { suitId } = App.getModel('DressUpModel').data ?? {};
    this.portraits.dress(clothesArr ?? (suitId ? App.getModel('DressUpModel').getSuitClothes(suitId) : []));
    this.pace.begin();
    this.buttons.begin(storyLine);
    this.swingArrow();
    this.setStep(id, step);
  }

  /** It belongs to the story: how long players read is counted. */
  setPlotChapters(chapter: number, section: number): void {
    if (this.storyLine.isNew) this.times = new ReadingTimes(`${chapter}_${section}`);
  }

  // ---- a line comes

  setStep(id: number, step = 1): void {
    this.times?.step(step);
    if (App.DeviceUtils.isLocation) this.labSerial.text = `id:${id}  step:${step}`;
    this.bActioning = true;
    this.pace.isQuick = false;
    Tween.removeTweens(this.steps);
    this.row = DialogueConfHelp.getDialogueConf(id, step);
    this.record.push(this.row);
    if (!this.row) return this.end();
    const { row } = this;
    this.load(Scenery.picturesOf(row), () => this.enter(row));
  }

  /** Goes on when all pictures are there, or can't be had. */
  private load(pictures: readonly string[], then: () => void): void {
    const turn = ++this.loading;
    let missing = pictures.length;
    const arrived = () => {
      if (--missing <= 0 && turn === this.loading && this.stage) then();
    };
    if (!missing) then();
    for (const picture of pictures) resources.load(picture, arrived, this, 'image');
  }

  private enter(row: DialogueConf): void {
    if (checkHasGuoChange()) guoChangEff(false);
    this.scenery.enter(row);
    this.after(this.portraits.enter(row), () => {
      this.scenery.illustrate(row);
      this.buttons.show(row);
      this.box.enter(row);
      this.portraits.speak();
      if (this.creation.isRunning) {
        Reporter.log(ClientReportDataType.newGuideDialogue, 0, `${row.id}_${row.step}`);
      }
    });
  }

  private onWritten(): void {
    this.portraits.rest();
    this.eArrowImage.visible = !TextBox.isThought(this.row);
    this.bActioning = false;
    this.pace.onWritten(this.row!);
    this.prefetch();
  }

  /** What comes next is there when it is asked for. */
  private prefetch(): void {
    const { id, step, next } = this.row!;
    for (const [nextId, nextStep] of next.length ? next : [[id, step + 1] as const]) {
      const row = DialogueConfHelp.getDialogueConf(nextId, nextStep);
      for (const picture of row ? Scenery.picturesOf(row) : []) resources.load(picture, () => {}, null, 'image');
    }
  }

  // ---- and goes

  next(source: Source): void {
    const { row } = this;
    if (!row || this.creation.takes(row, source)) return;
    this.bActioning = true;
    this.eArrowImage.visible = false;
    this.pace.stopWaiting();
    this.after(this.scenery.leavePictures(row), () => {
      this.portraits.rest();
      this.after(Math.max(this.portraits.leave(), this.box.leave(row)), () => {
        this.after(this.scenery.leavePlace(row), () => {
          this.bActioning = false;
          this.goOn(row);
        });
      });
    });
  }

  private goOn({ id, step, next }: DialogueConf): void {
    const [first] = next;
    if (!first) return this.setStep(id, step + 1);
    if (next.length === 1 && !first[2]) return this.setStep(first[0], first[1]);
    this.stopStr();
    const choose = (index: number) => {
      this.playStr();
      const [nextId, nextStep] = next[index]!;
      this.setStep(nextId, nextStep);
    };
    App.ViewMgr.open(App.ViewConf.DialogueTipsView, [next, new CallFunc(choose, this)]);
  }

  private after(ms: number, then: () => void): void {
    if (ms) Tween.get(this.steps, { override: true }).wait(ms).call(then);
    else then();
  }

  private end(): void {
    if (this.whenOver) return this.whenOver();
    this.times?.end();
    this.DialogueFinish();
  }

  DialogueFinish(): void {
    this.closeSelf();
  }

  // ---- what the player does

  /** Nothing goes on by itself, and nobody is asked anything. */
  get isIdle(): boolean {
    const isReading = this.stage !== null && this.row !== undefined;
    return isReading && !this.bActioning && !this.isTips && !App.ViewMgr.isShow('DialogueTipsView');
  }

  private onTouchEvent({ target }: StageTouch): void {
    if (this.buttons.take(target)) return;
    if (this.bActioning) this.pace.isQuick = true;
    else if (this.isIdle && !DialogueConfHelp.isAuto) this.next('tap');
  }

  /** Holds everything while the player is asked something. */
  stopStr(): void {
    this.isTips = true;
    this.box.writer.pause();
    this.pace.stopWaiting();
  }

  playStr(): void {
    if (!this.isTips || !this.stage) return;
    this.isTips = false;
    this.box.writer.resume();
    if (this.isIdle) this.pace.wait();
  }

  // ---- its end

  override close(): void {
    Tween.removeTweens(this.steps);
    Tween.removeTweens(this.eArrowImage);
    this.box.writer.stop();
    this.pace.stopWaiting();
    super.close();
    for (const key of ['DialogueTipsView', 'CommonTipsView', 'DialogueDetailsTipsView']) App.ViewMgr.close(key);
    this.creation.end();
    this.portraits.release();
  }

  private swingArrow(): void {
    const { eArrowImage: arrow } = this;
    arrow.visible = false;
    Tween.removeTweens(arrow);
    arrow.y = ARROW_Y;
    Tween.get(arrow, { loop: true })
      .to({ y: ARROW_Y - 10 }, 500)
      .to({ y: ARROW_Y }, 500);
  }
}
