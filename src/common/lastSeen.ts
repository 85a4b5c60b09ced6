import { DateUtils } from '#core/time/DateUtils';

/** Since somebody was last there, in whole days and hours. */
export function away(time: number): { days: number; hours: number } {
  const passed = Math.max(0, -DateUtils.getLeftTime(DateUtils.formatClientTime(time)));
  return { days: Math.floor(passed / DateUtils.MS_PER_DAY), hours: Math.floor(passed / DateUtils.MS_PER_HOUR) };
}

const WEEK = 7;

/** "在线" while she is there, then "5小时前" or "3天前"; nobody is told of more than a week. */
export function seenText(time: number, lately: string): string {
  if (!time) return '在线';
  const { days, hours } = away(time);
  if (days) return `${Math.min(days, WEEK)}天前`;
  return hours ? `${hours}小时前` : lately;
}
