import { heart } from '../../kit/marks.ts';
import {
  at,
  blurBox,
  C,
  circle,
  circles,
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
import { catBody, catHead, catTail } from '../../scenes/cat.ts';
import { DAY } from '../../scenes/light.ts';
import { cloud } from '../../scenes/sky.ts';
import { fade } from '../fade.ts';

/** People chat above the roofs: every channel is a bird on the wire, and what is said stands in the morning sky. */

const SKY = ['#FFD873', '#FFE59C', '#FFF1C8'];

/** The sky behind the lines: clouds make its upper edge, which begins at y 56. */
export function morningSky(w: number, h: number): string {
  const puffs = [-10, 62, 128, 214, 300, 372, 452, 520, 606, 676, 736].map((x, i): [number, number, number] => [
    x,
    72 + ((i * 7) % 4) * 5,
    46 + ((i * 5) % 4) * 4.5,
  ]);
  const shape = circles(puffs, '#000') + rect(0, 84, w, h, 0, '#000');
  return (
    group(circles(puffs, '#7A3B4E') + rect(0, 84, w, 40, 0, '#7A3B4E'), {
      opacity: 0.2,
      filter: blurBox(8, 0, 0, w, 130),
      transform: 'translate(0 -5)',
    }) +
    circles(puffs, '#FFF8E4') +
    clip(
      shape,
      at(0, 8, circles(puffs, SKY[0]!)) +
        rect(0, 90, w, h, 0, lin([SKY[0]!, [SKY[1]!, 0.4], SKY[2]!])) +
        glow(w * 0.78, 330, 360, '#FFFBEA', 0.9) +
        cloud(90, 250, 0.7, DAY, 0.8) +
        cloud(610, 372, 0.9, DAY, 0.8) +
        cloud(250, 486, 0.8, DAY, 0.8) +
        cloud(680, 214, 0.5, DAY, 0.8),
    )
  );
}

/** The wire, `w` wide, hangs through a little: from y 20 to 30. Birds hold it. */
export const wire = (w: number) => {
  const d = `M-4 20Q${w / 2} 40 ${w + 4} 20`;
  return (
    line(d, C.plum[900], 4, { opacity: 0.18, transform: 'translate(0 7)' }) +
    line(d, '#6B4A5F', 4) +
    line(d, '#A98BA0', 1.4, { transform: 'translate(0 -1)' })
  );
};

interface Bird {
  back: string;
  belly: string;
  wing: string;
  /** What tells the channel beside the colour: a heart, a scarf. */
  mark?: 'friend' | 'guild';
}
export const BIRDS = {
  world: { back: '#6DB4E3', belly: '#FFF6E6', wing: '#3F86BE' },
  friend: { back: '#F291A4', belly: '#FFF1EC', wing: '#CF5F79', mark: 'friend' },
  guild: { back: '#6CC7A8', belly: '#FFF8E2', wing: '#2F8A75', mark: 'guild' },
} satisfies Record<string, Bird>;

/** 110 x 130; its feet hold the wire at 55, 92. It sings when its channel is chosen. */
export function bird(name: keyof typeof BIRDS, sings = false): string {
  const { back, belly, wing, mark } = BIRDS[name] as Bird;
  const body = 'M20 62C18 34 34 16 55 16C77 16 92 34 90 60C88 82 74 92 55 92C36 92 22 82 20 62Z';
  const dark = mix(wing, C.plum[700], 0.3);
  return (
    // tail below the wire
    path('M44 84L38 120Q46 126 54 121L60 86Z', lin([wing, dark])) +
    line('M47 92L45 118', C.white, 1.6, { opacity: 0.35 }) +
    path(body, lin([mix(back, C.white, 0.25), back, mix(back, wing, 0.5)])) +
    clip(
      path(body, '#000'),
      oval(60, 80, 27, 30, belly) +
        (mark === 'friend' ? heart(62, 72, 1.25, C.blush[400]) : '') +
        circle(50, 54, 6, C.blush[400], { opacity: 0.55 }) +
        circle(88, 53, 6, C.blush[400], { opacity: 0.55 }) +
        oval(38, 26, 18, 10, C.white, { opacity: 0.35 }),
    ) +
    // crest
    path('M50 18Q44 6 34 6Q40 10 42 18ZM58 17Q56 4 47 0Q51 8 50 17Z', wing) +
    // wing
    path(
      sings ? 'M34 52Q10 44 2 24Q2 58 22 74Q34 78 42 66Z' : 'M22 50Q40 46 46 62Q44 80 26 88Q16 74 22 50Z',
      lin([wing, dark]),
    ) +
    line(sings ? 'M10 40Q18 56 32 62M8 50Q16 64 28 69' : 'M27 60Q35 62 38 70M26 70Q32 72 34 78', C.white, 2, {
      opacity: 0.4,
    }) +
    // face
    circle(60, 42, 6.2, C.plum[900]) +
    circle(62, 39.6, 2.1, C.white) +
    circle(81, 42, 5, C.plum[900]) +
    circle(82.6, 40, 1.7, C.white) +
    (sings
      ? path('M68 46Q76 40 88 44L72 52Z', '#F2A13F') + path('M68 53L84 60Q76 64 69 59Z', '#D97F2C')
      : path('M68 47Q76 43 85 50Q76 57 68 54Z', lin(['#F8B95C', '#E58F36']))) +
    (mark === 'guild'
      ? path('M24 66Q54 82 89 64L88 73Q56 92 25 76Z', lin([C.blush[400], C.blush[600]])) +
        path('M34 76L26 98L40 94L46 80Z', C.blush[600]) +
        line('M30 92L38 90', C.white, 2, { opacity: 0.6 })
      : '') +
    line('M46 91V97M51 92V98M62 92V98M67 91V97', '#D97F2C', 3.4)
  );
}

/** What it sings, 50 x 60. */
export const notes = (tone: string) =>
  line('M14 40V12L36 6V34', tone, 4) +
  path('M14 12L36 6V13L14 19Z', tone) +
  oval(9, 41, 6.4, 5, tone) +
  oval(31, 35, 6.4, 5, tone);

/** The sign below a bird, 140 x 62, on two strings; a chosen one is rose. */
export const wireSign = (chosen: boolean) =>
  line('M34 0L26 18M106 0L114 18', '#6B4A5F', 2.4) +
  rect(6, 18, 128, 42, 14, C.plum[700], { opacity: 0.2, transform: 'translate(0 4)' }) +
  rect(6, 16, 128, 42, 14, chosen ? lin([C.blush[500], C.blush[600]]) : lin([C.white, C.cream[100]])) +
  ring(9.5, 19.5, 121, 35, 11, chosen ? C.white : C.gold[300], 1.5, { opacity: chosen ? 0.6 : 1 });

/** Tiles, on which one writes; the ridge at y 12. */
export function tiles(w: number, h: number): string {
  const next = random(3);
  const tones = ['#D9705F', '#E07F6A', '#CF6458', '#E58D75'];
  const [tw, th] = [48, 30];
  return (
    fade(0, 0, w, 26, '#8A4A3A', [0, 0.28]) +
    rect(0, 18, w, h, 0, '#B4544C') +
    range(Math.ceil(h / th) + 1, r => {
      const row = Math.ceil(h / th) - r;
      return range(Math.ceil(w / tw) + 1, i => {
        const [x, y] = [i * tw - (row % 2 ? tw / 2 : 0), 10 + row * th];
        const tone = tones[Math.floor(next() * 4)]!;
        return (
          path(`M${x} ${y - 18}H${x + tw}V${y + 8}A${tw / 2} 20 0 0 1 ${x} ${y + 8}Z`, '#8A3A3C', {
            opacity: 0.35,
            transform: 'translate(0 4)',
          }) +
          path(
            `M${x + 1} ${y - 18}H${x + tw - 1}V${y + 8}A${tw / 2 - 1} 20 0 0 1 ${x + 1} ${y + 8}Z`,
            lin([mix(tone, '#8A3A3C', 0.35), [tone, 0.5], mix(tone, C.white, 0.14)]),
          )
        );
      });
    }) +
    range(Math.ceil(w / 60) + 1, i =>
      path(
        `M${i * 60 - 4} 26Q${i * 60 - 4} 6 ${i * 60 + 8} 6H${i * 60 + 52}Q${i * 60 + 64} 6 ${i * 60 + 64} 26Z`,
        lin([mix('#E58D75', C.white, 0.3), '#C45C52']),
      ),
    )
  );
}

/** The cat of the bookshop watches the birds, 70 x 76. */
export const watcher = () =>
  at(30, 72, at(9, -4, catTail()) + catBody() + at(-1, -27, group(catHead(), { transform: 'rotate(-14)' })), 1.32);

/** The tip of a speech bubble, 26 x 22, towards the left. */
export const bubbleTip = (fill: string) => path('M26 2Q14 4 0 0Q6 18 26 20Z', fill);
