/*
 * Builds the table of garments that can be had one by one. Each entry gives a number, the place
 * where it is worn, its kind (quality, attribute, then any number of tags) and a piece whose
 * drawing is handed over as a function. The closet index joins place and number into the garment's
 * id, so 9003 can serve hair, dress, leg and makeup at once, but may not occur twice for one
 * place, trinkets included. The boutique refers to these ids, as in 49007 for the top numbered
 * 9007, so a changed number breaks it. The order here is free, because `GARMENTS` is sorted by id.
 */
import { one } from './single.ts';
import {
  boots,
  bottoms,
  CLOTH,
  coats,
  dresses,
  extras,
  freckles,
  hair,
  heart,
  IRIS,
  makeup,
  PATTERN,
  piece,
  robes,
  type Single,
  sparkle,
  star,
  tops,
} from './tools.ts';

/** Finds that belong to no suit. */
export const singles: Single[] = [
  // ---- hair ----
  one(
    9001,
    'hair',
    [2, 'charm', 'dark', 'sweet', 'bows'],
    piece('缎带半扎发', '一半认真，一半自由。', () => hair('halfUp', 'cocoa', '#e8909e')),
  ),
  one(
    9002,
    'hair',
    [2, 'lively', 'purple', 'daily', 'nature'],
    piece('雾灰齐肩发', '雨停之前，山就是这个颜色。', () => hair('lob', 'ash')),
  ),
  one(
    9003,
    'hair',
    [3, 'charm', 'pink', 'sweet', 'bows'],
    piece('蜜桃人偶卷', '卷子里藏着水果糖。', () => hair('ringlets', 'rose', '#fff3f0')),
  ),
  one(
    9004,
    'hair',
    [3, 'grace', 'dark', 'office', 'nature'],
    piece('墨色波波头', '剪刀咔嚓一声，决心就下好了。', () => hair('bob', 'ink')),
  ),
  one(
    9005,
    'hair',
    [4, 'grace', 'purple', 'fantasy', 'nature'],
    piece('紫藤公主切', '风吹过来，整架紫藤都在晃。', () => hair('hime', 'lilac')),
  ),
  one(
    9006,
    'hair',
    [4, 'lively', 'blue', 'fantasy', 'stars'],
    piece('汽水渐变马尾', '上面是奶油，下面是汽水。', () => hair('ponytail', 'silver', '#8fb6f0', '#8fc4f0')),
  ),
  // ---- clothes ----
  one(
    9003,
    'dress',
    [3, 'charm', 'purple', 'sweet', 'lace'],
    piece('紫藤初夏裙', '开店第一天，橱窗里挂的就是它。', () => dresses.party('#a793dc', '#cdbff0', '#e9e0fa')),
  ),
  one(
    9007,
    'top',
    [3, 'charm', 'white', 'sweet', 'knit'],
    piece('一字肩软毛衣', '露出一点肩膀，藏起一点害羞。', () => tops.knit('#fff4e8')),
  ),
  one(
    9007,
    'bottom',
    [3, 'charm', 'green', 'sweet', 'flowers'],
    piece('薄荷伞裙', '转圈的时候，会有凉凉的风。', () =>
      bottoms.midi('#a9dcd2', PATTERN.floral('#ffffff', '#ffe3a8'), 880),
    ),
  ),
  one(
    9008,
    'top',
    [2, 'lively', 'red', 'daily', 'stripes'],
    piece('樱桃短T恤', '洗了三次，樱桃还是很甜。', () =>
      tops.tee('#fffaf4', () => PATTERN.fruit('#e0525f', '#8fc09a', 0.9)),
    ),
  ),
  one(
    9009,
    'bottom',
    [2, 'lively', 'blue', 'daily', 'stars'],
    piece('星星牛仔短裤', '口袋太浅，只装得下耳机。', () =>
      bottoms.slimLegs('#7f9fcb', { top: 512, hem: 740, ease: [3, 7, 9], pattern: PATTERN.stars('#ffffff', 0.7) }),
    ),
  ),
  one(
    9010,
    'dress',
    [4, 'grace', 'blue', 'oriental', 'flowers'],
    piece('青花瓷旗袍', '烧了一千三百度，才有这一笔蓝。', () =>
      robes.qipao('#f6faff', '#5f86c0', PATTERN.floral('#7fa3d6', '#a9c4ea', 1.2), 1060),
    ),
  ),
  one(
    9011,
    'dress',
    [2, 'charm', 'yellow', 'daily', 'checks'],
    piece('奶油格子背带裙', '吊带上的扣子，是两块小饼干。', () =>
      dresses.pinafore('#f3cf8f', PATTERN.gingham('#ffffff', 1)),
    ),
  ),
  one(
    9013,
    'dress',
    [2, 'grace', 'white', 'daily', 'nature'],
    piece('素面长裙', '坐下能吃面，站起来不用人扶。', () => dresses.plain('#fffaf3')),
  ),
  one(
    9012,
    'coat',
    [2, 'grace', 'yellow', 'office', 'checks'],
    piece('九月风衣', '腰带随手一系，就是秋天。', () => coats.trench('#e3c7a0')),
  ),
  one(
    9013,
    'coat',
    [2, 'lively', 'blue', 'daily', 'stripes'],
    piece('洗旧牛仔外套', '袖口的毛边，是好日子磨的。', () => coats.denimJacket('#86a8d4')),
  ),
  one(
    9014,
    'coat',
    [4, 'charm', 'red', 'sweet', 'bows'],
    piece('圣诞小斗篷', '敲门的时候，记得抖抖雪。', () =>
      coats.capelet('#d0525f', { fur: CLOTH.white, tie: '#fff6ef' }),
    ),
  ),
  one(
    9015,
    'coat',
    [4, 'grace', 'white', 'evening', 'nature'],
    piece('海雾披肩', '起雾的早上，海也披着一条。', () => coats.stole('#e3edf3')),
  ),
  // ---- legs and feet ----
  one(
    9001,
    'socks',
    [1, 'lively', 'red', 'daily', 'stripes'],
    piece('糖果条纹袜', '左脚草莓，右脚也是草莓。', () =>
      boots.socks('#fffaf6', { top: 960, pattern: PATTERN.stripes('#f29aac', 0.9) }),
    ),
  ),
  one(
    9002,
    'socks',
    [3, 'charm', 'dark', 'evening', 'lace'],
    piece('黑纱波点袜', '远看是夜色，近看有星星。', () => boots.tights('#6b5262', PATTERN.dots('#3f2f3d', 0.9), 0.72)),
  ),
  one(
    9001,
    'leg',
    [2, 'charm', 'white', 'sweet', 'lace'],
    piece('蕾丝腿环', '系了两回。第二回打了蝴蝶结。', () => extras.garter('#fffaf6', '#f29aac')),
  ),
  one(
    9002,
    'leg',
    [1, 'lively', 'pink', 'sport', 'knit'],
    piece('堆堆暖腿套', '练舞的人都懂。', () => extras.legWarmers('#f3b7bf')),
  ),
  one(
    9003,
    'leg',
    [3, 'grace', 'yellow', 'oriental', 'nature'],
    piece('金铃脚链', '走近了，先听见声音。', () => extras.anklets()),
  ),
  // ---- make-up ----
  one(
    9001,
    'makeup',
    [1, 'lively', 'yellow', 'daily', 'nature'],
    piece('小雀斑妆', '太阳亲过的地方。', () => makeup({ blush: '#ffb08a', glow: 0.36, extra: freckles })),
  ),
  one(
    9002,
    'makeup',
    [2, 'charm', 'pink', 'sweet', 'flowers'],
    piece('蜜桃妆', '咬一口，会流汁水。', () =>
      makeup({ lip: '#ef7f7a', blush: '#ff9a86', glow: 0.44, shadow: '#ffc2a8', accent: '#f59a80' }),
    ),
  ),
  one(
    9003,
    'makeup',
    [3, 'grace', 'red', 'evening', 'nature'],
    piece('复古红唇', '不用说话，已经赢了。', () =>
      makeup({ lip: '#c9263f', blush: '#f3a59a', glow: 0.22, shadow: '#e6c2a6', accent: '#a8705c' }),
    ),
  ),
  one(
    9004,
    'makeup',
    [3, 'lively', 'green', 'fantasy', 'nature'],
    piece('森林之瞳', '看久了，会听见鸟叫。', () =>
      makeup({ lip: '#dd7f74', shadow: '#b9dcb4', accent: '#6fa884', iris: IRIS.leaf }),
    ),
  ),
  one(
    9005,
    'makeup',
    [4, 'charm', 'yellow', 'evening', 'stars'],
    piece('碎钻舞台妆', '聚光灯打下来，别人只看得见她。', () =>
      makeup({
        lip: '#e0607c',
        blush: '#ff9cae',
        shadow: '#f3cf9a',
        accent: '#d98a9c',
        iris: IRIS.amber,
        // Sets three sparkles on each side, mirrored about x 0, with the middle one of each three
        // 10 higher. The height follows from the index: for i = 0, 1, 2 the term `Math.abs((i % 3)
        // - 1)` gives 1, 0, 1, so y is 54, 44, 54, and i = 3, 4, 5 repeats this for the other
        // side. That works only while each side has exactly three x values in a row; a fourth on
        // the left would shift the pattern on the right, whose first sparkle would then be the
        // high one. The empty join matters too, since an array turned into text by itself would
        // put commas between the shapes.
        extra: () =>
          [-102, -92, -80, 80, 92, 102]
            .map((x, i) => sparkle(x, 44 + Math.abs((i % 3) - 1) * 10, 3.6, '#fff6d8'))
            .join(''),
      }),
    ),
  ),
  one(
    9006,
    'makeup',
    [2, 'lively', 'red', 'sport', 'stars'],
    piece('应援脸贴', '左脸写加油，右脸写必胜。', () =>
      makeup({
        glow: 0.3,
        // Both stickers sit at y 66, the star at x -80 and the heart at x 80, so they mirror each
        // other about x 0 like the sparkles of the stage make-up. The last argument of each is
        // ready SVG attribute text, here a white outline 2 wide, so its inner double quotes have
        // to stay. The two results are joined into one string, as `extra` returns a single piece
        // of markup. Apart from this, the look sets only `glow` and leaves lips, blush and eyes to
        // what `makeup` does without them.
        extra: () =>
          star(-80, 66, 11, '#ffd873', 'stroke="#fff" stroke-width="2"') +
          heart(80, 66, 9, '#f0626f', 'stroke="#fff" stroke-width="2"'),
      }),
    ),
  ),
  one(
    9007,
    'makeup',
    [4, 'grace', 'pink', 'oriental', 'flowers'],
    piece('桃花妆', '眼尾一抹，是三月里最后一枝。', () =>
      makeup({ lip: '#d9485c', blush: '#ff8fa0', glow: 0.5, shadow: '#ffc0c4', accent: '#e8606f', iris: IRIS.rose }),
    ),
  ),
];
