import type { Tables } from '#config/ConfigUtil';
import type { Award } from '#config/rows/award';
import type { TowerConf } from '#config/rows/tower';
import { clothes, diamonds, frame, hearts, item } from '../awards.ts';
import { TOWER_TOPS } from '../ids/closetSources.ts';

const FLOORS = 20;
/** What the first and the last floor ask for: lively clothes are rarer. */
const FIRST = 150;
const LAST = [3000, 3000, 1800];
/** For whoever has climbed one of them. */
const FRAME = 6;

/** Something to sew with, finer from floor to floor, each tower of its own kind. */
const CLOTHS = [
  [2016, 2017, 2019, 2022],
  [2014, 2016, 2020, 2022],
  [2014, 2018, 2019, 2022],
];

/** A floor is cleared once. Every fifth brings a wish. */
function awardsOf(tower: number, floor: number): Award[] {
  if (floor === FLOORS) {
    return [clothes(TOWER_TOPS[tower]!), frame(FRAME), diamonds(200)];
  }
  const cloth = item(CLOTHS[tower]![Math.floor(((floor - 1) * 4) / FLOORS)]!, 4);
  const gems = diamonds(floor < 10 ? 20 : 30);
  return floor % 5 === 0 ? [gems, item(1010, 1), cloth] : [gems, hearts(100 + 50 * floor), cloth];
}

function floorsOf(tower: number): Record<number, TowerConf> {
  const step = (LAST[tower]! - FIRST) / (FLOORS - 1);
  const floors = Array.from({ length: FLOORS }, (_, i): TowerConf => {
    const level = i + 1;
    const power = Math.round((FIRST + step * i) / 10) * 10;
    return {
      id: (tower + 1) * 100 + level,
      level,
      attrType: tower + 1,
      power,
      awards: awardsOf(tower, level),
      illustratedLv: Math.floor(level / 3),
      scheduleLv: Math.ceil(level / 2),
      guardHearAttr: Math.round(power / 10),
    };
  });
  return Object.fromEntries(floors.map(floor => [floor.level, floor]));
}

export default {
  TowerConf: { 1: floorsOf(0), 2: floorsOf(1), 3: floorsOf(2) },
  TowerMiscConf: { openJumbChallengeCnt: 5 },
} satisfies Partial<Tables>;
