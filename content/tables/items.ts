import type { Tables } from '#config/ConfigUtil';
import type { ItemConf, ItemGiftConf } from '#config/rows/item';
import { PRODUCTS } from '../art/goods/index.ts';
import { CARD_ITEMS } from '../ids/cards.ts';
import { PEDLAR } from '../ids/pedlar.ts';
import { GET, USE } from '../ids/ways.ts';
import { keyed, tableOf } from '../rows.ts';
import { LOVERS } from './bonds.ts';

type Row = [id: number, quality: number, name: string, des: string];

/** The bag's queries tell these kinds apart. */
const GIFT = 1;
const MATERIAL = 2;

const row = ([id, quality, name, des]: Row, more: Partial<ItemConf> & { type: number }): ItemConf => ({
  id,
  name,
  des,
  icon: String(id),
  quality,
  ...more,
});

/** Things with a use of their own. Some windows know them by these ids. */
const TOOLS: ItemConf[] = [
  row([1010, 4, '祈愿券', '折成飞机，扔进池子里。许了什么，别说。'], { type: 0, useWayId: USE.wish, getWayId: GET.tokens }),
  row([1011, 3, '改名卡', '换个名字。司机得重新背一遍。'], { type: 0, useWayId: USE.rename, getWayId: GET.market }),
  row([1015, 3, '观影券', '一张抵一段视频。爆米花自己带。'], { type: 0, useWayId: USE.adverts, getWayId: GET.tickets }),
  row([1016, 3, '元气汽水', '喝一瓶，多出一趟门。打嗝不算运动。'], { type: 0, use: 1, useWayId: USE.trips, getWayId: GET.drinks }),
]; // biome-ignore format: a table

const MATERIALS: Row[] = [
  // What is left of salvaged clothes, by their stars.
  [2001, 1, '棉线头', '扫地时别急着丢，攒多了能织一副手套。'],
  [2002, 2, '碎花布片', '边角料里藏着奶奶的春天。'],
  [2003, 3, '绸缎残片', '只有巴掌大，却还记得自己曾是一条裙摆。'],
  [2004, 4, '星纱碎片', '放在窗台上，夜里会一闪一闪地说梦话。'],
  [2005, 5, '梦之羽', '谁也说不清它从哪件衣服上飘下来，也许是从梦里。'],

  [2014, 2, '格纹呢', '穿上它的人，走路都带着英伦腔。'],
  [2016, 3, '波点雪纺', '风一吹，小圆点们就开始跳舞。'],
  [2017, 3, '玫瑰印花绸', '工坊的猫总以为那是真的花。'],
  [2018, 3, '奶油羊绒', '抱着它的时候，连冬天都不好意思太冷。'],
  [2019, 4, '法式蕾丝', '织娘数了三千六百个结，一个也没有数错。'],
  [2020, 4, '月光真丝', '剪裁时要屏住呼吸，它比影子还轻。'],
  [2022, 5, '银河薄纱', '对着灯看，能找到属于自己星座的那一颗。'],

  [2032, 2, '樱花粉染料', '春天来不及带走的那一小瓶。'],
  [2034, 2, '薄荷绿染料', '小心别喝，虽然真的很像苏打水。'],

  [2041, 1, '木纽扣', '磨得圆圆的，扣上时会发出很小的一声“嗒”。'],
  [2044, 2, '缎面丝带', '打个蝴蝶结，普通日子也变成礼物。'],
  [2045, 2, '粗毛线', '猫咪保管过的那一团，有点乱，但很暖。'],
  [2048, 3, '贝壳扣', '贴近耳朵，还听得见海。'],
  [2049, 4, '南洋珍珠', '大海练习了很多年，才写好的一个句号。'],
];

