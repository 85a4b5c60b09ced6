import { color, FULL, role, size, skin } from '#engine/skin';
import { Clip } from '#skins/bars';
import { Btn } from '#skins/buttons';
import { Popup } from '#skins/frames';
import { Tabs } from '#skins/panels';
import { Panorama } from '#skins/rooms';

const A = 'assets/ui/places/trial/';
const INK = '#443848';

/** The flacon is a little smaller than drawn. */
const FLACON = { width: 270, height: 320 };

/** What her outfit is worth, or what is asked for, on a plate at the table's edge. */
const Plate = ({ id, name, left }: { id: 'labPower' | 'labNeed'; name: string; left: number }) => (
  <group left={left} top={-72} width={204} height={96}>
    <image source={`${A}plate.png`} {...FULL} />
    <label style="caption" textColor={role.textSoft} text={name} horizontalCenter={0} top={7} />
    <label id={id} size={34} bold textColor={role.text} horizontalCenter={0} top={30} />
  </group>
);

const Scents = ({ id }: { id: 'list' | 'list1' }) => (
  <tabbar
    id={id}
    left={24}
    top={121}
    width={672}
    height={150}
    itemRenderer="ScentTab"
    layout={{ type: 'horizontal', gap: 10 }}
  />
);

skin(
  'MatchTrialViewSkin',
  <skin>
    <group id="backdrop" touchEnabled>
      <rect fill="#CFC9D2" {...FULL} />
    </group>
    <group id="content" {...FULL}>
      <Panorama source={`${A}salon.jpg`} />
      <group height={490} left={0} right={0} bottom={0}>
        <group width={720} height={490} horizontalCenter={0}>
          <image id="imgNpc" width={518} height={633} left={82} top={-626} />
        </group>
        <image source={`${A}table.png`} left={0} right={0} top={0} height={490} />
        <group width={720} height={490} horizontalCenter={0}>
          <image source={`${A}stand.png`} width={90} height={230} left={77} top={-296} />
          <image id="imgDress" width={224} height={224} left={10} top={-300} />
          <image source={`${A}roses.png`} width={180} height={189} left={516} top={-230} />

          <group left={225} top={-297} {...FLACON}>
            <image source={`${A}flacon.png`} {...FULL} />
            <group id="grpEssence" {...FULL}>
              <image id="imgEssence" {...FULL} />
            </group>
            <image id="imgSurface" width={200} height={22} x={35} />
            <image source={`${A}goal.png`} width={261} height={36} left={17} top={201} />
            <image id="imgStopper" {...FULL} />
            <Clip id="mcTheme" left={55} top={-24} width={160} height={160} />
          </group>
          <image id="imgAtomiser" width={133} height={161} scaleX={-1} x={324} y={-184} />
          <Plate id="labPower" name="我的实力" left={16} />
          <Plate id="labNeed" name="需要实力" left={500} />

          <Tabs id="tabBar" left={24} top={34} items={['第1至4关', '第5至8关']} />
          <image source={`${A}case.png`} left={4} top={104} />
          <Scents id="list" />
          <Scents id="list1" />
          <list
            id="listAwards"
            left={24}
            top={300}
            width={672}
            height={76}
            itemRenderer="MatchTrialItemList"
            layout={{ type: 'horizontal', gap: 8 }}
          />
        </group>
        <group bottom={0} left={0} right={0} height={106}>
          <image source="kit_json.foot" left={0} right={0} top={0} bottom={-size.stage.notch} />
          <group width={720} height={106} horizontalCenter={0}>
            <group left={24} top={16} layout={{ type: 'horizontal', gap: 6, verticalAlign: 'middle' }}>
              <label style="label" bold={false} textColor={role.textSoft} text="挑战次数" />
              <label id="labCount" size={26} bold />
              <label id="labCountMax" size={26} bold textColor={role.text} />
            </group>
            <group id="grpFast" left={12} top={44} width={190} height={54} touchEnabled touchChildren={false}>
              <image source="kit_json.check_off" width={36} height={36} left={12} verticalCenter={0} />
              <image id="imgFast" source="kit_json.check_on" width={36} height={36} left={12} verticalCenter={0} />
              <label style="label" textColor={role.text} text="快速挑战" left={56} verticalCenter={-1} />
            </group>
            <Btn id="btnSuit" kind="plain" label="我的搭配" left={214} top={12} width={220} />
            <Btn id="btnChallenge" kind="primary" label="挑战" right={20} top={12} width={252} />
          </group>
        </group>
      </group>
      <button id="btnBack" skinName="BackBtnSkin" left={8} top={76} />
      <label style="title" textColor={INK} text="搭配考验" left={96} top={92} />
      <component id="ruleBtn" class="RuleBtn" right={16} top={84} />
    </group>
  </skin>,
);

skin(
  'ScentTabSkin',
  <skin width={160} height={150} states={['up', 'down']}>
    <image id="imgScent" {...FULL} only="up" />
    <image id="imgChosen" {...FULL} only="down" />
    <label
      id="labNum"
      size={18}
      bold
      textColor="#FFEDE6"
      left={14}
      top={12}
      when={{ down: { textColor: role.text } }}
    />
    <label
      id="labName"
      size={20}
      bold
      textColor="#FFEDE6"
      horizontalCenter={0}
      top={117}
      maxWidth={136}
      when={{ down: { textColor: role.text } }}
    />
    <image id="imgPassed" source="kit_json.tick" width={36} height={36} right={6} top={6} />
    <group id="grpLock" right={8} top={8} width={34} height={34}>
      <image source="kit_json.lock" {...FULL} />
    </group>
  </skin>,
);

skin(
  'MatchTrialCheckListSkin',
  <skin width={160} height={96}>
    <image id="imgGround" {...FULL} />
    <label id="labName" style="strong" textColor={role.text} horizontalCenter={0} verticalCenter={-1} />
    <image id="imgLock" source="kit_json.lock" width={34} height={34} right={8} top={8} />
  </skin>,
);

skin(
  'MatchTrialItemListSkin',
  <skin width={332} height={76}>
    <rect fill={color.white} alpha={0.78} radius={18} {...FULL} />
    <component id="slot" class="SlotItem" scaleX={0.633} scaleY={0.633} />
    <label id="labName" style="label" textColor={role.text} left={92} top={11} maxWidth={230} />
    <label id="labCount" style="caption" textColor={role.textSoft} left={92} top={42} />
  </skin>,
);

skin(
  'MatchTrialChallengeNumTipsViewSkin',
  <skin>
    <Popup height={400} dismiss>
      <label style="body" textColor={role.textLong} text="瓶子空了，考官吃饭去了。" horizontalCenter={0} top={150} />
      <label id="labTips" style="label" bold={false} textColor={role.textSoft} horizontalCenter={0} top={200} />
      <Btn id="btnOk" kind="primary" label="好的" horizontalCenter={0} bottom={48} width={260} />
    </Popup>
  </skin>,
);
