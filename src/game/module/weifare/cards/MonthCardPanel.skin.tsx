import { type Children, color, FULL, role, skin } from '#engine/skin';
import { Clip } from '#skins/bars';
import { Btn } from '#skins/buttons';
import { BEYOND } from '#skins/rooms';

const A = 'assets/ui/places/clutch/';
const IVORY = '#FFFBEA';
/** What moves keeps its place to itself, so it has no edges to hold on to. */
const WHOLE = { percentWidth: 100, percentHeight: 100 } as const;

const Toggle = ({ id, arrow, glyph, children, ...place }: ToggleProps) => (
  <group id={id} width={220} height={88} touchEnabled touchChildren={false} {...place}>
    <image source="kit_json.btn_plain_s" left={0} right={0} top={12} height={64} />
    <group horizontalCenter={0} verticalCenter={-1} layout={{ type: 'horizontal', gap: 6, verticalAlign: 'middle' }}>
      {children}
      <group width={24} height={24}>
        <image id={arrow} source={`kit_json.glyph_${glyph}`} width={24} height={24} />
      </group>
    </group>
  </group>
);
interface ToggleProps {
  id: string;
  arrow: string;
  glyph: 'up' | 'down';
  children: Children;
  x?: number;
  y?: number;
  right?: number;
  top?: number;
}

interface CardProps {
  /** How high the pocket is, and the card's back; where that lies above the lower edge. */
  pocket: [picture: string, height: number];
  back: [picture: string, height: number, bottom: number];
  /** On the button that buys it. */
  children?: Children;
}
/** A card looks out of its pocket; on taller screens it looks out further. */
const Card = ({ pocket: [leather, high], back: [back, backHigh, bottom], children }: CardProps) => (
  <skin width={720}>
    <group id="grpCard" {...WHOLE}>
      <group left={26} top={0} width={668} height={428}>
        <image id="imgCard" {...FULL} />
        <label id="labName" style="title" size={44} textColor={color.plum[900]} left={236} top={50} />
        <label id="labDays" size={22} bold textColor={color.plum[900]} left={236} top={112} />
        <Clip id="mcStars1" effectSource="card_stars" left={36} top={30} width={300} height={120} />
        <Clip id="mcStars2" effectSource="card_stars" left={340} top={40} width={300} height={120} />
      </group>
    </group>
    <image source={`${A}${leather}.png`} left={16} bottom={0} width={688} height={high + 24} />
    <group id="grpGives" {...WHOLE}>
      <group left={16} bottom={0} width={688} height={high}>
        <label size={22} bold textColor={IVORY} text="每日可领" left={32} top={40} />
        <list
          id="listAward"
          itemRenderer="MonthCardItemList"
          left={32}
          top={74}
          layout={{ type: 'horizontal', gap: 10 }}
        />
        <group left={32} top={180} height={36} layout={{ type: 'horizontal', gap: 6, verticalAlign: 'middle' }}>
          <label size={22} bold textColor={IVORY} text="购买立得" />
          <image source="kit_json.emblem_gem" width={32} height={32} />
          <label id="labDiamond" size={28} bold textColor={color.white} />
        </group>
        <label id="labExp" size={22} textColor={IVORY} left={32} top={220} />
        <Toggle id="btnShow" arrow="imgShow" glyph="up" right={30} top={44}>
          <label id="labShow" size={24} bold textColor={color.plum[700]} />
        </Toggle>
      </group>
    </group>
    <group id="grpBack" {...WHOLE}>
      <group left={26} bottom={bottom} width={668} height={backHigh}>
        <image source={`${A}${back}.png`} {...FULL} />
        <label id="labBack" style="heading" left={112} top={50} />
        <label id="labCount" size={24} bold textColor="#8A5A10" right={52} top={58} />
        <list
          id="listBonus"
          itemRenderer="MonthCardList"
          left={54}
          top={124}
          layout={{ type: 'tile', requestedColumnCount: 2, columnWidth: 292, rowHeight: 46 }}
        />
      </group>
    </group>
    <group id="grpBuy" {...WHOLE} touchEnabled={false}>
      <group left={16} bottom={0} width={688} height={high} touchEnabled={false}>
        <group right={30} top={152} width={220} height={88}>
          <group id="grpOffer" {...FULL}>
            <Btn id="btnBuy" kind="primary" width={220} height={88} />
            {children}
          </group>
          <Btn id="btnGet" kind="primary" label="领 取" width={220} height={88} />
          <image id="imgRed" source="commom_json.com_red" right={0} top={2} />
        </group>
      </group>
    </group>
  </skin>
);

skin('WeekCardSkin', <Card pocket={['pocket', 286]} back={['back_light', 360, 102]} />);
skin(
  'MonthCardSkin',
  <Card pocket={['pocket_month', 404]} back={['back_bright', 452, 104]}>
    <group right={-6} top={-14} height={32} touchEnabled={false}>
      <rect fill="#FFE7A8" radius={16} {...FULL} />
      <label size={20} bold textColor="#7A4A08" text="更划算" left={12} right={12} verticalCenter={-1} />
    </group>
  </Card>,
);

skin(
  'MonthCardPanelSkin',
  <skin>
    <image source={`${A}lining.jpg`} fillMode="cover" left={0} right={0} top={BEYOND} bottom={BEYOND} />
    <group id="grpRoom">
      <group {...FULL} touchEnabled={false}>
        <component id="week" class="CardPocket" skinName="WeekCardSkin" top={2} percentHeight={45} />
        <component id="month" class="CardPocket" skinName="MonthCardSkin" bottom={4} percentHeight={56} />
      </group>
      <group id="grpEx" {...WHOLE} touchEnabled={false}>
        <group left={16} bottom={4} width={688} height={142} touchEnabled={false}>
          <image source={`${A}seam.png`} left={24} top={0} />
          <group id="grpExSlot" left={32} top={18} width={100} height={100} touchEnabled touchChildren={false}>
            <component id="slotEx" class="SlotItem" skinName="SlotItem5Skin" width={100} height={100} />
            <image id="imgLock" source="kit_json.lock" width={56} height={56} horizontalCenter={0} verticalCenter={0} />
            <image id="imgTick" source="kit_json.tick" width={44} height={44} right={-8} bottom={-6} />
          </group>
          <label id="labMonth" size={22} bold textColor={IVORY} left={148} top={24} />
          <label id="labExName" size={26} bold textColor={color.white} left={148} top={52} />
          <component id="starsEx" class="StarCom" scaleX={0.8} scaleY={0.8} left={146} top={88} />
          <Btn id="btnEx" kind="go" size="s" label="全年赠礼" right={30} top={22} width={220} height={88} />
          <image id="imgExRed" source="commom_json.com_red" right={30} top={30} />
        </group>
      </group>
      <group {...FULL} touchEnabled={false}>
        <group left={50} bottom={34} width={220} height={88} touchEnabled={false}>
          <Toggle id="btnHide" arrow="imgHide" glyph="down">
            <label size={24} bold textColor={color.plum[700]} text="奖励" />
          </Toggle>
        </group>
      </group>
    </group>
  </skin>,
);

skin(
  'MonthCardItemListSkin',
  <skin width={92} height={92}>
    <component id="slot" class="SlotItem" skinName="SlotItem5Skin" width={92} height={92} />
  </skin>,
);

skin(
  'MonthCardListSkin',
  <skin width={292} height={46}>
    <label id="labText" size={22} textColor={role.text} verticalCenter={0} />
  </skin>,
);
