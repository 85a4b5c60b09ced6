import { role, skin } from '#engine/skin';
import { Btn } from '../skins/buttons.tsx';
import { Popup } from '../skins/frames.tsx';

skin(
  'DiamondNotEnoughSkin',
  <skin>
    <Popup height={560}>
      <image id="imgIcon" width={128} height={128} horizontalCenter={0} top={140} />
      <label id="labTile" style="strong" horizontalCenter={0} top={288} />
      <label id="labHasNum" style="label" textColor={role.textSoft} horizontalCenter={0} top={336} />
      <Btn id="btnBack" kind="plain" label="取消" left={40} bottom={48} width={260} />
      <Btn id="btnGo" kind="primary" label="前往充值" right={40} bottom={48} width={260} />
    </Popup>
  </skin>,
);
