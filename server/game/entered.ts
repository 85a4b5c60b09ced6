import { ProtoMap } from '#proto/ProtoMap';
import { feature } from '../feature.ts';
import { pushPlans } from './closet.ts';

declare module '../feature.ts' {
  interface PlayerState {
    entered: null;
  }
}

/**
 * Ends the pushes at entry: the client opens its home screen when the outfits are there. Those of a new day end with the
 * word that it has begun.
 */
export default feature({
  name: 'entered',
  order: 1000,
  create: () => null,
  enter: pushPlans,
  newDay: player => player.push(ProtoMap.actorNewDay, {}),
});
