import { type Emblem, emblem } from '../art/kit/emblems.ts';
import { at, C, drawing, text } from '../art/kit/svg.ts';
import { noto } from '../art/noto.ts';
import type { Drawing, Pictures } from '../types.ts';

const SIZE = 112;
const kit = (name: Emblem) => () => emblem(SIZE / 2, SIZE / 2, name, 104);
const sign = (name: string) => () => at(4, 4, noto(name), 104 / 128);

/** The buttons of the main screen: what stands on them, and their signs. */
const BUTTONS: Record<string, [name: string, draw: () => string]> = {
  icon_gs: ['故事', kit('story')],
  icon_xc: ['行程', sign('luggage')],
  icon_wf: ['玩法', kit('arena')],
  icon_lm: ['联盟', sign('castle')],

  icon_sc: ['首充', kit('welfare')],
  icon_yuek: ['月卡', kit('event')],
  icon_mxdl: ['萌新登录', kit('signin')],
  icon_mxrw: ['萌新任务', kit('task')],
  icon_xslb: ['限时礼包', sign('alarm-clock')],
  icon_qy: ['祈愿', kit('wish')],
  icon_cclw: ['拆拆礼物', sign('wrapped-gift')],
  icon_spxp: ['商品小铺', kit('store')],
  icon_flq: ['福利券', sign('admission-tickets')],

  icon_zb: ['装扮', sign('mirror')],
  icon_fz: ['服装', kit('wardrobe')],
  icon_tj: ['图鉴', sign('notebook-with-decorative-cover')],
  icon_jyxc: ['记忆相册', kit('album')],
  icon_jb: ['羁绊', sign('heart-with-ribbon')],
};

/** Systems whose opening is announced with a picture of their own, by their ids. */
const OPENINGS: Record<number, () => string> = {
  7: sign('balloon'),
  14: kit('store'),
  15: sign('sewing-needle'),
  16: sign('scissors'),
  30: kit('friend'),
};

/** A system that is only announced has lost most of its colour. */
function faded(body: string): string {
  const filter = '<filter id="faded"><feColorMatrix type="saturate" values="0.12"/></filter>';
  return `${filter}<g filter="url(#faded)" opacity="0.8">${body}</g>`;
}

/** Light letters with a dark edge, readable on every ground. */
function word(name: string, off: boolean): Drawing {
  const width = name.length * 26 + 20;
  const edge = { stroke: off ? C.plum[400] : C.plum[700], 'stroke-width': 6, 'stroke-linejoin': 'round' };
  const write = (attributes = {}) =>
    text(width / 2, 20, name, 'label', C.white, { anchor: 'middle', size: 25, weight: 700, attributes });
  return drawing(width, 40, write(edge) + write());
}

const square = (body: string): Drawing => drawing(SIZE, SIZE, body);

export default {
  ...Object.fromEntries(
    Object.entries(BUTTONS).flatMap(([icon, [name, draw]]) => [
      [`ui/sysBtn/${icon}.png`, () => square(draw())],
      [`ui/sysBtn/${icon}2.png`, () => square(faded(draw()))],
      [`ui/sysBtn/wb_${icon}.png`, () => word(name, false)],
      [`ui/sysBtn/wb_${icon}2.png`, () => word(name, true)],
    ]),
  ),
  ...Object.fromEntries(
    Object.entries(OPENINGS).map(([id, draw]) => [`ui/sysOpen/sysOpen_icon_${id}.png`, () => square(draw())]),
  ),
} satisfies Pictures;
