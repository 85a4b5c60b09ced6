import { GuardHeartEvents } from '#common/events/GuardHeartEvents';
import { IllustratedEvents } from '#common/events/IllustratedEvents';
import { MatchTrialEvents } from '#common/events/MatchTrialEvents';
import { ScheduleEvents } from '#common/events/ScheduleEvents';
import { MatchTrialConfHelp } from '#config/helpers/MatchTrialConfHelp';
import { App } from '#core/App';
import { SettingKey } from '#core/SettingKey';
import { isNewDaySince } from '#core/time/newDay';
import { callLater } from '#core/time/wrappers';
import type { SChallenge, SInfo } from '#proto/gen/matchtrial';

declare module '#core/App' {
  interface Models {
    MatchTrialModel: MatchTrialModel;
  }
}

/** The ladder of outfit contests, as the server has last told it. */
export class MatchTrialModel extends MatchTrialEvents {
  /** Absent until the first push: until then the trial counts as closed. */
  private matchtrialInfo?: SInfo;
  /** The mode that was in front when the player last chose among them. */
  private oldWanfaIdx = 0;
  private isListening = false;

  getMatchTrialInfo(): SInfo | undefined {
    return this.matchtrialInfo;
  }

  onMatchTrialInfoChange(info: SInfo): void {
    this.matchtrialInfo = info;
    this.dispatch(MatchTrialModel.MATCHTRIAL_INFO_CHANGE, info);
    this.listenClientMsg();
  }

  onMatchTrialChallengeChange(reply: SChallenge): void {
    const { power, passNum, surplusChallenge, challengeCnt } = reply;
    if (this.matchtrialInfo) Object.assign(this.matchtrialInfo, { power, passNum, surplusChallenge, challengeCnt });
    this.dispatch(MatchTrialModel.MATCHTRIAL_CHALLENGE_CHANGE, reply);
  }

  getOldWanfaIdx(): number {
    return this.oldWanfaIdx;
  }

  setOldWanfaIdx(index: number): void {
    this.oldWanfaIdx = index;
  }

  // ---- whether there is something to do

  isRed(): boolean {
    return this.isPowerRed() || this.isTimeRed();
  }

  /** She would win the next level. */
  isPowerRed(): boolean {
    const { theme = 0, power = 0, passNum = 0, surplusChallenge } = this.matchtrialInfo ?? {};
    const next = MatchTrialConfHelp.getMatchTrialConf(theme, passNum + 1);
    return Boolean(surplusChallenge && next && next.passPower <= power);
  }

  /** She hasn't looked in since the morning. */
  isTimeRed(): boolean {
    return isNewDaySince(Number(App.getModel('SettingModel').getSetting(SettingKey.MATCH_TRIAL_TIME)));
  }

  // ---- what makes her outfit stronger, wherever it happens

  private listenClientMsg(): void {
    if (this.isListening) return;
    this.isListening = true;
    const { GUARDHEART_CARDS_UPGRADE } = GuardHeartEvents;
    App.getModel('GuardHeartModel').addEventListen(GUARDHEART_CARDS_UPGRADE, this.checkCards, this);
    App.getModel('ScheduleModel').addEventListen(ScheduleEvents.SCHEDULE_THEME_LVUP, this.checkTheme, this);
    App.getModel('IllustratedModel').addEventListen(IllustratedEvents.ILLUSTRATION_THEME_LVUP, this.checkTheme, this);
  }

  @callLater(3, true)
  private checkCards(risen: readonly number[]): void {
    const carried = this.matchtrialInfo?.suit?.cardSlots[0];
    if (carried && risen.includes(carried.cardId)) App.getCtrl('MatchTrialCtrl').askAgain();
  }

  @callLater(3, true)
  private checkTheme(risen: readonly number[]): void {
    if (risen.includes(this.matchtrialInfo?.theme ?? 0)) App.getCtrl('MatchTrialCtrl').askAgain();
  }
}
