import type { ResourceData } from '#engine/assets/sheetFormat';
import { RES_DIR_DB, RES_DIR_FONT, RES_DIR_MC, RES_DIR_SHEET, RES_DIR_UI } from './directories.ts';

export enum resLoadPrority {
  effect = 0,
  font = 1,
  ui = 2,
  sheet = 3,
  dragon = 4,
}

/** What the player waits for longest is loaded first: skeletons, then sheets. */
export function getResLoadPriority({ url }: Pick<ResourceData, 'url'>): number {
  return PRIORITIES.find(([directory]) => url.startsWith(directory))?.[1] ?? Number.NEGATIVE_INFINITY;
}

const PRIORITIES: [string, resLoadPrority][] = [
  [`assets/${RES_DIR_SHEET}`, resLoadPrority.sheet],
  [RES_DIR_UI, resLoadPrority.ui],
  [RES_DIR_FONT, resLoadPrority.font],
  [RES_DIR_MC, resLoadPrority.effect],
  [RES_DIR_DB, resLoadPrority.dragon],
];
