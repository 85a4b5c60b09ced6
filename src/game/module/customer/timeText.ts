import { App } from '#core/App';
import { DateUtils } from '#core/time/DateUtils';
import { TimeFormat } from '#core/time/dateTexts';

const MINUTE = -DateUtils.MS_PER_MINUTE;

/** When something was said; without a time it is happening now. */
export function timeText(time: number | undefined): string {
  const ms = time ? DateUtils.formatClientTime(time) : 0;
  if (!ms || DateUtils.getLeftTime(ms) >= MINUTE) return App._T.find('CustomerTips2');
  return App.DateUtils.getFormatBySecond(ms / DateUtils.MS_PER_SECOND, TimeFormat.DATE);
}
