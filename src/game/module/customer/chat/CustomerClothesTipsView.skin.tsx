import { FULL, role, skin } from '#engine/skin';
import { Btn, RoundBtn } from '#skins/buttons';
import { ClothesSheet } from '#skins/clothesSheet';

skin(
  'CustomerClothesTipsViewSkin',
  <skin>
    <group id="backdrop" touchEnabled />
    <group id="content" {...FULL}>
      <image id="imgBg" source="0_jpg" horizontalCenter={0} />
      <group id="grpPosition" horizontalCenter={0} touchChildren={false} />
      <rect id="rect" alpha={0} {...FULL} touchEnabled />
      <group id="grpControls" {...FULL} touchEnabled={false}>
        <group horizontalCenter={0} top={24} height={56}>
          <image source="kit_json.glass" {...FULL} />
          <label id="labHint" style="body" textColor={role.text} left={28} right={28} top={14} />
        </group>
        <group right={8} top={104} layout={{ type: 'vertical', gap: 4 }}>
          <RoundBtn id="btnSearch" glyph="search" />
          <RoundBtn id="btnPrev" glyph="undo" />
          <RoundBtn id="btnNext" glyph="redo" />
          <RoundBtn id="btnClear" glyph="trash" />
          <RoundBtn id="btnBrowse" glyph="eye" />
        </group>
        <image id="imgSearch" source="kit_json.tick" width={28} height={28} right={12} top={110} touchEnabled={false} />
        <ClothesSheet>
          <Btn id="btnOk" kind="primary" label="就穿这身" left={24} right={24} />
        </ClothesSheet>
      </group>
      <button id="btnBack" skinName="BackBtnSkin" left={8} top={16} />
    </group>
  </skin>,
);
