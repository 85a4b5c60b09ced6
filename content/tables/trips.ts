/*
 * Builds the schedule tables: trips, their events, what each length pays, the levels of each theme
 * and a few settings. The position of a trip in TRIPS decides nearly everything about it: its id,
 * its theme and the trips that must come before it. EVENTS refers to trips by that same id, so the
 * two lists have to stay in step. Lengths and levels are written once and repeated for every
 * theme. All of it is computed once, when the module loads.
 */
import type { Tables } from '#config/ConfigUtil';
import type { Award } from '#config/rows/award';
import type { ScheduleEventConf } from '#config/rows/schedule';
import { clothes, diamonds, gold, hearts, item } from '../awards.ts';

/**
 * The length of this list is also the stride through TRIPS: trips 1, 4, 7 and 10 share theme 1. A
 * fourth theme would therefore regroup every trip and change what comes before it.
 */
const THEMES = [1, 2, 3];

/** One for each theme in turn: fun, learning, sport. */
const TRIPS = [
  ['跳蚤市场', '旧东西摆了一地，价钱看心情。他们的心情。'],
  ['缝纫夜校', '桌椅是小学生的。针发你，膝盖自己想办法。'],
  ['河堤骑行', '风景很好。别停，有鹅。'],
  ['露天音乐会', '最便宜的票在树上。自己爬。'],
  ['染坊一日', '穿白的进去。穿什么出来，看天意。'],
  ['湖上划船', '两把桨，一个方向。理论上。'],
  ['老电影院', '座椅一动就响。想哭的，挑响的坐。'],
  ['山顶天文台', '多穿点。星星那边不供暖。'],
  ['爬后山', '山顶见。山腰见也行。'],
  ['摩天轮', '转一圈，回到原地。不退票。'],
  ['海边写生', '蓝颜料带两管。一管画海，一管让海拿走。'],
  ['溜冰场', '会滑的走中间。不会的，有墙陪着。'],
] as const;

/** What has to be made first, by how many trips of the theme lie before it: [so many before, so often]. */
const BEFORE: [back: number, times: number][][] = [
  [],
  [[1, 2]],
  [[1, 3]],
  [
    [1, 3],
    [3, 3],
  ],
];

/** With its length, what a trip brings; the longer ones once so many trips of the theme are open. */
const LENGTHS: [seconds: number, exp: number, open: number][] = [
  [60, 10, 0],
  [300, 30, 2],
  [900, 70, 3],
  [1800, 120, 4],
];

/** From each level to the next. */
const EXP = [60, 100, 160, 260, 420, 700, 1100, 1700, 2500];
/**
 * Levels at which extraBuff rises by 2: it is 0 up to level 3, 2 from level 4, 4 from level 7 and
 * 6 at level 10.
 */
const MILESTONES = [4, 7, 10];

/**
 * One award for each event; it is wrapped in a list when the row is built. Without the fourth
 * element the row has no isSpecial field at all, rather than a false one.
 */
type Event = [title: string, des: string, award: Award, isSpecial?: 'special'];

