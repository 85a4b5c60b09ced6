import { App } from '#core/App';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';

const SHORTEST = 2;

export interface BusinessEditPanel extends Parts<'BusinessEditSkin'> {}

/** Gives a shop the player's own name. */
export class BusinessEditPanel extends BaseUxView {
  private businessId = 0;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'BusinessEditSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnCancel, this.closeSelf);
    this.addTouchEvent(this.btnOk, this.rename);
  }

  override open(businessId: number): void {
    super.open();
    this.title = App._T.find('TITLE9');
    this.businessId = businessId;
  }

  private rename(): void {
    const { text } = this.txtName;
    if (text.length < SHORTEST) return App.TipsCtrl.popTip(App._T.find('PopTips11'));
    if (App.WordFilter.filterWord(text).hasDirty) return App.TipsCtrl.popTip(App._T.find('PopTips12'));
    App.getCtrl('BusinessCtrl').CSetName(this.businessId, text);
    this.closeSelf();
  }
}
