import { figure } from '../art/sound/harmony.ts';
import { play } from '../art/sound/score.ts';
import type { Sounds } from '../types.ts';

/** Eighths, eight to the bar, unless the piece says otherwise. */
export default {
  /** Login, home and city: a spring morning in the boutique. */
  bg_main: play({
    tempo: 88,
    voices: [
      {
        instrument: 'musicBox',
        grid: 2,
        volume: 0.5,
        notes: `
          G5 . . E5 G5 . C6 . | B5 . . A5 G5 . . . | A5 . . G5 E5 . A5 . | G5 . . . . . E5 G5 |
          A5 . . C6 A5 . F5 . | G5 . . E5 . . C5 . | D5 . E5 . F5 . A5 . | G5 . . . . . . . |
          C6 . . B5 A5 . E5 . | A5 . . . F5 . A5 . | G5 . . E5 G5 . C6 . | D6 . . . B5 . . . |
          C6 . . A5 F5 . A5 . | B5 . . G5 E5 . G5 . | A5 . G5 . F5 . D5 . | G5 . . . . . D5 E5 |
          G5 . . E5 G5 . C6 . | B5 . . A5 G5 . . . | A5 . . G5 E5 . A5 . | G5 . . . . . E5 G5 |
          A5 . . C6 A5 . F5 . | B5 . A5 . G5 . D5 . | E5 . . . G5 . . . | C6 . . . . . . . `,
      },
      {
        instrument: 'piano',
        grid: 2,
        volume: 0.42,
        notes: figure('C G/B Am Em F C/E Dm7 G | Am F C G F Em Dm G | C G/B Am Em F G C C', '0 2 3 4 5 4 3 2'),
      },
      {
        instrument: 'strings',
        grid: 2,
        volume: 0.13,
        notes: `${'- '.repeat(64)} ${figure('Am F C G F Em Dm G | C G/B Am Em F G C C', '2+3+4 . . . . . . .')}`,
      },
    ],
  }),

  /** Drawing wishes: stars go up, one after the other. */
  bg_wish: play({
    tempo: 100,
    room: 0.4,
    voices: [
      {
        instrument: 'bell',
        grid: 2,
        volume: 0.3,
        notes: `
          A5 . . . E6 . C#6 . | B5 . . . . . . . | A5 . . . E6 . F#6 . | E6 . . . . . . . |
          D6 . . C#6 B5 . A5 . | C#6 . . . A5 . . . | B5 . . . E5 . G#5 . | A5 . . . . . . . |
          F#5 . . . A5 . D6 . | E6 . . . . . C#6 . | B5 . . . D6 . F#6 . | E6 . . . . . . . |
          F#6 . . E6 D6 . A5 . | E6 . . . C#6 . A5 . | G#5 . . . B5 . E6 . | A5 . . . . . . . `,
      },
      {
        instrument: 'musicBox',
        grid: 4,
        volume: 0.34,
        notes: figure('A E F#m C#m D A E A | D A Bm E D A E A', '2 3 4 5 6 5 4 3 2 3 4 5 6 7 6 5'),
      },
      {
        instrument: 'strings',
        grid: 2,
        volume: 0.14,
        notes: figure('A E F#m C#m D A E A | D A Bm E D A E A', '0+2+3 . . . . . . .'),
      },
    ],
  }),

  /** Unwrapping presents, on tiptoe. */
  bg_gift: play({
    tempo: 126,
    room: 0.12,
    voices: [
      {
        instrument: 'pluck',
        grid: 2,
        volume: 0.7,
        notes: `
          D5 - F#5 - A5 - F#5 - | G5 - D5 - B4 - - - | D5 - F#5 - A5 - D6 - | C#6 - A5 - E5 - - - |
          B5 - B5 A5 G5 - D5 - | A5 - A5 G5 F#5 - D5 - | E5 F#5 G5 - E5 - C#5 - | D5 - A5 - D6 - - - |
          F#5 - - F#5 A5 - F#5 - | E5 - - E5 G5 - B5 - | A5 - - A5 C#6 - E6 - | D6 - A5 - F#5 - - - |
          B5 - B5 A5 G5 - D5 - | A5 - A5 G5 F#5 - D5 - | E5 F#5 G5 - E5 - C#5 - | D5 - A5 - D6 - - - `,
      },
      {
        instrument: 'bass',
        grid: 2,
        volume: 0.5,
        notes: figure('D G D A G D A D | D Em A D G D A D', '0 - - - 0 - - -'),
      },
      {
        instrument: 'pluck',
        grid: 2,
        volume: 0.3,
        notes: figure('D G D A G D A D | D Em A D G D A D', '- - 2+3+4 - - - 2+3+4 -'),
      },
    ],
  }),

  /** Stories: quiet, and a little wistful. */
  bg_story: play({
    tempo: 72,
    room: 0.4,
    voices: [
      {
        instrument: 'piano',
        grid: 2,
        volume: 0.5,
        notes: `
          E5 . . . C5 . E5 . | D5 . . . . . B4 . | C5 . . . A4 . C5 . | B4 . . . . . . . |
          A4 . . B4 C5 . E5 . | G5 . . . E5 . . . | F5 . . E5 D5 . C5 . | B4 . . . . . . . |
          E5 . . . C5 . E5 . | G5 . . . . . D5 . | E5 . . . C5 . A4 . | C5 . . . B4 . . . |
          A4 . . C5 F5 . E5 . | D5 . . . B4 . D5 . | C5 . . . . . . . | . . . . - - - - `,
      },
      {
        instrument: 'piano',
        grid: 2,
        volume: 0.3,
        notes: figure('Am G F Em F C Dm E | Am G F C F G Am Am', '0 2 3 4 . 3 2 .'),
      },
      {
        instrument: 'strings',
        grid: 2,
        volume: 0.13,
        notes: figure('Am G F Em F C Dm E | Am G F C F G Am Am', '2+3 . . . . . . .'),
      },
    ],
  }),

  /** Contests: down the runway. */
  bg_battle: play({
    tempo: 118,
    room: 0.15,
    voices: [
      {
        instrument: 'bell',
        grid: 2,
        volume: 0.26,
        notes: `
          E5 . G5 . B5 . . A5 | . F#5 . . D5 . . . | C5 . E5 . G5 . . A5 | . B5 . . . . . . |
          E5 . G5 . B5 . . D6 | . A5 . . F#5 . . . | G5 . . E5 G5 . E5 . | F#5 . . . D#5 . . . |
          C6 . . B5 G5 . E5 . | D6 . . A5 F#5 . A5 . | B5 . . D6 B5 . G5 . | E5 . . . G5 . B5 . |
          C6 . . B5 G5 . E5 . | D6 . . C6 A5 . F#5 . | E5 . . . B5 . . . | E6 . . . . . . . `,
      },
      {
        instrument: 'bass',
        grid: 2,
        volume: 0.62,
        notes: figure('Em D C G Em D C B | C D G Em C D Em Em', '0 - 0 0 - 0 0 -'),
      },
      {
        instrument: 'pluck',
        grid: 4,
        volume: 0.3,
        notes: figure('Em D C G Em D C B | C D G Em C D Em Em', '2 3 4 5 3 4 5 6 2 3 4 5 3 4 5 6'),
      },
      {
        instrument: 'piano',
        grid: 2,
        volume: 0.26,
        notes: figure('Em D C G Em D C B | C D G Em C D Em Em', '2+3+4 . - 2+3+4 . - 2+3+4 .'),
      },
    ],
  }),

  /** Bonds: a slow waltz, six eighths to the bar. */
  bg_bond: play({
    tempo: 92,
    room: 0.35,
    voices: [
      {
        instrument: 'piano',
        grid: 2,
        volume: 0.46,
        notes: `
          A5 . . . F5 . | G5 . . . C5 . | D5 . . . F5 . | C5 . . . . . |
          D5 . F5 . A5 . | C6 . . . A5 . | G5 . . F5 G5 . | C5 . . . . . |
          A5 . . . F5 . | G5 . . . E5 . | F5 . . . D5 . | C5 . . . E5 . |
          A#5 . . A5 G5 . | A5 . . . F5 . | G5 . . . E5 . | F5 . . . . . `,
      },
      {
        instrument: 'piano',
        grid: 2,
        volume: 0.26,
        notes: figure('F C/E Dm Am Bb F C C | F C/E Dm Am Bb F C F', '0 . 2+3 . 2+3 .'),
      },
      {
        instrument: 'strings',
        grid: 2,
        volume: 0.12,
        notes: figure('F C/E Dm Am Bb F C C | F C/E Dm Am Bb F C F', '2+3+4 . . . . .'),
      },
    ],
  }),
} satisfies Sounds;
