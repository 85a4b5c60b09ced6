import { color, FULL, role, skin } from '#engine/skin';
import { Clip } from '#skins/bars';
import { Btn } from '#skins/buttons';

const A = 'assets/ui/places/trips/';
const INK = '#5E2A2C';
/** Here the clocks end and the tracks begin. */
const TRACKS = 440;
const WIDE = 720;

skin(
  'ScheduleTripPlanPanelSkin',
  <skin>
    <list
      id="levels"
      itemRenderer="ScheduleLevelItem"
      horizontalCenter={0}
      top={172}
      width={676}
      height={258}
      layout={{ type: 'horizontal', gap: 20 }}
    />
    <component
      id="list"
      class="CustomList"
      itemRenderer="ScheduleTripOneList"
      left={0}
      right={0}
      top={TRACKS}
      bottom={0}
      layout={{ type: 'vertical', gap: 0, horizontalAlign: 'justify', verticalAlign: 'justify' }}
    />
    <group id="btnAdd" right={88} top={69} width={254} height={60}>
      <rect fill="#FFF6E6" alpha={0.94} radius={22} left={0} right={0} top={9} bottom={9} />
      <label id="labCount" size={22} bold textColor={INK} left={20} verticalCenter={-1} />
      <image source="kit_json.plus" width={38} height={38} right={4} verticalCenter={0} />
    </group>
    <component id="ruleBtn" class="RuleBtn" right={8} top={76} />
  </skin>,
);

skin(
  'ScheduleLevelItemSkin',
  <skin width={212} height={258}>
    <image id="imgFace" width={212} height={240} />
    <group left={24} top={48} width={160} height={160}>
      <image id="imgRing" width={160} height={160} />
    </group>
    <image id="imgHub" width={100} height={100} left={54} top={78} />
    <Clip id="eff" width={160} height={160} left={24} top={48} />
    <image id="imgSign" width={184} height={82} left={12} top={188} />
    <label id="labLevel" style="label" textColor={color.white} left={12} width={184} textAlign="center" top={201} />
    <label id="labBuff" size={24} bold textColor="#FFF0BE" left={12} width={184} textAlign="center" top={228} />
  </skin>,
);

/** The train is longer than any screen. */
const Carriage = ({ id, left, turned }: { id: string; left: number; turned?: boolean }) => (
  <image id={id} width={WIDE} height={222} horizontalCenter={left} top={0} scaleX={turned ? -1 : 1} />
);

skin(
  'ScheduleTripOneListSkin',
  <skin width={WIDE} height={230} states={['empty', 'waiting', 'running', 'home']}>
    <image source={`${A}track.png`} {...FULL} touchEnabled />
    <group width={WIDE} height={222} horizontalCenter={0} bottom={-2} only="empty">
      <image source={`${A}luggage.png`} width={300} height={194} left={24} top={-4} />
      <group id="grpBoard" left={350} top={-10} width={348} height={160}>
        <image source={`${A}board.png`} {...FULL} />
        <image source="kit_json.plus" width={60} height={60} left={28} top={54} />
        <label style="strong" textColor={INK} text="安排新行程" left={106} top={50} />
        <label style="caption" textColor={role.textSoft} text="行李已经收好了" left={106} top={92} />
      </group>
    </group>
    <group left={0} right={0} bottom={-2} height={222}>
      <group id="container" percentWidth={100} height={222}>
        <Carriage id="imgBefore" left={-WIDE} />
        <Carriage id="imgBehind" left={WIDE} turned />
        <group width={WIDE} height={222} horizontalCenter={0}>
          <group id="grpSteam" x={452} y={-22} only="running" touchEnabled={false} touchChildren={false}>
            {[0, 1, 2].map(i => (
              <group x={i * 62} y={0} width={54} height={52}>
                <image source={`${A}steam.png`} width={54 - i * 8} height={52 - i * 8} />
              </group>
            ))}
          </group>
          <image id="imgCarriage" width={WIDE} height={222} />
          <image id="imgPlace" width={278} height={136} left={30} top={38} />
          <image id="imgPane" width={278} height={136} left={30} top={38} />
          <image id="imgKind" width={56} height={56} left={326} top={50} />
          <label id="labName" size={30} bold textColor={role.text} left={390} top={56} />
          <label
            id="labTime"
            style="label"
            bold={false}
            textColor={role.textLong}
            left={332}
            top={112}
            when={{ home: { textColor: color.mint[700], bold: true } }}
          />
          <group id="grpButton" right={16} top={46} width={150} height={80}>
            <Btn id="btnSpeedUp" kind="plain" size="s" label="加速" right={0} width={120} only="running" />
            <Btn id="btnRemove" kind="plain" size="s" label="移除" right={0} width={120} only="waiting" />
            <Btn id="btnComplete" kind="primary" size="s" label="完成" right={0} width={150} only="home" />
            <group left={24} width={102} top={8} height={64} clip={{ x: 0, y: 0, width: 102, height: 64 }} only="home">
              <Clip id="effComplete" effectSource="eff_shine" {...FULL} />
            </group>
          </group>
        </group>
      </group>
    </group>
    <image source={`${A}kerb.png`} left={0} right={0} height={50} bottom={-18} />
  </skin>,
);
