import { role, skin } from '#engine/skin';
import { Answers, Popup } from '../skins/frames.tsx';

skin(
  'DiamondNotEnoughSkin',
  <skin>
    <Popup height={560}>
      <image id="imgIcon" width={128} height={128} horizontalCenter={0} top={140} />
      <label id="labTile" style="strong" horizontalCenter={0} top={288} />
      <label id="labHasNum" style="label" textColor={role.textSoft} horizontalCenter={0} top={336} />
      <Answers no={['btnBack', '取消']} yes={['btnGo', '前往充值']} />
    </Popup>
  </skin>,
);
