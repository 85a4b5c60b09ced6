import { role, skin } from '#engine/skin';
import { Answers, Popup } from '../skins/frames.tsx';
import { Panel } from '../skins/panels.tsx';

skin(
  'QuickBuyPanelSkin',
  <skin>
    <Popup>
      <group
        left={40}
        right={40}
        top={132}
        bottom={164}
        layout={{ type: 'vertical', gap: 16, horizontalAlign: 'center' }}
      >
        <Panel kind="well" width={156} height={156}>
          <image id="imgItem1" width={128} height={128} horizontalCenter={0} verticalCenter={0} />
        </Panel>
        <label id="labItemName" style="strong" />
        <label id="labHasNum" style="caption" textColor={role.textSoft} />
        <group layout={{ type: 'horizontal', gap: 8, verticalAlign: 'middle' }}>
          <label id="labUseMoney" style="body" textColor={role.textLong} />
          <image id="imgMoney" width={40} height={40} />
          <label id="labBuyNum" style="body" textColor={role.textLong} />
          <image id="imgIcon" width={40} height={40} />
        </group>
        <group id="grpVipCardBuy" height={80}>
          <group id="grpGou" left={0} top={0} bottom={0} width={80}>
            <image source="kit_json.check_off" horizontalCenter={0} verticalCenter={0} />
            <image id="imgGou" source="kit_json.check_on" horizontalCenter={0} verticalCenter={0} />
          </group>
          <label id="labTips" style="label" textColor={role.textLong} left={72} verticalCenter={0} />
        </group>
      </group>
      <Answers no={['btnCancel', '取消']} yes={['btnBuy', '购买']} />
    </Popup>
  </skin>,
);
