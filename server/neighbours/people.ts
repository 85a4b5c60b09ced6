/*
 * Holds the table of neighbours and derives their ids from it. An id is the position of the row
 * plus 101, so the order of the rows counts: inserting or moving one gives others new ids.
 */
import { DAY, HOUR, MINUTE } from '../time.ts';

/** How long ago she was last seen; 0 for who is there. */
const [HERE, JUST, TODAY, LATELY, LONG] = [0, 30 * MINUTE, 5 * HOUR, 2 * DAY, 10 * DAY];

/**
 * The suit must be the name of a SuitConf row, as moveIn finds her clothes by it; seen is a span
 * in seconds, not a moment.
 */
type Neighbour = [name: string, sign: string, suit: string, headFrame: number, seen: number];

/** Who keeps the town awake when nobody else is there. They like clothes more than grammar. */
export const NEIGHBOURS: readonly Neighbour[] = [
  ['月光便利店', '凌晨三点营业，只卖晚安。', '月夜魔女', 6, HERE],
  ['全勤奖得主', '第四百二十一天。猫可以作证。', '城市通勤', 2, HERE],
  ['七号试衣间', '好看就说好看。不好看，就说转过去。', '秋日书店', 5, HERE],
  ['别催在改了', '最终版。最终版二。真的最终版。', '街角涂鸦', 1, TODAY],
  ['三分糖去冰', '我帮你带，你别看我点什么。', '条纹午后', 3, HERE],
  ['白衬衫克星', '今天是番茄汤。', '慵懒周末', 1, JUST],
  ['省略号小姐', '……', '午夜晚宴', 7, HERE],
  ['柚子', '有不懂的问我。我也不懂，人多不慌。', '初来乍到', 1, JUST],
  ['在逃裙摆', '别追。鞋跟卡砖缝里了。', '人鱼之歌', 5, LATELY],
  ['一米五九点五', '四舍五入是一种美德。', '水手日记', 4, HERE],
  ['奶奶让我早睡', '奶奶自己还没睡。', '庙会新春', 2, TODAY],
  ['南瓜马车', '十二点以后找我，请找南瓜。', '玫瑰茶会', 6, HERE],
  ['许愿池捞硬币', '我许的愿都沉底了。我下去找找。', '天鹅湖畔', 4, TODAY],
  ['今日打烊', '明日也打烊。', '雨天的心情', 1, HERE],
  ['猫不是我的', '它只是住在这儿。', '猫咪咖啡馆', 4, HERE],
  ['豆腐脑咸党', '甜的也行。别截图。', '面包的香气', 3, JUST],
  ['袜子只剩左脚', '右脚的你，过得好吗？', '青柠校园', 3, HERE],
  ['缝纫机冒烟了', '没事，它在思考。', '晨跑计划', 1, TODAY],
  ['下雨不收衣服', '我说不下，就是不下。', '海边来信', 2, HERE],
  ['第八家分店', '这条街有七家店。欢迎光临第八家。', '旧时光影', 12, LATELY],
  ['今天周几', '反正不是周末。', '星空露营', 6, LONG],
  ['穿反了别说', '说了我也不换。', '甜心派对', 2, HERE],
  ['芋泥波波', '看什么都像甜品。你像豆花。', '桃花深处', 2, JUST],
  ['Kiki77', '简历第十九版，照片还是第一版。', '舞台中央', 5, HERE],
];

const FIRST_ID = 101;

/**
 * The first row gets 101, the last of the 24 gets 124. An unknown name throws nothing: findIndex
 * gives -1, so the id is 100, which isNeighbour rejects.
 */
export const idOf = (name: string) => FIRST_ID + NEIGHBOURS.findIndex(neighbour => neighbour[0] === name);
export const isNeighbour = (id: number) => id >= FIRST_ID && id < FIRST_ID + NEIGHBOURS.length;

/** Who is asked in vain. */
export const CLOSED = idOf('今日打烊');
