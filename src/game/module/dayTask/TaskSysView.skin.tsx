import { FULL, skin } from '#engine/skin';

const page = (t: string) => ({ t, percentWidth: 100, percentHeight: 100 });

/** Its pages bring their own sky. */
skin(
  'TaskSysViewSkin',
  <skin>
    <group id="backdrop" touchEnabled>
      <rect fill="#BFE3F5" {...FULL} />
    </group>
    <group id="content" {...FULL}>
      <component
        id="viewStack"
        class="ViewStackEx"
        {...FULL}
        elementsContent={['DayTaskPanel', 'AchievePanel'].map(page)}
      />
      <button id="eBackBtn" skinName="BackBtnSkin" left={8} top={16} />
      <label id="labTitle" style="title" left={96} top={32} />
      <group right={16} top={24} width={300} height={64}>
        <image source="kit_json.tabs_track" {...FULL} />
        <tabbar
          id="tabBar"
          left={5}
          right={5}
          top={2}
          bottom={2}
          itemRenderer="TabItem"
          itemRendererSkinName="TabSkin"
          layout={{ type: 'horizontal', horizontalAlign: 'justify', verticalAlign: 'justify' }}
        />
      </group>
    </group>
  </skin>,
);
