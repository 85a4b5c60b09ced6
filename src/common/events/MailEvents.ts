import { BaseModel, type EventName } from '#core/ctrl/BaseModel';
import type { SMailList } from '#proto/gen/mail';

/** What `MailModel` tells. */
export class MailEvents extends BaseModel {
  static readonly UPDATE_MAIL_LIST: EventName<[SMailList]> = 'Update_Mail_List';
  /** With the ids of the mails that are gone. */
  static readonly DEL_MAIL: EventName<[readonly bigint[]]> = 'DEL_MAIL';
}
