import { color, FULL, skin } from '#engine/skin';
import { RoundBtn } from '#skins/buttons';

/** The scene is made for 720 x 1280; its effects have their origin in its middle. */
skin(
  'NewBusinessScoreAnimTipsViewSkin',
  <skin>
    <component class="Shade" depth={1} />
    <group id="backdrop">
      <group width={720} height={1280} horizontalCenter={0} verticalCenter={0}>
        <group id="grpShow" width={720} height={1280} visible={false}>
          <group id="grpEff" x={360} y={640} width={0} height={0} />
          <image source="goal_png" x={448} y={1098} width={150} height={74} />
          <label
            id="labGoal"
            style="caption"
            bold
            textColor={color.white}
            x={448}
            y={1106}
            width={150}
            textAlign="center"
          />
          <component id="drums" class="ScoreDrums" x={150} y={870} width={420} height={120} visible={false} />
        </group>
      </group>
    </group>
    <group id="content" {...FULL}>
      <group horizontalCenter={0} top={28} layout={{ type: 'vertical', gap: 8, horizontalAlign: 'center' }}>
        <label
          style="title"
          size={44}
          textColor={color.white}
          stroke={5}
          strokeColor={color.blush[700]}
          text="经营评分"
        />
        <group height={36}>
          <image source="kit_json.label" {...FULL} />
          <label id="labStage" style="label" textColor={color.white} left={20} right={20} verticalCenter={-1} />
        </group>
      </group>
      <RoundBtn id="btnBack" glyph="back" left={8} top={8} />
      <label
        id="grpTouchClose"
        style="label"
        textColor={color.white}
        stroke={3}
        strokeColor={color.blush[700]}
        text="点击屏幕继续"
        horizontalCenter={0}
        bottom={20}
        visible={false}
      />
    </group>
  </skin>,
);
