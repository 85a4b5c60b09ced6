import { CommonTipsViewParam } from '#common/tips/CommonTipsViewParam';
import { ViewConf } from '#common/ViewConf';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { BaseController } from '#core/ctrl/BaseController';
import type * as proto from '#proto/gen/arena';
import type { Fields } from '#proto/message';
import { ProtoMap } from '#proto/ProtoMap';
import { ArenaModel, type RanksBefore } from './ArenaModel.ts';

declare module '#core/App' {
  interface Ctrls {
    ArenaCtrl: ArenaCtrl;
  }
}

/** What a settlement was for. */
export enum eSettlement {
  WEEK = 1,
  SEASON = 2,
  PROMOTION = 3,
}

/** `isTipsConfirmed` has a bit for each notice that she has seen. */
export const SEEN = { themes: 1, season: 2 } as const;

const POPUP = 'ArenaSettleAccountsTipsView';

/** Wishes about the ladder, and the popups with which a week or a season ends. */
export class ArenaCtrl extends BaseController<ArenaModel> {
  /** Not shown yet, the oldest first. */
  private readonly settleAccounts: proto.SGetAward[] = [];
  /** One of them is on the screen, or waits there behind other popups. */
  private isSettling = false;
  private isAskedLater = false;
  /** Where her last fight has brought her: others may have taken that place before she hears of it. */
  private reached: proto.RankInfo | null = null;

  constructor() {
    super();
    const model = new ArenaModel(this);
    this.addS2CPushEvent(ProtoMap.arenaSUpdateSeason, model.onUpdateSeason, model);
    this.addS2CPushEvent(ProtoMap.arenaSUpdateBuyCount, model.onUpdateBuyCount, model);
    this.addS2CPushEvent(ProtoMap.arenaSUpdateAwardCount, model.onUpdateAwardCount, model);
    this.addS2CPushEvent(ProtoMap.arenaSUpdateRefreshCount, model.onUpdateRefreshCount, model);
    const { arenaSUpdateSurplusChallenge, arenaShopInfo, arenaSUpdateEnemy, arenaSGetAward } = ProtoMap;
    this.addS2CPushEvent(arenaSUpdateSurplusChallenge, model.onArenaSUpdateSurplusChallengeChange, model);
    this.addS2CPushEvent(arenaShopInfo, model.onArenaShopInfoChange, model);
    this.addS2CPushEvent(arenaSUpdateEnemy, ({ enemy }) => model.onArenaSUpdateEnemyChange(enemy), model);
    this.addS2CPushEvent(arenaSGetAward, this.SGetAward, this);
  }

  // ---- requests

  CArenaInfo(): void {
    const model = this.getModel();
    this.sendRequest(ProtoMap.arenaInfo, {}, model.onArenaInfoChange, model);
  }

  /** Settlements that wait are told of, after the running fight: what that has brought would come with them. */
  CArenaCGetAward(): void {
    this.isAskedLater = isFighting();
    if (!this.isAskedLater) this.sendRequest(ProtoMap.arenaCGetAward);
  }

  /** She has seen the notices of the week. */
  CArenaCWeekConfirm(): void {
    this.sendRequest(ProtoMap.arenaCWeekConfirm);
  }

  /** Asks for other opponents. */
  CRefresh(): void {
    this.sendRequest(ProtoMap.arenaCRefresh);
  }

  CBuyChallengeCount(): void {
    this.sendRequest(ProtoMap.arenaCBuyChallengeCount);
  }

  CArenaSuit(suit: Fields<proto.Suit>): void {
    const model = this.getModel();
    this.sendRequest(ProtoMap.arenaSuit, { suit }, model.onUpdateSuitChange, model);
  }

