import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import { QuestConfHelp } from '#config/helpers/QuestConfHelp';
import { isOpen } from '#config/openSystems';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { anchorInMiddle } from '#core/utils/middle';
import { type Button, Tween } from '#engine';
import type { PlotView } from './PlotView.ts';

/** So often, in milliseconds, it looks whether she can see the way on. */
const LOOK = 200;

/** What stands at the end of a chapter's way: the goal that opens the next one. */
export class ChapterGate {
  private readonly plot = App.getModel('PlotModel');

  constructor(private readonly view: PlotView) {}

  /** The chapter has been played through, and she hasn't gone on yet. */
  get isAtEnd(): boolean {
    const { chapterId } = this.view;
    return chapterId === this.plot.getChapterId() && this.plot.position.chapterId > chapterId;
  }

  /** Nothing is in the way to the next chapter any more. */
  get isOpen(): boolean {
    const { goal } = this;
    if (!goal) return true;
    const current = App.getModel('QuestModel').getQuestData();
    return current ? current.id > goal : isOpen(SystemInfo.GRMB);
  }

  get refusal(): string {
    return `解锁下一章需完成个人目标${this.goal}`;
  }

  private get goal(): number {
    const taskId = PlotConfHelp.getPlotChapterConf(this.view.chapterId + 1)?.taskId;
    return (taskId && QuestConfHelp.getQuestConf(taskId)?.id) || 0;
  }

  show(): void {
    const { view, plot, isAtEnd, goal } = this;
    const { chapterId } = view;
    const hasNext = plot.position.chapterId > chapterId;
    view.eUpperBtn.visible = chapterId > 1;
    view.eNextBtn.visible = hasNext;
    view.eNextBtn.alpha = this.isOpen ? 1 : 0.55;
    view.eContinuedBtn.visible = plot.getIsAllFinish() && PlotConfHelp.getMaxPlotSectionConf().chapterId <= chapterId;
    const current = App.getModel('QuestModel').getQuestData();
    view.grpTips.visible = goal > 0 && current !== undefined;
    App.DisplayUtils.setVisibleAndLayout(view.grpGate, view.grpTips.visible || view.eContinuedBtn.visible);
    view.labTips1.text = this.refusal;
    view.labPro.text = `目前完成：个人目标${(current?.id ?? 1) - 1}`;
    view.btnCK.visible = !this.isOpen && isOpen(SystemInfo.GRMB);
    view.btnOn.visible = this.isOpen && isAtEnd;
    view.imgYDC.visible = this.isOpen && !isAtEnd;
    if (view.btnOn.visible && current) this.shine(view.grpTips.visible ? view.btnOn : view.eNextBtn);
  }

  /** The way on is pointed out once. Where no goal has barred it, that is the arrow beside the chapter's name. */
  private shine(button: Button): void {
    const { view } = this;
    // Behind a contest's stage, or what she is given for it, nobody would see it.
    if (!view.isUppermost) return App.TimerMgr.doTimer(LOOK, 1, view.showGate, view);
    if (App.getModel('SettingModel').setPlotNextAnim(this.plot.position.chapterId)) return;
    anchorInMiddle(button);
    const steps = Tween.get(button, { override: true });
    for (let i = 0; i < 3; i++) steps.to({ scaleX: 1.12, scaleY: 1.12 }, 200).to({ scaleX: 1, scaleY: 1 }, 300);
  }
}
