import { bind, color, FULL, role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { Field } from '#skins/fields';
import { Popup } from '#skins/frames';
import { Panel, ScrollList } from '#skins/panels';

skin(
  'GmViewSkin',
  <skin>
    <Popup height={1040} dismiss>
      <group left={40} right={40} top={128} height={72}>
        <image source="kit_json.tabs_track" {...FULL} />
        <tabbar
          id="tabBarTitle"
          left={6}
          right={6}
          top={6}
          bottom={6}
          itemRendererSkinName="gm_item"
          itemRenderer="GmItem"
          layout={{ type: 'horizontal', horizontalAlign: 'justify', verticalAlign: 'justify' }}
        />
      </group>
      <Panel kind="well" left={40} right={40} top={216} bottom={312}>
        <ScrollList
          id="listSubCommod"
          itemRenderer="GmSubItem"
          left={0}
          right={0}
          top={0}
          bottom={0}
          layout={{
            type: 'tile',
            requestedColumnCount: 2,
            horizontalGap: 12,
            verticalGap: 12,
            paddingLeft: 20,
            paddingTop: 20,
          }}
        />
      </Panel>
      <label
        id="txtDesc"
        style="label"
        textColor={role.textSoft}
        left={48}
        right={48}
        bottom={232}
        height={64}
        verticalAlign="middle"
      />
      <Field id="inputText" prompt="@" maxChars={200} left={40} right={40} bottom={140} />
      <Btn id="btnSend" kind="primary" label="发送" horizontalCenter={0} bottom={40} width={260} />
    </Popup>
  </skin>,
);

skin(
  'gm_item',
  <skin height={60} states={['up', 'down']}>
    <image source="kit_json.tabs_thumb" {...FULL} only="down" />
    <label
      id="lab"
      style="strong"
      bold={false}
      textColor={role.textSoft}
      text={bind('data.name')}
      horizontalCenter={0}
      verticalCenter={-1}
      when={{ down: { textColor: color.blush[600], bold: true } }}
    />
  </skin>,
);

skin(
  'gm_subItem',
  <skin width={244} height={72}>
    <Btn id="btnCmd" kind="plain" size="s" label={bind('data.commondName')} left={0} right={0} verticalCenter={0} />
  </skin>,
);
