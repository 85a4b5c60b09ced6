import { RoomView } from '#common/RoomView';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { popButtons } from '#core/windows/viewActions';
import { Ev, type Group, type Parts } from '#engine';
import { GuildModel } from '../GuildModel.ts';

export interface GuildWelfareTipsView extends Parts<'GuildWelfareTipsViewSkin'> {}

/** The cabinet of gifts: those that lie in open drawers, and those that the guild can buy. */
export class GuildWelfareTipsView extends RoomView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'GuildWelfareTipsViewSkin';
    this.viewStack.removeForDelay();
  }

  protected override initUI(): void {
    super.initUI();
    UxUtils.setList(this.tabBar, ['领礼物', '买礼物']);
    this.addEvent(Ev.CHANGE, this.tabBar, this.changeTab);
    this.viewStack.addBack();
  }

  override open(): void {
    this.tabBar.selectedIndex = 0;
    super.open();
    // The first page comes a moment after its window, and has found its place then.
    App.TimerMgr.delayFrame(4, () => popButtons(this.viewStack.selectedChild as Group), this);
  }

  protected override addModelEvents(): void {
    const guild = App.getModel('GuildModel');
    guild.addEventListen(GuildModel.GUILD_UPDATE_RED_CHANGE, this.show, this);
    guild.addEventListen(GuildModel.GUILD_MYGUILD_CHANGE, this.show, this);
    guild.addEventListen(GuildModel.GUILD_UPDATE_CHANGE, this.show, this);
    guild.addEventListen(GuildModel.GUILD_WELFARE_CHANGE, this.show, this, true);
  }

  private changeTab(): void {
    App.SoundMgr.playUIClick();
    this.show();
  }

  private show(): void {
    const guild = App.getModel('GuildModel').getMyGuild();
    if (!guild) return this.closeSelf();
    this.labFunds.text = `联盟当前资金：${guild.capital}`;
    this.viewStack.open(this.tabBar.selectedIndex);
  }
}
