import { RoomView } from '#common/RoomView';
import { CommonTipsViewParam } from '#common/tips/CommonTipsViewParam';
import { eGuildRank } from '#config/guildRanks';
import { GuildConfHelp } from '#config/helpers/GuildConfHelp';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { UxUtils } from '#core/stage/UxUtils';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import type { Group, Parts } from '#engine';
import type { Member } from '#proto/gen/guild';
import { GuildModel } from '../GuildModel.ts';
import { clockText, leftOf } from '../guildTexts.ts';
import { eOperate, type MemberRow } from './GuildMemerList.ts';

const { Member: MEMBER, Vice: VICE, President: PRESIDENT } = eGuildRank;

export interface GuildMemerTipsView extends Parts<'GuildMemerTipsViewSkin'> {}

/** The cloakroom: who belongs to the guild, and where it is led. */
export class GuildMemerTipsView extends RoomView {
  private operate = eOperate.Look;
  /** Whom the president has ticked: her deputies, or the one who takes over. */
  private ticked: readonly number[] = [];

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'GuildMemerTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnBack, this.goBack);
    this.addTouchEvent(this.btnRemove, () => this.begin(eOperate.Remove));
    this.addTouchEvent(this.btnSet, () => this.begin(eOperate.Deputies, this.deputies));
    this.addTouchEvent(this.btnHand, () => this.begin(eOperate.Successor));
    this.addTouchEvent(this.btnOk, this.confirm);
    this.addTouchEvent(this.btnApproval, this.openApproval);
    this.addTouchEvent(this.btnDismiss, this.askToDismiss);
    this.addTouchEvent(this.btnCancel, this.changeDismissal);
    this.addTouchEvent(this.btnQuit, this.askToQuit);
  }

  protected override addModelEvents(): void {
    for (const event of [
      GuildModel.GUILD_MEMBER_DEL_CHANGE,
      GuildModel.GUILD_MEMBER_UPDATE_CHANGE,
      GuildModel.GUILD_JOIN_LIST_CHANGE,
      GuildModel.GUILD_MYGUILD_CHANGE,
    ]) {
      this.guild.addEventListen(event, this.show, this);
    }
    this.guild.addEventListen(GuildModel.GUILD_UPDATE_CHANGE, this.show, this, true);
  }

  override close(): void {
    super.close();
    App.TimerMgr.remove(this.countDown, this);
  }

  private get guild() {
    return App.getModel('GuildModel');
  }

  private get deputies(): number[] {
    return this.guild.getMemberList().flatMap(({ pos, actorId }) => (pos === VICE ? actorId : []));
  }

  // ---- what shows

  private show(): void {
    App.TimerMgr.remove(this.countDown, this);
    const guild = this.guild.getMyGuild();
    if (!guild) return this.closeSelf();
    const pos = this.guild.getMyPos() ?? MEMBER;
    if (pos === MEMBER) this.operate = eOperate.Look;
    const members = this.guild.getMemberList();
    // Some may have left meanwhile.
    this.ticked = this.ticked.filter(id => this.guild.getMemberInfo(id));
    const isLooking = this.operate === eOperate.Look;
    const isLeader = isLooking && pos > MEMBER;
    const isPresident = isLooking && pos === PRESIDENT;
    const isMany = members.length > 1;
    const isEnding = guild.dismissTime > 0;
    for (const [button, isShown] of [
      [this.btnRemove, isLeader && isMany],
      [this.btnSet, isPresident && isMany],
      [this.btnHand, isPresident && isMany],
      [this.btnDismiss, isPresident && !isEnding],
      [this.btnCancel, isPresident && isEnding],
      [this.btnQuit, isLooking && pos !== PRESIDENT],
      [this.btnOk, this.operate >= eOperate.Deputies],
    ] as const) {
      button.visible = button.includeInLayout = isShown;
    }
    this.showApproval(isLeader, isEnding);
    this.showPublicity();
    const tick = (member: Member) => this.tick(member);
    const rows: MemberRow[] = members.map(member => {
      return { member, operate: this.operate, isTicked: this.ticked.includes(member.actorId), tick };
    });
    UxUtils.setList(this.list, rows);
    const room = GuildConfHelp.getGuildLevelConf(guild.guildLevel)?.memberNum;
    this.labOnline.text = `当前在线${members.filter(({ offlineTime }) => !offlineTime).length}人`;
    this.labCount.text = `${members.length}/${room}人`;
  }

  /** Behind the glass wait those who want to join. */
  private showApproval(isLeader: boolean, isEnding: boolean): void {
    const waiting = this.guild.getJoinList().length;
    this.grpApproval.visible = isLeader;
    this.scroller.top = isLeader ? 322 : 112;
    this.imgWaiting.source = `assets/ui/places/members/${waiting ? 'waiting' : 'nobody'}.png`;
    this.labWaiting.text = waiting ? `${waiting}人申请加入` : '暂时没有申请';
    this.btnApproval.alpha = isEnding ? 0.6 : 1;
    RedPointUtils.showRedPoint2(this.btnApproval, GuildConfHelp.getApprovalRed(), 0, 1, 2, 6);
  }

  private showPublicity(): void {
    this.labTime.visible = GuildConfHelp.getIsShowPublicity();
    this.scroller.bottom = this.labTime.visible ? 172 : 132;
    if (!this.labTime.visible) return;
    this.countDown();
    App.TimerMgr.doTimer(1000, 0, this.countDown, this);
  }

  private countDown(): void {
    this.labTime.text = `联盟解散公示中：${clockText(GuildConfHelp.getDismissLeft())}`;
  }

  // ---- what she does with the list

  private begin(operate: eOperate, ticked: readonly number[] = []): void {
    this.operate = operate;
    this.ticked = ticked;
    this.show();
  }

  private goBack(): void {
    if (this.operate === eOperate.Look) this.closeSelf();
    else this.begin(eOperate.Look);
  }

  private tick({ actorId }: Member): void {
    const isTicked = this.ticked.includes(actorId);
    const others = this.ticked.filter(id => id !== actorId);
    const [most = 0] = GuildConfHelp.getGuildCommConf().posCntLimit;
    if (isTicked) this.ticked = others;
    else if (this.operate === eOperate.Successor) this.ticked = [actorId];
    else if (others.length >= most) App.TipsCtrl.popTip(`副会长最多只可设置${most}位`);
    else this.ticked = [...others, actorId];
    this.show();
  }

  private confirm(): void {
    const { ticked, deputies } = this;
    const ctrl = App.getCtrl('GuildCtrl');
    const isSuccession = this.operate === eOperate.Successor;
    if (isSuccession && !ticked.length) return App.TipsCtrl.popTip('请选择1位联盟成员');
    const promoted = isSuccession ? ticked : ticked.filter(id => !deputies.includes(id));
    if (!isSuccession) for (const id of deputies) if (!ticked.includes(id)) ctrl.CGuildCSetPos(id, MEMBER);
    for (const id of promoted) ctrl.CGuildCSetPos(id, isSuccession ? PRESIDENT : VICE);
    if (promoted.length) App.TipsCtrl.popTip('设置成功');
    this.begin(eOperate.Look);
  }

  // ---- the guild itself

  private openApproval(): void {
    if (!this.guild.getMyGuild()?.dismissTime) {
      App.ViewMgr.open(App.ViewConf.GuildApprovalTipsView);
      return;
    }
    const text = '联盟当前由会长发起解散，\n发起解散的联盟无法管理联盟审批。';
    App.ViewMgr.open(App.ViewConf.CommonTipsView, [new CommonTipsViewParam('联盟公示', text, 1)]);
  }

  private askToDismiss(): void {
    const left = leftOf(this.guild.getMyGuild()!.creationTime, GuildConfHelp.getGuildCommConf().destroyCD);
    if (left > 0) return App.TipsCtrl.popTip(`${clockText(left)}后才可解散联盟`);
    this.ask('解散联盟', '解散后将无法恢复联盟数据\n确定解散联盟吗？', () => this.changeDismissal());
  }

  /** The same request begins a dismissal and ends it. */
  private changeDismissal(): void {
    App.getCtrl('GuildCtrl').CGuildCDissolution();
  }

  private askToQuit(): void {
    const left = leftOf(this.guild.getMyJoinTime() ?? 0, GuildConfHelp.getGuildCommConf().quitCD);
    if (left > 0) return App.TipsCtrl.popTip(`${clockText(left)}后才可退出联盟`);
    this.ask('退出联盟', '退出将清空活跃度\n确定退出联盟吗？', () => {
      App.getCtrl('GuildCtrl').CGuildCQuit();
      this.closeSelf();
    });
  }

  private ask(title: string, text: string, yes: () => void): void {
    const question = new CommonTipsViewParam(title, text, 2, [], new CallFunc(yes, this));
    App.ViewMgr.open(App.ViewConf.CommonTipsView, [question]);
  }
}
