import { role, skin } from '#engine/skin';
import { Btn } from '../../../common/skins/buttons.tsx';
import { Field } from '../../../common/skins/fields.tsx';
import { Popup } from '../../../common/skins/frames.tsx';

skin(
  'ExchangeCodePanelSkin',
  <skin>
    <Popup height={440} title="兑换码" dismiss>
      <Field id="txtCode" prompt="请输入兑换码" maxChars={32} left={40} right={40} top={144} />
      <label
        style="caption"
        textColor={role.textSoft}
        horizontalCenter={0}
        top={240}
        text="兑换成功后，礼物会放进邮箱"
      />
      <Btn id="btnOk" kind="primary" label="兑换" horizontalCenter={0} bottom={48} width={260} />
    </Popup>
  </skin>,
);
