import { type Children, FULL, role } from '#engine/skin';
import { Btn, RoundBtn, SideBtn } from './buttons.tsx';
import { ClothesSheet } from './clothesSheet.tsx';

const A = 'assets/ui/places/contest/';

interface ContestRoomProps {
  /** The class of the item selector. */
  selector?: 'DressUpItemSelector' | 'DressUpItemSelectorEx';
  /** Below the sign with her score: 204 wide. */
  signs?: Children;
  /** At the right, above the buttons that every editor has. */
  tools?: Children;
  /** The editor's actions, below the clothes. */
  actions?: Children;
}

/** The skin of a `ContestEditor`: the mirror behind the stage, her score, and her clothes. */
export const ContestRoom = ({ selector, signs, tools, actions = <ContestActions /> }: ContestRoomProps) => (
  <>
    <group id="backdrop">
      <rect fill="#57406F" {...FULL} touchEnabled />
      <group id="grpStage">
        {/* The floor goes on beneath the clothes, for the moment in which they are gone and the wall still grows. */}
        <rect fill="#6B465F" x={-720} y={58} width={2160} height={1560} />
        <image source={`${A}backstage.jpg`} x={0} y={-660} width={720} height={720} scaleX={-1} />
        <image source={`${A}backstage.jpg`} x={1440} y={-660} width={720} height={720} scaleX={-1} />
        <image id="imgGrpBg" source={`${A}backstage.jpg`} y={-660} width={720} height={720} />
        <image source={`${A}flowers.png`} x={542} y={-176} width={150} height={180} />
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
          {signs}
        </group>

        <group id="grpTopR" right={8} top={24} layout={{ type: 'vertical', gap: 8, horizontalAlign: 'center' }}>
          {tools}
          <SideBtn id="btnLately" emblem="wardrobe" label="上次" />
          <RoundBtn id="btnPrev" glyph="undo" />
          <RoundBtn id="btnNext" glyph="redo" />
          <RoundBtn id="btnBrowse" glyph="eye" />
        </group>

        <ClothesSheet selector={selector}>{actions}</ClothesSheet>
        <group left={92} top={32} width={148} height={48} touchEnabled={false}>
          <image source="kit_json.capsule" {...FULL} />
          <label id="labJewelryNum" style="label" bold textColor={role.text} horizontalCenter={0} verticalCenter={-1} />
        </group>
      </group>
      <button id="btnBack" skinName="BackBtnSkin" left={8} top={16} />
    </group>
  </>
);

/** To begin with nothing, to look for clothes, and to go on: `next` says where to. */
export const ContestActions = ({ next = '下一步' }: { next?: string }) => (
  <>
    <Btn id="btnClearSuit" kind="plain" label="清空" left={24} width={152} />
    <Btn id="btnSearch" kind="plain" icon="kit_json.glyph_filter" label="筛选" left={188} width={178} />
    <image id="imgSearch" source="commom_json.com_red" width={22} height={22} left={348} top={-2} />
    <Btn id="btnCard" kind="primary" label={next} left={378} width={318} />
  </>
);

/** The card of the saved outfit, which `showCards` fills. */
export const CarriedCards = () => (
  <group width={204} height={172}>
    <group left={0} top={0} width={160} height={220} scaleX={0.78} scaleY={0.78}>
      <list id="list" itemRenderer="GuardHeartCard" {...FULL} touchChildren={false} touchEnabled />
    </group>
  </group>
);
