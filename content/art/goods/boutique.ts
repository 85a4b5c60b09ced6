/*
 * Lists what the boutique sells, in three types of six goods, and takes each name and story from
 * the wardrobe by garment id; only the customer's remark is written here.
 */
import { GARMENTS } from '../heroine/closet/index.ts';
import type { Good, Kind } from './index.ts';

/** A garment of her wardrobe, with its own name and story. */
function worn(id: number, said: string, needsDrawing = false): Good {
  // The garment's `des` becomes the good's `origin`. An id that is not in `GARMENTS` throws as
  // soon as this module loads.
  const { name, des: origin } = GARMENTS.find(garment => garment.id === id)!;
  return { picture: id, name, origin, said, needsDrawing };
}

/**
 * Order matters, since `PRODUCTS` counts places through it: garment 29003 stands at place 6 of
 * shop 1 and becomes product 10107 with typeId 12.
 */
export const boutique: Kind[] = [
  {
    type: '日常',
    goods: [
      worn(29011, '第二颗扣子，真的是饼干味。'),
      worn(20008, '面包没买着。裙子买着了。'),
      worn(39012, '系得太帅，不敢回家了。'),
      worn(49008, '樱桃还是甜的。别问我怎么知道。'),
      worn(90013, '戴上它，借书没有超期过。超期了也不慌。'),
      worn(70007, '我三十四岁，踩了一路水坑。', true),
    ],
  },
  {
    type: '约会',
    goods: [
      worn(29003, '橱窗里那件？对，就要橱窗里那件。'),
      worn(20009, '坐电车来的。满车人都在问，哪里卖橘子。'),
      worn(30012, '口袋太深，牵进去的手不肯走了。'),
      worn(20014, '海在哪边？没关系，裙子知道。'),
      worn(49007, '露出一点肩膀，话也多说了一点。'),
      worn(90009, '帽檐底下睡了一个下午。雀斑都来了。', true),
    ],
  },
  {
    type: '宴会',
    goods: [
      worn(20010, '转到第三圈，我妈拍下来了。'),
      worn(20015, '他问的那句话是：你想走多快？'),
      worn(70010, '十二点零五分。鞋还在，我也还在。'),
      worn(20018, '灯没暗。是他忘了眨眼。'),
      worn(20020, '掉了一块司康在裙子上。谁也没找到。', true),
      worn(20022, '三只小鸟我见到了。它们在吵架。', true),
    ],
  },
];
