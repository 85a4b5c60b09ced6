import { FULL, skin } from '#engine/skin';
import { Tabs } from '#skins/panels';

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
      <Tabs id="tabBar" right={16} top={20} width={300} />
    </group>
  </skin>,
);
