import { QuestEvents } from '#common/events/QuestEvents';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { ViewConf, type ViewConfEntry } from '#common/ViewConf';
import type { SlotItem } from '#common/widgets/slots/SlotItem';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import { QuestConfHelp } from '#config/helpers/QuestConfHelp';
import type { TaskConfig } from '#config/rows/quest';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { ShaderUtil } from '#core/effects/ShaderUtil';
import { screenRect } from '#core/stage/screen';
import { UxUtils } from '#core/stage/UxUtils';
import { formatLang } from '#core/texts/StringUtils';
import { anchorInMiddle } from '#core/utils/middle';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type DisplayObject, Ease, Ev, type Group, Image, type ItemTap, type Parts, Tween } from '#engine';
import type { MainUIView } from '../mainUI/MainUIView.ts';

/** A goal of this kind names a section of the story. */
const STORY = 22;
const GREEN = '0x1eae2b';
/** The main screen's button for it. */
const BUTTON = { x: 40, above: 185 };
const COMES = { late: 100, ms: 150 };
const LEAVES = 200;
const FLIES = 800;
const STAMP = 160;

export interface QuestView extends Parts<'QuestViewSkin'> {}

/** The journal, open at the player's present goal. */
export class QuestView extends BaseUxView {
  private questConf: TaskConfig | null = null;
  private value = 0;
  private isLeaving = false;
  private flying: Image | null = null;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'QuestViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.labTitle.text = App._T.find('TITLE26');
    anchorInMiddle(this.imgStamp);
    this.addTouchEvent(this.btnGo, this.go);
    this.addTouchEvent(this.btnReceive, this.receive);
    this.addEvent(Ev.ITEM_TAP, this.listAwards, ({ row }: ItemTap) => (row as SlotItem).popupItemTips());
  }

  /** `inPlace`: it doesn't come from the main screen's button. */
  override open(inPlace = false): void {
    super.open();
    this.show();
    if (inPlace) return;
    const { grpCard } = this;
    const [home, start] = [this.home, this.button];
    Object.assign(grpCard, { ...start, scaleX: 0, scaleY: 0 });
    Tween.get(grpCard, { override: true })
      .wait(COMES.late)
      .to({ ...home, scaleX: 1, scaleY: 1 }, COMES.ms);
  }

  protected override addModelEvents(): void {
    App.getModel('QuestModel').addEventListen(QuestEvents.ON_MAIN_QUEST_DATA_CHANGED, this.refresh, this);
  }

  // ---- the page

  private refresh(finished?: { id: number }): void {
    const goal = App.getModel('QuestModel').getQuestData();
    if (!goal) {
      if (finished && QuestConfHelp.getIsCompleteAll(finished.id)) this.closeSelf();
      return;
    }
    this.show();
    // What the shops earn moves a task of the day every few seconds.
    if (!App.getModel('QuestModel').isOfTasks) this.flyPage();
  }

  private show(): void {
    const goal = App.getModel('QuestModel').getQuestData();
    if (!goal) return;
    const row = QuestConfHelp.getQuestConf(goal.id);
    if (!row) return this.closeSelf();
    const wasReached = this.questConf?.id === row.id && this.isReached;
    this.questConf = row;
    this.value = goal.progressList[0]?.value ?? 0;
    this.labNumber.text = `个人目标${goal.id}`;
    this.labName.text = row.questTitle;
    this.labDes.textFlow = describe(row);
    this.imgPhoto.source = `assets/ui/places/goals/${photoOf(row)}.png`;
    this.showProgress();
    UxUtils.setList(this.listAwards, row.award);
    this.showButtons(row);
    this.imgStamp.visible = this.isReached;
    if (this.isReached && !wasReached) this.stamp();
  }

  private get isReached(): boolean {
    return this.value >= this.count;
  }
  private get count(): number {
    return this.questConf?.targets[0]?.[2] ?? 1;
  }

  private showProgress(): void {
    const { value, count } = this;
    this.eProgress.maximum = count;
    this.eProgress.value = Math.min(value, count);
    this.labProgress.textFlow = App.TextFlowMaker.generateTextFlow(`完成度:|C=${GREEN}&T=${value}|/${count}`);
  }

  private showButtons({ view }: TaskConfig): void {
    const { isReached, grpReceive, btnReceive } = this;
    this.btnGo.visible = Boolean(view?.[0]) && !isReached;
    grpReceive.visible = !this.btnGo.visible;
    btnReceive.touchEnabled = isReached;
    ShaderUtil.setGray(btnReceive, !isReached);
    this.imgShine.visible = isReached;
    RedPointUtils.showRedPoint2(grpReceive, isReached);
  }

  private stamp(): void {
    Tween.get(Object.assign(this.imgStamp, { scaleX: 2, scaleY: 2, alpha: 0 }), { override: true })
      .wait(COMES.late + COMES.ms)
      .to({ scaleX: 1, scaleY: 1, alpha: 1 }, STAMP, Ease.quadIn);
  }

  /** With news of the goals a page leaves the rings, one at a time: when one has been claimed, that goal's page. */
  private flyPage(): void {
    const { grpPage, grpCard } = this;
    if (!grpPage.stage || this.flying?.parent) return;
    const texture = App.RenderTextureManager.pop().draw(grpPage);
    const page = Object.assign(new Image(texture), { x: grpPage.x, y: grpPage.y, touchEnabled: false });
    this.flying = grpCard.addChild(page);
    page.once(Ev.REMOVED, () => {
      Tween.removeTweens(page);
      page.source = null;
      App.RenderTextureManager.push(texture);
    });
    const { width, height } = screenRect();
    const far = { x: page.x + width, y: page.y - height, rotation: 6, scaleX: 0.6, scaleY: 0.6 };
    Tween.get<DisplayObject>(page)
      .to(far, FLIES, Ease.cubicIn)
      .call(() => page.removeFromParent());
  }

  // ---- what the player does

  private go(): void {
    App.SoundMgr.playUIClick();
    const { view: [key = '', params] = [], sysId } = this.questConf!;
    const { ViewMgr } = App;
    const args = (params as unknown[] | undefined) ?? null;
    if (ViewMgr.isShow(key)) return this.closeSelf();
    if (sysId) GameWinManager.setWinID(sysId, args, null, new CallFunc(this.closeAtOnce, this));
    else {
      this.closeAtOnce();
      if (key === ViewConf.DressUpView.key) ViewMgr.getView<MainUIView>('MainUIView')?.gotoDress();
      else ViewMgr.open((ViewConf as Record<string, ViewConfEntry>)[key], args);
    }
  }

  private receive(): void {
    if (!this.isReached) return;
    App.SoundMgr.playUIGetAward();
    App.getCtrl('QuestCtrl').CQuestFinish(this.questConf!.id);
  }

  // ---- coming and going

  private get home(): { x: number; y: number } {
    this.validateNow();
    return { x: this.grpCard.x, y: this.grpCard.y };
  }

  private get button(): { x: number; y: number } {
    const { x, y, height } = screenRect();
    return this.stageToLocal(x + BUTTON.x, y + height - BUTTON.above);
  }

  /** Back into the main screen's button. */
  override closeSelf(): void {
    if (this.isLeaving) return;
    this.isLeaving = true;
    Tween.get(this.grpCard, { override: true })
      .to({ ...this.button, scaleX: 0, scaleY: 0 }, LEAVES)
      .call(() => super.closeSelf());
  }

  private closeAtOnce(): void {
    super.closeSelf();
  }
}

/** What the goal asks for stands out. */
function describe({ des, targets }: TaskConfig) {
  const [kind, parameter, count, extra] = targets[0]!;
  const section = kind === STORY ? PlotConfHelp.getPlotSectionConf(parameter) : undefined;
  const values = [section ? `${section.chapterId}-${section.section}` : parameter, count, extra ?? ''];
  return App.TextFlowMaker.generateTextFlow(formatLang(des, ...values.map(value => `|C=${GREEN}&T=${value}|`)));
}

const PHOTOS: Record<string, string> = { NewBusinessUpgradeView: 'shop', PlotView: 'stage' };
const photoOf = ({ view }: TaskConfig) => PHOTOS[view?.[0] ?? ''] ?? 'home';
