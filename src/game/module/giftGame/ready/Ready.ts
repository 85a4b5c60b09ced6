import { CommonTipsViewParam } from '#common/tips/CommonTipsViewParam';
import { ViewConf } from '#common/ViewConf';
import { AD_ITEM_ID, AdType } from '#config/AdType';
import { GiftGameAwardConfHelp } from '#config/helpers/GiftGameAwardConfHelp';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import { eItemType } from '#config/itemTypes';
import { eBonus } from '#config/rules/privilegeCards';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { StringUtils } from '#core/texts/StringUtils';
import { DateUtils } from '#core/time/DateUtils';
import { TimeDownController } from '#core/time/TimeDownController';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import { Ease, Tween } from '#engine';
import type { GiftGameAdCouponView } from '../dialogs/GiftGameAdCouponView.ts';
import type { GiftOpenMiniGame } from '../GiftOpenMiniGame.ts';

const TITLE = '拆拆礼物';
const FADE = 500;
const BREATH = 3200;

/** What she has before a run: energy, and the ways to more of it. */
export class Ready {
  private readonly countdown: TimeDownController;
  private shownEnergy = 0;
  private shownMax = 0;
  private readonly sleeperY: number;

  constructor(private readonly view: GiftOpenMiniGame) {
    this.sleeperY = view.imgSleeper.y;
    const settings = this.settings;
    view.btnStart.label = `${settings.energyCost}`;
    view.btnMax.label = `体力上限+${settings.adIncrEnergyMax}`;
    view.btnAdd.label = `体力+${settings.addenergy}`;
    this.countdown = new TimeDownController(view.labTime);
    this.countdown.targetText = `${App._T.find('openGiftGame_lab5')}1`;
    const { energy = 0, energyMax = 1 } = this.info ?? {};
    this.draw(energy, energyMax);
    view.addTouchEvent(view.btnStart, () => App.getCtrl('GiftOpenMiniGameCtrl').CEnter());
    view.addTouchEvent(view.btnMax, () => this.raise());
    view.addTouchEvent(view.btnAdd, () => this.refill());
    view.moneyBar.setShow([{ itemId: AD_ITEM_ID }], true);
    const explain = () => App.ViewMgr.open(ViewConf.ItemTips, [AD_ITEM_ID, eItemType.ITEM]);
    view.moneyBar.bingSpecialAddBtnCb(0, new CallFunc(explain, this));
  }

  private get settings() {
    return GiftGameAwardConfHelp.getGiftGameMiscConf();
  }
  private get info() {
    return App.getModel('GiftOpenMiniGameModel').gameInfo;
  }
  private get raisesLeft(): number {
    return this.settings.energyMaxIncrTimes - (this.info?.energyMaxIncrCnt ?? 0);
  }
  private get refillsToday(): number {
    return this.settings.energyAddTimes + WeifareConfHelp.getMonthCardBuff(eBonus.ENERGY_ADVERTS);
  }
  private get refillsLeft(): number {
    return this.refillsToday - (this.info?.energyAddCnt ?? 0);
  }

  /** Once the cap can't grow any more, the other two share a row. */
  layOut(): void {
    const { grpMax, grpAdd, grpStart } = this.view;
    const isWhole = this.raisesLeft > 0;
    grpMax.visible = isWhole;
    Object.assign(grpAdd, isWhole ? { horizontalCenter: 172, bottom: 146 } : { horizontalCenter: -172, bottom: 28 });
    Object.assign(grpStart, isWhole ? { horizontalCenter: 0, width: 672 } : { horizontalCenter: 172, width: 328 });
    grpStart.bottom = isWhole ? 28 : 66;
  }

  /** The panda sleeps. */
  breathe(): void {
    const { imgSleeper } = this.view;
    const { sleeperY: y } = this;
    const { height } = imgSleeper;
    Tween.get(imgSleeper, { override: true, loop: true })
      .to({ scaleY: 1.02, y: y - height * 0.02 }, BREATH / 2, Ease.sineInOut)
      .to({ scaleY: 1, y }, BREATH / 2, Ease.sineInOut);
  }

  showEnergy(): void {
    const { info } = this;
    if (!info) return;
    if (this.shownEnergy === info.energy && this.shownMax < info.energyMax) this.growCap();
    else this.draw(info.energy, info.energyMax);
    this.showCounts();
    this.countDown();
  }

