import { BaseModel } from '#core/BaseModel';

/** What `MailModel` tells. */
export class MailEvents extends BaseModel {
  static readonly UPDATE_MAIL_LIST = 'UPDATE_MAIL_LIST';
  static readonly DEL_MAIL = 'DEL_MAIL';
}
