import { SystemInfo } from '#config/SystemInfo';
import { ProtoMap } from '#proto/ProtoMap';
import { award } from '../belongings.ts';
import { feature, on, type Start } from '../feature.ts';
import type { Player } from '../Player.ts';
import { type Begun, begin, isReached, questsOf, tellAllQuests, updateQuests } from '../quests.ts';
import { built, isOpen } from '../systems.ts';
import { table } from '../tables.ts';
import { DAY, dayOf, seconds } from '../time.ts';

declare module '../feature.ts' {
  interface PlayerState {
    beginnerTask: BeginnerTaskState;
  }
}

export interface BeginnerTaskState {
  /** When her first week of tasks began; 0 before it. */
  openTime: number;
  begun: Begun;
  claimed: number[];
  points: number;
  chests: number[];
}

const NEWCOMERS = 3;
const tasks = () => questsOf(NEWCOMERS);
/** She is here: that alone is the first task, and today's coming has been counted before the week begins. */
const HERE = { 2001: 1 };

built.add(SystemInfo.BEGINNER_TASK);

/** A week of tasks for who is new: some more can be done each day, and their points open chests. */
export default feature({
  name: 'beginnerTask',
  // After the goals.
  order: 1,
  /** After some weeks one chest is still to be had. */
  create: (start: Start): BeginnerTaskState => {
    const none = { openTime: 0, begun: {}, claimed: [], points: 0, chests: [] };
    if (start === 'new') return none;
    return {
      ...none,
      openTime: seconds() - 30 * DAY,
      claimed: [2001, 2002, 2003, 2004, 2005],
      points: 40,
      chests: [1],
    };
  },

  enter(player) {
    beginWhenOpen(player);
    tellAllQuests(player, tasks(), player.state('beginnerTask').begun);
    tell(player);
  },

  /** The week begins as soon as the player has come far enough. */
  beat(player) {
    if (!beginWhenOpen(player)) return;
    tellAllQuests(player, tasks(), player.state('beginnerTask').begun);
    tell(player);
  },

  newDay: tell,

  age(state, passed) {
    if (state.openTime) state.openTime -= passed;
  },

  heardOf(player, kind) {
    const state = player.state('beginnerTask');
    if (state.openTime) updateQuests(player, kind, tasks(), state);
  },

  requests: [
    on(ProtoMap.questFinish, (player, { id }) => {
      const state = player.state('beginnerTask');
      const task = tasks().find(one => one.id === id);
      if (!task || state.claimed.includes(id) || !isRunning(state) || !isReached(player, task, state.begun)) return;
      if (table('BeginnerQuestGroupConf')[id]!.day > dayOf() - dayOf(state.openTime) + 1) return;
      state.claimed.push(id);
      state.points += task.activityExp ?? 0;
      tell(player);
      player.push(ProtoMap.questSFinish, { id });
      award(player, task.award);
    }),

    /** Also when the week is over: who has earned a chest may still open it. */
    on(ProtoMap.questBeginnerQuestStageAward, (player, { stage }) => {
      const state = player.state('beginnerTask');
      const row = table('BeginnerQuestStageConf')[stage];
      if (!row || !waits(state, row)) return;
      state.chests.push(stage);
      tell(player);
      award(player, row.award);
    }),
  ],
});

function beginWhenOpen(player: Player): boolean {
  const state = player.state('beginnerTask');
  if (state.openTime || !isOpen(player, SystemInfo.BEGINNER_TASK)) return false;
  Object.assign(state, { openTime: seconds(), begun: begin(player, tasks(), HERE) });
  return true;
}

const isRunning = ({ openTime }: BeginnerTaskState) =>
  openTime > 0 && seconds() < openTime + table('BeginnerQuestCommConf').duration;

const waits = ({ points, chests }: BeginnerTaskState, row: { stage: number; activityExp: number }) =>
  points >= row.activityExp && !chests.includes(row.stage);

function tell(player: Player): void {
  const state = player.state('beginnerTask');
  const { openTime, claimed: finishQidList, points: activityExp, chests: awardedStages } = state;
  const isOpening = isRunning(state) || Object.values(table('BeginnerQuestStageConf')).some(row => waits(state, row));
  player.push(ProtoMap.questBeginnerQuestInfo, { isOpening, openTime, finishQidList, activityExp, awardedStages });
}