  /** The run has begun, or the window closes. */
  stop(): void {
    this.countdown.stop();
    const { imgSleeper } = this.view;
    Tween.removeTweens(imgSleeper);
    Object.assign(imgSleeper, { scaleY: 1, y: this.sleeperY });
  }

  private draw(energy: number, most: number): void {
    this.shownEnergy = energy;
    this.shownMax = most;
    const { barEnergy, labEnergy, btnStart } = this.view;
    barEnergy.maximum = most;
    barEnergy.value = Math.min(energy, most);
    labEnergy.text = `${energy}/${most}`;
    RedPointUtils.showRedPoint2(btnStart, GiftGameAwardConfHelp.getRed());
  }

  private growCap(): void {
    const { rectDark, grpMax } = this.view;
    const { energy, energyMax } = this.info!;
    this.shownMax = energyMax;
    rectDark.visible = true;
    rectDark.alpha = 0;
    Tween.get(rectDark, { override: true })
      .to({ alpha: 0.7 }, FADE, Ease.quartIn)
      .call(() => this.draw(energy, energyMax))
      .to({ alpha: 0 }, FADE, Ease.quartIn)
      .set({ visible: false });
    if (this.raisesLeft > 0 || !grpMax.visible) return;
    const over = new CallFunc(this.closeUp, this);
    const text = '恭喜您的拆拆礼物体力上限已达到最大值';
    App.ViewMgr.open(ViewConf.CommonTipsView, [new CommonTipsViewParam(TITLE, text, 1)], over);
  }

  /** The cap's button goes, and the others take its place. */
  private closeUp(): void {
    const { grpMax, grpAdd, grpStart } = this.view;
    if (!this.view.stage) return;
    Tween.get(grpMax, { override: true }).to({ alpha: 0 }, FADE);
    for (const group of [grpAdd, grpStart]) {
      Tween.get(group, { override: true })
        .to({ alpha: 0 }, FADE)
        .call(() => this.layOut())
        .to({ alpha: 0.4 }, 50)
        .to({ alpha: 1 }, FADE);
    }
  }

  private showCounts(): void {
    const count = (left: number) => `<font color=${left > 0 ? '#0FD427' : '#5f597b'}>${left}</font>`;
    const { labMaxLeft, labAddLeft } = this.view;
    labMaxLeft.textFlow = StringUtils.parseHtmlText(`总次数剩余：${count(this.raisesLeft)}次`);
    labAddLeft.textFlow = StringUtils.parseHtmlText(`今日剩余：${count(this.refillsLeft)}/${this.refillsToday}`);
  }

  private countDown(): void {
    const { labTime, imgFull } = this.view;
    const { energy, energyMax, energyRecTime } = this.info!;
    const isFull = energy >= energyMax;
    App.DisplayUtils.setVisibleAndLayout(imgFull, isFull);
    if (isFull) {
      this.countdown.stop();
      labTime.text = App._T.find('openGiftGame_lab4');
      return;
    }
    const model = App.getModel('GiftOpenMiniGameModel');
    const left = DateUtils.formatClientTime(energyRecTime) - App.GameLogic.serverTime;
    // Points that are overdue come at once, each by telling of the next.
    if (left <= 0) model.clientAddEnergy();
    else this.countdown.start(left, null, model.clientAddEnergy, model);
  }

  private raise(): void {
    if (this.raisesLeft <= 0) return App.TipsCtrl.popTip('已达到上限');
    const words = this.isVoucher ? '使用1张观影券兑换可增加' : '观看视频可增加';
    this.offer(AdType.GIFT_GAME_ENERGY_MAX, `${words}${this.settings.adIncrEnergyMax}点`, true);
  }

  private refill(): void {
    if (this.refillsLeft <= 0) return App.TipsCtrl.popTip('今日已达到上限');
    const words = this.isVoucher ? '使用1张观影券兑换获得' : '观看视频可免费获得';
    this.offer(AdType.GIFT_GAME_ENERGY, `${words}${this.settings.addenergy}`);
  }

  private get isVoucher(): boolean {
    return App.getModel('AchieveModel').getIsVoucher();
  }

  private offer(kind: AdType, text: string, isForGood?: boolean): void {
    const dialog = App.ViewMgr.open<GiftGameAdCouponView>(ViewConf.GiftGameAdCouponView, [kind]);
    dialog?.setTitle(TITLE);
    dialog?.setDis(text, isForGood);
  }
}
