import { GameWinManager } from '#common/unlock/GameWinManager';
import { AchieveConfHelp } from '#config/helpers/AchieveConfHelp';
import { DayTaskConfHelp } from '#config/helpers/DayTaskConfHelp';
import { SystemInfo } from '#config/SystemInfo';
import { SingtonClass } from '#core/SingtonClass';

declare module '#core/App' {
  interface Services {
    TaskSysManager: TaskSysManager;
  }
}

/** Which page the window of tasks and achievements opens with. */
export class TaskSysManager extends SingtonClass {
  /** The page that the player saw last. */
  preOpenTabIdx = 0;
  readonly sysIdArr: readonly SystemInfo[] = [SystemInfo.DAY_TASK, SystemInfo.ACHIEVE];

  /** The page that is asked for, if it is open. With -1 the one on which something waits, else the last one. */
  getCurTabIdx(idx: number): number {
    if (idx < 0) {
      const red = this.getTabRedIdx();
      return red < 0 ? this.preOpenTabIdx : red;
    }
    const isOpen = (sysId: SystemInfo) => GameWinManager.getIsOpen(sysId, false);
    const first = this.sysIdArr.findIndex(isOpen);
    return isOpen(this.sysIdArr[idx]!) || first < 0 ? idx : first;
  }

  getTabRedIdx(): number {
    if (DayTaskConfHelp.getIsAllRedPoint()) return 0;
    return AchieveConfHelp.getAchieveRed() ? 1 : -1;
  }
}
