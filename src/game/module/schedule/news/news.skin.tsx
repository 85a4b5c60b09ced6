/*
 * Lays out the theme badge, the event card with its two windows, the window for new trips and the
 * three level-up windows. The views find their parts by id and animate some of them, so anchors
 * and drawing order matter as much as looks. Positions on the card are reckoned from FOLD, so that
 * what lies on the lower page moves along with it.
 */
import { color, FULL, role, skin } from '#engine/skin';
import { Clip } from '#skins/bars';
import { Btn, RoundBtn } from '#skins/buttons';
import { Popup } from '#skins/frames';
import { LevelUp, Onward } from '#skins/levelUp';

const A = 'assets/ui/places/luck/';
/** A card, and its fold: the place stands above it, the story lies below. */
const [WIDE, HIGH, FOLD] = [720, 986, 470];
/**
 * Height of a layer and also its anchor, so that it scales from its foot.
 */
const UPRIGHT = 500;
/** Each layer stands a little before the one behind it. */
const STEPS = [0, 4, 9, 15, 20, 28];

// The sign ends at 176 + 82 = 258, the full height, and the label has the sign's left edge and
// width. Other skins show this badge at 0.5 and at 1.5.
skin(
  'ScheduleMainAttrSkin',
  <skin width={212} height={258}>
    <image id="imgFace" width={212} height={240} />
    <image id="imgHub" width={132} height={132} left={38} top={62} />
    <image id="imgSign" width={184} height={82} left={12} top={176} />
    <label id="labKind" size={28} bold textColor={color.white} left={12} width={184} textAlign="center" top={194} />
  </skin>,
);

// The six steps create imgLayer0 to imgLayer5, the six that ScheduleLuckTaskListItem collects;
// adding one means changing both. Layer 5 has its foot at 28 + 500 = 528 and its top at 28, and
// scaling raises it from that foot. The page has no such anchor and opens downwards from its top
// at 466.
skin(
  'ScheduleLuckTaskItemSkin',
  <skin width={WIDE} height={HIGH}>
    <group id="grpPage" width={680} height={520} x={20} y={FOLD - 4}>
      <image source={`${A}page.png`} width={680} height={520} />
      <label id="labTitle" style="heading" textColor={role.text} left={56} top={66} />
      <label id="labDes" size={26} textColor={role.textLong} left={68} top={130} width={544} lineSpacing={14} />
      <component id="slot" class="SlotItem" width={112} height={112} left={68} top={320} touchEnabled />
    </group>
    {STEPS.map((step, i) => (
      <image id={`imgLayer${i}`} width={680} height={UPRIGHT} x={20} y={step + UPRIGHT} anchorY={UPRIGHT} />
    ))}
  </skin>,
);

/**
 * Both cards of the paging window lie at 0, 0, so one covers the other exactly.
 */
const Card = ({ id, visible }: { id: string; visible?: boolean }) => (
  <component id={id} class="ScheduleLuckTaskListItem" width={WIDE} height={HIGH} x={0} y={0} visible={visible} />
);

// What lies on the card is a group of its own, so the view can fade it while the card folds
// beneath. The mark for something new sits at 80, 776, on the corner of the award slot, which
// starts at 20 + 68 = 88 and 466 + 320 = 786; the two have to move together.
skin(
  'ScheduleLuckTipsSkin',
  <skin>
    <component class="Shade" />
    <image source={`${A}light.png`} horizontalCenter={0} verticalCenter={-220} alpha={0.8} />
    <group id="grpShowAction" width={WIDE} height={HIGH} horizontalCenter={0} verticalCenter={5}>
      <Card id="card" />
      <group id="grpOnCard" {...FULL} touchEnabled={false}>
        <image source={`${A}stamp.png`} width={88} height={88} left={562} top={FOLD + 32} />
        <group id="grpNew" left={80} top={FOLD + 306} width={48} height={36} touchEnabled={false}>
          <image source="kit_json.flag_new" />
          <label style="caption" bold textColor={color.mint[900]} text="新" width={48} textAlign="center" top={4} />
        </group>
        <Btn id="btnOk" kind="go" size="l" label="收下" left={256} top={FOLD + 324} width={376} />
      </group>
    </group>
  </skin>,
);

// Arrows and close button stand outside grpCards, so pressing them doesn't begin a swipe there.
// The hidden card comes first and thus lies under the shown one.
skin(
  'ScheduleLuckTaskSkin',
  <skin>
    <component id="touchBg" class="Shade" />
    <group id="grpShowAction" width={WIDE} height={HIGH} horizontalCenter={0} verticalCenter={5}>
      <group id="grpCards" {...FULL}>
        <Card id="cardNext" visible={false} />
        <Card id="card" />
      </group>
      <RoundBtn id="btnLeft" glyph="back" left={360} top={FOLD + 332} />
      <label
        id="labPage"
        style="strong"
        textColor={role.textSoft}
        left={450}
        width={84}
        textAlign="center"
        top={FOLD + 354}
      />
      <RoundBtn id="btnRight" glyph="next" left={544} top={FOLD + 332} />
      <button id="btnClose" skinName="CloseBtnSkin" right={8} top={14} />
    </group>
  </skin>,
);

// Width and height of the scroller are only a start, as the view sets both in open. Its constants
// follow from this grid: 144 + 16 = 160 for a column and 154 + 6 = 160 for a row, four columns in
// both places.
skin(
  'ScheduleNewTipsViewSkin',
  <skin>
    <Popup title="又有新站了" dismiss width={672}>
      <Clip id="eff" effectSource="eff_reward" playCount={1} horizontalCenter={0} top={-40} width={200} height={200} />
      <group horizontalCenter={0} top={140} layout={{ type: 'vertical', paddingBottom: 48 }}>
        <scroller id="scroller" width={592} height={160}>
          <list
            id="list"
            itemRenderer="ScheduleNewList"
            layout={{
              type: 'tile',
              requestedColumnCount: 4,
              horizontalGap: 16,
              verticalGap: 6,
            }}
          />
        </scroller>
      </group>
    </Popup>
  </skin>,
);

// The coloured picture comes second at the same place, so its clip uncovers it over the grey one.
skin(
  'ScheduleNewListSkin',
  <skin width={144} height={154}>
    <image id="imgGrey" width={144} height={104} />
    <image id="imgTrip" width={144} height={104} />
    <label id="labName" style="label" textColor={role.text} horizontalCenter={0} top={114} />
  </skin>,
);

/** Rose for charm, violet for grace, gold for whatever is lively. */
(['bond', 'handbook', 'card'] as const).forEach((kind, i) => {
  // The first kind gets no number, the others 2 and 3, which matches how ScheduleUpgradeTipsView
  // builds the name from the theme. The order of the kinds is therefore the order of the themes.
  // The old level ends at 300, the arrow runs from 318 to 402, and the new level starts at 422, so
  // longer texts grow away from the arrow.
  skin(
    `ScheduleUpgradeTipsView${i ? i + 1 : ''}Skin`,
    <skin>
      <LevelUp
        kind={kind}
        says="长见识了"
        thing={<component id="badge" class="ScheduleMainAttr" x={201} y={255} scaleX={1.5} scaleY={1.5} />}
        change={
          <group top={70} left={40} right={40} height={64}>
            <label id="labOld" size={34} textColor="#F5E3EC" left={0} width={300} textAlign="right" top={10} />
            <Onward left={318} top={9} width={84} height={44} />
            <label id="labNew" size={46} bold textColor={color.white} left={422} top={0} />
          </group>
        }
      />
    </skin>,
  );
});
