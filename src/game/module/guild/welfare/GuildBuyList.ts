import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { GuildWelfareConf } from '#config/rows/guild';
import { App } from '#core/App';
import { isResting, letRest } from '#core/stage/resting';
import { StringUtils } from '#core/texts/StringUtils';
import type { Parts } from '#engine';

const GREEN = '#1BAE2D';
const RED = '#E54B4A';

const colored = (color: string, value: number) => `<font color=${color}>${value}</font>`;

export interface GuildBuyList extends Parts<'GuildBuyListSkin'> {}

/** A drawer of gifts, shut as long as the guild is too small for it. */
export class GuildBuyList extends BaseItemRender<GuildWelfareConf> {
  constructor() {
    super();
    this.skinName = 'GuildBuyListSkin';
  }

  override initData(): void {
    this.addTouchEvent(this.btnBuy, this.buy);
    this.addTouchEvent(this.grpGift, () => App.ViewMgr.open(App.ViewConf.CommRewardTips, [this._data!.awards]));
  }

  private buy(): void {
    if (isResting(this.btnBuy)) return;
    App.getCtrl('GuildCtrl').CGuildBuyGift(this._data!.type);
    letRest(this.btnBuy);
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { type, name, level, buyTimes, costFund } = this._data;
    const guild = App.getModel('GuildModel');
    const bought = guild.getWelfare()?.giftList.find(gift => gift.type === type)?.buyCnt ?? 0;
    const isOpen = (guild.getMyGuild()?.guildLevel ?? 0) >= level;
    const left = buyTimes - bought;
    this.labName.text = name;
    this.labTimes.textFlow = StringUtils.parseHtmlText(
      isOpen
        ? `今日次数：${colored(left > 0 ? GREEN : RED, left)}/${buyTimes}`
        : `联盟${colored(GREEN, level)}级可购买`,
    );
    this.labPrice.text = `消耗${costFund}资金`;
    this.btnBuy.enabled = isOpen;
    this.grpLock.visible = !isOpen;
    this.imgDrawer.source = `assets/ui/places/donate/${isOpen ? 'drawer' : 'shut'}.png`;
  }
}
