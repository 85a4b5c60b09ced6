import { role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { Popup } from '#skins/frames';
import { Panel } from '#skins/panels';

skin(
  'SelectHeadPanelSkin',
  <skin>
    <Popup height={1040} dismiss>
      <group left={40} right={40} top={128} height={196}>
        <component id="head" class="RoleHeadCom" scaleX={0.8} scaleY={0.8} left={-6} verticalCenter={0} />
        <label id="labName" style="heading" textColor={role.text} left={216} top={28} />
        <label id="labDes" style="label" textColor={role.textLong} left={216} top={88} maxWidth={324} />
        <label id="labTime" style="label" textColor={role.textSoft} left={216} top={132} />
      </group>
      <Panel kind="well" left={40} right={40} top={344} bottom={152}>
        <scroller left={12} right={12} top={12} bottom={12}>
          <list
            id="listFrame"
            itemRenderer="HeadFrameCom"
            layout={{
              type: 'tile',
              horizontalGap: 16,
              verticalGap: 16,
              requestedColumnCount: 3,
              paddingLeft: 8,
              paddingTop: 8,
              paddingBottom: 8,
            }}
          />
        </scroller>
      </Panel>
      <Btn id="btnOk" kind="primary" label="使用" horizontalCenter={0} bottom={44} width={260} />
    </Popup>
  </skin>,
);
