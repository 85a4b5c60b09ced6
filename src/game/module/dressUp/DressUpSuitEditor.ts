import { DressUpConfHelp } from '#config/helpers/DressUpConfHelp';
import { App } from '#core/App';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Parts } from '#engine';

export interface DressUpSuitEditor extends Parts<'DressUpSuitEditorSkin'> {}

/** The name of the outfit that is being edited, which the player may change. */
export class DressUpSuitEditor extends BaseUxView {
  private _curSuitId = 0;

  constructor() {
    super();
    this.skinName = 'DressUpSuitEditorSkin';
    this.addTouchEvent(this.btn, this.onEdit);
    this.addEvent(Ev.FOCUS_OUT, this.edit, this.onEdited);
  }

  get curSuitId(): number {
    return this._curSuitId;
  }
  set curSuitId(id: number) {
    this._curSuitId = id;
    this.updateUI();
  }

  private get plan() {
    return App.getModel('DressUpModel').getSuitData(this._curSuitId);
  }

  /** The outfit is there to be named. */
  get isUnlock(): boolean {
    return this.plan !== undefined;
  }

  updateUI(): void {
    this.showInput(false);
    this.imgLock.visible = this._curSuitId === App.getModel('DressUpModel').data?.suitId;
    this.labSuitName.text = this.plan?.suitName || DressUpConfHelp.getPlanName(this._curSuitId);
  }

  private showInput(on: boolean): void {
    this.edit.visible = on;
    this.labSuitName.visible = !on;
  }

  private onEdit(): void {
    if (!this.isUnlock) return;
    this.edit.text = this.labSuitName.text;
    this.showInput(true);
    this.edit.focus();
  }

  /** The new name shows when the server has taken it. */
  private onEdited(): void {
    this.showInput(false);
    const { plan } = this;
    const suitName = this.edit.text;
    if (!plan || !suitName || suitName === plan.suitName) return;
    App.getCtrl('DressUpCtrl').CDressUpUpdateSuit({ id: plan.id, suitName, clotheIds: Object.values(plan.clotheMap) });
  }
}
