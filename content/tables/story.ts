import type { Tables } from '#config/ConfigUtil';
import { eItemType as K, eVirtualType as V } from '#config/itemTypes';
import type { Award } from '#config/rows/Award';
import type { PlotMatchRuleConf } from '#config/rows/PlotMatchRuleConf';
import type { PlotSectionConf } from '#config/rows/PlotSectionConf';
import { STORY_DRAWINGS } from '../ids/drawings.ts';
import { dialogueOfSection, notes } from '../story/index.ts';
import { SECTION_BONDS } from './bonds.ts';

const DIALOGUE = 17;
const GOLD = 18;
const CONTEST = 23;
const HEART_COINS = 24;

/** Its name is in its script, and what she reads of it in the chapter too, unless it stands here. */
interface Section {
  des?: string;
  goal?: Goal;
}
type Goal =
  | { gold: number }
  | { hearts: number }
  /** A contest for a theme: 1 charm, 2 grace, 3 lively. */
  | { theme: 1 | 2 | 3; power: number };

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
    sections: [{}, {}, { goal: { theme: 3, power: 420 } }, {}, { goal: { gold: 20_000 } }, {}],
  },
  {
    name: '街角的风',
    icon: 'home_jpg',
    suit: 10004,
    goal: 6,
    sections: [
      {},
      { goal: { theme: 2, power: 980 } },
      {},
      { goal: { hearts: 3_000 } },
      {},
      { goal: { theme: 1, power: 1_650 } },
    ],
  },
  {
    name: '盛夏邀请函',
    icon: 'street_night_jpg',
    suit: 10009,
    goal: 12,
    sections: [
      { des: '信封里有一把沙子，和一张车票。' },
      { goal: { gold: 260_000 } },
      { des: '金鱼没捞到，却捞到一个约定。', goal: { theme: 3, power: 2_600 } },
      { des: '她的鞋跟敲在地上，像一句挑战。' },
      {},
      { goal: { theme: 1, power: 3_800 } },
    ],
  },
  {
    name: '初雪之前',
    icon: 'room_night_jpg',
    suit: 10012,
    goal: 18,
    sections: [
      { des: '毛衣从柜子里探出头，说它早就准备好了。' },
      { des: '照片里的外婆，穿着和你一样的裙子。' },
      { des: '评委席上坐着一个意想不到的人。', goal: { theme: 2, power: 5_200 } },
      { goal: { hearts: 24_000 } },
      {},
      {},
    ],
  },
];

const money = (id: V, count: number): Award => ({ type: K.VIRTUAL_MONEY, id, count });
function drawings(section: number): Award[] {
  const { suits = [], clothes = [] } = STORY_DRAWINGS[section] ?? {};
  return [
    ...suits.map(id => ({ type: K.SUIT_DRAWING, id, count: 1 })),
    ...clothes.map(id => ({ type: K.CLOTHES_DRAWING, id, count: 1 })),
  ];
}

const sections = CHAPTERS.flatMap((chapter, c) =>
  chapter.sections.map(({ des, goal }, s): { row: PlotSectionConf; rule?: PlotMatchRuleConf } => {
    const id = c * 6 + s + 1;
    const { name, description = des ?? '', tip = '' } = notes.get(id)!;
    const story = dialogueOfSection(id);
    const isContest = !!goal && 'theme' in goal;
    const row: PlotSectionConf = {
      id,
      chapterId: c + 1,
      section: s + 1,
      name,
      des: description,
      target: targetOf(id, goal),
      awards: [
        money(V.starCoin, 100 * id),
        ...(s === 5 ? [money(V.diamond, 100)] : []),
        ...drawings(id),
        ...(SECTION_BONDS[id] ?? []),
      ],
      taskId: 0,
      storyTip: tip,
      illustratedLv: isContest ? 2 * c : 0,
      scheduleLv: isContest ? 3 * c : 0,
      guardHearAttr: isContest ? Math.round(goal.power / 10) : 0,
    };
    return { row, ...(isContest && { rule: { theme: goal.theme, power: goal.power, clothes: 0, story } }) };
  }),
);

function targetOf(id: number, goal: Goal | undefined): PlotSectionConf['target'] {
  if (!goal) return [DIALOGUE, dialogueOfSection(id), 1];
  if ('theme' in goal) return [CONTEST, id, 1];
  return 'gold' in goal ? [GOLD, 1, goal.gold] : [HEART_COINS, 2, goal.hearts];
}

export default {
  PlotChapterConf: Object.fromEntries(
    CHAPTERS.map(({ name, icon, suit, goal }, i) => [i + 1, { id: i + 1, name, icon, taskId: goal, suitId: suit }]),
  ),
  PlotSectionConf: Object.fromEntries(sections.map(({ row }) => [row.id, row])),
  PlotMatchRuleConf: Object.fromEntries(sections.flatMap(({ row, rule }) => (rule ? [[row.id, rule]] : []))),
  PlotSettingConf: { openTipsDress: [1, 2], openAutoDress: [1, 2], openSpeed: [1, 2] },
} satisfies Partial<Tables>;
