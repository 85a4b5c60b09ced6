import { BaseModel } from '#core/ctrl/BaseModel';

/** What `MailModel` tells. */
export class MailEvents extends BaseModel {
  static readonly UPDATE_MAIL_LIST = 'Update_Mail_List';
  /** With the ids of the mails that are gone. */
  static readonly DEL_MAIL = 'DEL_MAIL';
}
