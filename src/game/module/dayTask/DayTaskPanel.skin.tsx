import { color, FULL, role, skin } from '#engine/skin';
import { Bar, Clip } from '#skins/bars';
import { Btn } from '#skins/buttons';
import { ActionBar } from '#skins/frames';
import { BEYOND } from '#skins/rooms';

const A = 'assets/ui/places/task/';
const CHESTS = [1, 2, 3, 4];
/** The code counts on a bar of 500. Under the ship it is longer. */
const LONG = { width: 500, scaleX: 1.16, scaleY: 1.16, x: 60 };

const Chest = ({ n }: { n: number }) => (
  <group id={`grpChest${n}` as 'grpChest1'} width={50} height={110}>
    <image source={`${A}net.png`} width={107} height={107} horizontalCenter={0} top={0} />
    <component id={`com${n}` as 'com1'} class="RewardLiheCom" horizontalCenter={0} top={0} touchEnabled />
  </group>
);

skin(
  'DayTaskPanelSkin',
  <skin>
    <image source={`${A}sky.jpg`} fillMode="cover" left={0} right={0} top={BEYOND} bottom={BEYOND} />
    <group width={720} horizontalCenter={0} top={0} height={560}>
      <group id="grpShip" x={0} y={0} width={720} height={560}>
        <image source={`${A}ship.png`} top={104} />
        <group y={366} {...LONG}>
          {CHESTS.map(n => (
            <Chest n={n} />
          ))}
        </group>
      </group>
      <group y={500} height={24} {...LONG}>
        <Bar id="progress" width={500} height={24} />
        {CHESTS.map(n => (
          <group id={`grpStage${n}` as 'grpStage1'} width={50} height={24}>
            <rect
              id={`imgStage${n}` as 'imgStage1'}
              fill={color.white}
              radius={13}
              {...{ left: -2, right: -2, top: -1, bottom: -1 }}
            />
            <label
              id={`labStage${n}` as 'labStage1'}
              size={18}
              bold
              textColor={role.textSoft}
              horizontalCenter={0}
              verticalCenter={-1}
            />
          </group>
        ))}
      </group>
    </group>
    <scroller id="scroller" horizontalCenter={0} width={680} top={556} bottom={124}>
      <component
        id="list"
        class="CustomList"
        itemRenderer="DayTaskList"
        layout={{ type: 'vertical', gap: -2, paddingTop: 6, paddingBottom: 16 }}
      />
    </scroller>
    <ActionBar>
      <label id="labActivity" style="label" bold={false} textColor={role.textSoft} width={210} />
      <group percentWidth={100} height={88}>
        <Btn id="btnAll" kind="primary" label="一键领取" left={0} right={0} top={0} />
        <Clip id="mcAll" effectSource="eff_shine" {...FULL} />
      </group>
    </ActionBar>
  </skin>,
);
