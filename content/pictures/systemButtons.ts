import { type Entrance, entrance } from '../art/kit/entrances.ts';
import { C, drawing, text } from '../art/kit/svg.ts';
import type { Drawing, Pictures } from '../types.ts';

const SIZE = 112;

/** The menus at the lower edge of the main screen: plum words on a light ground. */
const MENUS: Record<string, [name: string, sign: Entrance]> = {
  icon_gs: ['故事', 'story'],
  icon_xc: ['行程', 'luggage'],
  icon_wf: ['玩法', 'arena'],
  icon_gk: ['顾客', 'guests'],
  icon_lm: ['联盟', 'guild'],

  icon_fz: ['服装', 'sewing'],
  icon_tj: ['图鉴', 'handbook'],
  icon_jyxc: ['记忆相册', 'album'],
  icon_jb: ['羁绊', 'bond'],
};

/** The one in the middle stands on rose. */
const MIDDLE: typeof MENUS = { icon_zb: ['装扮', 'outfit'] };

/** The activities at its left: light words on a dark plate. */
const ACTIVITIES: typeof MENUS = {
  icon_sc: ['首充', 'firstCharge'],
  icon_yuek: ['月卡', 'monthCard'],
  icon_mxdl: ['萌新登录', 'signin'],
  icon_mxrw: ['萌新任务', 'task'],
  icon_xslb: ['限时礼包', 'hurry'],
  icon_qy: ['祈愿', 'wish'],
  icon_cclw: ['拆拆礼物', 'wrapped'],
  icon_spxp: ['商品小铺', 'store'],
  icon_flq: ['福利券', 'voucher'],
};

/** The functions at its right, by their numbers; the last one has no picture of its name. */
const FUNCTIONS: Record<number, [name: string, sign: Entrance]> = {
  1: ['商城', 'store'],
  2: ['福利', 'welfare'],
  3: ['邮件', 'mail'],
  4: ['好友', 'friend'],
  7: ['公告', 'megaphone'],
  8: ['意见反馈', 'feedback'],
  9: ['问卷调查', 'task'],
  6: ['', 'flask'],
};

/** Those that testers unfold. */
const TESTS: Entrance[] = ['story', 'arena', 'rank', 'wish', 'friend', 'signin', 'signin', 'brush'];

/** Systems whose opening is announced with a picture of their own, by their ids. */
const OPENINGS: Record<number, Entrance> = { 7: 'airship', 14: 'store', 15: 'sewing', 16: 'scissors' };

const sign = (name: Entrance) => () => drawing(SIZE, SIZE, entrance(name, SIZE));

/** A system that is only announced has lost most of its colour. */
const faded = (name: Entrance) => () => {
  const filter = '<filter id="faded"><feColorMatrix type="saturate" values="0.12"/></filter>';
  return drawing(SIZE, SIZE, `${filter}<g filter="url(#faded)" opacity="0.8">${entrance(name, SIZE)}</g>`);
};

const word =
  (name: string, size: number, height: number, tone: string, weight = 500) =>
  (): Drawing => {
    const width = name.length * size + 4;
    return drawing(width, height, text(width / 2, height / 2, name, 'label', tone, { anchor: 'middle', size, weight }));
  };

const each = <T>(list: Record<string, T>, pictures: (key: string, entry: T) => Pictures): Pictures =>
  Object.assign({}, ...Object.entries(list).map(([key, entry]) => pictures(key, entry)));

const menu =
  (tone: string, weight?: number) =>
  (icon: string, [name, picture]: [string, Entrance]) => ({
    [`ui/sysBtn/${icon}.png`]: sign(picture),
    [`ui/sysBtn/${icon}2.png`]: faded(picture),
    [`ui/sysBtn/wb_${icon}.png`]: word(name, 24, 32, tone, weight),
    [`ui/sysBtn/wb_${icon}2.png`]: word(name, 24, 32, C.plum[400]),
  });

export default {
  ...each(MENUS, menu(C.plum[700])),
  ...each(MIDDLE, menu(C.blush[600], 700)),
  ...each(ACTIVITIES, (icon, [name, picture]) => ({
    [`ui/sysBtn/${icon}.png`]: sign(picture),
    [`ui/sysBtn/${icon}2.png`]: faded(picture),
    [`ui/sysBtn/wb_${icon}.png`]: word(name, name.length > 3 ? 21 : 22, 30, C.white),
  })),
  ...each(FUNCTIONS, (id, [name, picture]) => ({
    [`ui/funBtn/funBtn_${id}.png`]: sign(picture),
    [`ui/funBtn/funBtn_${id}_2.png`]: faded(picture),
    ...(name && { [`ui/funBtn/wb_funIcon_${id}.png`]: word(name, name.length > 3 ? 21 : 22, 30, C.white) }),
  })),
  ...Object.fromEntries(TESTS.map((picture, i) => [`ui/funBtn/funBtn_${20 + i}.png`, sign(picture)])),
  ...each(OPENINGS, (id, picture) => ({ [`ui/sysOpen/sysOpen_icon_${id}.png`]: sign(picture) })),
} satisfies Pictures;
