import { color, FULL, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { Wall } from '#skins/rooms';

const A = 'assets/ui/places/doll/';

/** Where the middles of the pieces lie: from the upper left over the lower edge to the top. */
const PLACES: [x: number, y: number, skinName?: string][] = [
  [116, 236],
  [108, 408],
  [112, 594],
  [124, 806, 'FirstChargeNearSkin'],
  [360, 926, 'FirstChargeFlatSkin'],
  [594, 806, 'FirstChargeNearSkin'],
  [608, 606],
  [612, 420],
  [604, 250],
  [360, 176],
];
const HALF = 85;

/** The body, 720 x 1280, stands in the middle of taller screens, on the cutting mat. */
skin(
  'FirstChargeViewSkin',
  <skin>
    <group id="backdrop" touchEnabled>
      <Wall source={`${A}mat.jpg`} />
    </group>
    <group id="content" {...FULL}>
      <group id="grpAnim" width={720} height={1280} horizontalCenter={0} verticalCenter={0}>
        <group id="imgBg" {...FULL}>
          <image source={`${A}sheet.png`} left={10} top={104} />
          <image source={`${A}her.png`} width={382} height={673} left={169} top={218} />
          <image source={`${A}tape_rose.png`} width={96} height={42} left={-34} top={146} rotation={-38} />
          <image source={`${A}tape_butter.png`} width={96} height={42} left={668} top={74} rotation={38} />
          <image source={`${A}cut.png`} width={190} height={212} left={499} top={712} />
        </group>
        <group id="grpPosition" x={360} y={1016} scaleX={1.16} scaleY={1.16} visible={false} />
        <group id="grpList" width={720} height={1280} x={360} y={560} anchorX={360} anchorY={560}>
          {PLACES.map(([x, y, skinName = 'FirstChargeListSkin'], i) => (
            <component
              id={`base${i + 1}` as 'base1'}
              class="FirstChargeList"
              skinName={skinName}
              x={x}
              y={y}
              anchorX={HALF}
              anchorY={HALF}
              touchEnabled
            />
          ))}
        </group>
        <group id="grpTips1" left={40} top={1048} width={640} height={72}>
          <image source={`${A}banner.png`} {...FULL} />
        </group>
        <label id="imgTips1" size={24} bold textColor={color.plum[900]} text="第一次，充多少都行。" x={92} y={1064} />
        <label
          id="imgTips2"
          size={24}
          bold
          textColor={color.plum[900]}
          text="这十件剪下来，都归你。"
          x={352}
          y={1064}
        />
        <group id="grpInfo" {...FULL}>
          <image source={`${A}scissors.png`} width={190} height={190} left={500} top={892} />
          <Btn id="btnBrowse" kind="plain" size="l" label="试穿" left={40} top={1148} width={200} height={96} />
        </group>
        <group id="btnReceive" x={260} y={1148} width={420} height={96} touchEnabled>
          <Btn kind="primary" size="l" {...FULL} />
          <image id="imgIcon" horizontalCenter={0} verticalCenter={-1} />
          <image id="imgRed" source="commom_json.com_red" right={4} top={-2} visible={false} />
        </group>
        <label id="labTitle" style="title" textColor={color.white} left={96} top={32} />
        <label id="labCount" size={22} bold textColor="#EDEAFF" right={28} top={46} />
        <button id="eBackBtn" skinName="BackBtnSkin" left={8} top={16} />
      </group>
    </group>
  </skin>,
);

interface PieceProps {
  picture?: number;
  /** How far below the middle its name stands. */
  low?: number;
}
const Piece = ({ picture = 170, low = 73 }: PieceProps) => (
  <skin width={170} height={190}>
    <group id="grpFrame" x={HALF} y={HALF} anchorX={HALF} anchorY={HALF} width={170} height={190}>
      <image
        id="imgIcon"
        x={HALF}
        y={HALF}
        anchorX={picture / 2}
        anchorY={picture / 2}
        width={picture}
        height={picture}
      />
      <label id="labName" size={20} bold textColor="#2F4A7E" horizontalCenter={0} top={HALF + low} />
    </group>
  </skin>
);

skin('FirstChargeListSkin', <Piece />);
/** Those in front, whose pictures are shown smaller than they are; the one below her is flat. */
skin('FirstChargeNearSkin', <Piece picture={212} />);
skin('FirstChargeFlatSkin', <Piece picture={212} low={48} />);
