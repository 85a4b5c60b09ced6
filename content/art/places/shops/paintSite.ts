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
import { tree } from '../../scenes/green.ts';
import type { House } from '../../scenes/houses.ts';
import { DAY } from '../../scenes/light.ts';
import { cloud, sky, skyline } from '../../scenes/sky.ts';
import { fade } from '../fade.ts';
import { floorJoints } from '../floorJoints.ts';

/** Painting day: a shop between scaffolds, buckets in its own colours, and the town's cat where the paint is wet. */

/** Fresh paint that runs down from the upper edge, `w` x 190. Words stand on its first 100. */
export function wetPaint(w: number, tone: string): string {
  const runs = [24, 62, 8, 40, 76, 16, 30, 54, 6, 46, 70, 20];
  const step = w / runs.length;
  const edge = (down: number) =>
    `M0 0H${w}V${96 + down}${range(runs.length, i => {
      const x = w - i * step;
      const low = 96 + runs[i]! + down;
      return `C${x} ${low + 26} ${x - step * 0.62} ${low + 26} ${x - step * 0.62} ${low}C${x - step * 0.62} ${94 + down} ${x - step} ${94 + down} ${x - step} ${100 + down}`;
    })}V0Z`;
  return (
    path(edge(8), '#7E3B4C', { opacity: 0.22, filter: blurBox(5, 0, 0, w, 200) }) +
    path(edge(0), lin([mix(tone, C.white, 0.3), tone, mix(tone, C.plum[700], 0.1)])) +
    range(runs.length, i => {
      const x = w - i * step - step * 0.5;
      return runs[i]! > 22
        ? line(`M${x} ${90}V${88 + runs[i]!}`, C.white, 6, { opacity: 0.5 }) +
            circle(x, 102 + runs[i]!, 3.4, C.white, { opacity: 0.6 })
        : '';
    }) +
    path(`M0 0H${w}V10Q${w / 2} 26 0 10Z`, C.white, { opacity: 0.28 })
  );
}

/** Flagstones that run away from us. */
const square = (w: number, y: number, h: number) =>
  rect(0, y - 2, w, h + 2, 0, lin(['#EFD5CB', ['#F9E9DD', 0.3], '#FFF8EE'])) +
  range(6, i => line(`M0 ${y + 6 + i * i * 11}H${w}`, C.white, 1.6 + i * 0.4, { opacity: 0.7 })) +
  floorJoints(15, w / 2, { y, step: 60 }, { y: y + h, step: 132 }, { tone: C.white, width: 1.8, opacity: 0.55 }) +
  rect(0, y - 3, w, 4, 0, C.white, { opacity: 0.85 });

/** The street on that morning, out of focus; its ground line lies 330 above the lower edge. */
export function paintingDay(w: number, h: number): string {
  const y = h - 330;
  const next = random(9);
  const above =
    sky(w, y + 40, { ...DAY, sky: ['#8FCFEA', '#BFE4EF', '#EFF1E6', '#FFE6CF'] }, [96, h * 0.3]) +
    cloud(580, h * 0.3, 0.8, DAY) +
    cloud(150, h * 0.42, 0.5, DAY);
  const far =
    skyline(w, y - 20, DAY, { seed: 21, tall: 330, tone: '#C9DDE8', depth: 0.5 }) +
    skyline(w, y, DAY, { seed: 8, tall: 220, tone: '#A9CFD6', depth: 0.3 }) +
    tree(30, y + 6, DAY, { h: 300, kind: 'green', seed: 5 }) +
    tree(w - 24, y + 6, DAY, { h: 310, kind: 'blossom', seed: 2 });
  return (
    rect(0, 0, w, h, 0, '#FBEEDF') +
    above +
    group(far, { filter: blurBox(2.6, 0, 0, w, y + 10) }) +
    glow(w * 0.24, y - 460, 400, '#FFF8DC', 0.7) +
    square(w, y, 330) +
    // where the brush was shaken out
    range(26, i => {
      const [x, v] = [next() * w, y + 26 + next() * 110];
      const tone = [C.blush[400], C.mint[300], C.gold[300]][i % 3]!;
      return oval(x, v, 4 + next() * 9, 2 + next() * 3.4, tone, { opacity: 0.8 });
    })
  );
}

const STEEL = lin(['#FFF0D2', ['#E9C68C', 0.4], '#B98C50'], 'h');
const pole = (x: number, top: number, bottom: number) =>
  rect(x - 8, top, 16, bottom - top, 7, STEEL) + rect(x - 13, bottom - 10, 26, 10, 3, '#A97C48');
const plank = (x: number, y: number, w: number) =>
  rect(x, y + 12, w, 14, 0, '#7E3B4C', { opacity: 0.14 }) +
  rect(x, y, w, 15, 4, lin(['#F6D9B6', '#DDAF84'])) +
  rect(x, y + 12, w, 4, 2, '#B07F58') +
  range(Math.floor(w / 120), i => line(`M${x + 24 + i * 120} ${y + 6}h56`, '#C4946A', 1.6, { opacity: 0.6 }));

