import type { Tables } from '#config/ConfigUtil';
import { eItemType, eVirtualType } from '#config/itemTypes';
import type { Award } from '#config/rows/award';
import type { BusinessScoreCommentConf, BusinessScoreConf } from '#config/rows/business';
import { drawingOf, PRODUCTS } from '../art/goods/index.ts';
import { SITES } from '../art/scenes/plan.ts';
import { tableOf } from '../rows.ts';

/** What the public says of a shop: what it looks at, from which level on it is pleased, before and after. */
const COMMENTS: [type: number, level: number, below: string, reached: string][] = [
  [1, 15, '门口的铃铛还不认识几个人。', '老客人进门，已经不用说要什么了。'],
  [1, 60, '排队的人不多。我一个。', '排队排到了隔壁，隔壁也很高兴。'],
  [1, 150, '这条街上的人知道这里。别的街还在打听。', '电车报站的时候，会顺便报一下这家店。'],
  [1, 280, '名气还差一阵风。', '寄明信片不用写地址，写店名就到。'],
  [2, 6, '货架上空的地方，比满的地方会说话。', '每样都想摸一下。摸了。'],
  [2, 20, '东西不错，就是还没长大。', '上次买的还没用完，这次又买了新一代。'],
  [2, 45, '再磨一磨，就会发光了。', '送人的时候舍不得松手。'],
  [2, 70, '很好。还能更好，它自己也知道。', '我奶奶挑不出毛病。她挑了一个小时。'],
  [3, 1, '房子还在想自己要变成什么样。', '门漆过了，站在门口就想进去。'],
  [3, 2, '该换件新衣服了。我说的是房子。', '远远就看见它，像有人在招手。'],
  [3, 3, '窗户再大一点，猫就能看见整条街。', '路过的人都放慢了脚步，包括赶电车的。'],
  [3, 4, '漂亮。只差一次，敢不敢再漂亮一点？', '有人在对面支起了画架，已经三天了。'],
];

/** What each stage asks for, and what the public then brings: gold coins, diamonds, and a drawing for some. */
const STAGES = [
  { score: 600, comment: [1, 5], gold: 2000, diamonds: 10 },
  { score: 2400, comment: [2, 10], gold: 10_000, diamonds: 20 },
  { score: 4800, comment: [6, 11], gold: 30_000, diamonds: 30 },
  { score: 7200, comment: [3, 7], gold: 80_000, diamonds: 50 },
  { score: 9800, comment: [8, 12], gold: 200_000, diamonds: 100 },
] as const;
function stagesOf(shop: number): Record<number, BusinessScoreConf> {
  const drawings = PRODUCTS.filter(product => product.shop === shop && product.needsDrawing);
  const rows = STAGES.map(({ score, comment, gold, diamonds }, i): BusinessScoreConf => {
    const coins = (id: eVirtualType, count: number): Award => ({ type: eItemType.VIRTUAL_MONEY, id, count });
    const award = [coins(eVirtualType.goldCoin, gold), coins(eVirtualType.diamond, diamonds)];
    if (drawings[i]) award.push(drawingOf(drawings[i]));
    return { id: shop, num: i + 1, score, comment: [...comment], award };
  });
  return tableOf(rows.map(row => [row.num, row]));
}

const comments = COMMENTS.map(([type, level, ...des]): BusinessScoreCommentConf => ({ type, level, des }));

export default {
  BusinessScoreConf: tableOf(Object.keys(SITES).map(shop => [shop, stagesOf(Number(shop))])),
  BusinessScoreCommentConf: tableOf(comments.map((row, i) => [i + 1, row])),
  BusinessScoreCommConf: { businessScoreCoeff: [20, 50] },
} satisfies Partial<Tables>;
