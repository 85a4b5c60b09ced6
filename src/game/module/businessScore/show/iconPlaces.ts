import { App } from '#core/App';

type Place = readonly [x: number, y: number];

/** Around the shop, in the four corners of the screen. */
const CORNERS: Place[][] = [
  [[132, 25], [260, 25], [257, 140], [254, 272], [31, 124], [142, 189], [25, 249], [142, 333], [25, 419]],
  [[445, 43], [378, 141], [591, 68], [478, 220], [591, 189], [380, 275], [563, 318], [613, 440]],
  [[31, 788], [68, 915], [208, 920], [80, 1020], [236, 1024], [31, 1118], [129, 1148], [249, 1175]],
  [[613, 765], [541, 863], [380, 915], [478, 963], [605, 963], [380, 1040], [507, 1076], [605, 1118], [375, 1175]],
]; // biome-ignore format: a table

export const MOST_ICONS = CORNERS.flat().length;

/** That many different places, at random, from corner to corner: none comes again before all others had their turn. */
export function iconPlaces(count: number): Place[] {
  const left = CORNERS.map(corner => App.RandomUtils.randomArrays(corner, corner.length));
  const places: Place[] = [];
  while (places.length < Math.min(count, MOST_ICONS)) {
    const free = left.filter(corner => corner.length);
    for (const corner of App.RandomUtils.randomArrays(free, free.length)) places.push(corner.pop()!);
  }
  return places.slice(0, count);
}