/** The scaffold behind the house, 640 x 780; people walk at 150 and 470. */
export const scaffold = () =>
  line('M30 160L300 470M340 470L610 160M30 470L250 760M390 760L610 470', '#E3BE86', 8, { opacity: 0.75 }) +
  [30, 610].map(x => pole(x, 20, 780)).join('') +
  [210, 430].map(x => rect(x - 6, 20, 12, 760, 5, STEEL, { opacity: 0.85 })).join('') +
  plank(0, 150, 640) +
  plank(0, 470, 640) +
  [30, 610].map(x => [154, 474].map(y => circle(x, y, 11, lin(['#FFF3DA', '#C99E58']))).join('')).join('');

/** The cover of the house, rolled up: `w` x 66, in two colours. Closed looks wait behind it. */
export const rolledCover = (w: number, [a, b]: readonly [string, string]) =>
  rect(10, 34, w - 20, 24, 12, '#7E3B4C', { opacity: 0.22, filter: blurBox(4, 0, 0, w, 66) }) +
  clip(
    rect(0, 6, w, 42, 21, '#000'),
    range(Math.ceil(w / 30), i => rect(i * 30, 0, 30, 60, 0, i % 2 ? a : b)) +
      fade(0, 6, w, 20, C.white, [0.55, 0]) +
      fade(0, 26, w, 24, '#7E3B4C', [0, 0.26]),
  ) +
  range(4, i => {
    const x = ((i + 0.5) * w) / 4;
    return line(`M${x} 2V50M${x} 50q-10 16-16 10M${x} 50q8 16 16 8`, '#B98A52', 5) + line(`M${x} 4V48`, '#F0CF98', 2);
  });
/** The same cover let down, with the sun behind it: `w` x `h`. */
export const cover = (w: number, h: number, [a, b]: readonly [string, string]) => {
  const hem = range(w / 60, i => `Q${w - i * 60 - 30} ${h + (i % 2 ? 2 : -14)} ${w - i * 60 - 60} ${h - 8}`);
  return clip(
    path(`M0 0H${w}V${h - 8}${hem}Z`, '#000'),
    range(w / 60, i => rect(i * 60, 0, 60, h, 0, mix(i % 2 ? a : b, '#FFF3D8', 0.3))) +
      glow(w / 2, h * 0.56, w * 0.62, '#FFF6CF', 0.95) +
      range(w / 60, i => fade(i * 60, 0, 30, h, '#7E3B4C', [0.1, 0], 'h')) +
      fade(0, 0, w, 50, '#7E3B4C', [0.3, 0]) +
      fade(0, h - 90, w, 90, '#7E3B4C', [0, 0.16]),
  );
};
/** What a drawing throws on the cover: its outline alone, soft at the edge. */
export const shade = (markup: string, [x, y, w, h]: readonly [number, number, number, number]) =>
  group(
    markup
      .replace(/<text.*?<\/text>/g, '')
      .replace(/fill="(?!none)[^"]*"/g, 'fill="#A35C7E"')
      .replace(/stroke="(?!none)[^"]*"/g, 'stroke="#A35C7E"')
      .replace(/ (fill|stroke)-opacity="[^"]*"/g, ''),
    { filter: blurBox(2.2, x, y, w, h) },
  );

/** A bucket, 72 x 84, with a brush across it. */
export function bucket(tone: string, brush = true): string {
  const deep = mix(tone, C.plum[700], 0.24);
  return (
    oval(36, 80, 32, 5, '#7E3B4C', { opacity: 0.2 }) +
    path('M6 32Q36-14 66 32', 'none', { stroke: '#A9B4C4', 'stroke-width': 3 }) +
    path('M5 32H67L61 76Q36 84 11 76Z', lin(['#FFFFFF', ['#E3E9F0', 0.5], '#B7C2D1'], 'h')) +
    path('M7 46L65 46L62 68Q36 76 10 68Z', lin([mix(tone, C.white, 0.3), tone], 'h')) +
    oval(36, 32, 31, 8, '#C9D2DE') +
    oval(36, 33, 27, 6, lin([deep, tone])) +
    path('M14 36Q14 58 19 58Q24 58 23 42Q30 42 30 50Q30 56 34 55Q38 54 37 40Z', tone) +
    (brush
      ? group(
          rect(-5, -46, 10, 36, 5, lin(['#F0C88E', '#B97F46'])) +
            rect(-9, -14, 18, 10, 2, '#C9D2DE') +
            path('M-9-4H9L7 16Q0 20-7 16Z', deep),
          { transform: 'translate(50 26) rotate(38)' },
        )
      : '')
  );
}

/** The ladder, 90 x 400, leaning to the left. */
export const ladder = () =>
  group(
    range(9, i => rect(8, 26 + i * 41, 56, 9, 4, lin(['#F6D9B6', '#C99468']))) +
      [6, 62].map(x => rect(x - 5, 0, 11, 396, 5, lin(['#FBE4C6', '#D5A478'], 'h'))).join(''),
    { transform: 'translate(18 2) rotate(4)' },
  );

