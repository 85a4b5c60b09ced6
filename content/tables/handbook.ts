import type { Tables } from '#config/ConfigUtil';
import type { IllustrationLevelConf } from '#config/rows/illustrated';
import { tableOf } from '../rows.ts';

/** How much it takes to the next level. A suit brings ten times its stars, so whoever collects all comes to the top. */
const EXP = [20, 30, 40, 50, 60, 0];

const levels = (buff: number): Record<number, IllustrationLevelConf> =>
  tableOf(EXP.map((exp, level) => [level, { level, exp, buff: level * buff }]));

const byKey = (keys: number[], buff: number) => tableOf(keys.map(key => [key, levels(buff)]));

export default {
  /** Percents on all clothes of that many stars. */
  QualityIllustrationConf: byKey([3, 4, 5], 1),
  /** Percents on clothes for a theme, in that theme. */
  AttrIllustrationConf: byKey([1, 2, 3], 2),
} satisfies Partial<Tables>;
