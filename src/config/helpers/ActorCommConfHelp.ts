import { registerClasses } from '#core/classes';
import { table } from '../ConfigUtil.ts';
import type { ActorCommConf } from '../rows/role.ts';

export class ActorCommConfHelp {
  static getActorCommConf(): ActorCommConf {
    return table('ActorCommConf');
  }
}

registerClasses({ ActorCommConfHelp });
