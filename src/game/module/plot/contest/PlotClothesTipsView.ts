import { ActionStateConst } from '#avatar/ActionStateConst';
import { AvatarDBData } from '#avatar/AvatarDBData';
import { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { eDragonType } from '#avatar/DBEffectData';
import { SHEET_PERCENT } from '#common/dressUp/standing';
import { TryOnEvents } from '#common/events/DressUpEvents';
import { RoleEvents } from '#common/events/RoleEvents';
import { GuideConst } from '#common/guide/GuideConst';
import { NewGuideMgr } from '#common/guide/NewGuideMgr';
import { ClientReportDataType } from '#common/report/events';
import { Reporter } from '#common/report/Reporter';
import { CommonTipsViewParam } from '#common/tips/CommonTipsViewParam';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { ViewConf } from '#common/ViewConf';
import { ClosetConfHelp, type ClothSearch } from '#config/ClosetConfHelp';
import { eClosetSlot as Slot } from '#config/closetTypes';
import { PlotConfHelp } from '#config/PlotConfHelp';
import type { ClosetConf } from '#config/rows/ClosetConf';
import type { PlotMatchRuleConf } from '#config/rows/PlotMatchRuleConf';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { BaseUxView } from '#core/BaseUxView';
import { CallFunc } from '#core/CallFunc';
import type { CarriedCard } from '#core/utils/BattleDataVo';
import { updateAvatarDbData } from '#core/utils/dressing';
import { clock, type DisplayObject, Ease, type Group, type Parts, type StageTouch, Tween } from '#engine';
import type { StoryBattleSceneView } from '../../battle/StoryBattleSceneView.ts';
import { isDecent, isJewelry, jewelryMax, putOnMust, wornRows } from './contestOutfit.ts';
import { Mirror } from './Mirror.ts';

/** Where she stands in the picture of the wall, how large, and how high that is above and below her feet. */
const HER = { x: 392, scale: 0.645 };
const WALL = { width: 720, above: 660, below: 60 };
/** The mirror's left edge stays where it is when the wall grows. */
const PIVOT = 260;
const LARGEST = 1.12;
/** So long the server has for its verdict. */
const PATIENCE = 5000;

export interface PlotClothesTipsView extends Parts<'PlotClothesTipsViewSkin'> {}

/** She dresses for a contest of the story. */
export class PlotClothesTipsView extends BaseUxView {
  private dataInfo!: PlotMatchRuleConf;
  private must: ClosetConf | null = null;
  private cardSlots: CarriedCard[] = [];
  private openedAt = 0;
  private loadingSince = 0;
  /** The first contest of all shows what has to be changed. */
  private bNewGuide = false;
  /** The server is asked for its verdict. */
  private isFighting = false;
  private avatar: AvatarDBEffect | null = null;
  private mirror!: Mirror;
  /** 1 above the clothes; when she is only looked at, the mirror fills the screen, at 0. */
  private readonly pose = { dressing: 1 };

  private readonly plot = App.getModel('PlotModel');
  private readonly dressUp = App.getModel('DressUpModel');

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'PlotClothesTipsViewSkin';
    this.__loadGroups = ['res_ux_PlotClothesTipsView'];
  }

  private get tryOn() {
    return this.dressUp.tempModel;
  }

  protected override initUI(): void {
    super.initUI();
    this.mirror = new Mirror(this.grpBulbs);
    this.createAvatar();
    this.btnAuto.visible = App.GmMgr.isOpen;
    this.imgSearch.visible = false;
    this.listenToTaps();
    this.place();
    this.showSheet(true);
  }

  private createAvatar(): void {
    const data = new AvatarDBData();
    const { IDLE } = ActionStateConst;
    data.initData({ dbName: 'body', autoClean: false, dbType: eDragonType.BODY, autoPlayEffect: IDLE });
    this.avatar = Object.assign(new AvatarDBEffect(data), { scaleX: HER.scale, scaleY: HER.scale });
    this.grpPosition.addChild(this.avatar);
    this.addEvent(AvatarDBEffect.EVENT_LOADING_DRESS_START, this.avatar, () => (this.loadingSince = clock.now));
    this.addEvent(AvatarDBEffect.EVENT_DRESS_COMPLETED, this.avatar, this.onDressed);
  }

  override open(rule: PlotMatchRuleConf): void {
    super.open();
    this.dataInfo = rule;
    this.must = rule.clothes ? ClosetConfHelp.getClosetConf(rule.clothes) : null;
    this.openedAt = App.GameLogic.serverTime;
    this.dressUp.theme = rule.theme;
    const sheet = this.viewItemSelector;
    sheet.preSetSelectorMode(this.plot.hasPassed(PlotConfHelp.getPlotSettingConf().openAutoDress));
    sheet.setTargetClothe(rule.clothes);
    this.showContest();
    this.tryOn.data = this.plot.keptOutfit ?? { id: 0, suitName: '临时', clotheMap: {} };
    this.plot.keptOutfit = null;
    this.tryOn.addEventListen(TryOnEvents.ON_DATA_CHANGED, this.updateModel, this, true);
    App.getModel('RoleModel').addEventListen(RoleEvents.UPDATE_SYS_OPEN_STATE, this.showShop, this, true);
    const { chapterId, section } = this.plot.position;
    NewGuideMgr.getInstance().checkAnDoGuideByType(GuideConst.plotDress, [chapterId, section]);
  }

  // ---- what the contest asks for

  private showContest(): void {
    const { must, plot, dataInfo } = this;
    this.bNewGuide = plot.position.id === 1;
    this.mirror.theme = dataInfo.theme;
    show(this.grpThemeInfo, dataInfo.power > 0);
    this.labStrength.text = `需要 ${dataInfo.power}`;
    show(this.grpAttrShow, must !== null);
    if (must) {
      this.imgMust.source = `assets/icon/closetIcon/${must.icon}.png`;
      this.labCloName.text = must.name;
      this.imgIsHave.visible = isOwned(must);
    }
    const tip = PlotConfHelp.getPlotSectionConf(dataInfo.id)?.storyTip ?? '';
    show(this.grpStoryTip, tip !== '');
    this.labStoryTip.text = tip;
    this.grpStoryTip.height = this.labStoryTip.textHeight + 40;
    show(this.grpGuide, this.bNewGuide);
  }

  /** The first contest goes on when she has changed from head to toe. A dress is both, top and bottom. */
  private showChecklist(): void {
    if (!this.bNewGuide) return;
    const { clotheMap: worn } = this.tryOn.data;
    const done = [
      worn[Slot.CLS_HAIR],
      worn[Slot.CLS_CLOTHES] || worn[Slot.CLS_SKIRT],
      worn[Slot.CLS_PANTS] || worn[Slot.CLS_SKIRT],
      worn[Slot.CLS_SHOE],
    ].map(Boolean);
    const ticks = [this.imgGou1, this.imgGou2, this.imgGou3, this.imgGou4];
    for (const [i, tick] of ticks.entries()) tick.visible = done[i]!;
    this.btnCard.visible = done.every(Boolean);
    show(this.grpGuide, !this.btnCard.visible);
  }

  private showShop(): void {
    show(this.btnShop, GameWinManager.getIsOpen(SystemInfo.CLOTHES_SHOP, false));
  }

  // ---- what she wears

  /** `isWhole`: a whole outfit has taken the place of the one before. */
  private updateModel(isWhole?: boolean): void {
    const { tryOn, avatar } = this;
    const rows = wornRows(tryOn.data);
    if (rows.filter(isJewelry).length > jewelryMax()) {
      this.say('', `本关最多可穿戴${jewelryMax()}个饰品哦`);
      if (!isWhole) return tryOn.undoData();
      const kept = ClosetConfHelp.getJewelryLimit(rows, this.dataInfo.theme);
      tryOn.data.clotheMap = Object.fromEntries(kept.map(({ slot, id }) => [slot, id]));
    }
    const { unSelectedId } = tryOn.data;
    if (!avatar) return;
    if (unSelectedId) avatar.avatarDBData.takeOffDress(unSelectedId);
    updateAvatarDbData(avatar.avatarDBData, this.clothes);
    this.showScore(this.cardSlots);
    this.labJewelryNum.text = `饰品 ${wornRows(tryOn.data).filter(isJewelry).length}/${jewelryMax()}`;
    this.btnPrev.enabled = tryOn.canUndo();
    this.btnNext.enabled = tryOn.canRedo();
    this.btnClearSuit.enabled = tryOn.canClear();
    this.showChecklist();
    this.viewItemSelector.updateUI();
  }

  private get clothes(): number[] {
    return wornRows(this.tryOn.data).map(({ id }) => id);
  }

  private showScore(cards: readonly { cardId?: number }[]): void {
    const { theme, power } = this.dataInfo;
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
      [this.btnCard, this.onCard],
      [this.btnBrowse, () => this.browse(true)],
      [this.btnSearch, this.search],
      [this.btnShop, this.goShopping],
      [this.grpThemeInfo, () => this.must && this.showMust(ViewConf.ClothesWayTipsView)],
      [this.grpAttrShow, () => this.showMust(ViewConf.PlotNotDressTipsView)],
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
      else this.browse(false);
    });
  }

  private say(title: string, text: string): void {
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
    const best = App.getModel('ClosetModel').getClotheMaxList(this.dataInfo.theme, this.must);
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

  private showMust(wayToIt: (typeof ViewConf)[keyof typeof ViewConf]): void {
    const { must } = this;
    if (!must) return;
    if (isOwned(must)) App.ViewMgr.open(ViewConf.ClotheTipsView, [must, true]);
    else if (wayToIt === ViewConf.PlotNotDressTipsView) this.explainMust(must);
    else App.ViewMgr.open(wayToIt, [must]);
  }

  /** While she gets it, her outfit is kept for the next time that she comes here. */
  private explainMust(must: ClosetConf): void {
    const { id, suitName, clotheMap } = this.tryOn.data;
    this.plot.keptOutfit = { id, suitName, clotheMap: { ...clotheMap } };
    App.ViewMgr.open(ViewConf.PlotNotDressTipsView, [must]);
  }

  // ---- into the contest

  private onCard(): void {
    if (this.isFighting) return;
    if (!isDecent(this.tryOn.data)) return this.say('过关提示', '需要换好上下装或连衣裙才可进行下一步哦');
    const { must, clothes: worn, tryOn } = this;
    if (must && !worn.includes(must.id)) {
      if (!isOwned(must)) return this.explainMust(must);
      putOnMust(tryOn, must, this.dataInfo.theme);
      this.viewItemSelector.showListOnekey(wornRows(tryOn.data));
      return App.TipsCtrl.popTip('已为您自动穿戴本关必备衣服，可再次尝试挑战');
    }
    if (App.getModel('GuardHeartModel').getAllCardList().length) this.chooseCard(worn);
    else this.fight([]);
  }

  private chooseCard(worn: readonly number[]): void {
    const before = structuredClone(this.cardSlots);
    const preview = (slots: CarriedCard[]) => {
      this.cardSlots = slots;
      this.showScore(slots);
    };
    const answer = (cards?: CarriedCard[] | null) => {
      if (cards) return this.fight(cards);
      this.cardSlots = before;
      this.showScore(before);
    };
    const params = [this.dataInfo.theme, worn, this.cardSlots, preview, this, this.must];
    App.ViewMgr.open(ViewConf.GuardHeartCarryTipsView, params, new CallFunc(answer, this));
  }

  /** One request at a time. When no answer comes, she may try again. */
  private fight(cards: CarriedCard[]): void {
    if (this.isFighting) return;
    this.isFighting = true;
    this.showSheet(false);
    const { id, section } = this.plot.position;
    const seconds = Math.floor((App.GameLogic.serverTime - this.openedAt) / 1000);
    Reporter.log(ClientReportDataType.plotClothesTime, seconds, cards.length ? undefined : `${id}_${section}`);
    const clothes = this.clothes.map(one => ({ id: one }));
    App.getCtrl('PlotCtrl').CPlotMatchClothes(id, clothes, cards);
    App.TimerMgr.doTimer(PATIENCE, 1, this.giveUp, this);
  }

  private giveUp(): void {
    if (App.ViewMgr.isShow('StoryBattleSceneView')) return;
    this.isFighting = false;
    this.showSheet(true);
  }

  // ---- its look

  override resetViewSize(): void {
    super.resetViewSize();
    this.place();
  }

  private place(): void {
    const { grpStage, content, pose, width } = this;
    const top = content.y;
    const sheet = Math.round((content.height * SHEET_PERCENT) / 100);
    const feet = top + content.height - sheet - 20;
    const near = Math.min(LARGEST, feet / (WALL.above - 68));
    const far = this.height / (WALL.above + WALL.below);
    const between = (alone: number, dressing: number) => alone + (dressing - alone) * pose.dressing;
    const scale = between(far, near);
    const x = between(width / 2 - (HER.x - PIVOT) * far, (width - WALL.width) / 2 + PIVOT);
    Object.assign(grpStage, { x: x - PIVOT * scale, y: between(far * WALL.above, feet), scaleX: scale, scaleY: scale });
    this.grpPosition.x = HER.x;
    this.grpJewelry.bottom = sheet + 8;
  }

  private browse(on: boolean): void {
    this.grpBrowse.visible = this.btnBack.visible = !on;
    Tween.get(this.pose, { override: true, onChange: this.place, onChangeObj: this }).to(
      { dressing: on ? 0 : 1 },
      300,
      Ease.quadInOut,
    );
  }

  private showSheet(on: boolean): void {
    const sheet = this.viewItemSelector;
    if (on) sheet.right = -this.width;
    Tween.get(sheet, { override: true }).to({ right: on ? 0 : -this.width }, 200);
  }

  // ---- its end

  /** On the stage she is the same that has just dressed. */
  override close(): void {
    super.close();
    this.dressUp.theme = 0;
    this.mirror?.stop();
    Tween.removeTweens(this.pose);
    App.TimerMgr.removeAll(this);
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

const isOwned = ({ id, type }: ClosetConf) => App.getModel('ClosetModel').getClothesData(id, type) !== null;

function show(part: { visible: boolean; includeInLayout: boolean }, on: boolean): void {
  part.visible = part.includeInLayout = on;
}
