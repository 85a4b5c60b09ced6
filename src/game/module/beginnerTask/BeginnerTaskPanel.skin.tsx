import { color, FULL, role, size, skin } from '#engine/skin';
import { Bar } from '#skins/bars';
import { Btn } from '#skins/buttons';
import { BEYOND } from '#skins/rooms';

const A = 'assets/ui/places/task/';
/** The code counts on a bar of 542. The branch is longer, and its blossoms hang where they grow. */
const BRANCH = { width: 542, scaleX: 1.13, scaleY: 1.13, x: -30, y: 166 };

skin(
  'BeginnerTaskPanelSkin',
  <skin>
    <image source={`${A}morning.jpg`} fillMode="cover" left={0} right={0} top={BEYOND} bottom={BEYOND} />
    <group id="grpGarden" width={720} horizontalCenter={0} top={84} bottom={0}>
      <group id="grpClip" width={720} height={548} clip={{ x: 0, y: -60, width: 720, height: 608 }}>
        <group id="grpPosition" x={590} y={745} scaleX={0.79} scaleY={0.79} visible={false} />
      </group>
      <group id="grpPage" {...FULL}>
        <image source={`${A}branch.png`} left={-120} top={166} />
        <image id="imgSap" source={`${A}sap.png`} left={-120} top={166} />
        <group id="grpChests" {...BRANCH} height={300} />
        <component
          id="bigItem"
          class="BeginnerTaskItem"
          skinName="BeginnerTaskPrizeSkin"
          x={470}
          y={330}
          touchEnabled
        />

        <group
          left={24}
          top={166}
          layout={{ type: 'horizontal', gap: 10, verticalAlign: 'bottom' }}
          touchEnabled={false}
        >
          <label style="label" bold={false} textColor={role.textSoft} text="活跃度" />
          <label id="labExp" size={64} bold textColor={color.blush[600]} />
        </group>
        <group id="btnCk" left={20} top={234} height={48} touchEnabled touchChildren={false}>
          <rect fill={color.blush[500]} radius={20} left={0} right={0} top={4} height={40} />
          <label id="labPrize" size={22} textColor={color.white} left={18} right={18} verticalCenter={-1} />
        </group>

        <scroller id="scrTab" left={12} right={12} top={580} height={108}>
          <tabbar
            id="tabBar"
            itemRenderer="BeginnerDay"
            layout={{ type: 'horizontal', gap: 11, paddingLeft: 8, paddingRight: 8, paddingTop: 6 }}
          />
        </scroller>
        <scroller id="scroller" left={20} width={680} top={692} bottom={-size.stage.notch}>
          <list
            id="list"
            itemRenderer="BeginnerTaskList"
            layout={{ type: 'vertical', gap: -2, paddingTop: 10, paddingBottom: 24 + size.stage.notch }}
          />
        </scroller>
      </group>
    </group>
    <group id="grpHead" {...FULL} touchEnabled={false}>
      <label style="title" textColor={role.text} text="萌新任务" left={96} top={78} />
      <group right={20} top={82} height={44}>
        <rect fill={color.white} alpha={0.9} radius={22} {...FULL} />
        <group left={20} right={20} verticalCenter={-1} layout={{ type: 'horizontal', gap: 6 }}>
          <label id="labTips" style="label" bold textColor={role.text} text="剩余" />
          <label id="labTime" style="label" bold textColor={role.text} />
        </group>
      </group>
    </group>
  </skin>,
);

/** A calendar leaf. */
skin(
  'BeginnerDaySkin',
  <skin width={88} height={100} states={['up', 'down', 'disabled']}>
    <image
      source={`${A}day_off.png`}
      {...FULL}
      when={{ down: { source: `${A}day_on.png` }, disabled: { source: `${A}day_closed.png` } }}
    />
    <label
      id="labDay"
      size={40}
      bold
      textColor={color.mint[700]}
      horizontalCenter={0}
      top={42}
      when={{ down: { textColor: color.blush[600] }, disabled: { textColor: color.plum[400] } }}
    />
    <image id="imgRed" source="commom_json.com_red" right={-2} top={-2} visible={false} />
  </skin>,
);

const Points = (place: { horizontalCenter: number; top: number }) => (
  <group {...place} height={30}>
    <rect fill={color.white} alpha={0.95} radius={15} {...FULL} />
    <label id="labExp" style="caption" bold left={14} right={14} verticalCenter={-1} />
  </group>
);

/** Its middle is where it grows on the branch. */
skin(
  'BeginnerTaskItemSkin',
  <skin width={95} height={150}>
    <image id="imgBlossom" width={118} height={118} horizontalCenter={0} top={-6} />
    <image id="imgIcon" width={50} height={50} horizontalCenter={0} top={26} />
    <image id="imgTick" source="kit_json.tick" width={34} height={34} right={4} top={72} />
    <Points horizontalCenter={0} top={112} />
    <image id="imgRed" source="commom_json.com_red" scaleX={0.7} scaleY={0.7} right={8} top={14} />
  </skin>,
);

skin(
  'BeginnerTaskPrizeSkin',
  <skin width={230} height={240}>
    <image id="imgBlossom" source={`${A}peony.png`} width={230} height={230} />
    <image id="imgIcon" width={88} height={88} horizontalCenter={0} top={70} />
    <image id="imgTick" source="kit_json.tick" width={48} height={48} right={56} top={130} />
    <Points horizontalCenter={0} top={204} />
    <image id="imgRed" source="commom_json.com_red" scaleX={0.7} scaleY={0.7} right={48} top={40} />
  </skin>,
);

/** A plant label, with what the task brings on its point. */
skin(
  'BeginnerTaskListSkin',
  <skin width={680} height={144}>
    <image id="imgGround" {...FULL} />
    <component id="slot" class="SlotItem" width={78} height={78} left={44} top={29} touchEnabled />
    <label id="labName" style="strong" textColor={role.text} left={146} top={24} />
    <Bar id="progress" tone="mint" slideDuration={0} left={146} top={84} width={220} height={20} />
    <label id="labExp" style="label" bold textColor={color.blush[600]} left={384} top={80} />
    <image id="imgDone" source="kit_json.tick" width={56} height={56} right={68} top={40} />
    <Btn id="btnGo" kind="go" size="s" label="前往" right={24} top={28} width={148} />
    <Btn id="btnGet" kind="primary" size="s" label="领取" right={24} top={28} width={148} />
    <image id="imgRed" source="commom_json.com_red" right={22} top={28} />
  </skin>,
);
