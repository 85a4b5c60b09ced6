/**
 * The picture files that the build writes and the loader reads, beside the skeletons (skeleton/format.ts).
 * Lengths are units of the stage, and pixels too unless a density is given.
 */

/** assets/sheet/<name>.json, the resource "<name>_json" of type "sheet". Its sprites are named "<name>_json.<sprite>". */
export interface SheetData {
  /** The picture's file, which lies beside this one. */
  file: string;
  /** How many of its pixels make one unit of the stage, in which the sprites are measured: 1 when missing. */
  density?: number;
  sprites: Record<string, SpriteData>;
  /** The sheet with the other sprites of this one's name, which are needed later. */
  rest?: string;
}

/** Where a sprite lies in the sheet's picture. */
export interface SpriteData {
  x: number;
  y: number;
  width: number;
  height: number;
  /**
   * The sprite's size for layout, and where the picture lies in it. Missing: the picture's own size, at 0, 0.
   * Empty edges were cut off (x, y above 0). Shadows and glows hang out of the size on any side (x, y below 0), so that
   * a button laid out as 220 x 80 measures 220 x 80 without its shadow.
   */
  trim?: { x: number; y: number; width: number; height: number };
  /**
   * Edges that keep their size when the sprite is stretched, measured in its size for layout. What hangs out of the
   * size belongs to the edges and keeps its size too.
   */
  scale9?: Scale9;
}

/** Top, right, bottom, left. */
export type Scale9 = [number, number, number, number];

/** A frame animation: assets/mc/<name>.json, beside <name>.png. The clip is named like the file. */
export interface ClipFile {
  clips: Record<string, { frameRate: number; frames: SpriteData[] }>;
}

/** default.res.json and load_group/*.json. */
export interface ResourceList {
  resources: ResourceData[];
  /** Group name to the names of its resources; a resource may belong to several groups. */
  groups: Record<string, string[]>;
  /** Files that travel together, by the URL of the pack that holds them. */
  packs?: Record<string, string[]>;
}

export interface ResourceData {
  /** The file's stem and ending: "com_load_reel_png". */
  name: string;
  type: 'json' | 'image' | 'text' | 'bin' | 'sheet' | 'sound' | 'font';
  /** Below the resource root. */
  url: string;
  /** For a single picture that is stretched. */
  scale9?: Scale9;
  /** For a picture that is finer than the stage: how many of its pixels make one unit. */
  density?: number;
}
