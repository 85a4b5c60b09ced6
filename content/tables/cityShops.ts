import type { Tables } from '#config/ConfigUtil';
import type { BusinessConf } from '#config/rows/BusinessConf';
import type { BusinessDecorateConf } from '#config/rows/BusinessDecorateConf';
import type { BusinessPosConf } from '#config/rows/BusinessPosConf';
import { SHOPS } from '../art/scenes/houses.ts';
import { bookshopMargin, PICTURE_MARGIN, SITES, STAGES, siteBox } from '../art/scenes/plan.ts';

const BOOKSHOP = 7;
/** The levels at which the stages of every shop end. The last one has no end. */
const LIMITS = [60, 160, 300, 0];

const shops = Object.entries(SITES).map(([key, { shop }], i): BusinessConf => {
  return { id: Number(key), name: SHOPS[shop].name, unlockOrder: i + 1 };
});

const stages = shops.flatMap(({ id, name }) =>
  LIMITS.map((level, i): BusinessDecorateConf => {
    return { id: id * 100 + i + 1, businessId: id, level, name: `${name}阶段${i + 1}` };
  }),
);

/** Every look of every shop, that of the empty lot among them, where its picture belongs. */
const places = shops.flatMap(({ id }) =>
  Array.from({ length: STAGES + 1 }, (_, stage): [number, BusinessPosConf] => {
    const { x, y } = siteBox(id, stage, id === BOOKSHOP ? bookshopMargin(stage) : PICTURE_MARGIN);
    return [id * 100 + stage, { pos: { x, y } }];
  }),
);

export default {
  BusinessConf: Object.fromEntries(shops.map(row => [row.id, row])),
  BusinessDecorateConf: Object.fromEntries(stages.map(row => [row.id, row])),
  BusinessPosConf: Object.fromEntries(places),
} satisfies Partial<Tables>;
