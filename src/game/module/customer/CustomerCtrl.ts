import { BaseController } from '#core/ctrl/BaseController';
import { ProtoMap } from '#proto/ProtoMap';
import { CustomerModel } from './CustomerModel.ts';

declare module '#core/App' {
  interface Ctrls {
    CustomerCtrl: CustomerCtrl;
  }
}

/** What the player says to the guests. What they answer, the pushes tell. */
export class CustomerCtrl extends BaseController<CustomerModel> {
  constructor() {
    super();
    const model = new CustomerModel(this);
    this.addS2CPushEvent(ProtoMap.guestMessage, push => model.onGuestMessageChange(push), this);
    this.addS2CPushEvent(ProtoMap.guestTopic, push => model.onGuestTopicChange(push), this);
    this.addS2CPushEvent(ProtoMap.guestInfo, push => model.onGuestInfoChange(push), this);
    this.addS2CPushEvent(ProtoMap.guestRecallMessage, push => model.onGuestRecallMessageChange(push), this);
  }

  /** An answer is one of the choices, or an outfit. */
  CGuestSendMessage(messageId: number, option?: number, clotheIds: number[] = []): void {
    this.sendRequest(ProtoMap.guestSendMessage, {
      messageId,
      ...(option && { option }),
      ...(clotheIds.length && { clotheIds }),
    });
  }

  /** The guest writes it now. */
  CGuestMessageAcc(messageId: number): void {
    this.sendRequest(ProtoMap.guestMessageAcc, { messageId });
  }

  /** She has read what there is. */
  CGuestExitTopic(topicId: number): void {
    this.sendRequest(ProtoMap.guestExitTopic, { topicId });
  }
}
