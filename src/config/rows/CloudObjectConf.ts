declare module '#config/ConfigUtil' {
  interface Tables {
    /** [cloud id, 1 to 4] */
    CloudObjectConf: Record<number, CloudObjectConf>;
  }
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