/** What is left of old stocks. */
const REMNANTS: Row[] = [
  [2011, 1, '原色棉布', '晒过太阳的味道，做什么都安心。'],
  [2012, 1, '亚麻布', '皱一点也没关系，那是它在呼吸。'],
  [2013, 2, '薄荷条纹布', '一格一格，像排着队的夏天。'],
  [2015, 2, '水洗牛仔布', '越旧越有脾气，越洗越懂你。'],
  [2021, 5, '极光锦', '来自很北很北的地方，颜色每天都不一样。'],
  [2031, 1, '米白染料', '最不起眼的颜色，却和谁都合得来。'],
  [2033, 2, '柠檬黄染料', '打开瓶盖，房间会亮半度。'],
  [2035, 3, '晴空蓝染料', '在屋顶等了三个好天气才调出来。'],
  [2036, 3, '薰衣草紫染料', '染坊里的人，午觉都睡得特别香。'],
  [2037, 4, '酒红染料', '晚宴前五分钟，最受欢迎的颜色。'],
  [2038, 5, '鎏金染料', '一滴就够，多了会抢走主角的戏份。'],
  [2042, 1, '缝纫线', '它默默牵着每一件漂亮衣服的手。'],
  [2043, 1, '绣花针', '小小的身子，大大的本事。'],
  [2046, 2, '黄铜别针', '关键时刻，救过不止一位模特。'],
  [2047, 3, '白羽毛', '缀在帽檐上，走路像踩着云。'],
  [2050, 4, '碎钻亮片', '聚光灯最喜欢和它打招呼。'],
  [2051, 5, '蝶翼胸针坯', '只差一位匠人，它就要飞起来了。'],
  [2052, 5, '许愿星石', '镶在心口的位置，离愿望最近。'],
];

function wayToMaterial(id: number): number {
  if (id > 2005) return GET.cloth;
  return id === 2001 ? GET.threads : GET.salvage;
}

/** They wake memories. */
const KEEPSAKES: Row[] = [
  [CARD_ITEMS.negative, 2, '旧底片', '对着光看，里面的人还在笑。'],
  [CARD_ITEMS.developer, 3, '显影液', '别急，脸会自己从水里浮上来。'],
  [CARD_ITEMS.goldLeaf, 4, '金箔相角', '四个角都贴好，回忆就不会再滑走。'],
  [CARD_ITEMS.keepsake, 4, '停摆的怀表', '它停在某个下午，谁也没有去上发条。'],
];

