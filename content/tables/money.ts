import type { Tables } from '#config/ConfigUtil';
import { eItemType, eVirtualType } from '#config/itemTypes';
import type { VirtualDataConf } from '#config/rows/item';
import { GET, USE } from '../ids/ways.ts';
import { tableOf } from '../rows.ts';

type Row = Omit<VirtualDataConf, 'id' | 'type'>;

const kind = (type: eItemType, rows: Record<number, Row>): Record<number, VirtualDataConf> =>
  tableOf(Object.entries(rows).map(([id, row]) => [id, { ...row, id: Number(id), type }]));

/** A kind that has one sort only. */
const single = (type: eItemType, row: Row) => kind(type, { 0: row });

const gold: Row = {
  name: '金币',
  des: '收银台响一声，多一枚。花的时候不响。',
  icon: 'goldCoin',
  quality: 2,
  getWayId: GET.shops,
  useWayId: USE.shops,
};

export default {
  VirtualDataConf: {
    [eItemType.VIRTUAL_MONEY]: kind(eItemType.VIRTUAL_MONEY, {
      [eVirtualType.diamond]: {
        name: '紫钻',
        des: '小桃咬过一颗，说是真的。没还。',
        icon: 'diamond',
        quality: 4,
        getWayId: GET.diamonds,
        useWayId: USE.store,
      },
      [eVirtualType.starCoin]: {
        name: '心币',
        des: '客人说“真喜欢这里”的时候，就会多出一枚。',
        icon: 'heartCoin',
        quality: 3,
        getWayId: GET.shops,
        useWayId: USE.hearts,
      },
      [eVirtualType.goldCoin]: gold,
      [eVirtualType.redDiamond]: {
        name: '红钻',
        des: '一颗换一颗紫钻。换完，就不红了。',
        icon: 'redDiamond',
        quality: 5,
        getWayId: GET.recharge,
        useWayId: USE.redDiamonds,
      },
    }),
    [eItemType.GOLD]: single(eItemType.GOLD, gold),
    [eItemType.GOLD_PT]: single(eItemType.GOLD_PT, {
      name: '金币产能',
      des: '每小时多赚一点点，日子就多松一口气。',
      icon: 'goldHours',
      quality: 3,
    }),
    [eItemType.MONEY_PT]: kind(eItemType.MONEY_PT, {
      [eVirtualType.goldCoin]: {
        name: '金币收益',
        des: '让店铺的时钟偷偷快走一会儿。{1}{0}金币',
        icon: 'goldHours',
        quality: 3,
      },
      [eVirtualType.starCoin]: {
        name: '心币收益',
        des: '把还没到来的喜欢，提前收进口袋。{1}{0}心币',
        icon: 'heartHours',
        quality: 3,
      },
    }),
    [eItemType.ACCELERATE_TIME]: single(eItemType.ACCELERATE_TIME, {
      name: '加速时间',
      des: '沙漏里的沙答应了，这次替你跑快一点。',
      icon: 'hourglass',
      quality: 3,
      getWayId: GET.accelerate,
      useWayId: USE.accelerate,
    }),
    [eItemType.ARENA_COIN]: single(eItemType.ARENA_COIN, {
      name: '竞技币',
      des: 'T台尽头的掌声，落地就成了硬币。天梯商店和竞技商店都收。换了赛季，就成往期的。',
      icon: 'arenaCoin',
      quality: 4,
      getWayId: GET.arena,
      useWayId: USE.arenaShop,
    }),
    [eItemType.PASS_COIN]: single(eItemType.PASS_COIN, {
      name: '课程币',
      des: '认真上完每一节课，连书包都会变重。',
      icon: 'courseCoin',
      quality: 3,
      getWayId: GET.season,
      useWayId: USE.seasonShop,
    }),
    [eItemType.PASS_EXP]: single(eItemType.PASS_EXP, {
      name: '课程经验',
      des: '昨天还不会的蝴蝶结，今天已经会打三种了。',
      icon: 'courseExp',
      quality: 3,
      getWayId: GET.season,
    }),
    [eItemType.GUILD_COIN]: single(eItemType.GUILD_COIN, {
      name: '联盟币',
      des: '和朋友们一起攒下来的，花的时候也要一起开心。',
      icon: 'guildCoin',
      quality: 3,
      getWayId: GET.guild,
      useWayId: USE.guildShop,
    }),
    [eItemType.Guild_FUND]: single(eItemType.Guild_FUND, {
      name: '联盟资金',
      des: '大家的小金库，钥匙放在会长的抽屉里。',
      icon: 'guildFund',
      quality: 4,
      getWayId: GET.guild,
    }),
    [eItemType.ARENA_PRE_COIN]: single(eItemType.ARENA_PRE_COIN, {
      name: '往期竞技币',
      des: '过去的掌声没有散去，只是换了一种颜色。',
      icon: 'pastArenaCoin',
      quality: 3,
      getWayId: GET.arena,
      useWayId: USE.arenaShop,
    }),
  },
  StoreMiscConf: { minGoldPt: 1, minStarPt: 1 },
} satisfies Partial<Tables>;
