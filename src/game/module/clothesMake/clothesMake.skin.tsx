import { color, FULL, role, skin } from '#engine/skin';
import { family } from '#engine/skin/tokens';
import { Btn } from '#skins/buttons';
import { Tabs } from '#skins/panels';
import { AwningHead, BEYOND, Room } from '#skins/rooms';

const A = 'assets/ui/craft/';
/** The table takes the lower part, whatever the screen's height. */
const TABLE = 390;

skin(
  'ClothesMakeViewSkin',
  <skin>
    <Room ground={<image source={`${A}wall.jpg`} horizontalCenter={0} top={0} />}>
      <scroller id="scroller" width={720} horizontalCenter={0} top={112} bottom={BEYOND}>
        <component
          id="list"
          class="CustomList"
          itemRenderer="ClothesMakeItem"
          layout={{
            type: 'tile',
            horizontalGap: 8,
            verticalGap: 8,
            justify: 'gaps',
            paddingLeft: 20,
            paddingRight: 12,
            paddingTop: 112,
            paddingBottom: 40,
          }}
        />
      </scroller>
      <AwningHead source={`${A}awning.png`} title="服装制作" />
      <Tabs id="tabBar" horizontalCenter={0} top={136} items={['故事', '羁绊', '限定']} />
    </Room>
  </skin>,
);

skin(
  'TapeMeasureSkin',
  <skin width={520} height={24}>
    <image source={`${A}tape_off.png`} width={520} height={24} clip={{ x: 0, y: 0, width: 520, height: 24 }} />
    <image id="thumb" source={`${A}tape_on.png`} width={520} height={24} />
  </skin>,
);

skin(
  'ClothesMakeItemSkin',
  <skin width={340} height={276} states={['not_open', 'normal', 'complete']}>
    <group id="container" width={340} height={276}>
      <image id="imgSheet" width={340} height={276} />
      <label
        id="labName"
        size={28}
        fontFamily={family.display}
        textColor={color.white}
        left={24}
        right={24}
        top={38}
        when={{
          complete: { textColor: role.text },
          not_open: { textColor: role.text, textAlign: 'center', top: 28 },
        }}
      />
      <group left={22} top={78} width={118} height={160} only={['normal', 'complete']}>
        <image id="imgAttr" width={26} height={26} />
        <component id="starCom" class="StarCom" x={30} y={3} scaleX={0.68} scaleY={0.68} />
        <component id="gift" class="RewardLiheCom" x={-6} y={26} scaleX={0.86} scaleY={0.86} />
        <group clip={{ x: 0, y: 0, width: 110, height: 22 }} y={126} width={110} height={22}>
          <component id="tape" class="TapeMeasure" width={110} height={22} />
        </group>
        <group right={-22} y={88} height={30}>
          <rect fill={color.white} alpha={0.94} radius={15} {...FULL} />
          <label id="labCount" style="caption" bold textColor={role.text} left={10} right={10} verticalCenter={-1} />
        </group>
      </group>
      <group only="not_open" horizontalCenter={0} top={210} height={34}>
        <rect fill={color.sky[700]} alpha={0.9} radius={17} {...FULL} />
        <label id="labUnlock" style="caption" textColor={color.white} left={14} right={14} verticalCenter={-1} />
      </group>
      <group id="guidArea" {...FULL} touchEnabled={false} />
    </group>
  </skin>,
);

const Worth = ({ id, icon }: { id: string; icon: string }) => (
  <group width={106} height={42}>
    <image source={`commom_json.${icon}`} width={38} height={38} verticalCenter={0} />
    <label id={id} style="label" bold textColor={role.text} left={46} verticalCenter={-1} />
  </group>
);

