import { QuestEvents } from '#common/events/QuestEvents';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { QuestConfHelp } from '#config/helpers/QuestConfHelp';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import type { SFinish, SInfo, SQuest } from '#proto/gen/quest';

declare module '#core/App' {
  interface Models {
    QuestModel: QuestModel;
  }
}

export enum Taskline {
  MAIN = 1,
  DAILY = 2,
  BEGINNER = 3,
}

/** How far the player has come: with her personal goals, the tasks of the day and those of her first week. */
export class QuestModel extends QuestEvents {
  /** The first news of this login has come. */
  bInitData = false;
  /** What is being told speaks of tasks alone: the personal goals are as they were. */
  isOfTasks = false;

  private readonly mainQuestMap = new Map<number, SQuest>();
  private readonly dailyQuestMap = new Map<number, SQuest>();
  private readonly beginnerQuestMap = new Map<number, SQuest>();
  /** The personal goal that she is at; 0 once all are done. */
  private minMainId: number | undefined;
  /** Goals whose toast waits. */
  private newGetQuestArr: SQuest[] | undefined;
  /** Goals that need no toast any more. */
  private readonly oldGetQuestArr: number[] = [];

  /** What comes next are all goals that she has: one that she doesn't know to be finished is not among them. */
  private tellsAll = false;

  // ---- what the server tells

  expectAll(): void {
    this.tellsAll = true;
  }

  onQuestInfo({ questList }: SInfo): void {
    this.bInitData = true;
    if (this.tellsAll) this.mainQuestMap.clear();
    this.tellsAll = false;
    const isFirst = !this.newGetQuestArr;
    this.newGetQuestArr ??= [];
    for (const quest of questList) {
      const line = QuestConfHelp.getQuestConf(quest.id)?.taskline;
      if (line === Taskline.DAILY) this.dailyQuestMap.set(quest.id, quest);
      if (line === Taskline.BEGINNER) this.beginnerQuestMap.set(quest.id, quest);
      if (line !== Taskline.MAIN) continue;
      this.mainQuestMap.set(quest.id, quest);
      if (!isFirst) this.setNewGetQuest(quest);
      else if (isReached(quest)) this.oldGetQuestArr.push(quest.id);
    }
    this.updateMinId();
    this.isOfTasks = questList.length > 0 && !questList.some(({ id }) => this.mainQuestMap.has(id));
    this.dispatch(QuestEvents.ON_MAIN_QUEST_DATA_CHANGED);
    this.isOfTasks = false;
  }

  /** Goals alone leave: tasks are told of again the next day. */
  onQuestFinish({ id }: SFinish): void {
    const quest = this.mainQuestMap.get(id);
    if (!quest) return;
    this.mainQuestMap.delete(id);
    this.updateMinId();
    this.dispatch(QuestEvents.ON_MAIN_QUEST_DATA_CHANGED, quest);
  }

  private updateMinId(): void {
    this.minMainId = this.mainQuestMap.size ? Math.min(...this.mainQuestMap.keys()) : 0;
  }

  // ---- what others ask

  /** A personal goal: the one that she is at, unless another is asked for. */
  getQuestData(id?: number): SQuest | undefined {
    return this.mainQuestMap.get(id || (this.minMainId ?? 0));
  }

  getDailyQuestData(id: number): SQuest | undefined {
    return this.dailyQuestMap.get(id);
  }

  getBeginnerQuestData(id: number): SQuest | undefined {
    return this.beginnerQuestMap.get(id);
  }

  /** A personal goal has been reached, claimed or not. */
  checkQuestCompleted(id: number): boolean {
    const current = this.getQuestData();
    if (!current && GameWinManager.getIsOpen(SystemInfo.GRMB, false)) return true;
    const currentId = this.minMainId ?? 0;
    return id < currentId || (id === currentId && current !== undefined && isReached(current));
  }

  // ---- goals that have been reached while she plays

  getNewGetQuestArr(): readonly SQuest[] {
    return this.newGetQuestArr ?? [];
  }

  /** The first one has been shown. */
  setShiftNewGetQuestArr(): void {
    const shown = this.newGetQuestArr?.shift();
    if (shown) this.oldGetQuestArr.push(shown.id);
    else console.log('set setShiftNewGetQuestArr error');
  }

  private setNewGetQuest(quest: SQuest): void {
    const waits = this.getNewGetQuestArr().some(({ id }) => id === quest.id);
    if (!isReached(quest) || waits || this.oldGetQuestArr.includes(quest.id)) return;
    this.newGetQuestArr!.push(quest);
    const isContest = ['StoryBattleSceneView', 'ArenaBattleSceneView'].some(key => App.ViewMgr.isShow(key));
    if (!isContest) App.getCtrl('QuestCtrl').updateNewGetQuestTips();
  }
}

function isReached({ id, progressList: [progress] }: SQuest): boolean {
  const count = QuestConfHelp.getQuestConf(id)?.targets[0]?.[2];
  return progress !== undefined && count !== undefined && progress.value >= count;
}
