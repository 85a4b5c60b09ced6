import { eUnlock } from '#config/rows/mainUI';
import type { TaskConfig } from '#config/rows/quest';
import { SystemInfo } from '#config/SystemInfo';
import { ProtoMap } from '#proto/ProtoMap';
import { award } from '../belongings.ts';
import { feature, on } from '../feature.ts';
import type { Player } from '../Player.ts';
import { doneSince, isReached, questsOf, tellQuests } from '../quests.ts';
import { built, conditions } from '../systems.ts';
import { tellSystems } from './systems.ts';

declare module '../feature.ts' {
  interface PlayerState {
    goals: GoalsState;
  }
}

export interface GoalsState {
  /** The goal that she is at; one beyond the last once all are finished. */
  current: number;
  /** How far she was with it when she was last told. */
  value: number;
  /** Finished before their turn. Older files don't have it: there the first garment is the seventh goal, not the eighth. */
  ahead?: number[];
}

const GOALS = 1;
/** What she has ever done counts, also before its goal came. */
const EVER = {};

built.add(SystemInfo.GRMB);

/** The personal goals, one after the other. */
export default feature({
  name: 'goals',
  create: start => ({ current: start === 'new' ? 1 : 18, value: 0, ahead: [] }),

  enter(player) {
    const goal = goalOf(player);
    if (goal) tellGoal(player, goal);
    else player.push(ProtoMap.questInfo, { questList: [] });
  },

  heardOf(player, kind) {
    const goal = goalOf(player);
    if (goal?.targets[0]?.[0] !== kind) return;
    if (doneSince(player, goal, EVER) !== stateOf(player).value) tellGoal(player, goal);
  },

  requests: [
    on(ProtoMap.questFinish, (player, { id }) => {
      const goal = goalOf(player);
      if (goal?.id !== id || !isReached(player, goal, EVER)) return;
      const state = stateOf(player);
      do state.current++;
      while (state.ahead?.includes(state.current));
      // Before the other leaves: without any goal she would have reached them all.
      const next = goalOf(player);
      if (next) tellGoal(player, next);
      player.push(ProtoMap.questSFinish, { id });
      tellSystems(player);
      award(player, goal.award);
    }),
  ],
});

/** Reached, claimed or not. */
export function hasReachedGoal(player: Player, id: number): boolean {
  const goal = goalOf(player);
  return hasFinishedGoal(player, id) || (goal?.id === id && isReached(player, goal, EVER));
}
export const hasFinishedGoal = (player: Player, id: number) => stateOf(player).current > id;

conditions.set(eUnlock.GOAL, (player, [goal]) => hasFinishedGoal(player, goal!));

const goalOf = (player: Player) => questsOf(GOALS).find(({ id }) => id === stateOf(player).current);

function stateOf(player: Player): GoalsState {
  const state = player.state('goals');
  if (state.ahead) return state;
  // Whoever had sewn was at the story, which comes first now.
  const hasSewn = state.current === 8;
  return Object.assign(state, hasSewn ? { current: 7, ahead: [8] } : { ahead: [] });
}

function tellGoal(player: Player, goal: TaskConfig): void {
  stateOf(player).value = doneSince(player, goal, EVER);
  tellQuests(player, [goal], EVER);
}
