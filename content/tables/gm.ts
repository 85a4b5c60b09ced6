import type { Tables } from '#config/ConfigUtil';
import type { GmSubConf } from '#config/rows/gm';
import { tableOf } from '../rows.ts';

/** The testers' console: what stands on its buttons, what they send, and what comes of it. */
const TABS: Record<string, [name: string, command: string, what: string][]> = {
  物品: [
    ['祈愿券', '@bag add 1010 10', '道具编号和数量'],
    ['观影券', '@bag add 1015 5', '代替广告的观影券'],
    ['针线布料', '@bag add 2001 50', '制作用的零碎布料，编号2001到2005'],
    ['一件衣服', '@closet add 20022', '服饰编号；已经有的会多一件'],
    ['多点少点', '@money 2 -300', '货币编号和数量，减号是拿走'],
    ['买一样东西', '@recharge 1', '商品编号；不用付钱'],
    ['一封信', '@mail 1', '邮箱里多一封信'],
    ['竞技币', '@arena coins 500', '多给这么多'],
  ],
  时间: [
    ['过一天', '@newday', '她的日子往前一天，再过一次早上五点'],
    ['过一周', '@newday 7', '几天都行；过了七天，一周一换的都换了'],
    ['马上到站', '@trip', '正在走的那趟行程立刻结束'],
    ['滚动公告', '@notice 今晚七点，小城灯光秀', '所有在线的人都会看到'],
    ['店铺升级', '@shop 1 100', '店铺编号和等级'],
    ['翻到这一节', '@plot 12', '故事的第几节，从头数；前面的都算读过'],
    ['上课', '@pass 20', '课程升到第几级'],
    ['天梯过一周', '@arena week', '数完掌声，换上新主题'],
    ['天梯过一季', '@arena season', '换下一个赛季，竞技币变成往期的'],
    ['爬到这一层', '@tower 3 19', '第几座塔（1魅力，2优雅，3活泼）和过了几关'],
    ['拆到这一关', '@giftgame 9', '第几关；前面几关的礼物都在口袋里'],
    ['认识一位', '@man add 3', '羁绊里多一位认识的人'],
  ],
  界面: [
    ['性能面板', '@fps', '图片内存、每秒帧数和计时'],
    ['协议日志', '@proto 1', '1开0关；后面可以跟一个协议名，例如chatChat'],
    ['网页控制台', '@console', '打开网页自带的控制台'],
    ['清理图片', '@gc', '收回没在用的图片，告诉你还剩多少字节'],
    ['版本', '@version', '留给以后'],
    ['测试报错', '@error', '故意出一次错，看看有没有报上去'],
    ['场景特效开', '@showClothesEff 1', '家里的场景特效'],
    ['场景特效关', '@showClothesEff 0', '家里的场景特效'],
    ['本地广告', '@openAd 1', '1：广告在游戏里的小窗口播放'],
  ],
  指引: [
    ['第一课', '@testGuide 1 14 1', '指引编号、触发类型、从第几步开始'],
    ['不要指引', '@testNewBird 0', '1开0关'],
    ['看看点击区', '@showStepGuideArea 1 2', '指引编号和步骤'],
    ['试一个点击区', '@inputGuideArea 5 -50 -50 100 100', '九宫格位置、偏移、大小'],
    ['试一只手', '@inputArrowPos 5 -50 -50 100 100', '九宫格位置、偏移、大小'],
    ['试一个光圈', '@inputLightEffPos 5 -50 -50 100 100 1', '九宫格位置、偏移、大小、倍数'],
  ],
  换装: [
    ['全身乱穿', '@closetDressBat 0 3', '部位（0是全部）和间隔秒数'],
    ['逐件换', '@closetDressOne 0 2', '一次换一个部位'],
    ['换套装', '@closetDressSuit 0 3', '只穿成套的'],
    ['停下', '@closetCloseAutoDress', '让她歇一会儿'],
  ],
};

const rows = Object.values(TABS).flatMap((commands, id) =>
  commands.map(([commondName, commond, desc]): GmSubConf => ({ id, commondName, commond, desc })),
);

export default {
  GmConf: tableOf(Object.keys(TABS).map((name, i) => [i + 1, { name }])),
  GmSubConf: tableOf(rows.map((row, i) => [i + 1, row])),
} satisfies Partial<Tables>;
