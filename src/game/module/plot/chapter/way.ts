import { type Group, Image } from '#engine';

const A = 'assets/ui/places/story/';
/** From one stop to the next. */
export const STEP = 176;
/** The stops stand by turns at the left and at the right. */
export const STOPS = [196, 524] as const;
/** A stop's ribbon begins so far above it, and the blossom's middle lies so far below. */
const RIBBON = -60;
const MIDDLE = 116;
const BUD = 96;
const SIGHT = { width: 250, height: 202 };

const SIGHTS = [
  ['bandstand', 'pond', 'flowerShop', 'picnic', 'cafe', 'benchLamp'],
  ['pond', 'cafe', 'picnic', 'benchLamp', 'bandstand', 'flowerShop'],
  ['parasol', 'sandcastle'],
  ['firs', 'snowman'],
];
/** Where the sights stand, so that they hide no name. */
const SIGHT_PLACES = [[424, -14], [40, -8], [440, 30], [16, 46], [440, 6], [30, 20]] as const; // biome-ignore format: a table

/** What stands beside a stop of a chapter's way. */
export function sightAt(chapter: number, stop: number): { source: string; x: number; y: number } {
  const sights = SIGHTS[(chapter - 1) % SIGHTS.length]!;
  const [x, y] = SIGHT_PLACES[stop % SIGHT_PLACES.length]!;
  return { source: `${A}${sights[stop % sights.length]}.png`, x, y };
}

/** The rest of the way, where nobody has been yet: its ribbon is pale, and its stops are buds without a name. */
export function showWayAhead(holder: Group, chapter: number, from: number, to: number): void {
  holder.removeChildren();
  holder.height = Math.max(0, to - from) * STEP;
  // The buds come last: each stands on the ribbon to the next one too.
  for (const draw of [drawSight, drawRibbon, drawBud]) {
    for (let stop = from; stop < to; stop++) {
      const part = draw(stop, chapter);
      part.y += (stop - from) * STEP;
      holder.addChild(part);
    }
  }
}

const picture = (name: string, place: Partial<Image>) => Object.assign(new Image(`${A}${name}.png`), place);

function drawSight(stop: number, chapter: number): Image {
  return Object.assign(new Image(), sightAt(chapter, stop), SIGHT);
}

function drawRibbon(stop: number): Image {
  return picture('ribbon_ahead', stop % 2 ? { y: RIBBON } : { y: RIBBON, x: 720, scaleX: -1 });
}

function drawBud(stop: number): Image {
  return picture('bud', { x: STOPS[stop % 2]! - BUD / 2, y: MIDDLE - BUD / 2, width: BUD, height: BUD });
}
