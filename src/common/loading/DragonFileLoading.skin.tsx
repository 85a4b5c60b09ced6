import { color, skin } from '#engine/skin';

skin(
  'DragonFileLoadingSkin',
  <skin width={112} height={112}>
    <group width={112} height={112}>
      <image source="kit_json.dressing" />
      <image id="imgProgress" source="kit_json.dressing_full" width={112} height={112} />
      <label id="bLabProgress" style="label" textColor={color.plum[700]} horizontalCenter={0} top={60} />
    </group>
  </skin>,
);
