import { GuildConfHelp } from '#config/helpers/GuildConfHelp';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { Ev, type Parts } from '#engine';
import { GuildModel } from '../GuildModel.ts';
import { leftOf } from '../guildTexts.ts';

const RECOMMENDED = 0;
const ASKED = 1;

export interface GuildSearch extends Parts<'GuildSearchSkin'> {}

/** What the guild's window is for who has none: others to join, and the way to found one. */
export class GuildSearch extends BaseUxComponent {
  /** The list shows what was found, not what is recommended. */
  private isSearch = false;

  constructor() {
    super();
    this.skinName = 'GuildSearchSkin';
  }

  protected override initUI(): void {
    const { changeLeaderDay } = GuildConfHelp.getGuildCommConf();
    this.labLeader.text = `*联盟会长若连续${changeLeaderDay}天无活跃，会长资格\n 将自动转让*`;
    UxUtils.setList(this.tabBar, ['找联盟', '我的申请']);
    this.btnClear.visible = false;
    this.addEvent(Ev.CHANGE, this.tabBar, this.changeTab);
    this.addEvent(Ev.FOCUS_OUT, this.editStr, this.showClearing);
    this.addTouchEvent(this.btnSeek, this.seek);
    this.addEvent(Ev.SUBMIT, this.editStr, this.seek);
    this.addTouchEvent(this.btnClear, this.clear);
    this.addTouchEvent(this.btnRefresh, this.refresh);
    this.addTouchEvent(this.btnFound, () => App.ViewMgr.open(App.ViewConf.GuildFoundTipsView));
  }

  open(): void {
    this.guild.addEventListen(GuildModel.GUILD_MYJOIN_LIST_CHANGE, this.show, this);
    this.guild.addEventListen(GuildModel.GUILD_GUILD_LIST_CHANGE, this.show, this);
    App.getCtrl('GuildCtrl').CGuildCMyJoinList();
    if (this.waitingTime <= 0) this.refresh();
    this.show();
  }

  private get guild() {
    return App.getModel('GuildModel');
  }

  /** Until others can be recommended. */
  private get waitingTime(): number {
    return leftOf(this.guild.getLastRsfTime(), GuildConfHelp.getGuildCommConf().searchCD);
  }

  private show(): void {
    const isAsked = this.tabBar.selectedIndex === ASKED;
    const guilds = isAsked ? this.guild.getMyJoinList() : this.guild.getGuildList(this.isSearch);
    UxUtils.setList(this.list, guilds);
    this.labTitle.text = this.isSearch ? '查找结果' : '推荐';
    this.labTitle.visible = this.btnRefresh.visible = !isAsked;
    // The recommended ones may still be on their way.
    const hasCome = isAsked || this.isSearch || this.guild.getLastRsfTime() > 0;
    this.labEmpty.visible = !guilds.length && hasCome;
    this.labEmpty.text = isAsked ? '还没有递过申请' : '没有找到这样的联盟';
  }

  private changeTab(): void {
    App.SoundMgr.playUIClick();
    if (this.tabBar.selectedIndex === ASKED) App.getCtrl('GuildCtrl').CGuildCMyJoinList();
    this.show();
  }

  private seek(): void {
    const { text } = this.editStr;
    if (!text) return App.TipsCtrl.popTip('请输入联盟名字或ID');
    this.isSearch = true;
    this.tabBar.selectedIndex = RECOMMENDED;
    this.showClearing();
    App.getCtrl('GuildCtrl').CGuildSearchGuild(text, false);
  }

  private refresh(): void {
    const { waitingTime } = this;
    if (waitingTime > 0) {
      return App.TipsCtrl.popTip(`刷新操作太频繁，请在${Math.ceil(waitingTime / 1000)}秒后重试`);
    }
    this.isSearch = false;
    App.getCtrl('GuildCtrl').CGuildSearchGuild(null, true);
  }

  private showClearing(): void {
    this.btnClear.visible = this.editStr.text !== '';
  }

  private clear(): void {
    this.isSearch = false;
    this.editStr.text = '';
    this.btnClear.visible = false;
    this.show();
  }
}
