import { role, skin } from '#engine/skin';
import { Btn } from '../../../common/skins/buttons.tsx';
import { Popup } from '../../../common/skins/frames.tsx';
import { Panel } from '../../../common/skins/panels.tsx';

skin(
  'UserAgreementViewSkin',
  <skin>
    <Popup height={680} close={false}>
      <label
        id="labText"
        style="label"
        bold={false}
        lineSpacing={12}
        textColor={role.textLong}
        left={50}
        right={40}
        top={140}
      />
      <Btn id="btnCancel" kind="plain" label="拒绝" left={40} bottom={48} width={260} />
      <Btn id="btnOk" kind="primary" label="同意" right={40} bottom={48} width={260} />
    </Popup>
  </skin>,
);

skin(
  'ItemLabelSkin',
  <skin>
    <label id="labText" size={24} lineSpacing={5} textColor={role.textLong} width={580} />
  </skin>,
);

skin(
  'UserAgreementInfoSkin',
  <skin>
    <Popup width={680} height={1100}>
      <label id="labDocument" style="strong" textColor={role.text} horizontalCenter={0} top={128} />
      <Panel kind="well" left={32} right={32} top={184} bottom={156}>
        <scroller left={18} right={18} top={16} bottom={16}>
          <list id="list" itemRenderer="ItemLabel" layout={{ type: 'vertical' }} />
        </scroller>
      </Panel>
      <Btn id="btnOk" kind="primary" label="我知道了" horizontalCenter={0} bottom={48} width={260} />
    </Popup>
  </skin>,
);

skin(
  'AgeNoticeViewSkin',
  <skin>
    <Popup height={960}>
      <label id="labText" style="label" lineSpacing={10} textColor={role.textLong} left={48} right={48} top={104} />
      <Btn id="btnOk" kind="primary" label="我知道了" horizontalCenter={0} bottom={48} width={260} />
    </Popup>
  </skin>,
);

const ADVICE = [
  '抵制不良游戏，拒绝盗版游戏',
  '注意自我保护，谨防受骗上当',
  '适度游戏益脑，沉迷游戏伤身',
  '合理安排时间，享受健康生活',
];

skin(
  'CounselSkin',
  <skin>
    <Popup title="健康游戏忠告" height={400} dismiss>
      <group horizontalCenter={0} top={150} layout={{ type: 'vertical', gap: 22, horizontalAlign: 'center' }}>
        {ADVICE.map(text => (
          <label style="body" textColor={role.textLong} text={text} />
        ))}
      </group>
    </Popup>
  </skin>,
);
