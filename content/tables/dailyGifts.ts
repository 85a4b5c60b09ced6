/*
 * Makes two tables by weekday: the gifts at the three windows, and what each character says beside
 * them. Both run over WEEK, and they number the windows alike, with 1 for the morning and 2 for
 * the afternoon. The evening differs: its gift is number 3, while its line is kept under 0.
 */
import type { Tables } from '#config/ConfigUtil';
import type { DailyAwardConf } from '#config/rows/welfare';
import { diamonds, hours } from '../awards.ts';

/**
 * Monday is 1, as the order of the lines in TALK shows.
 */
const WEEK = [1, 2, 3, 4, 5, 6, 7];
/**
 * From this day to the end of the week each gift also holds 10 diamonds.
 */
const SATURDAY = 6;

/**
 * A gift lies at the window in the morning, in the afternoon and in the evening: the room has three windows, and no place for
 * more.
 */
const WINDOWS: [from: string, to: string, hours: number, fetter: number, price: number][] = [
  ['05:00:00', '11:59:59', 2, 6, 20],
  ['12:00:00', '17:59:59', 3, 8, 30],
  ['18:00:00', '23:59:59', 4, 12, 40],
];

/**
 * The second gift of a Saturday holds hours(3) and diamonds(10), has fetter 8 and costs
 * diamonds(30); on a Friday the same gift holds hours(3) alone. The ids 1 to 3 repeat every day,
 * so a gift is known only by its day and id together. The windows leave the time from midnight to
 * five uncovered.
 */
const gifts = (weekday: number) =>
  WINDOWS.map(
    ([startTime, endTime, income, fetter, price], i): DailyAwardConf => ({
      dailyAwardId: i + 1,
      startTime,
      endTime,
      awards: [hours(income), ...(weekday >= SATURDAY ? [diamonds(10)] : [])],
      fetter,
      cost: [diamonds(price)],
    }),
  );

/**
 * The order matters, because the lines are taken apart by position when the table is built.
 */
type Lines = [morning: string, afternoon: string, evening: string];
/** What is said beside the windows from Monday to Sunday, by the character's id; 0 minds the shop. */
const TALK: Record<number, Lines[]> = {
  // 小桃
  0: [
    ['周一半价！……白送！……倒贴！', '到中午还没人要周一。我先垫着。', '周一收摊啦！剩的我偷偷倒了。'],
    ['周二是周一的赠品，不能退！', '礼物我没拆！我就闻了闻。', '我晚上话多。白天？白天也多。'],
    ['周三在正中间，是夹心的！', '夹心我尝了！下午茶味的。', '今天的秘密都守住了！守到中午。'],
    ['你闻！周四有点周五味了！', '沈奶奶把周四砍到了周三的价！', '再睡一觉就涨价！我说周五！'],
    ['周五涨价了！刚才还没有！', '别盯着钟！它害羞，走得更慢。', '周五卖光了！给你留了一小块。'],
    ['周六不卖！我自己吃！', '我去看了看舞台的灯。就看看！', '谁先提周一，罚她请甜甜圈！'],
    ['周日限量！一人一个，别挤！', '周日下午最短。我睡着量过。', '没吃完的周日打包！明早热热。'],
  ],
  // 沈知言
  1: [
    ['早。新铅笔。……十八厘米。', '面煮多了。盐……只放了一半。', '对面灯亮着，我就再画一会儿。'],
    ['早。你先迈的左脚。……挺好。', '线头剪了。……窗帘的，不是你的。', '量了一天别人的腰。坐会儿吧。'],
    ['早。灰里透一点粉。……我说天。', '裁坏一块布。正好，够做手帕。', '铅笔短了一半。画里多了个人。'],
    ['早。扣子扣错了一颗。……我的。', '下午三点的影子，边最齐。', '今天说了十一句话。九句给你。'],
    ['早。想早点下班。……还没上班。', '客人要改大，又要改小。改回来了。', '周五晚上我有空。……没别的意思。'],
    ['没敲门。早饭在窗台上，礼物旁边。', '今天不量尺寸。带软尺晒太阳。', '你要的裙子画好了。……你还没要。'],
    ['早。铅笔剩两厘米，够写个早。', '周日不赶工。歪了，就让它歪着。', '这周铅笔用得快。……你常来。'],
  ],
  // 程野
  2: [
    ['早！我跟拍橘猫！它今天叫店长！', '跟丢了！它翻墙，我撞墙！', '拍到了！半条尾巴，算半张！'],
    ['它今天叫小计！吃早饭还赊账！', '给你拍了张风！糊的，风都这样！', '跑了一天！鞋比我先睡着了。'],
    ['它谁都不理，所以叫老板！', '先别看窗外！……好了，云摆好了！', '暗房里全是红灯。我就一直等。'],
    ['大福失踪了！……在我相机包里！', '它睡着了，我不敢动。腿麻了！', '今晚没跑。站了会儿，也挺好。'],
    ['它今天没名字，叫“那个谁”！', '我给它看照片！它坐上去了！', '洗了三十六张，全是橘色！'],
    ['猫今天休息！我也休……跑完就休！', '我坐着吃了顿饭！真的坐着！', '拍星星要三十秒！我憋着气呢！'],
    ['别出声！它坐我鞋上了！', '今天哪儿也没去。鞋被占着呢。', '它走了。……我没走。'],
  ],
  // 顾怀川
  3: [
    ['周一的会，改到你起床以后了。', '我路过。今天第三次路过。', '你这盏灯算夜班。我发补贴。'],
    ['五点开窗。我四点五十到的。', '咖啡多买了一杯。天天多买。', '日程满了。空着的那格，别问。'],
    ['领带歪了？故意的。等你指正。', '开会走神四分钟，记你账上。', '我来查你关灯没有。没关，好。'],
    ['九十块放了一夜，还是九十块。', '下午茶我请。会议纪要：很甜。', '我加班，顺便陪你。顺序别弄反。'],
    ['周五不谈生意。你开头，我不会。', '今天早退。早十分钟，和三小时。', '订了两位的桌。另一位，看你。'],
    ['周末不上班。我来巡视窗台。', '这是周末款西装。看不出来？', '你这儿比我办公室亮。多坐会儿。'],
    ['昨晚数扣子，数到你开窗。早。', '今天无事可做。来你这儿做。', '明天周一。我提前十分钟不高兴。'],
  ],
};

export default {
  DailyAwardConf: Object.fromEntries(
    WEEK.map(day => [day, Object.fromEntries(gifts(day).map(gift => [gift.dailyAwardId, gift]))]),
  ),
  /** The evening's line is also heard in the night, when no window is open. */
  DailyStrConf: Object.fromEntries(
    WEEK.map((day, i) => [
      day,
      Object.fromEntries(
        Object.entries(TALK).map(([id, week]) => {
          // Day 1 reads the first entry of a character's week. Every character needs all seven,
          // for with a shorter week this line would throw while the module loads.
          const [morning, afternoon, evening] = week[i]!;
          return [id, { 0: { str: evening }, 1: { str: morning }, 2: { str: afternoon } }];
        }),
      ),
    ]),
  ),
} satisfies Partial<Tables>;
