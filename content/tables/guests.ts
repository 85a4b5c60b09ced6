import type { Tables } from '#config/ConfigUtil';
import { eGuestMessage as KIND } from '#config/guestMessages';
import { eItemType } from '#config/itemTypes';
import type { Award } from '#config/rows/award';
import type { GuestItemConf, GuestMessageConf } from '#config/rows/guest';
import { TAGS } from '../art/heroine/wearing.ts';
import { diamonds, item } from '../awards.ts';
import { GUEST, LEFT } from '../ids/guests.ts';
import { keyed } from '../rows.ts';

/** A message of a conversation. Unless it says otherwise, the next number follows. */
type Message = Omit<GuestMessageConf, 'topicId'>;
const message = (id: number, type: KIND, next = id + 1, more: Partial<Message> = {}): Message => ({
  id,
  type,
  next: [next],
  ...more,
});

const says = (id: number, text: string, next?: number) => message(id, KIND.LINE, next, { content: [text] });
/** What the player can choose, and what she then says. */
type Choices = Record<string, string>;
const choices = (all: Choices) => ({ options: Object.keys(all), content: Object.values(all) });
const asks = (id: number, all: Choices, next?: number) => message(id, KIND.QUESTION, next, choices(all));
/** Which answer is right, only the server knows. */
const quiz = (id: number, all: Choices, next?: number) => message(id, KIND.QUIZ, next, choices(all));
const leaves = (id: number, item: number, tips: string, options: [string, string], next?: number) =>
  message(id, KIND.LEFT_ITEM, next, { item, tips, options });
/** What is said with it stands on the note of the conversation. */
const gives = (id: number, text: string, what: number, count: number, next?: number) =>
  message(id, KIND.GIFT, next, { content: [text], item: item(what, count) });
const tip = (id: number, tips: string, next?: number) => message(id, KIND.TIP, next, { tips });
const notice = (id: number, tips: string, next?: number) => message(id, KIND.NOTICE, next, { tips });

/** A garment of this kind fits if it has one of the two marks. */
type Wish = [kind: keyof typeof TABS, mark: keyof typeof MARKS, other: keyof typeof MARKS];
const TABS = { 连衣裙: 2, 上衣: 4, 下装: 5, 鞋子: 7, 配饰: 9 };
const mark = <T extends keyof typeof TAGS>(kind: T, name: (typeof TAGS)[T][number]) => ({
  [{ colour: 'color', style: 'category', motif: 'element' }[kind]]: (TAGS[kind] as readonly string[]).indexOf(name) + 1,
});
const MARKS = {
  粉色: mark('colour', 'pink'),
  紫色: mark('colour', 'purple'),
  白色: mark('colour', 'white'),
  绿色: mark('colour', 'green'),
  甜美: mark('style', 'sweet'),
  通勤: mark('style', 'office'),
  蕾丝: mark('motif', 'lace'),
};
const wishes = (id: number, text: string, tips: string, all: Wish[], next?: number) =>
  message(id, KIND.CLOTHES, next, {
    content: [text],
    tips,
    item: all.map(([kind, one, other]) => ({
      type: TABS[kind],
      ...{ color: 0, category: 0, element: 0 },
      ...MARKS[one],
      ...MARKS[other],
    })),
  });

type Guest = keyof typeof GUEST;
type Talk = [id: number, guest: Guest, name: string, messages: Message[]];

