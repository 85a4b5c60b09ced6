/**
 * The skeletal animation files, as the art tools write them and the player reads them.
 *
 * A skeleton N is three files: N_ske.json (SkeletonData), N_tex.json (AtlasData) and N_tex.png.
 * Lengths are pixels, angles degrees clockwise, times frames of the skeleton's frame rate; y grows downwards.
 * Every field that may be missing has the default given beside it.
 */
export interface SkeletonData {
  name: string;
  /** Frames a second, 24 when missing. */
  frameRate?: number;
  armature: ArmatureData[];
}

export interface ArmatureData {
  name: string;
  /** Parents stand before their children. */
  bone: BoneData[];
  /** Back to front. */
  slot: SlotData[];
  /** One skin; it gives every slot its displays. */
  skin: SkinData[];
  animation: AnimationData[];
}

export interface BoneData {
  name: string;
  parent?: string;
  transform?: TransformData;
}

export interface TransformData {
  x?: number;
  y?: number;
  /** Skew of the y axis and of the x axis; equal values are a rotation. */
  skX?: number;
  skY?: number;
  scX?: number;
  scY?: number;
}

export interface SlotData {
  name: string;
  /** The bone that carries the slot. */
  parent: string;
  /** Which display shows at the start: 0 when missing, -1 none. */
  displayIndex?: number;
}

export interface SkinData {
  slot: { name: string; display: DisplayData[] }[];
}

export interface DisplayData {
  /** The sprite's name in the atlas; for an armature the armature's name. */
  name: string;
  type?: 'image' | 'armature';
  /** Places the display in its bone's space. */
  transform?: TransformData;
  /** The picture's point that lies at the transform's origin, as parts of its size: the middle when missing. */
  pivot?: { x: number; y: number };
}

export interface AnimationData {
  name: string;
  /** Length in frames. */
  duration: number;
  /** How often it plays unless the caller says: 0 (the default) is for ever. */
  playTimes?: number;
  bone?: BoneTimeline[];
  slot?: SlotTimeline[];
}

/** Key values are added to (scale: multiplied with) the bone's own transform. */
export interface BoneTimeline {
  name: string;
  translateFrame?: (KeyFrame & { x?: number; y?: number })[];
  rotateFrame?: (KeyFrame & { rotate?: number })[];
  scaleFrame?: (KeyFrame & { x?: number; y?: number })[];
}

export interface SlotTimeline {
  name: string;
  /** Shown display by index, -1 none. */
  displayFrame?: { duration?: number; value?: number }[];
  /** Opacity in per cent, 100 when missing. */
  colorFrame?: (KeyFrame & { value?: { aM?: number } })[];
}

export interface KeyFrame {
  /** Frames until the next key: 1 when missing. */
  duration?: number;
  /** Way to the next key: missing or null holds the value, 0 is linear. */
  tweenEasing?: number | null;
  /** A cubic Bézier curve x1, y1, x2, y2 in place of `tweenEasing`. */
  curve?: number[];
}

export interface AtlasData {
  name: string;
  imagePath: string;
  width: number;
  height: number;
  SubTexture: SubTextureData[];
}

export interface SubTextureData {
  name: string;
  x: number;
  y: number;
  width: number;
  height: number;
  /** A trimmed picture lies at -frameX, -frameY in its frame of frameWidth x frameHeight. */
  frameX?: number;
  frameY?: number;
  frameWidth?: number;
  frameHeight?: number;
}
