import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import type { PrivilegeExAwardConf } from '#config/rows/welfare';
import { App } from '#core/App';
import type { Parts, StageTouch } from '#engine';

const PICTURES = 'assets/ui/places/year/';

export interface MonthCardExList extends Parts<'MonthCardExListSkin'> {}

/** A month's place in the case. Only the server knows whether its piece can be had. */
export class MonthCardExList extends BaseItemRender<PrivilegeExAwardConf> {
  constructor() {
    super();
    this.skinName = 'MonthCardExListSkin';
  }

  protected override dataChanged(): void {
    const row = this._data;
    if (!row) return;
    const { month } = row;
    const award = row.award[0];
    const isNow = month === WeifareConfHelp.getExAwardMonth();
    const { monthCardDays = 0, exAwardedMonths = [] } = App.getModel('WeifareModel').getPrivilegeCardInfo() ?? {};
    const isTaken = award !== undefined && exAwardedMonths.includes(month);
    const isWaiting = award !== undefined && !isTaken;

    this.currentState = isNow ? 'current' : 'normal';
    this.imgPlace.source = `${PICTURES}${month}.png`;
    this.labMonth.text = `${month}月`;
    this.slot.data = award ?? null;
    this.slot.alpha = isTaken ? 0.5 : 1;
    this.grpName.visible = award !== undefined;
    this.labName.text = this.slot.itemData?.itemConfig?.name ?? '';
    this.imgLock.visible = !award;
    this.btnGet.visible = isWaiting && monthCardDays > 0;
    this.btnGet.skinName = isNow ? 'BtnPrimarySSkin' : 'BtnPlainSSkin';
    this.grpHint.visible = isWaiting && monthCardDays <= 0;
    this.imgTick.visible = isTaken;
    this.grpNew.visible = isNow && isWaiting;
    this.imgRed.visible = isNow && this.btnGet.visible;
  }

  protected override onClick({ target }: StageTouch): void {
    const { _data } = this;
    if (!_data) return;
    if (target.isWithin(this.btnGet)) App.getCtrl('WeifareCtrl').CActorPrivilegeExAward(_data.month);
    else if (target.isWithin(this.slot)) this.slot.popupItemTips();
  }
}
