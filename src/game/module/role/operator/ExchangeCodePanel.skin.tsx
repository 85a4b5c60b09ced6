import { role, skin } from '#engine/skin';
import { Field } from '#skins/fields';
import { Answers, Popup } from '#skins/frames';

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
      <Answers yes={['btnOk', '兑换']} />
    </Popup>
  </skin>,
);
