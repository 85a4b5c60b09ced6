import { skin } from '#engine/skin';
import { Field } from '#skins/fields';
import { Answers, Popup } from '#skins/frames';

skin(
  'EditSingleSignPanelSkin',
  <skin>
    <Popup height={480} title="个性签名" dismiss>
      <Field id="txtSign" prompt="请输入个性签名" multiline left={40} right={40} top={140} height={176} />
      <Answers no={['btnCancel', '取消']} yes={['btnOk', '确定']} />
    </Popup>
  </skin>,
);
