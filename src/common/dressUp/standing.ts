import type { DisplayObject } from '#engine';

/** The sheet of clothes and the bar below it take this part of the screen's height, in percent. */
export const SHEET_PERCENT = 52.2;
/** The bar with an editor's actions. */
export const BAR_HEIGHT = 112;

/** Her height, and what stays free above her for hats and below her feet. */
const HEROINE = 740;
const ABOVE = 56;
const BELOW = 22;
/** At home, her feet above the screen's lower edge. */
const FEET = 274;
/** The picture of her room, and where the floor is in it. */
const ROOM = { width: 720, floor: 1286 };

interface Screen {
  width: number;
  height: number;
}

/**
 * Puts her and the picture of her room in their places: at home for 0, above an editor's sheet of clothes for 1, between
 * them on her way. `her` is the group that holds her avatar.
 */
export function standInRoom(her: DisplayObject, room: DisplayObject, { width, height }: Screen, dressing = 1): void {
  const sheetTop = height - Math.round((height * SHEET_PERCENT) / 100);
  const dressed = sheetTop - BELOW;
  const between = (atHome: number, inEditor: number) => atHome + (inEditor - atHome) * dressing;
  her.y = between(height - FEET, dressed);
  her.scaleX = her.scaleY = between(1, (dressed - ABOVE) / HEROINE);
  // The floor stays beneath her feet, and the walls fill wide screens.
  room.scaleX = room.scaleY = Math.max(1, width / ROOM.width);
  room.y = her.y - ROOM.floor * room.scaleY;
}
