import { skin } from '#engine/skin';
import { GoodsPanel } from './GoodsPanel.tsx';

skin(
  'QuickBuyPanelExSkin',
  <skin>
    <GoodsPanel />
  </skin>,
);
