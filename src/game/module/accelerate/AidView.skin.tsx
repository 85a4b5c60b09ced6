import { FULL, role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { Popup } from '#skins/frames';
import { EmptyState, Tabs } from '#skins/panels';

const WHOLE = { percentWidth: 100, percentHeight: 100 };

skin(
  'AidViewSkin',
  <skin>
    <Popup height={720} title="店铺助力">
      <Tabs id="tabBar" width={540} left={40} top={124} />
      <component
        id="viewStack"
        class="ViewStackEx"
        left={40}
        right={40}
        top={220}
        bottom={40}
        elementsContent={[{ t: 'AccelerateCommPanel' }, { t: 'AidNotesPanel' }]}
      />
    </Popup>
  </skin>,
);

const Coins = ({ id, source }: { id: string; source: string }) => (
  <group width={230} height={150}>
    <image source="kit_json.well" {...FULL} />
    <image source={source} width={64} height={64} horizontalCenter={0} top={20} />
    <label id={id} style="strong" textColor={role.text} horizontalCenter={0} top={98} />
  </group>
);

skin(
  'AccelerateCommPanelSkin',
  <skin {...WHOLE}>
    <label id="labHours" style="strong" textColor={role.text} horizontalCenter={0} top={16} />
    <group horizontalCenter={0} top={76} layout={{ type: 'horizontal', gap: 20 }}>
      <Coins id="labGold" source="kit_json.emblem_coin" />
      <Coins id="labStar" source="kit_json.emblem_heartCoin" />
    </group>
    <Btn id="btnSpeedUp" kind="primary" label="加速" width={300} horizontalCenter={0} top={270} />
    <label id="labLeft" style="label" textColor={role.textSoft} horizontalCenter={0} top={366} />
  </skin>,
);

skin(
  'AidNotesPanelSkin',
  <skin {...WHOLE}>
    <EmptyState text="还没有可以总结的经验" horizontalCenter={0} top={60} />
  </skin>,
);
