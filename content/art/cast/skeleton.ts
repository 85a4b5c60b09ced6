/** The people as skeletons: README.md tells how they stand and what they play. */
import type { DisplayData } from '#engine/skeleton/format';
import type { Drawing, Skeleton } from '../../types.ts';
import { MOODS } from '../heroine/face.ts';
import { type Bearing, drawing } from '../heroine/outfit.ts';
import { group } from '../heroine/paint.ts';
import { FRAME_RATE, rounded } from '../heroine/skeleton.ts';
import { animations, EYES, type Joint, MOUTHS } from './motion.ts';
import { PEOPLE, type PersonName } from './people/index.ts';
import { layers, pivots, standing } from './person.ts';

/**
 * Their measure beside the heroine's: where she stands with her soles on a point, enlarged until her face is as large as
 * theirs, that point is the height ORIGIN of their common frame.
 */
const UNIT = 0.5446;
const ORIGIN = 1982;
const CROWN = 90;

type Layer = keyof ReturnType<typeof layers>;
/** Back to front, with what carries each layer. */
const SLOTS = {
  hairBack: 'head',
  legs: 'ground',
  body: 'body',
  armL: 'armL',
  armR: 'armR',
  head: 'head',
  blush: 'head',
  eyes: 'head',
  mouth: 'head',
  glasses: 'head',
  hair: 'head',
  brows: 'head',
} satisfies Record<Layer, Joint | 'ground'>;

/** What changes with the mood, with a name for each picture. */
const FACES: Partial<Record<Layer, [picture: string, bearing: Bearing][]>> = {
  blush: MOODS.map(mood => [`blush-${mood}`, { mood }]),
  eyes: EYES.map(eyes => [`eyes-${eyes.mood}-${eyes.lids}`, eyes]),
  mouth: MOUTHS.map(mouth => [`mouth-${mouth.mood}${mouth.talking ? '_say' : ''}`, mouth]),
  brows: MOODS.map(mood => [`brows-${mood}`, { mood }]),
};

/** The part of the figure's frame that a picture shows, and its pixels for a unit: faces are looked at most. */
const FIGURE = { x: 0, y: 0, width: 720, height: 1760, scale: 1.25 };
const HEAD = { x: 110, y: 0, width: 520, height: 900, scale: 1.5 };
const FEATURES = { x: 230, y: 150, width: 260, height: 300, scale: 1.75 };
const windowOf = (layer: Layer) => (FACES[layer] ? FEATURES : SLOTS[layer] === 'head' ? HEAD : FIGURE);

export function skeleton(name: PersonName): Skeleton {
  const who = PEOPLE[name];
  const { scale, lower } = standing(who);
  const onStage = ([x, y]: readonly [number, number]) => ({
    x: rounded((x - 360) * scale * UNIT),
    y: rounded((y * scale + lower - ORIGIN) * UNIT),
  });
  const joints = { ground: { x: 0, y: 0 }, ...mapValues(pivots(who), onStage) };
  const pictures = (layer: Layer): [string, Bearing][] => FACES[layer] ?? [[layer, {}]];
  const missing = { glasses: !who.face.glasses, hairBack: !who.hair.back && !who.hair.tail };
  const used = (Object.keys(SLOTS) as Layer[]).filter(layer => !missing[layer as keyof typeof missing]);

  const display = (layer: Layer): DisplayData[] => {
    const { x, y, width, height, scale: pixels } = windowOf(layer);
    const middle = onStage([x + width / 2, y + height / 2]);
    const joint = joints[SLOTS[layer]];
    const size = rounded(((scale * UNIT) / pixels) * 1e4) / 1e4;
    const transform = { x: rounded(middle.x - joint.x), y: rounded(middle.y - joint.y), scX: size, scY: size };
    return pictures(layer).map(([picture]) => ({ name: picture, transform }));
  };
  const carried = (joint: Joint) => ({
    x: rounded(joints[joint].x - joints.body.x),
    y: rounded(joints[joint].y - joints.body.y),
  });

  return {
    data: {
      name,
      frameRate: FRAME_RATE,
      armature: [
        {
          name,
          bone: [
            { name: 'ground' },
            { name: 'body', parent: 'ground', transform: joints.body },
            ...(['armL', 'armR', 'head'] as const).map(joint => ({
              name: joint,
              parent: 'body',
              transform: carried(joint),
            })),
          ],
          slot: used.map(layer => ({ name: layer, parent: SLOTS[layer] })),
          skin: [{ slot: used.map(layer => ({ name: layer, display: display(layer) })) }],
          animation: animations(name),
        },
      ],
    },
    sprites: Object.fromEntries(
      used.flatMap(layer =>
        pictures(layer).map(([picture, bearing]) => [
          picture,
          () => sprite(layer, () => layers(who, bearing)[layer]()),
        ]),
      ),
    ),
  };
}

/** How high a man's crown lies above his origin. */
export function crown(name: PersonName): number {
  const { scale, lower } = standing(PEOPLE[name]);
  return (ORIGIN - CROWN * scale - lower) * UNIT;
}

function sprite(layer: Layer, draw: () => string): Drawing {
  const { x, y, width, height, scale } = windowOf(layer);
  return { ...drawing(width, height, () => group(`translate(${-x} ${-y})`, draw())), scale };
}

const mapValues = <K extends string, A, B>(record: Record<K, A>, change: (value: A) => B) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value as A)])) as Record<K, B>;
