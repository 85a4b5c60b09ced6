import { role, skin } from '#engine/skin';
import { Answers, Popup } from '#skins/frames';

skin(
  'PlotAddSpeedTipsViewSkin',
  <skin>
    <Popup height={440} dismiss>
      <image source="kit_json.emblem_city" width={96} height={96} horizontalCenter={0} top={128} />
      <label id="labDes" style="body" textColor={role.textLong} horizontalCenter={0} top={240} />
      <Answers no={['btnBack', '返回']} yes={['btnGoto', '店铺升级']} />
    </Popup>
  </skin>,
);
