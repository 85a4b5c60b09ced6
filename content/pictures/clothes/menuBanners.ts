import { ClothBtnList, TuJianBtnList } from '#common/widgets/menus/menuButtons';
import { figure } from '../../art/cast/figure.ts';
import type { PersonName } from '../../art/cast/people/index.ts';
import { at, C, clip, drawing, rect, text } from '../../art/kit/svg.ts';
import { CLOTHES_ROOMS, CLOTHES_TABLES } from '../../art/places/clothes/clothesRooms.ts';
import { gable, houseSky, moonlight, nameSign, roof, snore } from '../../art/places/clothes/dollHouse.ts';
import { HANDBOOK_ROOMS, HANDBOOK_TABLES } from '../../art/places/clothes/handbookRooms.ts';
import type { Drawing, Pictures } from '../../types.ts';

/** The menus of systems that belong together are a doll's house: a storey for each, and somebody at work in it. */
const FOLDER = 'icon/buttonListIcon';
const ROOMS = { ...CLOTHES_ROOMS, ...HANDBOOK_ROOMS };
const TABLES = { ...CLOTHES_TABLES, ...HANDBOOK_TABLES };

/** By the icon's name; `at` is how far from the end of the table somebody sits. */
const STOREYS: Record<string, { room: keyof typeof ROOMS; who: PersonName; at: number; down?: number }> = {
  fzsd: { room: 'shop', who: 'shopGirl', at: 48 },
  fzzz: { room: 'atelier', who: 'designer', at: 0 },
  fzfj: { room: 'wool', who: 'grandmother', at: 48 },
  yftj: { room: 'archive', who: 'student', at: 48 },
  tztj: { room: 'newsStand', who: 'photographer', at: 48 },
  djtj: { room: 'honours', who: 'rival', at: 48, down: 16 },
};

/** Somebody behind the table, 400 x 336: the table stands 20 from either side. */
function atWork(icon: string, asleep = false): Drawing {
  const { room, who, at: x, down = 0 } = STOREYS[icon]!;
  const person = figure(who, asleep ? { mood: 'idle', lids: 'shut' } : { mood: 'happy' });
  const table = at(20, 188, TABLES[room]());
  return drawing(400, 336, clip(rect(0, 0, 400, 236, 0, '#000'), at(x + 20, down, person, 0.38)) + table, {
    scale: 1.5,
  });
}

/** The name on its sign, and that of the menu on the roof. */
const sign = (value: string) =>
  drawing(264, 116, nameSign() + text(132, 69, value, 'title', C.plum[900], { anchor: 'middle', size: 36 }), {
    scale: 2,
  });
const heading = (value: string) =>
  drawing(280, 100, gable() + text(140, 58, value, 'title', C.plum[900], { anchor: 'middle' }), { scale: 2 });

/** What lies over a storey that is still closed. */
const NIGHTS = ['bg_tjk_disa', 'pic_yftj_disa', 'banner_fzsd_disa', 'banner_fzzz_disa', 'banner_fzfj_disa'];

const pictures: Pictures = {
  'ui/menu/sky.jpg': () => drawing(960, 1560, houseSky(960, 1560)),
  'ui/menu/roof.png': () => drawing(720, 224, roof(), { scale: 1.5 }),
  'ui/menu/sign.png': () => drawing(264, 116, nameSign(), { scale: 2 }),
  'ui/menu/gable.png': () => drawing(280, 100, gable(), { scale: 2 }),
  'ui/menu/snore.png': () => drawing(100, 90, snore(), { scale: 2 }),
};
for (const name of NIGHTS) pictures[`${FOLDER}/${name}.png`] = () => drawing(680, 324, moonlight(680, 324));
for (const { title, titleIcon, btnList } of [TuJianBtnList, ClothBtnList]) {
  pictures[`${FOLDER}/bt_${titleIcon}.png`] = () => heading(title);
  for (const { label, icon } of btnList) {
    const { room } = STOREYS[icon!]!;
    pictures[`${FOLDER}/banner_${icon}.png`] = () => drawing(720, 352, ROOMS[room](), { scale: 1.5 });
    pictures[`${FOLDER}/banner_${icon}_2.png`] = () => sign(label);
    pictures[`${FOLDER}/banner_${icon}_3.png`] = () => atWork(icon!);
    pictures[`${FOLDER}/banner_${icon}_asleep.png`] = () => atWork(icon!, true);
  }
}

export default pictures;
