/*
 * Draws icons of money as SVG strings, made when an entry of `MONEY` is called. Some are a ready
 * emblem, others a coin with its mark between face and gloss, and `hourly` lays a clock over the
 * lower right. Any string passes as a key, so an unknown name gives undefined.
 */
import { emblem } from '../kit/emblems.ts';
import { clock } from '../kit/entrances.ts';
import { heart, sparkle, star } from '../kit/marks.ts';
import { at, BRASS, C, circle, lin, path, rect } from '../kit/svg.ts';

/** Currencies and incomes; each fills 128 x 128. */
const sign = (name: Parameters<typeof emblem>[2], size = 122) => emblem(64, 64, name, size);

/** A coin of some other tone, with a mark. */
const coin = (light: string, deep: string, edge: string, mark: string) =>
  circle(64, 66, 54, edge) +
  circle(64, 62, 53, lin([light, deep])) +
  circle(64, 62, 41, lin([deep, light])) +
  mark +
  path('M26 46Q36 20 62 16Q40 30 34 52Z', C.white, { opacity: 0.7 });

/** Of somebody who has finished her course. */
const cap =
  path('M48 64V76Q64 88 80 76V64Z', C.mint[700]) +
  path('M64 42L96 57L64 72L32 57Z', lin([C.white, C.mint[100]])) +
  path('M64 56L87 62V76', 'none', { stroke: C.gold[400], 'stroke-width': 3.4, 'stroke-linejoin': 'round' }) +
  circle(87, 78, 4, C.gold[400]);

/** Something for some time. */
const hourly = (body: string) => body + at(98, 98, clock(0, 0), 1.9);

/** By the name of the icon. */
export const MONEY: Record<string, () => string> = {
  diamond: () => sign('diamond'),
  heartCoin: () => sign('heartCoin'),
  goldCoin: () => sign('coin'),
  redDiamond: () => sign('gem'),
  // Drawn at 112 instead of the usual 122, under the clock.
  goldHours: () => hourly(sign('coin', 112)),
  heartHours: () => hourly(sign('heartCoin', 112)),
  hourglass: () => sign('hourglass', 132),
  // The edge of a coin lies lower than its face: it ends at y 120 and the face at 115, so 5 of it
  // show below.
  arenaCoin: () => coin('#D9CCFA', '#A78BE0', '#7C5FBE', star(64, 62, 25, '#FFF3C9', '#E0A63A')),
  pastArenaCoin: () => coin('#DDE1EA', '#A9B2C4', '#7D879B', star(64, 62, 25, '#F4F6FA', '#8E98AC')),
  courseCoin: () => coin('#C8F2E1', '#6CC6A2', '#3F9A77', cap),
  courseExp: () => sign('exp'),
  guildCoin: () => coin('#CFE4FB', '#7FAFE6', '#5281BD', heart(64, 62, 2.3, '#FFFFFF')),
  // The gold strip at y 60 to 68 covers the lid's lower edge at 62, so the two have to move
  // together.
  guildFund: () =>
    rect(20, 52, 88, 58, 10, lin(['#B98A5E', '#8E5C45'])) +
    path('M20 62Q20 30 64 28Q108 30 108 62Z', lin(['#D9A97F', '#A9744F'])) +
    rect(20, 60, 88, 8, 0, C.gold[300]) +
    circle(64, 72, 12, BRASS) +
    heart(64, 73, 0.9, '#FFFFFF') +
    sparkle(100, 34, 12, C.gold[300]) +
    sparkle(26, 40, 7, C.white),
};
