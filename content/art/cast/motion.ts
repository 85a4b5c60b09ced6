/** How people breathe, blink and speak. The joints allow little: who holds a tie or a strap moves the arm by half a degree. */
import type { AnimationData, SlotTimeline } from '#engine/skeleton/format';
import { MOODS, type Mood } from '../heroine/face.ts';
import { BLINKS, beats, LOOP, type Motion, type Sway, swing, WORDS, whole } from '../heroine/motion.ts';
import { PEOPLE, type PersonName } from './people/index.ts';

export type Joint = 'body' | 'armL' | 'armR' | 'head';
type Posture = Partial<Record<Joint, Motion>>;

/** Arms that hold nothing fast, in degrees. */
const FREE_ARMS: Partial<Record<PersonName, Partial<Record<'armL' | 'armR', number>>>> = {
  shopGirl: { armL: 1.8 },
  designer: { armR: 0.9 },
  rival: { armL: 1 },
};

/**
 * The head's part serves only the idle mood: `animations` puts `HEADS[mood]` in its place, whole
 * and not merged, and adds the arms, so the body alone moves the same way in every mood from here.
 */
const BREATH: Posture = {
  body: { turn: { by: 0.2 }, grow: { by: 0.002, rest: 1.002, late: 0.1 } },
  head: { turn: { by: 0.6, late: 0.12 }, y: { by: 0.3, late: 0.1 } },
};
const HEADS: Record<Mood, Motion> = {
  idle: BREATH.head!,
  happy: { turn: { by: 0.9, rest: 1.2, late: 0.05, times: 2 }, y: { by: 0.5, rest: -0.4, times: 2 } },
  beishang: { turn: { by: 0.4, rest: 2, late: 0.1 }, y: { by: 0.2, rest: 1.6 } },
  fennu: { turn: { by: 0.4, rest: -1.6, times: 2 }, y: { by: 0.3, rest: -0.2 } },
  haixuan: { turn: { by: 0.5, rest: -2.2, late: 0.1 }, y: { by: 0.2, rest: 0.8 } },
};

/** The pictures of each slot, by their order. */
export const EYES = MOODS.flatMap(mood => (['open', 'half', 'shut'] as const).map(lids => ({ mood, lids })));
/**
 * The still mouth comes before the talking one, so mood i has its mouths at 2i and 2i + 1.
 * `skeleton` makes its display lists from these same arrays, which is why an index found here is a
 * valid frame value there.
 */
export const MOUTHS = MOODS.flatMap(mood => [false, true].map(talking => ({ mood, talking })));

/** Each mood, still and talking. Two who stand side by side neither breathe nor blink together. */
export function animations(name: PersonName): AnimationData[] {
  const number = Object.keys(PEOPLE).indexOf(name);
  // Delays every sway by the person's place in `PEOPLE`, and makes copies because `BREATH` and
  // `HEADS` are shared by everyone. The same amount is added to each, so the lag between joints
  // stays: for the third person, 2 * 0.13 turns a delay of 0.1 into 0.36 and a missing one into
  // 0.26.
  const own = (motion: Motion): Motion =>
    Object.fromEntries(
      Object.entries(motion as Record<string, Sway>).map(([way, sway]) => [
        way,
        { ...sway, late: (sway.late ?? 0) + number * 0.13 },
      ]),
    );
  const arm = (side: 'armL' | 'armR'): Motion => ({ turn: { by: FREE_ARMS[name]?.[side] ?? 0.35, late: 0.18 } });
  // Frame 0 stays at 0 so that the list still begins with the loop; later frames come 4 earlier
  // for each place in `PEOPLE`. For the third person, frame 40 would become 32. The first frame
  // after 0 must therefore be greater than the largest shift.
  const blinks = BLINKS.map(([frame, lids]) => [frame && frame - number * 4, lids] as const);

  const face = (mood: Mood, talking: boolean): SlotTimeline[] => {
    const mouth = (open: boolean) => MOUTHS.findIndex(m => m.mood === mood && m.talking === open);
    return [
      {
        name: 'eyes',
        displayFrame: beats(blinks, lids => ({ value: EYES.findIndex(e => e.mood === mood && e.lids === lids) })),
      },
      {
        name: 'mouth',
        displayFrame: talking ? beats(WORDS, open => ({ value: mouth(open) })) : whole({ value: mouth(false) }),
      },
      ...['brows', 'blush'].map(slot => ({ name: slot, displayFrame: whole({ value: MOODS.indexOf(mood) }) })),
    ];
  };
  // The names must equal the values of `ActionStateConst`, which the skeleton test compares. In
  // the bone list `head` has to come after the spread of `BREATH`, or every mood would nod like
  // idle.
  return MOODS.flatMap(mood =>
    [false, true].map(talking => ({
      name: talking ? `${mood}_say` : mood,
      duration: LOOP,
      bone: Object.entries({ ...BREATH, armL: arm('armL'), armR: arm('armR'), head: HEADS[mood] }).map(
        ([joint, motion]) => swing(joint, own(motion)),
      ),
      slot: face(mood, talking),
    })),
  );
}
