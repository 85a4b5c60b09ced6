import { type Children, color } from '#engine/skin';
import { BEYOND, Room, RoomHead } from '#skins/rooms';

const A = 'assets/ui/places/donate/';

/** A room before the cabinet in which a guild keeps its buttons. */
export const CabinetRoom = ({ title, children }: { title: string; children: Children }) => (
  <Room ground={<image source={`${A}cabinet.jpg`} width={960} horizontalCenter={0} top={0} fillMode="repeat" />}>
    <image source={`${A}top.png`} left={0} right={0} top={BEYOND} />
    {children}
    <RoomHead ink={color.white} title={title} />
  </Room>
);
