import { eItemType } from '#config/itemTypes';
import type { Award } from '#config/rows/award';
import type { WishPoolConf } from '#config/rows/wish';
import { table } from '../tables.ts';
import { momentOf } from '../time.ts';

/** The pool that is always there. */
export const STANDING = 1;

/** What comes up, in a hundred wishes, by its stars. The rules that she can read say the same. */
const ODDS: readonly [stars: number, share: number][] = [
  [2, 60],
  [3, 27],
  [4, 10],
  [5, 3],
];

/** The weekly pools, each with the moment in which it ends. */
let weeks: readonly [id: number, end: number][] | undefined;

/** The pool of this week, by the clock; none where no more are planned. */
function weeklyPool(): number | undefined {
  weeks ??= Object.entries(table('WishPoolConf')).flatMap(([id, { endTime }]) =>
    endTime ? [[Number(id), momentOf(endTime)]] : [],
  );
  return weeks.find(([, end]) => end > Date.now())?.[0];
}

/** The standing one first. */
export function runningPools(): number[] {
  const weekly = weeklyPool();
  return weekly === undefined ? [STANDING] : [STANDING, weekly];
}

/** Every second piece with as many stars as a suit of the week belongs to that suit. */
export function drawFrom({ rewardLibId, herdSuit = [] }: WishPoolConf): Award {
  const clothes = table('ClosetConf');
  const stars = drawStars();
  const all = Object.keys(table('WishRewardLibConf')[rewardLibId]!).map(Number);
  const prizes = either(
    all.filter(id => clothes[id]?.quality === stars),
    all,
  );
  const isFeatured = (id: number) => herdSuit.some(suit => suit.id === clothes[id]!.suitId);
  const wantsFeatured = Math.random() < 0.5;
  const from = either(
    prizes.filter(id => isFeatured(id) === wantsFeatured),
    prizes,
  );
  return { type: eItemType.CLOTHES, id: from[Math.floor(Math.random() * from.length)]!, count: 1 };
}

/** A pool need not have everything. */
const either = <T>(wanted: T[], others: T[]) => (wanted.length ? wanted : others);

function drawStars(): number {
  let dice = Math.random() * 100;
  for (const [stars, share] of ODDS) {
    dice -= share;
    if (dice < 0) return stars;
  }
  return ODDS.at(-1)![0];
}
