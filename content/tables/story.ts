import type { Tables } from '#config/ConfigUtil';
import { eItemType as K, eVirtualType as V } from '#config/itemTypes';
import type { Award } from '#config/rows/Award';
import type { PlotMatchRuleConf } from '#config/rows/PlotMatchRuleConf';
import type { PlotSectionConf } from '#config/rows/PlotSectionConf';

const DIALOGUE = 17;
const GOLD = 18;
const CONTEST = 23;
const HEART_COINS = 24;

type Section = [name: string, des: string, goal?: Goal];
type Goal =
  | { gold: number }
  | { hearts: number }
  /** A contest for a theme: 1 charm, 2 grace, 3 lively. */
  | { theme: 1 | 2 | 3; power: number; tip: string };

interface Chapter {
  name: string;
  icon: string;
  suit: number;
  /** The goal that opens it. */
  goal: number;
  sections: Section[];
}

const CHAPTERS: Chapter[] = [
  {
    name: '初来乍到',
    icon: 'street_jpg',
    suit: 10052,
    goal: 0,
    sections: [
      ['末班电车', '拖着一只行李箱，在小城的终点站下了车。'],
      ['没有名字的小店', '外婆留下的店，门锁有点倔。'],
      [
        '第一位客人',
        '她说随便看看，却站在镜子前不肯走。',
        { theme: 3, power: 420, tip: '轻快的颜色会让她笑起来，试试活泼属性高的衣服。' },
      ],
      ['咖啡馆的约定', '一杯咖啡的时间，听完了一条街的秘密。'],
      ['橱窗亮起来', '攒够第一笔钱，给橱窗换一盏暖黄的灯。', { gold: 20_000 }],
      ['开业前夜', '花店送来了花篮，卡片上写着：欢迎回家。'],
    ],
  },
  {
    name: '街角的风',
    icon: 'home_jpg',
    suit: 10004,
    goal: 6,
    sections: [
      ['晨跑遇见的人', '他跑得很快，却在路口等了你一个红灯。'],
      [
        '下雨天的单子',
        '一位紧张的新娘，想要一件不像新娘的裙子。',
        { theme: 2, power: 980, tip: '安静的线条最耐看，优雅属性会帮上忙。' },
      ],
      ['花店的双胞胎', '一个爱说话，一个爱听，生意刚刚好。'],
      ['老裁缝的剪刀', '他说剪刀不能借，但可以教。', { hearts: 3_000 }],
      ['午后停电', '整条街都黑了，只有笑声是亮的。'],
      [
        '小城时装夜',
        '第一次站上T台，灯光比想象中温柔。',
        { theme: 1, power: 1_650, tip: '今晚要让所有人记住你，把魅力穿在身上。' },
      ],
    ],
  },
  {
    name: '盛夏邀请函',
    icon: 'street_night_jpg',
    suit: 10009,
    goal: 12,
    sections: [
      ['海边来信', '信封里有一把沙子，和一张车票。'],
      ['沙滩上的橱窗', '把衣服挂在风里，浪花替你叫卖。', { gold: 260_000 }],
      [
        '夏日祭',
        '金鱼没捞到，却捞到一个约定。',
        { theme: 3, power: 2_600, tip: '要跑要跳要大笑，活泼的衣服最懂夏天。' },
      ],
      ['对手登场', '她的鞋跟敲在地上，像一句挑战。'],
      ['退潮以后', '输了一场，多了一个朋友。'],
      [
        '烟火下的裙摆',
        '最后一朵烟火，请留给最美的转身。',
        { theme: 1, power: 3_800, tip: '夜色是最好的背景，亮一点，再亮一点。' },
      ],
    ],
  },
  {
    name: '初雪之前',
    icon: 'room_night_jpg',
    suit: 10012,
    goal: 18,
    sections: [
      ['第一场降温', '毛衣从柜子里探出头，说它早就准备好了。'],
      ['旧相册', '照片里的外婆，穿着和你一样的裙子。'],
      ['冬日大秀', '评委席上坐着一个意想不到的人。', { theme: 2, power: 5_200, tip: '雪会落在优雅的人肩上。' }],
      ['迟到的道歉', '有些话，要等下雪才说得出口。', { hearts: 24_000 }],
      ['两张车票', '一张去远方，一张回小城。'],
      ['初雪', '推开店门，整条街都是新的一页。'],
    ],
  },
];

const money = (id: V, count: number): Award => ({ type: K.VIRTUAL_MONEY, id, count });

const sections = CHAPTERS.flatMap((chapter, c) =>
  chapter.sections.map(([name, des, goal], s): { row: PlotSectionConf; rule?: PlotMatchRuleConf } => {
    const id = c * 6 + s + 1;
    const isContest = !!goal && 'theme' in goal;
    const row: PlotSectionConf = {
      id,
      chapterId: c + 1,
      section: s + 1,
      name,
      des,
      target: targetOf(id, goal),
      awards: [money(V.starCoin, 100 * id), ...(s === 5 ? [money(V.diamond, 100)] : [])],
      taskId: 0,
      storyTip: isContest ? goal.tip : '',
      illustratedLv: isContest ? 2 * c : 0,
      scheduleLv: isContest ? 3 * c : 0,
      guardHearAttr: isContest ? Math.round(goal.power / 10) : 0,
    };
    return { row, ...(isContest && { rule: { theme: goal.theme, power: goal.power, clothes: 0, story: 0 } }) };
  }),
);

/** The dialogue of a section bears its number. */
function targetOf(id: number, goal: Goal | undefined): PlotSectionConf['target'] {
  if (!goal) return [DIALOGUE, id, 1];
  if ('theme' in goal) return [CONTEST, id, 1];
  return 'gold' in goal ? [GOLD, 1, goal.gold] : [HEART_COINS, 2, goal.hearts];
}

export default {
  PlotChapterConf: Object.fromEntries(
    CHAPTERS.map(({ name, icon, suit, goal }, i) => [i + 1, { id: i + 1, name, icon, taskId: goal, suitId: suit }]),
  ),
  PlotSectionConf: Object.fromEntries(sections.map(({ row }) => [row.id, row])),
  PlotMatchRuleConf: Object.fromEntries(sections.flatMap(({ row, rule }) => (rule ? [[row.id, rule]] : []))),
} satisfies Partial<Tables>;
