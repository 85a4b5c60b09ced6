import { RoomView } from '#common/RoomView';
import { CommonTipsViewParam } from '#common/tips/CommonTipsViewParam';
import { eMailDellType, eMailGetType, eMailStatus } from '#config/mailTypes';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { catchSecondTap } from '#core/stage/doubleTap';
import { UxUtils } from '#core/stage/UxUtils';
import { delayFrame } from '#core/time/wrappers';
import { fadeOutWindow } from '#core/windows/fadeOut';
import { Ev, type Group, type Parts, type StageTouch } from '#engine';
import type { MailItemRender } from './MailItemRender.ts';
import { MailModel } from './MailModel.ts';

const SCROLL = 200;

export interface MailView extends Parts<'MailViewSkin'> {}

/** The letters on their shelves. */
export class MailView extends RoomView {
  /** The letter that was tapped last, and how long the shelves were then. */
  private tapped = 0;
  private length = 0;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'MailViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addEvent(Ev.TAP, this.list, this.tapLetter);
    this.addTouchEvent(this.btnGetAll, () => App.getCtrl('MailCtrl').CGetMailAtt(eMailGetType.get_all_att));
    this.addTouchEvent(this.btnDelete, this.askToDelete);
  }

  override open(): void {
    this.mails.sortMails();
    super.open();
    this.labTitle.text = App._T.find('TITLE22');
  }

  protected override addModelEvents(): void {
    this.mails.addEventListen(MailModel.UPDATE_MAIL_LIST, this.showMails, this, true);
    this.mails.addEventListen(MailModel.DEL_MAIL, this.showMails, this);
  }

  override close(): void {
    super.close();
    App.TimerMgr.remove(this.countDown, this);
    this.mails.curOpenIdx = -1;
  }

  private get mails() {
    return App.getModel('MailModel');
  }

  private showMails(): void {
    const mails = this.mails.getMailList();
    UxUtils.setList(this.list, mails);
    this.grpButtons.visible = mails.length > 0;
    this.grpEmpty.visible = !mails.length;
    App.TimerMgr.remove(this.countDown, this);
    if (mails.length) App.TimerMgr.doTimer(1000, 0, this.countDown, this);
    this.followOpenLetter();
    this.followLength();
  }

  private countDown(): void {
    for (const row of this.list.madeRows) (row as MailItemRender).showTime();
  }

  private tapLetter({ target }: StageTouch): void {
    const row = this.list.madeRows.find(row => target.isWithin(row)) as MailItemRender | undefined;
    if (!row?.data || row.isOwnTap(target)) return;
    App.SoundMgr.playUIClick();
    catchSecondTap();
    // The letters below make room at once.
    fadeOutWindow(this.scroller, 120);
    this.tapped = this.mails.curOpenIdx = row.itemIndex;
    if (row.data.status === eMailStatus.no_read) App.getCtrl('MailCtrl').CReadMail([row.data.mailId]);
    this.showMails();
  }

  /** It may have another place when all letters have been told anew. */
  private followOpenLetter(): void {
    const { curOpenIdx } = this.mails;
    if (curOpenIdx < 0 || curOpenIdx === this.tapped) return;
    this.tapped = curOpenIdx;
    this.length = -1;
  }

  /** When letters open, close, come or go, the one that she tapped last stands at the top. */
  @delayFrame(2)
  private followLength(): void {
    this.scroller.validateNow();
    const { contentHeight } = this.list;
    if (contentHeight === this.length) return;
    const first = !this.length;
    this.length = contentHeight;
    const row = this.list.getRow(this.tapped);
    if (row && !first) this.scroller.scrollTo({ y: row.y }, SCROLL);
  }

  private askToDelete(): void {
    const remove = () => App.getCtrl('MailCtrl').CDeleteMail(eMailDellType.del_all_read_or_get);
    const question = new CommonTipsViewParam(
      '删除邮件',
      '确定一键删除所有已读邮件？',
      2,
      [],
      new CallFunc(remove, this),
    );
    App.ViewMgr.open(App.ViewConf.CommonTipsView, [question]);
  }
}
