/*
 * Lays out the arena's offer; `ArenaAdCouponView` closes the bracket opened here.
 */
import { skin } from '#engine/skin';
import { AdDialog } from '../skins/adDialog.tsx';

skin(
  'ArenaAdCouponViewSkin',
  <skin>
    <AdDialog countHead="(当前拥有往期竞技币" />
  </skin>,
);
