import { ViewConf } from '#common/ViewConf';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { CustomerConfHelp } from '#config/helpers/CustomerConfHelp';
import { App } from '#core/App';
import type { Parts } from '#engine';
import { CustomerPage } from './CustomerPage.ts';

/** Photographs are never stuck in quite straight. */
const TILT = [1.3, -1.4, 0.9, -0.9];
/** The first place on the page, and how far the next ones are. */
const PLACE = { x: 26, y: 50, across: 340, down: 470 };

/** The guests whom she has met. */
export class CustomerInfoPanel extends CustomerPage {
  protected override readonly news = ['GUEST_INFO_CHANGE', 'GUEST_GUEST_NEW_CHANGE'] as const;

  constructor() {
    super('CustomerInfoPanelSkin');
  }

  protected override items(): number[] {
    return App.getModel('CustomerModel').getGuestList();
  }

  /** The album has a place for the next one. */
  protected override refresh(): void {
    super.refresh();
    const count = this.items().length;
    const wanted = this.part('imgWanted')!;
    wanted.visible = count > 0;
    wanted.x = PLACE.x + (count % 2) * PLACE.across;
    wanted.y = PLACE.y + Math.floor(count / 2) * PLACE.down;
  }
}

export interface CustomerInfoList extends Parts<'CustomerInfoListSkin'> {}

/** One of them. */
export class CustomerInfoList extends BaseItemRender<number> {
  constructor() {
    super();
    this.skinName = 'CustomerInfoListSkin';
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    const guest = CustomerConfHelp.getGuestConf(this.data ?? 0);
    if (!guest) return;
    this.container.rotation = TILT[this.itemIndex % TILT.length]!;
    this.photo.guestId = guest.id;
    this.labName.text = guest.name;
    this.labJob.text = guest.occupation;
    this.grpNew.visible = App.getModel('CustomerModel').getIsNewGuest(guest.id);
  }

  protected override onClick(): void {
    App.ViewMgr.open(ViewConf.CustomerInfoView, [CustomerConfHelp.getGuestConf(this.data!)]);
  }
}
