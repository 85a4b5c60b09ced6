/**
 * The room that the interface takes on a stage of this size. It is made for 720 x 1280 and grows on narrow phones up to
 * 720 x 1560, on tablets up to 960 x 1280.
 */
export function screenFit(width: number, height: number): { width: number; height: number } {
  // In hundredths, rounded down: 16:9 counts as 177.
  const ratio = Math.floor((100 * height) / width);
  if (ratio === 177) return { width: 720, height: 1280 };
  if (ratio < 133) return { width: 960, height: 1280 };
  if (ratio < 177) return { width, height: 1280 };
  return { width, height: ratio > 216 ? 1560 : height };
}
