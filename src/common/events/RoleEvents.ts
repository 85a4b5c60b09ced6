import { BaseModel, type EventName } from '#core/ctrl/BaseModel';
import type { SActorInfo, SUpdateLastDayPT } from '#proto/gen/actor';

/**
 * What `RoleModel` tells. Features can't see each other's models: they listen to `App.getModel('RoleModel')` with the
 * names from here. Each attribute has an event of its own, `RoleAttrConst.getAttrEvent`.
 */
export class RoleEvents extends BaseModel {
  /** Once for all attributes that come at entry. */
  static readonly ROLE_ATTR_CHANGE = 'role_attr_change';
  /** With the systems that have opened or closed, an `OpenedSystem` each. */
  static readonly UPDATE_SYS_OPEN_STATE: EventName<[OpenedSystem[]]> = 'update_sys_open_state';
  static readonly UPDATA_LASTDAY_PT: EventName<[SUpdateLastDayPT]> = 'UPDATA_LASTDAY_PT';
  /** With another player's card. */
  static readonly UPDATA_ACTOR_INFO: EventName<[SActorInfo]> = 'UPDATA_ACTOR_INFO';
  /** With the signature under which a head picture may be uploaded. */
  static readonly SEVER_HEAD_SIGN: EventName<[string]> = 'sever_head_sign';
  static readonly UPDATE_HEAD_FRAME_LIST = 'update_head_frame_list';
}

export interface OpenedSystem {
  sysId: number;
  sysName: string | undefined;
  opened: boolean;
}
