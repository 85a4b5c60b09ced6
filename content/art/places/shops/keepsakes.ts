import { heart, sparkle } from '../../kit/marks.ts';
import {
  at,
  BRASS,
  blurBox,
  C,
  circle,
  clip,
  fading,
  glow,
  group,
  lin,
  line,
  mix,
  oval,
  path,
  range,
  rect,
  ring,
} from '../../kit/svg.ts';
import { fade } from '../fade.ts';

/** What guests have left behind: it stands on shelves in the hollow of the album, and comes in a box of tissue paper. */

const MILK = ['#FCE3E3', '#F7C8CE', '#EFAAB6'];

/** A hollow cut through all leaves of the album, papered in strawberry. */
export function hollow(w: number, h: number): string {
  const edge = 22;
  const [iw, ih] = [w - 2 * edge, h - 2 * edge];
  return (
    range(6, i => rect(i * 3.4, i * 3.4, w - i * 6.8, h - i * 6.8, 24 - i * 2, i % 2 ? '#FBE9DC' : '#CFA295')) +
    clip(
      rect(edge, edge, iw, ih, 12, '#000'),
      rect(edge, edge, iw, ih, 0, lin([MILK[0]!, MILK[1]!, MILK[2]!])) +
        range(Math.ceil(iw / 44), i =>
          range(Math.ceil(ih / 44), j =>
            heart(edge + 22 + i * 44 + (j % 2 ? 22 : 0), edge + 20 + j * 44, 0.62, '#FDEBEA'),
          ),
        ) +
        glow(w * 0.3, h * 0.1, w * 0.66, '#FFFBF2', 0.8) +
        fade(edge, edge, iw, 44, '#7E3B4C', [0.46, 0]) +
        fade(edge, edge, 34, ih, '#7E3B4C', [0.34, 0], 'h') +
        fade(w - edge - 18, edge, 18, ih, '#7E3B4C', [0, 0.16], 'h'),
    )
  );
}

/** A board, `w` x 74: things stand on its upper edge, at 14; the names of four of them stand on its front. */
export const namedBoard = (w: number) =>
  fade(0, 46, w, 26, '#7E3B4C', [0.34, 0]) +
  path(`M10 4H${w - 10}L${w} 16H0Z`, lin(['#F3DCC9', '#FFF7EE'])) +
  rect(0, 14, w, 34, 3, lin([C.white, ['#FFF8F0', 0.6], '#EBD3C2'])) +
  range(3, i => line(`M${((i + 1) * w) / 4} 20V42`, '#E0C4B2', 1.6)) +
  line(`M4 47H${w - 4}`, C.gold[400], 1.6);

/** What stands on a board throws this on it, 120 wide. */
export const footShadow = () => oval(60, 12, 48, 8, '#7E3B4C', { opacity: 0.34, filter: blurBox(4, 0, 0, 120, 24) });
/** Light behind the chosen thing, 160 x 160. */
export const chosenLight = () =>
  glow(80, 80, 80, '#FFFDF0', 1) +
  circle(80, 80, 60, '#FFF9E6', { opacity: 0.75 }) +
  circle(80, 80, 63, 'none', { stroke: C.blush[500], 'stroke-width': 4 }) +
  sparkle(138, 30, 11, C.gold[400]) +
  sparkle(24, 124, 8, C.gold[400]);

/** Old tailor's shears of silver, 128 x 128, with a thread still round them. */
export function shears(): string {
  const steel = lin(['#FDFEFF', ['#CBD8E6', 0.5], '#8FA3BC'], 'h');
  const half = (flip: 1 | -1) =>
    group(
      path('M-5 6L-8-44Q-5-58 3-68Q9-40 8 6Z', steel, { stroke: '#7C8EA8', 'stroke-width': 1 }) +
        line('M-3 2L-4-44', C.white, 2.2, { opacity: 0.9 }) +
        path('M-6 4H8L11 22Q0 26-8 18Z', lin(['#F2CF8E', '#C8934E'])) +
        oval(8, 33, 12, 15, 'none', { stroke: '#A8743B', 'stroke-width': 8 }) +
        oval(8, 32.5, 12, 15, 'none', { stroke: '#EBC07C', 'stroke-width': 5.4 }) +
        line('M-3 28Q0 19 7 18', '#FFF1CF', 2),
      { transform: `scale(${flip} 1) rotate(-19)` },
    );
  return (
    oval(64, 121, 36, 4, '#7E3B4C', { opacity: 0.18 }) +
    at(62, 72, group(half(1) + half(-1), { transform: 'rotate(12)' })) +
    circle(62, 72, 5.4, lin(['#FFF1CF', '#B98543'])) +
    circle(62, 72, 1.8, '#8A5F2C') +
    line('M76 100Q104 92 104 108Q98 118 88 110Q84 98 102 100Q116 102 118 114', '#E2607C', 2.2)
  );
}

