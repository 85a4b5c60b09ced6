import { color, FULL, skin } from '#engine/skin';
import { RoundBtn } from '#skins/buttons';

/** The stages of a shop, which stands on a dais. */
skin(
  'BusinessScoreTipsViewSkin',
  <skin width={720}>
    <group width={720} horizontalCenter={0} top={0} bottom={0}>
      <image source="dais_png" width={560} height={124} left={80} top={282} />
      <component id="house" class="ShopHouse" left={60} width={600} top={0} height={338} />
      <group horizontalCenter={0} top={400} height={44}>
        <image source="kit_json.label" {...FULL} />
        <label id="labStage" style="strong" textColor={color.white} left={36} right={36} verticalCenter={-1} />
      </group>
      <component id="info" class="BusinessScoreTipsInfo" x={24} y={456} />
      <component id="info1" class="BusinessScoreTipsInfo" x={24} y={456} visible={false} />
      <RoundBtn id="btnLeft" glyph="back" x={12} y={180} />
      <RoundBtn id="btnRight" glyph="next" x={628} y={180} />
    </group>
  </skin>,
);
