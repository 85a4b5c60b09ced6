import { FULL, role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { CarriedCards, ContestActions, ContestRoom } from '#skins/contestEditor';
import { Tabs } from '#skins/panels';

skin(
  'ArenaClothesTipsViewSkin',
  <skin>
    <ContestRoom
      selector="DressUpItemSelectorEx"
      signs={
        <>
          <group width={196} height={64} touchEnabled={false}>
            <image source="kit_json.capsule" {...FULL} />
            <image id="imgTheme" width={48} height={48} left={10} verticalCenter={0} />
            <label id="labTab" style="strong" textColor={role.text} left={70} verticalCenter={-1} />
          </group>
          <CarriedCards />
        </>
      }
      actions={
        <>
          <group id="grpBottom" {...FULL}>
            <ContestActions next="保存" />
          </group>
          <group id="grpTabBar" left={24} top={4} width={380} height={72}>
            <Tabs id="tabBar" width={380} items={['主题一', '主题二']} />
          </group>
          <Btn id="btnReplace" kind="primary" label="更换搭配" right={24} width={276} />
        </>
      }
    />
  </skin>,
);
