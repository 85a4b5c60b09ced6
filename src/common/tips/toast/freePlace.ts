import { shownAvatars } from '#avatar/shownAvatars';
import { type DisplayObject, Group, stage, TextInput } from '#engine';

/** Of somebody who stands 740 high. */
const FACE = { x: -75, y: -735, width: 150, height: 180 };
const GAP = 12;

interface Span {
  top: number;
  bottom: number;
}

/**
 * How far something in the middle of the screen, between these heights, has to move down or up so that it lies neither
 * on a face nor on a field that the player fills in.
 */
export function wayToFreePlace({ top, bottom }: Span): number {
  const kept = [...Array.from(shownAvatars(stage), avatar => spanOf(avatar, FACE)), ...spansOfFields(stage)];
  const height = bottom - top;
  const isFree = (y: number) =>
    y > 0 && y + height < stage.height && kept.every(span => y + height <= span.top || y >= span.bottom);
  const places = kept.flatMap(span => [span.bottom + GAP, span.top - GAP - height]);
  const nearest = [top, ...places].filter(isFree).sort((a, b) => Math.abs(a - top) - Math.abs(b - top))[0];
  return (nearest ?? top) - top;
}

function* spansOfFields(object: DisplayObject): Generator<Span> {
  if (!object.visible) return;
  // The tap that has brought the words has taken the keyboard away.
  if (object instanceof TextInput) yield spanOf(object, { x: 0, y: 0, width: object.width, height: object.height });
  else if (object instanceof Group) for (const child of object.children) yield* spansOfFields(child);
}

function spanOf(object: DisplayObject, { x, y, width, height }: typeof FACE): Span {
  return { top: object.localToStage(x, y).y, bottom: object.localToStage(x + width, y + height).y };
}
