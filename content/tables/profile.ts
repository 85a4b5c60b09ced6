import type { Tables } from '#config/ConfigUtil';
import type { HeadFrameConf } from '#config/rows/role';
import { tableOf } from '../rows.ts';

const DAY = 24 * 3600;
const HOUR = 3600;

const frame = (
  id: number,
  icon: string,
  quality: number,
  name: string,
  getWayDes: string,
  des: string,
  time = 0,
): HeadFrameConf => ({ id, icon, quality, name, getWayDes, des, time });

const HEAD_FRAMES = [
  frame(1, 'plain', 1, '初见', '创建角色时获得', '故事从这里开始。'),
  frame(2, 'sakura', 3, '樱花日和', '累计签到7天获得', '把整个春天戴在头上。'),
  frame(3, 'mint', 2, '薄荷夏日', '完成萌新任务获得', '闻起来像刚下过雨的院子。'),
  frame(4, 'ribbon', 3, '礼物', '拥有200件服饰获得', '拆开以后，是你。'),
  frame(5, 'pearls', 4, '晚宴邀请', '集齐20套套装获得', '十二点以后，珍珠也不会消失。'),
  frame(6, 'galaxy', 5, '银河来信', '登上风格进阶任意一座塔顶获得', '有一颗星星写着你的名字。'),
  frame(7, 'laurel', 5, '时尚桂冠', '在天梯商店兑换获得', '掌声最响的那一刻，请抬起头。', 30 * DAY),
  frame(8, 'starlight', 4, '星光', '激活星光卡期间可以使用', '七个晚上，七次流星。'),
  frame(9, 'starblaze', 5, '星耀', '激活星耀卡期间可以使用', '今晚的主角，请往前一步。'),
  frame(10, 'guild', 3, '同伴', '在联盟商店兑换获得', '一个人走得快，一群人笑得久。'),
  frame(11, 'snow', 4, '雪国来信', '读完故事4-6获得', '信纸上有一小片没化的雪。'),
  frame(12, 'awning', 3, '小城合伙人', '拥有7家店铺获得', '早安，今天也准时开门。'),
];

export default {
  HeadFrameConf: tableOf(HEAD_FRAMES.map(row => [row.id, row])),
  HeadConf: { 8: { privilegeCard: 1 }, 9: { privilegeCard: 2 } },
  ActorCommConf: { renameItemId: 1011 },
  /** Nobody under age plays except from eight to nine in the evening. */
  FcmConf: {
    forbiddenTime: [
      { hour: 21, min: 0 },
      { hour: 20, min: 0 },
    ],
    visitTime: HOUR,
    visitTimeResetDays: 15,
    notHolidayTime: HOUR,
    holidayTime: HOUR,
  },
  /** The windows of the creation know these clothes, and step 4, at which the story goes on after the dressing. */
  CreateRoleConf: {
    script: 99999,
    // Her own hair: the first that she gets is another.
    defaultCloths: [],
    dressUpClothes: [40052, 50052, 70052],
    dressUpStep: 3,
    createRoleStep: 8,
    showGameScene: 10,
    outOfGameScene: 14,
  },
} satisfies Partial<Tables>;
