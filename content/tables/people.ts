import type { Tables } from '#config/ConfigUtil';
import type { BroadcastConf } from '#config/rows/notices';
import { diamonds, hearts, item } from '../awards.ts';
import { tableOf } from '../rows.ts';

const MINUTE = 60;
const EMBLEMS = 12;

const level = (memberNum: number, costFund: number, maxFund: number, maintainFund: number) => ({
  memberNum,
  costFund,
  maxFund,
  maintainFund,
});

/** Somebody has got a piece of clothing: her name, its stars, the piece. */
const news = (content: string): BroadcastConf => ({
  content,
  funcStr: 'getName_getStar_getClothName',
  showLink: 1,
  gotoFunc: 'clothTip',
});

/** Whom one meets: friends, the town's news, guilds. */
export default {
  FriendConf: { friendMaxNum: 10 },
  BroadcastConf: {
    1: news('恭喜 {0} 获得 {1} {2}'),
    2: news('{0} 许的愿没有沉底：{1} {2}'),
    3: news('{0} 缝完了最后一针：{1} {2}'),
  },

  GuildHeadConf: tableOf(Array.from({ length: EMBLEMS }, (_, i) => [i + 1, { id: i + 1 }])),
  GuildLevelConf: {
    // More than one alone gives in a day: from the second level on, a guild needs its members.
    1: level(10, 600, 3_000, 400),
    2: level(12, 1_500, 6_000, 1_100),
    3: level(15, 3_600, 12_000, 1_600),
    4: level(18, 8_000, 24_000, 2_200),
    5: level(20, 0, 40_000, 3_000),
  },
  // Nobody waits for days in a world that is there to be tried.
  GuildCommConf: {
    createCost: diamonds(500),
    renameCost: 300,
    changeHeadCost: 500,
    recruitCost: 200,
    searchCD: 10,
    joinCD: MINUTE,
    quitCD: MINUTE,
    destroyCD: MINUTE,
    destroyTime: 5 * MINUTE,
    maintainDissDays: 5,
    maintainTipsDays: 2,
    changeLeaderDay: 7,
    posCntLimit: [2],
  },
  GuildDonateConf: {
    1: { donateTimes: 3, addFund: 50, addCoin: 20, addActive: 5 },
    2: { cost: hearts(500), donateTimes: 3, addFund: 80, addCoin: 30, addActive: 8 },
    3: { cost: diamonds(30), donateTimes: 3, addFund: 200, addCoin: 80, addActive: 20 },
  },
  GuildWelfareConf: {
    [-1]: {
      type: -1,
      name: '今日份的扣子',
      level: 1,
      buyTimes: 0,
      costFund: 0,
      awards: [item(2041, 5), hearts(200)],
    },
    1: { type: 1, name: '针线包', level: 1, buyTimes: 3, costFund: 150, awards: [item(2041, 3), item(2044, 2)] },
    2: { type: 2, name: '下午茶篮', level: 2, buyTimes: 2, costFund: 300, awards: [item(2111, 2), item(2106, 2)] },
    3: { type: 3, name: '布料抽屉', level: 3, buyTimes: 2, costFund: 600, awards: [item(2018, 2), item(2019, 1)] },
    4: {
      type: 4,
      name: '会长的私房箱',
      level: 4,
      buyTimes: 1,
      costFund: 1_500,
      awards: [item(1010, 1), item(2049, 2)],
    },
  },
} satisfies Partial<Tables>;