/** In the order in which they happen. The first trips tell a small serial. */
const EVENTS: Record<number, Event[]> = {
  1: [
    ['左手的摊子', '摊上一排手套，全是左手的。老先生朝对面一指：“右手的，她分走了。”对面的老太太扯着嗓子：“你问问他，晚饭回不回来吃！”', item(2045, 2)],
    ['一字一块', '代写情书，一块钱一个字。前面的男生只有两块，摊主写：“在吗”。他跑出去，又跑回来，攥着一百块。我只要一个句号，摊主给了颗珍珠。', item(2049), 'special'],
    ['越还越贵', '一铁盒旧扣子，五块。顾怀川嫌低，还到五十才肯付钱：“这叫尊重市场。”他蹲在路边，一颗一颗看完，盖上盖子给了我：“占地方。”', item(2041, 12)],
    ['找自己', '没人认领的老照片，一块一张。有位阿姨每周都来翻，说在找自己。今天她举着一张看了很久，波点裙，缺颗牙：“不是我。……笑得真好，我先替她收着。”', item(2016)],
    ['上个月的花布', '沈奶奶看中一块花布，从三十还到三块，还要人家搭根线。付完钱她才说，布是她上个月捐的：“当时没看出来。料子不错。”', item(2017)],
    ['并摊', '两个手套摊并成了一个。他说省摊位费，她说他那边晒。剩下一对红丝带，他给我扎左边，她扎右边，都嫌对方扎歪了。', clothes(159003), 'special'],
  ],
  2: [
    ['蜗牛在睡觉', '夜校借的是小学教室。我抽屉里有张纸条：“晚上的人，别吵醒我的蜗牛。”那晚全班踩缝纫机，只有我用手缝。走时留了半片菜叶。', item(2001, 3)],
    ['下节课', '旁边的大叔缝得最慢，也最直。下课他举手：“老师，什么时候开始讲英语？”老师看了看他那条直线，说：“下节课。”', item(2001, 4)],
    ['最大的口袋', '作业是缝个口袋，装最要紧的东西。有人装钥匙，有人装手机。最后一排的姐姐缝得特别大，装着睡着的弟弟。老师给了满分，小声给的。', item(2014, 2)],
    ['代课老师', '沈知言来代课。他说了六遍“别紧张”，都是对自己说的。讲到裙摆他忘了害怕，粉笔画出黑板，画上了墙。下课以后，没人肯擦。', item(2016, 4)],
    ['深度绑定', '角落里坐着顾怀川，说是来考察教育产业。他只肯用一只手缝，把扣子、布和自己的袖口缝成了一体。我拆线时，他很平静：“这叫深度绑定。”', item(2048, 2)],
    ['晚上的人', '抽屉里又有纸条：“你的线还是歪的。可是你每天都来。”底下压着颗小红心，背面写着“奖给小禾”。“小禾”划掉了，改成“晚上的人”。', clothes(169002), 'special'],
  ],
  3: [
    ['小心鹅', '河堤上有块牌子：“小心鹅。”我笑了一下。三百米后，我骑出了这辈子最快的速度。帽子飞了，没敢回头捡。后座上多了根羽毛。', item(2005)],
    ['三个笑话', '车胎扎了枚别针。修车的老伯不收钱，只收笑话。我讲了三个，他一个也没笑。骑出去老远，身后忽然传来一声：“哈！”', hearts(300)],
    ['空钩', '钓鱼的大爷坐了一下午，桶是空的。我一看，钩上没挂饵。他赶紧嘘我：“钓着了，就得回家做饭。”说完分了我半条凳子，一瓶汽水。', item(1016)],
    ['两公里', '鹅又追了我两公里。我骑不动了，停下来，闭上眼睛。“啪”，脚边掉下我忘在长椅上的钱包。它看了我一眼，走回去，走得很累。', gold(2000)],
    ['后座', '我蹬得满头大汗，跑步的程野超了我三回。第四回他倒着跑，往我身后一指：“你朋友挺沉吧？”我回头。鹅坐在后座上，看风景。', item(2107, 3)],
    ['请绕行', '割了草，牌子露出下半句：“在孵蛋，请绕行。”今天孵完了。九只小鹅排队过堤，二十辆车等着，没人按铃。空出来的窝，是我的帽子。', clothes(99002), 'special'],
  ],
  4: [
    ['软的那个音', '演到一半，小提琴断了根弦。我包里只有丝带，硬着头皮上去打了个结。后半场，有一个音特别软。散场时，人人都在哼那一个。', item(2044, 3)],
    ['提前鼓掌', '曲子还没完，有人鼓了掌。是顾怀川。十分钟后全场起立，只有他坐着：“我鼓过了。”他的花也扔早了，掉在我腿上。', item(2115)],
  ],
  5: [
    ['白袖口', '林知夏的衬衫染好了，有只袖口还是白的。她说是故意的。师傅没吭声，卷起自己的袖子，也白着一只：“我也这么说。说了三十年。”', item(2034)],
    ['没名字的颜色', '染坏了一缸，不蓝也不紫。师傅说，这颜色还没名字。有位老太太摸了摸：“我结婚那天，天就这样。”下午，整缸都卖完了。', gold(2000)],
  ],
  6: [['还没开船', '我和沈知言划了一个小时，岸还是那么近。天快黑了，管船的大爷把钱退给我们：“绳子都没解。”沈知言脸红了：“……我看见了。”', gold(1000)]],
  7: [['结局', '放到最要紧的地方，胶片断了。小桃站起来，把结局讲给全场听。有人哭，有人鼓掌。放映员悄悄问我：“她讲的是哪一部？”', item(2103, 2)]],
  8: [['下一个是你', '排了两小时队看月亮。前面的小男孩一看就是五分钟，谁也没催。他让开的时候告诉我：“我跟它说好了，下一个是你。”', item(2020)]],
  9: [
    ['还有十分钟', '下山的人都说：“快了，还有十分钟。”我信了七回，发誓绝不这么骗人。下山时，有个姑娘喘着问我还有多远。“快了，”我说，“十分钟。”', item(2114)],
    ['有缆车', '我爬了三个小时。山顶的石头上坐着沈奶奶，脚边一地瓜子壳。她拐杖一指：“有缆车。”又补一句：“下山我给你还了半价。”', item(2113)],
  ],
  10: [['大字聊天', '摩天轮停在半空。隔壁座舱贴出一张纸：“怕高，聊聊？”我用口红在玻璃上写：“看我，别看下面。”落地时，那人塞给我一把糖，手还在抖。', item(2101, 2)]],
  11: [['真的沙子', '风把沙子吹进颜料，一整片沙滩都毁了。旁边戴墨镜的老先生伸手摸了很久：“别改。我八年没看见海了。”他送我一颗贝壳扣，让我贴着耳朵听。', item(2048), 'special']],
  12: [['半句话', '程野滑得飞快，每圈经过我一次，只来得及喊几个字。我攒了四圈，才拼出整句：“你能——不能——接住我——我不会停！”', item(2119)]],
}; // biome-ignore format: a table

