import { AdCouponBaseView } from '#common/advert/AdCouponBaseView';
import type { SlotItem } from '#common/widgets/slots/SlotItem';
import { AdType } from '#config/AdType';
import { GuildConfHelp } from '#config/helpers/GuildConfHelp';
import { eItemType } from '#config/itemTypes';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { ColorUtil } from '#core/utils/ColorUtil';
import { Ev, type ItemTap, type List } from '#engine';
import { GuildModel } from '../GuildModel.ts';

const ADVERT = 1;

/** A donation for an advert: it costs her half a minute. */
export class GuildLMJX extends AdCouponBaseView {
  private leftToday = 0;

  protected override initSkin(): void {
    this.skinName = 'GuildLMJXSkin';
  }

  protected override initUI(): void {
    super.initUI();
    const { addFund, addCoin } = GuildConfHelp.getGuildDonateConf(ADVERT);
    const list = this.part<List>('listAwards')!;
    UxUtils.setList(list, [
      { type: eItemType.Guild_FUND, id: 0, count: addFund },
      { type: eItemType.GUILD_COIN, id: 0, count: addCoin },
    ]);
    this.addEvent(Ev.ITEM_TAP, list, this.explain);
  }

  override open(): void {
    super.open(AdType.GUILD_DONATION);
    this.setTitle('联盟捐献');
    this.setDis('观看视频可完成一次联盟捐献\n并免费获得');
  }

  protected override addModelEvents(): void {
    super.addModelEvents();
    App.getModel('GuildModel').addEventListen(GuildModel.GUILD_DONATE_CHANGE, this.showLeft, this, true);
  }

  private showLeft(): void {
    const { donateTimes } = GuildConfHelp.getGuildDonateConf(ADVERT);
    this.leftToday = donateTimes - (App.getModel('GuildModel').getDonate()?.adCnt ?? 0);
    const color = this.leftToday > 0 ? ColorUtil.COMMON_BUY_GREEN : ColorUtil.COMMON_BUY_RED;
    this.setItemCount(`（今日免费次数：<font color=${color}>${this.leftToday}</font>/${donateTimes}）`);
  }

  private explain({ row }: ItemTap): void {
    (row as SlotItem).popupItemTips();
  }

  protected override canTake(): boolean {
    if (this.leftToday < 1) App.TipsCtrl.popTip('捐献次数已达上限');
    return this.leftToday > 0;
  }
}
