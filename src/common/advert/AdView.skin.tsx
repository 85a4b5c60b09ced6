/*
 * Lays out the advert's screen: a dark ground with `grpAd` to hold the film, and above it the
 * seconds watched and the skip button.
 */
import { color, FULL, skin } from '#engine/skin';
import { Btn } from '../skins/buttons.tsx';

skin(
  'AdViewSkin',
  <skin>
    <group id="backdrop">
      <rect fill={color.plum[900]} {...FULL} />
      <group id="grpAd" {...FULL} />
    </group>
    <group left={24} top={38}>
      <image source="kit_json.label" {...FULL} />
      <label id="labAd" style="label" textColor={color.white} left={20} right={20} top={12} bottom={12} />
    </group>
    <Btn id="btnSkipAd" kind="plain" size="s" label="跳过" right={24} top={24} />
  </skin>,
);
