import { role, skin } from '#engine/skin';
import { GoodsPanel } from '../skins/goodsPanel.tsx';

skin(
  'DiamondPanelExSkin',
  <skin>
    <GoodsPanel>
      <label id="labHasCount" style="caption" textColor={role.textSoft} />
    </GoodsPanel>
  </skin>,
);
