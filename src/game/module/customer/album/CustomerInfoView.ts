import { CustomerEvents } from '#common/events/CustomerEvents';
import { RoomView } from '#common/RoomView';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { GuestConf, GuestInfoConf } from '#config/rows/guest';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { formatLang } from '#core/texts/StringUtils';
import type { Group, Label, Parts } from '#engine';

const MALE = 1;
const UNKNOWN = '??????';

export interface CustomerInfoView extends Parts<'CustomerInfoViewSkin'> {}

/** All that is known about a guest. */
export class CustomerInfoView extends RoomView {
  private guest: GuestConf | null = null;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'CustomerInfoViewSkin';
  }

  override open(guest: GuestConf): void {
    this.guest = guest;
    super.open();
    this.labTitle.text = '顾客信息';
    const write = (label: Label, key: string, value: unknown) => {
      label.text = formatLang(App._T.find(key), value);
    };
    write(this.labName, 'CustomerTips4', guest.name);
    write(this.labSex, 'CustomerTips5', App._T.find(guest.sex === MALE ? 'CustomerTips8' : 'CustomerTips9'));
    write(this.labAge, 'CustomerTips6', guest.age);
    write(this.labJob, 'CustomerTips7', guest.occupation);
    this.photo.guestId = guest.id;
    App.getModel('CustomerModel').setNewGuest(guest.id);
  }

  protected override addModelEvents(): void {
    const { GUEST_TOPIC_CHANGE, GUEST_MESSAGE_CHANGE } = CustomerEvents;
    for (const event of [GUEST_TOPIC_CHANGE, GUEST_MESSAGE_CHANGE]) {
      App.getModel('CustomerModel').addEventListen(event, this.showInfos, this, true);
    }
  }

  private showInfos(): void {
    UxUtils.setList(this.list, App.getModel('CustomerModel').getGuestInfoList(this.guest!.id));
  }
}

export interface CustomerInfoViewList extends Parts<'CustomerInfoViewListSkin'> {}

/** A line about her, taped shut until she has told it. */
export class CustomerInfoViewList extends BaseItemRender<GuestInfoConf> {
  constructor() {
    super();
    this.skinName = 'CustomerInfoViewListSkin';
  }

  protected override dataChanged(): void {
    if (!this.data) return;
    const { id, name, rec } = this.data;
    const isKnown = App.getModel('CustomerModel').getInfoEnd(id);
    this.currentState = isKnown ? 'known' : 'sealed';
    this.labName.text = name;
    this.labText.text = isKnown ? rec : UNKNOWN;
  }
}
