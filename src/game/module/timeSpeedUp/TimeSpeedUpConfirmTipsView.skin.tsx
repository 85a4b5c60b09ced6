import { role, skin } from '#engine/skin';
import { Answers, Popup } from '#skins/frames';
import { Panel } from '#skins/panels';

skin(
  'TimeSpeedUpConfirmTipsViewSkin',
  <skin>
    <Popup height={560} title="时间加速" dismiss>
      <Panel kind="well" left={40} right={40} top={140} height={176}>
        <image id="imgIcon" width={112} height={112} left={32} verticalCenter={0} />
        <label id="labTime" style="strong" textColor={role.text} left={172} top={46} text="还需要 {0} 秒" />
        <label id="labPool" style="label" textColor={role.textSoft} left={172} top={96} text="拥有加速时间 {0} 秒" />
      </Panel>
      <group
        id="grpAuto"
        horizontalCenter={0}
        top={328}
        height={80}
        layout={{ type: 'horizontal', gap: 12, verticalAlign: 'middle' }}
      >
        <group>
          <image source="kit_json.check_off" />
          <image id="imgAuto" source="kit_json.check_on" />
        </group>
        <label style="label" textColor={role.textLong} text="时间足够时不再询问" />
      </group>
      <Answers no={['btnBack', '返回']} yes={['btnOk', '加速']} />
    </Popup>
  </skin>,
);
