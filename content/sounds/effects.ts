import { finish, mix, play } from '../art/sound/score.ts';
import type { Sound, Sounds } from '../types.ts';

/** Cloth in the air: noise that opens and closes, from dull to bright. */
function swish(seconds: number, from: number, to: number, volume: number): Sound {
  return {
    length: seconds,
    render(rate) {
      const samples = new Float32Array(Math.ceil(seconds * rate));
      let [low, band, seed] = [0, 0, 1];
      for (let i = 0; i < samples.length; i++) {
        const t = i / samples.length;
        seed = (Math.imul(seed, 1664525) + 1013904223) | 0;
        const edge = 2 * Math.sin((Math.PI * from * (to / from) ** t) / rate);
        low += edge * band;
        band += edge * (seed / 2147483648 - low - 0.9 * band);
        samples[i] = band * Math.sin(Math.PI * t) ** 2;
      }
      return finish(samples, volume);
    },
  };
}

/** Sounds that begin together, or one after the other. */
const together = (...parts: [sound: Sound, after: number, volume: number][]): Sound => ({
  length: Math.max(...parts.map(([sound, after]) => sound.length + after)),
  render(rate) {
    const made = parts.map(([sound, after, volume]) => ({
      samples: sound.render(rate),
      at: Math.round(after * rate),
      volume,
    }));
    const all = new Float32Array(Math.max(...made.map(({ samples, at }) => samples.length + at)));
    for (const { samples, at, volume } of made) mix(all, samples, at, volume);
    return finish(all);
  },
});

/** Notes in quick succession, sixteen a second at most. */
const run = (instrument: 'bell' | 'musicBox' | 'pluck', notes: string, tempo: number, room = 0.2) =>
  play({ tempo, room, voices: [{ instrument, notes, grid: 4, volume: 0.6 }] });

export default {
  /** A button. */
  click_ty: run('pluck', 'E6', 240, 0),
  /** A window opens, a popup closes. */
  open_ty: together([swish(0.28, 500, 3200, 0.5), 0, 0.5], [run('musicBox', 'G5 C6', 200), 0.04, 0.6]),
  close_ty: together([swish(0.22, 2600, 500, 0.5), 0, 0.5], [run('musicBox', 'C6 G5', 220), 0, 0.4]),
  /** A reward. */
  get_award: together(
    [run('bell', 'C6 E6 G6 C7', 150, 0.4), 0, 0.8],
    [run('musicBox', 'G5+C6 . . E6+G6', 150, 0.4), 0.1, 0.6],
  ),
  /** Coins fall into the purse. */
  coins: run('musicBox', 'E7 G7 C7 G7', 300, 0.2),
  /** The needle of the sewing machine runs. */
  sewing: run('pluck', 'G3 C4 G3 C4 G3 C4 G3 C4 G3 C4 G3 C4 G3 C4', 240, 0),
  /** Another garment is put on. */
  change_clothes: together([swish(0.36, 700, 5200, 0.6), 0, 0.8], [run('musicBox', 'E6 A6', 190, 0.3), 0.2, 0.45]),
} satisfies Sounds;
