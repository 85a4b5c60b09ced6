/** An outfit editor from the top down: her stage, the sheet of clothes, and the bar with the editor's actions. */
export const BAR_HEIGHT = 112;
/** The sheet's part of the screen's height, in percent. */
export const SHEET_PERCENT = 43.4;

/** Her height in her own units, and what stays free above her for hats and below her feet. */
const HEROINE = 740;
const ABOVE = 56;
const BELOW = 22;

/** Where her feet are in an editor on a screen of this height, and how large she is. */
export function standAboveSheet(screenHeight: number): { y: number; scale: number } {
  const sheetTop = screenHeight - BAR_HEIGHT - Math.round((screenHeight * SHEET_PERCENT) / 100);
  const y = sheetTop - BELOW;
  return { y, scale: (y - ABOVE) / HEROINE };
}
