declare module '#config/ConfigUtil' {
  interface Tables {
    CloudInitConf: Record<number, CloudInitConf>;
    /** [cloud id, 1 to 4] */
    CloudObjectConf: Record<number, CloudObjectConf>;
    SceneObjCenterConf: SceneObjCenterConf;
    SceneObjectConf: Record<number, SceneObjectConf>;
  }
}

/** Clouds that are in the sky from the start. */
export interface CloudInitConf {
  /** A `CloudObjectConf` id. */
  id: number;
  initCount: number;
  /** Where the first one is, and how far the others lie apart. */
  xArea: Span;
  distanceArea: Span;
  yArea: Span;
}

/** From and to, or one value. */
export type Span = [number, number] | [number];

/** A kind of cloud. */
export interface CloudObjectConf {
  id: number;
  /** 1 to 4, from the back to the front. */
  layer: number;
  /** Picture names below assets/ui/scene/cloudObj/, one of them for each cloud. */
  res: string[];
  yArea: Span;
  /** Pixels a second. */
  sArea: Span;
  /** Seconds from one cloud to the next. */
  createArea: Span;
}

/** Seconds between two cars and between two ships. */
export interface SceneObjCenterConf {
  enterCarSpace: [from: number, to: number];
  enterShipSpace: [from: number, to: number];
}

/** Something that moves through the city. */
export interface SceneObjectConf {
  id: number;
  /** Picture name below assets/ui/scene/sceneObj/<light>/. */
  name: string;
  /** Pixels a second. */
  speed: number;
}
