import { color, FULL, role, skin } from '#engine/skin';
import { Btn, RoundBtn, SideBtn } from '#skins/buttons';
import { ClothesSheet } from '#skins/clothesSheet';

const A = 'assets/ui/places/contest/';

/** What the first contest asks for. */
const FIRST = ['发型', '上装', '下装', '鞋子'];

skin(
  'PlotClothesTipsViewSkin',
  <skin>
    <group id="backdrop">
      <rect fill="#57406F" {...FULL} touchEnabled />
      <group id="grpStage">
        {/* The floor goes on beneath the clothes, for the moment in which they are gone and the wall still grows. */}
        <rect fill="#6B465F" x={-720} y={58} width={2160} height={1560} />
        <image source={`${A}backstage.jpg`} x={0} y={-660} width={720} height={720} scaleX={-1} />
        <image source={`${A}backstage.jpg`} x={1440} y={-660} width={720} height={720} scaleX={-1} />
        <image id="imgGrpBg" source={`${A}backstage.jpg`} y={-660} width={720} height={720} />
        <group id="grpBulbs" y={-600} touchEnabled={false} touchChildren={false} />
        <group id="grpPosition" />
      </group>
    </group>
    <group id="content">
      <group id="grpImage" {...FULL} touchEnabled />
      <group id="grpBrowse" {...FULL}>
        <group id="grpThemeInfo" left={8} top={100} width={212} height={136} touchChildren={false} touchEnabled>
          <image source={`${A}sign.png`} {...FULL} />
          <label id="labThemeNum" size={46} bold textColor="#FFE7A8" horizontalCenter={0} top={24} />
          <label id="labStrength" size={20} textColor="#FFDCD0" horizontalCenter={0} top={82} />
        </group>
        <group left={12} top={242} width={204} layout={{ type: 'vertical', gap: 10 }}>
          <group id="grpAttrShow" width={204} height={198} touchEnabled touchChildren={false}>
            <image source={`${A}hook.png`} width={84} height={56} left={60} top={-6} />
            <image id="imgMust" width={132} height={132} left={36} top={18} />
            <group left={0} top={38} width={64} height={32}>
              <rect fill={color.blush[500]} radius={16} {...FULL} />
              <label
                style="caption"
                bold
                textColor={color.white}
                text="必备"
                horizontalCenter={0}
                verticalCenter={-1}
              />
            </group>
            <group id="grpClothesInfo" left={0} right={0} top={146} height={52}>
              <image source="kit_json.card_raised" {...FULL} />
              <label
                id="labCloName"
                style="label"
                bold
                textColor={role.text}
                left={14}
                verticalCenter={-1}
                maxWidth={144}
              />
              <image id="imgIsHave" source="kit_json.tick" width={34} height={34} right={8} verticalCenter={0} />
            </group>
          </group>
          <group id="grpGuide" width={204} height={176} touchEnabled={false}>
            <image source="kit_json.card_raised" {...FULL} />
            {FIRST.map((name, i) => (
              <group left={18} right={18} top={14 + i * 38} height={36}>
                <label style="label" bold textColor={role.text} text={`换${name}`} left={0} verticalCenter={-1} />
                <rect fill={color.cream[300]} radius={15} width={30} height={30} right={0} verticalCenter={0} />
                <image
                  id={`imgGou${i + 1}`}
                  source="kit_json.tick"
                  width={34}
                  height={34}
                  right={-2}
                  verticalCenter={0}
                />
              </group>
            ))}
          </group>
          <group id="grpStoryTip" width={204} rotation={-2} touchEnabled={false}>
            <image source={`${A}note.png`} {...FULL} />
            <label
              id="labStoryTip"
              style="caption"
              textColor={color.plum[900]}
              left={18}
              top={18}
              width={170}
              lineSpacing={4}
            />
          </group>
        </group>

        <group id="grpTopR" right={8} top={24} layout={{ type: 'vertical', gap: 8, horizontalAlign: 'center' }}>
          <SideBtn id="btnShop" emblem="store" label="商店" />
          <SideBtn id="btnAuto" emblem="wish" label="最佳" />
          <SideBtn id="btnLately" emblem="wardrobe" label="上次" />
          <RoundBtn id="btnPrev" glyph="undo" />
          <RoundBtn id="btnNext" glyph="redo" />
          <RoundBtn id="btnBrowse" glyph="eye" />
        </group>

        <ClothesSheet>
          <Btn id="btnSearch" kind="plain" icon="kit_json.glyph_filter" label="筛选" left={24} width={178} />
          <image id="imgSearch" source="commom_json.com_red" width={22} height={22} left={184} top={-2} />
          <Btn id="btnClearSuit" kind="plain" label="清空" left={214} width={152} />
          <Btn id="btnCard" kind="primary" label="下一步" left={378} width={318} />
        </ClothesSheet>
        <group left={92} top={32} width={148} height={48} touchEnabled={false}>
          <image source="kit_json.capsule" {...FULL} />
          <label id="labJewelryNum" style="label" bold textColor={role.text} horizontalCenter={0} verticalCenter={-1} />
        </group>
      </group>
      <button id="btnBack" skinName="BackBtnSkin" left={8} top={16} />
    </group>
  </skin>,
);

skin(
  'PlotNotDressTipsViewSkin',
  <skin>
    <component class="Shade" />
    <group id="grpShowAction" width={600} height={560} horizontalCenter={0} verticalCenter={0}>
      <component id="groupBg" class="GroupBg" skinName="PopupFrameSkin" {...FULL} titleSize={32} />
      <label id="labDes" style="body" textColor={role.textLong} left={48} width={504} top={126} textAlign="center" />
      <component id="baseSlot" class="SlotItem" horizontalCenter={0} top={212} />
      <label id="labName" style="strong" textColor={role.text} horizontalCenter={0} top={344} />
      <Btn id="btnBack" kind="plain" label="返回" left={40} width={250} bottom={48} />
      <Btn id="btnGoto" kind="primary" label="去制作" right={40} width={250} bottom={48} />
      <button id="eBackBtn" skinName="CloseBtnSkin" right={-22} top={-22} />
    </group>
  </skin>,
);