const TALKS: Talk[] = [
  [
    1,
    '林知夏',
    '第一条缝反的裙子',
    [
      says(101, '店长救命！我把裙子缝反了！'),
      says(102, '里子在外面，拉链在里面，我也在里面。'),
      says(103, '明天还得穿去上课。怎么才像故意的？'),
      quiz(104, {
        走路带风: '走路带风，谁也看不清。',
        贴着墙走: '贴着墙走，墙不会说出去。',
        再缝反一条: '再缝反一条。',
      }),
      says(105, '试了，撞门上了。……要不，我再缝反一条？'),
      says(106, '错一次是手滑，错两次是风格！'),
      says(107, '作业发下来了。老师写：请勿改正。', 0),
    ],
  ],
  [
    2,
    '林知夏',
    '音乐会前的草莓',
    [
      says(201, '周六晚上有露天音乐会，我想穿得像一颗草莓！'),
      asks(202, { 包在我身上: '包在我身上。', '哪一种草莓？': '大棚的，还是野生的？' }),
      says(203, '要野生的！被鸟啄过一口的那种。'),
      wishes(204, '裙子、鞋子，再配一样小东西。要甜！', '粉的，甜的。草莓不穿外套。', [
        ['连衣裙', '粉色', '甜美'],
        ['鞋子', '粉色', '甜美'],
        ['配饰', '粉色', '甜美'],
      ]),
      says(205, '好看！就是有点像番茄。没事，番茄也爱听歌。', 207),
      says(206, '就是它！卖水果的阿姨多看了我两眼！'),
      leaves(207, LEFT.素描本, '落在窗边。最后一页，画着一扇店门。', ['追出去还她', '先替她收着']),
      says(208, '你看见最后一页了？那是我以后的店。'),
      says(209, '只卖反面。正面，大家都在卖。', 0),
    ],
  ],
  [
    3,
    '沈桂香',
    '一把小银剪',
    [
      says(301, '看见我的小银剪没有？别慌，大的在我手上。'),
      leaves(302, LEFT.小银剪, '花店送来的。刃上缠着一截丝带。', ['给她送过去', '先替她收着']),
      says(303, '花店？我没进过花店。'),
      quiz(304, {
        那它怎么进去的: '那它是怎么进去的？',
        它自己散步去了: '那就是它自己散步去了。',
        您买花送谁呀: '您买花，送谁呀？',
      }),
      says(305, '信号不好。', -1),
      says(306, '嗯。它坐不住。……帮我找着了，多少钱？'),
      asks(307, { 不要钱: '不要钱。', 一句谢谢: '说声谢谢就行。' }),
      says(308, '太贵。打个对折。'),
      says(309, '月饼做多了两个，放你门槛外头了。'),
      gives(310, '碟子要还。月饼不用。', 2113, 2, 0),
    ],
  ],
  [
    4,
    '沈桂香',
    '歪花边',
    [
      says(401, '今天太阳好。你站到橱窗里去，我在对面。'),
      wishes(402, '穿条紫的，带花边的也行。别转圈，我看针脚。', '紫的，或者带蕾丝的。她戴上眼镜了。', [
        ['连衣裙', '紫色', '蕾丝'],
      ]),
      says(403, '不是这条。算了，人站得还行。', 405),
      notice(404, '对面的窗帘掀着，六分钟没放下。'),
      says(405, '开张那天挂的那条，花边是歪的。你外婆缝的。'),
      asks(406, { 我拆了重缝: '那我拆了重缝？', 就让它歪着: '歪着也好看。' }),
      says(407, '别动它。歪着，好认。'),
      leaves(408, LEFT.格纹围巾, '挂在店门把手上。够两个人围。', ['还给她', '替外婆收着']),
      says(409, '风刮过去的。她怕冷。……我说门口那棵树。', 0),
    ],
  ],
  [
    5,
    '周以宁',
    '发自试衣间',
    [
      says(501, '老板，有纸巾吗？'),
      notice(502, '这条消息发自你店里的试衣间。'),
      asks(503, { 从帘子底下递: '递进来了。还要什么？', '要聊，还是要衣服': '要聊聊，还是要衣服？' }),
      says(504, '要衣服。哭我自己会。'),
      wishes(505, '明早提案。想穿得像一盆刚浇过水的植物。', '白上衣，绿下装。通勤的也行。', [
        ['上衣', '白色', '通勤'],
        ['下装', '绿色', '通勤'],
      ]),
      says(506, '像忘了浇的那盆。没事，我自己有水。', 508),
      says(507, '镜子里这位，我都不敢惹。'),
      says(508, '提案过了。他们叫了我的名字，三个字全对。', 0),
    ],
  ],
  [
    6,
    '周以宁',
    '写不出的一句话',
    [
      says(601, '写了五年广告，写不出一句结婚誓词。'),
      says(602, '初稿是“限时优惠，仅此一生”。帮我删了。'),
      says(603, '他又忘带钥匙，在楼下等着。我说快了。'),
      tip(604, '誓词和广告不一样：誓词要兑现。'),
      quiz(605, {
        余生请多指教: '余生，请多指教。',
        '你忘带钥匙，我在家': '你忘带钥匙的时候，我在家。',
        '爱你，不支持退换': '爱你，不支持退换。',
      }),
      says(606, '这句我去年卖给月饼了。……他按了三次门铃。'),
      says(607, '“你忘带钥匙的时候，我在家。”……这句不卖。'),
      says(608, '我先去开门。喜糖给你，多的放试衣间。'),
      gives(609, '本来有十颗。我紧张。', 2101, 9, 0),
    ],
  ],
];

