import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { AdCouponBaseView } from './AdCouponBaseView.ts';

/** Coins of past arena seasons for an advert, with those that the player has. */
export class ArenaAdCouponView extends AdCouponBaseView {
  protected override initSkin(): void {
    this.skinName = 'ArenaAdCouponViewSkin';
  }

  protected override onChangeAdCouponNum(): void {
    super.onChangeAdCouponNum();
    this.setTitle(App._T.find('TITLE4'));
    // The skin has the beginning of the line.
    this.setItemCount(`:${App.getModel('ArenaModel').getArenaCoin(true)})`);
  }
}

registerClasses({ ArenaAdCouponView });
