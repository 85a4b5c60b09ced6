import { beforeEach, describe, expect, test } from 'vitest';
import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { ConfigUtil } from '../ConfigUtil.ts';
import { ClosetConfHelp } from '../helpers/ClosetConfHelp.ts';
import { byId, garment } from './testing/closet.ts';

/** What raises clothes: trips by theme, the handbook by quality and by attribute. */
interface Buffs {
  trips?: Record<number, number>;
  quality?: Record<number, number>;
  attribute?: Record<number, number>;
  own?: Record<number, number>;
}

/** A handbook's level is the percent that it gives, and so is a skill's. */
function setBuffs({ trips = {}, quality = {}, attribute = {}, own = {} }: Buffs = {}): void {
  const level = (value?: number) => (value ? { level: value } : undefined);
  App.models.ScheduleModel = { getClothesBuff: (theme: number) => trips[theme] ?? 0 } as never;
  App.models.IllustratedModel = {
    getLevelData: (kind: number, key: number) => level((kind === 1 ? quality : attribute)[key]),
  } as never;
  App.models.RoleModel = { attrValue: (id: number) => own[id] } as never;
}
const row = (_key: number, level: number) => ({ buff: level });
/** Cards by id: what they are worth in each attribute, and their skills, by position, as [clothes type, percent]. */
const cards: Record<number, { worth: [number, number, number]; skills: [type: number, percent: number][] }> = {
  7: { worth: [50, 60, 70], skills: [[2, 29], [4, 10]] }, // biome-ignore format: a table
  8: { worth: [5, 6, 7], skills: [[2, 10], [2, 15]] }, // biome-ignore format: a table
};
registerClasses({
  IllustratedConfHelp: Object.assign(class {}, { getQualityIllustrationConf: row, getAttrIllustrationConf: row }),
  GuardHeartConfHelp: Object.assign(class {}, {
    getGuardHeartConf: (id: number) => ({ skills: cards[id]!.skills.map((_, position) => id * 10 + position) }),
    getGuardHeartLevelConf: (id: number) => {
      const [charm, grace, lively] = cards[id]!.worth;
      return { charm, grace, lively };
    },
    getCardSkillBuff: (skill: number, level: number) =>
      level === 9 ? undefined : { [cards[Math.floor(skill / 10)]!.skills[skill % 10]![0]]: level },
  }),
});
App.models.GuardHeartModel = {
  getCardData: (id: number) => ({
    level: 3,
    skills: cards[id]!.skills.map(([, percent], position) => ({ index: position + 1, skillLevel: percent })),
  }),
} as never;

const dress = garment(20001, 2, { charm: 100, grace: 37, lively: 9, mainAttr: 2 });
const top = garment(40001, 4, { charm: 60 });
const bottom = garment(50001, 5, { charm: 40 });
const ring = garment(12001, 12, { charm: 33, quality: 5 });
ConfigUtil.getInstance().setTables({ ClosetConf: byId([dress, top, bottom, ring]) });
beforeEach(() => setBuffs());

describe('an outfit is worth', () => {
  const [d, t, b, r] = [dress.id, top.id, bottom.id, ring.id];
  test.each<[string, number, number[], number[], number, Buffs]>([
    ['its garments, while nothing else is known', 1, [t, b, r], [], 133, {}],
    ['also what she has herself: charm is attribute 4', 1, [t], [], 1060, { own: { 4: 1000, 5: 7 } }],
    // 0.13 + 1 is a little less than 1.13.
    ['112 of 100 at 13 %', 1, [d], [], 112, { trips: { 1: 13 } }],
    ['floor(37 * 1.25) with trips for grace', 2, [d], [], 46, { trips: { 1: 90, 2: 25 } }],
    ['5 + 10 % on quality 5, only 5 % on quality 3', 1, [t, r], [], 100, { trips: { 1: 5 }, quality: { 5: 10 } }],
    ['the handbook of the main attribute only for its theme', 1, [d, t], [], 172, { attribute: { 1: 20, 2: 50 } }],
    ['50 for card 7, and 28 of 100 for its 29 %', 1, [d], [7], 178, {}],
    ['50 for card 7, and 10 % of the top alone', 1, [t, b], [7], 156, {}],
    // 112 + floor(32.48) + floor(11.2) + floor(16.8), and the cards' own 55.
    ['each skill on the raised garment, floored by itself', 1, [d], [7, 0, 8], 226, { trips: { 1: 13 } }],
    ['every garment that it is given, twice if need be', 1, [r, r, r, r], [], 132, {}],
    ['nothing but what she has herself', 3, [], [0], 12, { own: { 6: 12 } }],
  ])('%s', (_, theme, ids, carried, score, buffs) => {
    setBuffs(buffs);
    const slots = carried.map((cardId, slotId) => ({ slotId, cardId }));
    expect(ClosetConfHelp.getSuitAllAttr(ids, slots, theme)).toBe(score);
  });
});

test('a garment ranks by its raised value, whose sum in a suit keeps its fraction', () => {
  setBuffs({ trips: { 1: 13, 2: 5 } });
  expect(ClosetConfHelp.getBuffAttr(dress, 1)).toBe(113);
  expect(ClosetConfHelp.getSuitAttr([dress, top], 2)).toBeCloseTo(38.85 + 105, 10);
});

test('of accessories the best three count, one a slot', () => {
  const worth = (slot: number, charm: number, id = slot) => garment(id, slot, { charm });
  const rows = [worth(12, 30), worth(9, 99, 1), worth(11, 80), worth(9, 50), worth(10, 80), worth(7, 1), worth(3, 1)];
  expect(ClosetConfHelp.getJewelryLimit(rows, 1).map(one => one.id)).toEqual([3, 7, 10, 11, 9]);
});

test.each([
  ['the dress when both are worth the same', [dress, top, bottom], undefined, [dress]],
  ['the better pair', [dress, top, { ...bottom, charm: 41 }], undefined, [top, { ...bottom, charm: 41 }]],
  ['the dress when the pair is not complete', [ring, dress, { ...top, charm: 999 }], undefined, [ring, dress]],
  ['what goes with the wanted top, even nothing', [ring, dress, top], top, [ring]],
  ['the wanted dress', [dress, { ...top, charm: 999 }, bottom], dress, [dress]],
  ['a pair worth nothing rather than no clothes', [{ ...top, charm: 0 }, { ...bottom, charm: 0 }], undefined, [{ ...top, charm: 0 }, { ...bottom, charm: 0 }]], // biome-ignore format: a table
])('clothes that exclude each other: %s', (_, rows, target, best) => {
  expect(ClosetConfHelp.getMaxPreId(rows, 1, target)).toEqual(best);
});
