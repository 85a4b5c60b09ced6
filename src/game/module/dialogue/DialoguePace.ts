import { DialogueConfHelp } from '#config/helpers/DialogueConfHelp';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import type { DialogueConf } from '#config/rows/dialogue';
import { App } from '#core/App';
import type { DialogueCommonView } from './DialogueCommonView.ts';

/** Characters a second, by the speed that the player has chosen. */
const SPEEDS = [20, 60] as const;
const QUICK = 60;
/** How long a line stands before the next one comes by itself. */
const READ = 1000;
/** The speed as the server keeps it. */
const KEY = 'dialogueSpeed';

/** How fast a dialogue goes, and whether by itself. */
export class DialoguePace {
  /** The player may choose the speed. */
  canChoose = false;

  private curSpeed = 1;
  private _isQuick = false;

  constructor(private readonly view: DialogueCommonView) {
    this.showAuto(false);
  }

  begin(): void {
    this.canChoose = App.getModel('PlotModel').hasPassed(PlotConfHelp.getPlotSettingConf().openSpeed);
    this.curSpeed = 1;
    if (this.canChoose) {
      const kept = App.getModel('CommModel').getClientDataValue(KEY);
      if (kept) this.curSpeed = Number(kept);
      else this.keep();
    }
    this.showSpeed();
  }

  // ---- how fast

  /** The line is written at full pace. */
  set isQuick(value: boolean) {
    this._isQuick = value;
    this.showSpeed();
  }

  changeSpeed(): void {
    this.curSpeed = (this.curSpeed % SPEEDS.length) + 1;
    this.keep();
    this.showSpeed();
  }

  private keep(): void {
    App.getModel('CommModel').setClientDataByKey(KEY, this.curSpeed);
    App.getCtrl('CommCtrl').sendClientData();
  }

  private showSpeed(): void {
    this.view.btnSpeed.label = `x${this.curSpeed}`;
    this.view.box.writer.speed = this._isQuick ? QUICK * this.curSpeed : SPEEDS[this.curSpeed - 1]!;
  }

  // ---- by itself

  setIsAuto(on: boolean): void {
    this.showAuto(on);
    if (!on) this.stopWaiting();
    else if (this.view.isIdle) this.view.next('time');
  }

  onWritten({ id, step }: DialogueConf): void {
    if (!DialogueConfHelp.getDialogueConf(id, step + 1)) this.setIsAuto(false);
    this.wait();
  }

  /** The line has been written; the next one comes in a moment. */
  wait(): void {
    this.stopWaiting();
    if (DialogueConfHelp.isAuto) App.TimerMgr.doTimer(READ, 1, this.goOn, this);
  }

  stopWaiting(): void {
    App.TimerMgr.remove(this.goOn, this);
  }

  private goOn(): void {
    if (this.view.isIdle) this.view.next('time');
  }

  private showAuto(on: boolean): void {
    DialogueConfHelp.isAuto = on;
    const { eAutoPlayBtn } = this.view;
    eAutoPlayBtn.label = on ? '停止自动' : '自动播放';
    eAutoPlayBtn.icon = on ? 'kit_json.glyph_pause_w' : 'kit_json.glyph_play_w';
  }
}
