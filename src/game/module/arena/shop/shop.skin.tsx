import { color, FULL, role, skin } from '#engine/skin';
import { BEYOND, Panorama, Room } from '#skins/rooms';

const A = 'assets/ui/places/exchange/';
const [GOLD, LACQUER] = ['#FFE9BE', '#8E1F22'];
/** The hall begins at 146, its counter at 464; the shelves stand from 576 on. */
const [HALL, COUNTER, SHELF] = [146, 464, 576];
const ROW = 236;

skin(
  'ArenaShopViewSkin',
  <skin>
    <Room ground={<rect fill="#A8302A" {...FULL} touchEnabled />}>
      <group left={0} right={0} top={HALL} height={430}>
        <Panorama source={`${A}hall.jpg`} height={430} />
        <group width={720} horizontalCenter={0}>
          <group id="grpPosition" x={360} y={COUNTER - HALL + 6} width={2} height={2} />
          <group left={464} top={34} width={248} height={152}>
            <image source={`${A}label.png`} {...FULL} />
            <image id="imgType" width={40} height={40} left={14} top={16} />
            <label
              id="labSuitName"
              size={28}
              fontFamily="title, syht"
              textColor={LACQUER}
              left={60}
              top={20}
              maxWidth={164}
            />
            <label id="labsuitNum" size={28} bold textColor={role.text} left={18} top={66} />
            <label id="labTime" style="caption" textColor={role.textSoft} left={18} top={108} />
            <group id="grpEndTime" right={0} top={164} height={40}>
              <rect fill={LACQUER} radius={20} {...FULL} />
              <group left={16} right={16} height={40} layout={{ type: 'horizontal', gap: 8, verticalAlign: 'middle' }}>
                <label style="caption" textColor={GOLD} text="距赛季结束" />
                <label id="labEndTime" size={24} bold textColor={GOLD} />
              </group>
            </group>
          </group>
        </group>
        <scroller id="scrollerTabBar" width={708} horizontalCenter={0} top={336} height={92}>
          <tabbar
            id="tabBar"
            itemRenderer="TabItem"
            itemRendererSkinName="ArenaShopTabSkin"
            layout={{ type: 'horizontal', gap: 0 }}
          />
        </scroller>
      </group>
      <group width={720} horizontalCenter={0} top={SHELF} touchEnabled={false}>
        {[0, 1, 2, 3, 4].map(row =>
          [0, 1, 2].map(i => (
            <image source={`${A}shelf_${i}.png`} width={240} height={ROW} left={240 * i} top={row * ROW} />
          )),
        )}
      </group>
      <scroller id="scroller" width={720} horizontalCenter={0} top={SHELF} bottom={BEYOND}>
        <list
          id="dgItemsList"
          itemRenderer="ArenaShopList"
          layout={{ type: 'tile', requestedColumnCount: 3, horizontalGap: 0, verticalGap: 0, paddingBottom: 60 }}
        />
      </scroller>
      <image source={`${A}lintel.png`} left={0} right={0} top={0} height={176} />
      <image source={`${A}lintel.png`} left={0} right={0} top={-146} height={176} />
      <button id="btnBack" skinName="BackBtnSkin" left={8} top={64} />
      <label style="title" textColor={GOLD} text="竞技商店" left={96} top={78} />
    </Room>
  </skin>,
);

const LIT = { source: `${A}plate_on.png` };
skin(
  'ArenaShopTabSkin',
  <skin width={236} height={92} states={['up', 'down']}>
    <image source={`${A}plate_off.png`} width={228} height={92} horizontalCenter={0} when={{ down: LIT }} />
    <label
      id="labelDisplay"
      size={24}
      bold
      textColor={GOLD}
      horizontalCenter={0}
      top={31}
      when={{ down: { textColor: LACQUER } }}
    />
  </skin>,
);

skin(
  'ArenaShopListSkin',
  <skin width={240} height={ROW}>
    <image id="imgShelf" {...FULL} />
    <group id="container" width={240} height={ROW} horizontalCenter={0}>
      <component
        id="slotItem"
        class="SlotItem"
        skinName="SlotItemSmallSkin"
        left={70}
        top={12}
        scaleX={0.84}
        scaleY={0.84}
      />
      <image id="eNewImage" source="commom_json.com_red" width={22} height={22} right={58} top={8} />
      <image source={`${A}label.png`} width={206} height={110} horizontalCenter={0} top={112} />
      <label id="eNameLabel" size={20} bold textColor={role.text} horizontalCenter={0} top={121} maxWidth={190} />
      <group
        horizontalCenter={0}
        top={144}
        height={34}
        layout={{ type: 'horizontal', gap: 2, verticalAlign: 'middle' }}
      >
        <image id="imgDan" width={33} height={34} />
        <label id="labDanTips" style="caption" size={18} textColor={role.textSoft} />
      </group>
      <group
        id="eItemGroup"
        horizontalCenter={0}
        top={180}
        height={30}
        layout={{ type: 'horizontal', gap: 5, verticalAlign: 'middle' }}
      >
        <image id="eMoneyImage" width={28} height={28} />
        <label id="eCountLabel" size={22} bold textColor="#A8324C" />
        <group id="grpBuy" width={58} height={30}>
          <rect fill={color.mint[500]} radius={15} {...FULL} />
          <label size={18} bold textColor={color.white} text="兑换" horizontalCenter={0} verticalCenter={-1} />
        </group>
      </group>
      <group id="imgYyy" horizontalCenter={0} top={180} width={90} height={32} rotation={-4}>
        <rect fill={color.gold[500]} radius={16} {...FULL} />
        <label size={20} bold textColor={color.white} text="已有" horizontalCenter={0} verticalCenter={-1} />
      </group>
    </group>
  </skin>,
);
