import { ActionStateConst } from '#avatar/ActionStateConst';
import { AvatarDBData } from '#avatar/AvatarDBData';
import { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { eDragonType } from '#avatar/entities/DBEffectData';
import { TryOnEvents } from '#common/events/DressUpEvents';
import { RoleEvents } from '#common/events/RoleEvents';
import { GuideConst } from '#common/guide/GuideConst';
import { NewGuideMgr } from '#common/guide/NewGuideMgr';
import { ClientReportDataType } from '#common/report/events';
import { Reporter } from '#common/report/Reporter';
import { CommonTipsViewParam } from '#common/tips/CommonTipsViewParam';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { ViewConf } from '#common/ViewConf';
import { ClosetConfHelp, type ClothSearch } from '#config/helpers/ClosetConfHelp';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import type { ClosetConf } from '#config/rows/ClosetConf';
import type { PlotMatchRuleConf } from '#config/rows/PlotMatchRuleConf';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { updateAvatarDbData } from '#core/utils/dressing';
import { BaseUxView } from '#core/windows/BaseUxView';
import { clock, type DisplayObject, type Group, type Parts, type StageTouch, Tween } from '#engine';
import type { StoryBattleSceneView } from '../../battle/StoryBattleSceneView.ts';
import { Backstage } from './Backstage.ts';
import { ContestEntry } from './ContestEntry.ts';
import { ContestSigns } from './ContestSigns.ts';
import { isJewelry, jewelryMax, wornRows } from './contestOutfit.ts';
import { Mirror } from './Mirror.ts';
import { explainMust, isOwned, mustOf } from './must.ts';

/** Before the mirror. */
const SIZE = 0.645;

export interface PlotClothesTipsView extends Parts<'PlotClothesTipsViewSkin'> {}

/** She dresses for a contest of the story. */
export class PlotClothesTipsView extends BaseUxView {
  /** What the contest asks for, and the piece without which nobody wins it. */
  rule!: PlotMatchRuleConf;
  must: ClosetConf | null = null;
  private loadingSince = 0;
  private avatar: AvatarDBEffect | null = null;
  private mirror!: Mirror;
  private readonly room = new Backstage(this);
  private readonly signs = new ContestSigns(this);
  private entry!: ContestEntry;
  private readonly plot = App.getModel('PlotModel');
  private readonly dressUp = App.getModel('DressUpModel');

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'PlotClothesTipsViewSkin';
    this.__loadGroups = ['res_ux_PlotClothesTipsView'];
  }

  get tryOn() {
    return this.dressUp.tempModel;
  }

  protected override initUI(): void {
    super.initUI();
    this.mirror = new Mirror(this.grpBulbs);
    this.createAvatar();
    App.DisplayUtils.setVisibleAndLayout(this.btnAuto, App.GmMgr.isOpen);
    this.imgSearch.visible = false;
    this.listenToTaps();
    this.room.place();
    this.showSheet(true);
  }

  private createAvatar(): void {
    const data = new AvatarDBData();
    const { IDLE } = ActionStateConst;
    data.initData({ dbName: 'body', autoClean: false, dbType: eDragonType.BODY, autoPlayEffect: IDLE });
    this.avatar = Object.assign(new AvatarDBEffect(data), { scaleX: SIZE, scaleY: SIZE });
    this.grpPosition.addChild(this.avatar);
    this.addEvent(AvatarDBEffect.EVENT_LOADING_DRESS_START, this.avatar, () => (this.loadingSince = clock.now));
    this.addEvent(AvatarDBEffect.EVENT_DRESS_COMPLETED, this.avatar, this.onDressed);
  }

  override open(rule: PlotMatchRuleConf): void {
    super.open();
    this.rule = rule;
    this.entry = new ContestEntry(this);
    this.must = mustOf(rule.id);
    this.dressUp.theme = rule.theme;
    const sheet = this.viewItemSelector;
    sheet.preSetSelectorMode(this.plot.hasPassed(PlotConfHelp.getPlotSettingConf().openAutoDress));
    sheet.setTargetClothe(rule.clothes);
    this.signs.show(rule);
    this.mirror.theme = rule.theme;
    this.tryOn.data = this.plot.keptOutfit ?? { id: 0, suitName: '临时', clotheMap: {} };
    this.plot.keptOutfit = null;
    this.tryOn.addEventListen(TryOnEvents.ON_DATA_CHANGED, this.updateModel, this, true);
    App.getModel('RoleModel').addEventListen(RoleEvents.UPDATE_SYS_OPEN_STATE, this.showShop, this, true);
    const { chapterId, section } = this.plot.position;
    NewGuideMgr.getInstance().checkAnDoGuideByType(GuideConst.plotDress, [chapterId, section]);
  }

  private showShop(): void {
    App.DisplayUtils.setVisibleAndLayout(this.btnShop, GameWinManager.getIsOpen(SystemInfo.CLOTHES_SHOP, false));
  }

  // ---- what she wears

  /** `isWhole`: a whole outfit has taken the place of the one before. */
  private updateModel(isWhole?: boolean): void {
    const { tryOn, avatar } = this;
    const rows = wornRows(tryOn.data);
    if (rows.filter(isJewelry).length > jewelryMax()) {
      this.say('', `本关最多可穿戴${jewelryMax()}个饰品哦`);
      if (!isWhole) return tryOn.undoData();
      const kept = ClosetConfHelp.getJewelryLimit(rows, this.rule.theme);
      tryOn.data.clotheMap = Object.fromEntries(kept.map(({ slot, id }) => [slot, id]));
    }
    const { unSelectedId } = tryOn.data;
    if (!avatar) return;
    if (unSelectedId) avatar.avatarDBData.takeOffDress(unSelectedId);
    updateAvatarDbData(avatar.avatarDBData, this.clothes);
    this.showScore(this.entry.cards);
    this.labJewelryNum.text = `饰品 ${wornRows(tryOn.data).filter(isJewelry).length}/${jewelryMax()}`;
    this.btnPrev.enabled = tryOn.canUndo();
    this.btnNext.enabled = tryOn.canRedo();
    this.btnClearSuit.enabled = tryOn.canClear();
    this.signs.follow(tryOn.data);
    this.viewItemSelector.updateUI();
  }

  get clothes(): number[] {
    return wornRows(this.tryOn.data).map(({ id }) => id);
  }

  showScore(cards: readonly { cardId?: number }[]): void {
    const { theme, power } = this.rule;
    const carried = cards.map(({ cardId = 0 }) => ({ cardId }));
    const score = ClosetConfHelp.getSuitAllAttr(this.clothes, carried, theme);
    this.labThemeNum.text = `${score}`;
    this.mirror.show(power ? score / power : 1);
  }

  private onDressed(): void {
    if (!App.GlobalData?.IsDebug && !NewGuideMgr.getInstance().checkGuide()) return;
    const parts = Object.values(this.avatar?.avatarDBData.partDic ?? {}).filter(id => id >= 0);
    const text = [this.plot.getSectionId(), ...parts].join('_');
    Reporter.log(ClientReportDataType.loadModelCompleted, clock.now - this.loadingSince, text);
  }

  // ---- taps

  private listenToTaps(): void {
    const taps: [DisplayObject, () => void][] = [
      [this.btnBack, () => this.ask('是否确定退出搭配？')],
      [this.btnPrev, () => this.tryOn.undoData()],
      [this.btnNext, () => this.tryOn.redoData()],
      [this.btnClearSuit, () => this.tryOn.clearData()],
      [this.btnLately, this.wearLatest],
      [this.btnCard, () => this.entry.goOn()],
      [this.btnBrowse, () => this.room.browse(true)],
      [this.btnSearch, this.search],
      [this.btnShop, this.goShopping],
      [this.grpThemeInfo, this.showWayToMust],
      [this.grpAttrShow, this.showMust],
      [this.btnAuto, this.wearBest],
    ];
    for (const [part, act] of taps) {
      this.addTouchEvent(part, () => {
        App.SoundMgr.playUIClick();
        act.call(this);
      });
    }
    this.addTouchEvent(this.grpImage, (touch: StageTouch) => {
      if (this.grpBrowse.visible) this.viewItemSelector.onTap(touch);
      else this.room.browse(false);
    });
  }

  say(title: string, text: string): void {
    App.ViewMgr.open(ViewConf.CommonTipsView, [new CommonTipsViewParam(title, text, 1, ['好的'])]);
  }

  private ask(question: string): void {
    const leave = new CallFunc(this.closeSelf, this);
    App.ViewMgr.open(ViewConf.CommonTipsView, [new CommonTipsViewParam('', question, 2, [], leave)]);
  }

  /** What she wore in her last contest, as far as she still has it. */
  private wearLatest(): void {
    const clothes = this.plot.getSuit()?.clothesList ?? [];
    const rows = clothes.map(({ id }) => ClosetConfHelp.getClosetConf(id)).filter(row => row && isOwned(row));
    if (!rows.length) return;
    this.tryOn.selectMaxClosets(rows, true);
    this.viewItemSelector.showListOnekey(rows);
  }

  private wearBest(): void {
    const best = App.getModel('ClosetModel').getClotheMaxList(this.rule.theme, this.must);
    this.tryOn.selectMaxClosets(best, true);
    this.viewItemSelector.showListOnekey(best);
  }

  private search(): void {
    const sheet = this.viewItemSelector;
    const found = (search: ClothSearch) => {
      sheet.searchs = search;
      this.imgSearch.visible = Boolean(search.theme || search.quality?.length);
      sheet.updateUI();
    };
    App.ViewMgr.open(ViewConf.DressUpSearchTips, [sheet.searchs], new CallFunc(found, this));
  }

  private goShopping(): void {
    const time = App.DateUtils.getFormatByTimeStamp(Math.floor(Date.now() / 1000), 2);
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
  showMust(): void {
    const { id, suitName, clotheMap } = this.tryOn.data;
    if (this.must && !isOwned(this.must)) this.plot.keptOutfit = { id, suitName, clotheMap: { ...clotheMap } };
    explainMust(this.must);
  }

  // ---- its look

  override resetViewSize(): void {
    super.resetViewSize();
    this.room.place();
  }

  showSheet(on: boolean): void {
    const sheet = this.viewItemSelector;
    if (on) sheet.right = -this.width;
    Tween.get(sheet, { override: true }).to({ right: on ? 0 : -this.width }, 200);
    this.room.fillScreen(!on);
  }

  // ---- its end

  /** On the stage she is the same that has just dressed. */
  override close(): void {
    super.close();
    this.dressUp.theme = 0;
    this.mirror?.stop();
    this.room.stop();
    this.entry?.stop();
    const stage = App.ViewMgr.isShow('StoryBattleSceneView')
      ? App.ViewMgr.getView<StoryBattleSceneView>('StoryBattleSceneView')
      : null;
    const { avatar } = this;
    this.avatar = null;
    if (avatar && stage) stage.setTmpPlayer(Object.assign(avatar, { scaleX: 1, scaleY: 1 }));
    else avatar?.release();
    this.viewItemSelector.destroy();
    this.tryOn.clear();
  }
}
