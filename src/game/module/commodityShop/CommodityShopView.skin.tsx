/*
 * Lays out the pedlar's window, its strip of shops, the page of shelves and the rows on it. The
 * ids are the contract with the classes that use these skins: they reach the parts by these names,
 * so an id can't be changed here alone. Several sizes are tied to constants in
 * `CommodityShopView`, and others to each other, because rows are meant to fill their lists
 * exactly. The window has two states, and parts that stand under the bundle's tray move up when it
 * is missing.
 */
import { color, FULL, role, skin } from '#engine/skin';
import { Btn, RoundBtn } from '#skins/buttons';
import { Panorama, Room } from '#skins/rooms';

const A = 'assets/ui/places/pedlar/';
/** The cart, 720 x 1046, stands in the middle of every screen. Without a tray it is lower. */
const LOW = 196;
/**
 * Gives a part its place in both states. A wheel at 948 on the whole cart stands at 752 on the low
 * one, 196 further up.
 */
const lower = (top: number) => ({ top, when: { low: { top: top - LOW } } });

/** Its ground is where the cart stands, on wide screens too. */
const YARD = (
  <group left={0} right={0} height={1560} verticalCenter={0}>
    <Panorama source={`${A}yard.jpg`} />
  </group>
);

/**
 * The group has no size and marks the axle; the image is anchored at its own middle, 102 of 204,
 * so turning it leaves the axle in place. The layout moves the group and the view turns the image,
 * and neither disturbs the other.
 */
const Wheel = ({ id, x }: { id: 'imgWheel1' | 'imgWheel2'; x: number }) => (
  <group left={x} {...lower(948)} width={0} height={0}>
    <image id={id} source={`${A}wheel.png`} width={204} height={204} anchorX={102} anchorY={102} />
  </group>
);

// Order is depth here: the pages come before the drum, the jar and the canopy, so they slide along
// behind those. Both pages start at x 77, which `SHELVES` in the view repeats, and the second is
// hidden until the first move. The strip is 685 wide, room for five flaps of 137. The head stays
// outside `grpShowAction`, because only that group shrinks when the cart goes home, while the head
// fades.
skin(
  'CommodityShopViewSkin',
  <skin states={['whole', 'low']}>
    <Room ground={YARD}>
      <group id="grpShowAction" width={720} height={1046} horizontalCenter={0} verticalCenter={0}>
        <image source={`${A}cart.png`} top={172} when={{ low: { source: `${A}cart_low.png` } }} />
        <image source={`${A}pictures.jpg`} left={77} top={212} />
        <Wheel id="imgWheel1" x={124} />
        <Wheel id="imgWheel2" x={596} />
        <component id="baseInfo2" class="CommodityShopPanel" x={77} y={212} visible={false} />
        <component id="baseInfo1" class="CommodityShopPanel" x={77} y={212} />
        <group left={363} {...lower(1050)} width={0} height={0}>
          <image id="imgDrum" source={`${A}drum.png`} width={115} height={173} anchorX={57} anchorY={170} />
        </group>
        <image source={`${A}jar.png`} width={150} height={199} left={285} {...lower(880)} />
        <image source={`${A}canopy.png`} />
        <group id="grpCity" left={18} top={112} width={685} height={104}>
          <scroller id="eScroller1" height={104} scrollPolicyY="off">
            <list id="eCityList" itemRenderer="CommodityShopCityList" layout={{ type: 'horizontal', gap: 0 }} />
          </scroller>
        </group>
        <RoundBtn id="imgLeft" glyph="back" x={10} y={392} />
        <RoundBtn id="imgRight" glyph="next" x={630} y={392} />
      </group>
      <group id="grpHead" left={0} right={0} top={0} height={96}>
        <button id="eBackBtn" skinName="BackBtnSkin" left={8} top={16} />
        <label style="title" textColor={role.text} text="商品小铺" left={96} top={32} />
        <group id="grpItem" right={16} top={32} height={48}>
          <image source="kit_json.capsule" {...FULL} />
          <group
            left={18}
            right={18}
            verticalCenter={0}
            layout={{ type: 'horizontal', gap: 6, verticalAlign: 'middle' }}
          >
            <label id="labName" size={22} textColor={role.textLong} />
            <image id="imgIcon" width={38} height={38} />
            <label id="labCount" size={22} bold textColor={role.text} />
          </group>
        </group>
      </group>
    </Room>
  </skin>,
);

/**
 * Shared by both selected states, so that a pressed flap which is already open doesn't close for a
 * moment.
 */
const OPEN = { source: `${A}flap_open.png` };
/**
 * The name moves down by 6, from 26 to 32, along with the open flap.
 */
