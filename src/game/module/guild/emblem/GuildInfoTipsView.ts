import { RoomView } from '#common/RoomView';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { popButtons } from '#core/windows/viewActions';
import { Ev, type Group, type Parts } from '#engine';
import { GuildModel } from '../GuildModel.ts';

export interface GuildInfoTipsView extends Parts<'GuildInfoTipsViewSkin'> {}

/** Another name or another emblem for the guild, from its funds. */
export class GuildInfoTipsView extends RoomView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'GuildInfoTipsViewSkin';
    this.viewStack.removeForDelay();
  }

  protected override initUI(): void {
    super.initUI();
    UxUtils.setList(this.tabBar, ['改名', '换头像']);
    this.addEvent(Ev.CHANGE, this.tabBar, this.changeTab);
    this.viewStack.addBack();
  }

  override open(): void {
    this.tabBar.selectedIndex = 0;
    this.viewStack.open(0);
    super.open();
    // The first page comes a moment after its window, and has found its place then.
    App.TimerMgr.delayFrame(4, () => popButtons(this.viewStack.selectedChild as Group), this);
  }

  protected override addModelEvents(): void {
    this.guild.addEventListen(GuildModel.GUILD_CHANGEGUILDINFO_CHANGE, this.answered, this);
    this.guild.addEventListen(GuildModel.GUILD_MYGUILD_CHANGE, this.show, this);
    this.guild.addEventListen(GuildModel.GUILD_UPDATE_CHANGE, this.show, this, true);
  }

  private get guild() {
    return App.getModel('GuildModel');
  }

  private changeTab(): void {
    App.SoundMgr.playUIClick();
    this.viewStack.open(this.tabBar.selectedIndex);
  }

  private show(): void {
    const guild = this.guild.getMyGuild();
    if (guild) this.labFunds.text = `联盟当前资金:${guild.capital}`;
    else this.closeSelf();
  }

  private answered(isChanged: boolean): void {
    if (!isChanged) return;
    App.TipsCtrl.popTip('修改成功');
    this.closeSelf();
  }
}

/** What keeps her from changing the guild at this price; nothing when she can. */
export function obstacle(price: number, isMissing: boolean, missing: string): string | undefined {
  const guild = App.getModel('GuildModel');
  if (!guild.getMyPos()) return '当前账号无管理员权限';
  if (isMissing) return missing;
  return (guild.getMyGuild()?.capital ?? 0) < price ? '联盟资金不足' : undefined;
}
