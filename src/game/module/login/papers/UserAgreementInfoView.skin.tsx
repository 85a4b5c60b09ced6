import { role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { Popup } from '#skins/frames';
import { Panel } from '#skins/panels';

skin(
  'ItemLabelSkin',
  <skin>
    <label id="labText" size={24} lineSpacing={5} textColor={role.textLong} width={580} />
  </skin>,
);

skin(
  'UserAgreementInfoSkin',
  <skin>
    <Popup width={676} height={1100}>
      <label id="labDocument" style="strong" textColor={role.text} horizontalCenter={0} top={128} />
      <Panel kind="well" left={30} right={30} top={184} bottom={156}>
        <scroller left={18} right={18} top={16} bottom={16}>
          <list id="list" itemRenderer="ItemLabel" layout={{ type: 'vertical' }} />
        </scroller>
      </Panel>
      <Btn id="btnOk" kind="primary" label="我知道了" horizontalCenter={0} bottom={48} width={260} />
    </Popup>
  </skin>,
);
