/*
 * Registers the skins of the trip pages, each a tree of parts under a name. A class picks its skin
 * by that name through skinName, and a list names the class of its rows in itemRenderer. The ids
 * in the trees are the members that the classes write to, and the states are the strings they
 * return from getCurrentState, so a change to any of these names has to be made on both sides.
 * Plate, Line and Amount build pieces that the skins put together.
 */
import { color, FULL, role, skin } from '#engine/skin';
import { Bar } from '#skins/bars';
import { Tabs } from '#skins/panels';

const A = 'assets/ui/places/trips/';
const INK = '#5E2A2C';
const CREAM = '#FFF6E6';
/** The pages hang below the girder. */
const GIRDER = 204;

/** Words that stand right on the wall. */
const Plate = ({ id, ...place }: { id: string; left?: number; right?: number; top?: number }) => (
  <group height={42} {...place}>
    <rect fill={CREAM} alpha={0.92} radius={22} {...FULL} />
    <label id={id} style="label" textColor={INK} left={20} right={20} verticalCenter={-1} />
  </group>
);

// Two posters of 328 with a gap of 16 make the 672 of the scroller. The notices come after it, so
// they are drawn over the posters, and they have no position here because the panel's place method
// sets x and y. Each begins with its point, which lies under the card and so hides the overlap of
// 3. Both start hidden, and showNotice makes one of them visible. In grpTrip three events of 194
// with two gaps of 8 take 598, which leaves 37 on either side.
skin(
  'ScheduleTripListPanelSkin',
  <skin>
    <Tabs id="tabBar" horizontalCenter={0} top={GIRDER} width={640} />
    <Plate id="labOpen" right={84} top={78} />
    <scroller id="scroller" horizontalCenter={0} width={672} top={288} bottom={0}>
      <list
        id="list"
        itemRenderer="ScheduleTripListItem"
        layout={{
          type: 'tile',
          requestedColumnCount: 2,
          horizontalGap: 16,
          verticalGap: 16,
          paddingTop: 8,
          paddingBottom: 24,
        }}
      />
    </scroller>
    <group id="grpTrip" width={672} visible={false} touchEnabled>
      <image id="imgTripTip" source="kit_json.bubble_tip" />
      <image source="kit_json.card_raised" {...FULL} />
      <label id="labName" style="heading" textColor={role.text} left={28} top={24} />
      <label id="labEvents" style="label" textColor={role.textSoft} right={28} top={34} />
      <label id="labDes" style="label" bold={false} textColor={role.textLong} left={28} right={28} top={74} />
      <list
        id="listEvents"
        itemRenderer="ScheduleTripItem"
        left={37}
        top={118}
        bottom={24}
        layout={{ type: 'tile', requestedColumnCount: 3, horizontalGap: 8, verticalGap: 8 }}
      />
    </group>
    <group id="grpLock" width={420} visible={false} touchEnabled>
      <image id="imgLockTip" source="kit_json.bubble_tip" />
      <image source="kit_json.card_raised" {...FULL} />
      <label style="strong" textColor={role.text} text="先把这几趟走完" left={28} top={22} />
      <list
        id="listLock"
        itemRenderer="ScheduleTripListItem1"
        left={24}
        top={70}
        bottom={24}
        layout={{ type: 'vertical', gap: 10 }}
      />
    </group>
    <component id="ruleBtn" class="RuleBtn" right={8} top={76} />
  </skin>,
);

// labCount and labLock share the lower right corner, so each belongs to one state: the count to an
// open trip, the requirement to a closed one. imgSelected belongs to no state; the selected setter
// of the class switches it.
skin(
  'ScheduleTripListItemSkin',
  <skin width={328} height={296} states={['normal', 'lock']}>
    <image source="kit_json.card" {...FULL} />
    <image id="imgSelected" source="kit_json.card_on" {...FULL} visible={false} />
    <image id="imgTrip" width={300} height={216} left={14} top={14} />
    <image source="kit_json.lock" width={56} height={56} horizontalCenter={0} top={94} only="lock" />
    <label id="labName" style="strong" textColor={role.text} left={20} top={242} />
    <label id="labCount" style="label" textColor={role.textSoft} right={20} top={246} only="normal" />
    <label id="labLock" style="caption" textColor={color.blush[700]} right={20} top={248} only="lock" />
  </skin>,
);

