import { heart, sparkle } from '../../kit/marks.ts';
import {
  at,
  BRASS,
  blurBox,
  C,
  circle,
  clip,
  glow,
  group,
  lin,
  line,
  mix,
  oval,
  path,
  random,
  range,
  rect,
  ring,
} from '../../kit/svg.ts';
import { tree } from '../../scenes/green.ts';
import type { ShopName } from '../../scenes/houses.ts';
import { DAY } from '../../scenes/light.ts';
import { shop } from '../../scenes/shops.ts';
import { sky } from '../../scenes/sky.ts';
import { fade } from '../fade.ts';

/** The shop's album of its guests: chocolate-coloured leaves, photographs under washi tape, notes in white pencil. */
const COCOA = { light: '#8A5F5C', page: '#71494A', deep: '#573438', ink: '#FFEFE2' } as const;

/** What the album lies on. */
export const linen = (w: number, h: number) =>
  rect(0, 0, w, h, 0, lin(['#FBDDDD', '#F3BDC4'])) +
  range(Math.ceil(h / 6), i => rect(0, i * 6, w, 2, 0, C.white, { opacity: 0.14 })) +
  range(Math.ceil(w / 6), i => rect(i * 6, 0, 2, h, 0, '#D98A98', { opacity: 0.07 })) +
  glow(w * 0.24, 0, 420, '#FFF9F0', 0.75);

const DOODLES = [
  'M-12 2Q-14-14 0-6Q14-14 12 2Q8 12 0 18Q-8 12-12 2Z',
  'M-16-6H10V6Q10 16-3 16Q-16 16-16 6ZM10-3Q20-4 17 4Q15 9 9 8M-9-12Q-12-17-8-21M1-12Q-2-17 2-21',
  'M0-16L4-4L16 0L4 4L0 16L-4 4L-16 0L-4-4Z',
  'M0 0Q-12-14 0-16Q12-14 0 0Q16-8 17 4Q12 14 0 0Q8 16-2 18Q-12 14 0 0Q-16 8-17-3Q-13-13 0 0Z',
  'M-22 0Q-12-14-4 0T14 0T26-4',
];
/** A mark of the white pencil, about 34 across. */
const doodle = (i: number, x: number, y: number, turn = 0, size = 1) =>
  group(line(DOODLES[i]!, COCOA.ink, 2.2), {
    transform: `translate(${x} ${y}) rotate(${turn}) scale(${size})`,
    opacity: 0.34,
  });

/** The open leaf, with those below it at its right and lower edge. */
export function leaf(w: number, h: number): string {
  const next = random(5);
  return (
    rect(6, 0, w - 8, h - 4, 18, '#4A2B30', { opacity: 0.5, filter: blurBox(8, 0, 0, w, h) }) +
    range(3, i => rect(4, 4, w - 6 - i * 3, h - 10 - i * 5, 16, ['#EBCFC0', '#FFF1E6', '#D9B6A8'][i]!)) +
    rect(4, 0, w - 16, h - 26, 16, lin([COCOA.light, [COCOA.page, 0.3], COCOA.deep])) +
    range(160, () => {
      const [x, y] = [12 + next() * (w - 34), 8 + next() * (h - 44)];
      return line(
        `M${x.toFixed(0)} ${y.toFixed(0)}l${(next() * 9 - 4).toFixed(0)} ${(next() * 7).toFixed(0)}`,
        C.white,
        1,
        {
          opacity: 0.1,
        },
      );
    }) +
    ring(14, 10, w - 36, h - 46, 10, COCOA.ink, 1.6, { 'stroke-dasharray': '10 7', opacity: 0.34 }) +
    fade(4, 0, 34, h - 40, '#3C2126', [0.32, 0], 'h') +
    glow(w * 0.28, 60, 420, '#FFD9C4', 0.22)
  );
}
export const scribbles = (
  list: readonly (readonly [kind: number, x: number, y: number, turn?: number, size?: number])[],
) => list.map(mark => doodle(...mark)).join('');

/** What a line of words stands on. */
export const pencilLine = (w: number) =>
  line(`M2 5Q${w * 0.3} 2 ${w * 0.55} 5T${w - 4} 4`, COCOA.ink, 2.4, { opacity: 0.45 });

/** A divider that looks out above the leaf, 172 x 96; the open one is of the leaf's own paper. */
export function divider(tone: string, open = false): string {
  const shape = 'M2 96V26Q2 6 22 6H150Q170 6 170 26V96Z';
  return (
    path(shape, '#6B3B45', { opacity: 0.24, filter: blurBox(4, 0, 0, 172, 96), transform: 'translate(0 3)' }) +
    path(shape, open ? lin([mix(COCOA.light, C.white, 0.1), COCOA.light]) : lin([mix(tone, C.white, 0.42), tone])) +
    path('M10 96V27Q10 14 23 14H149Q162 14 162 27V96', 'none', {
      stroke: open ? COCOA.ink : C.white,
      'stroke-width': 1.8,
      'stroke-dasharray': '8 6',
      opacity: open ? 0.5 : 0.8,
    }) +
    (open ? '' : fade(2, 66, 168, 30, '#6B3B45', [0, 0.26]))
  );
}

