import type { Point } from '#core/numbers/MathUtils';
import { ObjectPool } from '#core/ObjectPool';
import { AnchorUtil } from '#core/utils/AnchorUtil';
import { type DisplayObject, type Group, Image } from '#engine';

/** The middle of an object, where the layer sees it. */
export function middleOn(layer: Group, object: DisplayObject): Point {
  const { x, y } = object.localToStage(object.width / 2, object.height / 2);
  return layer.stageToLocal(x, y);
}

/** A picture that flies over everything, from the pool. It begins where the other one stands. */
export function flyingCopy(layer: Group, picture: Image): Image {
  const copy = flyingPicture(layer, picture.source as string, picture.width, picture.height);
  return Object.assign(copy, middleOn(layer, picture));
}

export function flyingPicture(layer: Group, source: string, width: number, height = width): Image {
  const copy = ObjectPool.pop(Image);
  Object.assign(copy, { source, width, height });
  AnchorUtil.setAnchor(copy, 0.5);
  return layer.addChild(copy);
}

/** Nothing flies any more. */
export function landAll(layer: Group): void {
  for (const copy of [...layer.children]) ObjectPool.push(copy);
}
