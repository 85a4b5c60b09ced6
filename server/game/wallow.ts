import { ProtoMap } from '#proto/ProtoMap';
import { feature, on } from '../feature.ts';
import type { Player } from '../Player.ts';

declare module '../feature.ts' {
  interface PlayerState {
    wallow: WallowState;
  }
}

export interface WallowState {
  /** In years, as her identity card says; 0 for somebody who has not shown it. */
  age: number;
}

const ADULT = 18;
const MINOR = 14;

/** Limits for minors: only the accounts that are there to show them have any. */
export default feature({
  name: 'wallow',
  create: () => ({ age: 0 }),

  enter(player) {
    const limit = Number(/^limit([1-6])$/.exec(player.file.account)?.[1] ?? 0);
    const isGuest = player.file.account.startsWith('guest') || limit === 2;
    const wallow = player.state('wallow');
    if (limit && !isGuest) wallow.age = MINOR;
    const isOpen = limit > 0 || (isGuest && wallow.age < ADULT);
    player.push(ProtoMap.loginFcmInfo, { isOpen, age: wallow.age, monthRecharge: 0 });
    if (limit) player.push(ProtoMap.loginFcmLimit, { type: limit });
  },

  requests: [on(ProtoMap.loginCheckIdentity, (player, { name, id }) => ({ ret: register(player, name, id) }))],
});

function register(player: Player, name: string, id: string): boolean {
  const age = ageOf(id);
  if (!/^\p{Script=Han}{2,}$/u.test(name) || age === null) return false;
  player.state('wallow').age = age;
  return true;
}

const WEIGHTS = [7, 9, 10, 5, 8, 4, 2, 1, 6, 3, 7, 9, 10, 5, 8, 4, 2];

/** The number of an identity card holds the day of birth, and ends with a check digit. */
function ageOf(id: string): number | null {
  const [, year, month, day] = /^\d{6}(\d{4})(\d\d)(\d\d)\d{3}[\dXx]$/.exec(id) ?? [];
  const sum = WEIGHTS.reduce((total, weight, i) => total + weight * Number(id[i]), 0);
  if (!year || '10X98765432'[sum % 11] !== id[17]!.toUpperCase()) return null;
  const now = new Date();
  const hadBirthday = now >= new Date(now.getFullYear(), Number(month) - 1, Number(day));
  const age = now.getFullYear() - Number(year) - (hadBirthday ? 0 : 1);
  return age > 0 && age < 130 ? age : null;
}
