import { App } from '#core/App';
import { DateUtils } from '#core/time/DateUtils';
import { startOfDay } from '#core/time/localTime';

const DATE = 4;
const CLOCK = 5;

/** So many nights ago. */
function daysAgo(time: number): number {
  const { serverTime } = App.GameLogic;
  return Math.round((startOfDay(serverTime) - startOfDay(time)) / DateUtils.MS_PER_DAY);
}

const text = (time: number, format: number) => App.DateUtils.getFormatByTimeStamp(time / 1000, format);

/** Above a line: "18:24", with the date when that was on another day. */
export function stampText(sendTime: number): string {
  const time = DateUtils.formatClientTime(sendTime);
  return daysAgo(time) ? `${text(time, DATE)} ${text(time, CLOCK)}` : text(time, CLOCK);
}

/** On a conversation: "18:24", "2天前", or the date. */
export function agoText(sendTime: number): string {
  const time = DateUtils.formatClientTime(sendTime);
  const days = daysAgo(time);
  if (!days) return text(time, CLOCK);
  return days <= 3 ? `${days}天前` : text(time, DATE);
}
