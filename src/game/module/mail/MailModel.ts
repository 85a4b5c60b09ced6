import { MailEvents } from '#common/events/MailEvents';

declare module '#core/App' {
  interface Models {
    MailModel: MailModel;
  }
}

/** The player's mails. */
export class MailModel extends MailEvents {
  /** How many mails are unread or hold something. */
  getRedPoint(): number {
    return 0;
  }
}
