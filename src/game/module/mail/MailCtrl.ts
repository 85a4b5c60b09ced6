import type { eMailDellType, eMailGetType } from '#config/mailTypes';
import { BaseController } from '#core/ctrl/BaseController';
import type { SDelMail, SMailList } from '#proto/gen/mail';
import { ProtoMap } from '#proto/ProtoMap';
import { MailModel } from './MailModel.ts';

declare module '#core/App' {
  interface Ctrls {
    MailCtrl: MailCtrl;
  }
}

/** Mails come by themselves. What becomes of them, the server tells too. */
export class MailCtrl extends BaseController<MailModel> {
  constructor() {
    super();
    new MailModel(this);
    this.addS2CPushEvent(ProtoMap.mailList, this.SMailList, this);
    this.addS2CPushEvent(ProtoMap.mailSDelete, this.SDelMail, this);
  }

  CReadMail(mailIds: readonly bigint[]): void {
    this.sendRequest(ProtoMap.mailRead, { mailIds: [...mailIds] });
  }

  /** The server chooses the mails where no ids are given. */
  CDeleteMail(type: eMailDellType, mailIds?: readonly bigint[]): void {
    this.sendRequest(ProtoMap.mailDelete, { type, ...(mailIds && { mailIds: [...mailIds] }) });
  }

  CGetMailAtt(type: eMailGetType, mailIds?: readonly bigint[]): void {
    this.sendRequest(ProtoMap.mailGetAtt, { type, ...(mailIds && { mailIds: [...mailIds] }) });
  }

  private SMailList(push: SMailList): void {
    this.getModel().updateMailList(push);
  }

  private SDelMail({ mailIds }: SDelMail): void {
    this.getModel().delMail(mailIds);
  }
}
