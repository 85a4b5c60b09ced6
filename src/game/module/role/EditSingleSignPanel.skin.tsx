import { skin } from '#engine/skin';
import { Btn } from '../../../common/skins/buttons.tsx';
import { Field } from '../../../common/skins/fields.tsx';
import { Popup } from '../../../common/skins/frames.tsx';

skin(
  'EditSingleSignPanelSkin',
  <skin>
    <Popup height={480} title="个性签名" dismiss>
      <Field id="txtSign" prompt="请输入个性签名" multiline left={40} right={40} top={140} height={176} />
      <Btn id="btnCancel" kind="plain" label="取消" left={40} bottom={48} width={260} />
      <Btn id="btnOk" kind="primary" label="确定" right={40} bottom={48} width={260} />
    </Popup>
  </skin>,
);
