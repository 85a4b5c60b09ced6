import { GuideConst } from '#common/guide/GuideConst';
import { NewGuideMgr } from '#common/guide/NewGuideMgr';
import { eItemType } from '#config/itemTypes';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { BaseController } from '#core/ctrl/BaseController';
import type { BaseUxView } from '#core/windows/BaseUxView';
import type { SDressUpInfo, Suit } from '#proto/gen/closet';
import type { Fields } from '#proto/message';
import { ProtoMap } from '#proto/ProtoMap';
import { DressUpModel } from './DressUpModel.ts';

declare module '#core/App' {
  interface Ctrls {
    DressUpCtrl: DressUpCtrl;
  }
}

/** The saved outfits as the server tells them, and the wishes to save and to wear them. */
export class DressUpCtrl extends BaseController<DressUpModel> {
  /** The story in which the player was created has ended: her home opens as soon as her outfits are there. */
  bNeedCreateStep = false;
  private bInit = false;
  /** What she is shown of her first clothes. */
  private readonly firstClothes = [10052, 29003, 49007, 59007];

  constructor() {
    super();
    new DressUpModel(this);
    this.addS2CPushEvent(ProtoMap.closetDressUpInfo, this.SDressUpInfo, this);
  }

  /** The server tells all outfits once more, also after a reconnect. */
  override onEnterGame(): void {
    this.getModel().expectAll();
  }

  // ---- requests; what they change comes back as pushes

  /** A new piece has been tried on. */
  CDressUpUpdateClothe(id: number): void {
    this.sendRequest(ProtoMap.closetUseClothe, { id });
  }

  /** Saves a plan's clothes. Its name only where one is given. */
  CDressUpUpdateSuit(plan: Fields<Suit>): void {
    this.sendRequest(ProtoMap.closetUpdateSuit, plan);
  }

  /** Wears a plan. One that is being changed is saved first. */
  CDressUpUseSuit(id: number): void {
    const { tempModel } = this.getModel();
    if (id === tempModel.data.id && tempModel.isDataChanged()) this.CDressUpUpdateSuit(tempModel.dataToInfo());
    this.sendRequest(ProtoMap.closetUseSuit, { id });
  }

  private SDressUpInfo(push: SDressUpInfo): void {
    this.bInit = true;
    this.getModel().onDressUpDataChanged(push);
    this.checkCreateSceneStep();
  }

  // ---- the way home after the first story

  checkCreateSceneStep(): void {
    if (!this.bInit || !this.bNeedCreateStep) return;
    this.bNeedCreateStep = false;
    const { ViewMgr, ViewConf } = App;
    ViewMgr.open<BaseUxView & { goHome(): void }>(ViewConf.MainUIView)?.goHome();
    ViewMgr.close('DialogueCommonView');
    this.showFirstClothes();
  }

  private showFirstClothes(): void {
    const id = this.firstClothes.shift();
    if (id !== undefined) {
      const next = new CallFunc(this.showFirstClothes, this);
      App.ViewMgr.open(App.ViewConf.ClothesGetNewTipsView, [{ id, type: eItemType.CLOTHES }, 'scale'], next);
      return;
    }
    NewGuideMgr.getInstance().checkAnDoGuideByType(GuideConst.guideStoryEnd, 0);
  }
}
