/**
 * The pose. Everything is drawn on the straight form; bending the finished drawing gives her stance:
 * shoulders and hips tilt against each other, the spine sways, her left knee comes forward.
 */
import { mix, type Point, type Points, points, round } from './line.ts';
import { adopt, FLOOD, onSheet } from './paint.ts';
import { movePath } from './path.ts';

/** By height: how far the spine and each leg lean, how steep shoulders and hips slope, how far the left leg steps forward. */
const STANCE = {
  sway: points('300,0 380,5 450,7 510,2 600,-12 680,-14'),
  tilt: points('300,-0.05 400,-0.045 500,0.03 600,0.085 700,0.07 900,0.02 1000,0'),
  legR: points('680,-14 905,4 1126,20 1206,21'),
  legL: points('680,-14 800,-15 905,-10 1126,16 1206,26'),
  fore: points('700,0 905,9 1126,7 1206,6'),
};

const ease = (t: number) => {
  const u = Math.max(0, Math.min(1, t));
  return u * u * (3 - 2 * u);
};
function at(curve: Points, y: number): number {
  let i = 0;
  while (i < curve.length - 2 && curve[i + 1]![0] < y) i++;
  const [a, b] = [curve[i]!, curve[i + 1]!];
  const t = Math.max(0, Math.min(1, (y - a[0]) / (b[0] - a[0])));
  return mix(a[1], b[1], mix(t, ease(t), 0.75));
}

/** Where a point of the straight form lies in the pose. */
export function bend([x, y]: Point): [number, number] {
  const left = ease((x - 330) / 65);
  const dx = y < 680 ? at(STANCE.sway, y) : mix(at(STANCE.legR, y), at(STANCE.legL, y), left);
  return [x + dx, y + at(STANCE.tilt, y) * (x - 361) + (y > 700 ? left * at(STANCE.fore, y) : 0)];
}

/** Feet, hands and bows keep their shape: a group with a frame of its own is only moved and turned. */
function bendMarkup(markup: string, untouched: Set<string>): string {
  const framed: boolean[] = [];
  let frames = 0;
  const keep = (attributes: string) => {
    for (const [, id] of attributes.matchAll(/url\(#(\w+)\)/g)) untouched.add(id!);
  };
  return markup.replace(/<(\/?)(g|path|ellipse|rect)\b([^>]*)>/g, (mark, end, tag, attributes) => {
    if (tag === 'g') {
      if (end) {
        if (framed.pop()) frames--;
        return mark;
      }
      const hasFrame = /transform=/.test(attributes);
      framed.push(hasFrame);
      if (frames) keep(attributes);
      if (!hasFrame || frames++) return mark;
      const moved = attributes.match(/transform="translate\((-?[\d.]+)[ ,]+(-?[\d.]+)\)/);
      return moved ? mark.replace(moved[0], `transform="${place([Number(moved[1]), Number(moved[2])])}`) : mark;
    }
    if (frames) {
      keep(attributes);
      return mark;
    }
    if (tag === 'path') return mark.replace(/ d="([^"]+)"/, (_: string, d: string) => ` d="${movePath(d, bend)}"`);
    if (attributes.includes(FLOOD)) return mark;
    const [kx, ky] = tag === 'rect' ? ['x', 'y'] : ['cx', 'cy'];
    const value = (key: string) => Number(attributes.match(new RegExp(` ${key}="(-?[\\d.]+)"`))[1]);
    const [x, y] = bend([value(kx!), value(ky!)]);
    return mark
      .replace(new RegExp(` ${kx}="[^"]+"`), ` ${kx}="${round(x)}"`)
      .replace(new RegExp(` ${ky}="[^"]+"`), ` ${ky}="${round(y)}"`);
  });
}
function place(p: Point): string {
  const [x, y] = bend(p);
  const foot = p[1] > 1100;
  const turn = foot
    ? (bend([p[0], 1126])[0] - bend([p[0], 1200])[0]) * 0.78
    : Math.atan(at(STANCE.tilt, p[1])) * (180 / Math.PI);
  return `translate(${round(x)} ${round(y)}) rotate(${round(turn)})`;
}

/** Draws on the straight form and puts the drawing into her pose. */
export function posed(draw: () => string): string {
  const { value, defs } = onSheet(draw);
  const untouched = new Set<string>();
  const markup = bendMarkup(value, untouched);
  adopt(
    defs.map(def => {
      const isBent = def.startsWith('<clipPath') && !untouched.has(def.match(/id="(\w+)"/)![1]!);
      return isBent ? bendMarkup(def, untouched) : def;
    }),
  );
  return markup;
}
