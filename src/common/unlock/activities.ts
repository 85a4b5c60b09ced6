import { BeginnerTaskConfHelp } from '#config/helpers/BeginnerTaskConfHelp';
import { PassCheckConfHelp } from '#config/helpers/PassCheckConfHelp';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { DateUtils } from '#core/time/DateUtils';

const NOT_YET = '活动未开启';
const OVER = '活动已结束';

/** Why the activity behind a system can't be joined now; nothing when it can. */
export function activityRefusal(sysId: number | undefined, activityId?: number): string {
  switch (sysId) {
    case SystemInfo.WEIFARE_EXCHANGE:
    case SystemInfo.WEIFARE_PASS_CHECK:
      return seasonRefusal(activityId || App.getModel('PassCheckModel').getPassInfo()?.passId || 0);
    case SystemInfo.BEGINNER_TASK:
      return App.getModel('BeginnerTaskModel').getInfoData() && !(BeginnerTaskConfHelp.getTaskTime() > 0) ? OVER : '';
    default:
      return '';
  }
}

function seasonRefusal(passId: number): string {
  const season = PassCheckConfHelp.getPassConf(passId);
  const { serverTime } = App.GameLogic;
  // A date that can't be read sets no limit.
  if (!season || serverTime < DateUtils.getDatas(season.startTime).getTime()) return NOT_YET;
  return serverTime > DateUtils.getDatas(season.endTime).getTime() ? OVER : '';
}
