import { bind, color, FULL, role, size, skin } from '#engine/skin';
import { LevelNumber, NameRibbon, Speech } from './pieces.tsx';

const A = 'assets/ui/places/bond/';
/** The box's lower edge, with the tabs. */
const FOOT = 104;

skin(
  'FetterViewSkin',
  <skin>
    <group id="backdrop">
      <image id="imgBg" width={960} height={1560} horizontalCenter={0} top={0} />
    </group>
    <group id="content">
      <group id="grpPosition" horizontalCenter={0} width={0} height={0} />
      <group id="grpEffects" {...FULL} touchChildren={false}>
        <image id="imgEff" source="fetterView_json.effects_aixin" horizontalCenter={0} top={270} visible={false} />
        <group id="grpFetters" visible={false}>
          <label id="labFetters" size={34} bold textColor={color.white} stroke={4} strokeColor={color.blush[600]} />
        </group>
      </group>

      <group id="grpInfo" {...FULL}>
        <NameRibbon left={28} top={118} />
        <group id="grpLove" right={16} top={124} width={84} height={92} touchEnabled touchChildren={false}>
          <image source="kit_json.side" horizontalCenter={0} top={0} />
          <image id="imgLove" horizontalCenter={0} top={10} />
          <image source="mainUI_json.icon_bg_01" horizontalCenter={0} bottom={0} />
          <image id="imgLoveZi" horizontalCenter={0} bottom={2} />
        </group>
        <Speech left={24} top={250} />
      </group>
      <group id="grpRight" right={16} top={236} width={84} height={92}>
        <group id="btnTouch" {...FULL} touchEnabled touchChildren={false}>
          <group id="grpTouchTime" {...FULL}>
            <image source="kit_json.side" horizontalCenter={0} top={0} />
            <image source="kit_json.emblem_friend" width={46} height={46} horizontalCenter={0} top={10} />
            <image id="imgArc" source={`${A}ring.png`} x={-6} y={-12} width={96} height={96} visible={false} />
            <image source="mainUI_json.icon_bg_01" horizontalCenter={0} bottom={0} />
            <label id="labTime" style="caption" textColor={color.white} horizontalCenter={0} bottom={5} />
          </group>
        </group>
      </group>

      <group id="grpAnim" horizontalCenter={0} width={720} bottom={0} height={493}>
        <image source={`${A}box.png`} left={0} right={0} top={-12} bottom={0} touchEnabled />
      </group>

      <group id="eProGroup" horizontalCenter={0} width={680} bottom={484} height={127}>
        <image source="kit_json.glass" left={50} right={0} top={14} height={82} />
        <image id="imgQmd" width={60} height={36} left={150} top={22} />
        <label id="labMaxLevel" style="label" textColor={color.blush[600]} bold text="满级" left={222} top={28} />
        <label id="eNumberLabel" style="caption" textColor={role.textSoft} right={154} top={30} />
        <component
          id="eProgressBar"
          class="CountProgressBar"
          skinName="ProgressBarExSkin"
          bgSoure="kit_json.bar_track"
          thumbSoure="kit_json.bar_blush"
          x={146}
          y={62}
          width={380}
          height={24}
        />
        <component
          id="mcProgressEff"
          class="MovieClipSetter"
          effectSource="eff_bond_stream"
          playCount={-1}
          playOnAdd={false}
          autoRemove={false}
          x={146}
          y={44}
          width={120}
          height={60}
        />
        <group left={-6} top={-42} width={140} height={150}>
          <image source={`${A}locket_glass.png`} {...FULL} />
          <group id="grpFill" {...FULL}>
            <image id="imgFill" source={`${A}locket_fill.png`} x={10} width={120} height={130} />
          </group>
          <image id="imgHeart" source={`${A}locket_shape.png`} {...FULL} />
          <image source={`${A}locket_shine.png`} {...FULL} />
          <LevelNumber id="eLevelLabel" size={140} />
        </group>
        <component id="eRewardBtn" class="RewardLiheCom" right={12} top={-4} touchEnabled />
      </group>

      <group id="grpTabBar" left={0} right={0} bottom={0} height={FOOT}>
        <image source="kit_json.foot" {...FULL} bottom={-size.stage.notch} touchEnabled />
        <tabbar
          id="tabBar"
          horizontalCenter={-128}
          width={448}
          top={0}
          bottom={0}
          itemRenderer="BaseItemRender"
          itemRendererSkinName="FetterTabSkin"
        />
      </group>
      <component
        id="viewStack"
        class="ViewStackEx"
        {...FULL}
        elementsContent={['FetterGiftTipsView', 'FetterLdleTalkPanel', 'FetterStoryPanel', 'FetterTipsView'].map(t => ({
          t,
          percentWidth: 100,
          percentHeight: 100,
          touchEnabled: false,
        }))}
      />
      <group id="imgArrow" horizontalCenter={0} bottom={459} width={112} height={60} touchEnabled touchChildren={false}>
        <image source="kit_json.capsule" left={12} right={12} verticalCenter={0} height={36} />
        <image source="kit_json.glyph_down" width={28} height={28} horizontalCenter={0} verticalCenter={0} />
      </group>
      <button id="btnBack" skinName="BackBtnSkin" left={8} top={16} />
      <component id="ruleBtn" class="RuleBtn" left={96} top={16} ruleId={46} />
    </group>
  </skin>,
);

/** A tab with its sign and its name. */
skin(
  'FetterTabSkin',
  <skin width={112} height={FOOT} states={['up', 'down']}>
    <image source="kit_json.tab_card" left={4} right={4} top={8} bottom={6} only="down" />
    <image
      source={bind('data.icon')}
      width={46}
      height={46}
      horizontalCenter={0}
      top={14}
      alpha={0.8}
      when={{ down: { alpha: 1 } }}
    />
    <label
      style="label"
      textColor={role.textSoft}
      text={bind('data.name')}
      horizontalCenter={0}
      top={64}
      when={{ down: { textColor: color.blush[600], bold: true } }}
    />
  </skin>,
);
