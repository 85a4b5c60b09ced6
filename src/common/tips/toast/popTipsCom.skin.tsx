import { color, FULL, size, skin } from '#engine/skin';

skin(
  'popTipsSkin',
  <skin width={size.stage.w}>
    <group id="grpTip" horizontalCenter={0}>
      <image source="kit_json.toast" {...FULL} />
      <label
        id="txt"
        style="strong"
        textColor={color.white}
        textAlign="center"
        left={40}
        right={40}
        top={22}
        bottom={22}
      />
    </group>
  </skin>,
);
