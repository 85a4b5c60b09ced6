import { bind, color, FULL, role, size, skin } from '#engine/skin';
import { AdDialog } from '#skins/adDialog';
import { RoundBtn } from '#skins/buttons';
import { Answers, Popup } from '#skins/frames';
import { GoodsPanel } from '#skins/goodsPanel';
import { BEYOND } from '#skins/rooms';

const A = 'assets/ui/places/boutique/';
const [GOLD, CHERRY] = ['#FFE9BE', '#A92444'];
/** The sign ends at 146, the room at 616; then come the tabs, then the rails. */
const [ROOM, TABS, RAILS] = [146, 616, 712];

skin(
  'ShopClothesViewSkin',
  <skin>
    <group id="backdrop" touchEnabled>
      <rect fill="#F6EADF" {...FULL} />
    </group>
    <group id="content" {...FULL}>
      <image source={`${A}wall.jpg`} left={0} right={0} top={RAILS} bottom={BEYOND} />
      <scroller id="scroller" left={0} right={0} top={RAILS} bottom={0}>
        <component
          id="list"
          class="CustomList"
          itemRenderer="ShopClotheItem"
          layout={{ type: 'tile', requestedColumnCount: 4, paddingTop: 20, paddingBottom: 24 }}
        />
      </scroller>
      <group left={0} right={0} top={0} height={TABS} touchEnabled>
        <image source={`${A}room.jpg`} horizontalCenter={0} top={ROOM - 10} width={960} height={490} />
        <component
          id="info"
          class="ShopClothesInfoPanel"
          width={720}
          horizontalCenter={0}
          top={ROOM}
          height={TABS - ROOM}
        />
      </group>
      <group left={0} right={0} top={TABS} height={100} touchEnabled>
        <image source={`${A}tabs.png`} left={0} right={0} height={116} />
        <component
          id="tabBar"
          class="ScrollTabBar"
          itemRenderer="ShopClothesTab"
          left={6}
          right={6}
          top={4}
          height={92}
          indexRight={7}
        />
        <image id="imgMore" source={`${A}more.png`} width={44} right={0} top={4} touchEnabled={false} />
      </group>
      <group left={0} right={0} top={0} height={ROOM} touchEnabled>
        <rect fill="#6B4560" left={0} right={0} top={BEYOND} height={size.stage.beyond + 1} />
        <image source={`${A}fascia.png`} left={0} right={0} height={204} />
        <label style="title" textColor={GOLD} text="服装商店" left={96} top={78} />
      </group>
      <button id="btnBack" skinName="BackBtnSkin" left={8} top={64} />
    </group>
  </skin>,
);

const CHOSEN = { textColor: CHERRY };
const LIT = { visible: true };
skin(
  'ShopClothesTabSkin',
  <skin width={96} height={92} states={['up', 'down', 'upAndSelected', 'downAndSelected']}>
    <rect
      fill="#FFF8EC"
      radius={14}
      left={3}
      right={3}
      top={4}
      bottom={4}
      visible={false}
      when={{ upAndSelected: LIT, downAndSelected: LIT }}
    />
    <image id="imgKind" width={58} height={58} horizontalCenter={0} top={6} />
    <label
      size={20}
      bold
      textColor={GOLD}
      text={bind('data.label')}
      horizontalCenter={0}
      top={62}
      when={{ upAndSelected: CHOSEN, downAndSelected: CHOSEN }}
    />
  </skin>,
);

skin(
  'ShopClotheItemSkin',
  <skin width={174} height={238} states={['up', 'down']}>
    <image id="imgRail" source={`${A}rail.png`} height={40} top={2} />
    <group id="container" width={174} height={238}>
      <image id="imgLight" source={`${A}light.png`} horizontalCenter={0} top={0} visible={false} />
      <image id="imgHanger" source={`${A}hanger.png`} width={92} height={48} horizontalCenter={0} top={2} />
      <image id="imgClothes" width={138} height={138} horizontalCenter={0} top={22} />
      <image id="imgOwned" source={`${A}owned.png`} width={72} height={72} right={8} top={88} />
      <image id="imgLock" source="kit_json.lock" width={48} height={48} horizontalCenter={0} top={72} />
      <image id="imgTicket" width={160} height={80} horizontalCenter={0} top={152} />
      <label id="labName" size={20} bold textColor={role.text} horizontalCenter={0} top={168} maxWidth={146} />
      <group
        id="grpPrice"
        horizontalCenter={0}
        top={194}
        height={28}
        layout={{ type: 'horizontal', gap: 5, verticalAlign: 'middle' }}
      >
        <image id="imgMoney" width={26} height={26} />
        <label id="labPrice" size={20} bold textColor={CHERRY} />
      </group>
      <label id="labLock" size={20} textColor={role.textSoft} horizontalCenter={0} top={196} />
    </group>
  </skin>,
);

