import type { Tables } from '#config/ConfigUtil';
import type { BusinessConf, BusinessDecorateConf, BusinessLevelConf, BusinessPosConf } from '#config/rows/business';
import { SHOPS } from '../art/scenes/houses.ts';
import { bookshopMargin, PICTURE_MARGIN, SITES, STAGES, siteBox } from '../art/scenes/plan.ts';
import { tableOf } from '../rows.ts';

const BOOKSHOP = 7;
const LEVELS = 350;
/** The room for a house in windows, and in rows. */
const ROOM = 486;
const SMALL_ROOM = 112;

/** Houses are shown at their own size, unless they are too high. */
function sizes(shop: number, stage: number): Pick<BusinessConf, 'scaleXY' | 'iconScaleXY'> {
  const { height } = siteBox(shop, stage, { side: 0, below: 0 });
  const scaleFor = (room: number): [number, number] => {
    const scale = Math.round(Math.min(1, room / height) * 100) / 100;
    return [scale, scale];
  };
  return { scaleXY: scaleFor(ROOM), iconScaleXY: scaleFor(SMALL_ROOM) };
}

/** What a shop costs, in gold and seconds, how far those before it must have come, and the gold that it starts with. */
type Terms = Pick<BusinessConf, 'unlockCost' | 'unlockTime' | 'preBusinessLevel'> & { gold: number };
const TERMS: Terms[] = [
  { unlockCost: 0, unlockTime: 30, preBusinessLevel: [], gold: 180 },
  { unlockCost: 3000, unlockTime: 30, preBusinessLevel: [8], gold: 170 },
  { unlockCost: 20_000, unlockTime: 60, preBusinessLevel: [20, 10], gold: 185 },
  { unlockCost: 60_000, unlockTime: 120, preBusinessLevel: [40, 30, 20], gold: 195 },
  { unlockCost: 150_000, unlockTime: 180, preBusinessLevel: [60, 50, 40, 30], gold: 210 },
  { unlockCost: 400_000, unlockTime: 300, preBusinessLevel: [100, 80, 60, 50, 25], gold: 225 },
  { unlockCost: 900_000, unlockTime: 600, preBusinessLevel: [150, 120, 100, 80, 60, 40], gold: 240 },
];

const shops = Object.entries(SITES).map(([key, { shop }], i): BusinessConf & { gold: number } => {
  const isFirst = i === 0;
  return {
    id: Number(key),
    name: SHOPS[shop].name,
    icon: shop,
    unlockOrder: i + 1,
    ...TERMS[i]!,
    proPosOpenLevel: isFirst ? 10 : 25,
    scoreUnlockLevel: isFirst ? 15 : 30,
    CommodityShopUnlockLv: isFirst ? 20 : 40,
    productDesName: ['来历', '客人说'],
    productDesLevel: [1, 3],
    ...sizes(Number(key), 0),
  };
});

/** The stages of every shop. The last one has no end. */
const STAGE_TERMS = [
  { level: 60, time: 60, goldPT: 0, productMaxLevel: 3, proPos: [1, 2], proPosHotBuff: 120 },
  { level: 160, time: 180, goldPT: 20, productMaxLevel: 5, proPos: [3], proPosHotBuff: 150 },
  { level: 300, time: 420, goldPT: 60, productMaxLevel: 8, proPos: [4], proPosHotBuff: 180 },
  { level: 0, time: 0, goldPT: 120, productMaxLevel: 10, proPos: [5], proPosHotBuff: 200 },
];
const NUMERALS = ['一', '二', '三', '四'];

const stages = shops.flatMap(({ id: businessId }) =>
  STAGE_TERMS.map((terms, i): BusinessDecorateConf => {
    const id = businessId * 100 + i + 1;
    return { id, businessId, name: `阶段${NUMERALS[i]}`, ...terms, ...sizes(businessId, i + 1) };
  }),
);

/** From here on levels become dearer and dearer: the first evenings open a shop each, and the last levels take weeks. */
const DEARER = 20;

const levelRow = (gold: number, level: number): BusinessLevelConf => ({
  gold: gold + 12 * (level - 1) + Math.floor((level - 1) ** 2 / 25),
  intervalSec: 20,
  nextCost: Math.round(((level + 4) ** 1.6 / 2) * Math.max(1, level / DEARER)) * 10,
});
const levels = ({ gold }: { gold: number }) =>
  tableOf(Array.from({ length: LEVELS }, (_, i) => [i + 1, levelRow(gold, i + 1)]));

/** Every look of every shop, that of the empty lot among them, where its picture belongs. */
const places = shops.flatMap(({ id }) =>
  Array.from({ length: STAGES + 1 }, (_, stage): [number, BusinessPosConf] => {
    const { x, y } = siteBox(id, stage, id === BOOKSHOP ? bookshopMargin(stage) : PICTURE_MARGIN);
    return [id * 100 + stage, { pos: { x, y } }];
  }),
);

export default {
  BusinessConf: tableOf(shops.map(({ gold, ...row }) => [row.id, row])),
  BusinessLevelConf: tableOf(shops.map(shop => [shop.id, levels(shop)])),
  BusinessDecorateConf: tableOf(stages.map(row => [row.id, row])),
  BusinessPosConf: tableOf(places),
  // Nothing of the kind exists in this city.
  BusinessExpandConf: {},
  BusinessTargetConf: {},
  BusinessLinkConf: {},
  BusinessThemeConf: {},
  BusinessProductAnalyseAnimConf: {},
} satisfies Partial<Tables>;
