/** Where the cabins hang: the one at the foot, at the right, at the top, at the left. */
export interface Place {
  x: number;
  y: number;
  scaleX: number;
  scaleY: number;
  alpha: number;
}
const place = (x: number, y: number, scale: number, alpha: number): Place => {
  return { x, y, scaleX: scale, scaleY: scale, alpha };
};
export const PLACES = [place(360, 736, 1, 1), place(565, 362, 0.6, 0.5), place(360, 157, 0.43, 0.3), place(155, 362, 0.6, 0.5)] as const; // biome-ignore format: a table

/** Between the foot and a side. */
export const SWING = 205;

/** On a ring of four, from any number. */
export const around = (index: number) => ((index % 4) + 4) % 4;

/** On the way from one place to the next (`drag` above 0) or to the one before: `SWING` is all of it. */
export function between(index: number, drag: number): Place {
  const from = PLACES[around(index)]!;
  const to = PLACES[around(index + Math.sign(drag))]!;
  const part = Math.min(Math.abs(drag) / SWING, 1);
  const lead = (key: keyof Place) => from[key] + (to[key] - from[key]) * part;
  return { x: lead('x'), y: lead('y'), scaleX: lead('scaleX'), scaleY: lead('scaleY'), alpha: lead('alpha') };
}