/** An instant photograph: white card with a shadow; `picture` is where the photograph lies. */
export const PHOTO = { w: 324, h: 424, picture: { x: 18, y: 18, w: 288, h: 304 } } as const;
export function photoCard(
  { w, h, picture: p } = PHOTO as { w: number; h: number; picture: typeof PHOTO.picture },
): string {
  return (
    rect(6, 14, w - 12, h - 10, 10, '#2C1418', { opacity: 0.5, filter: blurBox(8, 0, 0, w, h + 10) }) +
    rect(0, 0, w, h, 8, lin([C.white, ['#FFFBF6', 0.6], '#F7E9DE'])) +
    rect(p.x - 2, p.y - 2, p.w + 4, p.h + 4, 5, '#E3D2C8')
  );
}
/** The shine on a photograph, and the shadow that its card throws on it. */
export const photoShine = (w: number, h: number) =>
  fade(0, 0, w, 10, '#3C2126', [0.22, 0]) +
  fade(0, h * 0.62, w, h * 0.38, '#4A2B30', [0, 0.2]) +
  clip(
    rect(0, 0, w, h, 0, '#000'),
    path(
      `M${w * 0.6} 0H${w * 0.86}L${w * 0.3} ${h}H${w * 0.04}ZM${w * 0.92} 0H${w}L${w * 0.42} ${h}H${w * 0.36}Z`,
      C.white,
      {
        opacity: 0.11,
      },
    ),
  );

/** Where a photograph was taken: before a shop, out of focus, in the light of that hour. */
export function photoPlace(name: ShopName, w: number, h: number, tone: string, leaves: 'green' | 'blossom'): string {
  const street =
    sky(w, h, DAY, [w * 0.18, 60]) +
    tree(14, h + 40, DAY, { h: 270, kind: leaves, seed: name.length }) +
    at(w * 0.3, h + 90, shop(0, 0, name, DAY, { w: 254 }), 1.05);
  return (
    rect(0, 0, w, h, 0, '#FBEDE6') +
    group(street, { filter: blurBox(3.4, -20, -20, w + 40, h + 40) }) +
    rect(0, 0, w, h, 0, tone, { opacity: 0.42 }) +
    glow(w * 0.26, h * 0.2, w * 0.8, '#FFF6DF', 0.7)
  );
}
/** A place that waits for its photograph: four golden corners, and a camera in white pencil. */
export const photoWanted = ({ w, h }: { w: number; h: number } = PHOTO) =>
  rect(10, 10, w - 20, h - 20, 10, '#3C2126', { opacity: 0.2 }) +
  ring(10, 10, w - 20, h - 20, 10, COCOA.ink, 2, { 'stroke-dasharray': '3 9', opacity: 0.5 }) +
  [
    [0, 0, 1, 1],
    [w, 0, -1, 1],
    [0, h, 1, -1],
    [w, h, -1, -1],
  ]
    .map(([x, y, a, b]) => at(x!, y!, path('M0 0H58L0 58Z', BRASS) + line('M40 5L5 40', '#FFF6DE', 1.6), [a!, b!]))
    .join('') +
  group(
    line(
      'M-62-30H-34L-24-48H24L34-30H62Q70-30 70-22V38Q70 46 62 46H-62Q-70 46-70 38V-22Q-70-30-62-30ZM0-20A26 26 0 1 0 0 32A26 26 0 1 0 0-20M0-6A12 12 0 0 0-12 6M50-16H56M-86-62L-98-76M-70-72L-74-90M-98-44L-116-48',
      COCOA.ink,
      3,
    ) + heart(0, 86, 1.5, COCOA.ink),
    { transform: `translate(${w / 2} ${h / 2 - 14}) rotate(-5)`, opacity: 0.42 },
  );

/** Paper for a few words, glued to the leaf: `w` x `h`, its colour that of whoever wrote it. */
export const note = (w: number, h: number, tone: string) =>
  rect(5, 9, w - 10, h - 8, 10, '#2C1418', { opacity: 0.42, filter: blurBox(4, 0, 0, w, h + 6) }) +
  rect(0, 0, w, h, 12, lin([mix(tone, C.white, 0.72), mix(tone, C.white, 0.5)])) +
  path(`M2 ${h * 0.56}V12Q2 2 12 2H${w - 12}Q${w - 2} 2 ${w - 2} 12V${h * 0.3}Z`, C.white, { opacity: 0.2 }) +
  ring(6, 6, w - 12, h - 12, 8, mix(tone, '#8A5560', 0.14), 1.6, { 'stroke-dasharray': '7 6' });

