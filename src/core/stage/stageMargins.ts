import { Image, stage } from '#engine';
import { StageUtils } from './StageUtils.ts';
import { screenRect, TALLEST } from './screen.ts';

/** Left, right, above, below; made when they are first needed. */
const tiles: Image[] = [];

/** Fills what the interface leaves free of the stage with a pattern. */
export function placeMargins(): void {
  for (const tile of tiles) tile?.removeFromParent();
  const { x, width } = screenRect();
  // The stage is rounded: the screen may go on for a part of a unit.
  const [right, bottom] = [stage.width + 1, stage.height + 1];
  if (x > 0) {
    place(0, 0, 0, x, bottom);
    place(1, x + width, 0, right - x - width, bottom);
  }
  const band = (stage.height - TALLEST) / 2;
  if (band > 0) {
    place(2, x, 0, width, band);
    place(3, x, band + TALLEST, width, bottom - band - TALLEST);
  }
}

function place(index: number, x: number, y: number, width: number, height: number): void {
  const tile = tiles[index] ?? new Image('pic_di_rbhk_jpg');
  tiles[index] = tile;
  tile.fillMode = 'repeat';
  // What it hides takes no taps.
  tile.touchEnabled = true;
  Object.assign(tile, { x, y, width, height });
  stage.addChildAt(tile, StageUtils._zorderToast);
}