  /**
   * Opponents are counted from 1, in the list that the server has told last. She meets one at a time, whomever she taps
   * meanwhile, and nobody as long as others come in their place: she would find herself before somebody else.
   */
  CArenaChallenge(index: number, ranksBefore: RanksBefore, opponent: proto.Actor): void {
    const { arenaChallenge, arenaCRefresh, arenaInfo } = ProtoMap;
    if (isFighting() || [arenaCRefresh, arenaInfo].some(entry => App.Session.isWaitingFor(entry))) return;
    if (this.getModel().getEnemyList()[index - 1] !== opponent) return;
    this.sendRequest(arenaChallenge, { index }, this.SArenaChallenge, this, [ranksBefore, opponent] as const);
  }

  CRankList(type: number): void {
    const model = this.getModel();
    this.sendRequest(ProtoMap.arenaRankList, { type }, model.onArenaRankListChange, model);
  }

  CArenaChallengeLog(): void {
    const model = this.getModel();
    this.sendRequest(ProtoMap.arenaChallengeLog, {}, model.onArenaChallengeLogChange, model);
  }

  CShopBuy(id: number): void {
    this.sendRequest(ProtoMap.arenaShopBuy, { id });
  }

  /**
   * Claims what the last fight has brought. `then` gets the callback that shows a promotion: whoever has something else to
   * show first runs it afterwards.
   */
  CArenaGetChallengeAward(then: CallFunc | null = null): void {
    this.sendRequest(ProtoMap.arenaGetChallengeAward, {}, this.SGetChallengeAward, this, then);
  }

  // ---- answers

  private SArenaChallenge(reply: proto.SChallenge, [ranksBefore, opponent]: readonly [RanksBefore, proto.Actor]): void {
    if (reply.enemy) {
      this.reached = reply.rank;
      this.getModel().onArenaChallengeChange(reply, ranksBefore, opponent);
      // She has left the ladder before the answer: nobody shows her how it went.
      if (!isFighting()) this.CArenaGetChallengeAward();
      return;
    }
    const text = '玩家排名已变化,请重新挑战哦';
    App.ViewMgr.open(ViewConf.CommonTipsView, [new CommonTipsViewParam(App._T.find('TITLE1'), text, 1)]);
  }

  private SGetChallengeAward({ isDanAward }: proto.SGetChallengeAward, then: CallFunc | null): void {
    const promote = () => {
      const { dan = 0, rank = 0 } = this.reached ?? this.getModel().getArenaInfo()?.rank ?? {};
      if (isDanAward) App.ViewMgr.open(ViewConf[POPUP], [{ type: eSettlement.PROMOTION, dan, rank }]);
    };
    if (then) then.exep([new CallFunc(promote, this)]);
    else promote();
    if (this.isAskedLater) this.CArenaCGetAward();
  }

  private SGetAward(settlement: proto.SGetAward): void {
    this.settleAccounts.push(settlement);
    this.openSettleAccounts();
  }

  // ---- settlements, one after the other; then what is new

  openSettleAccounts(): void {
    if (!this.isSettling && !App.ViewMgr.isShow(POPUP)) this.showNext();
  }

  private showNext(): void {
    const settlement = this.settleAccounts.shift();
    this.isSettling = settlement !== undefined;
    if (settlement) App.ViewMgr.open(ViewConf[POPUP], [settlement], new CallFunc(this.showNext, this));
    else this.showNews();
  }

  private showNews(): void {
    const { base } = this.getModel().getArenaInfo() ?? {};
    if (!base || base.isEnd || base.weekEnding) return;
    if (!(base.isTipsConfirmed & SEEN.season)) App.ViewMgr.open(ViewConf.ArenaNewSeasonTipsView);
    else if (!(base.isTipsConfirmed & SEEN.themes)) App.ViewMgr.open(ViewConf.ArenaUpdataAttrTipsView);
  }
}

/** From the challenge until she has tapped the result away; also while the pictures of the show are on their way. */
const isFighting = () =>
  App.Session.isWaitingFor(ProtoMap.arenaChallenge) ||
  App.ViewMgr.isShow('ArenaBattleSceneView') ||
  App.ViewMgr.isShow('ArenaBattleTipsView');
