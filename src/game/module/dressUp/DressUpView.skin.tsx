import { color, FULL, role, skin } from '#engine/skin';
import { Btn, RoundBtn } from '#skins/buttons';
import { ClothesSheet } from '#skins/clothesSheet';

skin(
  'DressUpViewSkin',
  <skin>
    <group id="content">
      <rect id="rect" alpha={0} {...FULL} touchEnabled />
      <group id="grpBrowse" {...FULL}>
        <label id="labTitle" style="title" left={94} top={40} />

        <group right={16} top={188} layout={{ type: 'vertical', gap: 4 }}>
          <RoundBtn id="btnPrev" glyph="undo" />
          <RoundBtn id="btnNext" glyph="redo" />
          <RoundBtn id="btnHead" glyph="camera" />
          <RoundBtn id="btnBrowse" glyph="eye" />
        </group>

        <ClothesSheet selector="DressUpItemSelectorExEffect">
          <group left={4} height={80}>
            <group id="grpBottom" x={20} layout={{ type: 'horizontal', gap: 12 }}>
              <Btn id="btnClearSuit" kind="plain" label="清空" width={152} />
              <group>
                <Btn id="btnSearch" kind="plain" icon="kit_json.glyph_filter" label="筛选" width={178} />
                <image
                  id="imgSearch"
                  source="kit_json.tick"
                  width={30}
                  height={30}
                  right={2}
                  top={-2}
                  visible={false}
                />
              </group>
            </group>
          </group>
          <group left={366} height={80}>
            <Btn id="btnSaveSuit" kind="primary" label="保存搭配" x={12} width={318} />
          </group>
        </ClothesSheet>

        <Btn id="btnUseSuit" kind="go" size="s" label="设为形象" width={176} right={20} top={100} />
        <component id="viewSuitEditor" class="DressUpSuitEditor" right={72} top={20} />
        <group id="btnLeft" right={16} top={20} width={64} height={80} touchEnabled touchChildren={false}>
          <image
            id="imgLeft"
            source="kit_json.glyph_down"
            anchorX={16}
            anchorY={16}
            horizontalCenter={0}
            verticalCenter={0}
            rotation={-90}
          />
        </group>
        <list
          id="listPlan"
          right={24}
          top={96}
          itemRenderer="DressUpPlanItemRenderSkin"
          layout={{ type: 'vertical', gap: 6 }}
          visible={false}
        />
      </group>
      <button id="btnBack" skinName="BackBtnSkin" x={5} top={20} />
    </group>
  </skin>,
);

/** The right end of the capsule belongs to the arrow that opens the list of outfits. */
skin(
  'DressUpSuitEditorSkin',
  <skin width={244} height={80}>
    <image source="kit_json.capsule" left={0} right={-48} top={8} bottom={8} />
    <image id="imgLock" source="kit_json.tick" left={-8} top={0} />
    <label id="labSuitName" style="body" bold left={28} right={48} verticalCenter={-1} maxWidth={168} />
    <input id="edit" style="body" bold left={28} right={48} top={12} bottom={12} maxChars={7} visible={false} />
    <group id="btn" right={0} top={0} width={56} height={80} touchEnabled touchChildren={false}>
      <image source="kit_json.glyph_pen" width={28} height={28} horizontalCenter={0} verticalCenter={0} alpha={0.75} />
    </group>
  </skin>,
);

skin(
  'DressUpViewPlanListSkin',
  <skin width={292} height={76}>
    <image source="kit_json.card_raised" {...FULL} />
    <label id="labName" style="body" textColor={role.textLong} left={26} verticalCenter={-1} maxWidth={210} />
    <image id="imgLock" source="kit_json.tick" width={30} height={30} right={20} verticalCenter={0} />
  </skin>,
);
void color;
