import { role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { Popup } from '#skins/frames';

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
