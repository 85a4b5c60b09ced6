import { payLimit } from '#config/rules/payLimits';
import { ProtoMap } from '#proto/ProtoMap';
import { feature, on } from '../feature.ts';
import type { Player } from '../Player.ts';
import { DAY, monthOf, seconds } from '../time.ts';

declare module '../feature.ts' {
  interface PlayerState {
    wallow: WallowState;
  }
}

export interface WallowState {
  /** Of whoever has no birthday here, in years; 0 for somebody who has not shown her identity card. */
  age: number;
  /** As her card says. */
  birthday?: { year: number; month: number; day: number };
  /** What she has paid in a month, in yuan. */
  paid?: { month: number; sum: number };
}

const ADULT = 18;
const MINOR = 14;

/** Limits for minors: only the accounts that are there to show them have any. */
export default feature({
  name: 'wallow',
  create: () => ({ age: 0 }),

  enter(player) {
    const { limit, isGuest } = accountOf(player);
    if (limit && !isGuest) player.state('wallow').age = MINOR;
    tellLimits(player);
    if (limit) player.push(ProtoMap.loginFcmLimit, { type: limit });
  },

  /** The month's sum begins anew. Who isn't registered would be asked to by this, in the middle of her play. */
  newDay(player, days) {
    const isNewMonth = monthOf() !== monthOf(seconds() - days * DAY);
    if (isNewMonth && !(limitsOf(player).isOpen && !ageOf(player))) tellLimits(player);
  },

  requests: [
    on(ProtoMap.loginCheckIdentity, (player, { name, id }) => {
      const ret = register(player, name, id);
      // Else she would be sent to register whenever she wants to pay.
      if (ret) tellLimits(player);
      return { ret };
    }),
  ],
});

function accountOf({ file: { account } }: Player) {
  const limit = Number(/^limit([1-6])$/.exec(account)?.[1] ?? 0);
  return { limit, isGuest: account.startsWith('guest') || limit === 2 };
}

function limitsOf(player: Player) {
  const { limit, isGuest } = accountOf(player);
  const { paid } = player.state('wallow');
  const age = ageOf(player);
  const isOpen = isGuest ? age < ADULT : limit > 0;
  return { isOpen, age, monthRecharge: paid?.month === monthOf() ? paid.sum : 0 };
}

function tellLimits(player: Player): void {
  player.push(ProtoMap.loginFcmInfo, limitsOf(player));
}

/** Whether the law lets her pay so many yuan. */
export const mayPay = (player: Player, price: number) => payLimit(limitsOf(player), price) === null;

export function notePayment(player: Player, price: number): void {
  const sum = limitsOf(player).monthRecharge + price;
  player.state('wallow').paid = { month: monthOf(), sum };
  tellLimits(player);
}

/** Once: a child doesn't come again as her mother. */
function register(player: Player, name: string, id: string): boolean {
  const birthday = birthdayOn(id);
  if (!/^\p{Script=Han}{2,}$/u.test(name) || !birthday || ageOf(player)) return false;
  player.state('wallow').birthday = birthday;
  return true;
}

function ageOf(player: Player): number {
  const { birthday, age } = player.state('wallow');
  return birthday ? yearsSince(birthday) : age;
}

function yearsSince({ year, month, day }: NonNullable<WallowState['birthday']>): number {
  const now = new Date();
  const hadBirthday = now >= new Date(now.getFullYear(), month - 1, day);
  return now.getFullYear() - year - (hadBirthday ? 0 : 1);
}

const WEIGHTS = [7, 9, 10, 5, 8, 4, 2, 1, 6, 3, 7, 9, 10, 5, 8, 4, 2];

/** The number of an identity card holds it, and ends with a check digit. */
function birthdayOn(id: string): WallowState['birthday'] {
  const [year, month, day] = /^\d{6}(\d{4})(\d\d)(\d\d)\d{3}[\dXx]$/.exec(id)?.slice(1).map(Number) ?? [];
  const sum = WEIGHTS.reduce((total, weight, i) => total + weight * Number(id[i]), 0);
  if (!year || !month || !day || '10X98765432'[sum % 11] !== id[17]!.toUpperCase()) return undefined;
  const birthday = { year, month, day };
  const age = yearsSince(birthday);
  return age > 0 && age < 130 ? birthday : undefined;
}
