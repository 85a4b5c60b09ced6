/*
 * Lays out the homework desk: the panel with its tabs, the pencil that serves as a tab, the page
 * of books, and a single book. The ids are the contract with the view classes, which reach these
 * parts by name, so an id can't be changed here alone. Whatever depends on the quest or the season
 * is shown or hidden by those classes.
 */
import { color, FULL, role, skin } from '#engine/skin';
import { Bar } from '#skins/bars';
import { Btn } from '#skins/buttons';

const A = 'assets/ui/places/course/';
/**
 * Makes an entry for the view stack: a class name, stretched to the full size of the stack.
 */
const page = (t: string) => ({ t, percentWidth: 100, percentHeight: 100 });

// The pages must stand in the order of the tabs, daily then weekly, since showPage hands the tab's
// index straight to the stack. The stack starts at 82, just where the tab bar ends: top 10 plus
// height 72.
skin(
  'PassCheckTaskPanelSkin',
  <skin>
    <image source={`${A}desk.jpg`} fillMode="cover" {...FULL} />
    <component
      id="viewStack"
      class="ViewStackEx"
      {...FULL}
      top={82}
      elementsContent={['PassCheckTasksDailyPanel', 'PassCheckTasksWeeklyPanel'].map(page)}
    />
    <component id="tabBar" class="ScrollTabBar" width={648} horizontalCenter={0} top={10} height={72} />
  </skin>,
);

// Two pencils of 300 and the margin of 12 set in PassCheckTaskPanel take 612 of the bar's 648. The
// down state changes both the picture and the text colour; the red dot starts hidden.
skin(
  'PassCheckPencilSkin',
  <skin width={300} height={68} states={['up', 'down']}>
    <image source={`${A}pencil.png`} {...FULL} when={{ down: { source: `${A}pencil_on.png` } }} />
    <label
      id="labelDisplay"
      size={24}
      bold
      textColor={role.textLong}
      left={44}
      width={198}
      textAlign="center"
      top={15}
      when={{ down: { textColor: role.text } }}
    />
    <image id="eRedImage" source="commom_json.com_red" width={22} height={22} left={228} top={-2} visible={false} />
  </skin>,
);

/** Between two seasons the desk is empty. */
const Books = () => (
  <skin>
    <scroller id="scroller" {...FULL}>
      <list
        id="list"
        itemRenderer="PassCheckTaskList"
        layout={{ type: 'vertical', gap: 9, horizontalAlign: 'center', paddingTop: 10, paddingBottom: 24 }}
      />
    </scroller>
    <group
      id="grpBreak"
      width={380}
      height={150}
      horizontalCenter={0}
      verticalCenter={-40}
      rotation={-3}
      visible={false}
    >
      <rect fill="#5A2F0E" alpha={0.3} radius={6} left={4} right={-4} top={7} bottom={-7} />
      <rect fill="#FFFDF6" radius={6} {...FULL} />
      <label
        size={28}
        textColor={role.textLong}
        textAlign="center"
        lineSpacing={14}
        text={'课间十分钟\n蜗牛先走了，怕迟到'}
        horizontalCenter={0}
        verticalCenter={0}
      />
    </group>
  </skin>
);
// Both pages share one layout because PassCheckTasksPanel works with the same list, scroller and
// grpBreak in either, and takes its part types from the daily skin.
skin('PassCheckTasksDailyPanelSkin', <Books />);
skin('PassCheckTasksWeeklyPanelSkin', <Books />);

// Later parts lie over earlier ones, so the strap of grpLock covers the place of the buttons. The
// stamp imgYlq has its anchor at 52, half of its 104, so it shrinks around its own middle when
// celebrate scales it from 1.8 to 1.
skin(
  'PassCheckTaskListSkin',
  <skin width={688} height={124}>
    <image id="imgBook" width={700} height={132} />
    <group left={104} top={22} height={32} layout={{ type: 'horizontal', gap: 10, verticalAlign: 'middle' }}>
      <label id="labDes" size={24} bold textColor={role.text} />
      <component id="starCom" class="StarCom" scaleX={0.72} scaleY={0.72} />
    </group>
    <Bar id="progress" slideDuration={0} left={104} top={68} width={196} height={20} />
    <label id="labProgress" size={20} bold textColor={role.textLong} left={312} top={64} />
    <group id="grpReward" right={188} top={-8} width={104} height={38}>
      <rect fill="#FFF3C9" radius={19} {...FULL} />
      <image id="imgExp" source="assets/icon/item/courseExp.png" width={36} height={36} left={4} top={1} />
      <label id="labExp" size={22} bold textColor="#9A5A12" left={44} top={5} />
    </group>
    <Btn id="btnReceive" kind="primary" size="s" label="领取" right={18} top={18} width={150} />
    <Btn id="btnGoto" kind="go" size="s" label="前往" right={18} top={18} width={150} />
    <image id="imgYlq" source={`${A}done.png`} width={104} height={104} anchorX={52} anchorY={52} x={594} y={58} />
    <group id="grpLock" right={0} top={0} width={186} height={116}>
      <image source={`${A}strap.png`} width={186} height={121} />
    </group>
    <group id="grpExtra" right={12} top={-8} height={34}>
      <rect fill="#C9486A" radius={17} {...FULL} />
      <label size={20} bold textColor={color.white} text="进阶" left={14} right={14} verticalCenter={-1} />
    </group>
  </skin>,
);
