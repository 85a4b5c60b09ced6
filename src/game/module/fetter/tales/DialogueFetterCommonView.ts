import { Typewriter } from '#common/dialogue/Typewriter';
import { PLAYER } from '#common/dialogue/words';
import { CommonTipsViewParam } from '#common/tips/CommonTipsViewParam';
import { DialogueConfHelp } from '#config/helpers/DialogueConfHelp';
import type { DialogueConf } from '#config/rows/dialogue';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type Group, type Parts, type StageTouch, Tween } from '#engine';
import type { FetterView } from '../FetterView.ts';

export interface DialogueFetterCommonView extends Parts<'DialogueFetterCommonViewSkin'> {}

/** Characters a second. */
const SPEED = 10;
const FADE = 300;

/** A talk between her and the man who stands before her: their lines in bubbles, and what she may answer. */
export class DialogueFetterCommonView extends BaseUxView {
  private row: DialogueConf | undefined;
  private readonly writers: { his: Typewriter; hers: Typewriter };
  /** Told whether he speaks, and with which face. */
  private speaks: CallFunc | null = null;
  private ends: CallFunc | null = null;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'DialogueFetterCommonViewSkin';
    const writer = (label: ConstructorParameters<typeof Typewriter>[0]) =>
      Object.assign(new Typewriter(label, () => this.written()), { speed: SPEED });
    this.writers = { his: writer(this.labChat1), hers: writer(this.labChat2) };
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this, this.onTouchEvent);
  }

  override open(dialogueId?: number, speaks: CallFunc | null = null, ends: CallFunc | null = null): void {
    super.open();
    this.speaks = speaks;
    this.ends = ends;
    for (const bubble of [this.grpChat1, this.grpChat2]) Object.assign(bubble, { visible: false, alpha: 0 });
    if (dialogueId) this.show(dialogueId, 1);
  }

  override close(): void {
    super.close();
    for (const writer of Object.values(this.writers)) writer.stop();
  }

  private get isHers(): boolean {
    return this.row?.name === PLAYER;
  }

  private get writer(): Typewriter {
    return this.isHers ? this.writers.hers : this.writers.his;
  }

  private show(dialogueId: number, step: number): void {
    this.row = DialogueConfHelp.getDialogueConf(dialogueId, step);
    this.grpBtn.visible = false;
    if (!this.row) return this.ends?.exep([true]);
    if (!this.isHers) this.speaks?.exepn([true, this.row.face[0]]);
    this.imgDi1.visible = this.isHers;
    this.imgDi2.visible = !this.isHers;
    const bubble = this.isHers ? this.grpChat2 : this.grpChat1;
    if (bubble.visible) bubble.alpha = 1;
    else {
      bubble.visible = true;
      Tween.get(bubble, { override: true }).to({ alpha: 1 }, FADE);
    }
    this.writer.write(App.TextFlowMaker.generateTextFlow(this.row.str));
  }

  /** Now he listens, and she may answer. */
  private written(): void {
    const { next, face } = this.row!;
    if (!this.isHers) this.speaks?.exepn([false, face[0]]);
    [this.btnOne, this.btnTwo, this.btnThree].forEach((button, i) => {
      const answer = next[i]?.[2] ?? '';
      button.label = answer;
      button.visible = button.includeInLayout = answer !== '';
    });
    this.grpBtn.visible = next.some(([, , answer]) => answer);
  }

  private onTouchEvent({ target }: StageTouch): void {
    if (!this.row) return;
    if (this.writer.isWriting) return this.writer.finish();
    if (target.isWithin(this.btnBack)) return this.askToLeave();
    const { next, id, step } = this.row;
    const chosen = [this.btnOne, this.btnTwo, this.btnThree].findIndex(button => target.isWithin(button));
    if (chosen < 0) App.SoundMgr.playUIClick();
    if (chosen < 0 && this.grpBtn.visible) return;
    const [toId, toStep] = next[Math.max(0, chosen)] ?? [id, step + 1];
    if (chosen >= 0) this.labChat2.text = next[chosen]![2] ?? '';
    this.show(toId, toStep);
  }

  private askToLeave(): void {
    const leave = () => App.ViewMgr.getView<FetterView>('FetterView')?.closeDialogue();
    const question = new CommonTipsViewParam('结束闲聊', '确认结束闲叙？', 2, [], new CallFunc(leave, this));
    App.ViewMgr.open(App.ViewConf.CommonTipsView, [question]);
  }
}
