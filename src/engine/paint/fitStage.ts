/** More pixels than this for a unit of the stage cost time and memory, and nobody sees them. */
const FINEST = 2;

export interface Fit {
  /** The stage's size. */
  width: number;
  height: number;
  /** The canvas's pixels for one unit of the stage. */
  ratio: number;
  /** The canvas's size on the page: exactly its pixels, else the browser would blur them. */
  cssWidth: number;
  cssHeight: number;
}

/** The design fits into the screen as a whole; on the side where there is room, the stage is larger. */
export function fitStage(
  screenWidth: number,
  screenHeight: number,
  pixelRatio: number,
  { designWidth, designHeight }: { designWidth: number; designHeight: number },
): Fit {
  // A page that is still hidden may have no size.
  const width = Math.max(1, screenWidth);
  const height = Math.max(1, screenHeight);
  const scale = Math.min(width / designWidth, height / designHeight);
  const ratio = Math.min(scale * pixelRatio, FINEST);
  const perPixel = scale / ratio;
  const pixelWidth = Math.round(width / perPixel);
  const pixelHeight = Math.round(height / perPixel);
  return {
    width: pixelWidth / ratio,
    height: pixelHeight / ratio,
    ratio,
    cssWidth: pixelWidth * perPixel,
    cssHeight: pixelHeight * perPixel,
  };
}
