import { color, FULL, role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { Panorama } from '#skins/rooms';

const A = 'assets/ui/tower/';
const INK = '#0F4F5E';
/** The boats float on the lower edge. */
const TOWER = { width: 236, height: 892 };

const Beams = ({ id, left }: { id: 'imgBeams1' | 'imgBeams2' | 'imgBeams3'; left: number }) => (
  <image id={id} source={`${A}beams.png`} left={left} bottom={868} touchEnabled={false} />
);

skin(
  'TowerViewSkin',
  <skin>
    <group id="backdrop" touchEnabled>
      <rect fill="#8FE0DC" {...FULL} />
      <Panorama source={`${A}lagoon.jpg`} />
    </group>
    <group id="content" {...FULL}>
      <group width={720} horizontalCenter={0} top={0} bottom={0}>
        <Beams id="imgBeams1" left={-298} />
        <Beams id="imgBeams2" left={-60} />
        <Beams id="imgBeams3" left={178} />
        <component id="tower1" class="TowerList" left={4} bottom={0} />
        <component id="tower2" class="TowerList" left={242} bottom={0} />
        <component id="tower3" class="TowerList" left={480} bottom={0} />
      </group>
      <button id="btnBack" skinName="BackBtnSkin" left={8} top={16} />
      <label style="title" textColor={INK} text="风格进阶" left={96} top={32} />
    </group>
  </skin>,
);

/** Words on a painting. */
const Plate = ({ id, size }: { id: 'labTop' | 'labProgress'; size: number }) => (
  <>
    <rect fill={INK} alpha={0.88} radius={18} {...FULL} />
    <label id={id} size={size} bold textColor={color.white} left={12} right={12} verticalCenter={-1} />
  </>
);

skin(
  'TowerListSkin',
  <skin {...TOWER}>
    <image id="imgHouse" left={-22} top={-292} width={280} height={850} touchEnabled={false} />
    <component id="slot" class="SlotItem" x={74} y={-118} scaleX={0.733} scaleY={0.733} />
    <image id="imgCleared" source="kit_json.tick" width={44} height={44} left={124} top={-68} touchEnabled={false} />
    <group horizontalCenter={0} top={-20} height={34} touchEnabled={false}>
      <Plate id="labTop" size={20} />
    </group>

    <image id="imgBand" width={190} height={62} horizontalCenter={0} top={26} />
    <label id="labTitle" size={28} fontFamily="title, syht" textColor={color.white} horizontalCenter={0} top={40} />

    <image source={`${A}dark.png`} width={46} height={232} horizontalCenter={0} top={88} />
    <group id="grpLit" width={46} height={232} horizontalCenter={0} top={88}>
      <image source={`${A}lit.png`} {...FULL} />
    </group>
    <group id="grpProgress" x={132} height={36} touchEnabled={false}>
      <Plate id="labProgress" size={22} />
    </group>

    <Btn id="btnReward" kind="plain" size="s" label="奖励" horizontalCenter={0} top={313} width={148} />
    <Btn id="btnChallenge" kind="go" size="s" label="挑战" horizontalCenter={0} top={395} width={148} />

    <group id="grpRank" left={0} top={492} width={236} height={392} touchEnabled touchChildren={false}>
      <image id="imgBoat" {...FULL} />
      <label id="labRank" size={24} bold textColor={color.white} horizontalCenter={0} top={46} />
      <label id="labName" size={22} bold textColor={role.text} horizontalCenter={0} top={172} maxWidth={180} />
      <label id="labFloor" size={24} bold textColor={color.blush[600]} horizontalCenter={0} top={202} />
      <label id="labTime" style="caption" textColor={role.textSoft} horizontalCenter={0} top={236} />
    </group>
    <component id="head" class="RoleHeadCom" horizontalCenter={0} top={567} scaleX={0.42} scaleY={0.42} />
  </skin>,
);
