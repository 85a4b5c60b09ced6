import { eFirstCharge } from '#config/chargeTypes';
import { SystemInfo } from '#config/SystemInfo';
import { ProtoMap } from '#proto/ProtoMap';
import { award, tell } from '../belongings.ts';
import { feature, on } from '../feature.ts';
import type { Player } from '../Player.ts';
import { built } from '../systems.ts';
import { table } from '../tables.ts';

declare module '../feature.ts' {
  interface PlayerState {
    firstCharge: { state: eFirstCharge };
  }
}

built.add(SystemInfo.FIRST_CHARGE);

/** There is one set of gifts today. */
const CONF = 1;

/** An outfit for whoever buys something for the first time. */
export default feature({
  name: 'firstCharge',
  create: () => ({ state: eFirstCharge.NOT_YET }),
  enter: tellState,

  requests: [
    on(ProtoMap.actorCFirstRechargeAward, player => {
      const first = player.state('firstCharge');
      if (first.state === eFirstCharge.NOT_YET) return tell(player, '第一次充值以后才能领');
      if (first.state === eFirstCharge.CLAIMED) return;
      first.state = eFirstCharge.CLAIMED;
      // First, since the window closes once the clothes have been seen.
      tellState(player);
      award(player, table('FirstChargeConf')[CONF]!.awards);
    }),
  ],
});

function tellState(player: Player): void {
  player.push(ProtoMap.actorSFirstRecharge, { state: player.state('firstCharge').state, confId: CONF });
}

/** She has bought something. */
export function earnFirstCharge(player: Player): void {
  const first = player.state('firstCharge');
  if (first.state !== eFirstCharge.NOT_YET) return;
  first.state = eFirstCharge.EARNED;
  tellState(player);
}
