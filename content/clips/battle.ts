/*
 * Builds four short clips at 20 frames a second, each from a function that turns progress `t` into
 * one drawing. The frames are drawn at once when the module loads, and `scatter` gives each petal
 * its own angle, reach and turn.
 */
import { scatter } from '../art/heroine/line.ts';
import { sparkle } from '../art/kit/marks.ts';
import { C, drawing, glow, lin, path, pick, range, rect } from '../art/kit/svg.ts';
import type { Clips, Drawing } from '../types.ts';

/**
 * `t` never is 0 but does reach 1: 16 frames run from 0.0625 to 1, so petals have faded out
 * completely in the last one.
 */
const clip = (frames: number, frame: (t: number) => Drawing) => ({
  frameRate: 20,
  frames: Array.from({ length: frames }, (_, i) => frame((i + 1) / frames)),
});
const rise = (t: number) => Math.sin(t * Math.PI);

/** What shines on the board of a contest that was won. */
export default {
  /** Petals burst out of its emblem. */
  'battleView/eff_battle_win': clip(16, t =>
    drawing(
      260,
      260,
      range(16, i => {
        const angle = (i / 16) * 2 * Math.PI + scatter(i);
        // Fast at first, then slowing: at half time a petal has gone 87.5 percent of its way.
        const far = (1 - (1 - t) ** 3) * (70 + 54 * scatter(i + 9));
        const [x, y] = [130 + Math.cos(angle) * far, 130 + Math.sin(angle) * far + 26 * t * t];
        return path('M0-10Q10-4 0 10Q-10-4 0-10Z', pick([C.blush[300], C.gold[300], C.white], i), {
          transform: `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${Math.round(360 * (t + scatter(i + 3)))})`,
          opacity: 1 - t * t,
        });
      }),
    ),
  ),
  /** Its medal sparkles. */
  'battleView/eff_battle_new_rank': clip(14, t =>
    drawing(
      130,
      130,
      range(4, i => {
        // Each sparkle lasts half the clip and starts 0.165 after the one before, so the fourth
        // runs from 0.495 to 0.995.
        const size = 17 * rise(Math.min(1, Math.max(0, t * 2 - i * 0.33)));
        return size > 0.5
          ? sparkle(28 + (i % 2) * 74, 26 + ((i * 37) % 80), size, pick([C.white, C.gold[200]], i))
          : '';
      }) + glow(65, 60, 8 + 40 * rise(t), '#FFF6D8', 0.5),
    ),
  ),
  /** A light runs down the line between word and number. */
  'battleView/eff_battle_line': clip(10, t => drawing(40, 90, glow(20, 8 + 74 * t, 19, '#FFF6D0', rise(t)))),
  /** And over the number. */
  'battleView/eff_battle_number': clip(12, t =>
    drawing(
      320,
      96,
      rect(
        -40 + 330 * t,
        4,
        56,
        88,
        0,
        lin(
          [
            [C.white, 0, 0],
            [C.white, 0.5, 0.6],
            [C.white, 1, 0],
          ],
          'h',
        ),
        {
          transform: 'skewX(-14)',
        },
      ),
    ),
  ),
} satisfies Clips;
