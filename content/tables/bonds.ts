import type { Tables } from '#config/ConfigUtil';
import { eItemType as T } from '#config/itemTypes';
import type { Award } from '#config/rows/award';
import type { FetterRectConf } from '#config/rows/fetter';
import { CLOSE_UP } from '#config/rules/bonds';
import { crown } from '../art/cast/skeleton.ts';
import { clothes, diamonds, hearts, item } from '../awards.ts';
import { CAST } from '../ids/cast.ts';
import { KEEPSAKES } from '../ids/closetSources.ts';
import { awardsOf, BOND_DRAWINGS } from '../ids/drawings.ts';
import { keyed, tableOf } from '../rows.ts';
import { FRIENDS } from '../story/bondLines.ts';
import { notes } from '../story/index.ts';

/** Touched areas: his hair and face, his hands, and what he always has with him. They hang from the middle above. */
type Area = [dx: number, dy: number, width: number, height: number];
interface Man {
  name: keyof typeof CAST & keyof typeof FRIENDS;
  looksLeft?: true;
  areas: [head: Area, hands: Area, thing: Area];
  /** A piece that reminds her of him, with level 4. The last level brings one that nobody else has. */
  keepsake: number;
  /** The dialogues of his stories: one opens with level 3, one is the reward of level 7. */
  stories: [number, number];
  /** Those of his talks: with levels 2 and 5, and one that a section of the story gives. */
  talks: [number, number, number];
}

/** In the order in which she meets them. */
const MEN: Man[] = [
  {
    name: '沈知言',
    areas: [
      [-100, 150, 220, 290],
      [-160, 540, 210, 170],
      [-60, 430, 280, 420],
    ],
    keepsake: 160006,
    stories: [20001, 20002],
    talks: [20003, 20004, 20005],
  },
  {
    name: '程野',
    areas: [
      [-100, 150, 220, 290],
      [-100, 650, 90, 160],
      [-60, 430, 280, 420],
    ],
    keepsake: 170030,
    stories: [20011, 20012],
    talks: [20013, 20014, 20015],
  },
  {
    name: '顾怀川',
    areas: [
      [-100, 150, 220, 290],
      [-100, 480, 140, 170],
      [-60, 430, 280, 420],
    ],
    keepsake: 120004,
    stories: [20006, 20007],
    talks: [20008, 20009, 20010],
  },
];
const men = MEN.map((man, i) => ({ ...man, id: i + 1, picture: CAST[man.name] }));

/** From where they hang to their crowns. */
const HEADROOM = 103;

/** All points that end a level. */
const LEVELS = [40, 100, 190, 310, 470, 680, 950, 1290, 1700, 0];

const WISH = 1010;
const DRINK = 1016;

function rewards({ id, keepsake }: (typeof men)[number]): Award[][] {
  const secret: Award = { type: T.FETTER_STORY, id: storyId(id, 1), count: 1 };
  return [
    [hearts(200)],
    [diamonds(20)],
    [hearts(500), item(DRINK, 1)],
    [clothes(keepsake), hearts(500)],
    [diamonds(30), item(WISH, 1)],
    [hearts(1000), item(DRINK, 1)],
    [secret, diamonds(30)],
    [hearts(1500), item(WISH, 1)],
    [diamonds(50), item(DRINK, 2)],
    [clothes(KEEPSAKES[id - 1]!), diamonds(100), item(WISH, 2)],
  ];
}

/** Two a man, and three. */
const storyId = (man: number, number: number) => 2 * man - 1 + number;
const talkId = (man: number, number: number) => 3 * man - 2 + number;

const byMan = <T>(make: (man: (typeof men)[number]) => T) => tableOf(men.map(man => [man.id, make(man)]));
const counted = <T>(list: readonly T[]) => tableOf(list.map((one, i) => [i + 1, one]));

/** Sections of the story at whose end somebody comes into her life, or has something to tell. */
export const SECTION_BONDS: Record<number, Award[]> = tableOf([
  ...[9, 15, 21].map((section, i): [number, Award[]] => [section, [{ type: T.FETTER_MAN, id: i + 1, count: 1 }]]),
  ...[12, 24, 23].map((section, i): [number, Award[]] => [
    section,
    [{ type: T.FETTER_CHAT, id: talkId(i + 1, 2), count: 1 }],
  ]),
]);

/** Who likes a gift best. */
export const LOVERS: Record<number, number> = tableOf(
  men.flatMap(({ id, name }) => FRIENDS[name]!.loves.map(gift => [gift, id])),
);

export default {
  ManConf: keyed(
    men.map(({ id, name, picture, looksLeft }) => ({
      id,
      name,
      des: FRIENDS[name]!.is,
      icon: picture,
      bgIcon: `bond_${picture}_jpg`,
      dbName: picture,
      dbHeight: Math.round(HEADROOM + crown(picture) * CLOSE_UP),
      flip: Number(looksLeft ?? false),
      newStr: FRIENDS[name]!.firstMeeting.str,
      newFace: FRIENDS[name]!.firstMeeting.face,
    })),
  ),
  FetterConf: byMan(man =>
    counted(
      rewards(man).map((list, i) => ({
        manId: man.id,
        level: i + 1,
        nextFetter: LEVELS[i]!,
        rewards: [...awardsOf(BOND_DRAWINGS[man.id]?.[i + 1]), ...list],
      })),
    ),
  ),
  FetterLevelStageConf: [
    { levels: [1, 3], stage: 1 },
    { levels: [4, 6], stage: 2 },
    { levels: [7, 10], stage: 3 },
  ],
  FetterCommConf: { touchMax: 10, touchGet: 5 },
  FetterRectConf: byMan(({ areas }) => areas.map((area, i): FetterRectConf => ({ rectId: i + 1, area: [2, ...area] }))),
  FetterChatStrConf: byMan(({ name }) => {
    const { touched } = FRIENDS[name]!;
    return counted([0, 1, 2].map(stage => counted(touched.map(lines => lines[stage]!))));
  }),
  FetterUseItemChatStrConf: tableOf(
    Object.keys(FRIENDS[MEN[0]!.name]!.given).map(gift => [
      gift,
      byMan(({ name }) => FRIENDS[name]!.given[Number(gift)]!),
    ]),
  ),
  StoryRewardConf: keyed(
    men.flatMap(({ id, stories }) =>
      stories.map((plot, i) => ({
        id: storyId(id, i),
        manId: id,
        name: notes.get(plot)!.name,
        icon: 'bond_story',
        plot,
        limit: [3, 0][i]!,
        reward: 30,
      })),
    ),
  ),
  FetterChatConf: keyed(
    men.flatMap(({ id, talks }) =>
      talks.map((plotId, i) => ({
        id: talkId(id, i),
        manId: id,
        name: notes.get(plotId)!.name,
        icon: 'bond_talk',
        plotId,
        limit: [2, 5, 0][i]!,
        firstGet: 15,
      })),
    ),
  ),
} satisfies Partial<Tables>;
