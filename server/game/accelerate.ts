import { ProtoMap } from '#proto/ProtoMap';
import { feature } from '../feature.ts';

declare module '../feature.ts' {
  interface PlayerState {
    accelerate: null;
  }
}

/** Nobody can speed up her shops' income yet: the day's count stays at none. */
export default feature({
  name: 'accelerate',
  create: () => null,
  enter: player => player.push(ProtoMap.commAccelerateInfo, { usedCount: 0 }),
});
