import { C, circle, glow, group, lin, oval, path, range, rect } from '../../kit/svg.ts';

/** The locket of a bond, opened: each half holds a picture. The heart is that of the closed one, 226 x 226. */

const HEART = 'M113 219C34 161 15 117 23 79C32 34 90 23 113 72C136 23 194 34 203 79C211 117 192 161 113 219Z';

/** What the picture is cut to. */
export const heartMask = () => path(HEART, C.white);
export const heartBack = () => path(HEART, lin([C.blush[100], C.blush[300]]));

/** Its golden rim with the glass over the picture; 20 px of room round it. */
export const heartRim = () =>
  group(path(HEART, 'none', { stroke: '#5A1F34', 'stroke-width': 20, 'stroke-linejoin': 'round', opacity: 0.35 }), {
    transform: 'translate(0 6)',
  }) +
  path(HEART, 'none', { stroke: '#A8702C', 'stroke-width': 20, 'stroke-linejoin': 'round' }) +
  path(HEART, 'none', {
    stroke: lin(['#FFF6D6', C.gold[300], '#C08F42', C.gold[200]], 'd'),
    'stroke-width': 15,
    'stroke-linejoin': 'round',
  }) +
  path(HEART, 'none', {
    stroke: '#FFF9E4',
    'stroke-width': 2.4,
    'stroke-linejoin': 'round',
    'stroke-dasharray': '2 9',
    'stroke-linecap': 'round',
  }) +
  path('M42 88Q42 54 74 50Q52 62 54 102Z', C.white, { opacity: 0.55 }) +
  path('M150 186Q182 158 192 122Q188 164 150 186Z', C.white, { opacity: 0.3 });

/** Between the halves, 60 x 210: the chain that it hangs on, its ring and the hinge. */
export const hinge = () =>
  range(9, i =>
    oval(30, 4 + i * 9.4, i % 2 ? 2 : 4.6, 5.6, 'none', {
      stroke: i % 2 ? '#C08F42' : C.gold[300],
      'stroke-width': 2.6,
    }),
  ) +
  circle(30, 102, 15, 'none', { stroke: '#A8702C', 'stroke-width': 8 }) +
  circle(30, 102, 15, 'none', { stroke: C.gold[300], 'stroke-width': 5 }) +
  range(3, i => rect(20, 122 + i * 24, 20, 22, 6, lin(['#A8702C', '#FFF3C8', '#C08F42'], 'h')));

/** An arrow of three petals from the old level to the new one, 90 x 50. */
export const onward = () =>
  range(3, i =>
    path(`M${8 + i * 26} 8L${26 + i * 26} 25L${8 + i * 26} 42`, 'none', {
      stroke: ['#F9B9C5', '#FFD9DF', C.white][i]!,
      'stroke-width': 8,
      'stroke-linecap': 'round',
      'stroke-linejoin': 'round',
    }),
  ) + glow(70, 25, 22, C.white, 0.4);
