import { size } from '#engine/skin/tokens';
import { page } from '../art/kit/frames.ts';
import { gem, sparkle } from '../art/kit/marks.ts';
import {
  BRASS,
  blurBox,
  C,
  circle,
  drawing,
  lin,
  line,
  path,
  range,
  rect,
  ring,
  shadow,
  text,
  type Writing,
} from '../art/kit/svg.ts';
import type { Drawing, Pictures } from '../types.ts';

/** Beside the game on wide screens: a cloth that repeats every 96 px. */
const cloth = drawing(
  96,
  96,
  rect(0, 0, 96, 96, 0, C.blush[200]) +
    line('M0 0L96 96M96 0L0 96', C.blush[100], 2) +
    sparkle(48, 0, 9, C.white) +
    sparkle(48, 96, 9, C.white) +
    sparkle(0, 48, 9, C.white) +
    sparkle(96, 48, 9, C.white) +
    gem(48, 48, 5, C.gold[300]) +
    [0, 96].map(x => [0, 96].map(y => gem(x, y, 5, C.gold[300])).join('')).join(''),
);

/** A reel of thread from above, which turns while something loads. */
const reel = drawing(
  96,
  96,
  circle(48, 48, 46, BRASS) +
    circle(48, 48, 41, lin([C.blush[400], C.blush[600]], 'd')) +
    range(5, i =>
      ring(11 + i * 5, 11 + i * 5, 74 - i * 10, 74 - i * 10, 40, i % 2 ? C.blush[300] : C.blush[700], 1.4, {
        opacity: 0.6,
      }),
    ) +
    path('M48 9A39 39 0 0 1 85 36L70 41A23 23 0 0 0 48 25Z', C.white, { opacity: 0.35 }) +
    circle(48, 48, 15, lin([C.gold[100], C.gold[400]])) +
    circle(48, 48, 7, C.plum[700]) +
    line('M48 7Q70 2 88 14', C.blush[600], 2.4) +
    sparkle(86, 15, 7, C.gold[300]),
);

/** Row that tells a way to get something; five tones take turns. */
const way = (tone: { 50?: string; 100: string; 200: string; 300: string; 500: string }): Drawing =>
  drawing(
    600,
    112,
    rect(0, 0, 600, 112, 20, lin([C.white, tone[100]], 'h')) +
      path('M470 0H580Q600 0 600 20V92Q600 112 580 112H420Z', tone[200], { opacity: 0.6 }) +
      path('M0 20Q0 0 20 0H26V112H20Q0 112 0 92Z', lin([tone[300], tone[500]])) +
      sparkle(548, 30, 10, C.white) +
      sparkle(574, 62, 6, C.white) +
      ring(1, 1, 598, 110, 19, tone[300]),
    { scale9: [30, 190, 30, 40] },
  );

function logo(): Drawing {
  const [x, y] = [300, 76];
  const write = (fill: string, attributes: Writing['attributes'] = {}, dy = 0) =>
    text(x, y + dy, '花序小城', 'logo', fill, { anchor: 'middle', space: 6, attributes });
  return drawing(
    600,
    200,
    write(C.blush[700], { opacity: 0.25, filter: blurBox(5, 0, 0, 600, 170) }, 5) +
      write(C.white, { stroke: C.white, 'stroke-width': 18, 'stroke-linejoin': 'round' }) +
      write(lin([C.blush[500], C.blush[700]])) +
      sparkle(x - 236, y + 44, 13, C.gold[400]) +
      sparkle(x + 236, y - 50, 18, C.gold[400]) +
      line(`M${x - 180} ${y + 94}H${x - 112}M${x + 112} ${y + 94}H${x + 180}`, C.gold[500], 2) +
      text(x, y + 94, '穿出你的春天', 'strong', C.plum[700], { anchor: 'middle', space: 6, family: 'display' }),
  );
}

export default {
  'ui/commom/pic_di_rbhk.jpg': cloth,
  /** Behind every full-screen window. */
  'ui/commom/page.jpg': () => drawing(size.stage.w, size.stage.maxH, page(size.stage.w, size.stage.maxH)),
  /** White bubble for a short hint. */
  'ui/commom/white_tips_bg.png': drawing(
    120,
    64,
    shadow(8, 4, 104, 44, 18) + rect(8, 4, 104, 44, 18, C.white) + path('M52 46H68L60 58Z', C.white),
    { scale9: [24, 28, 26, 28] },
  ),
  /** Behind lists of what can be won. */
  'ui/commom/panel_jlyl.png': drawing(
    120,
    120,
    rect(0, 0, 120, 120, 24, C.cream[200]) +
      rect(7, 7, 106, 106, 18, 'none', { stroke: C.gold[300], 'stroke-width': 2 }),
    { scale9: [28, 28, 28, 28] },
  ),
  'ui/commom/bg_qw_1.png': way(C.blush),
  'ui/commom/bg_qw_2.png': way(C.mint),
  'ui/commom/bg_qw_3.png': way(C.sky),
  'ui/commom/bg_qw_4.png': way(C.lilac),
  'ui/commom/bg_qw_5.png': way(C.gold),
  'ui/login/com_load_reel.png': reel,
  'ui/login/logo.png': logo(),
} satisfies Pictures;
