import type { Tables } from '#config/ConfigUtil';
import { eItemType as K } from '#config/itemTypes';
import type { Award } from '#config/rows/award';
import { ePlotTarget, type PlotMatchRuleConf, type PlotSectionConf } from '#config/rows/plot';
import { diamonds, frame, hearts, item } from '../awards.ts';
import { awardsOf, STORY_DRAWINGS } from '../ids/drawings.ts';
import { tableOf } from '../rows.ts';
import { dialogueOfSection, notes } from '../story/index.ts';
import { SECTION_BONDS } from './bonds.ts';

/**
 * What a chapter's end pays, in heart coins: a sixth of a fine scarf. Its sections bring less: a newcomer reads many in an
 * evening, and her purse must keep room for what her shops earn.
 */
const CHAPTER_PAY = 800;

/** Its name is in its script, and what she reads of it in the chapter too, unless it stands here. */
interface Section {
  des?: string;
  goal?: Goal;
  /** What she takes with her from it, so that she can win what comes: one each, unless it says how many. */
  clothes?: (number | [id: number, count: number])[];
  scraps?: [id: number, count: number];
  /** The personal goal that opens it. */
  after?: number;
}
type Goal =
  | { gold: number }
  | { hearts: number }
  /** A contest for a theme: 1 charm, 2 grace, 3 lively. One piece may be a must. */
  | { theme: 1 | 2 | 3; power: number; must?: number };

interface Chapter {
  name: string;
  /** The park in its season. */
  icon: string;
  suit: number;
  /** The goal that opens it. */
  goal: number;
  sections: Section[];
}

const CHAPTERS: Chapter[] = [
  {
    name: '初来乍到',
    icon: 'spring',
    suit: 10052,
    goal: 0,
    sections: [
      { goal: { theme: 3, power: 200 }, clothes: [70003] },
      { clothes: [200052, 150003] },
      { goal: { theme: 1, power: 350 }, clothes: [130003] },
      { clothes: [40004] },
      { goal: { gold: 300 }, clothes: [50004] },
      { clothes: [10004] },
    ],
  },
  {
    name: '街角的风',
    icon: 'summer',
    suit: 10004,
    goal: 3,
    sections: [
      { clothes: [70005, 29013] },
      { goal: { theme: 2, power: 290, must: 29013 }, clothes: [30007] },
      { clothes: [20008, 60003] },
      { goal: { hearts: 5 }, clothes: [189002] },
      { clothes: [109001], after: 5 },
      { goal: { theme: 1, power: 500 }, clothes: [10010] },
    ],
  },
  {
    name: '盛夏邀请函',
    icon: 'sea',
    suit: 10009,
    goal: 9,
    sections: [
      { des: '信封里有一把沙子，和一张车票。', clothes: [10009, 40011] },
      { goal: { gold: 600 }, clothes: [90011] },
      { des: '金鱼没捞到，却捞到一个约定。', goal: { theme: 3, power: 600, must: 90011 }, clothes: [70009] },
      { des: '她的鞋跟敲在地上，像一句挑战。', clothes: [[100009, 2]] },
      { clothes: [20010] },
      { goal: { theme: 1, power: 750, must: 20010 }, clothes: [120009] },
    ],
  },
  {
    name: '初雪之前',
    icon: 'snow',
    suit: 10012,
    goal: 18,
    sections: [
      { des: '毛衣从柜子里探出头，说它早就准备好了。', clothes: [40012, 160006] },
      { des: '照片里的外婆，穿着和你一样的裙子。', clothes: [39012, [30007, 2]], scraps: [2002, 6] },
      { des: '评委席上坐着一个意想不到的人。', goal: { theme: 2, power: 540, must: 110012 }, clothes: [10012] },
      { goal: { hearts: 10 }, clothes: [60012] },
      { clothes: [90012] },
      { clothes: [209002] },
    ],
  },
];

const sections = CHAPTERS.flatMap((chapter, c) =>
  chapter.sections.map(
    ({ des, goal, clothes = [], scraps, after = 0 }, s): { row: PlotSectionConf; rule?: PlotMatchRuleConf } => {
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
          hearts(s === 5 ? CHAPTER_PAY : 100 * Math.max(1, c)),
          ...(s === 5 ? [diamonds(100)] : []),
          ...clothes.map((one): Award => {
            const [id, count] = typeof one === 'number' ? [one, 1] : one;
            return { type: K.CLOTHES, id, count };
          }),
          ...(scraps ? [item(...scraps)] : []),
          ...awardsOf(STORY_DRAWINGS[id]),
          ...(SECTION_BONDS[id] ?? []),
        ],
        taskId: after,
        storyTip: tip,
        illustratedLv: isContest ? 2 * c : 0,
        scheduleLv: isContest ? 3 * c : 0,
        guardHearAttr: isContest ? Math.round(goal.power / 10) : 0,
      };
      return {
        row,
        ...(isContest && { rule: { id, theme: goal.theme, power: goal.power, clothes: goal.must ?? 0, story } }),
      };
    },
  ),
);

function targetOf(id: number, goal: Goal | undefined): PlotSectionConf['target'] {
  if (!goal) return [ePlotTarget.DIALOGUE, dialogueOfSection(id), 1];
  if ('theme' in goal) return [ePlotTarget.CONTEST, id, 1];
  return 'gold' in goal ? [ePlotTarget.GOLD, 1, goal.gold] : [ePlotTarget.HEART_COINS, 2, goal.hearts];
}

/** In the middle of each chapter and at its end. */
const REWARDS: [section: number, awards: Award[]][] = [
  [3, [diamonds(50), item(2106, 2)]],
  [6, [diamonds(80), item(2001, 6)]],
  [9, [diamonds(60), item(2112, 2)]],
  [12, [diamonds(100), item(1010, 1)]],
  [15, [diamonds(80), item(2002, 8)]],
  [18, [diamonds(120), item(1010, 2)]],
  [21, [diamonds(100), item(2121, 1)]],
  [24, [diamonds(300), item(2136, 1), frame(11)]],
];

export default {
  PlotChapterConf: tableOf(
    CHAPTERS.map(({ name, icon, suit, goal }, i) => [
      i + 1,
      { id: i + 1, name, icon: `assets/ui/places/story/${icon}.jpg`, taskId: goal, suitId: suit },
    ]),
  ),
  PlotSectionConf: tableOf(sections.map(({ row }) => [row.id, row])),
  PlotMatchRuleConf: tableOf(sections.flatMap(({ row, rule }) => (rule ? [[row.id, rule]] : []))),
  PlotSectionAwardConf: tableOf(REWARDS.map(([sectionId, awards], i) => [i + 1, { id: i + 1, sectionId, awards }])),
  // Nobody tells side stories yet.
  PlotExtraConf: {},
  PlotSettingConf: { openTipsDress: [1, 2], openAutoDress: [2, 6], openSpeed: [1, 2] },
} satisfies Partial<Tables>;
