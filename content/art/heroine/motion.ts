/** How she moves: one breath a loop, everything that hangs follows a little later; moods shift the posture. */
import type { AnimationData, BoneTimeline, SlotTimeline } from '#engine/skeleton/format';
import { MOODS, type Mood } from './face.ts';
import type { Bone } from './slots.ts';

/** Frames of a loop, the same for all moods: effects that follow her count on it. */
export const LOOP = 80;

export interface Sway {
  /** Degrees or pixels to both sides, how late in the loop, and where the middle lies. */
  by: number;
  late?: number;
  rest?: number;
  /** Swings in a loop. */
  times?: number;
}
export interface Motion {
  turn?: Sway;
  x?: Sway;
  y?: Sway;
  /** Width and height, around 1. */
  wide?: Sway;
  grow?: Sway;
}
type Posture = Partial<Record<Bone, Motion>>;

const BREATH: Posture = {
  torso: { turn: { by: 0.3 }, grow: { by: 0.003, rest: 1.003, late: 0.1 } },
  upperR: { turn: { by: 0.35, late: 0.15 } },
  upperL: { turn: { by: 0.5, late: 0.18 } },
  bag: { turn: { by: 1.6, late: 0.34 } },
  head: { turn: { by: 0.7, late: 0.12 }, y: { by: 0.4, late: 0.1 } },
  hair: { turn: { by: 0.6, late: 0.3 } },
  locks: { turn: { by: 0.75, late: 0.34 } },
  skirt: { turn: { by: 0.55, late: 0.28 } },
};
const MOOD: Record<Mood, Posture> = {
  idle: {},
  happy: {
    torso: { turn: { by: 0.5, times: 2 }, grow: { by: 0.004, rest: 1.005, times: 2 } },
    head: { turn: { by: 1.2, rest: 1.6, late: 0.05, times: 2 }, y: { by: 0.8, rest: -0.6, times: 2 } },
    upperL: { turn: { by: 0.9, rest: -1.2, late: 0.1, times: 2 } },
    skirt: { turn: { by: 0.9, late: 0.2, times: 2 } },
  },
  beishang: {
    head: { turn: { by: 0.4, rest: 2.6, late: 0.1 }, y: { by: 0.3, rest: 2.2 } },
    torso: { turn: { by: 0.2, rest: 0.4 }, grow: { by: 0.002, rest: 0.996 } },
  },
  fennu: {
    head: { turn: { by: 0.5, rest: -2.2, times: 2 }, y: { by: 0.4, rest: -0.4 } },
    torso: { turn: { by: 0.25, rest: -0.3 }, grow: { by: 0.004, rest: 1.006, times: 2 } },
  },
  haixuan: {
    head: { turn: { by: 0.6, rest: -3, late: 0.1 }, y: { by: 0.3, rest: 1.2 } },
    torso: { turn: { by: 0.6, rest: 0.5 }, grow: { by: 0.002, rest: 1 } },
    skirt: { turn: { by: 1, late: 0.2 } },
  },
};

/** Short straight ways make a swing look like a curve. */
const STEP = 4;
const round = (n: number) => Math.round(n * 1e4) / 1e4;
function keys<F>(make: (at: (sway: Sway | undefined, rest?: number) => number) => F) {
  return Array.from({ length: LOOP / STEP + 1 }, (_, i) => {
    const way = (i * STEP) / LOOP;
    const at = (sway: Sway | undefined, rest = 0) =>
      sway
        ? round((sway.rest ?? rest) + sway.by * Math.sin(2 * Math.PI * (way - (sway.late ?? 0)) * (sway.times ?? 1)))
        : rest;
    return { duration: way < 1 ? STEP : 0, tweenEasing: 0, ...make(at) };
  });
}
/** A bone's own swing, over and over. */
export const swing = (name: string, { turn, x, y, wide, grow }: Motion): BoneTimeline => ({
  name,
  ...(turn && { rotateFrame: keys(at => ({ rotate: at(turn) })) }),
  ...((x || y) && { translateFrame: keys(at => ({ x: at(x), y: at(y) })) }),
  ...((wide || grow) && { scaleFrame: keys(at => ({ x: at(wide, 1), y: at(grow, 1) })) }),
});
const bones = (mood: Mood) => Object.entries({ ...BREATH, ...MOOD[mood] }).map(([name, motion]) => swing(name, motion));

// ---- her face ----

/** The pictures of the body's own face slots, in the order of their displays. */
export const EYES = MOODS.flatMap(mood => (['open', 'half', 'shut'] as const).map(lids => ({ mood, lids })));
export const MOUTHS = MOODS.flatMap(mood => [false, true].map(talking => ({ mood, talking })));
const eyesOf = (mood: Mood, lids: 'open' | 'half' | 'shut') => EYES.findIndex(e => e.mood === mood && e.lids === lids);
const mouthOf = (mood: Mood, talking: boolean) => MOUTHS.findIndex(m => m.mood === mood && m.talking === talking);

/** [from frame, state]: a short double blink and a single one; a word is two to four movements of the mouth. */
export type Beats<T> = readonly (readonly [number, T])[];
export const BLINKS: Beats<'open' | 'half' | 'shut'> = [
  [0, 'open'],
  [34, 'half'],
  [35, 'shut'],
  [37, 'half'],
  [38, 'open'],
  [72, 'half'],
  [73, 'shut'],
  [75, 'half'],
  [76, 'open'],
];
export const WORDS: Beats<boolean> = [0, 5, 8, 13, 16, 20, 27, 32, 35, 41, 44, 48, 56, 61, 64, 69, 72, 76].map(
  (frame, i) => [frame, i % 2 === 0] as const,
);
export const beats = <T, F>(list: Beats<T>, make: (state: T) => F) =>
  list.map(([from, state], i) => ({ duration: (list[i + 1]?.[0] ?? LOOP) - from, ...make(state) }));
export const whole = <F>(frame: F) => [{ duration: LOOP, ...frame }];
const alpha = (isSeen: boolean) => ({ value: { aM: isSeen ? 100 : 0 } });

/** Make-up lies over her own eyes and mouth in one slot a mood: those of other moods are clear. */
function face(mood: Mood, talking: boolean): SlotTimeline[] {
  const over = MOODS.flatMap((other): SlotTimeline[] => {
    const isThis = other === mood;
    const lips = (open: boolean) =>
      isThis && talking ? beats(WORDS, state => alpha(state === open)) : whole(alpha(isThis && !open));
    return [
      {
        name: `makeup-eyes-${other}`,
        colorFrame: isThis ? beats(BLINKS, state => alpha(state === 'open')) : whole(alpha(false)),
      },
      { name: `makeup-lips-${other}`, colorFrame: lips(false) },
      { name: `makeup-lips-${other}_say`, colorFrame: lips(true) },
    ];
  });
  return [
    { name: 'eyes', displayFrame: beats(BLINKS, state => ({ value: eyesOf(mood, state) })) },
    {
      name: 'mouth',
      displayFrame: talking
        ? beats(WORDS, state => ({ value: mouthOf(mood, state) }))
        : whole({ value: mouthOf(mood, false) }),
    },
    { name: 'brows', displayFrame: whole({ value: MOODS.indexOf(mood) }) },
    { name: 'blush', displayFrame: whole({ value: MOODS.indexOf(mood) }) },
    ...over,
  ];
}

/** Each mood, still and talking. */
export const ANIMATIONS: AnimationData[] = MOODS.flatMap(mood =>
  [false, true].map(talking => ({
    name: talking ? `${mood}_say` : mood,
    duration: LOOP,
    bone: bones(mood),
    slot: face(mood, talking),
  })),
);
