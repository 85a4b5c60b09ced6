import { eItemType } from '#config/itemTypes';
import { ProtoMap } from '#proto/ProtoMap';
import { keepers } from '../belongings.ts';
import { feature } from '../feature.ts';
import type { Player } from '../Player.ts';

declare module '../feature.ts' {
  interface PlayerState {
    speedUp: { seconds: number };
  }
}

/** The time by which the player can finish things early. Features take it with `pay`. */
export default feature({
  name: 'speedUp',
  create: start => ({ seconds: start === 'new' ? 600 : 9000 }),
  enter: tellTime,
});

keepers.set(eItemType.ACCELERATE_TIME, {
  count: player => player.state('speedUp').seconds,
  change(player, _id, by) {
    player.state('speedUp').seconds += by;
    tellTime(player);
  },
});

function tellTime(player: Player): void {
  player.push(ProtoMap.commTimeaccelerate, { time: player.state('speedUp').seconds });
}