const Worth = ({ id, theme }: { id: string; theme: number }) => (
  <group height={40} layout={{ type: 'horizontal', gap: 5, verticalAlign: 'middle' }}>
    <image source={`commom_json.arena_attr_type_${theme}`} width={38} height={38} />
    <label id={id} style="strong" size={24} textColor={role.text} />
  </group>
);

/** The dummy stands before the curtain at the left, the card with its words at the right. */
skin(
  'ShopClothesInfoPanelSkin',
  <skin>
    <image id="imgStand" width={300} height={420} left={10} top={42} />
    <group id="grpContent" x={160} y={248} anchorX={176} anchorY={176} width={352} height={352}>
      <image id="imgShow" x={176} y={176} anchorX={176} anchorY={176} width={352} height={352} />
    </group>
    <group left={330} top={42} width={372} height={430}>
      <group id="grpCard" width={372} height={430}>
        <image source={`${A}card.png`} {...FULL} />
        <component id="starCom" class="StarCom" left={26} top={20} />
        <label id="labOwned" style="caption" textColor={role.textSoft} right={44} top={28} />
        <label id="labName" style="heading" left={28} top={56} maxWidth={304} />
        <label
          id="labDes"
          style="label"
          bold={false}
          lineSpacing={6}
          textColor={role.textLong}
          left={28}
          top={102}
          width={308}
        />
        <group left={24} top={172} layout={{ type: 'horizontal', gap: 12 }}>
          <Worth id="labCharm" theme={1} />
          <Worth id="labGrace" theme={2} />
          <Worth id="labLively" theme={3} />
        </group>
        <image source="kit_json.line" left={26} top={222} width={304} height={2} />
        <label id="labToday" style="label" textColor={role.textLong} left={28} top={234} />
        <label id="labTotal" style="label" textColor={role.textLong} left={28} top={266} />
        <group id="grpGroup" left={28} top={232} width={316} height={64}>
          <label id="labGroup" style="label" textColor={role.textLong} left={0} top={4} />
          <RoundBtn id="btnMore" glyph="plus" left={236} top={-10} scaleX={0.7} scaleY={0.7} />
          <RoundBtn id="btnRule" glyph="info" left={254} top={-188} scaleX={0.7} scaleY={0.7} />
        </group>
        <group id="grpBuy" left={28} top={296} width={316} height={88}>
          <group
            id="grpPrice"
            left={0}
            top={14}
            height={60}
            layout={{ type: 'horizontal', gap: 4, verticalAlign: 'middle' }}
          >
            <image id="imgMoney" width={38} height={38} />
            <label id="labPrice" size={32} bold textColor={CHERRY} />
          </group>
          <label id="labAdvert" size={22} bold textColor={CHERRY} text="看完就归你" left={4} top={30} />
          <button id="btnBuy" right={14} top={0} width={170} height={88} />
        </group>
        <image id="imgSoldOut" source={`${A}sold_out.png`} width={180} height={84} horizontalCenter={-8} top={302} />
        <group id="grpLock" left={28} top={234} width={316} height={150}>
          <image source="kit_json.lock" width={64} height={64} horizontalCenter={-6} top={14} />
          <label id="labLock" style="strong" textColor={role.textLong} horizontalCenter={-6} top={92} />
        </group>
      </group>
    </group>
    <group left={10} width={300} top={418} height={34}>
      <group id="grpSuit" horizontalCenter={0} height={34}>
        <rect fill={color.plum[900]} alpha={0.86} radius={17} {...FULL} />
        <label id="labSuit" size={20} bold textColor={GOLD} left={18} right={18} verticalCenter={-1} />
      </group>
    </group>
  </skin>,
);

// ---- dialogs

const Group = () => (
  <group id="grpGroup" layout={{ type: 'horizontal', gap: 8, verticalAlign: 'middle' }}>
    <label id="labGroup" style="label" textColor={role.textLong} />
    <RoundBtn id="btnRule" glyph="info" />
  </group>
);

skin(
  'ShopClothesBuyTipsViewSkin',
  <skin>
    <GoodsPanel>
      <label id="labHas" style="caption" textColor={role.textSoft} />
      <Group />
    </GoodsPanel>
  </skin>,
);

skin(
  'ShopClothesBuyGroupCntSkin',
  <skin>
    <Popup>
      <group
        left={40}
        right={40}
        top={150}
        bottom={180}
        layout={{ type: 'vertical', gap: 20, horizontalAlign: 'center' }}
      >
        <label id="labPrice" style="body" textColor={role.textLong} />
        <label id="labLeft" style="label" textColor={role.textSoft} />
      </group>
      <Answers no={['btnCancel', '取消']} yes={['btnOk', '增加']} />
    </Popup>
  </skin>,
);

skin(
  'ShopADCouponSkin',
  <skin>
    <AdDialog />
  </skin>,
);
