/** What floats in the air around her: a nearer cloud before her, a farther one behind. */
import { CLOTH, shades } from '../colour.ts';
import { lock } from '../line.ts';
import type { Drift } from '../moving.ts';
import { blurred, dot, fill, group, halo, see, stroke } from '../paint.ts';
import { flower, sparkle, star } from '../pattern.ts';
import type { Look } from '../wearing.ts';

/** The last digit tells the avatar where it belongs: 1 before her, 2 behind. */
const around = (near: Drift, ...far: Drift[]): Look => ({
  layers: {},
  moving: { gd_1: { drifts: [near] }, gd_2: { drifts: far } },
});
/**
 * A disc that fades to nothing. Strength 0.8 falls to 0.32 at two fifths of the radius and to 0 at
 * the edge. The hue stays the same at every stop, so no rim shows.
 */
const glow = (r: number, colour: string, strength = 0.8) =>
  dot(0, 0, r, halo(`0 ${colour} ${strength}, 0.4 ${colour} ${strength * 0.4}, 1 ${colour} 0`));
/** Seen farther away: more, smaller and softer. */
const farther = (drift: Drift, count = drift.count * 2): Drift => ({
  ...drift,
  count,
  // Wraps the near drawing instead of replacing it, passing `kind` on so that shapes and colours
  // match. A glow of radius 12 shrinks to 8.64, while `size` keeps its value.
  draw: kind => `<g ${blurred(0.9)} ${see(0.75)}>${group('scale(.72)', drift.draw(kind))}</g>`,
});
/**
 * A positive second number in `way` moves things down, as y grows downwards in SVG; the -70
 * carries them sideways to the left.
 */
const FALL: Pick<Drift, 'area' | 'way' | 'loops'> = { area: [90, 10, 560, 620], way: [-70, 560], loops: 2 };
/**
 * The counterpart that climbs. Both presets are spread first in a drift, so fields written after
 * them win.
 */
const RISE: Pick<Drift, 'area' | 'way' | 'loops'> = { area: [110, 620, 500, 560], way: [24, -420], loops: 2 };

export function petals(c: string): Look {
  const near: Drift = {
    ...FALL,
    size: 34,
    kinds: 3,
    count: 14,
    turn: 320,
    // Kind 0 is a petal in the given colour, 1 a lighter one and 2 a whole blossom.
    draw: kind =>
      kind === 2
        ? flower(0, 0, 9, c, '#ffe3a0')
        : fill('M0 -15C11 -10 11 7 0 16C-11 7 -11 -10 0 -15Z', kind ? shades(c).light : c) +
          stroke('M0 -8V9', shades(c).dark, 0.8, 0.5),
  };
  return around(near, farther(near, 30));
}
export function snow(): Look {
  const near: Drift = {
    ...FALL,
    size: 36,
    kinds: 2,
    count: 10,
    turn: 120,
    // Kind 0 is a crystal made of one barred line turned by 0, 60 and 120 degrees, which gives six
    // arms. Kind 1 is a soft round flake.
    draw: kind =>
      kind
        ? glow(12, '#ffffff', 1)
        : [0, 60, 120]
            .map(a =>
              group(
                `rotate(${a})`,
                stroke('M0 -14V14M-4 -11L0 -7L4 -11M-4 11L0 7L4 11', '#ffffff', 2) +
                  stroke('M0 -14V14', '#b9dcf5', 0.7),
              ),
            )
            .join(''),
  };
  return around(near, farther(near, 26));
}
export function bubbles(): Look {
  const near: Drift = {
    ...RISE,
    size: 44,
    count: 8,
    // Opacity rises from 0.05 in the middle to 0.75 at the edge, the reverse of `glow`, so the
    // bubble looks hollow. Rim and highlights are painted over that.
    draw: () =>
      dot(0, 0, 19, halo('0 #ffffff 0.05, 0.75 #bfeaf5 0.25, 1 #9fd4f0 0.75')) +
      dot(0, 0, 19, 'none', 'stroke="#ffffff" stroke-opacity=".8" stroke-width="1.2"') +
      fill('M-12 -7a15 15 0 0 1 8 -8l2 4a10 10 0 0 0 -6 6Z', '#ffffff', see(0.9)) +
      dot(8, 9, 2.4, '#ffffff', see(0.8)),
  };
  return around(near, farther(near, 18));
}
/**
 * Keeps two loops from `RISE` but replaces its area and path, so the lights hover, climbing 150
 * instead of 420.
 */
