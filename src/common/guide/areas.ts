import type { GuideArea } from '#config/rows/guide';
import type { Rect } from '#core/stage/screen';

/** How long what a step shows fades in, and how long it waits before. */
export const GUIDE_WAIT_TIME = 300;

/**
 * Where an area of the table lies in what the player can use of the screen: it is named by the nearest of nine points,
 * counted like the lines of a page from 1 in the left upper corner to 9.
 */
export function rectOf([anchor, dx, dy, width = 0, height = 0]: GuideArea, { x, y, ...place }: Rect): Rect {
  const column = (anchor - 1) % 3;
  const row = Math.floor((anchor - 1) / 3);
  return { x: x + (place.width * column) / 2 + dx, y: y + (place.height * row) / 2 + dy, width, height };
}

/** The round light about something. */
export function lightAround({ x, y, width, height }: Rect): Rect {
  const size = Math.max(width, height) * LIGHT;
  return { x: x + (width - size) / 2, y: y + (height - size) / 2, width: size, height: size };
}
/** Its picture leaves eight tenths of its square clear. */
const LIGHT = 1.5;
