import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { SlotItem } from '#common/widgets/slots/SlotItem';
import { showAwards } from '#common/widgets/slots/showAwards';
import { eMailAttStatus, eMailGetType, eMailStatus } from '#config/mailTypes';
import { App } from '#core/App';
import { DateUtils } from '#core/time/DateUtils';
import { Ev, type ItemTap, type Parts } from '#engine';
import type { Mail } from '#proto/gen/mail';
import { holdsGifts } from './MailModel.ts';

const LOOKS = 'assets/ui/places/letters/';
/** Everybody has wax of her own. */
const WAXES = ['plum', 'mint', 'rose'];
const DAY = 86_400;

/** The pocket is as high as its gifts need, and its point reaches down between them and the text. */
const POCKET = 246;
const GIFTS_A_LINE = 4;
const GIFT_LINE = 106;
const BELOW_TEXT = 30;

export interface MailItemRender extends Parts<'MailItemRenderSkin'> {}

/** An envelope; the open one shows its letter and its gifts. */
export class MailItemRender extends BaseItemRender<Mail> {
  constructor() {
    super();
    this.skinName = 'MailItemRenderSkin';
  }

  override initData(): void {
    this.addTouchEvent(this.btnGet, this.collect);
    this.addEvent(Ev.ITEM_TAP, this.listGifts, this.showGift);
  }

  /** The letter's gifts and its button answer taps themselves. */
  isOwnTap(target: object): boolean {
    return target === this.btnGet || this.listGifts.madeRows.some(row => row === target);
  }

  protected override dataChanged(): void {
    const mail = this._data;
    if (!mail) return;
    const isOpen = App.getModel('MailModel').curOpenIdx === this.itemIndex;
    this.currentState = isOpen ? 'extend' : 'normal';
    const isRead = mail.status === eMailStatus.has_read;
    const wax = WAXES[Number(mail.mailId % BigInt(WAXES.length))];
    this.imgEnvelope.source = `${LOOKS}${isRead ? 'read' : `sealed_${wax}`}.png`;
    this.labTitle.text = mail.title;
    this.labTitle.alpha = isRead && !isOpen ? 0.72 : 1;
    this.imgRibbon.visible = this.imgRed.visible = holdsGifts(mail) && !isOpen;
    this.showTime();
    if (isOpen) this.showLetter(mail);
  }

  private showLetter(mail: Mail): void {
    this.labText.text = mail.content;
    this.btnGet.visible = holdsGifts(mail);
    showAwards(this.listGifts, mail.attachmentList, mail.attStatus === eMailAttStatus.has_get);
    const lines = Math.max(1, Math.ceil(mail.attachmentList.length / GIFTS_A_LINE));
    this.grpPocket.height = POCKET + (lines - 1) * GIFT_LINE;
    this.labText.bottom = this.grpPocket.height + BELOW_TEXT;
  }

  /** When it came, and how long it will be kept. */
  showTime(): void {
    if (!this._data) return;
    const { receiveTime, expiredTime } = this._data;
    const date = new Date(DateUtils.formatClientTime(receiveTime));
    this.labDate.text = [date.getFullYear(), date.getMonth() + 1, date.getDate()].join('/');
    this.labTime.text = expiredTime > 0 ? `剩余保存时间：${leftText(expiredTime)}` : '';
  }

  private collect(): void {
    App.getCtrl('MailCtrl').CGetMailAtt(eMailGetType.get_att_by_id, [this._data!.mailId]);
  }

  private showGift({ row }: ItemTap): void {
    (row as SlotItem).popupItemTips();
  }
}

function leftText(end: number): string {
  const seconds = Math.max(0, DateUtils.getLeftTime(DateUtils.formatClientTime(end)) / 1000);
  return seconds > DAY ? `${Math.floor(seconds / DAY)}天` : App.DateUtils.getFormatBySecond(Math.floor(seconds));
}
