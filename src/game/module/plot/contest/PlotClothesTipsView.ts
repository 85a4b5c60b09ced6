import { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { ContestEditor } from '#common/dressUp/contest/ContestEditor';
import { type Worn, wornRows } from '#common/dressUp/contest/outfit';
import { RoleEvents } from '#common/events/RoleEvents';
import { GuideConst } from '#common/guide/GuideConst';
import { NewGuideMgr } from '#common/guide/NewGuideMgr';
import { ClientReportDataType } from '#common/report/events';
import { Reporter } from '#common/report/Reporter';
import { CommonTipsViewParam } from '#common/tips/CommonTipsViewParam';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { ViewConf } from '#common/ViewConf';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import type { ClosetConf } from '#config/rows/closet';
import type { PlotMatchRuleConf } from '#config/rows/plot';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { TimeFormat } from '#core/time/dateTexts';
import type { CarriedCard } from '#core/utils/BattleDataVo';
import { clock, type Group, type Parts } from '#engine';
import type { StoryBattleSceneView } from '../../battle/StoryBattleSceneView.ts';
import { ContestSigns } from './ContestSigns.ts';
import { putOnMust } from './contestOutfit.ts';
import { explainMust, isOwned, mustOf } from './must.ts';

export interface PlotClothesTipsView extends Parts<'PlotClothesTipsViewSkin'> {}

/** She dresses for a contest of the story, and goes right on to the stage. */
export class PlotClothesTipsView extends ContestEditor {
  /** The piece without which nobody wins. */
  private must: ClosetConf | null = null;
  private loadingSince = 0;
  private readonly since = App.GameLogic.serverTime;
  private readonly signs = new ContestSigns(this);
  private readonly plot = App.getModel('PlotModel');

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'PlotClothesTipsViewSkin';
    this.__loadGroups = ['res_ux_PlotClothesTipsView'];
  }

  protected override initUI(): void {
    super.initUI();
    App.DisplayUtils.setVisibleAndLayout(this.btnAuto, App.GmMgr.isOpen);
    this.addEvent(AvatarDBEffect.EVENT_LOADING_DRESS_START, this.avatar!, () => (this.loadingSince = clock.now));
    this.addEvent(AvatarDBEffect.EVENT_DRESS_COMPLETED, this.avatar!, this.onDressed);
    this.addTaps([
      [this.btnShop, this.goShopping],
      [this.grpThemeInfo, this.showWayToMust],
      [this.grpAttrShow, this.showMust],
      [this.btnAuto, this.wearBest],
    ]);
  }

  override open(rule: PlotMatchRuleConf): void {
    super.open();
    this.must = mustOf(rule.id);
    const sheet = this.viewItemSelector;
    sheet.preSetSelectorMode(this.plot.hasPassed(PlotConfHelp.getPlotSettingConf().openAutoDress));
    sheet.setTargetClothe(rule.clothes);
    this.signs.show(rule);
    this.dressFor(rule, this.plot.keptOutfit?.clotheMap ?? {});
    this.plot.keptOutfit = null;
    App.getModel('RoleModel').addEventListen(RoleEvents.UPDATE_SYS_OPEN_STATE, this.showShop, this, true);
    const { chapterId, section } = this.plot.position;
    NewGuideMgr.getInstance().checkAnDoGuideByType(GuideConst.plotDress, [chapterId, section]);
  }

  private showShop(): void {
    App.DisplayUtils.setVisibleAndLayout(this.btnShop, GameWinManager.getIsOpen(SystemInfo.CLOTHES_SHOP, false));
  }

  protected override onOutfit(outfit: Worn): void {
    this.signs.follow(outfit);
  }

  private onDressed(): void {
    if (!AppVars.dbg && !NewGuideMgr.getInstance().checkGuide()) return;
    const parts = Object.values(this.avatar?.avatarDBData.partDic ?? {}).filter(id => id >= 0);
    const text = [this.plot.getSectionId(), ...parts].join('_');
    Reporter.log(ClientReportDataType.loadModelCompleted, clock.now - this.loadingSince, text);
  }

  // ---- taps

  protected override leave(): void {
    const close = new CallFunc(this.closeSelf, this);
    App.ViewMgr.open(ViewConf.CommonTipsView, [new CommonTipsViewParam('', '是否确定退出搭配？', 2, [], close)]);
  }

  /** What she wore in her last contest, as far as she still has it. */
  protected override latest(): ClosetConf[] {
    const clothes = this.plot.getSuit()?.clothesList ?? [];
    return clothes.map(({ id }) => ClosetConfHelp.getClosetConf(id)).filter(row => row && isOwned(row));
  }

  private wearBest(): void {
    this.putOn(App.getModel('ClosetModel').getClotheMaxList(this.terms.theme, this.must));
  }

  private goShopping(): void {
    const time = App.DateUtils.getFormatBySecond(Math.floor(Date.now() / 1000), TimeFormat.DATE_AND_CLOCK);
    App.getModel('CommModel').setClientDataByKey('clickBtnShopTime', time);
    App.getCtrl('CommCtrl').sendClientData();
    GameWinManager.setWinID(SystemInfo.CLOTHES_SHOP);
    Reporter.log(ClientReportDataType.clickClothesShop, -1);
  }

  private showWayToMust(): void {
    const { must } = this;
    if (must && !isOwned(must)) App.ViewMgr.open(ViewConf.ClothesWayTipsView, [must]);
    else explainMust(must);
  }

  /** While she gets it, her outfit is kept for the next time that she comes here. */
  private showMust(): void {
    const { id, suitName, clotheMap } = this.tryOn.data;
    if (this.must && !isOwned(this.must)) this.plot.keptOutfit = { id, suitName, clotheMap: { ...clotheMap } };
    explainMust(this.must);
  }

  // ---- on to the stage

  /** Nobody goes without what the contest asks for. */
  protected override isComplete(): boolean {
    const { must, tryOn } = this;
    if (!must || this.clothes.includes(must.id)) return true;
    if (isOwned(must)) {
      putOnMust(tryOn, must, this.terms.theme);
      this.viewItemSelector.showListOnekey(wornRows(tryOn.data));
      App.TipsCtrl.popTip('已为您自动穿戴本关必备衣服，可再次尝试挑战');
    } else this.showMust();
    return false;
  }

  protected override send(clothes: { id: number }[], cards: CarriedCard[]): void {
    this.showSheet(false);
    const { id, section } = this.plot.position;
    const seconds = Math.floor((App.GameLogic.serverTime - this.since) / 1000);
    Reporter.log(ClientReportDataType.plotClothesTime, seconds, cards.length ? undefined : `${id}_${section}`);
    App.getCtrl('PlotCtrl').CPlotMatchClothes(id, clothes, cards);
  }

  /** The clothes come back, and she may try again. */
  protected override onNoAnswer(): void {
    if (!App.ViewMgr.isShow('StoryBattleSceneView')) this.showSheet(true);
  }

  /** On the stage she is the same that has just dressed. */
  protected override letGo(avatar: AvatarDBEffect): void {
    const stage = App.ViewMgr.isShow('StoryBattleSceneView')
      ? App.ViewMgr.getView<StoryBattleSceneView>('StoryBattleSceneView')
      : null;
    if (stage) stage.setTmpPlayer(Object.assign(avatar, { scaleX: 1, scaleY: 1 }));
    else super.letGo(avatar);
  }
}
