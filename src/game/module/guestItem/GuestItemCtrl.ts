/*
 * Takes the pushed list of guest things to its model and sends the player's two requests. Neither
 * request has a reply handler here, so the model changes through the pushed list alone.
 */
import { BaseController } from '#core/ctrl/BaseController';
import { ProtoMap } from '#proto/ProtoMap';
import { GuestItemModel } from './GuestItemModel.ts';

declare module '#core/App' {
  interface Ctrls {
    GuestItemCtrl: GuestItemCtrl;
  }
}

export class GuestItemCtrl extends BaseController<GuestItemModel> {
  constructor() {
    super();
    const model = new GuestItemModel(this);
    this.addS2CPushEvent(ProtoMap.guestItemList, ({ list }) => model.onGuestItemListChange(list), this);
  }

  CGuestItemReward(id: number): void {
    this.sendRequest(ProtoMap.guestItemReward, { id });
  }

  /** The player has seen them. */
  CGuestItemShowItem(ids: number[]): void {
    this.sendRequest(ProtoMap.guestShowItem, { ids });
  }
}
