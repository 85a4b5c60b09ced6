import { color, skin } from '#engine/skin';

skin(
  'BusinessScoreAnimTipsViewSkin',
  <skin>
    <group id="backdrop">
      <image id="imgGround" horizontalCenter={0} verticalCenter={0} />
    </group>
    <group width={720} height={1280} horizontalCenter={0} verticalCenter={0}>
      <image id="imgRing" horizontalCenter={0} top={20} />
      <image source="dais_png" y={700} />
      <component id="house" class="ShopHouse" left={60} width={600} top={200} height={556} />
      <group id="grpIcons" width={720} height={1280} />
      <group id="grpScore" x={360} y={900} width={420} height={180} anchorX={210} anchorY={90} visible={false}>
        <component id="drums" class="ScoreDrums" width={420} height={120} />
        <image source="kit_json.bar_track" left={0} right={0} bottom={0} height={30} />
        <group left={4} right={4} bottom={4} height={22}>
          <image id="imgFill" source="kit_json.bar_gold" height={22} percentWidth={0} />
        </group>
      </group>
      <group id="grpResult" width={720} height={1280} visible={false}>
        <image id="imgFailed" source="img_sb_png" width={160} height={140} horizontalCenter={0} top={20} />
        <image id="imgResult" x={360} y={225} anchorX={230} anchorY={65} width={460} height={130} />
        <label
          style="label"
          textColor={color.white}
          stroke={3}
          strokeColor={color.blush[700]}
          text="点击屏幕继续"
          horizontalCenter={0}
          bottom={20}
        />
      </group>
      <group id="grpEff" x={360} y={640} width={0} height={0} />
    </group>
  </skin>,
);
