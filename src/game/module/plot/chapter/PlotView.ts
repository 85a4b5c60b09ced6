import { PlotEvents } from '#common/events/PlotEvents';
import { QuestEvents } from '#common/events/QuestEvents';
import { GuideConst } from '#common/guide/GuideConst';
import { NewGuideMgr } from '#common/guide/NewGuideMgr';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { ViewConf } from '#common/ViewConf';
import { ClothesMakeConfHelp, ClothesMakeItemState } from '#config/helpers/ClothesMakeConfHelp';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import type { SuitDrawingConf } from '#config/rows/clothesMake';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { SettingKey } from '#core/SettingKey';
import { catchSecondTap } from '#core/stage/doubleTap';
import { UxUtils } from '#core/stage/UxUtils';
import { delayFrame } from '#core/time/wrappers';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import { fadeOutWindow } from '#core/windows/fadeOut';
import type { ViewMgr } from '#core/windows/ViewMgr';
import { type DisplayObject, Ease, Ev, type Group, type ItemTap, type Parts, Tween } from '#engine';
import { size } from '#engine/skin';
import type { MainUIView } from '../../mainUI/MainUIView.ts';
import { ChapterGate } from './ChapterGate.ts';
import { Pay } from './Pay.ts';
import type { PlotList } from './PlotList.ts';
import { Walker } from './Walker.ts';
import { showWayAhead } from './way.ts';

/** Where the first stop's way begins: behind the sign. */
const TOP = 236;
/** From one chapter to the other. */
const SLIDE = { x: 120, ms: 400 };
/** Its end can be scrolled clear of a bar. */
const FOOT = size.stage.notch;
/** So much of the way is seen beyond her. */
const SIGHT = 300;
/** A guide looks so often whether anybody would see what it shows, and begins when nothing has come for so many looks. */
const GUIDE = { look: 300, quiet: 5 };

export interface PlotView extends Parts<'PlotViewSkin'> {}

/** A chapter of the story is a way through the park. Each of its sections is a stop, and she stands at the last one. */
export class PlotView extends BaseUxView {
  /** The chapter that shows: one that she has entered. */
  chapterId = 0;

