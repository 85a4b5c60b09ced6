import { Image, stage } from '#engine';
import { App } from './App.ts';
import { StageUtils } from './StageUtils.ts';

/** The interface doesn't follow taller stages. */
const TALLEST = 1560;

/** Left, right, above, below; made when they are first needed. */
const tiles: Image[] = [];

/** Fills what the interface leaves free of the stage with a pattern. */
export function placeMargins(): void {
  for (const tile of tiles) tile?.removeFromParent();
  const { height } = stage;
  const root = App.StageUtils.getUIStage();
  if (root.x > 0) {
    place(0, 0, 0, root.x, height);
    place(1, root.x + root.width, 0, root.x, height);
  }
  const band = (height - TALLEST) / 2;
  if (band > 0) {
    place(2, root.x, 0, root.width, band);
    place(3, root.x, height - band, root.width, band);
  }
}

function place(index: number, x: number, y: number, width: number, height: number): void {
  const tile = tiles[index] ?? new Image('pic_di_rbhk_jpg');
  tiles[index] = tile;
  tile.fillMode = 'repeat';
  Object.assign(tile, { x, y, width, height });
  stage.addChildAt(tile, StageUtils._zorderToast);
}
