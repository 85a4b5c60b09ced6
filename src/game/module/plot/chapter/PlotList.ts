import { ViewConf } from '#common/ViewConf';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import { QuestConfHelp } from '#config/helpers/QuestConfHelp';
import { ePlotTarget, type PlotSectionConf } from '#config/rows/plot';
import { App } from '#core/App';
import { ShaderUtil } from '#core/effects/ShaderUtil';
import { RES_DIR_CLOSET_ICON } from '#core/res/directories';
import { anchorInMiddle } from '#core/utils/middle';
import { Ease, type Emitter, type Parts, type StageTouch, Tween } from '#engine';
import { explainMust, isOwned, mustOf } from '../contest/must.ts';
import { startSection } from '../startSection.ts';
import { Earnings } from './Earnings.ts';
import { STEP, STOPS, showWayAhead, sightAt } from './way.ts';

const A = 'assets/ui/places/story/';
/** As a stop, and with its card. */
const HEIGHT = { closed: STEP, open: 530 };

const KINDS = {
  [ePlotTarget.DIALOGUE]: { text: 'plotType1', badge: 'gs_bg_bt', stop: 'talk' },
  [ePlotTarget.GOLD]: { text: 'plotType2', badge: 'gs_bg_bt_02', stop: 'shop' },
  [ePlotTarget.HEART_COINS]: { text: 'plotType2', badge: 'gs_bg_bt_02', stop: 'shop' },
  [ePlotTarget.CONTEST]: { text: 'plotType3', badge: 'gs_bg_bt_01', stop: 'dress' },
};

export interface PlotList extends Parts<'PlotListSkin'> {}

/** A section of the chapter: a stop on its way, which unfolds into a card that tells of it and starts it. */
export class PlotList extends BaseItemRender<PlotSectionConf> {
  private readonly plot = App.getModel('PlotModel');
  private readonly earnings: Earnings;
  private shown: PlotSectionConf | null = null;
  private seenSection = 0;

  constructor() {
    super();
    this.skinName = 'PlotListSkin';
    this.earnings = new Earnings(this, () => this._data!);
  }

  override initData(): void {
    const taps: [Emitter, () => void][] = [
      [this.btnCollocation, () => startSection(this._data!)],
      [this.eOkBtn, () => App.getCtrl('PlotCtrl').CPlotNextSection()],
      [this.eSpeedBtn, () => App.ViewMgr.open(ViewConf.PlotAddSpeedTipsView, [this._data!.target[1]])],
      [this.grpTips, () => this.showAdvice()],
      [this.grpClothesRecommend, () => explainMust(mustOf(this._data!.id))],
    ];
    for (const [part, act] of taps) this.addTouchEvent(part, (touch: StageTouch) => this.tap(touch, act));
  }

  /** Its buttons neither fold nor unfold the row. */
  private tap(touch: StageTouch, act: () => void): void {
    touch.stopPropagation();
    act();
  }

  // ---- what it shows

  protected override dataChanged(): void {
    const row = this._data!;
    // What she has just passed makes room for what comes.
    const current = this.plot.getSectionId();
    if (this.shown !== row || (this.seenSection !== current && row.id === current - 1)) this.fold();
    this.shown = row;
    this.seenSection = current;
    this.name = `plotList_${row.chapterId}_${row.section}`;
    this.btnCollocation.name = `${this.name}_btnCollocation`;
    this.showStop(row);
    this.showCard(row);
    this.earnings.show();
  }

  private showStop(row: PlotSectionConf): void {
    const side = this.itemIndex % 2;
    const x = STOPS[side]!;
    const isPassed = this.plot.isPassed(row.id);
    const state = this.lockedBy ? 'closed' : this.isNew ? 'now' : 'done';
    const size = state === 'now' ? 152 : 128;
    this.imgStop.source = `${A}${KINDS[row.target[0]].stop}_${state}.png`;
    Object.assign(this.imgStop, { width: size, height: size });
    this.imgRibbon.source = `${A}ribbon_${this.itemIndex ? (side ? 'lr' : 'rl') : 'in'}.png`;
    Object.assign(this.imgSight, sightAt(row.chapterId, this.itemIndex));
    this.grpInfo.x = x - 90;
    this.grpLock.x = x - 120;
    this.imgDown.x = x - 40;
    this.imgDown.source = `${A}ribbon_down${isPassed ? '' : '_ahead'}.png`;
    this.eTitleLabel.text = row.name;
    this.eFinishGroup.visible = isPassed;
    this.imgNew.visible = this.isNew;
    const goal = this.lockedBy;
    this.grpLock.visible = goal > 0;
    this.labLock.text = `完成个人目标${goal}后解锁`;
    ShaderUtil.setGray(this.grpInfo, goal > 0);
  }

