import type { SSysPreview } from '#proto/gen/actor';
import { ProtoMap } from '#proto/ProtoMap';
import { feature } from '../feature.ts';
import type { Player } from '../Player.ts';
import { openSystems, previews } from '../systems.ts';

declare module '../feature.ts' {
  interface PlayerState {
    /** The announced systems, as the player was last told. */
    systems: SSysPreview[];
  }
}

/** Systems are announced until they open, and the player sees each opening. */
export default feature({
  name: 'systems',
  order: -5,
  create: () => [],
  enter: tellSystems,
  /** Who is away is told when she comes: each opening is told once. */
  newDay(player) {
    if (player.isOnline) tellSystems(player);
  },
});

/** To be called when the player has come further: something may have opened. */
export function tellSystems(player: Player): void {
  const announced = previews(player);
  const isOpen = ({ sysId }: SSysPreview) => !announced.some(preview => preview.sysId === sysId);
  const opened = player.state('systems').filter(isOpen);
  player.file.state.systems = announced;
  const [low, high] = openSystems(player);
  player.push(ProtoMap.actorUpdateProp, {
    values: [
      { type: LOW_MASK, value: low },
      { type: HIGH_MASK, value: high },
    ],
  });
  player.push(ProtoMap.actorSysPreviewList, { list: [...opened, ...announced] });
  for (const { sysId } of opened) player.push(ProtoMap.actorDelSysPreview, { sysId });
}

/** The player's attributes that hold the open systems. */
const LOW_MASK = 9;
const HIGH_MASK = 10;
