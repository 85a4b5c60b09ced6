import { ViewConf } from '#common/ViewConf';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { CustomerConfHelp } from '#config/helpers/CustomerConfHelp';
import type { GuestTopicConf } from '#config/rows/guest';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { Ev, type ItemTap, type Parts, Tween } from '#engine';
import { portraitOf } from '../portraits.ts';
import { CustomerPage } from './CustomerPage.ts';

/** What the guests have told, each her own. */
export class CustomerRecordsPanel extends CustomerPage {
  protected override readonly news = ['GUEST_MESSAGE_CHANGE'] as const;

  constructor() {
    super('CustomerRecordsPanelSkin');
  }

  protected override items(): number[] {
    return App.getModel('CustomerModel').getGuestRecordsList();
  }
}

export interface CustomerRecordsList extends Parts<'CustomerRecordsListSkin'> {}

/** A guest; a tap unfolds her conversations. */
export class CustomerRecordsList extends BaseItemRender<number> {
  constructor() {
    super();
    this.skinName = 'CustomerRecordsListSkin';
  }

  override initData(): void {
    this.addTouchEvent(this.grpHead, () => this.unfold(!this.list2.visible));
    this.addEvent(Ev.ITEM_TAP, this.list2, ({ item }: ItemTap<GuestTopicConf>) => {
      App.ViewMgr.open(ViewConf.CustomerChatView, [item]);
    });
  }

  protected override dataChanged(): void {
    const guest = CustomerConfHelp.getGuestConf(this.data ?? 0);
    if (!guest) return;
    const model = App.getModel('CustomerModel');
    this.imgHead.source = portraitOf(guest.id).head;
    this.labName.text = guest.name;
    this.grpKept.visible = model.getIsAllThingItem(guest.id);
    UxUtils.setList(this.list2, model.getRecordsList(guest.id));
    this.unfold(false);
  }

  private unfold(open: boolean): void {
    const { list2, imgArrow } = this;
    list2.visible = list2.includeInLayout = open;
    Tween.get(imgArrow, { override: true }).to({ rotation: open ? 90 : -90 }, open ? 160 : 0);
    list2.alpha = 0;
    Tween.get(list2, { override: true }).to({ alpha: 1 }, 200);
  }
}

export interface CustomerRecordsStrList extends Parts<'CustomerRecordsStrListSkin'> {}

export class CustomerRecordsStrList extends BaseItemRender<GuestTopicConf> {
  constructor() {
    super();
    this.skinName = 'CustomerRecordsStrListSkin';
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    if (!this.data) return;
    this.labName.text = this.data.name;
    this.grpKept.visible = App.getModel('CustomerModel').getIsThingItem(this.data.id);
  }
}
