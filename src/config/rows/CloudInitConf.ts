import type { Span } from './CloudObjectConf.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    CloudInitConf: Record<number, CloudInitConf>;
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
