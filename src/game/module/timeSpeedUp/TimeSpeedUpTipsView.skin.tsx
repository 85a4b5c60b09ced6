import { role, skin } from '#engine/skin';
import { Answers, Popup } from '#skins/frames';

skin(
  'TimeSpeedUpTipsViewSkin',
  <skin>
    <Popup height={420} title="时间加速" dismiss>
      <label style="body" textColor={role.textLong} horizontalCenter={0} top={148} text="距离完成还有" />
      <label id="labTime" style="heading" textColor={role.text} horizontalCenter={0} top={200} />
      <Answers no={['btnBack', '返回']} yes={['btnOk', '加速']} />
    </Popup>
  </skin>,
);
