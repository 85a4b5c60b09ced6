import { CommodityShopConfHelp } from '#config/helpers/CommodityShopConfHelp';
import type { Award } from '#config/rows/award';
import { App } from '#core/App';
import { type Callback, CallFunc } from '#core/CallFunc';
import { SingtonClass } from '#core/SingtonClass';
import { TimerMgr } from '#core/time/TimerMgr';
import { ViewMgr } from '#core/windows/ViewMgr';
import { clock } from '#engine';
import type { MainUIView } from '#game/module/mainUI/MainUIView';
import { ViewConf } from '../ViewConf.ts';
import { ePopupType } from './PopupConst.ts';
import { mergeAwards, type SortedAwards, sortAwards } from './sortAwards.ts';

declare module '#core/App' {
  interface Services {
    RewardPopupViewCtrl: RewardPopupViewCtrl;
  }
}

interface VipInfo {
  level: number;
}

/** Features whose popups are steps of the chain. They run the continuation when the last popup has closed. */
const FEATURES = {
  [ePopupType.NEW_CLOSET]: (next: CallFunc) => App.getCtrl('ClosetCtrl').openGetNewTips(next),
  [ePopupType.NEW_MAN]: (next: CallFunc) => App.getCtrl('FetterCtrl').setNewMan(next),
  [ePopupType.GUARD_HEART]: (next: CallFunc) => App.getCtrl('GuardHeartCtrl').setGuardHeartTips(next),
  [ePopupType.SYS_OPEN]: (next: CallFunc) => App.getCtrl('SysPreviewCtrl').sysOpenTips(next),
  [ePopupType.DAILY_NPC_FETTER]: (next: CallFunc) => App.getCtrl('WeifareCtrl').setFetterExpTips(next),
};

/** The windows of the chain. They lie over every place. */
const POPUPS = [
  'PopupView',
  'ClothesGetNewTipsView',
  'FetterGetNewManTipsView',
  'NewGuardHeartActivationTipsView',
  'OfflineIconView',
  'ClothesGetNewDrawingTips',
  'SysOpenTipsView',
  'NewBusinessItemGetTipsView',
  'RechargeVipUpTipsView',
  'FetterExpTipsView',
];
/** A place that a step waits for. */
const MORNINGS = 'BeginnerLoginView';
/** Between two windows of a run pass a few ticks. */
const PAUSE_MS = 500;

/**
 * Shows what the player has been given: first the awards, then one popup after another for new clothes, characters,
 * cards, drawings, systems, a VIP level and bond points. Each step waits until the one before it has been closed.
 */
export class RewardPopupViewCtrl extends SingtonClass {
  /** Waiting for the award popup. */
  awards: Award[] = [];
  closeDrawings: Award[][] = [];
  waresDrawings: Award[] = [];
  /** The VIP levels before and after a rise within the chain. */
  vipUpgradeDataArr: [VipInfo, VipInfo] | null = null;
  private step: ePopupType | undefined;
  /** Somebody wanted to show what is new when the run was under way. */
  private isAskedAgain = false;
  /** When the chain last began a step, or a window closed. */
  private movedAt = 0;

  constructor() {
    super();
    App.ViewMgr.addEventListener(ViewMgr.Event.VIEW_CLOSE, this.moved, this);
  }

  /**
   * The step now running; nothing when the chain rests. Features hold their own popups back while it is at an earlier
   * step than theirs. When all windows have been closed at once, nobody goes on with the run: it counts as over.
   */
  get tipsType(): ePopupType | undefined {
    const isWaiting = this.isShowing || App.ViewMgr.isShow(MORNINGS);
    const isStranded = clock.now - this.movedAt > PAUSE_MS && !isWaiting;
    return isStranded ? undefined : this.step;
  }
  set tipsType(value: ePopupType | undefined) {
    this.step = value;
    this.moved();
  }

  /** She looks at what she has been given, or will as soon as the window's script is there. */
  get isShowing(): boolean {
    return POPUPS.some(key => App.ViewMgr.isShow(key) || App.ViewMgr.isComing(key));
  }

  /** Shows the awards that have come; without any, the popups that follow them, unless they are under way. */
  popupView(force = false): void {
    this.updataRewards();
    const isSeen = App.ViewMgr.getView('PopupView')?.isShow();
    if ((force || !isSeen) && this.awards.length) {
      this.tipsType = ePopupType.POPUP;
      // What an earlier popup holds that she hasn't seen yet comes with the rest.
      const coming = isSeen ? [] : ((App.ViewMgr.getViewParam('PopupView')?.[0] as Award[] | undefined) ?? []);
      const awards = [...coming, ...this.awards];
      this.awards = [];
      App.ViewMgr.open(ViewConf.PopupView, [awards, true]);
    } else if (this.tipsType) {
      this.isAskedAgain = true;
    } else {
      this.popupNewCloset();
    }
  }

