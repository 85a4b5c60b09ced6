/*
 * Lays out the gift dialog: `AdDialog` around a single slot.
 */
import { skin } from '#engine/skin';
import { AdDialog } from '../skins/adDialog.tsx';

skin(
  'ShopBJXPSkin',
  <skin>
    <AdDialog>
      <component id="slotGift" class="SlotItemHaveName" />
    </AdDialog>
  </skin>,
);
