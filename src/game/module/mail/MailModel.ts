import { MailEvents } from '#common/events/MailEvents';
import { eMailAttStatus, eMailStatus } from '#config/mailTypes';
import { App } from '#core/App';
import { Sorting } from '#core/utils/ArrayUtils';
import type { Mail, SMailList } from '#proto/gen/mail';

declare module '#core/App' {
  interface Models {
    MailModel: MailModel;
  }
}

/** Whether it holds something that is still to be collected. */
export const holdsGifts = ({ attachmentList, attStatus }: Mail) =>
  attachmentList.length > 0 && attStatus === eMailAttStatus.no_get;

/** The player's mails. The window shows the list itself, in its order. */
export class MailModel extends MailEvents {
  private readonly mails: Mail[] = [];
  private _curOpenIdx = -1;

  getMailList(): readonly Mail[] {
    return this.mails;
  }

  /** Unread first, then what was not collected; of these the newest. */
  sortMails(): void {
    const { ascending, descending } = Sorting;
    App.ArrayUtils.sortOn(this.mails, ['status', 'attStatus', 'receiveTime'], [ascending, ascending, descending]);
  }

  /** The place of the one mail that is open, or -1. To open it again closes it. */
  get curOpenIdx(): number {
    return this._curOpenIdx;
  }
  set curOpenIdx(value: number) {
    this._curOpenIdx = value === this._curOpenIdx ? -1 : value;
  }

  /** How many mails are unread or hold something. */
  getRedPoint(): number {
    return this.mails.filter(mail => mail.status === eMailStatus.no_read || holdsGifts(mail)).length;
  }

  updateMailList(push: SMailList): void {
    const open = this.mails[this._curOpenIdx]?.mailId;
    if (push.isClear) this.removeWhere(() => true);
    const changed = App.ArrayUtils.setArrByKey(this.mails, 'mailId', push.list);
    // She may be reading it while all letters are told anew.
    this._curOpenIdx = this.mails.findIndex(({ mailId }) => mailId === open);
    if (push.isClear || changed) this.dispatch(MailModel.UPDATE_MAIL_LIST, push);
  }

  delMail(mailIds: readonly bigint[]): void {
    this.removeWhere(({ mailId }) => mailIds.includes(mailId));
    this.dispatch(MailModel.DEL_MAIL, mailIds);
  }

  /** The open mail stays open in its new place, and closes when it is gone. */
  private removeWhere(isGone: (mail: Mail) => boolean): void {
    const open = this.mails[this._curOpenIdx];
    const kept = this.mails.filter(mail => !isGone(mail));
    this.mails.splice(0, this.mails.length, ...kept);
    this._curOpenIdx = open ? kept.indexOf(open) : -1;
  }
}