/** The town's cat, 110 x 90, and where it has been: one paw is pink. */
export const paintedCat = (tone: string) =>
  at(
    56,
    82,
    at(14, -8, catTail()) +
      catBody() +
      oval(-5, -2, 5.6, 3.6, tone) +
      at(-1, -30, group(catHead(), { transform: 'rotate(-6)' })),
    1.45,
  );
export const pawPrints = (tone: string) =>
  range(5, i => {
    const [x, y] = [14 + i * 34, i % 2 ? 8 : 16];
    return (
      oval(x, y, 7, 4, tone) +
      circles(
        [
          [x - 7, y - 5, 2.1],
          [x - 2.4, y - 7, 2.3],
          [x + 2.6, y - 7, 2.3],
          [x + 7, y - 5, 2.1],
        ],
        tone,
      )
    );
  });

/** A colour chart with the house's own paints at its left, `w` x `h`; the words come from the game. */
export function paintChart(w: number, h: number, house: House): string {
  const tones = [house.wall, house.roof, house.cloth[0], house.accent, house.front];
  return (
    rect(5, 10, w - 10, h - 8, 16, '#7E3B4C', { opacity: 0.26, filter: blurBox(6, 0, 0, w, h + 10) }) +
    rect(0, 0, w, h, 16, lin([C.white, '#FFF7EE'])) +
    range(tones.length, i => {
      const x = 14 + i * 40;
      return (
        rect(x, 14, 36, h - 28, 7, lin([mix(tones[i]!, C.white, 0.22), tones[i]!])) +
        rect(x, h - 40, 36, 8, 0, C.white, { opacity: 0.7 })
      );
    }) +
    ring(6, 6, w - 12, h - 12, 11, C.gold[300], 1.6) +
    circle(w - 24, 24, 7, '#E9D5C4') +
    circle(w - 24, 24, 3.4, '#C9A98F')
  );
}

/** One stroke of a broad brush, `w` x `h`: the look in use is signed with it. */
export const brushStroke = (w: number, h: number, tone: string) => {
  const next = random(6);
  const bristles = range(11, i => {
    const y = h * 0.14 + (i * h * 0.72) / 10;
    const [from, to] = [4 + next() * 26, w - 6 - next() * 54];
    return line(
      `M${from.toFixed(0)} ${(y + 5).toFixed(1)}Q${w / 2} ${(y - 5).toFixed(1)} ${to.toFixed(0)} ${(y + 2).toFixed(1)}`,
      tone,
      h * 0.105,
    );
  });
  return (
    group(bristles, { filter: blurBox(3, 0, 0, w, h), opacity: 0.3, transform: 'translate(0 6)' }) +
    bristles +
    range(5, i =>
      line(
        `M${40 + i * 9} ${h * 0.24 + i * h * 0.13}Q${w / 2} ${h * 0.16 + i * h * 0.13} ${w - 90 + i * 8} ${h * 0.22 + i * h * 0.13}`,
        C.white,
        2.4,
        { opacity: 0.13 },
      ),
    )
  );
};

/** A board on two ropes for what has got better: `w` x `h`. */
export const siteBoard = (w: number, h: number) =>
  line(`M60 0V34M${w - 60} 0V34`, '#B98A52', 5) +
  rect(10, 40, w - 20, h - 60, 20, '#4A2B30', { opacity: 0.34, filter: blurBox(6, 0, 0, w, h) }) +
  rect(0, 26, w, h - 36, 20, lin(['#F8DDBB', '#E3B388'])) +
  range(4, i => line(`M${24 + i * 90} ${46 + i * 34}q90 8 210 0`, '#B98058', 2, { opacity: 0.28 })) +
  rect(14, 40, w - 28, h - 64, 12, '#FFFAF2') +
  [60, w - 60].map(x => circle(x, 34, 8, lin([C.gold[200], C.gold[700]]))).join('');

/** The cover as it lies on the ground after it has come down, `w` x 110. */
export const fallenCover = (w: number, [a, b]: readonly [string, string]) => {
  const folds = range(13, i => `Q${((i + 0.5) * w) / 13} ${i % 2 ? 4 : 34} ${((i + 1) * w) / 13} ${20 + (i % 3) * 8}`);
  const shape = `M0 60Q10 24 ${w * 0.02} 30${folds}Q${w} 100 ${w - 30} 104H30Q-4 100 0 60Z`;
  return (
    oval(w / 2, 100, w * 0.5, 10, '#7E3B4C', { opacity: 0.25 }) +
    clip(
      path(shape, '#000'),
      range(Math.ceil(w / 44), i => path(`M${i * 44} 0h44l${(i % 3) * 9 - 9} 110h-44Z`, i % 2 ? a : b)) +
        range(13, i => fade((i * w) / 13, 0, w / 26, 110, '#7E3B4C', [0.2, 0], 'h')) +
        fade(0, 50, w, 60, '#7E3B4C', [0, 0.24]),
    )
  );
};
