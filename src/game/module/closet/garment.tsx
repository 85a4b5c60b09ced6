import type { DisplayObject } from '#engine';
import { type Children, color, FULL, role } from '#engine/skin';
import type { ElementProps } from '#engine/skin/props';

type Place = Pick<ElementProps<DisplayObject>, 'left' | 'right' | 'top' | 'bottom' | 'horizontalCenter' | 'x' | 'y'>;

// The parts that `showGarment` fills: what every window of the closet tells of a piece.

/** A picture, as wide as the piece's ground, with what else stands on that. */
export function GarmentPicture({ id, width, height = width, children, ...place }: Place & PictureProps) {
  const size = width * 0.86;
  return (
    <group width={width} height={height} {...place}>
      <image id="imgGround" {...FULL} />
      <image id="imgShine" source="kit_json.slot_shine" {...FULL} />
      <image id={id} width={size} height={size} horizontalCenter={0} top={(width - size) / 2} />
      {children}
    </group>
  );
}
interface PictureProps {
  id: string;
  width: number;
  height?: number;
  children?: Children;
}

/** The name between sparkles, as the title of a tag. */
export function GarmentTitle(place: Place) {
  return (
    <group layout={{ type: 'horizontal', gap: 12, verticalAlign: 'middle' }} {...place}>
      <image source="kit_json.line_title" />
      <image source="kit_json.sparkle" width={18} height={18} />
      <label id="labName" style="heading" />
      <image source="kit_json.sparkle" width={18} height={18} />
      <image source="kit_json.line_title" scaleX={-1} />
    </group>
  );
}

/** The suit that it belongs to; nothing for a single piece. */
export function SuitName(place: Place) {
  return (
    <group id="grpSuitName" height={36} {...place}>
      <rect fill={color.blush[100]} radius={18} {...FULL} />
      <image source="kit_json.emblem_wardrobe" width={26} height={26} left={12} verticalCenter={0} />
      <label id="labSuitName" style="caption" textColor={role.textLong} left={44} right={18} verticalCenter={-1} />
    </group>
  );
}

export function Stars(place: Place) {
  return <component id="starCom" class="StarCom" height={30} {...place} />;
}
