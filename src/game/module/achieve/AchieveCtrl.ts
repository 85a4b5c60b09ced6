import { GameWinManager } from '#common/unlock/GameWinManager';
import { ViewConf } from '#common/ViewConf';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { BaseController } from '#core/ctrl/BaseController';
import type { Achieve, SAchieveList } from '#proto/gen/achieve';
import type { SUpdateMaxPt, SVoucher } from '#proto/gen/actor';
import { ProtoMap } from '#proto/ProtoMap';
import { AchieveModel } from './AchieveModel.ts';

declare module '#core/App' {
  interface Ctrls {
    AchieveCtrl: AchieveCtrl;
  }
}

/** During these shows nothing else is told. */
const SHOWS = ['StoryBattleSceneView', 'ArenaBattleSceneView'];

export class AchieveCtrl extends BaseController<AchieveModel> {
  private isWatching = false;

  constructor() {
    super();
    new AchieveModel(this);
    this.addS2CPushEvent(ProtoMap.achieveList, this.SAchieveList, this);
    this.addS2CPushEvent(ProtoMap.achieveNewFinish, this.SAchieveNewFinish, this);
    this.addS2CPushEvent(ProtoMap.actorNewDay, this.SActorNewDay, this);
    this.addS2CPushEvent(ProtoMap.actorUpdateMaxPT, this.SActorUpdateMaxPT, this);
    this.addS2CPushEvent(ProtoMap.actorVoucher, this.SActorVoucher, this);
  }

  /** A new connection knows of no watching. */
  override onEnterGame(): void {
    if (this.isWatching) this.sendRequest(ProtoMap.achieveGoldProcessSwitch, { enable: true });
  }

  override afterRoleAttrInit(): void {
    if (GameWinManager.getIsOpen(SystemInfo.ACHIEVE, false)) this.CAchieveList();
  }

  // ---- what comes

  private SAchieveList(push: SAchieveList): void {
    this.getModel().setAchieveList(push);
  }

  private SAchieveNewFinish(record: Achieve): void {
    this.getModel().setAchieveNewFinish(record);
    if (!SHOWS.some(key => App.ViewMgr.isShow(key))) this.updateAchieveNewTaskTips();
  }

  private SActorNewDay(): void {
    this.getModel().setActorNewDay();
  }

  private SActorUpdateMaxPT(push: SUpdateMaxPt): void {
    this.getModel().setActorUpdateMaxPT(push);
  }

  private SActorVoucher(push: SVoucher): void {
    this.getModel().setActorVoucher(push);
  }

  // ---- what is asked

  CAchieveList(): void {
    this.sendRequest(ProtoMap.achieveCList);
  }

  CGetAward(id: number): void {
    this.sendRequest(ProtoMap.achieveGetAward, { id });
  }

  /** Whether the player watches her progress: then she hears of every coin. */
  GoldProcessSwitch(enable: boolean): void {
    if (enable === this.isWatching) return;
    this.isWatching = enable;
    this.sendRequest(ProtoMap.achieveGoldProcessSwitch, { enable });
  }

  /** With 0 all that can be had. */
  CActorVoucherAward(id: number): void {
    this.sendRequest(ProtoMap.actorVoucherAward, { id });
  }

  CActorPrivilegeExAward(month: number): void {
    this.sendRequest(ProtoMap.actorPrivilegeExAward, { month });
  }

  // ---- toasts

  /** Tells what was achieved meanwhile, one after the other. Goals are told in the same place. */
  updateAchieveNewTaskTips(): void {
    const [record] = this.getModel().getNewGetAchieve();
    const isBusy = ['AchieveNewTaskTips', 'QuestNewTipsView'].some(key => App.ViewMgr.isShow(key));
    if (!record || isBusy || !GameWinManager.getIsOpen(SystemInfo.ACHIEVE, false)) return;
    const next = () => {
      this.getModel().setShiftNewGetAchieve();
      App.TimerMgr.delayFrame(1, this.tellNext, this);
    };
    App.ViewMgr.open(ViewConf.AchieveNewTaskTips, [record], new CallFunc(next, this));
  }

  private tellNext(): void {
    this.updateAchieveNewTaskTips();
    App.getCtrl('QuestCtrl').updateNewGetQuestTips();
  }
}