export function fireflies(c = '#ffe9a0'): Look {
  const near: Drift = {
    ...RISE,
    area: [90, 260, 560, 900],
    way: [40, -150],
    size: 40,
    count: 12,
    draw: () => glow(19, c, 0.9) + dot(0, 0, 3.4, '#fffbe6'),
  };
  return around(near, farther(near, 22));
}
/**
 * The number of kinds follows the list, so `tones[kind]` finds a colour for each kind; the list
 * needs at least one tone.
 */
export function butterflies(tones: readonly string[]): Look {
  const near: Drift = {
    ...RISE,
    area: [80, 380, 540, 700],
    way: [90, -260],
    size: 44,
    kinds: tones.length,
    count: 7,
    turn: 50,
    // One wing is drawn and then mirrored at 72% width, so the butterfly seems slightly turned.
    // The body is painted last, over the seam.
    draw: kind => {
      const c = tones[kind]!;
      const wing =
        fill('M1 0C6 -16 20 -18 19 -7C18 0 8 2 1 0Z', c) +
        fill('M1 1C9 2 14 9 9 14C4 16 1 8 1 1Z', shades(c).light) +
        dot(14, -9, 2, '#ffffff', see(0.8));
      return group(
        'rotate(-14)',
        wing + group('scale(-.72 1)', wing) + stroke('M0 -5V10M0 -5q-3 -7 -6 -7M0 -5q3 -7 6 -7', '#6b4a55', 1.4),
      );
    },
  };
  return around(near, farther(near, 9));
}
/**
 * Kinds 0, 1 and 2 take tones 0, 1 and 2, so the list must hold three colours. With no far count
 * given, the nine become eighteen.
 */
export function notes(tones: readonly string[]): Look {
  const near: Drift = {
    ...RISE,
    size: 44,
    kinds: 3,
    count: 9,
    turn: 40,
    draw: kind =>
      kind === 0
        ? fill('M-10 10a6 5 0 1 1 6 4Q-10 15 -10 10ZM6 6a6 5 0 1 1 6 4Q6 11 6 6Z', tones[0]!) +
          stroke('M2 9V-12L18 -16V5', tones[0]!, 3)
        : kind === 1
          ? star(0, 0, 13, tones[1]!)
          : fill(lock('-14,8 -4,-6 4,8 15,-8', 7), tones[2]!),
  };
  return around(near, farther(near));
}
/**
 * Overrides the long fall with a short drop of 90 and a single loop, so the sparkles hang almost
 * in place.
 */
export function glitter(c = CLOTH.butter as string): Look {
  const near: Drift = {
    ...FALL,
    area: [70, 60, 580, 1000],
    way: [0, 90],
    loops: 1,
    size: 40,
    kinds: 2,
    count: 12,
    draw: kind => glow(kind ? 10 : 17, c, 0.6) + sparkle(0, 0, kind ? 4 : 7.4, '#ffffff'),
  };
  return around(near, farther(near, 24));
}
/** A large pale moon behind her, with fireflies. */
export function moonlight(): Look {
  // Borrows the finished firefly clouds and leaves the near one as it is.
  const { moving } = fireflies('#e9efff');
  // With no path and an almost empty area, the single moon stays at 361,330. Its disc is 552
  // across and fits the size of 560.
  const moon: Drift = {
    area: [361, 330, 0.01, 0.01],
    way: [0, 0],
    size: 560,
    count: 1,
    loops: 1,
    steady: true,
    draw: () =>
      dot(0, 0, 276, halo('0 #fffbea 0.95, 0.6 #fff3cf 0.85, 0.72 #f3ecff 0.45, 1 #d9d6ff 0')) +
      [
        [-60, -40, 34],
        [50, 30, 46],
        [-20, 80, 22],
      ]
        .map(([x, y, r]) => dot(x!, y!, r!, '#f0dfb0', see(0.35)))
        .join(''),
  };
  // The `in` test below narrows the type before `drifts` is read; a value without it would leave
  // just the moon. The moon comes first in the list, ahead of the fireflies.
  const far = moving!.gd_2!;
  return {
    layers: {},
    moving: { gd_1: moving!.gd_1!, gd_2: { drifts: [moon, ...('drifts' in far ? far.drifts : [])] } },
  };
}
