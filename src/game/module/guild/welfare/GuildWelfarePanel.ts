import { FREE_GIFT, GuildConfHelp } from '#config/helpers/GuildConfHelp';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import type { Parts } from '#engine';

export interface GuildWelfarePanel extends Parts<'GuildWelfarePanelSkin'> {}

/** The gifts that wait for her. */
export class GuildWelfarePanel extends BaseUxComponent {
  constructor() {
    super();
    this.skinName = 'GuildWelfarePanelSkin';
  }

  protected override initUI(): void {
    this.addTouchEvent(this.btnAll, () => App.getCtrl('GuildCtrl').CGuildCGetGift());
  }

  open(): void {
    const gifts = App.getModel('GuildModel').getWelfare()?.boughtGiftList ?? [];
    const free = gifts.filter(({ type }) => type === FREE_GIFT);
    const bought = gifts.filter(gift => gift.type > 0 && GuildConfHelp.canCollect(gift));
    UxUtils.setList(this.list, [...free, ...bought]);
    this.labEmpty.visible = !gifts.length;
    const isWaiting = GuildConfHelp.getWelfareRed();
    this.btnAll.visible = isWaiting;
    RedPointUtils.showRedPoint2(this.btnAll, isWaiting, 0, 1, 4, 4);
  }
}
