/*
 * Builds one row for each VIP level from LEVELS, with the level taken from the position in that
 * list. Awards grow by formula, so a new level needs only its experience and its pieces.
 */
import type { Tables } from '#config/ConfigUtil';
import type { VipConf } from '#config/rows/welfare';
import { clothes, diamonds, FILM, hours, item, WISH } from '../awards.ts';

const GALAXY = 2022;

/** What each level takes, and the pieces that it gives: two suits come together, level by level. */
const LEVELS: [exp: number, pieces: number[]][] = [
  [60, [200054]],
  [240, [100022]],
  [600, [20054]],
  [1280, [70022]],
  [2500, [150054, 140054]],
  [4500, [210022, 30022]],
  [7500, [70054, 30054]],
  [11_000, [90022, 10022]],
  [15_000, [10054, 130054]],
  [20_000, [20022, 110022]],
];
const [ODD, EVEN] = [10054, 10022];

/**
 * Level 3 gives its piece, 300 diamonds, 5 of WISH and 10 of GALAXY, and weekly 60 diamonds,
 * hours(6) and 2 of FILM.
 */
const rows = LEVELS.map(([exp, pieces], i): VipConf => {
  const level = i + 1;
  return {
    level,
    exp,
    awards: [...pieces.map(clothes), diamonds(100 * level), item(WISH, level + 2), item(GALAXY, 2 * level + 4)],
    weekAwards: [diamonds(20 * level), hours(2 * level), item(FILM, Math.ceil(level / 2))],
    suitId: level % 2 ? ODD : EVEN,
  };
});

export default {
  VipConf: Object.fromEntries(rows.map(row => [row.level, row])),
  VipMiscConf: {},
} satisfies Partial<Tables>;
