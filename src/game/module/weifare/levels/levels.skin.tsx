import { color, FULL, opacity, role, size, skin } from '#engine/skin';
import { Btn, RoundBtn } from '#skins/buttons';
import { BEYOND, Panorama, Room } from '#skins/rooms';

const A = 'assets/ui/places/ballroom/';
const IVORY = '#FFF8E6';
const GOLD = '#FFE39A';
/** The marble that the gifts lie on; her step is higher up. */
const MARBLE = 336;
const STEP = 416;

skin(
  'PrivilegeTipsViewSkin',
  <skin>
    <Room ground={<rect fill="#F1DDBB" {...FULL} />}>
      <Panorama source={`${A}hall.jpg`} height={1410} bottom={150} />
      <image source={`${A}shadow.png`} horizontalCenter={-4} bottom={394} />
      <rect id="grpTouch" alpha={0} left={0} right={0} top={212} bottom={MARBLE} touchEnabled />
      <group id="grpSuits" width={0} height={0} horizontalCenter={0} bottom={STEP} touchEnabled={false}>
        <image id="imgSuit0" x={0} y={0} />
        <image id="imgSuit1" x={0} y={0} visible={false} />
      </group>
      <label id="labStep" size={40} bold textColor={GOLD} horizontalCenter={0} bottom={357} />

      <button id="btnBack" skinName="BackBtnSkin" left={8} top={16} />
      <group left={88} top={28} height={56}>
        <rect fill={color.plum[900]} alpha={0.66} radius={28} {...FULL} />
        <label id="labTitle" style="heading" textColor={IVORY} left={29} right={29} verticalCenter={-2} />
      </group>
      <group width={688} horizontalCenter={0} top={104} height={104}>
        <rect fill={color.plum[900]} alpha={0.72} radius={30} {...FULL} />
        <label id="labOwn" size={30} bold textColor={GOLD} left={28} top={32} />
        <component id="pearls" class="PearlString" left={138} top={14} />
        <label id="labExp" size={22} bold textColor={IVORY} right={28} top={18} />
        <group id="grpNext" left={140} top={60} height={30} layout={{ type: 'horizontal', gap: 0 }}>
          <label size={22} textColor={IVORY} text="再获得" />
          <label id="labLeft" size={22} bold textColor="#8FF0B4" />
          <label size={22} textColor={IVORY} text="充值经验可升为" />
          <label id="labNext" size={22} bold textColor="#FFB3C0" />
        </group>
        <label id="labTop" size={22} textColor={IVORY} text="到顶了，上面只剩吊灯。" left={140} top={60} />
      </group>

      <RoundBtn id="btnLeft" glyph="back" left={13} bottom={648} />
      <image id="imgLeftRed" source="commom_json.com_red" left={74} bottom={706} />
      <RoundBtn id="btnRight" glyph="next" right={13} bottom={648} />
      <image id="imgRightRed" source="commom_json.com_red" right={18} bottom={706} />

      <rect fill="#EBD7C8" left={-size.stage.w} right={-size.stage.w} bottom={BEYOND} height={-BEYOND} />
      <Panorama source={`${A}marble.png`} height={360} bottom={0} />
      <group width={720} height={MARBLE} horizontalCenter={0} bottom={0}>
        <label id="labGift" style="heading" left={28} top={30} />
        <label id="labMissing" size={20} textColor={role.textLong} left={216} width={286} textAlign="right" top={44} />
        <scroller left={24} top={88} width={480} height={114}>
          <list id="list" itemRenderer="SlotPassCheck" layout={{ type: 'horizontal', gap: 10 }} />
        </scroller>
        <Btn id="btnReceive" kind="primary" size="l" label="领  取" left={24} top={222} width={478} height={96} />
        <image id="imgRed" source="commom_json.com_red" left={482} top={218} />
        <image id="imgTaken" source={`${A}taken.png`} width={116} height={116} left={205} top={210} />
        <group id="grpWeek" right={24} top={40} width={176} height={280} touchEnabled>
          <component id="week" class="RewardLiheCom" skinName="WeeklyGiftSkin" horizontalCenter={0} top={56} />
          <image source={`${A}bell.png`} width={176} height={206} horizontalCenter={0} top={0} />
          <label style="strong" textColor={role.text} text="每周礼包" horizontalCenter={0} top={210} />
          <label id="labWeek" style="caption" textColor={role.textSoft} horizontalCenter={0} top={244} />
          <image id="imgWeekRed" source="commom_json.com_red" right={10} top={10} />
        </group>
      </group>
    </Room>
  </skin>,
);

/** Under its bell the box needs no stand, and its light stays inside. */
skin(
  'WeeklyGiftSkin',
  <skin width={112} height={112}>
    <image id="imgLight" source="kit_json.rays" width={116} height={116} horizontalCenter={0} verticalCenter={0} />
    <image id="imgBg" alpha={0} />
    <image
      id="imgReward"
      source="commom_json.ui_lihe_nor"
      width={88}
      height={88}
      horizontalCenter={0}
      verticalCenter={0}
    />
  </skin>,
);

/** The middle of the brooch. */
const BROOCH = 372;
const Gifts = ({ id, title, top }: { id: string; title: string; top: number }) => (
  <group left={0} right={0} top={top}>
    <label style="strong" textColor={role.text} text={title} horizontalCenter={0} top={0} />
    <list
      id={id as 'list'}
      itemRenderer="SlotItemVipUp"
      horizontalCenter={0}
      top={44}
      layout={{ type: 'tile', horizontalGap: 14, verticalGap: 10 }}
    />
  </group>
);

skin(
  'RechargeVipUpTipsViewSkin',
  <skin>
    <group id="backdrop" touchEnabled>
      <rect fill={color.scrim} alpha={opacity.scrim} {...FULL} />
    </group>
    <group id="content" {...FULL}>
      <group width={720} height={1280} horizontalCenter={0} verticalCenter={0}>
        <image source={`${A}rays.png`} width={720} height={720} top={BROOCH - 360} />
        <group id="grpThing" width={268} height={276} x={226} y={BROOCH - 134} touchEnabled>
          <image source={`${A}brooch.png`} {...FULL} />
          <label id="labLevel" size={104} bold textColor={color.white} horizontalCenter={0} top={76} />
        </group>
        <group id="grpRibbon" x={80} y={BROOCH + 118} width={560} height={130}>
          <image source={`${A}ribbon.png`} {...FULL} />
          <group horizontalCenter={0} top={34} layout={{ type: 'horizontal', gap: 14 }}>
            <label id="labOld" style="title" size={42} textColor={color.white} />
            <label style="title" size={42} textColor={color.white} text="→" />
            <label id="labNew" style="title" size={42} textColor={color.white} />
          </group>
        </group>
        <group id="grpChange" x={44} y={BROOCH + 262} width={632} height={470} touchEnabled>
          <image source="kit_json.tag" {...FULL} />
          <Gifts id="listWeek" title="每周礼包" top={38} />
          <Gifts id="listLevel" title="等级礼" top={248} />
        </group>
        <group id="grpTouchClose" height={38} horizontalCenter={0} touchEnabled={false}>
          <rect fill={color.plum[900]} alpha={0.72} radius={19} {...FULL} />
          <label size={22} textColor="#FFE9DC" text="点击空白处继续" left={24} right={24} verticalCenter={-1} />
        </group>
      </group>
    </group>
  </skin>,
);
