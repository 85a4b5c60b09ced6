import { ePopupType } from '#common/rewards/PopupConst';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { BaseController } from '#core/ctrl/BaseController';
import type { Man, SList, SSendGiftSucc } from '#proto/gen/fetter';
import { ProtoMap } from '#proto/ProtoMap';
import { FetterModel } from './FetterModel.ts';

declare module '#core/App' {
  interface Ctrls {
    FetterCtrl: FetterCtrl;
  }
}

/** Wishes about the men whom the player knows, and the popups for those whom she has just met. */
export class FetterCtrl extends BaseController<FetterModel> {
  /** Met, but not shown yet. */
  private readonly manDatas: Man[] = [];
  /** What goes on when all have been shown. */
  private readonly doneCbs: CallFunc[] = [];
  /** One run shows them all: a second one would open over its popups. */
  private isShowing = false;

  constructor() {
    super();
    new FetterModel(this);
    this.addS2CPushEvent(ProtoMap.fetterList, this.SFetterList, this);
  }

  /** With the bonds still closed nobody is told of: whoever comes later is new. */
  override afterRoleAttrInit(): void {
    if (!GameWinManager.getIsOpen(SystemInfo.FETTER, false)) this.getModel().onFetterListChange({ list: [] });
  }

  // ---- requests; what they change comes back as a list of the changed men

  /** What a gift or a touch brings is shown by the window: other awards wait. */
  CFetterGift(itemId: number, manId: number, count: number): void {
    App.getCtrl('CommCtrl').isPopup = false;
    this.sendRequest(ProtoMap.fetterGift, { itemId, manId, count }, this.SFetterGiftSucc, this, itemId);
  }

  CFetterTouch(manId: number): void {
    App.getCtrl('CommCtrl').isPopup = false;
    this.sendRequest(ProtoMap.fetterTouch, { manId });
  }

  CFetterStoryReward(id: number): void {
    App.getCtrl('CommCtrl').isPopup = true;
    this.sendRequest(ProtoMap.fetterStoryReward, { id });
  }

  CFetterFetterReward(manId: number, level: number): void {
    App.getCtrl('CommCtrl').isPopup = true;
    this.sendRequest(ProtoMap.fetterFetterReward, { manId, level });
  }

  CFetterChat(chatId: number): void {
    App.getCtrl('CommCtrl').isPopup = true;
    this.sendRequest(ProtoMap.fetterChat, { chatId });
  }

  /** Somebody becomes her favourite; -1: nobody is. */
  CFetterLike(id: number): void {
    this.sendRequest(ProtoMap.fetterLike, { id });
  }

  // ---- answers

  private SFetterList(push: SList): void {
    const model = this.getModel();
    const met = model.getIsmanData() ? push.list.filter(({ id }) => !model.getFetterManData(id)) : [];
    this.manDatas.push(...met);
    if (met.length && App.getCtrl('CommCtrl').isPopup) this.setNewMan();
    model.onFetterListChange(push);
  }

  private SFetterGiftSucc(reply: SSendGiftSucc, itemId: number): void {
    this.getModel().onFetterGiftSuccChange(reply, itemId);
  }

  // ---- whom she has met

  /** Shows them, one popup after the other, and then goes on. */
  setNewMan(doneCb?: CallFunc): void {
    if (doneCb) this.doneCbs.push(doneCb);
    if (this.isShowing) return;
    this.isShowing = true;
    App.TimerMgr.delayFrame(3, this.begin, this);
  }

  /** The chain of awards comes here by itself: until then it has the screen. */
  private begin(): void {
    const { tipsType } = App.RewardPopupViewCtrl;
    if (tipsType && tipsType < ePopupType.NEW_MAN) this.isShowing = false;
    else this.showNext();
  }

  private showNext(): void {
    const man = this.manDatas.shift();
    if (man) {
      // A tick later: the window manager has not finished with the closed window yet.
      const goOn = () => App.TimerMgr.delayFrame(1, this.showNext, this);
      App.ViewMgr.open(App.ViewConf.FetterGetNewManTipsView, [man], new CallFunc(goOn, this));
      return;
    }
    this.isShowing = false;
    for (const doneCb of this.doneCbs.splice(0)) doneCb.exe();
  }
}
