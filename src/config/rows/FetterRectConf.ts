declare module '#config/ConfigUtil' {
  interface Tables {
    /** [character id] */
    FetterRectConf: Record<number, FetterRectConf[]>;
  }
}

/** A part of a character that feels a touch. */
export interface FetterRectConf {
  rectId: number;
  /** A point of the screen, from 1 (top left) to 9 (bottom right), and the rectangle from there. */
  area: [anchor: number, dx: number, dy: number, width: number, height: number];
}
