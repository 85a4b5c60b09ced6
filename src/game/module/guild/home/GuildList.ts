import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { GuildConfHelp } from '#config/helpers/GuildConfHelp';
import { App } from '#core/App';
import type { Parts } from '#engine';
import { eGuildList, type GuildListParam } from '../GuildPropParam.ts';
import { clockText, emblemOf, leftOf, withoutBreaks } from '../guildTexts.ts';

export interface GuildList extends Parts<'GuildListSkin'> {}

/** A guild that she may join, or wants to. */
export class GuildList extends BaseItemRender<GuildListParam> {
  constructor() {
    super();
    this.skinName = 'GuildListSkin';
  }

  override initData(): void {
    this.addTouchEvent(this.btnJoin, this.apply);
    this.addTouchEvent(this.btnCancel, this.withdraw);
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { propValues: guild, type } = this._data;
    const room = GuildConfHelp.getGuildLevelConf(guild.guildLevel)?.memberNum;
    const isAsked = App.getModel('GuildModel').getIsMyJoin(guild.guildId);
    const isOffered = type === eGuildList.Offered;
    this.imgHead.source = emblemOf(guild.guildHead);
    this.labName.text = guild.guildName;
    this.labInfo.text = `${guild.guildLevel}级   ${guild.membersNum}/${room}人   审批：${guild.joinMode ? '有' : '无'}`;
    this.labNotice.text = withoutBreaks(guild.notice);
    this.btnJoin.visible = isOffered && !isAsked;
    this.labAsked.visible = isOffered && isAsked;
    this.btnCancel.visible = !isOffered;
  }

  private apply(): void {
    const left = leftOf(App.getModel('GuildModel').getQuitTime(), GuildConfHelp.getGuildCommConf().joinCD);
    if (left > 0) App.TipsCtrl.popTip(`${clockText(left)}后才可再次加入联盟`);
    else App.getCtrl('GuildCtrl').CGuildCJoinGuild(this._data!.propValues.guildId);
  }

  private withdraw(): void {
    App.getCtrl('GuildCtrl').CGuildCCancelJoinGuild(this._data!.propValues.guildId);
  }
}
