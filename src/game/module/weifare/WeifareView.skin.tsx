import { color, FULL, role, skin } from '#engine/skin';

const page = (t: string) => ({ t, percentWidth: 100, percentHeight: 100 });

/** Its pages bring their own grounds, and begin below the line: 244 from the upper edge. */
skin(
  'WeifareViewSkin',
  <skin>
    <group id="backdrop" touchEnabled>
      <rect fill="#F4FBF3" {...FULL} />
    </group>
    <group id="content" {...FULL}>
      <component
        id="viewStack"
        class="ViewStackEx"
        {...FULL}
        elementsContent={['PassCheckPanel', 'SignInPanel', 'BeginnerTaskPanel', 'DailyGiftPanel'].map(page)}
      />
      <group id="grpLine" width={720} horizontalCenter={0} top={142} height={102} touchEnabled={false}>
        <image source="assets/ui/places/welfare/line.png" horizontalCenter={0} top={4} />
        <component id="tabBar" class="ScrollTabBar" left={10} width={700} top={0} height={102} visible={false} />
      </group>
      <button id="btnBack" skinName="BackBtnSkin" left={8} top={64} />
      <group
        id="grpHead"
        left={96}
        top={64}
        height={80}
        layout={{ type: 'horizontal', gap: 2, verticalAlign: 'middle' }}
      >
        <label id="labTitle" style="title" textColor={role.text} />
        <component id="ruleBtn" class="RuleBtn" skinName="RoundBtnSkin" icon="kit_json.glyph_info" />
      </group>
    </group>
  </skin>,
);

/** It hangs by its pegs, and swings from there. */
skin(
  'WelfareClothSkin',
  <skin width={164} height={102} states={['up', 'down']}>
    <group id="grpCloth" width={164} height={96} anchorX={82} x={82}>
      <image id="imgCloth" {...FULL} />
      <label
        id="labName"
        size={24}
        bold
        textColor={color.plum[900]}
        horizontalCenter={0}
        top={38}
        when={{ down: { textColor: '#B3284A' } }}
      />
    </group>
    <image id="eRedImage" source="commom_json.com_red" right={2} top={10} width={22} height={22} visible={false} />
  </skin>,
);
