/*
 * Runs the page of the standing pool: a wish for an advert, a single wish that can be free, and
 * ten at once. initUI gives the wish buttons their orders, once WishView has set poolId.
 * updateBtns works out from the WishModel and the config what the day still has left, and from
 * that come the lines below the buttons, the countdown, the foam and the red points. It is written
 * to run again and again on the same page.
 */
import type { AdCouponBaseView } from '#common/advert/AdCouponBaseView';
import { AdType } from '#config/AdType';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import { WishConfHelp } from '#config/helpers/WishConfHelp';
import { eBonus } from '#config/rules/privilegeCards';
import { App } from '#core/App';
import { StringUtils } from '#core/texts/StringUtils';
import { DateUtils } from '#core/time/DateUtils';
import { GameLogic } from '#core/time/GameLogic';
import { dayStart } from '#core/time/newDay';
import { TimeDownController } from '#core/time/TimeDownController';
import { ColorUtil } from '#core/utils/ColorUtil';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import { openAndFill } from '#core/windows/openAndFill';
import type { Parts } from '#engine';
import { BaseWishView } from './BaseWishView.ts';
import { WishButtonDataType } from './WishButton.ts';

const PAUSE = 500;

export interface CustomWishView extends Parts<'CustomWishViewSkin'> {}

/** The pool that is always there: each day one wish is free, and some are to be had for adverts. */
export class CustomWishView extends BaseWishView {
  private readonly countdown: TimeDownController;

  constructor() {
    super();
    this.skinName = 'CustomWishViewSkin';
    this.countdown = new TimeDownController(this.labFreeWishCountDown);
    this.countdown.setTargetText('{3}:{2}:{1}后免费');
    this.clipBubble();
  }

  override initUI(): void {
    super.initUI();
    if (!this.poolId) return;
    const { one, ten, free } = this.pool.indexs;
    const { isVoucher } = this;
    // The free number goes along because WishButton sends it in place of index while a free wish
    // is left.
    this.btnWish2.data = { index: one, type: WishButtonDataType.ONCE, free };
    this.btnWish3.data = { index: ten, type: WishButtonDataType.TEN_TIMES };
    this.btnWish1.label = isVoucher ? '观影券祈愿' : '免费祈愿';
    // Coupons have nothing to do with watching.
    const imgAd = this.btnWish1.part('iconDisplay')!;
    // Out of the layout as well, or the hidden icon would keep its room.
    imgAd.visible = imgAd.includeInLayout = !isVoucher;
    this.addTouchEvent(this.btnWish1, this.offerAdvert);
  }

  override close(): void {
    super.close();
    this.countdown.stop();
    for (const clip of [this.mcWish1Eff, this.mcWish2Eff, this.mcWish3Eff1, this.mcWish3Eff2]) clip.stop();
  }

  private get isVoucher(): boolean {
    return App.getModel('AchieveModel').getIsVoucher();
  }

  /**
   * Writing the time makes WishView run showAgain, which closes this page and sets it up again.
   */
  private offerAdvert(): void {
    const text = this.isVoucher ? '使用1张观影券可祈愿一次' : '观看视频可免费祈愿一次';
    openAndFill<AdCouponBaseView>(App.ViewConf.WishAdPanel, [AdType.WISH, eBonus.WISH_ADVERTS], dialog => {
      dialog.setTitle(App._T.find('TITLE3'));
      dialog.setDis(text);
    });
    // Last: it sets this page up anew.
    App.getModel('SettingModel').setWishAdBtnTime(GameLogic.getInstance().serverTime);
  }

  // ---- what the buttons say

  protected override updateBtns(): void {
    this.showFree();
    this.btnWish3.refresh();
    const { freeADWishCount } = WishConfHelp.getWishCommConf();
    const all = freeADWishCount + WeifareConfHelp.getMonthCardBuff(eBonus.WISH_ADVERTS);
    // With 3 from the config, 2 from the card and 4 used this gives a green 1/5; one more turns it
    // to a red 0/5. A missing count means none used.
    const left = all - (App.getModel('WishModel').getInfo().adFreeUsed ?? 0);
    const tone = left > 0 ? ColorUtil.COMMON_BUY_GREEN : ColorUtil.COMMON_BUY_RED;
    this.labAdFreeWishCount.textFlow = StringUtils.parseHtmlText(
      `今日剩余次数：<font color=${tone}>${left}</font>/${all}`,
    );
    this.showEffects();
  }

  /** Once today's is used up, it says when the next one comes. */
  private showFree(): void {
    const left = WishConfHelp.getWishCommConf().freeWishCount - (App.getModel('WishModel').getInfo().freeUsed ?? 0);
    this.imgFreeWish.visible = this.labFreeWishCountDown.visible = left === 0;
    // Every update comes through here, and a countdown under way must not be started over.
    if (left === 0 && !this.countdown.isRuning) {
      const now = GameLogic.getInstance().serverTime;
      // One day after the start of the present game day: if that lies 20 hours back, 4 hours are
      // left to count down.
      const fiveOClock = dayStart(now) + DateUtils.MS_PER_DAY;
      this.countdown.start(fiveOClock - now, null, () => this.btnWish2.refresh());
    }
    this.btnWish2.refresh();
  }

  private showEffects(): void {
    const [advert, free] = [WishConfHelp.getAdRed(), WishConfHelp.getFreeRed()];
    // Without this a pause still running could start a second chain of sparkles beside the one
    // begun below.
    App.TimerMgr.remove(this.sparkle, this);
    if (advert) this.mcWish1Eff.play();
    else this.mcWish1Eff.stop();
    if (free) this.mcWish2Eff.play();
    else this.mcWish2Eff.stop();
    this.mcWish3Eff1.play();
    this.sparkle();
    RedPointUtils.showRedPoint(this.btnWish1, advert);
    RedPointUtils.showRedPoint(this.grpBtn2, free);
  }

  /**
   * Keeps itself going: the clip plays, its callback sets a single timer of PAUSE, and that calls
   * sparkle again.
   */
  private sparkle(): void {
    this.mcWish3Eff2.play(() => App.TimerMgr.doTimer(PAUSE, 1, this.sparkle, this));
  }

  // ---- who shows in the great bubble

  protected get layers() {
    return [this.imgBg1, this.imgBg2] as const;
  }

  /**
   * iconIdx has to stay below this number, since fill reads the list at that place without a
   * check.
   */
  protected get guests(): number {
    return WishConfHelp.getWishBgIconList().length;
  }

  protected fill(layer: number): void {
    this.layers[layer]!.source = WishConfHelp.getWishBgIconList()[this.iconIdx]!.icon;
  }
}
