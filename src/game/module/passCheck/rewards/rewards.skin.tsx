import { color, FULL, role, skin } from '#engine/skin';

const A = 'assets/ui/places/course/';
const [WIDTH, ROW] = [720, 145];
const PINNED = ROW + 10;

skin(
  'PassCheckRewardPanelSkin',
  <skin>
    <rect fill="#FFF6E6" {...FULL} />
    <scroller id="scroller" left={0} right={0} top={0} bottom={PINNED}>
      <component
        id="list"
        class="CustomList"
        itemRenderer="PassCheckRewardList"
        layout={{ type: 'vertical', gap: 0, horizontalAlign: 'center', paddingBottom: 20 }}
      />
    </scroller>
    <group left={0} right={0} bottom={0} height={PINNED}>
      <rect fill="#2A1740" alpha={0.3} left={0} right={0} top={-10} height={14} />
      <component id="nextReward" class="PassCheckRewardList" horizontalCenter={0} top={10} />
      <rect fill="#E9B950" left={0} right={0} top={0} height={10} />
      <rect fill="#FFF3C4" left={0} right={0} top={2} height={3} />
    </group>
  </skin>,
);

const Gifts = ({ id }: { id: string }) => (
  <list
    id={id}
    horizontalCenter={0}
    itemRenderer="SlotItemName"
    itemRendererSkinName="PassCheckSlotSkin"
    layout={{ type: 'horizontal', gap: 16 }}
  />
);
/** Turns round its middle. */
const ZIP = { width: 96, height: ROW, anchorY: ROW / 2, y: ROW / 2 };

skin(
  'PassCheckRewardListSkin',
  <skin width={WIDTH} height={ROW}>
    <image source={`${A}lesson.jpg`} horizontalCenter={0} />
    <group id="grpReward1" left={0} width={308} top={6} height={128}>
      <Gifts id="list1" />
    </group>
    <group left={412} width={308} top={6} height={128}>
      <Gifts id="list2" />
    </group>
    <group id="grpPro" left={312} width={96} height={ROW}>
      <image id="imgProBg" source="passCheck_json.jdt_2" {...ZIP} />
      <image id="imgPro" source="passCheck_json.jdt_2_2" {...ZIP} />
    </group>
    <group id="grpKnob" left={330} top={42} width={60} height={60}>
      <image id="imgKnob" source={`${A}knob.png`} {...FULL} />
      <label id="labLevel" size={24} bold textColor={role.textLong} horizontalCenter={-2} verticalCenter={-3} />
    </group>
    <group id="grpSlider" x={318} y={12} width={84} height={128}>
      <image source={`${A}slider.png`} {...FULL} />
      <label id="labNow" size={34} bold textColor={color.white} horizontalCenter={0} top={62} />
    </group>
  </skin>,
);

/** A reward on a card of its own, with its name. */
skin(
  'PassCheckSlotSkin',
  <skin width={122} height={128}>
    <rect fill="#3A2A10" alpha={0.22} radius={16} left={2} right={-2} top={5} bottom={-5} />
    <rect fill="#FFFDF8" radius={16} {...FULL} />
    <group width={88} height={88} horizontalCenter={0} top={8}>
      <image id="imgGround" {...FULL} />
      <image id="imgIcon" width={68} height={68} horizontalCenter={0} top={9} />
      <image id="imgTZ" source="kit_json.drawing_mark" right={-4} top={-4} visible={false} />
      <rect id="imgCount" fill={color.white} alpha={0.94} radius={13} right={4} bottom={4} height={26} width={0} />
      <label id="labCount" size={20} bold textColor={role.text} right={11} bottom={6} />
      <group id="imgGx" {...FULL} visible={false}>
        <rect fill="#FFFDF8" alpha={0.6} {...FULL} />
        <image id="imgTick" source="kit_json.tick" width={44} height={44} anchorX={22} anchorY={22} x={70} y={72} />
      </group>
    </group>
    <label id="labName" size={20} bold textColor={role.text} horizontalCenter={0} top={99} maxWidth={116} />
    <group id="grpLock" width={40} height={40} x={90} y={-8} visible={false}>
      <image source="kit_json.lock" {...FULL} />
    </group>
  </skin>,
);
