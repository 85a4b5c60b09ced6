import { ScheduleConfHelp } from '#config/helpers/ScheduleConfHelp';
import { App } from '#core/App';
import { BaseController } from '#core/ctrl/BaseController';
import type {
  SAddTask,
  SCancelTask,
  SFinishTask,
  SInfo,
  STaskAcc,
  STaskUpdate,
  SUnlockInfo,
} from '#proto/gen/schedule';
import { ProtoMap } from '#proto/ProtoMap';
import { risesOf, ScheduleModel } from './ScheduleModel.ts';
import { TripNews } from './TripNews.ts';

declare module '#core/App' {
  interface Ctrls {
    ScheduleCtrl: ScheduleCtrl;
  }
}

/** Sends the player on trips, and tells what they have brought. */
export class ScheduleCtrl extends BaseController<ScheduleModel> {
  private readonly news = new TripNews(this);

  constructor() {
    super();
    new ScheduleModel(this);
    this.addS2CPushEvent(ProtoMap.scheduleInfo, this.SScheduleInfo, this);
    this.addS2CPushEvent(ProtoMap.scheduleTaskUpdate, this.SScheduleTaskUpdate, this);
    this.addS2CPushEvent(ProtoMap.scheduleUnlockInfo, this.SScheduleUnlockInfo, this);
  }

  // ---- requests

  /** Into a slot, 0 to 2. */
  CScheduleAddTask(id: number, uniqueId: number, time: number): void {
    this.sendRequest(ProtoMap.scheduleAddTask, { id, uniqueId, time }, this.SScheduleAddTask, this);
  }

  CScheduleTaskAcc(uniqueId: number): void {
    this.sendRequest(ProtoMap.scheduleTaskAcc, { uniqueId }, this.SScheduleTaskAcc, this);
  }

  /** When the line breaks, what has changed meanwhile is told before the answer: that is measured by how things are now. */
  CScheduleFinishTask(uniqueId: number): void {
    const now = this.getModel().getScheduleData();
    this.sendRequest(ProtoMap.scheduleFinishTask, { uniqueId }, this.SScheduleFinishTask, this, now);
  }

  CScheduleCancelTask(uniqueId: number): void {
    this.sendRequest(ProtoMap.scheduleCancelTask, { uniqueId }, this.SScheduleCancelTask, this);
  }

  /** More trips for diamonds. */
  CExchangeTaskTimes(): void {
    this.sendRequest(ProtoMap.scheduleExchangeTaskTimes, {});
  }

  /** What the event brings that she has just met. */
  CEventAward(): void {
    this.sendRequest(ProtoMap.scheduleEventAward, {});
  }

  // ---- answers

  private SScheduleInfo(state: SInfo): void {
    this.tellRises(state);
    this.getModel().onScheduleInfoChange(state);
  }

  private SScheduleTaskUpdate({ task }: STaskUpdate): void {
    if (task) this.getModel().onScheduleTaskUpdateChange(task);
  }

  private SScheduleAddTask(reply: SAddTask): void {
    this.getModel().onScheduleAddTaskChange(reply);
  }

  private SScheduleCancelTask({ info }: SCancelTask): void {
    if (info) this.getModel().onScheduleCancelTaskChange(info);
  }

  private SScheduleTaskAcc({ task }: STaskAcc): void {
    if (task) this.getModel().onScheduleTaskAccChange(task);
  }

  private SScheduleFinishTask({ info, eventId }: SFinishTask, old: SInfo | undefined): void {
    if (!info) return;
    const isHome = ({ uniqueId }: { uniqueId: number }) => !info.taskList.some(trip => trip.uniqueId === uniqueId);
    const trip = old?.taskList.findLast(isHome);
    const rises = risesOf(old, info);
    this.getModel().onScheduleFinishTaskChange(info);
    if (trip) this.news.add('ScheduleFinishTipsView', trip);
    if (eventId) this.news.add('ScheduleLuckTipsView', eventId, !old?.eventIds.includes(eventId));
    for (const rise of rises) this.news.add('ScheduleUpgradeTipsView', ...rise);
  }

  private SScheduleUnlockInfo(push: SUnlockInfo): void {
    const model = this.getModel();
    const wasClosed = (tripId: number) => {
      return model.getCntLists()?.some(({ taskId, cntList }) => taskId === tripId && cntList.length);
    };
    const opened = push.cntLists
      .filter(({ taskId, cntList }) => !cntList.length && wasClosed(taskId))
      .flatMap(({ taskId }) => ScheduleConfHelp.getScheduleTaskConf(taskId) ?? []);
    // The answer about the trip that has opened them comes after them.
    if (opened.length) App.Session.whenOver(() => this.news.add('ScheduleNewTipsView', opened));
    model.onScheduleUnlockInfoChange(push);
  }

  /** The answer about a finished trip tells them by itself, after that. */
  private tellRises(state: SInfo): void {
    if (App.Session.isWaitingFor(ProtoMap.scheduleFinishTask)) return;
    for (const rise of risesOf(this.getModel().getScheduleData(), state))
      this.news.add('ScheduleUpgradeTipsView', ...rise);
  }
}
