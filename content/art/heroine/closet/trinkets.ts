import { one } from './single.ts';
import {
  bags,
  beside,
  crowns,
  effects,
  extras,
  handheld,
  hats,
  heart,
  jewels,
  PATTERN,
  piece,
  type Single,
  wings,
} from './tools.ts';

/** Small things that belong to no suit. */
export const trinkets: Single[] = [
  // ---- head ----
  one(
    9001,
    'head',
    [3, 'charm', 'white', 'sweet', 'nature'],
    piece('垂耳兔发箍', '紧张的时候会竖起来一只。', () => hats.bunnyEars('#fffaf6')),
  ),
  one(
    9002,
    'head',
    [1, 'lively', 'blue', 'sport', 'stars'],
    piece('小星星棒球帽', '帽檐朝前是晴天，朝后是捣蛋。', () => hats.cap('#8fb1d6', '#6f8fbf')),
  ),
  one(
    9003,
    'head',
    [2, 'charm', 'pink', 'daily', 'knit'],
    piece('毛球针织帽', '毛球比她还怕冷。', () => hats.beanie('#e8909e')),
  ),
  one(
    9001,
    'clip',
    [1, 'charm', 'white', 'daily', 'flowers'],
    piece('一朵山茶', '早上还在枝头，现在在她耳边。', () => crowns.singleFlower('#fff3f0')),
  ),
  one(
    9002,
    'clip',
    [2, 'grace', 'white', 'office', 'nature'],
    piece('珍珠一字夹', '四颗珍珠，别住一个早晨。', () => crowns.pearlClips()),
  ),
  one(
    9003,
    'clip',
    [2, 'lively', 'red', 'sweet', 'bows'],
    piece('成双丝带', '一边一个，谁也不让谁。', () => crowns.twinRibbons('#d9606a')),
  ),
  one(
    9001,
    'face',
    [2, 'charm', 'red', 'daily', 'nature'],
    piece('夕阳墨镜', '架在头顶，随时准备度假。', () => extras.sunglasses()),
  ),
  one(
    9002,
    'face',
    [1, 'grace', 'dark', 'office', 'nature'],
    piece('细边方框镜', '推一推眼镜，方案就通过了。', () => extras.glasses('#5f5468', false)),
  ),
  // ---- jewels and bags ----
  one(
    9001,
    'ear',
    [2, 'lively', 'yellow', 'daily', 'stars'],
    piece('小星星耳坠', '夜里走路，不用带灯。', () => jewels.starDrops()),
  ),
  one(
    9002,
    'ear',
    [3, 'grace', 'red', 'oriental', 'nature'],
    piece('朱红流苏', '转头的弧度，它都记得。', () => jewels.tassels('#d9525f')),
  ),
  one(
    9001,
    'neck',
    [2, 'grace', 'yellow', 'evening', 'stars'],
    piece('弯月项链', '缺的那一半，在别人那里。', () => jewels.moonPendant()),
  ),
  one(
    9002,
    'neck',
    [1, 'lively', 'blue', 'school', 'stripes'],
    piece('学院小方巾', '打结的方法，看了三遍才会。', () =>
      jewels.neckerchief('#7e93c8', PATTERN.stripes('#ffffff', 0.6)),
    ),
  ),
  one(
    9001,
    'glove',
    [2, 'charm', 'white', 'daily', 'knit'],
    piece('毛线手套', '两只之间有一根绳，怕走散。', () =>
      extras.gloves('#f3b7bf', { from: 1.7, print: PATTERN.knit('#d98a98', 0.7) }),
    ),
  ),
  one(
    9002,
    'glove',
    [4, 'charm', 'dark', 'evening', 'lace'],
    piece('夜蕾丝手套', '指尖留下一点神秘。', () =>
      extras.gloves('#6b4f66', { from: 1.2, print: PATTERN.lace('#9a7a94', 0.6) }),
    ),
  ),
  one(
    9001,
    'waist',
    [1, 'grace', 'yellow', 'daily', 'nature'],
    piece('百搭棕皮带', '往里扣一格，是减肥；往外扣一格，是生活。', () => extras.belt('#b9786a')),
  ),
  one(
    9002,
    'waist',
    [2, 'charm', 'pink', 'sweet', 'bows'],
    piece('礼物腰封', '今天的她，是送给自己的礼物。', () => extras.bowBelt('#f4a7b6')),
  ),
  one(
    9003,
    'waist',
    [3, 'lively', 'yellow', 'evening', 'stars'],
    piece('爱心腰链', '叮叮当当，走到哪里都热闹。', () => extras.chainBelt()),
  ),
  one(
    9001,
    'chest',
    [2, 'grace', 'pink', 'evening', 'flowers'],
    piece('蔷薇胸花', '别在左边，离心近一点。', () => extras.corsage('#e8909e')),
  ),
  one(
    9002,
    'chest',
    [1, 'lively', 'red', 'school', 'stars'],
    piece('满分小红心', '老师奖励的，一直舍不得摘。', () =>
      extras.badge(() => heart(0, 0, 9, '#e0626f', 'stroke="#fff" stroke-width="2"')),
    ),
  ),
  one(
    9001,
    'hold',
    [3, 'charm', 'yellow', 'evening', 'stars'],
    piece('星星手拿包', '里面只放得下一个愿望。', () => bags.starPurse('#ffd873')),
  ),
  one(
    9002,
    'hold',
    [2, 'lively', 'pink', 'daily', 'bows'],
    piece('野餐便当盒', '章鱼香肠一共六只，现在五只。', () => bags.lunchBox('#f3b7bf')),
  ),
  one(
    9003,
    'hold',
    [2, 'lively', 'dark', 'daily', 'nature'],
    piece('旧胶片相机', '还剩最后一张，在等一个人。', () => handheld.camera()),
  ),
  one(
    9004,
    'hold',
    [2, 'charm', 'yellow', 'daily', 'flowers'],
    piece('向阳花束', '花店打烊前，最后一把太阳。', () => handheld.bouquet('#ffc95c', '#ffe08a', '#fff6dc', '#e6d0b0')),
  ),
  // ---- behind, beside, before ----
  one(
    9001,
    'back',
    [3, 'charm', 'pink', 'sweet', 'bows'],
    piece('礼盒大蝴蝶结', '自己系的。照了三面镜子。', () => wings.backBow('#f4a7b6')),
  ),
  one(
    9001,
    'tail',
    [4, 'charm', 'yellow', 'fantasy', 'nature'],
    piece('小狐狸尾巴', '说谎的时候会露出来。', () => wings.foxTail('#f0a860')),
  ),
  one(
    9001,
    'ornament',
    [2, 'grace', 'dark', 'evening', 'nature'],
    piece('谱架', '翻到最喜欢的那一页。', () => beside.musicStand()),
  ),
  one(
    9002,
    'ornament',
    [3, 'lively', 'yellow', 'daily', 'nature'],
    piece('橘猫一团', '坐在裙角上，不肯走。', () => beside.sittingCat('#f2b06a', '#8fb6d9')),
  ),
  one(
    9001,
    'front',
    [4, 'grace', 'white', 'oriental', 'nature'],
    piece('脚下云海', '踩上去软软的，有点像棉花糖。', () => beside.cloudSea()),
  ),
  // ---- effects ----
  one(
    9001,
    'effect',
    [3, 'grace', 'yellow', 'fantasy', 'nature'],
    piece('夏夜流萤', '关掉灯，它们才肯来。', () => effects.fireflies()),
  ),
];
