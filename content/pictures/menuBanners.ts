import { ClothBtnList, TuJianBtnList } from '#common/widgets/menuButtons';
import { GARMENTS } from '../art/heroine/closet/index.ts';
import { suitIcon } from '../art/heroine/icon.ts';
import { sparkle } from '../art/kit/marks.ts';
import { C, circle, drawing, lin, line, range, rect, ring, shadow, text } from '../art/kit/svg.ts';
import type { Drawing, Pictures } from '../types.ts';

/** The menus of systems that belong together: a banner for each, its name, and somebody dressed for it. */
const WIDTH = 640;
const HEIGHT = 200;
const BUST = 176;
const FOLDER = 'icon/buttonListIcon';

type Tone = typeof C.mint | typeof C.sky | typeof C.lilac | typeof C.gold | typeof C.blush;
/** By the icon's name: the banner's colour, and the suit. */
const LOOKS: Record<string, [tone: Tone, suit: number]> = {
  yftj: [C.blush, 10014],
  tztj: [C.lilac, 10020],
  djtj: [C.gold, 10023],
  fzsd: [C.mint, 10010],
  fzzz: [C.sky, 10008],
  fzfj: [C.lilac, 10015],
};

const banner = (tone: Tone): Drawing =>
  drawing(
    WIDTH,
    HEIGHT,
    shadow(4, 2, WIDTH - 8, HEIGHT - 12, 28) +
      rect(4, 2, WIDTH - 8, HEIGHT - 12, 28, lin([C.white, tone[100], tone[200]], 'h')) +
      circle(WIDTH - 130, HEIGHT / 2 - 4, 86, C.white, { opacity: 0.5 }) +
      range(3, i => sparkle(300 + i * 64, 44 + ((i * 53) % 96), 7 + i * 2, tone[300])) +
      line(`M36 ${HEIGHT - 52}H190`, C.gold[400], 1.5) +
      ring(12, 10, WIDTH - 24, HEIGHT - 28, 21, tone[300], 1.5),
  );

const name = (value: string): Drawing => drawing(220, 56, text(0, 28, value, 'title', C.plum[900], { size: 42 }));

const heading = (value: string): Drawing =>
  drawing(120, 50, text(60, 25, value.replace(' ', ''), 'title', C.plum[900], { anchor: 'middle' }));

const pictures: Pictures = {};
for (const { title, titleIcon, btnList } of [TuJianBtnList, ClothBtnList]) {
  pictures[`${FOLDER}/bt_${titleIcon}.png`] = heading(title);
  for (const { label, icon } of btnList) {
    const [tone, suit] = LOOKS[icon!]!;
    pictures[`${FOLDER}/banner_${icon}.png`] = banner(tone);
    pictures[`${FOLDER}/banner_${icon}_2.png`] = name(label);
    pictures[`${FOLDER}/banner_${icon}_3.png`] = () =>
      suitIcon(
        GARMENTS.filter(piece => piece.suit === suit),
        BUST,
      );
  }
}

export default pictures;
