import { App } from '#core/App';
import { DateUtils } from '#core/DateUtils';
import { RES_DIR_DRESS_GUILDICON } from '#core/res/directories';

const BADGES = ['cy', 'fhz', 'hz'];

export const emblemOf = (id: number) => `${RES_DIR_DRESS_GUILDICON}icon_lmhz${String(id).padStart(2, '0')}.png`;

/** What tells a member's rank. */
export const badgeOf = (pos: number) => `guild_json.icon_${BADGES[pos]}`;

/** "00:04:59", counted until now never less than nothing. */
export const clockText = (ms: number) => App.DateUtils.getFormatBySecond(Math.ceil(Math.max(0, ms) / 1000));

/** So many milliseconds until `wait` seconds after that moment of the server's. */
export const leftOf = (since: number, wait: number) =>
  DateUtils.getLeftTime(DateUtils.formatClientTime(since) + wait * 1000);

/** Since somebody was last there, in whole days and hours. */
export function away(time: number): { days: number; hours: number } {
  const passed = Math.max(0, -DateUtils.getLeftTime(DateUtils.formatClientTime(time)));
  return { days: Math.floor(passed / DateUtils.MS_PER_DAY), hours: Math.floor(passed / DateUtils.MS_PER_HOUR) };
}
