declare module '#config/ConfigUtil' {
  interface Tables {
    /** [effect name] */
    DialogueEffConf: Record<string, DialogueEffConf>;
  }
}

/** How something in a dialogue comes, goes or shakes. */
export interface DialogueEffConf {
  in: readonly DialogueAction[];
}

/** Offsets are measured from where the thing stood when the effect began. */
export interface DialogueMove {
  x?: number;
  y?: number;
  offsetX?: number;
  offsetY?: number;
  alpha?: number;
  scaleX?: number;
  scaleY?: number;
}

export interface DialogueAction {
  /** Holds from the start of the whole effect on. */
  preSet?: DialogueMove;
  action?: DialogueMove;
  /** Milliseconds of `action`, and of the pause after it. */
  time?: number;
  wait?: number;
  /** In the first row of an effect of two people: those of the left and of the right one. */
  p1?: string;
  p2?: string;
}
