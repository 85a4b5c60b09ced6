/*
 * Fills a page with the quests of one type, sorted into four groups when the page is opened.
 * Opening it again before a close reuses the same array, so a claimed book stays where it was;
 * close drops the array and the next open sorts anew. When the season is over, the list is empty
 * and the break note shows instead.
 */
import { PassCheckConfHelp } from '#config/helpers/PassCheckConfHelp';
import type { PassQuestConf } from '#config/rows/passCheck';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import type { Parts } from '#engine';

export interface PassCheckTasksPanel extends Parts<'PassCheckTasksDailyPanelSkin'> {}

/** A pile of exercise books. It keeps its order as long as she looks at it. */
export abstract class PassCheckTasksPanel extends BaseUxComponent {
  private dataList: PassQuestConf[] | null = null;

  constructor(private readonly type: PassQuestConf['type']) {
    super();
  }

  open(): void {
    const isOver = PassCheckConfHelp.isSeasonOver();
    this.grpBreak.visible = isOver;
    if (this.dataList) UxUtils.setList(this.list, isOver ? [] : this.dataList);
    else {
      this.dataList = sorted(this.type);
      UxUtils.delaySetList(this.list, isOver ? [] : this.dataList);
    }
    this.scroller.stop();
  }

  override close(): void {
    super.close();
    this.scroller.stop();
    this.dataList = null;
    this.list.scrollY = 0;
  }
}

export class PassCheckTasksDailyPanel extends PassCheckTasksPanel {
  constructor() {
    super(1);
    this.skinName = 'PassCheckTasksDailyPanelSkin';
  }
}

export class PassCheckTasksWeeklyPanel extends PassCheckTasksPanel {
  constructor() {
    super(2);
    this.skinName = 'PassCheckTasksWeeklyPanelSkin';
  }
}

/** First what belongs to the whole course, then what can be claimed, last what is done. */
function sorted(type: PassQuestConf['type']): PassQuestConf[] {
  const groups: PassQuestConf[][] = [[], [], [], []];
  // With no pass info the daily list comes out empty, while the weekly one still shows its quests
  // as not begun.
  const quests = App.getModel('PassCheckModel').getPassInfo()?.questList ?? [];
  for (const row of PassCheckConfHelp.getPassQuestList(type)) {
    const quest = quests.find(({ id }) => id === row.id);
    // The server doesn't give all of today's.
    if (!quest && type === 1) continue;
    // Past the last stage there is no config, which marks the quest as done: 3 of 3 claimed asks
    // for stage 4 and gets undefined.
    const next = PassCheckConfHelp.getPassQuestStageConf(row.id, (quest?.awardedStage ?? 0) + 1);
    const isReady = next !== undefined && quest !== undefined && quest.process >= next.targetCount;
    groups[row.isExtra ? 0 : isReady ? 1 : next ? 2 : 3]!.push(row);
  }
  return groups.flat();
}
