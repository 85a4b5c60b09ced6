import { isFightShown } from '#common/battle/showFight';
import { isSameOutfit } from '#common/dressUp/contest/outfit';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { BaseController } from '#core/ctrl/BaseController';
import type { SChallenge, SInfo, Suit } from '#proto/gen/matchtrial';
import { ProtoMap } from '#proto/ProtoMap';
import { MatchTrialModel } from './MatchTrialModel.ts';

declare module '#core/App' {
  interface Ctrls {
    MatchTrialCtrl: MatchTrialCtrl;
  }
}

export class MatchTrialCtrl extends BaseController<MatchTrialModel> {
  /** The outfit that is being saved, if the player shall hear of it. */
  private isSaveSuit: Suit | null = null;
  /** She hasn't tapped the verdict of her last challenge away. */
  private isShowing = false;
  private isAskedLater = false;

  constructor() {
    super();
    new MatchTrialModel(this);
    this.addS2CPushEvent(ProtoMap.matchTrialSInfo, this.SMatchTrialInfo, this);
  }

  CMatchTrialInfo(): void {
    this.isShowing = this.isAskedLater = false;
    this.sendRequest(ProtoMap.matchTrialCInfo);
  }

  /** Her outfit may be worth something else. The answer pays what she has won: not before she has seen how. */
  askAgain(): void {
    if (!GameWinManager.getIsOpen(SystemInfo.MATCH_TRIAL, false)) return;
    this.isAskedLater = this.isShowing || App.Session.isWaitingFor(ProtoMap.matchTrialChallenge);
    if (!this.isAskedLater) this.CMatchTrialInfo();
  }

  /** The server tells this for many reasons: an outfit is saved when it's the one that was sent. */
  SMatchTrialInfo(info: SInfo): void {
    if (this.isSaveSuit && isSameOutfit(info.suit, this.isSaveSuit)) {
      this.isSaveSuit = null;
      App.TipsCtrl.popTip(App._T.find('PopTips28'));
    }
    this.getModel().onMatchTrialInfoChange(info);
  }

  CMatchTrialSaveSuit(suit: Suit, showToast: boolean): void {
    this.isSaveSuit = showToast ? suit : null;
    this.sendRequest(ProtoMap.matchTrialSaveSuit, { suit });
  }

  CMatchTrialChallenge(num: number, times: number): void {
    this.sendRequest(ProtoMap.matchTrialChallenge, { num, times }, this.SMatchTrialChallenge, this);
  }

  private SMatchTrialChallenge(reply: SChallenge): void {
    this.isShowing = true;
    this.getModel().onMatchTrialChallengeChange(reply);
    if (!isFightShown()) this.CMatchTrialGetChallengeAward();
  }

  CMatchTrialGetChallengeAward(): void {
    this.isShowing = false;
    this.sendRequest(ProtoMap.matchTrialGetChallengeAward);
    if (this.isAskedLater) this.CMatchTrialInfo();
  }
}
