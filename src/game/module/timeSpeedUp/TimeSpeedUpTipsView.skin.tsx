import { role, skin } from '#engine/skin';
import { Btn } from '../../../common/skins/buttons.tsx';
import { Popup } from '../../../common/skins/frames.tsx';

skin(
  'TimeSpeedUpTipsViewSkin',
  <skin>
    <Popup height={420} title="时间加速" dismiss>
      <label style="body" textColor={role.textLong} horizontalCenter={0} top={148} text="距离完成还有" />
      <label id="labTime" style="heading" textColor={role.text} horizontalCenter={0} top={200} />
      <Btn id="btnBack" kind="plain" label="返回" left={40} bottom={48} width={260} />
      <Btn id="btnOk" kind="primary" label="加速" right={40} bottom={48} width={260} />
    </Popup>
  </skin>,
);
