/*
 * Holds the letters from the town as fixed data: their words, their gifts, how long they last and
 * how far in the story the reader must be. The list is built once on import and shared by all
 * players, so nothing that belongs to one player may be kept in it. Spans are made from the
 * constants for time, which count seconds.
 */
import type { Award } from '#config/rows/award';
import { clothes, diamonds, gold, hearts, item } from '#content/awards';
import { DAY, MINUTE } from '../time.ts';

/**
 * Postcards have this shape too, with only a title and a text, so code that takes a letter must
 * cope without gifts and without an end.
 */
export interface Letter {
  title: string;
  /**
   * There is no field for the sender, so the writer signs here; \n begins a new line.
   */
  text: string;
  gifts?: readonly Award[];
  /** In seconds; without it the letter is kept for ever. */
  lasts?: number;
}

/** One that is written only to who has read as far in the story: nobody writes before they have met. */
interface TownLetter extends Letter {
  /**
   * Left out, as in the first letter, it asks for no progress. The numbers don't rise down the
   * list: 6 stands before 2, so a reader at section 2 is too early for the third letter but not
   * for the fourth. A search for what she may get can't stop at the first letter that is still
   * closed to her.
   */
  section?: number;
}

/** What people of the town write to her, in the order in which the letters come. */
export const LETTERS: readonly TownLetter[] = [
  {
    title: '做生意的三条规矩',
    text: '一、客人嫌贵，就涨价。\n二、客人说随便看看，就去泡茶。\n三、忘了。茶泡淡一点。\n——外婆',
    gifts: [item(2114, 2), hearts(500)],
    lasts: 30 * DAY,
  },
  {
    title: '写到一半的信',
    text: '本来写了一句特别感人的，写到一半饿了。\n先寄前一半：自从你来了，\n——小桃（后一半在写）',
    gifts: [item(2103, 3), item(2104, 2), item(2106, 1), item(2044, 3), item(2041, 10), hearts(46)],
    lasts: 7 * DAY,
    section: 1,
  },
  {
    title: '收据',
    text: '桂花月饼两个，零元。\n盒子五毛，下回拿盒子来抵。\n字丑，看完扔了。\n——对面',
    gifts: [item(2113, 2)],
    lasts: 30 * DAY,
    section: 6,
  },
  {
    title: '改好了',
    text: '下摆改了四次。第一次就对了。\n后面三次，是没想好怎么寄。\n——沈知言',
    gifts: [clothes(29011)],
    section: 2,
  },
  {
    title: '本信十分钟后失效',
    text: '谢谢你的扣子。这句十分钟内有效。\n你欠我的九十，长期有效。\n——顾怀川，提前十分钟',
    gifts: [item(2105, 2), item(2101, 1)],
    lasts: 10 * MINUTE,
    section: 4,
  },
  {
    title: '等红灯的时候',
    text: '路口没有车，我多等了三个红灯，摘了三朵。\n照片是你的背影。正面那张，我还没敢洗。\n——程野',
    gifts: [item(2107, 3)],
    lasts: 7 * DAY,
    section: 7,
  },
  {
    title: '关于那三分',
    text: '先拆左边的袖子，右边那只会自己害怕。\n蛋糕还你一块。字我吃了。\n——苏晚',
    gifts: [item(2111, 1), diamonds(50)],
    lasts: 7 * DAY,
    section: 17,
  },
  {
    title: '零钱包！',
    text: '给你缝了一个零钱包！四条边都缝得特别牢。\n钱装不进去，先寄给你。\n——林知夏（这面是正面）',
    gifts: [gold(3000)],
    lasts: 7 * DAY,
    section: 19,
  },
  {
    title: '出行保险，免费',
    text: '迟到不赔。被鹅追，不赔。\n晚上十点还没到家，全赔：我去接你。\n——顾怀川，九点五十在门口',
    gifts: [item(1016, 1)],
    lasts: 7 * DAY,
    section: 4,
  },
  {
    title: '我给你报名了！',
    text: '天梯的报名表问：怕高吗？我填了“不怕”。\n真有这一栏！不是我画上去的！\n——小桃',
    gifts: [item(2044, 3), item(1015, 1)],
    lasts: 7 * DAY,
    section: 14,
  },
  {
    title: '关于第一名',
    text: '最上面那级很窄。我站过十九回，脚麻。\n你上去以后，往边上挪挪。\n——苏晚',
    gifts: [item(2049, 3)],
    section: 17,
  },
  {
    title: '五毛',
    text: '往池子里扔了五毛。第二天，明信片就到了。\n早知道扔两毛。\n多的三毛，你去许。\n——对面',
    gifts: [item(1010, 3)],
    lasts: 30 * DAY,
    section: 5,
  },
  {
    title: '欢迎来爬塔',
    text: '紫塔的台阶最好走。——紫塔\n他那儿漏雨。——黄塔\n你俩借我的盐，先还。——格子塔',
    gifts: [item(2048, 3)],
    lasts: 30 * DAY,
    section: 13,
  },
  {
    title: '没用上的广告语',
    text: '商城的箱子要一句广告。我写：“您不需要。”\n他们让我再想想。我想了想，下了三单。\n这单是你的。\n——周以宁',
    gifts: [item(1010, 1), item(1015, 1), item(2016, 2)],
    lasts: 7 * DAY,
    section: 4,
  },
];
