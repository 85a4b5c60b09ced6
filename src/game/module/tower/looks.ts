import { RES_DIR_TOWER_UI } from '#core/res/directories';

const NAMES = ['魅力', '优雅', '活泼'] as const;
const COLOURS = ['violet', 'yellow', 'blue'] as const;
const KEYS = ['ml', 'yy', 'hp'] as const;

/** What a tower is called, and how it's painted. */
export function lookOf(attrType: number) {
  const name = NAMES[attrType - 1]!;
  const picture = (file: string) => `${RES_DIR_TOWER_UI}${file}.png`;
  return {
    name,
    title: [...name].join(' '),
    house: picture(`panel_fgjj_${COLOURS[attrType - 1]}`),
    boat: picture(`panel_fgjj_${COLOURS[attrType - 1]}2`),
    band: picture(`bg_${KEYS[attrType - 1]}b`),
    door: picture(`panel_tc_${KEYS[attrType - 1]}`),
    rankTitle: picture(`wbbt_${KEYS[attrType - 1]}b`),
  };
}
