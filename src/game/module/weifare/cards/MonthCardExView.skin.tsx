import { color, FULL, role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { Room, RoomHead, Wall } from '#skins/rooms';

const A = 'assets/ui/places/year/';

skin(
  'MonthCardExViewSkin',
  <skin>
    <Room ground={<Wall source={`${A}case.jpg`} />}>
      <scroller id="scroller" width={720} horizontalCenter={0} top={100} bottom={0}>
        <list
          id="list"
          itemRenderer="MonthCardExList"
          layout={{
            type: 'tile',
            requestedColumnCount: 3,
            horizontalGap: 10,
            verticalGap: 12,
            paddingLeft: 17,
            paddingTop: 14,
            paddingBottom: 16,
          }}
        />
      </scroller>
      <RoomHead backId="btnBack" title="全年赠礼" ink="#FFFBEA" />
      <label id="labState" size={22} bold textColor="#E4FFF8" right={28} top={46} />
    </Room>
  </skin>,
);

const NOW = { current: { source: `${A}plate_now.png` } };
skin(
  'MonthCardExListSkin',
  <skin width={222} height={276} states={['normal', 'current']}>
    <image source={`${A}now.png`} left={-20} top={-20} width={262} height={316} only="current" />
    <image id="imgPlace" {...FULL} />
    <image source={`${A}plate.png`} width={84} height={46} horizontalCenter={0} top={4} when={NOW} />
    <label
      id="labMonth"
      size={24}
      bold
      textColor="#5A3A0C"
      horizontalCenter={0}
      top={7}
      when={{ current: { textColor: color.white } }}
    />
    <component
      id="slot"
      class="SlotItem"
      skinName="MonthCardExSlotSkin"
      width={104}
      height={104}
      horizontalCenter={0}
      top={58}
      touchEnabled
    />
    <image id="imgLock" source="kit_json.lock" width={56} height={56} horizontalCenter={0} top={88} />
    <image id="imgTick" source="kit_json.tick" width={56} height={56} right={30} top={118} />
    <group id="grpName" horizontalCenter={0} top={166} height={30} touchEnabled={false}>
      <rect fill={color.white} alpha={0.88} radius={15} {...FULL} />
      <label id="labName" size={20} bold textColor={role.text} left={12} right={12} verticalCenter={-1} />
    </group>
    <group id="grpNew" left={12} top={54} height={30} touchEnabled={false}>
      <rect fill={color.blush[500]} radius={15} {...FULL} />
      <label size={20} bold textColor={color.white} text="新到的" left={10} right={10} verticalCenter={-1} />
    </group>
    <label id="grpHint" size={20} bold textColor="#5A2C3C" text="有星耀卡就能领" horizontalCenter={0} top={222} />
    <Btn id="btnGet" kind="primary" size="s" label="领取" horizontalCenter={0} top={192} width={176} height={88} />
    <image id="imgRed" source="commom_json.com_red" right={16} top={196} />
  </skin>,
);

/** Nothing but the piece: it lies on satin. */
skin(
  'MonthCardExSlotSkin',
  <skin width={104} height={104}>
    <image id="imgIcon" {...FULL} />
  </skin>,
);
