import { WeifareEvents } from '#common/events/WeifareEvents';
import type { SPrivilegeCard, SRechargeState, SVipInfo } from '#proto/gen/actor';
import type { SDailyAwardInfo, SSignInInfo } from '#proto/gen/welfare';

declare module '#core/App' {
  interface Models {
    WeifareModel: WeifareModel;
  }
}

/** The points that a daily gift has brought the player's favourite. */
export interface FetterGain {
  name: string;
  exp: number;
}

/** What the player gets for coming, and for her money: as the server last told it, nothing before that. */
export class WeifareModel extends WeifareEvents {
  /** The homework that was shown last: 0 today's, 1 this week's. */
  taskIndex = 0;

  private vipInfo: SVipInfo | undefined;
  private privilegeCard: SPrivilegeCard | undefined;
  private rechargeState: SRechargeState | undefined;
  private signIn: SSignInInfo | undefined;
  private dailyAward: SDailyAwardInfo | undefined;
  private newFetterExpData: FetterGain | null = null;

  getVipInfo(): SVipInfo | undefined {
    return this.vipInfo;
  }

  /** The days that are left of the privilege cards. */
  getPrivilegeCardInfo(): SPrivilegeCard | undefined {
    return this.privilegeCard;
  }

  /** She has never bought this. */
  getIsNoRecharge(chargeId: number): boolean {
    return this.rechargeState !== undefined && !this.rechargeState.firsts.includes(chargeId);
  }

  getSignInData(): SSignInInfo | undefined {
    return this.signIn;
  }

  getDailyAwardData(): SDailyAwardInfo | undefined {
    return this.dailyAward;
  }

  /** Waits until the awards have been seen. */
  getNewFetterExpData(): FetterGain | null {
    return this.newFetterExpData;
  }

  setNewFetterExpData(gain: FetterGain | null): void {
    this.newFetterExpData = gain;
  }

  // ---- what the server tells

  onActorVipInfoChange(info: SVipInfo): void {
    this.vipInfo = info;
    this.dispatch(WeifareEvents.ACTOR_VIP_INFO_CHANGE, info);
  }

  onActorPrivilegeCardChange(cards: SPrivilegeCard): void {
    this.privilegeCard = cards;
    this.dispatch(WeifareEvents.ACTOR_PRIVILEGE_CARD_CHANGE, cards);
  }

  onActorRechargeStateChange(state: SRechargeState): void {
    this.rechargeState = state;
    this.dispatch(WeifareEvents.ACTOR_RECHARGE_STATE_CHANGE, state);
  }

  onWelfareSignInInfoChange(info: SSignInInfo): void {
    this.signIn = info;
    this.dispatch(WeifareEvents.WELFARE_SIGNIN_INFO_CHANGE, info);
  }

  onWelfareDailyAwardInfoChange(info: SDailyAwardInfo): void {
    this.dailyAward = info;
    this.dispatch(WeifareEvents.WELFARE_DAILYAWARD_INFO_CHANGE, info);
  }
}
