import { role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { Popup } from '#skins/frames';

skin(
  'AgeNoticeViewSkin',
  <skin>
    <Popup height={960}>
      <label id="labText" style="label" lineSpacing={10} textColor={role.textLong} left={48} right={48} top={104} />
      <Btn id="btnOk" kind="primary" label="我知道了" horizontalCenter={0} bottom={48} width={260} />
    </Popup>
  </skin>,
);
