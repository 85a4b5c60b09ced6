import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { FREE_GIFT, GuildConfHelp, nextFive } from '#config/helpers/GuildConfHelp';
import { App } from '#core/App';
import { DateUtils } from '#core/time/DateUtils';
import type { Parts, StageTouch } from '#engine';
import type { BoughtGift } from '#proto/gen/guild';
import { clockText } from '../guildTexts.ts';

export interface GuildWelfareList extends Parts<'GuildWelfareListSkin'> {}

/** An open drawer with a gift in it. */
export class GuildWelfareList extends BaseItemRender<BoughtGift> {
  constructor() {
    super();
    this.skinName = 'GuildWelfareListSkin';
  }

  protected override onClick(event: StageTouch): void {
    super.onClick(event);
    const gift = this._data;
    if (!gift) return;
    if (event.target.isWithin(this.grpGift)) {
      App.ViewMgr.open(App.ViewConf.CommRewardTips, [GuildConfHelp.getGuildWelfareConf(gift.type)?.awards ?? []]);
    } else if (!gift.isGotten) App.getCtrl('GuildCtrl').CGuildCGetGift(gift.id);
  }

  protected override dataChanged(): void {
    App.TimerMgr.remove(this.count, this);
    if (!this._data) return;
    const { type, isGotten } = this._data;
    this.labName.text = GuildConfHelp.getGuildWelfareConf(type)?.name ?? '';
    this.labName.alpha = isGotten ? 0.6 : 1;
    this.imgRed.visible = !GuildConfHelp.getIsJoinOneDay() && GuildConfHelp.canCollect(this._data);
    if (this.count()) App.TimerMgr.doTimer(1000, 0, this.count, this);
  }

  /** Gives whether anything is left to count. */
  private count(): boolean {
    const [time, text] = this.texts();
    this.labTime.text = time;
    this.labText.text = text;
    if (time) return true;
    App.TimerMgr.remove(this.count, this);
    // The red points hear of a gift that has gone bad just now.
    if (this._data!.type !== FREE_GIFT && this.imgRed.visible) {
      this.imgRed.visible = false;
      App.getModel('GuildModel').setUpdateRed();
    }
    return false;
  }

  private texts(): [time: string, text: string] {
    const { type, isGotten, expirationTime } = this._data!;
    const isNew = GuildConfHelp.getIsJoinOneDay();
    const now = App.GameLogic.serverTime;
    const morning = clockText(nextFive(now) - now);
    if (type === FREE_GIFT) {
      if (isNew) return [morning, '后可领取'];
      return isGotten ? [morning, '后可再次领取'] : ['', '可领取'];
    }
    const left = DateUtils.getLeftTime(DateUtils.formatClientTime(expirationTime));
    if (left <= 0) return ['', '已过期'];
    if (left < DateUtils.MS_PER_DAY) return [clockText(left), '后过期'];
    return isNew ? [morning, '后可领取'] : [String(Math.floor(left / DateUtils.MS_PER_DAY)), '天后过期'];
  }
}