/** With the bond points that they give. */
const GIFTS: [...Row, fetter: number][] = [
  [2101, 1, '牛奶糖', '剥开糖纸的声音，就是小时候的声音。', 5],
  [2102, 1, '曲奇饼干', '黄油放多了一点点，心意也是。', 5],
  [2103, 1, '彩虹棒棒糖', '和你说话的时候，先给你一点甜。', 5],
  [2104, 1, '甜甜圈', '中间的洞，是留给好心情的。', 5],
  [2105, 1, '手冲咖啡', '水温九十二度，想念刚刚好。', 5],
  [2106, 1, '波霸奶茶', '三分糖，去冰，你的口味我记得。', 5],
  [2107, 1, '小雏菊', '路边开的，只有一朵，全给你。', 5],
  [2108, 1, '四叶草书签', '找了整整一个下午，运气分你一半。', 5],

  [2111, 2, '草莓蛋糕', '最大的那颗草莓，转到你那一边。', 12],
  [2112, 2, '手作便当', '煎蛋是心形的，请不要笑。', 12],
  [2113, 2, '桂花月饼', '咬一口，秋天就圆了。', 12],
  [2114, 2, '野蜂蜜', '今年的花开得很好，蜜蜂可以作证。', 12],
  [2115, 2, '郁金香', '站得笔直，像第一次约会的少年。', 12],
  [2116, 2, '向日葵', '不用问它朝哪边，你在哪边，它就在哪边。', 12],
  [2117, 2, '香薰蜡烛', '点燃以后，雨夜也会变得很短。', 12],
  [2118, 2, '针织围巾', '有一处漏了针，那是我在走神想你。', 12],
  [2119, 2, '格子手套', '左手和右手，从此不会走散。', 12],
  [2120, 2, '晴雨伞', '伞有一点小，要靠近一点。', 12],

  [2121, 3, '玫瑰花束', '十一朵，剩下的话让它们来说。', 25],
  [2122, 3, '手工巧克力', '苦的那颗是我，其余都是你。', 25],
  [2123, 3, '小熊布偶', '它很会保守秘密，你可以放心说。', 25],
  [2124, 3, '旅行笔记本', '第一页已经写好了：和你一起。', 25],
  [2125, 3, '古典钢笔', '灌满墨水，就能写出没有说出口的话。', 25],
  [2126, 3, '真丝领带', '重要的日子，由它来替我拥抱你。', 25],
  [2127, 3, '黑胶唱片', '转到第三首的时候，请看向窗外。', 25],
  [2128, 3, '降噪耳机', '世界太吵了，只留一首歌就好。', 25],
  [2129, 3, '油画颜料', '缺了一管蓝色，因为昨晚画了你的眼睛。', 25],
  [2130, 3, '篮球', '上面有签名，虽然字有点丑。', 25],

  [2131, 4, '胶片相机', '只剩最后一张，等你笑的时候再按。', 60],
  [2132, 4, '机械腕表', '它走得很准，除了等你的时候。', 60],
  [2133, 4, '民谣吉他', '会弹的和弦不多，刚好够唱一首给你。', 60],
  [2134, 4, '青瓷茶具', '茶凉了可以再续，话也是。', 60],
  [2135, 4, '黄铜指南针', '不管往哪儿走，都指得出回来的路。', 60],
  [2136, 4, '水晶雪球', '轻轻一摇，我们的小城就下雪了。', 60],
  [2137, 4, '亲手画的肖像', '画了七遍，还是不如本人好看。', 60],

  [2141, 5, '天文望远镜', '星星很远，但今晚它们都愿意靠近一点。', 150],
  [2142, 5, '古董小提琴', '琴身里住着一百年的夜晚。', 150],
  [2143, 5, '未寄出的情书', '信封上没有地址，收信人却一直都知道。', 150],
  [2144, 5, '星光戒指盒', '先别打开，等到那一天。', 150],
];

/** A shop makes something from each: it has the product's id. */
const DRAWINGS = PRODUCTS.filter(product => product.needsDrawing).map(({ id, name }) => {
  const sold = PEDLAR.find(drawing => drawing.id === id);
  const said = sold?.said ?? '墨水还没有干透。拿到店里，就做得出来。';
  const getWayId = sold ? GET.pedlar : GET.scores;
  return row([id, 4, `${name}图纸`, said], { type: 0, useWayId: USE.shops, getWayId, isWaresDrawing: 1 });
});

export default {
  ItemConf: keyed([
    ...TOOLS,
    ...MATERIALS.map(one => row(one, { type: MATERIAL, useWayId: USE.makeClothes, getWayId: wayToMaterial(one[0]) })),
    // Nothing is made of these any more: they are kept for whoever has some.
    ...REMNANTS.map(one => row(one, { type: MATERIAL })),
    ...KEEPSAKES.map(one => row(one, { type: MATERIAL, useWayId: USE.cards, getWayId: GET.dailyTasks })),
    ...GIFTS.map(([id, quality, name, des]) =>
      row([id, quality, name, des], {
        type: GIFT,
        useWayId: USE.bonds,
        getWayId: quality <= 2 ? GET.giftGame : GET.signIn,
      }),
    ),
    ...DRAWINGS,
  ]),
  ItemGiftConf: tableOf(
    GIFTS.map(([id, , , , fetter]) => [id, { manId: LOVERS[id] ?? 0, fetter } satisfies ItemGiftConf]),
  ),
} satisfies Partial<Tables>;
