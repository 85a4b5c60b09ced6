import { buyForMoney } from '#common/buy/payment';
import { WeifareEvents } from '#common/events/WeifareEvents';
import { pulse } from '#common/pulse';
import { CommonTipsViewParam } from '#common/tips/CommonTipsViewParam';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import type { PrivilegeExAwardConf } from '#config/rows/welfare';
import { eCard } from '#config/rules/privilegeCards';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { addButtonClickSound } from '#core/utils/touch';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import type { BaseUxView } from '#core/windows/BaseUxView';
import { type DisplayObject, Ease, Ev, type Parts, type StageTouch, Tween } from '#engine';
import type { CardPocket } from './CardPocket.ts';

const PURSES = [
  { attrEnum: AttrEnum.redDiamond, bRunNum: true },
  { attrEnum: AttrEnum.diamond, bRunNum: true },
  { attrEnum: AttrEnum.starCoin },
];
/** What the operator sells them as. */
const CHARGES = { [eCard.WEEK]: 9, [eCard.MONTH]: 10 };

/** Gifts and privileges change places: so far, and so long. Below a card's back its button lies lower. */
const [RISE, TURN] = [350, 200];
const LOWER = { [eCard.WEEK]: 24, [eCard.MONTH]: 134 };
const SECOND = 1000;
/** The last stars begin after the others. */
const LATE = 800;
/** The clutch needs this height between lintel and lift; lower screens show it smaller. */
const ROOM = { top: 140, below: 130, width: 720, lowest: 1010 };

export interface MonthCardPanel extends Parts<'MonthCardPanelSkin'> {}

/** A clutch with the two privilege cards, on the uppermost floor of the department store. */
export class MonthCardPanel extends BaseUxComponent {
  private isTurning = false;

  constructor() {
    super();
    this.skinName = 'MonthCardPanelSkin';
    this.month.card = eCard.MONTH;
    this.on(Ev.RESIZE, this.fit, this);
  }

  get parentView(): BaseUxView | undefined {
    return App.ViewMgr.getView('ExchangeSysView');
  }

  private get pockets(): CardPocket[] {
    return [this.week, this.month];
  }

  open(): void {
    this.parentView?.setMoneyTopBar(PURSES);
    this.addTouchEvent(this, this.onTouchEvent);
    for (const button of [...this.pockets.map(({ btnShow }) => btnShow), this.btnHide]) addButtonClickSound(button);
    for (const pocket of this.pockets) pocket.showOffer();
    const { ACTOR_PRIVILEGE_CARD_CHANGE } = WeifareEvents;
    App.getModel('WeifareModel').addEventListen(ACTOR_PRIVILEGE_CARD_CHANGE, this.updataInfo, this, true);
    this.initAnim();
    this.setShowList(false, false);
  }

  override close(): void {
    const moved = this.pockets.map(({ grpBuy }) => grpBuy);
    for (const part of [...this.front, ...this.back, ...this.buttons, ...this.arrows, ...moved]) {
      Tween.removeTweens(part);
    }
    super.close();
  }

  // ---- what the cards say

  private updataInfo(): void {
    const cards = App.getModel('WeifareModel').getPrivilegeCardInfo();
    const { weekCardDays = 0, isWeekCardAwarded, monthCardDays = 0, isMonthCardAwarded } = cards ?? {};
    this.week.showDays(weekCardDays, weekCardDays > 0 && !isWeekCardAwarded);
    this.month.showDays(monthCardDays, monthCardDays > 0 && !isMonthCardAwarded);
    const award = this.exAward;
    const isTaken = cards?.exAwardedMonths.includes(WeifareConfHelp.getExAwardMonth()) ?? false;
    this.imgLock.visible = !award;
    this.slotEx.visible = this.starsEx.visible = award !== undefined;
    this.slotEx.data = award ?? null;
    this.labExName.text = this.slotEx.itemData?.itemConfig?.name ?? '敬请期待';
    if (award) this.starsEx.show(this.slotEx.itemData?.itemConfig?.quality ?? 0);
    this.labMonth.text = `${WeifareConfHelp.getExAwardMonth()}月额外奖励`;
    this.imgTick.visible = award !== undefined && isTaken;
    this.imgExRed.visible = award !== undefined && monthCardDays > 0 && !isTaken;
  }

  /** This month's piece, if it has one. */
  private get exAward(): PrivilegeExAwardConf['award'][number] | undefined {
    return WeifareConfHelp.getPrivilegeExAwardConf(WeifareConfHelp.getExAwardMonth())?.award[0];
  }

