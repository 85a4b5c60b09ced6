import { opacity, skin } from '#engine/skin';

skin(
  'PopupViewSkin',
  <skin>
    <component id="viewBg" class="Shade" depth={opacity.veil} />
    <button id="btnSkip" skinName="ComBtn3Skin" label="跳过" right={24} bottom={24} visible={false} />
  </skin>,
);
