/*
 * Shows a level row for each entry of THEMES. open leads to begin, which fills the list with the
 * entrance action; the trip events lead to refresh, which fills it again without one.
 */
import { ScheduleEvents } from '#common/events/ScheduleEvents';
import { eRunActionType } from '#common/widgets/BaseItemRender';
import { THEMES } from '#config/helpers/ScheduleConfHelp';
import { App } from '#core/App';
import { delayFrame } from '#core/time/wrappers';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Parts } from '#engine';
import { ruleOfTrips } from '../themes.ts';

export interface ScheduleLevelPanel extends Parts<'ScheduleLevelPanelSkin'> {}

/** What her trips have taught her in each theme, and what comes next. */
export class ScheduleLevelPanel extends BaseUxView {
  constructor() {
    super();
    this.skinName = 'ScheduleLevelPanelSkin';
    this.ruleBtn.ruleId = ruleOfTrips();
  }

  override open(): void {
    super.open();
    this.begin();
  }

  protected override addModelEvents(): void {
    const trips = App.getModel('ScheduleModel');
    for (const event of [
      ScheduleEvents.SCHEDULE_INFO_CHANGE,
      ScheduleEvents.SCHEDULE_TASK_UPDATA_CHANGE,
      ScheduleEvents.SCHEDULE_FINISH_CHANGE,
      ScheduleEvents.SCHEDULE_CANCELTASK_CHANGE,
    ])
      trips.addEventListen(event, this.refresh, this);
  }

  /**
   * Put off by a frame, so open returns before the list is given its rows.
   */
  @delayFrame(1)
  private begin(): void {
    this.list.updateSource(THEMES, eRunActionType.EnterEff1);
  }

  /**
   * The source is the same each time: the levels are not in it, since the rows look them up when
   * they are filled.
   */
  private refresh(): void {
    this.list.updateSource(THEMES, eRunActionType.Null);
  }
}