  private readonly plot = App.getModel('PlotModel');
  private readonly ctrl = App.getCtrl('PlotCtrl');
  private readonly pay = new Pay(() => this.isUppermost);
  private readonly walker = new Walker(() => this.isUppermost && this.pay.isOver);
  private readonly gate: ChapterGate;
  private onlyDialogues = false;
  /** The section to which the way was last scrolled. */
  private seenSection = 0;
  private quietLooks = 0;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'PlotViewSkin';
    this.__loadGroups = ['res_ux_PlotView', 'res_ux_PlotList'];
    this.gate = new ChapterGate(this);
  }

  protected override initUI(): void {
    super.initUI();
    this.setMoneyTopBar([
      { attrEnum: AttrEnum.diamond, bRunNum: true },
      { attrEnum: AttrEnum.starCoin },
      { attrEnum: AttrEnum.goldCoin },
    ]);
    const taps: [DisplayObject, () => void][] = [
      [this.eBackBtn, this.closeSelf],
      [this.eRewardBtn, () => App.ViewMgr.open(ViewConf.PlotRewardTipsView, [this.chapterId])],
      [this.eGouGroup, this.filter],
      [this.grpChapters, () => this.showChapters(false)],
      [this.eUpperBtn, () => this.upChapter(this.chapterId - 1)],
      [this.eNextBtn, this.goOn],
      [this.btnOn, this.goOn],
      [this.btnCK, this.showGoal],
      [this.btnChuanson, this.showSuit],
    ];
    for (const [part, act] of taps) this.addTouchEvent(part, act);
    this.addEvent(Ev.TAP, this.baseChapter, this.unfoldChapters);
    this.addEvent(Ev.ITEM_TAP, this.list, this.onChangeList);
    this.addEvent(Ev.RESIZE, this.list, this.placeAhead);
  }

  /** Without a chapter it is the one that she has last looked at. */
  override open(chapterId?: number): void {
    super.open();
    this.ctrl.ProcessSwitch(true);
    this.ctrl.playMusic();
    const last = Number(App.getModel('SettingModel').getSetting(SettingKey.PLOT_CHAPTER));
    const entered = this.plot.getChapterId();
    this.chapterId = Math.min(chapterId || last || entered, entered);
    this.eGouImage.visible = this.onlyDialogues = false;
    this.showChapter();
  }

  protected override addModelEvents(): void {
    this.plot.addEventListen(PlotEvents.PLOT_NEXT_CHANGE, () => this.upChapter(this.plot.getChapterId()), this);
    this.plot.addEventListen(PlotEvents.PLOT_UPCHAPTER_CHANGE, this.upChapter, this);
    for (const event of [PlotEvents.PLOT_INFO_CHANGE, PlotEvents.PLOT_UPDATE_STORY_READ_STATE]) {
      this.plot.addEventListen(event, this.upList, this);
    }
    App.getModel('QuestModel').addEventListen(QuestEvents.ON_MAIN_QUEST_DATA_CHANGED, this.upList, this);
  }

  /** What she has passed meanwhile is celebrated, and may open something. */
  override setToTop(manager: ViewMgr): void {
    super.setToTop(manager);
    const { plot } = this;
    if (plot.getSectionId()) this.ctrl.CGetSectionData(plot.getSectionId());
    if (plot.preAchieveSectionId) {
      NewGuideMgr.getInstance().checkAnDoGuideByType(GuideConst.story, plot.preAchieveSectionId);
      plot.preAchieveSectionId = 0;
    }
    App.RewardPopupViewCtrl.popupView();
    this.checkGuide();
  }

  override close(): void {
    super.close();
    App.TimerMgr.remove(this.showGuide, this);
    this.pay.end();
    this.walker.leave();
    App.getCtrl('CommCtrl').isPopup = true;
    App.SoundMgr.resetDefaultBg();
    this.ctrl.ProcessSwitch(false);
    App.getModel('SettingModel').setPlotChapterChallenge(this.chapterId);
    App.ViewMgr.getView<MainUIView>(ViewConf.MainUIView.key)?.gotoCity();
  }

  override resetViewSize(): void {
    super.resetViewSize();
    const scale = Math.max(1, this.content.width / this.imgBg.width);
    for (const picture of [this.grpGround, this.grpHorizon, this.grpBeyond]) {
      Object.assign(picture, { scaleX: scale, scaleY: scale });
    }
    this.grpBeyond.y = this.content.y - this.backdrop.y;
    const { width, height } = this.grpHorizon;
    this.grpHorizon.clip = { x: 0, y: 0, width, height };
    // A larger town would hide who stands at the first stop.
    this.list.y = TOP + height * (scale - 1);
    this.placeAhead();
  }

  private placeAhead(): void {
    this.grpAhead.y = this.list.y + this.list.height;
  }

  // ---- chapters

  upChapter(chapterId: number): void {
    this.showChapters(false);
    const isThere = PlotConfHelp.getPlotChapterConf(chapterId) && chapterId <= this.plot.getChapterId();
    if (!isThere || chapterId === this.chapterId) return this.upList();
    const way = Math.sign(chapterId - this.chapterId);
    this.chapterId = chapterId;
    fadeOutWindow(this);
    this.showChapter();
    Tween.get(Object.assign(this.eScroller, { x: way * SLIDE.x }), { override: true }).to(
      { x: 0 },
      SLIDE.ms,
      Ease.quadOut,
    );
    this.checkGuide();
  }

  /** Nothing is in the way to the chapter after the one that shows. */
  getIsUnlockNext(): boolean {
    return this.gate.isOpen;
  }

  private showChapter(): void {
    const icon = PlotConfHelp.getPlotChapterConf(this.chapterId)?.icon ?? null;
    for (const picture of [this.imgBg, this.imgHorizon, this.imgAbove, this.imgBelow]) picture.source = icon;
    this.baseChapter.data = { id: this.chapterId };
    this.btnChuanson.visible = this.suitDrawing !== undefined;
    this.pay.end();
    this.walker.leave();
    this.seenSection = 0;
    UxUtils.setList(this.list, []);
    this.upList();
  }

  /** There is nothing to choose in the first one. */
  private unfoldChapters(): void {
    if (this.plot.getChapterId() <= 1) return;
    App.SoundMgr.playUIClick();
    this.showChapters(true);
  }

  private showChapters(on: boolean): void {
    if (this.grpChapters.visible === on) return;
    this.grpChapters.visible = on;
    if (!on) return;
    UxUtils.setList(this.eChapterList, PlotConfHelp.getPlotChapterList());
    Tween.get(Object.assign(this.grpChapters, { alpha: 0 }), { override: true }).to({ alpha: 1 }, 200);
  }

  /** To the next chapter: for the first time, or once more. */
  private goOn(): void {
    const { chapterId, gate } = this;
    if (!this.getIsUnlockNext()) return App.TipsCtrl.popTip(gate.refusal);
    if (gate.isAtEnd) this.ctrl.CPlotNextChapter();
    else this.upChapter(chapterId + 1);
  }

  /** What she can sew of the chapter's suit. */
  private showSuit(): void {
    const cfg = this.suitDrawing;
    if (!cfg) return;
    const isHeld = App.getModel('ClothesMakeModel').getDrawingsData(cfg.suitId);
    if (isHeld) App.ViewMgr.open(ViewConf.ClothesMakeDetail, [{ cfg, state: ClothesMakeItemState.NORMAL }]);
    else App.TipsCtrl.popTip('未获得套装图纸');
  }

  private get suitDrawing(): SuitDrawingConf | undefined {
    return ClothesMakeConfHelp.getSuitDrawingConf(PlotConfHelp.getPlotChapterConf(this.chapterId)?.suitId ?? 0);
  }

  private showGoal(): void {
    if (GameWinManager.setWinID(SystemInfo.GRMB, [true])) this.closeSelf();
  }

  /** What she has just been given comes first. */
  private checkGuide(): void {
    App.TimerMgr.remove(this.showGuide, this);
    this.quietLooks = 0;
    if (this.gate.isAtEnd && !this.getIsUnlockNext()) App.TimerMgr.doTimer(GUIDE.look, 0, this.showGuide, this);
  }

  private showGuide(): void {
    this.quietLooks = this.isUppermost ? this.quietLooks + 1 : 0;
    // Between two popups the next one may still be loading.
    if (this.quietLooks < GUIDE.quiet) return;
    App.TimerMgr.remove(this.showGuide, this);
    NewGuideMgr.getInstance().checkAnDoGuideByType(GuideConst.lastChapterId, 0);
  }

  get isUppermost(): boolean {
    return !App.RewardPopupViewCtrl.tipsType && App.ViewMgr.getStageTopView() === this;
  }

  // ---- its way

  private get rows(): PlotList[] {
    return this.list.madeRows as unknown as PlotList[];
  }

  @delayFrame(1)
  private upList(): void {
    const { plot, chapterId, list } = this;
    const isNews = this.seenSection !== plot.getSectionId();
    UxUtils.setList(list, PlotConfHelp.getPlotSectionMap(chapterId, this.onlyDialogues));
    this.baseChapter.eNextImage.visible = plot.getChapterId() > 1;
    this.showGate();
    this.showReward();
    list.validateNow();
    // What lies ahead begins at the last stop.
    const reached = this.rows.length;
    const stops = this.onlyDialogues ? reached : PlotConfHelp.getPlotSectionAll(chapterId).length;
    showWayAhead(this.grpBuds, chapterId, reached, stops);
    this.grpGate.y = this.grpBuds.height;
    this.grpAhead.height = this.grpGate.y + (this.grpGate.visible ? this.grpGate.height : 0) + FOOT;
    const isRight = stops % 2 === 0;
    Object.assign(this.imgAhead, { x: isRight ? 720 : 0, scaleX: isRight ? -1 : 1 });
    const passed = isNews && this.rows.find(({ data }) => data?.id === this.seenSection);
    if (passed) this.pay.comeFrom(passed);
    this.walker.goTo(this.rows.at(-1) ?? null, isNews && this.seenSection > 0);
    if (isNews) this.scrollTo(chapterId === plot.getChapterId() ? this.lastStop : 0);
    this.seenSection = plot.getSectionId();
  }

  showGate(): void {
    App.TimerMgr.remove(this.showGate, this);
    this.gate.show();
  }

  /** So far down that she is seen, with some of the way before her; at a chapter's end what comes after it. */
  private get lastStop(): number {
    const { list, grpBuds, content } = this;
    return grpBuds.height ? Math.max(0, list.y + list.height + SIGHT - content.height) : Number.POSITIVE_INFINITY;
  }

  private showReward(): void {
    const rewards = PlotConfHelp.getPlotSectionAwardList(this.chapterId);
    const claimed = rewards.filter(({ sectionId }) => this.plot.getIsAward(sectionId)).length;
    this.eRewardBtn.label = `${claimed}/${rewards.length}`;
    RedPointUtils.showRedPoint2(this.eRewardBtn, PlotConfHelp.getChapterAwardRed(this.chapterId));
  }

  private filter(): void {
    this.eGouImage.visible = this.onlyDialogues = !this.onlyDialogues;
    UxUtils.setList(this.list, []);
    this.upList();
  }

  private onChangeList({ row }: ItemTap): void {
    App.SoundMgr.playUIClick();
    const tapped = row as unknown as PlotList;
    const wasOpen = tapped.isOpen;
    if (!wasOpen && !tapped.unfold()) return;
    for (const other of this.rows) if (other !== tapped || wasOpen) other.fold();
    if (wasOpen) return;
    // It would fold the stop again.
    catchSecondTap();
    this.reveal(tapped);
  }

  @delayFrame(3)
  private reveal(row: PlotList): void {
    this.scrollTo(Math.max(0, this.list.y + row.y + row.height - this.content.height));
  }

  private scrollTo(y: number): void {
    this.eScroller.validateNow();
    this.eScroller.scrollTo({ y: Math.min(y, this.eScroller.maxScrollY) }, this.seenSection ? 300 : 0);
  }
}
