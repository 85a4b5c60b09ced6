/**
 * Fixes where each bone stands in the straight drawing and which bone carries each slot. The
 * points are absolute, not measured from the parent; the skeletons subtract the ground point and
 * scale the rest to get stage positions, so moving a point here moves the pictures hung on it. The
 * slot lists below are the one source for both the types Slot and BodySlot and the ordered list
 * SLOTS, which runs from what lies behind her to what lies in front. Worn pieces take their slots
 * from it in that order, and lookups by name go through a map built from it.
 */
export const BONES = {
  ground: { at: [361, 1206] },
  hip: { at: [352, 622], parent: 'ground' },
  thighR: { at: [326, 660], parent: 'hip' },
  thighL: { at: [386, 664], parent: 'hip' },
  calfR: { at: [326, 904], parent: 'thighR' },
  calfL: { at: [380, 914], parent: 'thighL' },
  footR: { at: [335, 1126], parent: 'calfR' },
  footL: { at: [402, 1133], parent: 'calfL' },
  torso: { at: [364, 500], parent: 'hip' },
  skirt: { at: [364, 500], parent: 'torso' },
  upperR: { at: [299, 338], parent: 'torso' },
  upperL: { at: [427, 332], parent: 'torso' },
  foreR: { at: [249, 461], parent: 'upperR' },
  foreL: { at: [459, 471], parent: 'upperL' },
  handR: { at: [278, 548], parent: 'foreR' },
  handL: { at: [450, 609], parent: 'foreL' },
  bag: { at: [450, 645], parent: 'handL' },
  neck: { at: [361, 298], parent: 'torso' },
  head: { at: [361, 262], parent: 'neck' },
  hair: { at: [361, 150], parent: 'head' },
  locks: { at: [361, 190], parent: 'head' },
} as const satisfies Record<string, { at: readonly [number, number]; parent?: string }>;
export type Bone = keyof typeof BONES;

/** Slots that a worn piece fills: [name, bone]. The groups between them are the body's own. */
const BEHIND = [
  ['ornament-back', 'ground'],
  ['gd_back', 'torso'],
  ['back', 'torso'],
  ['gd_tail', 'hip'],
  ['hold-back', 'handR'],
  ['head-back', 'head'],
  ['hair-back', 'hair'],
  ['coat-back', 'torso'],
  ['dress-back', 'skirt'],
  ['skirt-back', 'skirt'],
  ['top-back', 'torso'],
] as const;
const LEGS = [
  ['calf-R', 'calfR'],
  ['calf-L', 'calfL'],
  ['foot-R', 'footR'],
  ['foot-L', 'footL'],
  ['thigh-R', 'thighR'],
  ['thigh-L', 'thighL'],
  ['torso', 'torso'],
] as const;
const CLOTHES = [
  ['socks', 'hip'],
  ['shoes', 'hip'],
  ['top-in', 'torso'],
  ['trousers', 'hip'],
  ['leg', 'hip'],
  ['boots', 'hip'],
  ['trousers-wide', 'hip'],
  ['skirt', 'skirt'],
  ['dress-skirt', 'skirt'],
  ['dress', 'torso'],
  ['waist', 'torso'],
  ['top', 'torso'],
  ['waist-over', 'torso'],
  ['chest', 'torso'],
  ['coat', 'torso'],
  ['back-straps', 'torso'],
  ['chest-pin', 'torso'],
  ['hand-R-palm', 'handR'],
  ['glove-R-palm', 'handR'],
  ['hold-under', 'handR'],
  ['bag', 'bag'],
] as const;
const ARMS = [
  ['upper-R', 'upperR'],
  ['fore-R', 'foreR'],
  ['body-hand-R_73750', 'handR'],
  ['upper-L', 'upperL'],
  ['fore-L', 'foreL'],
  ['hand-L', 'handL'],
] as const;
const SLEEVES = [
  ['glove-R', 'foreR'],
  ['glove-L', 'foreL'],
  ['wrist-R', 'foreR'],
  ['wrist-L', 'foreL'],
  ['dress-sleeve-R', 'upperR'],
  ['dress-sleeve-L', 'upperL'],
  ['top-sleeve-R', 'upperR'],
  ['top-sleeve-L', 'upperL'],
  ['coat-sleeve-R', 'upperR'],
  ['coat-sleeve-L', 'upperL'],
  ['dress-neck', 'torso'],
  ['top-neck', 'torso'],
  ['coat-over', 'torso'],
  ['coat-neck', 'torso'],
  ['neck', 'torso'],
  ['hold', 'handR'],
  ['hand-R-fingers', 'handR'],
  ['glove-R-fingers', 'handR'],
] as const;
/**
 * The order counts: the list is cut by position further down into the skin (0), five pictures for
 * the eyes (1 to 5) and ten for the lips (6 to 15). An entry added among the eyes moves the second
 * cut.
 */
