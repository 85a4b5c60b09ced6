import { scatter } from '../art/heroine/line.ts';
import { type Emblem, emblem } from '../art/kit/emblems.ts';
import { sparkle } from '../art/kit/marks.ts';
import { C, circle, drawing, lin, path, pick, range, rect, text } from '../art/kit/svg.ts';
import type { Clips, Drawing } from '../types.ts';

const [WIDTH, HEIGHT] = [360, 640];
const RATE = 12;
/** Frames of a scene. */
const LENGTH = 2.5 * RATE;

interface Scene {
  sign: Emblem;
  line: string;
  note: string;
  sky: [string, string];
}
const SCENES: Scene[] = [
  { sign: 'wardrobe', line: '春日新装', note: '第一件，送给今天的自己', sky: [C.blush[50], C.blush[300]] },
  { sign: 'store', line: '满街花开', note: '每一扇橱窗都在等你', sky: [C.cream[50], C.gold[300]] },
  { sign: 'bag', line: '花序小城', note: '穿出你的春天', sky: [C.sky[100], C.lilac[300]] },
];

const smooth = (t: number) => 1 - (1 - Math.min(1, Math.max(0, t))) ** 3;

/** Petals sink past the picture, on and on through all scenes. */
const petals = (frame: number) =>
  range(16, i => {
    const fall = (frame / (SCENES.length * LENGTH) + scatter(i)) % 1;
    const x = WIDTH * scatter(i + 30) + 24 * Math.sin(fall * 9 + i);
    const turn = Math.round(360 * (fall + scatter(i + 60)));
    const petal = path('M0-9Q9-3 0 9Q-9-3 0-9Z', pick([C.white, C.blush[400], C.gold[200]], i), { opacity: 0.8 });
    return `<g transform="translate(${x.toFixed(1)} ${(fall * (HEIGHT + 40) - 20).toFixed(1)}) rotate(${turn})">${petal}</g>`;
  });

function picture(frame: number): Drawing {
  const { sign, line, note, sky } = SCENES[Math.floor(frame / LENGTH)]!;
  const t = (frame % LENGTH) / LENGTH;
  const come = smooth(t * 3);
  const word = smooth(t * 3 - 0.6);
  const appear = { opacity: word };
  return drawing(
    WIDTH,
    HEIGHT,
    rect(0, 0, WIDTH, HEIGHT, 0, lin(sky)) +
      circle(WIDTH / 2, 270, 96 + 20 * come, C.white, { opacity: 0.6 }) +
      emblem(WIDTH / 2, 270 + 60 * (1 - come), sign, 150) +
      petals(frame) +
      text(WIDTH / 2, 430, line, 'title', C.plum[900], { anchor: 'middle', space: 4, attributes: appear }) +
      text(WIDTH / 2, 480, note, 'label', C.plum[700], { anchor: 'middle', attributes: appear }) +
      sparkle(64, 430, 12 * word, C.gold[500]) +
      sparkle(WIDTH - 64, 430, 12 * word, C.gold[500]),
  );
}

export default {
  /** What testers see in the place of an advert. */
  ad: { frameRate: RATE, frames: Array.from({ length: SCENES.length * LENGTH }, (_, i) => () => picture(i)) },
} satisfies Clips;
