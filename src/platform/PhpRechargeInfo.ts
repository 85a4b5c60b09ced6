import { Http } from '#core/net/Http';
import { player } from './player.ts';

/** A payment order. Its fields go to the back end in this order. */
export class PhpRechargeInfo {
  readonly roleLevel = 0;
  readonly openid = AppVars.app_openid;
  // With a value from the beginning: else it would come last.
  readonly payIndex: number = 0;
  readonly roleId = player().id;
  readonly roleName = player().name;
  readonly serverId = AppVars.srvid;
  readonly serverName = AppVars.srvname;
  readonly vip = player().vip;

  constructor(chargeId: number) {
    this.payIndex = chargeId;
  }

  toString(): string {
    return Http.Obj2Str(this);
  }
}