// The width is that of grpLock less 24 on either side: 420 - 48 = 372.
skin(
  'ScheduleTripListItem1Skin',
  <skin width={372} height={72}>
    <image id="imgTrip" width={96} height={69} left={0} top={2} />
    <label id="labName" style="label" textColor={role.textLong} left={112} verticalCenter={0} />
  </skin>,
);

/**
 * Shared by the two event skins, as both classes take their state from
 * ScheduleTripItem.getCurrentState.
 */
const STATES = ['unseen', 'seen', 'special'];

// The left edge shows one mark per state: two small squares at 14 and 32 while unseen, a sparkle
// once seen, or the award with a tick over its corner if special. The award ends at 52, so the
// title at 58 is clear of it in all states. dataChanged sets the award's picture in every state,
// but it is shown only in the last.
skin(
  'ScheduleTripItemSkin',
  <skin width={194} height={72} states={STATES}>
    <image source="kit_json.well" {...FULL} />
    <image id="imgAward" width={44} height={44} left={8} verticalCenter={0} only="special" />
    <image source="kit_json.tick" width={24} height={24} left={34} top={40} only="special" />
    <image source="kit_json.sparkle" width={24} height={24} left={18} verticalCenter={0} only="seen" />
    {[0, 1].map(i => (
      <rect
        fill={color.plum[300]}
        radius={6}
        width={12}
        height={12}
        left={14 + i * 18}
        verticalCenter={0}
        only="unseen"
      />
    ))}
    <label
      id="labTitle"
      style="caption"
      textColor={role.textLong}
      left={58}
      verticalCenter={0}
      when={{ unseen: { textColor: role.textDisabled } }}
    />
  </skin>,
);

// The list is held at all four sides and so follows the size of the page. It is a CustomList
// because the panel fills it through updateSource.
skin(
  'ScheduleLevelPanelSkin',
  <skin>
    <component
      id="list"
      class="CustomList"
      itemRenderer="ScheduleLevelList"
      left={0}
      right={0}
      top={196}
      bottom={12}
      layout={{ type: 'vertical', gap: 0, horizontalAlign: 'center', verticalAlign: 'justify' }}
    />
    <component id="ruleBtn" class="RuleBtn" right={8} top={76} />
  </skin>,
);

/** What it was and what it will be, or what it is: a name, and the amount beside it. */
const Line = ({
  text,
  children,
  ...props
}: {
  text: string;
  children: import('#engine/skin').Children;
  /**
   * Goes on to the group with the other props, so that code can hide a whole line: grpNext has an
   * id for this, while the milestone line has none and stays.
   */
  id?: string;
}) => (
  <group layout={{ type: 'horizontal', gap: 8, verticalAlign: 'middle' }} {...props}>
    <label style="caption" textColor={role.textSoft} text={text} />
    {children}
  </group>
);
/**
 * Has no text of its own; showNext writes the amounts.
 */
const Amount = ({ id }: { id: string }) => <label id={id} style="label" bold textColor={role.text} />;

