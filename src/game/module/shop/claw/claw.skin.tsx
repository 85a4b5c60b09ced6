import { color, FULL, role, size, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';

const A = 'assets/ui/places/claw/';
const CLAW = { width: 150, height: 190, top: 138 };

/** The machine, 656 wide, stands in the middle: a lit sign, the glass, the desk, and the boxes with prizes. */
skin(
  'XbGainTipSkin',
  <skin>
    <component class="Shade" />
    <group id="grpShowAction" width={720} height={1030} horizontalCenter={0} verticalCenter={0}>
      <image source={`${A}cabinet.png`} left={12} right={12} top={-10} bottom={-40} />
      <label id="labTitle" style="title" size={42} textColor="#FFF3CE" horizontalCenter={0} top={28} />
      <image source={`${A}glass.png`} width={620} height={250} left={50} top={112} />
      <image id="imgGaze" source={`${A}gaze.png`} width={68} height={22} x={453} y={219} />
      <image source={`${A}claw.png`} left={150} {...CLAW} />
      <component id="slotGift" class="SlotItem" skinName="PrizeInClawSkin" x={165} y={216} touchEnabled />
      <image id="imgFingers" source={`${A}fingers.png`} x={225} anchorX={75} {...CLAW} touchEnabled={false} />
      <group id="grpAmount" left={165} top={292} width={120} height={30} touchEnabled={false}>
        <rect fill={color.white} alpha={0.95} radius={15} {...FULL} />
        <label id="labAmount" size={20} bold textColor={role.text} horizontalCenter={0} verticalCenter={-1} />
      </group>
      <group left={546} top={134} width={108} height={58} rotation={4}>
        <rect fill="#FFF8DC" radius={8} {...FULL} />
        <label
          size={18}
          bold
          lineSpacing={4}
          textAlign="center"
          textColor="#8A1D50"
          text={'奖品不含猫\n猫有意见'}
          horizontalCenter={0}
          verticalCenter={0}
        />
      </group>

      <image source={`${A}desk.png`} left={50} top={358} />
      <group left={76} top={358} height={136} layout={{ type: 'vertical', gap: -16, verticalAlign: 'middle' }}>
        <group height={64}>
          <label id="labDis" size={24} bold textColor={role.text} />
          <label id="labItemCount" size={22} textColor={role.textLong} left={-10} top={34} />
        </group>
        <toggle id="cboxAd" skinName="ClawCheckSkin" />
      </group>
      <image source={`${A}stick.png`} width={80} height={98} left={522} top={292} />
      <button id="btnAd" left={470} top={390} width={184} height={88} />

      <scroller id="scroller" left={56} top={506} width={608} height={520}>
        <group layout={{ type: 'vertical', gap: 7 }}>
          <component id="boxGoods" class="PrizeBox" />
          <component id="boxGift" class="PrizeBox" />
          <component id="boxPack" class="PrizeBox" />
        </group>
      </scroller>
      <button id="btnClose" skinName="CloseBtnSkin" left={640} top={-26} />
    </group>
  </skin>,
);

skin(
  'ClawCheckSkin',
  <skin height={size.touch} states={['up', 'down', 'disabled']}>
    <group verticalCenter={0} layout={{ type: 'horizontal', gap: 6, verticalAlign: 'middle' }}>
      <image source="kit_json.check_off" width={34} height={34} when={{ down: { source: 'kit_json.check_on' } }} />
      <label id="labelDisplay" size={20} textColor={role.textLong} />
    </group>
  </skin>,
);

skin(
  'PrizeInClawSkin',
  <skin width={120} height={106}>
    <image id="imgIcon" width={88} height={88} horizontalCenter={0} top={0} />
  </skin>,
);

/** Prizes stand in the light, words on the flap below them. */
skin(
  'PrizeBoxSkin',
  <skin width={608} height={164}>
    <image source="assets/ui/shop/panel_xbbj_di2.png" />
    <image id="imgIcon" width={108} height={100} left={12} top={16} />
    <list
      id="listGifts"
      itemRenderer="PrizeSlot"
      itemRendererSkinName="PrizeSlotSkin"
      left={126}
      top={16}
      layout={{ type: 'horizontal', gap: 8 }}
    />
    <Btn id="btnBuy" kind="primary" right={18} top={22} width={172} height={84} />
    <group left={24} top={128} layout={{ type: 'horizontal', gap: 28 }}>
      <label id="labLimit" size={20} textColor={role.text} />
      <label id="labBefore" size={20} textColor={role.textLong} />
    </group>
    <label id="labNote" size={20} textColor={role.textLong} right={24} top={128} />
  </skin>,
);

skin(
  'PrizeSlotSkin',
  <skin width={84} height={104}>
    <image id="imgGround" source="kit_json.slot_0" left={4} top={0} width={76} height={76} />
    <image id="imgIcon" width={56} height={56} horizontalCenter={0} top={3} />
    <group left={0} right={0} top={50} height={26}>
      <rect id="imgCount" fill={color.white} alpha={0.94} radius={12} right={2} top={0} width={0} height={26} />
      <label id="labCount" size={20} bold textColor={role.text} right={9} top={2} />
    </group>
    <label id="labName" size={20} bold textColor={role.text} horizontalCenter={0} top={77} maxWidth={92} />
  </skin>,
);
