import type { Scale9 } from '#engine/assets/sheetFormat';
import type { SkeletonData } from '#engine/skeleton/format';

/**
 * What the folders of the demo world hold. The build finds every file by its folder and takes its default export:
 *
 *   tables/*.ts             Record<table name, rows>               -> config.cfg; rows.ts and awards.ts help to write them
 *   texts/*.ts              Record<text key, text>                 -> i18n_cn.json
 *   sheets/<sheet>/*.ts     Record<sprite name, Drawing>           -> the sprites "<sheet>_json.<sprite>"
 *   pictures/*.ts           Record<path below assets/, Drawing>    -> single pictures, "ui/login/logo.png"
 *   skeletons/<kind>/*.ts   Skeleton[] (a folder of kind part or entity: archives)
 *   clips/*.ts              Record<path below assets/mc/, Clip>    -> frame animations
 *   videos/*.ts             Record<video name, Clip>               -> assets/video/<name>.mp4
 *   sounds/*.ts             Record<sound name, Sound>              -> assets/sound/<name>.mp3
 *   lines/*.ts              Record<path, what is said>             -> assets/config/<path>.json
 *   groups/*.ts             Record<resource group, resource names>
 *   packs.ts                Packs                                  -> packs/<name>.pack
 *   files/**                taken as they are, by their path
 *
 * story/*.txt are the scripts of the story, which the tables read.
 *
 * Drawing functions that several of them share live in art/; art/kit/svg.ts has the pencils.
 */
export type Lazy<T> = T | (() => T);

/** An SVG picture: the markup inside <svg>, drawn on a ground of width x height. */
export interface Drawing {
  svg: string;
  /** Its size for layout. */
  width: number;
  height: number;
  /** How far the drawing reaches beyond that size on every side: a shadow, a glow. Only sprites of sheets have it. */
  bleed?: number;
  /** Drawn larger or smaller than its own units: the picture measures width x scale. */
  scale?: number;
  /** Edges that keep their size when the picture is stretched: top, right, bottom, left, in the picture's pixels. */
  scale9?: Scale9;
}

export interface Skeleton {
  data: SkeletonData;
  /** The atlas's sprites by the display names that the skeleton uses. */
  sprites: Record<string, Lazy<Drawing>>;
}

export interface Clip {
  frameRate: number;
  /** All of one size. */
  frames: Lazy<Drawing>[];
}

/** Written as notes; the build renders and encodes it. */
export interface Sound {
  /** Seconds. */
  length: number;
  /** Mono samples from -1 to 1 at the given rate. */
  render(sampleRate: number): Float32Array;
}

/** What the files of each folder export by default. */
export type Sprites = Record<string, Lazy<Drawing>>;
export type Pictures = Record<string, Lazy<Drawing>>;
export type Clips = Record<string, Clip>;
export type Sounds = Record<string, Sound>;
export type Lines = Record<string, string[]>;
export type Texts = Record<string, string>;
export type Groups = Record<string, string[]>;
export type Tables = Record<string, object>;

/** packs.ts: the files that travel together. */
export interface Packs {
  packs: Record<string, string[]>;
  folders: string[];
}
