import { eStoreType } from '#config/rows/shop';
import { bind, color, FULL, role, skin } from '#engine/skin';
import { BEYOND } from '#skins/rooms';

const A = 'assets/ui/places/exchange/';
const GOLD = '#FFE9BE';
/** The hall begins at 146, its counter's front at 464; the shelves stand from 576 on. */
const [HALL, SHELF, ROW] = [146, 576, 190];
const shop = (store: eStoreType) => ({ t: 'ExchangeShopPanel', store, percentWidth: 100, percentHeight: 100 });

skin(
  'ExchangePanelSkin',
  <skin>
    <rect fill="#A8302A" left={0} right={0} top={HALL} bottom={BEYOND} />
    <group width={720} horizontalCenter={0} top={SHELF}>
      {[0, 1, 2, 3, 4].map(row =>
        [0, 1, 2].map(i => (
          <image source={`${A}shelf_${i}.png`} width={240} height={ROW} left={240 * i} top={row * ROW} />
        )),
      )}
    </group>
    <component
      id="viewStack"
      class="ViewStackEx"
      width={720}
      horizontalCenter={0}
      top={SHELF}
      bottom={132}
      elementsContent={[shop(eStoreType.PASS_CHECK), shop(eStoreType.ARENA), shop(eStoreType.GUILD)]}
    />
    <group left={0} right={0} top={HALL} height={SHELF - HALL} touchEnabled>
      <group width={720} horizontalCenter={0}>
        <image source={`${A}hall.jpg`} width={720} height={430} />
        {[0, 2].map(i => (
          // Wide screens see more of the wall, as in a mirror.
          <image source={`${A}hall.jpg`} x={720 * i} scaleX={-1} width={720} height={430} includeInLayout={false} />
        ))}
        <image id="imgBanner" width={720} height={140} />
        <image source={`${A}foot.png`} width={560} height={340} left={80} top={18} />
        <group id="grpBeam" x={360} y={88} anchorX={280} anchorY={70} width={560} height={340}>
          <image id="imgCoins" width={150} height={112} left={22} top={166} />
          <image id="imgBest" width={170} height={170} left={380} top={72} />
          <image source={`${A}beam.png`} {...FULL} />
        </group>
      </group>
      <component
        id="tabBar"
        class="ScrollTabBar"
        itemRenderer="ExchangeTab"
        horizontalCenter={0}
        top={336}
        height={92}
      />
    </group>
  </skin>,
);

const LIT = { source: `${A}plate_on.png` };
const INK = { textColor: '#8E1F22' };
skin(
  'ExchangeTabSkin',
  <skin width={236} height={92} states={['up', 'down', 'upAndSelected', 'downAndSelected']}>
    <image
      source={`${A}plate_off.png`}
      width={228}
      height={92}
      horizontalCenter={0}
      when={{ upAndSelected: LIT, downAndSelected: LIT }}
    />
    <group horizontalCenter={0} top={12} height={66} layout={{ type: 'horizontal', gap: 8, verticalAlign: 'middle' }}>
      <image id="imgCoin" width={40} height={40} />
      <label
        size={24}
        bold
        textColor={GOLD}
        text={bind('data.label')}
        when={{ upAndSelected: INK, downAndSelected: INK }}
      />
    </group>
  </skin>,
);

skin(
  'ExchangeShopPanelSkin',
  <skin>
    <scroller {...FULL}>
      <list id="list" itemRenderer="ExchangeList" layout={{ type: 'tile', requestedColumnCount: 3 }} />
    </scroller>
  </skin>,
);

const PRICE = { type: 'horizontal', gap: 5, verticalAlign: 'middle' } as const;
skin(
  'ExchangeListSkin',
  <skin width={240} height={ROW}>
    <image id="imgShelf" {...FULL} />
    <group id="container" width={222} height={ROW} horizontalCenter={0}>
      <component
        id="slotItem"
        class="SlotItem"
        skinName="SlotItemSmallSkin"
        left={62}
        top={10}
        scaleX={0.82}
        scaleY={0.82}
      />
      <group id="grpSeason" width={98} height={98} horizontalCenter={0} top={10}>
        <image source="kit_json.slot_4" {...FULL} />
        <image id="imgSeason" width={84} height={84} horizontalCenter={0} verticalCenter={-1} />
      </group>
      <image source={`${A}label.png`} width={206} height={68} horizontalCenter={0} top={110} />
      <label id="eNameLabel" size={20} bold textColor={role.text} horizontalCenter={0} top={119} maxWidth={190} />
      <group id="grpMoney" horizontalCenter={0} top={143} height={28} layout={PRICE}>
        <image id="eMoneyImage" width={28} height={28} />
        <label id="eCountLabel" size={22} bold textColor="#A8324C" />
      </group>
      <group id="grpGoto" horizontalCenter={0} top={143} height={28} layout={PRICE}>
        <label size={22} bold textColor={color.mint[700]} text="前往 ›" />
      </group>
    </group>
  </skin>,
);