const NAME = { textColor: color.white, top: 32 };
// The width must equal `FLAP` in the view, which works out the strip's width and its scrolling
// from that number. The height is that of the scroller.
skin(
  'CommodityShopCityListSkin',
  <skin width={137} height={104} states={['up', 'down', 'upAndSelected', 'downAndSelected']}>
    <image source={`${A}flap.png`} {...FULL} when={{ upAndSelected: OPEN, downAndSelected: OPEN }} />
    <label
      id="labName"
      size={24}
      bold
      textColor="#1F3F7C"
      horizontalCenter={0}
      top={26}
      when={{ upAndSelected: NAME, downAndSelected: NAME }}
    />
  </skin>,
);

/**
 * Two shelves of 278 and a gap of 10 make the page's 566; two rows of 218 and a gap of 4 make the
 * 440 of the group around the list. A change to one of these numbers needs the others to follow.
 */
const SHELF = { type: 'tile', requestedColumnCount: 2, horizontalGap: 10, verticalGap: 4 } as const;
// The list hangs by its bottom edge, so a single row stands on the lower board, from 222 on, and
// not at the top. The bundle is 600 wide and begins 17 left of the page, so it sticks out by 17 on
// both sides. Three tags of 116 with gaps of 8 take 364, which from 24 ends at 388, just before
// the price at 396; a fourth would run into it. The button and the stamp share one place, and the
// page shows one or the other.
skin(
  'CommodityShopPanelSkin',
  <skin width={566} height={710}>
    <group width={566} height={440}>
      <list id="listGoods" itemRenderer="CommodityShopList" horizontalCenter={0} bottom={0} layout={SHELF} />
    </group>
    <group id="grpDown" left={-17} top={446} width={600} height={260}>
      <group horizontalCenter={0} top={1} height={30}>
        <rect fill="#FFF6E2" radius={8} {...FULL} />
        <label id="labName" size={20} bold textColor={role.text} left={16} right={16} top={4} />
      </group>
      <image source={`${A}bundle.png`} top={34} />
      <list
        id="listBundle"
        itemRenderer="CommodityShopList1"
        left={24}
        top={52}
        layout={{ type: 'horizontal', gap: 8 }}
      />
      <group left={396} top={52} width={180} height={156}>
        <image source={`${A}price.png`} {...FULL} />
        <label
          id="labTips"
          size={20}
          lineSpacing={4}
          textAlign="center"
          textColor={role.textLong}
          horizontalCenter={0}
          top={8}
        />
        <Btn id="btnBuy" kind="primary" left={6} right={6} bottom={9} height={88} />
        <image
          id="imgYyy"
          source="assets/ui/places/boutique/owned.png"
          width={92}
          height={92}
          horizontalCenter={0}
          top={56}
        />
      </group>
    </group>
  </skin>,
);

/** The drawing hangs on the wall, what is made from it stands before it. */
skin(
  'CommodityShopListSkin',
  <skin width={278} height={218}>
    <image source={`${A}niche.png`} {...FULL} />
    <component id="slotItem" class="SlotCommShop" skinName="ProductOnShelfSkin" touchEnabled />
    <group id="grpItem1" left={166} top={20} layout={{ type: 'horizontal', gap: 4, verticalAlign: 'middle' }}>
      <image id="imgCoupon" width={46} height={46} />
      <label size={24} bold textColor={role.text} text="1" />
    </group>
    <button id="btnAD" left={140} top={68} width={126} height={88} />
    <image id="imgYyy" source="assets/ui/places/boutique/owned.png" width={96} height={96} left={164} top={40} />
    <image id="imgGx" source="kit_json.tick" right={14} top={166} />
  </skin>,
);
// As large as the shelf it lies on, so its places are the shelf's too. The picture ends at 140,
// where the button of the shelf begins. Unlike the tag, it has no part for a count.
skin(
  'ProductOnShelfSkin',
  <skin width={278} height={218}>
    <image id="imgIcon" width={130} height={130} left={10} top={34} />
    <label id="labName" size={22} bold textColor={role.text} horizontalCenter={0} top={172} />
  </skin>,
);

// The tick sticks out by 4 at the corner, half the gap between two tags, so it doesn't touch the
// next one.
skin(
  'CommodityShopList1Skin',
  <skin width={116} height={156}>
    <component id="slotItem" class="SlotCommShop" skinName="ProductOnTagSkin" touchEnabled />
    <image id="imgGx" source="kit_json.tick" right={-4} top={-4} />
  </skin>,
);
// The white plate behind the count has no width of its own and is held at its right edge, so it
// grows to the left when it is given one. The count ends 8 before that edge. A long name is kept
// to 104 of the tag's 116, which leaves 6 on both sides.
skin(
  'ProductOnTagSkin',
  <skin width={116} height={156}>
    <image source={`${A}tag.png`} {...FULL} />
    <image id="imgIcon" width={92} height={92} horizontalCenter={0} top={12} />
    <rect id="imgCount" fill={color.white} alpha={0.94} radius={14} right={8} top={80} width={0} height={28} />
    <label id="labCount" size={20} bold textColor={role.text} right={16} top={83} />
    <label id="labName" size={20} bold textColor={role.text} horizontalCenter={0} top={114} maxWidth={104} />
  </skin>,
);
