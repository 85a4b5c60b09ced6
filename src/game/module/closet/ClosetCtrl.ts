import { ePopupType } from '#common/rewards/PopupConst';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { BaseController } from '#core/ctrl/BaseController';
import type { SNewClothe } from '#proto/gen/closet';
import { ProtoMap } from '#proto/ProtoMap';
import { ClosetModel, isFirstClothes, isInitAsset, SHOWN_BY_GIVER } from './ClosetModel.ts';
import { refreshFirstCharge } from './firstCharge.ts';

declare module '#core/App' {
  interface Ctrls {
    ClosetCtrl: ClosetCtrl;
  }
}

/** Pieces from this source are shown with the next ones. */
const SHOWN_LATER = 15;

/** The player's clothes as the server tells them, and the popups of new ones. */
export class ClosetCtrl extends BaseController<ClosetModel> {
  /** How the reward popups go on when all new clothes have been shown. */
  private afterNewClothes: CallFunc | null = null;

  constructor() {
    super();
    const model = new ClosetModel(this);
    this.addS2CPushEvent(ProtoMap.closetInitList, ({ list }) => model.initClotheList(list), this);
    this.addS2CPushEvent(ProtoMap.closetUpdate, record => model.updateClothe(record), this);
    this.addS2CPushEvent(ProtoMap.closetNew, this.SNewClothe, this);
  }

  /** The story and its clothes shop show new pieces in their own time. */
  private SNewClothe({ clothe, source }: SNewClothe): void {
    const row = clothe && ClosetConfHelp.getClosetConf(clothe.id);
    if (!row) return;
    const model = this.getModel();
    const wasOwned = model.getClothesData(row.id, row.type) !== null;
    model.updateClothe(clothe, true, source);
    if (source === SHOWN_LATER || isFirstClothes(row.id) || (isInitAsset(row.id) && !wasOwned)) return;
    const { ViewMgr, TimerMgr, RewardPopupViewCtrl } = App;
    if (source === SHOWN_BY_GIVER) {
      if (!ViewMgr.isShow('ClothesAddSuitItemTipsView')) this.openAddSuitTips(row.id);
      RewardPopupViewCtrl.popupView();
    } else if (
      !ViewMgr.isShow('PlotView') ||
      ViewMgr.isShow('ShopClothesView') ||
      ViewMgr.isShow('ClothesMakeDetail')
    ) {
      TimerMgr.setDelayFrame(3, this.startPopups, this, []);
    }
  }

  private startPopups(): void {
    App.RewardPopupViewCtrl.popupView();
  }

  // ---- how far a suit has grown: one toast after another

  openAddSuitTips(clothesId: number): void {
    const suitId = ClosetConfHelp.getClosetConf(clothesId)?.suitId;
    if (!suitId || isFirstClothes(clothesId) || this.placeOf(suitId) < 0) return;
    const { ViewMgr } = App;
    const toast = ViewMgr.getView('ClothesAddSuitItemTipsView');
    if (toast) {
      const [shown] = ViewMgr.getViewParam(toast.viewKey) as [{ id: number }];
      if (shown.id === suitId) return;
      toast.closeCb?.free();
      toast.closeSelf();
    }
    this.showSuit(suitId);
  }

  private showSuit(id: number): void {
    const ended = new CallFunc(() => this.dropSuit(id), this);
    const closed = () => {
      // In case that it ended before its time.
      this.dropSuit(id);
      if (this.getModel().getNewGetSuit().length) App.TimerMgr.delayFrame(1, this.showNextSuit, this);
    };
    const params = [{ id, count: this.getModel().getSuitNum(id) }, ended];
    App.ViewMgr.open(App.ViewConf.ClothesAddSuitItemTipsView, params, new CallFunc(closed, this));
  }

  private showNextSuit(): void {
    const [suit] = this.getModel().getNewGetSuit();
    if (suit) this.showSuit(suit.id);
  }

  private dropSuit(suitId: number): void {
    const place = this.placeOf(suitId);
    if (place >= 0) this.getModel().setShiftNewGetSuit(place);
  }

  private placeOf(suitId: number): number {
    const queue = this.getModel().getNewGetSuit();
    return queue.findIndex(({ id }) => id === suitId);
  }

  // ---- new clothes: one popup after another

  /** Shows what is new, then calls back. A step of the reward popups. */
  openGetNewTips(callback: CallFunc): void {
    const step = App.RewardPopupViewCtrl.tipsType;
    if (step && step < ePopupType.NEW_CLOSET) return;
    this.afterNewClothes = callback;
    this.showNewClothes();
  }

  private showNewClothes(): void {
    const [piece] = this.getModel().getNewGetClothes();
    const popup = App.ViewMgr.getView('ClothesGetNewTipsView');
    if (!piece) this.finishNewClothes();
    else if (!popup) {
      const closed = new CallFunc(this.shownNewClothes, this);
      App.ViewMgr.open(App.ViewConf.ClothesGetNewTipsView, [piece, 'scale'], closed);
    } else if (popup.closeCb?.cbObj !== this) {
      // Somebody else shows new clothes with it: these follow.
      const theirs = popup.closeCb;
      const closed = () => {
        theirs?.exe();
        App.TimerMgr.delayFrame(1, this.showNewClothes, this);
      };
      popup.closeCb = new CallFunc(closed, this);
    }
  }

  private shownNewClothes(): void {
    const model = this.getModel();
    model.setShiftNewGetClothes();
    if (model.getNewGetClothes().length) App.TimerMgr.delayFrame(1, this.showNewClothes, this);
    else this.finishNewClothes();
  }

  private finishNewClothes(): void {
    refreshFirstCharge();
    const callback = this.afterNewClothes;
    this.afterNewClothes = null;
    callback?.exe();
  }
}
