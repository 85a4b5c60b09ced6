import { ScheduleEvents } from '#common/events/ScheduleEvents';
import { eRunActionType } from '#common/widgets/BaseItemRender';
import { ScheduleConfHelp, secondsLeft, THEMES } from '#config/helpers/ScheduleConfHelp';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import { eBonus } from '#config/rules/privilegeCards';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { formatLang, StringUtils } from '#core/texts/StringUtils';
import { delayFrame } from '#core/time/wrappers';
import { ColorUtil } from '#core/utils/ColorUtil';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Parts } from '#engine';
import { ruleOfTrips, showDrink } from '../themes.ts';
import type { ScheduleLevelItem } from './ScheduleLevelItem.ts';

/** So long the clocks take for what a trip has brought. */
const TURNING = 1000;

export interface ScheduleTripPlanPanel extends Parts<'ScheduleTripPlanPanelSkin'> {}

/** Three tracks, each for a trip, below the clocks that show what trips have taught her. */
export class ScheduleTripPlanPanel extends BaseUxView {
  private isTurning = false;

  constructor() {
    super();
    this.skinName = 'ScheduleTripPlanPanelSkin';
    this.ruleBtn.ruleId = ruleOfTrips();
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnAdd, showDrink);
  }

  override open(): void {
    super.open();
    this.begin();
  }

  protected override addModelEvents(): void {
    const trips = App.getModel('ScheduleModel');
    const {
      SCHEDULE_INFO_CHANGE,
      SCHEDULE_TASK_UPDATA_CHANGE,
      SCHEDULE_ADDTASK_CHANGE,
      SCHEDULE_TASKACC_CHANGE,
      SCHEDULE_CANCELTASK_CHANGE,
    } = ScheduleEvents;
    for (const event of [
      SCHEDULE_INFO_CHANGE,
      SCHEDULE_TASK_UPDATA_CHANGE,
      SCHEDULE_ADDTASK_CHANGE,
      SCHEDULE_TASKACC_CHANGE,
      SCHEDULE_CANCELTASK_CHANGE,
    ])
      trips.addEventListen(event, this.refresh, this);
    trips.addEventListen(ScheduleEvents.SCHEDULE_FINISH_CHANGE, this.finished, this);
  }

  override close(): void {
    super.close();
    App.TimerMgr.removeAll(this);
  }

  @delayFrame(1)
  private begin(): void {
    this.isTurning = false;
    this.list.updateSource(App.getModel('ScheduleModel').getTaskList(), eRunActionType.EnterEff1);
    this.showLevels();
    this.showCounts();
  }

  @delayFrame(1)
  private refresh(): void {
    this.list.updateSource(App.getModel('ScheduleModel').getTaskList(), eRunActionType.Null);
    if (!this.isTurning) this.showLevels();
    this.showCounts();
  }

  /** What follows within that second doesn't cut the clocks short. */
  private finished(): void {
    this.showLevels();
    this.isTurning = true;
    App.TimerMgr.remove(this.rest, this);
    App.TimerMgr.doTimer(TURNING, 1, this.rest, this);
    this.refresh();
  }

  private rest(): void {
    this.isTurning = false;
  }

  private showLevels(): void {
    UxUtils.setList(this.levels, THEMES);
  }

  private showCounts(): void {
    const left = App.getModel('ScheduleModel').getScheduleData()?.remainCnt ?? 0;
    const most = (ScheduleConfHelp.getScheduleMiscConf()?.taskNumMax ?? 0) + WeifareConfHelp.getMonthCardBuff(eBonus.TRIPS); // biome-ignore format: one sum
    const markup = formatLang(App._T.find('ScheduleTips15'), ColorUtil.getConditionColor1(left > 0), left, most);
    this.labCount.textFlow = StringUtils.parseHtmlText(markup);
    App.TimerMgr.remove(this.markRunning, this);
    App.TimerMgr.doTimer(1000, 0, this.markRunning, this);
    this.markRunning();
  }

  /** The clocks for which she is under way go. */
  private markRunning(): void {
    const underWay = App.getModel('ScheduleModel')
      .getTaskList()
      .filter(trip => trip.endTime && secondsLeft(trip) > 0)
      .map(({ id }) => ScheduleConfHelp.getScheduleTaskConf(id!)?.type);
    THEMES.forEach((theme, i) => {
      const clock = this.levels.getRow<ScheduleLevelItem>(i);
      if (clock) clock.isRunning = underWay.includes(theme);
    });
    if (!underWay.length) App.TimerMgr.remove(this.markRunning, this);
  }
}