// Ring and hub share a middle at 104, 128 in their group: 24 + 80 and 48 + 80 for the ring, 54 +
// 50 and 78 + 50 for the hub. Move them together. The ring's 160 is also the mask size in
// ScheduleLevelList. labLevel and labBuff get no colour here because the class inks them by theme.
// grpMilestone is a group apart from the line beside it, so it can vanish alone when no higher
// extra is left.
skin(
  'ScheduleLevelListSkin',
  <skin width={688} height={300}>
    <group id="container" width={688} height={290} verticalCenter={0}>
      <image source={`${A}board_level.png`} width={688} height={290} />
      <group left={22} top={32} width={212} height={240}>
        <image id="imgFace" width={212} height={240} />
        <group left={24} top={48} width={160} height={160}>
          <image id="imgRing" width={160} height={160} />
        </group>
        <image id="imgHub" width={100} height={100} left={54} top={78} />
      </group>
      <label id="labKind" style="strong" textColor={role.text} left={258} top={54} />
      <label id="labLevel" style="heading" right={150} top={48} />
      <label id="labBuff" size={34} bold right={36} top={48} />
      <Bar id="bar" left={258} top={104} width={270} />
      <label id="labExp" style="caption" textColor={role.textSoft} right={36} top={102} />
      <group left={258} top={154} layout={{ type: 'vertical', gap: 18 }}>
        <Line id="grpNext" text="下一级">
          <Amount id="labNow" />
          <image source="kit_json.glyph_next" width={24} height={24} />
          <Amount id="labNext" />
        </Line>
        <Line text="里程碑">
          <Amount id="labExtra" />
        </Line>
      </group>
      <group id="grpMilestone" right={36} top={154} layout={{ type: 'vertical', gap: 10, horizontalAlign: 'right' }}>
        <label id="labMilestone" style="caption" textColor={role.textSoft} />
        <label id="labMilestoneBuff" style="strong" textColor={color.mint[700]} />
      </group>
    </group>
  </skin>,
);

// virtual is off because the panel reaches its sections through getRow to set onToggle and isOpen;
// a list that made rows just for what is in view could leave some out.
skin(
  'ScheduleLuckPanelSkin',
  <skin>
    <scroller id="scroller" left={0} right={0} top={GIRDER} bottom={0}>
      <list
        id="list"
        itemRenderer="ScheduleLuckItemRender"
        virtual={false}
        layout={{ type: 'vertical', gap: 12, horizontalAlign: 'center', paddingTop: 12, paddingBottom: 24 }}
      />
    </scroller>
  </skin>,
);

// The row has no fixed height: with listEvents out of the layout it shrinks to the head, and the
// sections below move up. The arrow is anchored at its own middle, 16 of 32, and set at the middle
// of its 40 wide group, so that a turn of 180 flips it on the spot. Three tiles of 216 with two
// gaps of 12 take 672 of the 696.
skin(
  'ScheduleLuckItemRenderSkin',
  <skin width={696} layout={{ type: 'vertical', gap: 4, horizontalAlign: 'center' }}>
    <group id="grpHead" width={696} height={132}>
      <image id="imgPanel" width={696} height={132} />
      <image id="imgKind" width={88} height={88} left={28} top={18} />
      <label id="labTitle" style="heading" textColor={color.white} left={136} top={40} />
      <label id="labCount" style="strong" textColor="#FFF0BE" right={96} top={46} />
      <group right={36} top={42} width={40} height={40}>
        <image
          id="imgArrow"
          source="kit_json.glyph_down_w"
          width={32}
          height={32}
          x={20}
          y={20}
          anchorX={16}
          anchorY={16}
        />
      </group>
    </group>
    <list
      id="listEvents"
      itemRenderer="ScheduleLuckEventItem"
      virtual={false}
      layout={{ type: 'tile', requestedColumnCount: 3, horizontalGap: 12, verticalGap: 12, paddingBottom: 12 }}
    />
  </skin>,
);

// imgAward and labTitle must be here under these ids, since the dataChanged inherited from
// ScheduleTripItem writes to them; imgTrip and labTrip are for the subclass.
skin(
  'ScheduleLuckEventItemSkin',
  <skin width={216} height={240} states={STATES}>
    <image source="kit_json.card" {...FULL} />
    <image id="imgTrip" width={192} height={139} left={12} top={12} />
    <image id="imgAward" width={72} height={72} right={14} top={88} only="special" />
    <image source="kit_json.tick" width={30} height={30} right={10} top={134} only="special" />
    <label id="labTrip" style="label" textColor={role.text} horizontalCenter={0} top={162} />
    <label
      id="labTitle"
      style="caption"
      textColor={role.textLong}
      horizontalCenter={0}
      top={196}
      when={{ unseen: { textColor: role.textDisabled } }}
    />
  </skin>,
);
