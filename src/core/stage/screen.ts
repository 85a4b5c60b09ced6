import { stage } from '#engine';

/** In units of the stage. */
export interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** The interface doesn't follow taller stages. */
export const TALLEST = 1560;

/** What a notch above and a bar below take of the screen. */
const margins = { top: 0, bottom: 0 };

/**
 * What the game fills of the stage, in its middle. It is made for 720 x 1280 and grows on narrow phones up to 720 x 1560,
 * on tablets up to 960 x 1280. Whatever lies outside is hidden by a pattern.
 */
export function screenRect(): Rect {
  const size = sizeOn(stage.width, stage.height);
  return { x: (stage.width - size.width) >> 1, y: (stage.height - size.height) >> 1, ...size };
}

/** What of that the player can see and tap: everything but the margins. */
export function usableRect(): Rect {
  const { x, y, width, height } = screenRect();
  return { x, y: y + margins.top, width, height: height - margins.top - margins.bottom };
}

export function keepMargins(top: number, bottom: number): void {
  Object.assign(margins, { top, bottom });
}

function sizeOn(width: number, height: number): { width: number; height: number } {
  // In hundredths, rounded down: 16:9 counts as 177.
  const ratio = Math.floor((100 * height) / width);
  if (ratio === 177) return { width: 720, height: 1280 };
  if (ratio < 133) return { width: 960, height: 1280 };
  if (ratio < 177) return { width, height: 1280 };
  return { width, height: ratio > 216 ? TALLEST : height };
}
