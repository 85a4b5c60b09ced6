/*
 * Lays out the four windows around the offers: the two purchases, the list of what they bring, the
 * buying of levels, and a suit on show. Small components build the pieces that occur twice, taking
 * the id or number as a prop, so that each copy gets part names of its own. The view classes find
 * their parts by these ids and fill in prices, names, counts and icons.
 */
import { color, FULL, role, skin } from '#engine/skin';
import { Btn, RoundBtn } from '#skins/buttons';
import { Popup } from '#skins/frames';

const A = 'assets/ui/places/course/';

/**
 * The number becomes part of the ids: 2 gives imgLihe2, labExp2 and btnBuy2, the very names that
 * PassCheckBuyTipsView collects. A third offer would need its parts added there as well.
 */
interface OfferProps {
  number: 1 | 2;
  name: string;
  line: string;
  top: number;
}
/** An exercise book: what it is, what it brings in the box at its back, and its price. */
const Offer = ({ number, name, line, top }: OfferProps) => (
  <group left={0} top={top} width={688} height={124}>
    <image source={`${A}book_tartan.png`} width={700} height={132} />
    <image
      id={`imgLihe${number}`}
      source="commom_json.ui_lihe_nor"
      width={84}
      height={84}
      left={0}
      top={16}
      touchEnabled
    />
    <label size={24} bold textColor={role.text} text={name} left={108} top={20} />
    <label size={19} textColor={role.textLong} text={line} left={108} top={49} />
    <label id={`labExp${number}`} size={18} bold textColor={color.gold[700]} left={108} top={73} />
    <Btn id={`btnBuy${number}`} kind="reward" size="s" right={6} top={18} width={168} />
  </group>
);

// The slate ends at 640 and the offers follow at 650 and 792; each is 124 high, so 18 stay free
// between them and the second ends at 916 of the group's 930. The figure's place at x 344 is the
// middle of the 688.
skin(
  'PassCheckBuyTipsViewSkin',
  <skin>
    <component class="Shade" />
    <group id="grpShowAction" width={688} height={930} horizontalCenter={0} verticalCenter={0}>
      <image source={`${A}slate.png`} left={24} width={640} height={640} />
      <group id="grpPosition" x={344} y={604} scaleX={0.76} scaleY={0.76} />
      <Offer number={1} name="进阶课程" line="右边那排也归你，升过的都补。" top={650} />
      <Offer number={2} name="进阶课程，最多连跳十级" line="小禾说，跳级的人要请客。" top={792} />
      <button id="btnBack" skinName="CloseBtnSkin" right={2} top={-22} />
    </group>
  </skin>,
);

/**
 * Four columns of 112 with three gaps of 14 make a grid 490 wide; further awards go into new rows.
 */
const Rewards = ({ id }: { id: string }) => (
  <list
    id={id}
    itemRenderer="SlotPassCheck"
    layout={{
      type: 'tile',
      columnWidth: 112,
      rowHeight: 112,
      horizontalGap: 14,
      verticalGap: 14,
      requestedColumnCount: 4,
    }}
  />
);

// The first heading sits inside grpList together with its list, so both vanish when the view hides
// the group and takes it out of the layout; the second heading then moves up into its place.
skin(
  'PassCheckBuyRewardsTipsViewSkin',
  <skin>
    <Popup dismiss>
      <group left={32} right={32} top={132} bottom={44}>
        <image source="assets/ui/commom/panel_jlyl.png" {...FULL} />
        <group left={33} right={33} top={24} bottom={28} layout={{ type: 'vertical', gap: 18 }}>
          <group id="grpList" layout={{ type: 'vertical', gap: 12 }}>
            <label style="strong" textColor={role.textLong} text="前十级" />
            <Rewards id="list" />
          </group>
          <label style="strong" textColor={role.textLong} text="一路到底" />
          <Rewards id="extraList" />
        </group>
      </group>
    </Popup>
  </skin>,
);

/** A level's number on the knob that it has in the track. */
const Level = ({ id, knob, left }: { id: string; knob: string; left: number }) => (
  <group left={left} top={0} width={84} height={84}>
    <image source={`${A}${knob}.png`} {...FULL} />
    <label id={id} size={32} bold textColor={role.textLong} horizontalCenter={-3} verticalCenter={-4} />
  </group>
);

// The two knobs fill the ends of a group 280 wide: the second begins at 196 and is 84 wide. The
// slider keeps 128 free on either side for the round buttons. Both slots are touchEnabled because
// the view opens item tips when they are tapped.
skin(
  'PassCheckFastUpgradeTipsViewSkin',
  <skin>
    <Popup height={706}>
      <group width={280} height={84} horizontalCenter={0} top={134}>
        <Level id="labUpLevel" knob="knob_on" left={0} />
        <image source="kit_json.glyph_next" horizontalCenter={0} verticalCenter={0} />
        <Level id="labMaxLevel" knob="knob" left={196} />
      </group>
      <RoundBtn id="btnReduce" glyph="minus" left={32} top={240} />
      <slider id="sliderDrag" skinName="SliderSkin" left={128} right={128} top={240} />
      <RoundBtn id="btnAdd" glyph="plus" right={32} top={240} />
      <group horizontalCenter={0} top={344} layout={{ type: 'horizontal', gap: 48 }}>
        <component id="slotItem" class="SlotItemHaveName" touchEnabled />
        <component id="slotItem1" class="SlotItemHaveName" touchEnabled />
      </group>
      <group
        horizontalCenter={0}
        top={516}
        height={40}
        layout={{ type: 'horizontal', gap: 8, verticalAlign: 'middle' }}
      >
        <image id="imgIcon" width={40} height={40} />
        <label id="labCount" style="strong" textColor={role.text} />
      </group>
      <Btn id="btnUpgrade" kind="reward" label="升级" horizontalCenter={0} bottom={40} width={300} />
    </Popup>
  </skin>,
);

// The figure stands at x 320, the middle of the slate's 640. The name plate hangs 30 below the
// slate's lower edge.
skin(
  'PassCheckPositionTipsViewSkin',
  <skin>
    <component class="Shade" />
    <group width={640} height={1010} horizontalCenter={0} verticalCenter={0}>
      <image source={`${A}slate.png`} {...FULL} />
      <group id="grpPosition" x={320} y={962} scaleX={1.1} scaleY={1.1} />
      <group horizontalCenter={0} bottom={-30} height={64}>
        <rect fill={color.plum[900]} alpha={0.86} radius={32} {...FULL} />
        <label id="labName" size={30} bold textColor={color.white} left={40} right={40} verticalCenter={-1} />
      </group>
    </group>
  </skin>,
);
