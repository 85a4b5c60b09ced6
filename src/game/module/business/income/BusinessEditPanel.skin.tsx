import { skin } from '#engine/skin';
import { Field } from '#skins/fields';
import { Answers, Popup } from '#skins/frames';

skin(
  'BusinessEditSkin',
  <skin>
    <Popup height={420}>
      <Field id="txtName" prompt="给店铺起个名字" maxChars={12} left={40} right={40} top={148} />
      <Answers no={['btnCancel', '取消']} yes={['btnOk', '确定']} />
    </Popup>
  </skin>,
);
