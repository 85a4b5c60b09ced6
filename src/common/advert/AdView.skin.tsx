import { color, skin } from '#engine/skin';
import { Btn } from '../skins/buttons.tsx';

skin(
  'AdViewSkin',
  <skin>
    <rect fill={color.plum[900]} left={0} right={0} top={0} bottom={0} />
    <group id="grpAd" left={0} right={0} top={0} bottom={0} />
    <group left={24} top={38}>
      <image source="kit_json.label" left={0} right={0} top={0} bottom={0} />
      <label id="labAd" style="label" textColor={color.white} left={20} right={20} top={12} bottom={12} />
    </group>
    <Btn id="btnSkipAd" kind="plain" size="s" label="跳过" right={24} top={24} />
  </skin>,
);