/** Rows from 1 on, by theme. */
const byTheme = <T extends object>(rows: readonly T[]) =>
  Object.fromEntries(THEMES.map(type => [type, Object.fromEntries(rows.map((row, i) => [i + 1, { type, ...row }]))]));

/**
 * The id joins trip and position: the second event of trip 3 is 302. A list longer than 100 would
 * run into the next trip's ids, and the later row would replace the earlier one in the table.
 * Object.entries gives the keys as strings, hence Number.
 */
const events = Object.entries(EVENTS).flatMap(([trip, list]) =>
  list.map(
    ([title, des, award, isSpecial], i): ScheduleEventConf => ({
      id: 100 * Number(trip) + i + 1,
      taskId: Number(trip),
      title,
      des,
      awards: [award],
      ...(isSpecial && { isSpecial: true }),
    }),
  ),
);

/**
 * EXP holds nine steps, and the undefined added to it makes a tenth level, whose row has no
 * upgradeExp because nothing follows it. clothesBuff starts at 0 on level 1 and reaches 9 on level
 * 10.
 */
export default {
  ScheduleTaskConf: Object.fromEntries(
    TRIPS.map(([name, des], i) => {
      // Ids follow the order of TRIPS, so a trip put in the middle would shift the ids after it
      // and leave their events with the wrong trips.
      const id = i + 1;
      // Each round of three trips uses one row of BEFORE. Trip 10 is in the fourth round, so [1,
      // 3] and [3, 3] become trips 7 and 1, three times each. A fifth round needs a fifth row, or
      // the map call throws on undefined.
      const before = BEFORE[Math.floor(i / THEMES.length)]!.map(([back, times]) => [id - back * THEMES.length, times]);
      // With nothing required this is 0, and spreading 0 adds no field, so the first three trips
      // have no preTasks.
      const preTasks = before.length && { preTasks: Object.fromEntries(before) };
      // Every trip is given the shortest length, 60 seconds; the longer ones appear only in
      // ScheduleExpConf.
      return [id, { id, type: (i % THEMES.length) + 1, name, des, costTime: LENGTHS[0]![0], ...preTasks }];
    }),
  ),
  ScheduleEventConf: Object.fromEntries(events.map(event => [event.id, event])),
  ScheduleExpConf: byTheme(LENGTHS.map(([time, exp, num]) => ({ num, time, exp }))),
  ScheduleLevelConf: byTheme(
    [...EXP, undefined].map((upgradeExp, i) => ({
      level: i + 1,
      ...(upgradeExp && { upgradeExp }),
      clothesBuff: i,
      extraBuff: 2 * MILESTONES.filter(level => i + 1 >= level).length,
    })),
  ),
  ScheduleMiscConf: {
    taskNumMax: 10,
    exchangeTaskNum: 3,
    exchangeCost: [diamonds(20)],
    costExchangeMax: 3,
    freeExchangeMax: 2,
  },
} satisfies Partial<Tables>;
