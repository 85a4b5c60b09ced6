/*
 * Builds one skeleton whose slots hold the figure's own pictures and a blank for what she may
 * wear. Displays and sprites both take their picture names from picturesOf, so that each own
 * display finds a sprite of the same name. Bones, slots and animations come from the shared
 * tables.
 */
import type { DisplayData, SlotData } from '#engine/skeleton/format';
import { MOODS } from '../../art/heroine/face.ts';
import { ANIMATIONS, EYES, MOUTHS } from '../../art/heroine/motion.ts';
import { bodyLayers } from '../../art/heroine/outfit.ts';
import { BLANK, boneAt, FRAME_RATE, placeOf, rounded, sprite } from '../../art/heroine/skeleton.ts';
import { BONES, type BodySlot, type Bone, SLOTS } from '../../art/heroine/slots.ts';
import type { Skeleton } from '../../types.ts';

/** The heroine herself: her skin and her moods. Everything that a garment can fill waits empty. */
const own = bodyLayers();
/**
 * The order of the keys becomes the order of the displays, and an animation picks a display by its
 * index. So the eyes must stay in the order of EYES, and two entries with the same mood and lids
 * would fall together and shift those behind them.
 */
const FACES: Partial<Record<BodySlot, Record<string, () => string>>> = {
  eyes: Object.fromEntries(EYES.map(e => [`eyes-${e.mood}-${e.lids}`, bodyLayers(e).eyes])),
  mouth: Object.fromEntries(MOUTHS.map(m => [`mouth-${m.mood}${m.talking ? '_say' : ''}`, bodyLayers(m).mouth])),
  brows: Object.fromEntries(MOODS.map(mood => [`brows-${mood}`, bodyLayers({ mood }).brows])),
  blush: Object.fromEntries(MOODS.map(mood => [`blush-${mood}`, bodyLayers({ mood }).blush])),
};
const picturesOf = (slot: BodySlot) => FACES[slot] ?? { [slot]: own[slot] };

const displays = SLOTS.map(({ name, bone, own: isOwn }): { name: string; display: DisplayData[] } => ({
  name,
  display: isOwn
    ? Object.keys(picturesOf(name as BodySlot)).map(picture => ({
        name: picture,
        transform: placeOf(name, boneAt(bone)),
      }))
    : [{ name: 'blank' }],
}));

const body: Skeleton = {
  data: {
    name: 'body',
    frameRate: FRAME_RATE,
    armature: [
      {
        name: 'body',
        bone: Object.entries(BONES).map(([name, bone]) => {
          const [x, y] = boneAt(name as Bone);
          if (!('parent' in bone)) return { name };
          const [px, py] = boneAt(bone.parent);
          // boneAt counts from one common origin, but a transform counts from the parent: a bone
          // at (14, -80) under a parent at (10, -50) gets (4, -30).
          return { name, parent: bone.parent, transform: { x: rounded(x - px), y: rounded(y - py) } };
        }),
        slot: SLOTS.map(({ name, bone }): SlotData => ({ name, parent: bone })),
        skin: [{ slot: displays }],
        animation: ANIMATIONS,
      },
    ],
  },
  sprites: {
    blank: BLANK,
    ...Object.fromEntries(
      SLOTS.filter(slot => slot.own).flatMap(({ name }) =>
        Object.entries(picturesOf(name as BodySlot)).map(([picture, draw]) => [picture, sprite(name, draw)]),
      ),
    ),
  },
};
export default [body];
