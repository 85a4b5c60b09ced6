/*
 * Turns the table of seasons into two pictures each, a poster and a badge, which share one suit. A
 * row's place decides both its file number and its suit.
 */
import { drawing } from '../../art/kit/svg.ts';
import { seasonBadge, seasonPoster } from '../../art/places/challenges/seasonPoster.ts';
import type { Pictures } from '../../types.ts';

/** The suits take turns, and with them three small serials go on: a book, a price, a bee. */
const SUITS = [10013, 10027, 10028];
/**
 * Append new rows at the end: one put in between renumbers all later files and changes their
 * suits.
 */
const SEASONS = [
  ['没读完的书', '还剩最后一章。先去比赛。'],
  ['庙会头一天', '糖葫芦五块。沈奶奶说三块。'],
  ['花比人早到', '蜜蜂也报了名。穿条纹。'],
  ['折角的那页', '书借给评委了。还没还。'],
  ['庙会第二天', '糖葫芦四块五。还在谈。'],
  ['蜜蜂又来了', '还是条纹。拿了第九。'],
  ['书还回来了', '最后一章，夹着三颗瓜子壳。'],
  ['庙会第三天', '谈成了，三块。糖化了。'],
  ['蜜蜂当评委', '它只会飞八字。人人八分。'],
  ['最后一章', '灯开着，一人念一行。'],
  ['庙会收摊', '沈奶奶买了两串。没还价。'],
] as const;

export default Object.fromEntries(
  SEASONS.flatMap(([name, des], i) => {
    // The remainder goes round the three suits: i = 3 gives 10013 again, i = 10 gives 10027.
    const suit = SUITS[i % SUITS.length]!;
    return [
      [
        `ui/places/seasons/arenaSeason_${i + 1}.png`,
        () => drawing(560, 780, seasonPoster(suit, name, des), { scale: 1.5 }),
      ],
      [`icon/exchangeIcon/image_tz_${i + 1}.png`, () => drawing(160, 160, seasonBadge(suit))],
    ];
  }),
) satisfies Pictures;
