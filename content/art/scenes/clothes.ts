import { at, C, circle, lin, line, path, range } from '../kit/svg.ts';

/** Clothes as scenery: on a rail, in a shop window. On a grid of 100, hanging from y 0; tones light, deep, trim. */
const CUTS = {
  /** Puff sleeves, a sash and a swinging skirt. */
  dress: ([light, deep, trim]: Tones) =>
    path('M36 8Q20 8 17 26Q25 32 33 27L38 14ZM64 8Q80 8 83 26Q75 32 67 27L62 14Z', lin([light, deep])) +
    path('M36 6Q50 20 64 6L66 24Q62 34 62 42L82 92Q50 104 18 92L38 42Q38 34 34 24Z', lin([light, [deep, 1]])) +
    line('M42 48L32 94M50 48V97M58 48L68 94', deep, 1.6, { opacity: 0.5 }) +
    path('M37.5 39H62.5L64 46H36Z', trim) +
    path('M50 42L40 37V48ZM50 42L60 37V48Z', trim),
  /** Long, with a bare neck and three flounces. */
  gown: ([light, deep, trim]: Tones) =>
    path('M38 8Q50 18 62 8L60 34L72 62L86 98Q50 106 14 98L28 62L40 34Z', lin([light, deep])) +
    range(3, i =>
      path(
        `M${32 - i * 7} ${54 + i * 16}Q50 ${64 + i * 17} ${68 + i * 7} ${54 + i * 16}L${70 + i * 7} ${60 + i * 16}Q50 ${71 + i * 17} ${30 - i * 7} ${60 + i * 16}Z`,
        C.white,
        { opacity: 0.45 },
      ),
    ) + // biome-ignore format: one flounce
    path('M40 32Q50 37 60 32V37Q50 42 40 37Z', trim) +
    range(5, i => circle(30 + i * 10, [76, 92, 70, 90, 78][i]!, 1.4, C.white)),
  slip: ([light, deep, trim]: Tones) =>
    line('M40 14L43 0M60 14L57 0', deep, 1.8) +
    path('M38 13Q45 21 50 15Q55 21 62 13L63 40L76 92Q50 100 24 92L37 40Z', lin([light, deep], 'd')) +
    line('M45 44Q40 70 34 92M56 42Q62 70 68 90', deep, 1.5, { opacity: 0.5 }) +
    path('M24.6 89Q50 97 75.4 89L76 93Q50 101 24 93Z', trim),
  coat: ([light, deep, trim]: Tones) =>
    path('M36 6L20 16L14 60L26 62L32 34ZM64 6L80 16L86 60L74 62L68 34Z', lin([light, deep])) +
    path('M36 5H64L72 30L76 94H24L28 30Z', lin([light, [deep, 1]])) +
    path('M36 5L50 34L64 5L69 10L53 42V94H47V42L31 10Z', light) +
    line('M50 40V94', deep, 1.6) +
    range(3, i => circle(56, 50 + i * 13, 2, trim)),
};
type Tones = [light: string, deep: string, trim: string];

const TONES = {
  rose: [C.blush[300], C.blush[600], C.gold[300]],
  mint: [C.mint[100], C.mint[400], C.white],
  lilac: [C.lilac[100], C.lilac[500], C.gold[300]],
  gold: [C.gold[100], C.gold[500], C.white],
} satisfies Record<string, Tones>;

/** Its top centre at (x, y), h high. */
export const hung = (x: number, y: number, h: number, cut: keyof typeof CUTS, tone: keyof typeof TONES) =>
  at(x - h / 2, y, CUTS[cut](TONES[tone]), h / 100);

/** A handbag, its bottom centre at (x, y). */
export const handbag = (x: number, y: number, h: number) =>
  at(
    x,
    y,
    line('M-9-17V-21A9 9 0 0 1 9-21V-17', C.gold[500], 2.4) +
      path('M-15-18H15L17-3Q17 0 14 0H-14Q-17 0-17-3Z', lin([C.mint[200], C.mint[400]])) +
      circle(0, -10, 2.4, C.gold[300]),
    h / 30,
  );
