import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import type { SClothe } from '#proto/gen/closet';
import { DressUpSortState } from './selectorStates.ts';

type Order = (a: SClothe, b: SClothe) => number;

const qualityOf = ({ id }: SClothe) => ClosetConfHelp.getClosetConf(id).quality;

/** The finest first. */
export const clotheDataSortQuality1: Order = (a, b) => qualityOf(b) - qualityOf(a) || b.id - a.id;

/** The plainest first. */
export const clotheDataSortQuality2: Order = (a, b) => qualityOf(a) - qualityOf(b) || b.id - a.id;

/** New ones first, then the finest. */
export const clotheDataSortDefault: Order = (a, b) => b.dressUpStatus - a.dressUpStatus || clotheDataSortQuality1(a, b);

export const clotheDataSortLatest: Order = (a, b) => b.addTime - a.addTime;

/** What is worth most for the theme first. For one sort: each piece's worth is looked up once. */
export function clotheDataSortDefaultTheme(theme: number): Order {
  if (!theme) return clotheDataSortQuality1;
  const worths = new Map<number, number>();
  const worthOf = ({ id }: SClothe) => {
    const worth = worths.get(id) ?? ClosetConfHelp.getBuffAttr(ClosetConfHelp.getClosetConf(id), theme);
    worths.set(id, worth);
    return worth;
  };
  return (a, b) => worthOf(b) - worthOf(a) || clotheDataSortQuality1(a, b);
}

/** Sorts in place. Equal pieces keep their order. */
export function sortPieces(pieces: SClothe[], mode: DressUpSortState, theme: number): SClothe[] {
  return pieces.sort(orderOf(mode, theme));
}

function orderOf(mode: DressUpSortState, theme: number): Order {
  switch (mode) {
    case DressUpSortState.QUALITY_CONTRARY:
      return clotheDataSortQuality1;
    case DressUpSortState.QUALITY_JUST:
      return clotheDataSortQuality2;
    case DressUpSortState.LATEST:
      return clotheDataSortLatest;
    default:
      return theme ? clotheDataSortDefaultTheme(theme) : clotheDataSortDefault;
  }
}