  private showCard(row: PlotSectionConf): void {
    const { text, badge } = KINDS[row.target[0]];
    this.eTypeLabel.text = App._T.find(text);
    this.imgType.source = `plotView_json.${badge}`;
    this.eChapterLabel.text = `${row.chapterId}-${row.section}`;
    this.labName.text = row.name;
    this.labDes.text = row.des;
    const { isNew } = this;
    this.btnCollocation.visible = !isBusiness(row);
    this.btnCollocation.label = isNew ? '开始' : '回顾';
    this.btnCollocation.skinName = isNew ? 'BtnPrimaryLSkin' : 'BtnPlainLSkin';
    const rule = isNew ? PlotConfHelp.getPlotMatchRuleConf(row.id) : undefined;
    // What she has to beat, she learns from the story before the contest.
    const isTold = Boolean(rule?.theme) && this.plot.getStoryReadState(row.id);
    App.DisplayUtils.setVisibleAndLayout(this.grpRecommend, isTold);
    this.labRecommend.text = `${rule?.power ?? 0}`;
    this.imgAttr.source = rule?.theme ? `dressUpView_json.dressUpView_attr_type_${rule.theme}` : null;
    const must = mustOf(row.id);
    App.DisplayUtils.setVisibleAndLayout(this.grpClothesRecommend, isNew && must !== null);
    if (must) {
      this.labClothesName.text = must.name;
      this.imgGarment.source = `${RES_DIR_CLOSET_ICON}${must.icon}.png`;
      this.imgGarmentGround.source = `kit_json.slot_${must.quality - 1}`;
      this.imgIsHave.visible = isOwned(must);
    }
    App.DisplayUtils.setVisibleAndLayout(
      this.grpTips,
      Boolean(rule) && this.plot.hasPassed(PlotConfHelp.getPlotSettingConf().openTipsDress),
    );
  }

  /** She is at it, and nothing keeps her from it. */
  get isNew(): boolean {
    return this._data!.id === this.plot.getSectionId() && !this.plot.getIsAllFinish() && !this.lockedBy;
  }

  /** The personal goal that she has to finish first; 0 for none. */
  get lockedBy(): number {
    const { taskId } = this._data!;
    const goal = App.getModel('QuestModel').getQuestData();
    return taskId && goal && taskId >= goal.id ? (QuestConfHelp.getQuestConf(taskId)?.id ?? 0) : 0;
  }

  /** Before she has walked here, it looks like what lies ahead. */
  set isAhead(on: boolean) {
    const { grpBud, grpRibbon, grpInfo, itemIndex } = this;
    showWayAhead(grpBud, this._data!.chapterId, itemIndex, itemIndex + Number(on));
    grpRibbon.clip = on ? { x: 0, y: 0, width: 0, height: 0 } : null;
    grpInfo.alpha = on ? 0 : 1;
  }

  // ---- open and closed

  get isOpen(): boolean {
    return this.currentState !== 'dialogue';
  }

  fold(): void {
    this.currentState = 'dialogue';
    this.height = HEIGHT.closed;
  }

  /** False for a section that is still locked. */
  unfold(): boolean {
    const goal = this.lockedBy;
    if (goal) App.TipsCtrl.popTip(`完成个人目标${goal}后可解锁`);
    else {
      const isEarning = isBusiness(this._data!) && !this.plot.isPassed(this._data!.id);
      this.currentState = isEarning ? 'runDetails' : 'clothes';
      this.height = HEIGHT.open;
      this.showCard(this._data!);
      this.earnings.show();
      anchorInMiddle(this.grpCard);
      Object.assign(this.grpCard, { scaleY: 0.6, alpha: 0 });
      Tween.get(this.grpCard, { override: true }).to({ scaleY: 1, alpha: 1 }, 200, Ease.quadOut);
    }
    return !goal;
  }

  // ---- what its buttons do

  private showAdvice(): void {
    const { theme, power, clothes } = PlotConfHelp.getPlotMatchRuleConf(this._data!.id)!;
    App.ViewMgr.open(ViewConf.PlotRecommendTipsView, [this._data, theme, power, clothes]);
  }
}

export const isBusiness = ({ target: [kind] }: PlotSectionConf) =>
  kind === ePlotTarget.GOLD || kind === ePlotTarget.HEART_COINS;
