/*
 * Registers the background of a message box, stretched to its size, with a title row on top. The
 * ribbon sticks out 62 above the edge, and the right-hand line is the left one mirrored.
 */
import { skin } from '#engine/skin';

skin(
  'MessageFrameSkin',
  <skin>
    <image source="kit_json.tag" left={0} right={0} top={0} bottom={0} />
    <image source="kit_json.tag_ribbon" horizontalCenter={0} top={-62} />
    <group horizontalCenter={0} top={64} layout={{ type: 'horizontal', gap: 12, verticalAlign: 'middle' }}>
      <image source="kit_json.line_title" />
      <image source="kit_json.sparkle" width={18} height={18} />
      <label id="labTitle" style="heading" />
      <image source="kit_json.sparkle" width={18} height={18} />
      <image source="kit_json.line_title" scaleX={-1} />
    </group>
  </skin>,
);
