import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Group, type Parts } from '#engine';
import { GuildModel } from '../GuildModel.ts';

export interface GuildApprovalTipsView extends Parts<'GuildApprovalTipsViewSkin'> {}

/** Who wants to join, and whether anybody has to be asked. */
export class GuildApprovalTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'GuildApprovalTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnAllow, () => App.getCtrl('GuildCtrl').CGuildCJoin(true));
    this.addTouchEvent(this.btnRefuse, () => App.getCtrl('GuildCtrl').CGuildCJoin(false));
    this.addEvent(Ev.CHANGE, this.tbMode, this.changeMode);
  }

  override open(): void {
    this.title = '联盟审批';
    super.open();
    App.getCtrl('GuildCtrl').CGuildCGuildJoinList();
  }

  protected override addModelEvents(): void {
    this.guild.addEventListen(GuildModel.GUILD_MYGUILD_CHANGE, this.show, this);
    this.guild.addEventListen(GuildModel.GUILD_UPDATE_CHANGE, this.show, this);
    this.guild.addEventListen(GuildModel.GUILD_JOIN_LIST_CHANGE, this.show, this, true);
  }

  private get guild() {
    return App.getModel('GuildModel');
  }

  private show(): void {
    const guild = this.guild.getMyGuild();
    if (!guild || guild.dismissTime > 0 || !this.guild.getMyPos()) return this.closeSelf();
    const waiting = this.guild.getJoinList();
    this.tbMode.selected = guild.joinMode > 0;
    UxUtils.setList(this.list, waiting);
    this.grpEmpty.visible = !waiting.length;
    this.grpButtons.visible = waiting.length > 0;
  }

  private changeMode(): void {
    const { selected } = this.tbMode;
    if (this.guild.getJoinList().length) {
      App.TipsCtrl.popTip('请先处理联盟申请');
      this.tbMode.selected = (this.guild.getMyGuild()?.joinMode ?? 0) > 0;
      return;
    }
    App.getCtrl('GuildCtrl').CGuildChangeGuildInfo({ joinMode: Number(selected) });
    App.TipsCtrl.popTip(`联盟审批${selected ? '开启' : '关闭'}成功`);
  }
}
