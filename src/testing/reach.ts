import { Button, DataGroup, type DisplayObject, Ev, Group, Scroller, stage } from '#engine';

/** What the player can tap now, from the bottom up. */
export function inReach(): DisplayObject[] {
  return takers(stage).filter(pointOn);
}

/** Where a finger reaches it: what lies on it may leave some of it free. */
export function pointOn(object: DisplayObject): { x: number; y: number } | undefined {
  const points = PLACES.map(([across, down]) => object.localToStage(object.width * across, object.height * down));
  return points.find(({ x, y }) => {
    const isOnScreen = x > 0 && y > 0 && x < stage.width && y < stage.height;
    return isOnScreen && stage.objectAt(x, y).isWithin(object);
  });
}

const PLACES = [
  [0.5, 0.5],
  [0.1, 0.1],
  [0.9, 0.1],
  [0.1, 0.9],
  [0.9, 0.9],
] as const;

/** All that a tap can do something with, where it can be seen or not. */
export function takers(object: DisplayObject): DisplayObject[] {
  if (!object.visible) return [];
  const isRow = object.parent instanceof DataGroup;
  const { clickSound } = object as { clickSound?: boolean };
  // Some act as the finger comes down.
  const listens = object.hasListener(Ev.TAP) || (object.hasListener(Ev.TOUCH_BEGIN) && !(object instanceof Scroller));
  const takes = isRow || object instanceof Button || listens || clickSound;
  const below = object instanceof Group && object.touchChildren ? object.children.flatMap(takers) : [];
  return takes && object !== stage && !(object instanceof DataGroup) ? [object, ...below] : below;
}

/** As the code calls it: "MailView.btnClose", "MailView.MailItemRender[2]", "RoleInfoPanel.EditSingleSignPanel.btnOk". */
export function placeOf(object: DisplayObject): string {
  const { itemIndex = -1 } = object as { itemIndex?: number };
  const window = ancestors(object).map(viewKeyOf).find(Boolean);
  return `${window ?? ''}.${partName(object)}${itemIndex < 0 ? '' : `[${itemIndex}]`}`;
}

const viewKeyOf = (object: DisplayObject) => (object as { viewKey?: string }).viewKey;

function partName(object: DisplayObject): string {
  for (const up of ancestors(object).slice(1)) {
    const name = Object.keys(up).find(key => /^[a-z]/i.test(key) && Reflect.get(up, key) === object);
    if (name) return viewKeyOf(up) ? name : `${up.constructor.name}.${name}`;
  }
  return object.name || object.constructor.name;
}

function ancestors(object: DisplayObject): DisplayObject[] {
  return object.parent ? [object, ...ancestors(object.parent)] : [object];
}