  // ---- taps

  private onTouchEvent({ target }: StageTouch): void {
    const isOn = (part: DisplayObject) => target.isWithin(part);
    for (const pocket of this.pockets) {
      if (isOn(pocket.btnBuy)) return this.buy(pocket);
      if (isOn(pocket.btnGet)) return App.getCtrl('WeifareCtrl').CActorPrivilegeCardAward(pocket.card);
      if (isOn(pocket.btnShow)) return this.tappedToggle(true);
    }
    if (isOn(this.btnHide)) this.tappedToggle(false);
    else if (isOn(this.btnEx)) App.ViewMgr.open(App.ViewConf.MonthCardExView);
    else if (isOn(this.grpExSlot)) this.explainExAward();
  }

  private tappedToggle(showsList: boolean): void {
    if (!this.isTurning) this.setShowList(showsList);
  }

  private buy({ card, conf, look }: CardPocket): void {
    const { weekCardDays = 0, monthCardDays = 0 } = App.getModel('WeifareModel').getPrivilegeCardInfo() ?? {};
    const days = card === eCard.WEEK ? weekCardDays : monthCardDays;
    if (days < conf.maxDay) return void buyForMoney(CHARGES[card], true);
    const text = `${look.name}剩余天数小于${conf.maxDay}天才可继续购买哦`;
    App.ViewMgr.open(App.ViewConf.CommonTipsView, [new CommonTipsViewParam('月卡', text, 1, ['好 的'])]);
  }

  private explainExAward(): void {
    if (this.exAward) this.slotEx.popupItemTips();
    else App.TipsCtrl.popTip('敬请期待');
  }

  // ---- front and back

  private get front(): DisplayObject[] {
    return [...this.pockets.flatMap(({ grpCard, grpGives }) => [grpCard, grpGives]), this.grpEx];
  }
  private get back(): DisplayObject[] {
    return [...this.pockets.map(({ grpBack }) => grpBack), this.btnHide];
  }

  /** Both cards rise out of their pockets together, and show what they allow; or they slip back in. */
  setShowList(showsList: boolean, animate = true): void {
    const [coming, going] = showsList ? [this.back, this.front] : [this.front, this.back];
    const buttonAt = (card: eCard) => (showsList ? LOWER[card] : 0);
    this.isTurning = animate;
    if (!animate) {
      for (const part of going) part.visible = false;
      for (const part of coming) Object.assign(part, { visible: true, alpha: 1, y: 0 });
      for (const { card, grpBuy } of this.pockets) grpBuy.y = buttonAt(card);
      return;
    }
    const rise = showsList ? -RISE : RISE;
    for (const part of going) {
      Tween.get(part, { override: true }).to({ alpha: 0, y: rise }, TURN, Ease.quadOut).set({ visible: false });
    }
    for (const part of coming) {
      Object.assign(part, { visible: true, alpha: 0, y: -rise });
      Tween.get(part, { override: true }).to({ alpha: 1, y: 0 }, TURN, Ease.quadOut);
    }
    for (const { card, grpBuy } of this.pockets) {
      Tween.get<DisplayObject>(grpBuy, { override: true })
        .to({ y: buttonAt(card) }, TURN, Ease.quadOut)
        .call(() => {
          this.isTurning = false;
        });
    }
  }

  // ---- at rest

  private get buttons(): DisplayObject[] {
    return this.pockets.flatMap(({ btnBuy, btnGet }) => [btnBuy, btnGet]);
  }
  private get arrows(): DisplayObject[] {
    return [...this.pockets.map(({ imgShow }) => imgShow), this.imgHide];
  }

  private initAnim(): void {
    for (const clip of [this.week.mcStars1, this.week.mcStars2, this.month.mcStars1]) clip.play();
    App.TimerMgr.doTimer(LATE, 1, this.playLate, this);
    for (const button of this.buttons) pulse(button);
    for (const arrow of this.arrows) {
      Tween.get(arrow, { override: true, loop: true }).to({ y: -10 }, SECOND).to({ y: 0 }, SECOND);
    }
  }

  private playLate(): void {
    this.month.mcStars2.play();
  }

  private fit(): void {
    const { top, below, width, lowest } = ROOM;
    const height = this.height - top - below;
    const scale = Math.min(1, height / lowest);
    const x = (this.width - width * scale) / 2;
    Object.assign(this.grpRoom, { x, y: top, width, height: height / scale, scaleX: scale, scaleY: scale });
  }
}