/** One line each: how somebody is known before she sits down. */
const NOTES: [talk: number, name: string, guest: Guest, text: string][] = [
  [11, '生气的草莓', '林知夏', '今天的草莓红得像在生气。我就要这个红！'],
  [12, '腰带', '林知夏', '你今天的腰带我偷学走了。跟你说一声。'],
  [13, '第三把', '林知夏', '第三把拆线器也磨钝了。我进步真快！'],
  [14, '半团毛线', '沈桂香', '小桃送我一团毛线。太贵，退她半团。'],
  [15, '顶针', '沈桂香', '帮我看看顶针落哪儿了。……不用了，在手上。'],
  [16, '记账', '沈桂香', '别谢我。谢一回，我记一回账。'],
  [17, '借灯', '周以宁', '今晚加班，借你家的灯坐一会儿。'],
  [18, '两箱酸奶', '周以宁', '写了十二条酸奶广告。我喝不了奶。买了两箱。'],
  [19, '两双丝袜', '周以宁', '包里两双丝袜。一双给提案，一双给提案以后。'],
  [20, '明信片', '沈桂香', '明信片来了？念给我听。……最后一句，再念一遍。'],
];
for (const [id, name, guest, text] of NOTES) TALKS.push([id, guest, name, [says(id * 100 + 1, text, 0)]]);

/** What is known about somebody once these conversations have ended. */
const FACTS: [guest: Guest, name: string, rec: string, talks: number[]][] = [
  ['林知夏', '最爱的颜色', '草莓熟透那一天的红。', [11]],
  ['林知夏', '常来的理由', '偷学店长怎么配腰带。', [12]],
  ['林知夏', '随身带着', '一本素描本，三把拆线器。', [13]],
  ['林知夏', '小小的秘密', '她分得清正反。第二条是故意的。', [1]],
  ['林知夏', '毕业以后', '开一家店，只卖衣服的反面。', [2]],
  ['沈桂香', '讲价', '白送的，也要打对折。', [14]],
  ['沈桂香', '随身带着', '顶针。找它的时候，都在手上。', [15]],
  ['沈桂香', '最怕', '有人当面说谢谢。', [16]],
  ['沈桂香', '花店', '从没进去过。有会员卡。', [3]],
  ['沈桂香', '围巾', '够两个人围。她只有一个脖子。', [4, 20]],
  ['周以宁', '常来的理由', '公司的灯太白，这儿的黄。', [17]],
  ['周以宁', '职业病', '广告写完，自己先下单。', [18]],
  ['周以宁', '随身带着', '两双丝袜：提案前，提案后。', [19]],
  ['周以宁', '试衣间', '进去哭一场，出来赢一场。', [5]],
  ['周以宁', '誓词', '只有一句。不卖。', [6]],
];
const factOf = (talk: number) => FACTS.findIndex(([, , , talks]) => talks.includes(talk)) + 1;

const left = (id: number, name: keyof typeof LEFT, businessId: number, des: string, reward: Award): GuestItemConf => ({
  id,
  name,
  businessId,
  des,
  reward: [reward],
});
const ITEMS = [
  left(1, '素描本', 1, '全是裙子。有一条穿在你身上，腰带画了三遍。', diamonds(30)),
  left(2, '小银剪', 3, '花店的人说，它这是第三回散步过来了。', item(2044, 3)),
  left(3, '格纹围巾', 1, '一头的线打了一个结，另一头打了两个。', item(2045, 5)),
  left(4, '停走的表', 5, '送修单上写着：修好就行，别调准。', { type: eItemType.ACCELERATE_TIME, id: 0, count: 1800 }),
  left(5, '胶片相机', 2, '三十五张背影。还剩一张，一直留着。', diamonds(30)),
  left(6, '忘带的伞', 1, '来的时候下雨，走的时候没下。伞就是这么丢的。', item(2034, 2)),
  left(7, '红色发带', 4, '有人系着它，对镜子谢了三次幕。她说只是路过。', item(2032, 2)),
  left(8, '帆布袋', 6, '袋子上印着“够了”。里面装了七样。', item(2104, 2)),
];

/** The guests of the shops: who they are, what they say, ask for and leave behind. */
export default {
  GuestConf: keyed([
    { id: GUEST.林知夏, name: '林知夏', sex: 2, age: 19, occupation: '服装系学生' },
    { id: GUEST.沈桂香, name: '沈桂香', sex: 2, age: 74, occupation: '退休裁缝' },
    { id: GUEST.周以宁, name: '周以宁', sex: 2, age: 28, occupation: '广告策划' },
  ]),
  GuestTopicConf: keyed(TALKS.map(([id, guest, name]) => ({ id, guestId: GUEST[guest], infoId: factOf(id), name }))),
  GuestInfoConf: keyed(FACTS.map(([guest, name, rec], i) => ({ id: i + 1, guestId: GUEST[guest], name, rec }))),
  GuestMessageConf: keyed(TALKS.flatMap(([topicId, , , messages]) => messages.map(row => ({ ...row, topicId })))),
  GuestItemConf: keyed(ITEMS),
} satisfies Partial<Tables>;