skin(
  'ClothesMakeDetailSkin',
  <skin>
    <Room ground={<image source={`${A}wall.jpg`} horizontalCenter={0} top={0} />}>
      <group width={720} horizontalCenter={0} top={0} bottom={0}>
        <group left={24} top={106} width={520} height={24}>
          <component id="tape" class="TapeMeasure" width={520} height={24} />
          <component id="glow" class="BarGlow" width={80} height={80} y={-28} touchEnabled={false} />
        </group>
        <label id="labMade" style="strong" textColor={role.text} right={24} width={150} textAlign="center" top={100} />

        <group width={720} height={890} verticalCenter={-195} touchEnabled={false}>
          <group id="grpPattern" width={560} height={660} x={0} y={0}>
            <image source={`${A}sheet.png`} left={14} top={112} />
            <image source={`${A}lines.png`} left={84} top={218} width={400} height={380} />
            <group id="grpGarment" x={285} y={393} width={290} height={290} anchorX={145} anchorY={145}>
              <image id="imgShow" {...FULL} />
            </group>
            <label id="labName" style="heading" left={24} width={520} textAlign="center" top={176} />
            <image id="imgType" scaleX={0.5} scaleY={0.5} left={48} top={174} />
            <group left={44} top={579} layout={{ type: 'horizontal', gap: 2 }}>
              <Worth id="labCharm" icon="ui_tab_ml" />
              <Worth id="labGrace" icon="ui_tab_yy" />
              <Worth id="labLively" icon="ui_tab_hp" />
            </group>
            <component id="starCom" class="StarCom" width={128} right={80} top={585} />
            <group id="grpLock" x={284} y={393} width={360} height={150} anchorX={180} anchorY={75}>
              <image source="kit_json.lock" width={72} height={72} horizontalCenter={0} top={0} />
              <group horizontalCenter={0} top={92} height={44}>
                <rect fill={color.plum[900]} alpha={0.82} radius={22} {...FULL} />
                <label id="labUnlock" style="label" textColor={color.white} left={20} right={20} verticalCenter={-1} />
              </group>
            </group>
          </group>
        </group>

        <group id="grpPieces" width={140} x={572} top={140} bottom={TABLE + 4}>
          <scroller id="scroller" {...FULL}>
            <list
              id="list"
              itemRenderer="ClothesMakeDetailList"
              layout={{ type: 'vertical', gap: 8, horizontalAlign: 'center', paddingTop: 8, paddingBottom: 16 }}
            />
          </scroller>
        </group>
      </group>

      <group left={0} right={0} bottom={0} height={TABLE}>
        <image source={`${A}table.jpg`} horizontalCenter={0} top={0} touchEnabled />
        <group width={720} height={TABLE} horizontalCenter={0}>
          <image source={`${A}machine.png`} left={10} top={-292} width={560} height={330} />
          <image id="imgSeam" source={`${A}seam.png`} width={204} height={12} left={150} top={-54} />
          <image id="imgNeedle" source={`${A}needle.png`} width={24} height={96} x={139} y={-136} />
          <group id="grpDrawers" horizontalCenter={0} y={54} layout={{ type: 'horizontal', gap: 16 }}>
            <list id="listMaterial" itemRenderer="ClothesMakeDetailItem" layout={{ type: 'horizontal', gap: 16 }} />
            <group id="grpPrice" width={150} height={180} touchEnabled>
              <image source={`${A}drawer.png`} {...FULL} />
              <image id="imgPrice" width={104} height={104} left={23} top={20} />
              <label id="labPrice" style="label" bold textColor={color.mint[700]} horizontalCenter={0} top={143} />
            </group>
          </group>
          <Btn id="btnMake" kind="primary" size="l" label="制作" horizontalCenter={0} bottom={34} width={400} />
          <group
            id="imgMade"
            horizontalCenter={0}
            bottom={52}
            layout={{ type: 'horizontal', gap: 12, verticalAlign: 'middle' }}
          >
            <image source="kit_json.tick" width={40} height={40} />
            <label style="strong" textColor={color.mint[700]} text="已经在衣橱里了" />
          </group>
        </group>
      </group>

      <button id="btnBack" skinName="BackBtnSkin" left={8} top={16} />
      <label id="labSuit" style="title" textColor={role.text} left={96} top={32} />
    </Room>
  </skin>,
);

skin(
  'ClothesMakeDetailListSkin',
  <skin width={128} height={118} states={['up', 'down']}>
    <group width={116} height={116} horizontalCenter={0}>
      <image id="imgGround" {...FULL} />
      <image id="imgIcon" width={88} height={88} horizontalCenter={0} verticalCenter={0} />
      <image source="kit_json.slot_on" {...FULL} only="down" />
      <image id="imgMade" source="kit_json.tick" right={-2} bottom={-2} />
      <image id="imgRed" source="commom_json.com_red" width={22} height={22} right={-4} top={-4} />
      <group id="grpLock" {...FULL}>
        <image source="kit_json.lock" horizontalCenter={0} top={22} />
        <group horizontalCenter={0} bottom={6} height={26}>
          <rect fill={color.plum[900]} alpha={0.78} radius={13} {...FULL} />
          <label id="labLock" size={16} textColor={color.white} left={8} right={8} verticalCenter={-1} maxWidth={104} />
        </group>
      </group>
    </group>
  </skin>,
);

skin(
  'ClothesMakeDetailItemSkin',
  <skin width={150} height={180}>
    <image source={`${A}drawer.png`} {...FULL} />
    <image id="imgGround" left={17} top={12} width={116} height={116} />
    <image id="imgIcon" left={30} top={25} width={90} height={90} />
    <image id="imgEnough" source="kit_json.tick" width={32} height={32} right={16} top={98} />
    <label id="labCount" style="label" bold textColor={role.textSoft} horizontalCenter={0} top={143} />
  </skin>,
);
