declare module '#config/ConfigUtil' {
  interface Tables {
    /** [dialogue id][step] Steps count from 1. */
    DialogueConf: DialogueScripts;
    /** Steps in place of those of `DialogueConf`, and dialogues of its own. */
    BranchDialogueConf: DialogueScripts;
    /** The stories and talks of the people whom she is close to. */
    StoryDialogueConf: DialogueScripts;
    /** [effect name] */
    DialogueEffConf: Record<string, DialogueEffConf>;
  }
}

export type DialogueScripts = Record<number, Record<number, DialogueConf>>;

/** The name of a `DialogueEffConf`; one that doesn't exist takes the thing away at once. */
export interface DialogueEffect {
  eff: string;
}

/** Where a dialogue goes on, and the words of the player who chooses it. */
export type DialogueNext = readonly [id: number, step: number, label?: string];

/** One line of a dialogue, and what the player sees meanwhile. */
export interface DialogueConf {
  id: number;
  step: number;
  /** Who stands left and right: "$$" the player, "dragon_" and a skeleton, a picture's name, or nobody. */
  pic: readonly [left: string, right: string];
  /** Their expressions; an empty one stays as it was. */
  face: readonly [left: string, right: string];
  /** 0 nobody shows, 1 the left one speaks, 2 the right one, 3 the left one in the middle, 4 both. */
  picType: 0 | 1 | 2 | 3 | 4;
  /** Who is in the shade: 1 the right one, 2 the left one. */
  picFilters: 0 | 1 | 2;
  /** "$$" stands for the player's name. */
  name: string;
  /** The plate: 0 none, 1 left, 2 right. */
  nameType: 0 | 1 | 2;
  /** Marked-up text; "{0}" stands for the player's name. */
  str: string;
  /** 0 without a box, 1 said, 2 told, 3 said by a thing, 4 thought, 5 shouted. */
  strType: 0 | 1 | 2 | 3 | 4 | 5;
  /** The background, or "blankScreen"; the last one stays without it. */
  icon: string;
  /** A full picture over everything. */
  illustration: string;
  effectPic: string;
  sceneInEff?: DialogueEffect;
  sceneOutEff?: DialogueEffect;
  roleInEff?: DialogueEffect;
  roleOutEff?: DialogueEffect;
  dailogInEff?: DialogueEffect;
  dailogOutEff?: DialogueEffect;
  illustrationInEff?: DialogueEffect;
  illustrationOutEff?: DialogueEffect;
  effectPicIn?: DialogueEffect;
  effectPicOut?: DialogueEffect;
  /** Empty: the next step. */
  next: readonly DialogueNext[];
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
