import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import { eItemType } from '#config/itemTypes';
import { eDoubling, type SignInConf } from '#config/rows/welfare';
import { eBonus, eCard } from '#config/rules/privilegeCards';
import { App } from '#core/App';
import { overLengthChangeEx } from '#core/numbers/numberTexts';
import { Ease, type Image, type Parts, Tween } from '#engine';
import { isSeen, LOOK } from '../isSeen.ts';
import { makeUps, missedDay } from './makingUp.ts';

const PICTURES = 'assets/ui/places/quilt/';
const FABRICS = 8;
/** Of `CWelfareSignIn`. */
const TODAY = 1;
/** Of the make-up dialog. */
const CALENDAR = 1;

/** The needle goes round the patch in half a second, and comes back to where it rests. */
const REST = { x: 98, y: -26 };
const CORNERS = [{ x: 98, y: 70 }, { x: -24, y: 70 }, { x: -24, y: -26 }, REST];
const SIDE = 125;

export interface SignInItemList extends Parts<'SignInItemListSkin'> {}

/** A day of the calendar: linen to come, and printed cotton once it is sewn on. */
export class SignInItemList extends BaseItemRender<SignInConf> {
  /** The day that she could sew on when it was last shown here, or has sewn on without seeing it yet. */
  private waited: number | undefined;

  constructor() {
    super();
    this.skinName = 'SignInItemListSkin';
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    this.rest();
    const row = this._data;
    if (!row) return;
    const { day } = row;
    const isSigned = day <= this.signed;
    const canMakeUp = day === missedDay();
    const isNews = isSigned && this.waited === day;
    this.labDay.text = `${this.itemIndex + 1}`;
    this.imgPatch.source = `${PICTURES}patch_${(this.itemIndex * 3 + Math.floor(this.itemIndex / 4)) % FABRICS}.png`;
    this.grpMakeUp.visible = canMakeUp;
    this.imgRed.visible = this.isToday;
    const isLit = this.isToday || canMakeUp || isNews;
    this.show(row, isLit ? 'lit' : isSigned ? 'signed' : 'normal');
    this.waited = isLit ? day : undefined;
    if (isNews) App.TimerMgr.doTimer(LOOK, 0, this.sew, this);
  }

  private show(row: SignInConf, state: 'normal' | 'lit' | 'signed'): void {
    this.currentState = state;
    this.imgNeedle.visible = state === 'lit';
    this.showAward(row, state === 'signed');
    this.showDoubling(row.doubleType, state === 'signed');
    if (state === 'lit') this.mcToday.play();
    else this.mcToday.stop();
  }

  private get signed(): number {
    return App.getModel('WeifareModel').getSignInData()?.signInDays ?? 0;
  }

  private get isToday(): boolean {
    const info = App.getModel('WeifareModel').getSignInData();
    return info !== undefined && !info.isTodaySigned && this._data?.day === info.signInDays + 1;
  }

  private showAward({ awards }: SignInConf, isSigned: boolean): void {
    this.slot.data = awards[0] ?? null;
    const item = this.slot.itemData;
    const isClothes = item?.type === eItemType.CLOTHES;
    const count = item?.getShowNum() ?? 0;
    this.labName.text = item?.itemConfig?.name ?? '';
    this.stars.visible = isClothes && !isSigned;
    if (isClothes) this.stars.show(item.itemConfig?.quality ?? 0);
    this.grpCount.visible = !isClothes && !isSigned;
    this.labCount.text = typeof count === 'number' ? `×${overLengthChangeEx(count)}` : count;
  }

  /** A ribbon tells whose card doubles the day, and shines while that runs. */
  private showDoubling(type = eDoubling.NONE, isSigned = false): void {
    const has = (card: eCard) => WeifareConfHelp.getMonthCardBuff(eBonus.DOUBLED_DAYS, card) !== 0;
    const [week, month] = [has(eCard.WEEK), has(eCard.MONTH)];
    const badges: Record<eDoubling, [card: string, shines: boolean] | null> = {
      [eDoubling.NONE]: null,
      [eDoubling.WEEK_CARD]: ['light', week],
      [eDoubling.ANY_CARD]: [!week && month ? 'bright' : 'light', week || month],
      [eDoubling.MONTH_CARD]: ['bright', month],
    };
    const badge = badges[type];
    this.imgDouble.visible = badge !== null && !isSigned && !AppVars.isAd;
    if (badge) this.imgDouble.source = `${PICTURES}double_${badge[0]}${badge[1] ? '_on' : ''}.png`;
  }

  // ---- taps

  protected override onClick(): void {
    this.onTabClick();
  }

  onTabClick(): void {
    const row = this._data;
    if (!row) return;
    App.SoundMgr.playUIClick();
    if (this.isToday) App.getCtrl('WeifareCtrl').CWelfareSignIn(TODAY);
    else if (row.day === missedDay()) this.offerMakeUp();
    else this.slot.popupItemTips();
  }

  private offerMakeUp(): void {
    const used = App.getModel('WeifareModel').getSignInData()?.costSignInCnt ?? 0;
    const price = WeifareConfHelp.getSignInReplenishConf(used + 1)?.cost[0];
    const { paid, free } = makeUps();
    const signIn = (type: number) => App.getCtrl('WeifareCtrl').CWelfareSignIn(type);
    App.ViewMgr.open(App.ViewConf.WeifareMakeUpTipsView, [CALENDAR, price, paid, free, signIn, this]);
  }

  // ---- the needle

  private rest(): void {
    App.TimerMgr.remove(this.sew, this);
    for (const part of [this.imgNeedle, this.imgPatch]) Tween.removeTweens(part);
    Object.assign(this.imgNeedle, REST);
    this.imgPatch.alpha = 1;
  }

  /** As soon as she can see it. */
  private sew(): void {
    if (!isSeen()) return;
    App.TimerMgr.remove(this.sew, this);
    this.waited = undefined;
    this.show(this._data!, 'signed');
    this.imgNeedle.visible = true;
    const way = Tween.get<Image>(this.imgNeedle, { override: true });
    for (const corner of CORNERS) way.to(corner, SIDE);
    way.set({ visible: false });
    this.imgPatch.alpha = 0;
    Tween.get<Image>(this.imgPatch, { override: true }).to({ alpha: 1 }, CORNERS.length * SIDE, Ease.quadOut);
  }
}
