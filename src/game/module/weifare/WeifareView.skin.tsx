import { FULL, size, skin } from '#engine/skin';

const page = (t: string) => ({ t, percentWidth: 100, percentHeight: 100 });

/** Its pages bring their own grounds. */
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
      <group id="grpTop" left={0} right={0} top={0} height={size.header} touchEnabled={false}>
        <image source="kit_json.awning" {...FULL} />
        <label id="labTitle" style="title" left={104} top={26} />
      </group>
      <group id="grpBottom" left={0} right={0} bottom={0} height={104}>
        <image source="kit_json.foot" {...FULL} bottom={-size.stage.notch} touchEnabled />
        <component id="tabBar" class="ScrollTabBar" left={24} right={24} top={4} height={96} />
      </group>
      <component id="ruleBtn" class="RuleBtn" left={8} top={92} />
      <button id="btnBack" skinName="BackBtnSkin" left={8} top={16} />
    </group>
  </skin>,
);
