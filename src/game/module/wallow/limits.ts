import type { FcmConf } from '#config/rows/role';
import { two } from '#core/time/dateTexts';

/** A limit of the law for minors, and for players of whom nobody knows how old they are. */
export interface Limit {
  text(conf: FcmConf): string;
  /** The button of its box; without one that of any box. */
  button?: string;
  /** What follows, however the box ends. */
  end?: 'close' | 'register';
}

const hours = (seconds: number) => seconds / 3600;

/** By the type that the server tells. */
export const LIMITS: Readonly<Record<number, Limit>> = {
  1: {
    text({ forbiddenTime: [from, to] }) {
      const night = `${two(from.hour)}：${two(from.min)}~次日${two(to.hour)}:${two(to.min)}`;
      return `根据国家规定，您的账号已被纳入防沉迷系统,在${night}无法登陆游戏，请您下线休息`;
    },
    button: '确定',
    end: 'close',
  },
  2: {
    text({ visitTime, visitTimeResetDays: days }) {
      const time = `${hours(visitTime)}小时`;
      return `由于您尚未完成实名登记,${days}天内最多只能体验游戏${time}，当累积在线时长已满${time}，无法再次体验游客模式。为了您更好的游戏体验，请及时完成实名信息登记。`;
    },
    button: '实名登记',
    end: 'register',
  },
  3: {
    text: conf =>
      `根据国家规定，您的账号已被纳入防沉迷系统，今日累积在线时长已满${hours(conf.notHolidayTime)}小时，请您下线休息`,
    button: '确定',
    end: 'close',
  },
  4: { text: conf => holiday(conf, '下线休息'), end: 'close' },
  5: {
    text: conf =>
      `根据国家规定，您的账号已被纳入防沉迷系统，非节假日每日累积在线时长不能超过${hours(conf.notHolidayTime)}小时，请您注意休息`,
    button: '确定',
  },
  6: { text: conf => holiday(conf, '注意休息'), button: '确定' },
};

function holiday({ holidayTime }: FcmConf, wish: string): string {
  return `根据国家规定，您的账号已被纳入防沉迷系统，节假日每日累积在线时长不能超过${hours(holidayTime)}小时，请您${wish}`;
}