/** The card that tells of the chosen thing, tied to the album with a ribbon: `w` x `h`. */
export const storyCard = (w: number, h: number) =>
  rect(8, 14, w - 16, h - 10, 18, '#2C1418', { opacity: 0.5, filter: blurBox(8, 0, 0, w, h + 12) }) +
  rect(0, 0, w, h, 18, lin(['#FFFEFB', '#FDF0E6'])) +
  ring(9, 9, w - 18, h - 18, 12, '#E7A9B2', 2, { 'stroke-dasharray': '9 7' }) +
  clip(
    rect(0, 0, w, h, 18, '#000'),
    path('M-10 74L74-10H108L-10 108Z', lin([C.blush[400], C.blush[500]], 'd')) +
      line('M-8 82L82-8M-8 100L100-8', C.white, 1.6, { 'stroke-dasharray': '6 5', opacity: 0.8 }),
  );
/** Behind the picture on that card: a doily of paper lace, 216 x 216. */
export const doily = () =>
  group(
    range(20, i => {
      const a = (i * Math.PI) / 10;
      return circle(108 + Math.cos(a) * 90, 108 + Math.sin(a) * 90, 16, '#FBE3E2');
    }) +
      circle(108, 108, 92, '#FBE3E2') +
      range(20, i => {
        const a = (i * Math.PI) / 10;
        return (
          circle(108 + Math.cos(a) * 91, 108 + Math.sin(a) * 91, 5, '#F3B9C1') +
          circle(108 + Math.cos(a + 0.157) * 76, 108 + Math.sin(a + 0.157) * 76, 3, '#F3B9C1')
        );
      }),
  ) +
  circle(108, 108, 66, lin([C.white, '#FFF3EC'])) +
  circle(108, 108, 66, 'none', { stroke: '#F3B9C1', 'stroke-width': 2 });

/** An open box seen from above, its tissue paper folded back: 560 x 520. What lies in it comes from the game. */
export function giftBox(): string {
  const [w, h] = [560, 520];
  const petals = (r: number, n: number, size: number, turn: number, tones: readonly string[]) =>
    range(n, i => {
      const a = (i * 2 * Math.PI) / n + turn;
      const [x, y] = [w / 2 + Math.cos(a) * r * 1.1, h / 2 + 14 + Math.sin(a) * r * 0.94];
      const tone = tones[i % tones.length]!;
      return group(
        path(
          `M${-size} ${size * 0.7}Q${-size * 1.1} ${-size * 0.5} ${-size * 0.3} ${-size * 0.8}Q${size * 0.1} ${-size * 1.15} ${size * 0.5} ${-size * 0.7}Q${size * 1.1} ${-size * 0.4} ${size} ${size * 0.7}Z`,
          lin([mix(tone, C.white, 0.62), tone]),
        ) +
          line(
            `M${-size * 0.3} ${-size * 0.56}Q${-size * 0.1} 0 ${-size * 0.2} ${size * 0.5}M${size * 0.4} ${-size * 0.5}Q${size * 0.3} 0 ${size * 0.36} ${size * 0.5}`,
            C.white,
            2,
            { opacity: 0.6 },
          ),
        { transform: `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${((a * 180) / Math.PI + 90).toFixed(1)})` },
      );
    });
  return (
    rect(26, 46, w - 52, h - 54, 30, '#1D0C12', { opacity: 0.5, filter: blurBox(14, 0, 0, w, h) }) +
    rect(20, 24, w - 40, h - 44, 30, lin([C.blush[500], '#A8455F'])) +
    range(9, i => rect(44 + i * 56, 26, 20, h - 48, 0, C.white, { opacity: 0.13 })) +
    rect(36, 38, w - 72, h - 80, 22, '#8C3650') +
    clip(
      rect(36, 38, w - 72, h - 80, 22, '#000'),
      petals(196, 12, 74, 0.2, ['#F6B8C2', '#F9CBD0']) + petals(160, 11, 62, 0.5, ['#FAD6D6', '#FCE6E1']),
    ) +
    ring(22, 26, w - 44, h - 48, 28, C.white, 2, { 'stroke-dasharray': '10 8', opacity: 0.65 }) +
    oval(w / 2, h / 2 + 8, 168, 146, '#FFF9F2') +
    glow(w / 2, h / 2 + 4, 190, '#FFF3C9', 0.95)
  );
}
/** Its bow, 200 x 120. */
export const boxBow = () =>
  at(
    100,
    56,
    path('M-6 8L-44 62L-26 60L-20 74L6 14ZM6 8L44 62L26 60L20 74L-6 14Z', lin([C.gold[300], C.gold[500]])) +
      path('M0 0Q-40-44-78-28Q-94 0-76 26Q-40 36 0 0Z', BRASS) +
      path('M0 0Q40-44 78-28Q94 0 76 26Q40 36 0 0Z', BRASS) +
      path('M-10-2Q-44-16-64-8Q-62 8-44 12Q-24 10-10-2ZM10-2Q44-16 64-8Q62 8 44 12Q24 10 10-2Z', C.gold[700], {
        opacity: 0.3,
      }) +
      rect(-16, -16, 32, 32, 10, lin([C.gold[100], C.gold[400]])),
  );
/** Light that comes out of the box, in a square of twice `r`. */
export const rays = (r: number) =>
  glow(r, r, r * 0.94, '#FFE9C0', 0.62) +
  range(12, i =>
    group(path(`M0 0L${-r * 0.07} ${-r}H${r * 0.07}Z`, fading('#FFF3D6', 0, 0.3)), {
      transform: `translate(${r} ${r}) rotate(${i * 30 + 8})`,
    }),
  );
