import { role, skin } from '#engine/skin';
import { GoodsPanel } from './GoodsPanel.tsx';

skin(
  'DiamondPanelExSkin',
  <skin>
    <GoodsPanel>
      <label id="labHasCount" style="caption" textColor={role.textSoft} horizontalCenter={0} top={532} />
    </GoodsPanel>
  </skin>,
);
