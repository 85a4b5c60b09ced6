import type { RowName } from '#engine';
import { color, FULL, role, skin } from '#engine/skin';
import { Btn, type ButtonKind } from '#skins/buttons';
import { BEYOND } from '#skins/rooms';

const A = 'assets/ui/places/market/';
const page = (t: string) => ({ t, percentWidth: 100, percentHeight: 100 });

/** The counter is at 396, its four signs hang from it; below stand the crates of the page. */
skin(
  'ShopPanelSkin',
  <skin>
    <image source={`${A}hall.jpg`} left={0} right={0} top={146} height={320} />
    <image source={`${A}awning.png`} left={0} right={0} top={146} height={100} />
    <group width={720} horizontalCenter={0} top={146} height={250}>
      <image source="assets/ui/places/cast/shopGirl.png" width={260} height={433} left={66} top={36} />
      <image id="imgBanner" {...FULL} />
    </group>
    <image source={`${A}stall.jpg`} left={0} right={0} top={396} bottom={BEYOND} />
    <component
      id="tabBar"
      class="ScrollTabBar"
      itemRenderer="TabItem"
      itemSkin="MarketSignSkin"
      horizontalCenter={0}
      top={412}
      height={88}
    />
    <component
      id="viewStack"
      class="ViewStackEx"
      width={720}
      horizontalCenter={0}
      top={502}
      bottom={132}
      elementsContent={['ShopWishPanel', 'ShopSpecialPanel', 'ShopOrdinaryPanel', 'ShopRedDiamondPanel'].map(page)}
    />
  </skin>,
);

const LIT = { source: `${A}sign_on.png` };
const INK = { textColor: '#6E4A0C' };
skin(
  'MarketSignSkin',
  <skin width={177} height={88} states={['up', 'down', 'upAndSelected', 'downAndSelected']}>
    <image
      source={`${A}sign_off.png`}
      width={174}
      height={88}
      horizontalCenter={0}
      when={{ upAndSelected: LIT, downAndSelected: LIT }}
    />
    <label
      id="labelDisplay"
      size={26}
      bold
      textColor={color.white}
      horizontalCenter={0}
      top={28}
      when={{ upAndSelected: INK, downAndSelected: INK }}
    />
  </skin>,
);

const CRATES = { type: 'tile', requestedColumnCount: 2, horizontalGap: 16, paddingLeft: 16, paddingTop: 12 } as const;
const WIDE_CRATES = { type: 'vertical', gap: 0, paddingLeft: 16, paddingTop: 12, paddingBottom: 8 } as const;

const Crates = ({ row, layout }: { row: RowName; layout: typeof CRATES | typeof WIDE_CRATES }) => (
  <skin>
    <scroller id="scroller" {...FULL}>
      <component id="list" class="CustomList" itemRenderer={row} layout={layout} />
    </scroller>
  </skin>
);
skin('ShopWishPanelSkin', <Crates row="ShopWishList" layout={WIDE_CRATES} />);
skin('ShopSpecialPanelSkin', <Crates row="ShopSpecialList" layout={CRATES} />);
skin('ShopOrdinaryPanelSkin', <Crates row="ShopOrdinaryList" layout={CRATES} />);
skin('ShopRedDiamondPanelSkin', <Crates row="ShopRedDiamondList" layout={WIDE_CRATES} />);

/** The last crate is the cat's. */
skin(
  'ShopSpecialListSkin',
  <skin width={336} height={208}>
    <group id="container" width={336} height={210}>
      <image id="imgBg" {...FULL} />
      <group id="grpSupply" {...FULL}>
        <image id="imgIcon" width={336} height={134} />
        <group left={146} top={26} width={168} height={86}>
          <rect fill="#B98643" radius={13} {...FULL} />
          <rect fill="#FFFDF2" radius={11} left={2} right={2} top={2} bottom={3} />
          <label id="labAmount" size={34} bold textColor={role.text} horizontalCenter={0} top={8} maxWidth={160} />
          <label id="labName" size={20} textColor={role.textLong} horizontalCenter={0} top={53} />
        </group>
      </group>
      <group id="grpCat" width={336} height={129} clip={{ x: 0, y: 0, width: 336, height: 129 }}>
        <image source={`${A}cat.png`} width={230} height={150} horizontalCenter={0} top={-2} />
      </group>
      <label id="labLeft" size={22} bold textColor={role.text} horizontalCenter={0} top={144} />
    </group>
  </skin>,
);

/** Things on straw; what can still be had stands on the board before them. */
const WideCrate = ({ kind, icon }: { kind: ButtonKind; icon?: string }) => (
  <skin width={688} height={208}>
    <group id="container" width={688} height={210}>
      <image id="imgBg" {...FULL} />
      <image id="imgIcon" width={140} height={130} left={18} top={2} />
      <list
        id="list1"
        itemRenderer="PrizeSlot"
        itemRendererSkinName="SlotItemSmallSkin"
        left={164}
        top={22}
        scaleX={0.8}
        scaleY={0.8}
        layout={{ type: 'horizontal', gap: 10 }}
      />
      <Btn id="btnBuy" kind={kind} icon={icon} right={26} top={24} width={178} />
      <label id="labLimit" size={22} bold textColor={role.text} left={34} top={144} />
      <label id="labName" size={22} bold textColor={role.text} horizontalCenter={-32} top={144} />
      <label id="labNote" size={22} textColor={role.text} right={34} top={144} />
    </group>
  </skin>
);
skin('ShopWishListSkin', <WideCrate kind="primary" />);
skin('ShopRedDiamondListSkin', <WideCrate kind="reward" icon="kit_json.emblem_gem" />);

skin(
  'ShopOrdinaryListSkin',
  <skin width={336} height={208}>
    <group id="container" width={336} height={210}>
      <image source="assets/ui/shop/box_leaf.png" {...FULL} />
      <component
        id="slotItem"
        class="PrizeSlot"
        skinName="SlotItemSmallSkin"
        left={28}
        top={22}
        scaleX={0.8}
        scaleY={0.8}
      />
      <group left={146} top={30} width={168} height={76}>
        <rect fill="#B98643" radius={13} {...FULL} />
        <rect fill="#FFFDF2" radius={11} left={2} right={2} top={2} bottom={3} />
        <group
          horizontalCenter={0}
          verticalCenter={-1}
          layout={{ type: 'horizontal', gap: 6, verticalAlign: 'middle' }}
        >
          <image id="eMoneyImage" width={40} height={40} />
          <label id="eCountLabel" size={32} bold textColor={role.text} />
        </group>
      </group>
      <label id="eNameLabel" size={22} bold textColor={role.text} horizontalCenter={0} top={144} />
    </group>
  </skin>,
);
