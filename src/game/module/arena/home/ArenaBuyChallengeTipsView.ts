import { ArenaConfHelp } from '#config/helpers/ArenaConfHelp';
import { ItemDataFactory } from '#config/ItemData';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';
import { isResting, letRest } from '#core/stage/resting';
import { formatLang } from '#core/texts/StringUtils';
import { openDiamonds } from '#core/utils/diamonds';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';
import { ArenaModel } from '../ArenaModel.ts';
import { challengeCap } from '../rules.ts';

/** Why it has been opened: there is room for more, there is none, or none is left. */
export enum eBuyReason {
  ROOM = 1,
  FULL = 2,
  NONE_LEFT = 3,
}

export interface ArenaBuyChallengeTipsView extends Parts<'ArenaBuyChallengeTipsViewSkin'> {}

/** Another challenge for diamonds. */
export class ArenaBuyChallengeTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ArenaBuyChallengeTipsViewSkin';
  }

  private get model() {
    return App.getModel('ArenaModel');
  }

  protected override initUI(): void {
    super.initUI();
    this.title = App._T.find('TITLE5');
    this.addTouchEvent(this.btnBuy, this.buy);
    for (const button of [this.btnOk, this.btnBack]) this.addTouchEvent(button, this.closeSelf);
  }

  override open(reason: eBuyReason): void {
    super.open();
    App.DisplayUtils.setVisibleAndLayout(this.labTips0, reason === eBuyReason.NONE_LEFT);
    const isFull = this.isFull();
    this.eOneGroup.visible = !isFull;
    this.eTwoGroup.visible = isFull;
    const { id, type, count } = ArenaConfHelp.getArenaCommConf().buyChallengeCountCost;
    const name = ItemDataFactory.getItemData(id, type).itemConfig?.name ?? '';
    const offer = formatLang(App._T.find('ArenaTips11'), count, name);
    this.labTips.textFlow = App.TextFlowMaker.generateTextFlow(offer);
    this.updateBuyCount();
  }

  protected override addModelEvents(): void {
    this.model.addEventListen(ArenaModel.ARENA_UPDATE_SURPLUSCHALLENGE_CHANGE, this.onBought, this);
    this.model.addEventListen(ArenaModel.ARENA_BUYCOUNT_CHANGE, this.updateBuyCount, this);
  }

  private isFull(): boolean {
    return this.model.getChallengeCount() >= challengeCap();
  }

  /** She has one more. */
  private onBought(): void {
    if (this.isFull()) this.closeSelf();
    else App.DisplayUtils.setVisibleAndLayout(this.labTips0, false);
  }

  private updateBuyCount(): void {
    const { buyChallengeMax } = ArenaConfHelp.getArenaCommConf();
    const { buyCount = 0 } = this.model.getArenaInfo()?.base ?? {};
    this.labBuyCount.text = formatLang(App._T.find('ArenaTips12'), buyCount, buyChallengeMax);
  }

  private buy(): void {
    if (isResting(this.btnBuy)) return;
    const { count } = ArenaConfHelp.getArenaCommConf().buyChallengeCountCost;
    if (count > (App.getModel('RoleModel').attrValue(AttrEnum.diamond) ?? 0)) {
      return openDiamonds(count, new CallFunc(this.closeSelf, this));
    }
    App.getCtrl('ArenaCtrl').CBuyChallengeCount();
    letRest(this.btnBuy);
  }
}