  /** Takes in awards that the next `popupView` shows. */
  updataCloseDrawings(awards: readonly Award[]): void {
    const sorted = sortAwards(awards);
    this.awards.push(...mergeAwards([], sorted.ordinary));
    this.takeDrawings(sorted);
  }

  /** A player who logs in anew has nothing to do with the awards of the one before. */
  reset(): void {
    this.awards = [];
    this.closeDrawings = [];
    this.waresDrawings = [];
    this.vipUpgradeDataArr = null;
    this.isAskedAgain = false;
    this.tipsType = undefined;
  }

  private updataRewards(): void {
    const model = App.getModel('CommModel');
    const sorted = sortAwards(model.getSkipAwardList());
    // The guild shows what each of its gifts has brought.
    if (App.ViewMgr.getView('GuildWelfareTipsView')) this.awards.push(...sorted.ordinary);
    else mergeAwards(this.awards, sorted.ordinary);
    this.takeDrawings(sorted);
    model.clearAwardList();
  }

  private takeDrawings({ drawings, wares }: SortedAwards): void {
    this.closeDrawings.push(...drawings);
    this.waresDrawings.push(...wares);
  }

  // ---- the steps, each of which begins the next

  popupNewCloset(): void {
    this.ask(ePopupType.NEW_CLOSET, this.popupManTips);
  }

  popupManTips(): void {
    this.ask(ePopupType.NEW_MAN, this.popupGuardHeartTips);
  }

  popupGuardHeartTips(): void {
    this.ask(ePopupType.GUARD_HEART, this.popupTips);
  }

  /** The drawings of one suit after another. */
  popupTips(): void {
    const drawings = this.closeDrawings.shift();
    if (!drawings) return this.popupSysOpenTips();
    this.show(ePopupType.CLOSE_DRAWINGS, 'ClothesGetNewDrawingTips', [drawings], this.popupTips);
  }

  popupSysOpenTips(): void {
    this.ask(ePopupType.SYS_OPEN, this.popupCloseDrawingTips);
  }

  popupCloseDrawingTips(): void {
    const drawings = this.waresDrawings;
    if (!drawings.length) return this.popupVipUpgradeTips();
    this.waresDrawings = [];
    const again = this.popupCloseDrawingTips;
    this.show(ePopupType.WARES_DRAWINGS, 'NewBusinessItemGetTipsView', [drawings], again);
  }

  popupVipUpgradeTips(): void {
    if (!this.vipUpgradeDataArr) return this.popupDailyGiftFetterExpTips();
    const levels = this.vipUpgradeDataArr.map(info => info.level);
    this.vipUpgradeDataArr = null;
    this.show(ePopupType.VIP_UPGRADE, 'RechargeVipUpTipsView', levels, this.popupVipUpgradeTips);
  }

  popupDailyGiftFetterExpTips(): void {
    this.ask(ePopupType.DAILY_NPC_FETTER, this.finish);
  }

  private finish(): void {
    const hasMissedClothes = this.isAskedAgain && App.getModel('ClosetModel').getNewGetClothes().length > 0;
    this.isAskedAgain = false;
    if (hasMissedClothes) return this.popupNewCloset();
    this.tipsType = undefined;
    const main = App.ViewMgr.getView<MainUIView>('MainUIView');
    const isSoldOut = App.ViewMgr.isShow('CommodityShopView') && !CommodityShopConfHelp.getIsShow();
    // It goes back to its entry, and takes that with it.
    if (isSoldOut) App.ViewMgr.getView('CommodityShopView')?.closeSelf();
    else main?.updataLeftList(true);
    // Awards that came meanwhile have begun another run, which still shows something: it will end here too.
    if (!this.isShowing) main?.endPopUpView();
  }

  /** Leaves a step to its feature. */
  private ask(step: keyof typeof FEATURES, next: Callback): void {
    this.tipsType = step;
    FEATURES[step](new CallFunc(next, this));
  }

  private show(step: ePopupType, window: keyof typeof ViewConf, params: unknown[], next: () => void): void {
    this.tipsType = step;
    // A tick later: the window manager has not finished with the closed window yet.
    const goOn = () => TimerMgr.getInstance().delayFrame(1, next, this);
    App.ViewMgr.open(ViewConf[window], params, new CallFunc(goOn, this));
  }

  private moved(): void {
    this.movedAt = clock.now;
  }
}
