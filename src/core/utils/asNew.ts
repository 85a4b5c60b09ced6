import type { DisplayObject } from '#engine';

/** What an owner may set on a display object; a group and a picture have some more. */
const TRAITS = [
  ...['x', 'y', 'rotation', 'scaleX', 'scaleY', 'anchorX', 'anchorY', 'matrix'],
  ...['alpha', 'visible', 'filters', 'clip', 'mask', 'name', 'touchSetting', 'includeInLayout'],
  ...['left', 'right', 'top', 'bottom', 'horizontalCenter', 'verticalCenter', 'percentWidth', 'percentHeight'],
  ...['touchChildren', 'scrollX', 'scrollY', 'fillMode', 'pixelHit'],
];

/** Gives a function that makes the object what it is at this moment again, but for what it holds. */
export function asNew(object: DisplayObject): () => void {
  const traits = TRAITS.filter(trait => trait in object).map(trait => [trait, Reflect.get(object, trait)] as const);
  const { ownWidth, ownHeight } = object;
  const endListeners = object.markListeners();
  return () => {
    endListeners();
    object.removeConstraints();
    object.width = ownWidth;
    object.height = ownHeight;
    for (const [trait, value] of traits) Reflect.set(object, trait, value);
  };
}
