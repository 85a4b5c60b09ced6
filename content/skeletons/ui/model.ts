/*
 * Draws the dressed heroine as a few large pictures instead of one for each slot. Slots are
 * gathered into parts by the bone that carries them in the idle animation; each part then gives
 * one slot, its displays and its sprites, matched by the index in the parts list. The eyes keep
 * three pictures, and the blink switches between them. The idle bone movement is taken over
 * unchanged.
 */
import type { SlotTimeline } from '#engine/skeleton/format';
import { SUITS } from '../../art/heroine/closet/index.ts';
import { DEFAULTS } from '../../art/heroine/defaults.ts';
import { ANIMATIONS, EYES } from '../../art/heroine/motion.ts';
import { bodyLayers, drawing, placed } from '../../art/heroine/outfit.ts';
import { boneAt, FRAME_RATE, onStage, rounded, UNIT } from '../../art/heroine/skeleton.ts';
import { BONES, type BodySlot, type Bone, type Layers, SLOTS, type Slot } from '../../art/heroine/slots.ts';
import { stillLayers } from '../../art/heroine/wearing.ts';
import type { Drawing, Skeleton } from '../../types.ts';

/**
 * The heroine on the login screen, in the clothes in which her story begins. She moves as she does everywhere, but what
 * moves together is one picture: so she is there at once. Her legs stay behind the buttons.
 */
const SUIT = 10052;
const [WIDTH, HEIGHT] = [720, 800];
/** She is closer than elsewhere, her face above all. */
const SCALE = { face: 1.5, rest: 1.1 };

const { pieces } = SUITS.find(suit => suit.id === SUIT)!;
/**
 * The defaults must come first, as the eyes take their shadow from worn[0]. Later pieces are drawn
 * over earlier ones within a slot.
 */
const worn: Layers[] = [DEFAULTS[80000], ...[pieces.hair, pieces.top, pieces.bottom].map(p => stillLayers(p!.look()))];
const idle = ANIMATIONS.find(animation => animation.name === 'idle')!;
const moving = new Set(idle.bone!.map(({ name }) => name));

/** The bone that a slot really follows. */
function carrier(bone: Bone): Bone {
  const { parent } = BONES[bone] as { parent?: Bone };
  // Climbs until a bone has a timeline in idle or has no parent. If only the chest moved, a hand
  // would climb by way of its arm to the chest.
  return moving.has(bone) || !parent ? bone : carrier(parent);
}

interface Part {
  bone: Bone;
  isFace: boolean;
  layers: string[];
  draw: (() => string)[];
}

/** What lies next to each other on one bone. Her eyes are apart, since they blink. */
function partsOf(): Part[] {
  const own: Partial<Record<Slot | BodySlot, () => string>> = bodyLayers();
  const parts: Part[] = [];
  for (const { name, bone } of SLOTS) {
    // The shadow for the eyes is left out here because it is drawn with the open eyes below.
    if (/^makeup-(eyes|lips)/.test(name) && name !== 'makeup-lips-idle') continue;
    if (/^(thigh|calf|foot)/.test(bone)) continue;
    const layers = [own[name], ...worn.map(piece => piece[name as Slot])].filter(draw => draw !== undefined);
    if (!layers.length) continue;
    // The face is judged by the slot's own bone, since the carrier may be another one.
    const part = { bone: carrier(bone), isFace: bone === 'head', layers: [name], draw: layers.map(draw => () => placed(name, draw)) }; // biome-ignore format: a table
    const last = parts.at(-1);
    // Only the last part is looked at, so the drawing order of SLOTS survives: carriers A, B, A
    // give three parts, not two. Nothing joins the eyes, before or after.
    if (last?.bone === part.bone && name !== 'eyes' && !last.layers.includes('eyes')) {
      last.layers.push(name);
      last.draw.push(...part.draw);
    } else parts.push(part);
  }
  return parts;
}

const parts = partsOf();
const LIDS = ['open', 'half', 'shut'] as const;
const eyes = (lids: (typeof LIDS)[number]) => {
  const shadow = worn[0]!['makeup-eyes-idle'];
  // The shadow goes with open lids only.
  return [
    () => placed('eyes', bodyLayers({ lids }).eyes),
    ...(lids === 'open' && shadow ? [() => placed('makeup-eyes-idle', shadow)] : []),
  ];
};
const picture = (draw: (() => string)[], scale: number) => (): Drawing => ({
  ...drawing(WIDTH, HEIGHT, () => draw.map(markup => markup()).join('')),
  scale,
});
const isEyes = (part: Part) => part.layers.includes('eyes');
const scaleOf = (part: Part) => (part.isFace ? SCALE.face : SCALE.rest);
const [cx, cy] = onStage([WIDTH / 2, HEIGHT / 2]);

/**
 * Display numbers of idle point into EYES, but here there are only three pictures: a frame whose
 * entry has half-shut lids becomes 1, whatever its mood.
 */
const blink: SlotTimeline = {
  name: 'eyes',
  displayFrame: idle
    .slot!.find(({ name }) => name === 'eyes')!
    .displayFrame!.map(({ duration, value }) => ({
      duration,
      value: LIDS.indexOf(EYES[value!]!.lids),
    })),
};

const model: Skeleton = {
  data: {
    name: 'model',
    frameRate: FRAME_RATE,
    armature: [
      {
        name: 'model',
        bone: Object.entries(BONES).map(([name, bone]) => {
          const [x, y] = boneAt(name as Bone);
          if (!('parent' in bone)) return { name };
          const [px, py] = boneAt(bone.parent);
          return { name, parent: bone.parent, transform: { x: rounded(x - px), y: rounded(y - py) } };
        }),
        slot: parts.map((part, i) => ({ name: isEyes(part) ? 'eyes' : `part${i}`, parent: part.bone })),
        skin: [
          {
            slot: parts.map((part, i) => {
              const [x, y] = boneAt(part.bone);
              const k = rounded((UNIT / scaleOf(part)) * 1e4) / 1e4;
              // Every picture has the full canvas, so its middle must land on the same point
              // whichever bone carries it. With the middle at y -60 and the bone at y -100, the
              // offset is 40. Dividing by the scale of the drawing makes up for its larger size.
              const transform = { x: rounded(cx - x), y: rounded(cy - y), scX: k, scY: k };
              // These names must keep the order of LIDS, because the blink chooses by index.
              const names = isEyes(part) ? LIDS.map(lids => `eyes-${lids}`) : [`part${i}`];
              return {
                name: isEyes(part) ? 'eyes' : `part${i}`,
                display: names.map(name => ({ name, transform })),
              };
            }),
          },
        ],
        animation: [{ name: 'effect', duration: idle.duration, bone: idle.bone, slot: [blink] }],
      },
    ],
  },
  sprites: Object.fromEntries(
    parts.flatMap((part, i): [string, () => Drawing][] =>
      isEyes(part)
        ? LIDS.map(lids => [`eyes-${lids}`, picture(eyes(lids), SCALE.face)])
        : [[`part${i}`, picture(part.draw, scaleOf(part))]],
    ),
  ),
};
export default [model];
