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
        {/* Beside her: hats are wished for too. */}
        <group left={16} top={104} width={240}>
          <image source="kit_json.glass" {...FULL} />
          <label id="labHint" style="body" textColor={role.text} left={24} right={24} top={18} bottom={18} />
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
