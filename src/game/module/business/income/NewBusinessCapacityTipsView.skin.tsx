import { color, FULL, role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';

/** The heap in the window is as high as the player's store is full. */
skin(
  'NewBusinessCapacityTipsViewSkin',
  <skin>
    <component id="touchBg" class="Shade" />
    <group id="grpShowAction" width={640} height={940} horizontalCenter={0} verticalCenter={14}>
      <image source="night_shop_png" width={700} height={1020} left={-30} top={-40} />
      <label id="labTitle" size={34} fontFamily="title, syht" textColor="#FFEFC8" horizontalCenter={0} top={4} />
      <scroller
        left={40}
        top={168}
        width={560}
        height={352}
        scrollPolicyX="off"
        scrollPolicyY="off"
        touchEnabled={false}
      >
        <group>
          <group id="grpHeap" width={560} height={352} includeInLayout={false}>
            <image source="takings_png" width={500} height={150} left={30} top={204} />
            <image source="sleeping_cat_png" width={330} height={216} left={106} top={78} />
            <image source="takings_front_png" width={440} height={70} left={64} top={284} />
            <image source="snore_png" width={104} height={96} left={52} top={64} />
          </group>
        </group>
      </scroller>
      <image source="night_sill_png" width={640} height={400} top={168} touchEnabled={false} />
      <component
        id="bar"
        class="ProgressBarEx"
        skinName="ProgressBarExSkin"
        thumbSoure="kit_json.bar_gold"
        bgSoure="kit_json.bar_track"
        maximum={100}
        slideDuration={0}
        left={90}
        width={460}
        top={518}
      />
      <label
        id="labFull"
        style="caption"
        bold
        textColor={color.white}
        stroke={2}
        strokeColor={color.plum[700]}
        text="已存满"
        horizontalCenter={0}
        top={518}
      />

      <image source="long_slip_png" width={580} height={310} left={30} top={548} />
      <group left={40} top={548} width={560} height={290}>
        <image id="imgCoin" width={56} height={56} left={22} top={10} />
        <label id="labRate" style="heading" fontFamily="syht" textColor={color.blush[700]} left={92} top={20} />
        <label id="labTime" style="caption" textColor={role.textLong} right={52} top={18} />
        <group right={52} top={62} layout={{ type: 'horizontal', gap: 2 }}>
          <label id="labCapacity" style="caption" textColor={role.textSoft} />
          <label id="labCapacityNum" style="caption" bold textColor={role.textSoft} />
        </group>
        <list
          id="list"
          itemRenderer="NewBusinessCapacityTipsList"
          left={20}
          right={20}
          top={112}
          layout={{ type: 'tile', requestedColumnCount: 2, horizontalGap: 8, verticalGap: 0 }}
        />
      </group>
      <group left={0} right={0} bottom={16} height={80}>
        <Btn id="btnShop" kind="primary" label="提升店铺" width={320} horizontalCenter={0} />
        <group id="grpStar" {...FULL}>
          <Btn id="btnMake" kind="plain" label="制作服装" width={250} left={52} />
          <Btn id="btnClothes" kind="primary" label="服装商店" width={250} right={52} />
        </group>
      </group>
    </group>
  </skin>,
);