/** How many lines are new: a heart of sealing wax. */
export const waxHeart = () =>
  heart(34, 36, 3.5, '#7E2B40') +
  heart(34, 33, 3.5, lin([C.blush[400], C.blush[600]])) +
  heart(34, 32, 2.7, lin([C.blush[500], C.blush[600]]));

export type Washi = 'plain' | 'dots' | 'stripes' | 'hearts' | 'checks';
/** Tape with torn ends, a little clear. */
export function washi(w: number, h: number, tone: string, kind: Washi): string {
  const torn = (x: number, way: 1 | -1) =>
    range(7, i => `L${x - (i % 2) * way * 4} ${way > 0 ? (i * h) / 6 : h - (i * h) / 6}`);
  const shape = `M0 0${torn(w, 1)}${torn(0, -1)}Z`;
  const print = {
    plain: '',
    dots: range(Math.ceil(w / 16), i => circle(i * 16 + 8, i % 2 ? h * 0.3 : h * 0.7, 3.4, C.white)),
    stripes: range(Math.ceil(w / 14) + 3, i =>
      path(`M${i * 14 - 20} ${h}l${h * 0.7} ${-h}h6l${-h * 0.7} ${h}Z`, C.white),
    ),
    hearts: range(Math.ceil(w / 24), i => heart(i * 24 + 12, h / 2, 0.72, C.white)),
    checks:
      range(Math.ceil(w / 16), i => rect(i * 16, 0, 8, h, 0, C.white, { opacity: 0.6 })) +
      rect(0, h * 0.3, w, h * 0.36, 0, C.white, { opacity: 0.5 }),
  }[kind];
  return (
    rect(3, 4, w - 6, h, 0, '#2C1418', { opacity: 0.22, filter: blurBox(2, 0, 0, w, h + 4) }) +
    clip(
      path(shape, '#000'),
      rect(0, 0, w, h, 0, tone) + group(print, { opacity: 0.62 }) + fade(0, 0, w, h, C.white, [0.3, 0]),
    )
  );
}

/** A sticker for somebody new, 88 x 88; the word comes from the game. */
export const freshSticker = () =>
  group(
    range(14, i => {
      const a = (i * Math.PI) / 7;
      return circle(44 + Math.cos(a) * 30, 44 + Math.sin(a) * 30, 9.4, C.white);
    }) + circle(44, 44, 34, C.white),
    { filter: blurBox(0.01, 0, 0, 88, 88) },
  ) +
  range(14, i => {
    const a = (i * Math.PI) / 7;
    return circle(44 + Math.cos(a) * 28, 44 + Math.sin(a) * 28, 7, C.mint[400]);
  }) +
  circle(44, 44, 31, lin([C.mint[300], C.mint[500]])) +
  circle(44, 44, 25, 'none', { stroke: C.white, 'stroke-width': 1.8, 'stroke-dasharray': '4 4', opacity: 0.85 });

/** A line of her story that nobody knows yet: tape keeps it closed. The words come from the game. */
export const sealed = (w: number, h: number) =>
  rect(0, 0, w, h, 12, '#3C2126', { opacity: 0.34 }) +
  ring(1, 1, w - 2, h - 2, 11, COCOA.ink, 1.6, { 'stroke-dasharray': '3 8', opacity: 0.45 }) +
  at(180, h / 2 - 29, washi(w - 206, 56, '#8FD3BC', 'plain')) +
  range(3, i => heart(w - 116 + i * 32, h / 2, 1, C.white));

/** Small stickers below a photograph: a strawberry, a flower, a star. */
export const stickers = () =>
  at(
    30,
    34,
    path('M0 22Q-22 8-20-8Q-10-18 0-11Q10-18 20-8Q22 8 0 22Z', lin(['#F58CA0', '#D9506E'])) +
      path('M0-10L-14-16L-6-18L0-26L6-18L14-16Z', C.mint[400]) +
      range(6, i => oval(-10 + (i % 3) * 10, i > 2 ? 6 : -3, 1.5, 2.4, '#FFE7B8')),
  ) +
  at(
    96,
    34,
    range(6, i => group(oval(0, -12, 7, 10, lin(['#E3D3FA', '#B79CE2'])), { transform: `rotate(${i * 60})` })) +
      circle(0, 0, 6, '#F6CF7A'),
  ) +
  at(158, 34, sparkle(0, 0, 20, C.gold[400]) + sparkle(24, -14, 8, C.gold[300]));