const FACE = [
  ['makeup-skin', 'head'],
  ['makeup-eyes-idle', 'head'],
  ['makeup-eyes-happy', 'head'],
  ['makeup-eyes-beishang', 'head'],
  ['makeup-eyes-fennu', 'head'],
  ['makeup-eyes-haixuan', 'head'],
  ['makeup-lips-idle', 'head'],
  ['makeup-lips-happy', 'head'],
  ['makeup-lips-beishang', 'head'],
  ['makeup-lips-fennu', 'head'],
  ['makeup-lips-haixuan', 'head'],
  ['makeup-lips-idle_say', 'head'],
  ['makeup-lips-happy_say', 'head'],
  ['makeup-lips-beishang_say', 'head'],
  ['makeup-lips-fennu_say', 'head'],
  ['makeup-lips-haixuan_say', 'head'],
] as const;
const ON_HEAD = [
  ['ear', 'head'],
  ['face', 'head'],
  ['hair-locks', 'locks'],
  ['hair-front', 'head'],
] as const;
const IN_FRONT = [
  ['face-up', 'head'],
  ['clip', 'head'],
  ['head', 'head'],
  ['ornament', 'ground'],
  ['gd_pet', 'ground'],
  ['front', 'ground'],
  ['blank', 'ground'],
] as const;

/**
 * Reads the first item of each pair as a type. This works only because the lists are declared as
 * const; without that the names would widen to plain strings and a misspelt slot would pass.
 */
type Names<T extends readonly (readonly [string, Bone])[]> = T[number][0];
/** Slots that worn pieces fill. */
export type Slot = Names<
  typeof BEHIND | typeof CLOTHES | typeof SLEEVES | typeof FACE | typeof ON_HEAD | typeof IN_FRONT
>;
/** Slots that hold the body's own pictures. */
export type BodySlot = Names<typeof LEGS | typeof ARMS> | 'head-skin' | 'blush' | 'eyes' | 'mouth' | 'brows';

/** A drawing in pieces: how to draw the markup of each slot that it fills. */
export type Layers = Partial<Record<Slot, () => string>>;

export interface SlotPlace {
  name: Slot | BodySlot;
  bone: Bone;
  /** Filled by the body itself, never by a worn piece. */
  own?: boolean;
}
const place = (list: readonly (readonly [Slot | BodySlot, Bone])[], own = false): SlotPlace[] =>
  list.map(([name, bone]) => ({ name, bone, own }));
/**
 * Both cuts are needed because the body's own eyes and mouth go in between: make-up for the eyes
 * has to follow the eyes, and that for the lips the mouth.
 */
const [eyes, lips] = [FACE.slice(1, 6), FACE.slice(6)];

/**
 * The body's own groups are marked with true and sit between those of the garments: legs before
 * clothes, arms before sleeves. A slot must appear once only, since the map by name would keep
 * just the last of two.
 */
export const SLOTS: readonly SlotPlace[] = [
  ...place(BEHIND),
  ...place(LEGS, true),
  ...place(CLOTHES),
  ...place(ARMS, true),
  ...place(SLEEVES),
  ...place(
    [
      ['head-skin', 'head'],
      ['blush', 'head'],
    ],
    true,
  ),
  ...place(FACE.slice(0, 1)),
  ...place([['eyes', 'head']], true),
  ...place(eyes),
  ...place([['mouth', 'head']], true),
  ...place(lips),
  ...place(ON_HEAD),
  ...place([['brows', 'head']], true),
  ...place(IN_FRONT),
];

/** Pieces on the head are drawn in the head's own frame, which the pose leaves alone. */
const headBones = new Set<Bone>(['head', 'hair', 'locks']);
const byName = new Map(SLOTS.map(slot => [slot.name, slot]));
/**
 * The lookup cannot miss for a name of these types, as each list behind them is also part of
 * SLOTS. A plain string cast to Slot loses that guarantee and can give undefined.
 */
export const slotPlace = (name: Slot | BodySlot) => byName.get(name)!;
/**
 * The bone decides, not the name or the group: ornament stands among the slots in front but hangs
 * on the ground, so it gives false, while hair-back on the hair bone gives true.
 */
export const isOnHead = (name: Slot | BodySlot) => headBones.has(slotPlace(name).bone);
