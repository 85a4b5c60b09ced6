import { eItemType } from '#config/itemTypes';
import { keepers, tell } from '../belongings.ts';
import type { Player } from '../Player.ts';
import { seconds } from '../time.ts';

/** Something that is being built or made. */
interface Work {
  stateFinishTime: number;
}

/** The client shows whole seconds, and may be one ahead. */
const AHEAD = 1;

export function isOver({ stateFinishTime }: Work): boolean {
  return stateFinishTime <= seconds() + AHEAD;
}

/** Ends the work now, for the time that was left. The client has said so already if she had enough by its clock. */
export function hurry(player: Player, work: Work): boolean {
  const time = keepers.get(eItemType.ACCELERATE_TIME)!;
  const left = Math.max(0, work.stateFinishTime - seconds());
  const owned = time.count(player, 0);
  if (owned + AHEAD < left) {
    tell(player, '加速时间不足');
    return false;
  }
  time.change(player, 0, -Math.min(left, owned), true);
  work.stateFinishTime = Math.min(work.stateFinishTime, seconds());
  return true;
}
