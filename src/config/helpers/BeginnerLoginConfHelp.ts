import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import type { SLoginInfo } from '#proto/gen/beginner';
import { table } from '../ConfigUtil.ts';
import { isOpen } from '../openSystems.ts';
import { prizeSuit } from '../outfits/prizeSuit.ts';
import type { BeginnerLoginConf } from '../rows/days.ts';
import { SystemInfo } from '../SystemInfo.ts';

export class BeginnerLoginConfHelp {
  /** In the order of the days. */
  static getBeginnerLoginList(awardSetId: number): BeginnerLoginConf[] {
    return Object.values(table('BeginnerLoginConf')?.[awardSetId] ?? {});
  }

  static getSuitId(): number | undefined {
    const info = known();
    return info && prizeSuit(BeginnerLoginConfHelp.getBeginnerLoginList(info.awardSetId).flatMap(row => row.awards));
  }

  /** The reward of this day is the next one, and can be had. */
  static getDayLoginRed(dayCnt: number): boolean {
    const info = known();
    return info !== undefined && info.awardDayCnt < info.loginDayCnt && info.awardDayCnt === dayCnt - 1;
  }

  /** A reward waits. */
  static getLoginRed(): boolean {
    const info = known();
    return info !== undefined && info.awardDayCnt < info.loginDayCnt && BeginnerLoginConfHelp.getIsShow();
  }

  /** Rewards are left. */
  static getIsShow(): boolean {
    const info = known();
    const last = info && BeginnerLoginConfHelp.getBeginnerLoginList(info.awardSetId).at(-1);
    return last !== undefined && info!.awardDayCnt < last.dayCnt;
  }
}

/** Nothing while the system is closed. */
function known(): SLoginInfo | undefined {
  return isOpen(SystemInfo.BEGINNER_LOGIN) ? App.getModel('BeginnerLoginModel').getInfoData() : undefined;
}

registerClasses({ BeginnerLoginConfHelp });
