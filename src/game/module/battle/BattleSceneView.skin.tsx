import { FULL, skin } from '#engine/skin';
import { StageBack, StageFront } from '#skins/stage';

const UNTOUCHED = { touchEnabled: false, touchChildren: false };
/** Where the bar of the score ends, measured as its glow is. */
const BAR = { bottom: 1062, height: 600, width: 30 };
const ROWS = { height: 700 };

const Clip = ({
  name,
  ...place
}: {
  id: string;
  name: string;
  x: number;
  y: number;
  width: number;
  height: number;
}) => (
  <component
    class="MovieClipSetter"
    effectSource={`battleView/${name}`}
    playOnAdd={false}
    autoRemove={false}
    {...place}
  />
);

skin(
  'BattleSceneViewSkin',
  <skin>
    <StageBack id="grpStage" visible={false}>
      <image id="imgTriumph" horizontalCenter={0} bottom={280} width={960} height={960} visible={false} />
    </StageBack>
    <group id="content" {...UNTOUCHED}>
      <group horizontalCenter={0} bottom={0} width={720} height={1280}>
        <group id="grpPosition" x={360} y={788} scaleX={0.9} scaleY={0.9} visible={false}>
          <image id="imgPodium" source="pvpView_json.podium" x={-176} y={-38} scaleX={1.1} scaleY={1.1} />
        </group>
      </group>
      <group id="grpFront" {...FULL} visible={false}>
        <StageFront />
        <image id="imgConfetti" horizontalCenter={0} y={-1000} />
      </group>

      <group id="grpProgress" horizontalCenter={0} bottom={320} width={720} height={ROWS.height}>
        <group id="grpPartCom" x={412} y={ROWS.height} width={212} height={0} />
        {/* The bar stands on the floor of the stage. */}
        <group x={654} y={ROWS.height - BAR.bottom} height={BAR.bottom} width={BAR.width}>
          <progressbar
            id="eProgress"
            skinName="BattleProgressSkin"
            direction="up"
            maximum={1000}
            y={BAR.bottom - BAR.height}
            width={BAR.width}
            height={BAR.height}
          />
          <image id="mcProgressEff" source="pvpView_json.glow" x={BAR.width / 2} anchorX={45} anchorY={45} />
          <group id="grpNeed" horizontalCenter={4} y={BAR.bottom - BAR.height - 62} height={52} width={80}>
            <rect fill="#3A1530" alpha={0.72} radius={16} {...FULL} />
            <label style="caption" size={20} textColor="#FFE3D6" text="需要" horizontalCenter={0} top={4} />
            <label id="labNeed" size={22} bold textColor="#FFE49A" horizontalCenter={0} top={26} />
          </group>
        </group>
        <group id="grpTotal" left={16} y={-130} width={262} height={92}>
          <rect fill="#3A1530" alpha={0.62} radius={46} {...FULL} />
          <component id="head" class="RoleHeadCom" left={0} verticalCenter={0} scaleX={0.44} scaleY={0.44} />
          <label id="labName" style="label" textColor="#FFE3D6" left={104} top={12} />
          <label id="labScore" size={38} bold textColor="#FFE49A" left={104} top={40} />
        </group>
        <image id="imgTheme" horizontalCenter={0} y={-222} />
      </group>

      <group id="grpResult" horizontalCenter={0} width={720} height={290} visible={false}>
        <image id="imgSheetDi" x={60} y={76} />
        <image id="imgBcpf" x={140} y={148} />
        <image id="imgFgx" x={296} y={126} />
        <component id="labResultScore" class="PictureNumber" horizontalCenter={86} y={122} />
        <image id="imgXjl" x={598} y={166} />
        <image id="imgPic" x={24} y={88} />
        <image id="imgTit" horizontalCenter={0} y={228} />
        <Clip id="effWin" name="eff_battle_win" x={-41} y={23} width={260} height={260} />
        <Clip id="effLine" name="eff_battle_line" x={278} y={120} width={40} height={90} />
        <Clip id="effNumber" name="eff_battle_number" x={316} y={118} width={320} height={96} />
        <Clip id="effNewRank" name="eff_battle_new_rank" x={588} y={156} width={130} height={130} />
      </group>
      <label
        id="labGoOn"
        style="body"
        textColor="#FFE3D6"
        text="点击继续"
        horizontalCenter={0}
        bottom={40}
        visible={false}
      />
    </group>
    <button id="eBackBtn" skinName="RoundBtnSkin" icon="kit_json.glyph_back" left={8} top={16} />
  </skin>,
);

/** Stands upright; how much she has of what is asked for. */
skin(
  'BattleProgressSkin',
  <skin>
    <rect fill="#3A1530" alpha={0.72} radius={15} {...FULL} />
    <rect id="thumb" fill="#FFD98A" radius={11} left={4} right={4} top={4} bottom={4} />
  </skin>,
);
