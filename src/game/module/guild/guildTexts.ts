import { App } from '#core/App';
import { RES_DIR_DRESS_GUILDICON } from '#core/res/directories';
import { DateUtils } from '#core/time/DateUtils';

export const emblemOf = (id: number) => `${RES_DIR_DRESS_GUILDICON}icon_lmhz${String(id).padStart(2, '0')}.png`;

/** "00:04:59", counted until now never less than nothing. */
export const clockText = (ms: number) => App.DateUtils.getFormatBySecond(Math.ceil(Math.max(0, ms) / 1000));

/** So many milliseconds until `wait` seconds after that moment of the server's. */
export const leftOf = (since: number, wait: number) =>
  DateUtils.getLeftTime(DateUtils.formatClientTime(since) + wait * 1000);

export const withoutBreaks = (text: string) => text.trim().replace(/\s+/g, ' ');
