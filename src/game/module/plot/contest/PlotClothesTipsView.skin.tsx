import { color, FULL, role, skin } from '#engine/skin';
import { Btn, SideBtn } from '#skins/buttons';
import { ContestRoom } from '#skins/contestEditor';

const A = 'assets/ui/places/contest/';

/** What the first contest asks for. */
const FIRST = ['发型', '上装', '下装', '鞋子'];

skin(
  'PlotClothesTipsViewSkin',
  <skin>
    <ContestRoom
      signs={
        <>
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
        </>
      }
      tools={
        <>
          <SideBtn id="btnShop" emblem="store" label="商店" />
          <SideBtn id="btnAuto" emblem="wish" label="最佳" />
        </>
      }
    />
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
