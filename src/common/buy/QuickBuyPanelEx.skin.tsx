import { skin } from '#engine/skin';
import { GoodsPanel } from '../skins/goodsPanel.tsx';

skin(
  'QuickBuyPanelExSkin',
  <skin>
    <GoodsPanel />
  </skin>,
);
