import type { DisplayObject } from '#engine';
import { type Children, FULL, role } from '#engine/skin';
import type { ElementProps } from '#engine/skin/props';
import { Room, RoomHead, Wall } from '#skins/rooms';

export const A = 'assets/ui/places/guests/';
/** Words that stand on the album's leather. */
export const INK = '#FFEFE2';
type Place = Omit<ElementProps<DisplayObject>, 'children'>;

/** The album in which she keeps her guests, opened on its linen cloth. */
export const Album = ({ leaf, head, children }: { leaf: number; head: number; children: Children }) => (
  <Room ground={<Wall source={`${A}linen.jpg`} />}>
    <group width={720} horizontalCenter={0} top={0} bottom={0}>
      <image source={`${A}leaf.png`} top={leaf} bottom={0} width={720} />
      {children}
    </group>
    <group left={0} top={head} width={720} height={112}>
      <RoomHead />
    </group>
  </Room>
);

/** Something of the guest's is still here. */
export const Kept = (place: Place) => (
  <group id="grpKept" width={118} height={40} {...place}>
    <image source={`${A}kept.png`} {...FULL} />
    <label style="caption" bold textColor={role.text} text="未归还" horizontalCenter={0} verticalCenter={-1} />
  </group>
);

/** The place for a guest's photograph: the class `GuestPhoto` puts her into it. */
export const Photo = (place: Place) => <component id="photo" class="GuestPhoto" {...place} />;
