/*
 * Lays out the shelf page, its boards, its places and the box that shows a new thing. The views
 * reach the parts by their ids, so an id here and the field used in the view must stay the same.
 * Both the page and the box contain Told, which gives them the same two labels for tell to fill.
 * Boards and places are separate lists that match only through shared measures: four places of 157
 * make the 628 of a board, and both are 184 high.
 */
import type { DisplayObject } from '#engine';
import { color, FULL, role, skin } from '#engine/skin';
import type { ElementProps } from '#engine/skin/props';
import { Btn } from '#skins/buttons';

const A = 'assets/ui/places/gifts/';
/** Four things stand on a board. */
const [WIDTH, PITCH] = [157, 184];

/** What it is, and where it was found. */
const Told = (place: Omit<ElementProps<DisplayObject>, 'children'>) => (
  <group
    layout={{ type: 'vertical', gap: 14, horizontalAlign: place.left === undefined ? 'center' : 'left' }}
    {...place}
  >
    <label id="labName" style="strong" size={30} textColor={role.text} />
    <label id="labPlace" style="body" textColor={role.textLong} />
  </group>
);

// The rack comes before the items in the same group, so boards are drawn behind the things. With
// no gaps in either list, row n of one lies on row n of the other. The details stay hidden until
// the view finds something to tell; grpReward and labDes begin at the same spot, and the view
// fills one or the other.
skin(
  'GuestItemViewSkin',
  <skin percentWidth={100} percentHeight={100}>
    <group left={24} right={24} top={24} bottom={420}>
      <image source={`${A}hollow.png`} {...FULL} />
      <scroller left={22} right={22} top={22} bottom={22}>
        <group>
          <list id="listRack" itemRenderer="GuestItemRackList" virtual={false} layout={{ type: 'vertical', gap: 0 }} />
          <list
            id="listItem"
            itemRenderer="GuestItemList"
            virtual={false}
            layout={{ type: 'tile', requestedColumnCount: 4, horizontalGap: 0, verticalGap: 0 }}
          />
        </group>
      </scroller>
    </group>
    <group left={24} bottom={60} width={672} height={340}>
      <image source={`${A}card.png`} left={-4} top={-4} />
      <image source={`${A}doily.png`} width={232} height={232} left={28} top={54} />
      <group id="grpDetails" {...FULL} visible={false}>
        <image id="imgIcon" width={146} height={146} left={71} top={94} />
        <Told left={290} top={58} />
        <group id="grpReward" left={290} top={176}>
          <component id="slot" class="SlotItem" width={116} height={116} />
          <Btn id="btnReward" kind="go" label="领取" left={138} top={18} width={212} />
        </group>
        <label id="labDes" style="body" textColor={role.text} left={290} top={176} width={350} lineSpacing={10} />
      </group>
    </group>
  </skin>,
);

// The board reaches 22 below its own row (132 + 74 against 184), under the top of the next.
skin(
  'GuestItemRackListSkin',
  <skin width={628} height={PITCH}>
    <image source={`${A}board.png`} top={132} width={628} height={74} />
  </skin>,
);

// All pictures are inside grpPicture, so hiding it empties the place while the cell keeps its size
// and the others don't move.
skin(
  'GuestItemListSkin',
  <skin width={WIDTH} height={PITCH}>
    <group id="grpPicture" {...FULL}>
      <image id="imgSelect" source={`${A}chosen.png`} width={156} height={156} horizontalCenter={0} top={-10} />
      <image source={`${A}foot.png`} horizontalCenter={0} top={126} />
      <image id="imgIcon" width={112} height={112} horizontalCenter={0} top={26} />
      <label id="labName" style="caption" bold textColor={color.plum[700]} horizontalCenter={0} top={151} />
      <image id="imgRed" source="commom_json.com_red" width={22} height={22} right={14} top={18} />
      <image id="imgTaken" source="kit_json.tick" right={14} top={98} />
    </group>
  </skin>,
);

// The shade is outside grpPicture and stays while the box shrinks or grows between two things.
// Told gets no left here, which centres its labels.
skin(
  'GuestItemGetTipsViewSkin',
  <skin>
    <component class="Shade" />
    <group id="grpPicture" left={0} right={0} verticalCenter={50} height={840}>
      <image source={`${A}rays.png`} width={1100} height={1100} horizontalCenter={0} top={-280} touchEnabled={false} />
      <image source={`${A}box.png`} width={560} height={520} horizontalCenter={0} top={0} />
      <image id="imgIcon" width={300} height={300} horizontalCenter={0} top={114} />
      <image source={`${A}bow.png`} width={220} height={143} horizontalCenter={174} top={-44} rotation={14} />
      <group width={560} height={150} horizontalCenter={0} top={554}>
        <image source={`${A}tag.png`} left={-4} top={-4} />
        <Told horizontalCenter={0} top={36} />
      </group>
      <Btn id="btnOk" kind="primary" size="l" label="收下" horizontalCenter={0} top={744} width={360} />
    </group>
  </skin>,
);
