/*
 * Runs the city's half of the main screen: the scene's view beneath, and a menu whose list holds
 * the entries configured for the city. Opening goes through the base class first, which shows the
 * menu at rest and fills the list on the way, and then opens the scene's view, which is kept until
 * removal. The tip about the next chapter has its own path: quest and plot news recompute it
 * without touching the list.
 */
import { PlotEvents } from '#common/events/PlotEvents';
import { QuestEvents } from '#common/events/QuestEvents';
import { ViewConf } from '#common/ViewConf';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import { QuestConfHelp } from '#config/helpers/QuestConfHelp';
import { UIOperationConfHelp } from '#config/helpers/UIOperationConfHelp';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import type { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, List, Parts } from '#engine';
import { ScenePanel } from './ScenePanel.ts';

export interface CityPanel extends Parts<'CityPanelSkin'> {}

/** The city: its streets, and the ways to what happens there. */
export class CityPanel extends ScenePanel {
  gameScene: (BaseUxView & { outScene(): void }) | null = null;

  constructor() {
    super();
    this.skinName = 'CityPanelSkin';
    this.touchEnabled = false;
  }

  protected override get menu(): Group {
    return this.grpMenu;
  }
  protected override get lists(): readonly List[] {
    return [this.eVidList];
  }

  override open(): void {
    super.open();
    // Kept because leaving goes through the view's own outScene(), not through the view manager.
    this.gameScene = App.ViewMgr.open(ViewConf.GameSceneView);
  }

  protected override addModelEvents(): void {
    super.addModelEvents();
    App.getModel('QuestModel').addEventListen(QuestEvents.ON_MAIN_QUEST_DATA_CHANGED, this.updataPlotTips, this);
    const plot = App.getModel('PlotModel');
    plot.addEventListen(PlotEvents.PLOT_NEXT_CHANGE, this.updataPlotTips, this);
    plot.addEventListen(PlotEvents.PLOT_INFO_CHANGE, this.updataPlotTips, this, true);
  }

  override updataList(): void {
    // The first group of the configuration is skipped here, and a missing second one counts as an
    // empty list.
    const [, entries = []] = UIOperationConfHelp.getMainuiConfs();
    UxUtils.setList(this.eVidList, entries);
    // Without entries the ground goes too, so that no empty bar is left standing.
    this.imgMenu.visible = entries.length > 0;
  }

  /** Which personal goal opens the next chapter, once the player has come to the end of this one. */
  updataPlotTips(): void {
    const plot = App.getModel('PlotModel');
    const chapter = plot.getSectionData();
    // Without chapter data the tip stays as it was, which at first is hidden, as the skin has it.
    if (!chapter) return;
    const opener = PlotConfHelp.getPlotChapterConf(chapter.id + 1)?.taskId;
    // A section id without a row falls back to the last section there is, so section is set in the
    // check below.
    const section = PlotConfHelp.getPlotSectionConf(plot.getSectionId()) ?? PlotConfHelp.getMaxPlotSectionConf();
    const goal = App.getModel('QuestModel').getQuestData();
    const task = opener ? QuestConfHelp.getQuestConf(opener) : undefined;
    // With chapter 3 current, a section in chapter 4 and task 40 as the opener, the tip shows
    // while the goal is 38 or 40, and hides from 41 on.
    this.grpTips.visible = Boolean(task && goal && section.chapterId > chapter.id && goal.id <= task.id);
    if (task) this.labTips.text = `完成个人目标${task.id}解锁下一章`;
  }

  protected override onRemoved(): void {
    super.onRemoved();
    // Still null if the panel is removed without having been opened.
    this.gameScene?.outScene();
  }
}
