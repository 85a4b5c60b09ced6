import { ProtoMap } from '#proto/ProtoMap';
import { feature } from '../feature.ts';

declare module '../feature.ts' {
  interface PlayerState {
    privileges: PrivilegesState;
  }
}

export interface PrivilegesState {
  weekCardDays: number;
  monthCardDays: number;
}

/** The two privilege cards. */
export default feature({
  name: 'privileges',
  create: () => ({ weekCardDays: 0, monthCardDays: 0 }),
  enter: player => player.push(ProtoMap.actorPrivilegeCard, player.state('privileges')),
});
