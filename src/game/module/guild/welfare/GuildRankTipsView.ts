import { RoomView } from '#common/RoomView';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import type { Group, Parts } from '#engine';
import { GuildModel } from '../GuildModel.ts';
import { emblemOf } from '../guildTexts.ts';

const REFRESH = 60_000;

export interface GuildRankTipsView extends Parts<'GuildRankTipsViewSkin'> {}

/** The busiest guilds of the town. */
export class GuildRankTipsView extends RoomView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'GuildRankTipsViewSkin';
  }

  override open(): void {
    super.open();
    App.TimerMgr.remove(this.ask, this);
    App.TimerMgr.doTimer(REFRESH, 0, this.ask, this);
    this.grpFirst.visible = false;
    this.ask();
  }

  protected override addModelEvents(): void {
    const guild = App.getModel('GuildModel');
    guild.addEventListen(GuildModel.GUILD_MYGUILD_CHANGE, this.followGuild, this);
    guild.addEventListen(GuildModel.GUILD_UPDATE_CHANGE, this.followGuild, this);
    guild.addEventListen(GuildModel.GUILD_RANKLIST_CHANGE, this.show, this);
  }

  override close(): void {
    super.close();
    App.TimerMgr.remove(this.ask, this);
  }

  private ask(): void {
    App.getCtrl('GuildCtrl').CGuildRankList();
  }

  private followGuild(): void {
    if (!App.getModel('GuildModel').getMyGuild()) this.closeSelf();
  }

  private show(): void {
    const guilds = App.getModel('GuildModel').getRankList();
    UxUtils.setList(this.list, guilds);
    this.grpFirst.visible = guilds.length > 0;
    this.imgFirst.source = emblemOf(guilds[0]?.head ?? 1);
  }
}
