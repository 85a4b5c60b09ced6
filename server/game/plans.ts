import { feature } from '../feature.ts';
import { pushPlans } from './closet.ts';

declare module '../feature.ts' {
  interface PlayerState {
    entered: null;
  }
}

/** Ends the pushes at entry: the client opens its home screen when the outfits are there. */
export default feature({ name: 'entered', order: 1000, create: () => null, enter: pushPlans });
