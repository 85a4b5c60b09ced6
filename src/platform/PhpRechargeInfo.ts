import { Http } from '#core/net/Http';
import { neighbours } from './neighbours.ts';

/** A payment order. Its fields go to the back end in this order. */
export class PhpRechargeInfo {
  readonly roleLevel = 0;
  readonly openid = AppVars.app_openid;
  readonly payIndex: number;
  readonly roleId = neighbours.player.id;
  readonly roleName = neighbours.player.name;
  readonly serverId = AppVars.srvid;
  readonly serverName = AppVars.srvname;
  readonly vip = neighbours.player.vip;

  constructor(chargeId: number) {
    this.payIndex = chargeId;
  }

  toString(): string {
    return Http.Obj2Str(this);
  }
}
