/*
 * Layouts for the number widgets; the ids are the parts that `InputNumCom` and `RunNumberLab`
 * reach for.
 */
import { color, FULL, skin } from '#engine/skin';

// Digits only, so no minus can be typed; six characters cap typing at 999999, whatever `maxNum`
// is.
skin(
  'InputNumComSkin',
  <skin width={272} height={80}>
    <rect fill={color.cream[200]} radius={40} {...FULL} />
    <button id="btnReduce" skinName="RoundBtnSkin" icon="kit_json.glyph_minus" left={0} verticalCenter={0} />
    <input
      id="editNum"
      style="strong"
      textAlign="center"
      restrict="0-9"
      maxChars={6}
      left={80}
      right={80}
      top={16}
      bottom={16}
      text="0"
    />
    <button id="btnAdd" skinName="RoundBtnSkin" icon="kit_json.glyph_plus" right={0} verticalCenter={0} />
  </skin>,
);

// Both groups stay empty until `RunNumberLab` fills them for a roll.
skin(
  'RunNumberLabSkin',
  <skin width={110} height={30}>
    <label id="labText" style="label" bold right={0} verticalCenter={0} />
    <group id="dgCur" />
    <group id="dgNext" />
  </skin>,
);
