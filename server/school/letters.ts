import type { Letter } from '../neighbours/townLetters.ts';

/** What the girl whose desk she has by night writes when a season of the evening school is over, by turns. */
export const SCHOOL_LETTERS: readonly Letter[] = [
  {
    title: '你忘在抽屉里的',
    text: '晚上的人：课上完了，抽屉要清空。\n我数了两遍。第二遍是蜗牛数的，所以信来晚了。\n——小禾（白天的人）',
  },
  {
    title: '少了一颗糖',
    text: '糖纸是我的。糖本来是你的。\n别的我没动。……动了，又放回去了。\n——小禾',
  },
  {
    title: '你别说漏了',
    text: '老师问，我的桌子怎么每天早上都那么干净。\n我说是魔法。老师就写上去了。\n——小禾',
  },
  {
    title: '帮我管几天',
    text: '我掉了一颗牙，夹在信里。不是送你的。\n奶奶说要扔到屋顶上。我还没跟它说完话。\n——小禾，说话漏风',
  },
  {
    title: '我三年级了',
    text: '三年级在楼上。别人都搬了桌子，我没搬。\n老师问为什么。我说，这个位子晚上有人。\n——小禾',
  },
  {
    title: '线穿好了',
    text: '我回来拿跳绳。你趴在我桌上睡着了，线才穿了一半。\n我帮你穿过去了。我们还是没见过面，睡着不算。\n——晚上的小禾',
  },
];
