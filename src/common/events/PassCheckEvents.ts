import { BaseModel, type EventName } from '#core/ctrl/BaseModel';
import type { Quest, SInfo, SUpdateCoin } from '#proto/gen/pass';

/** What `PassCheckModel` tells. */
export class PassCheckEvents extends BaseModel {
  static readonly PASS_INFO_CHANGE: EventName<[SInfo]> = 'PASS_INFO_CHANGE';
  static readonly PASS_UPDATA_QUEST_CHANGE: EventName<[Quest]> = 'PASS_UPDATA_QUEST_CHANGE';
  static readonly PASS_UPDATA_COIN_CHANGE: EventName<[SUpdateCoin]> = 'PASS_UPDATA_COIN_CHANGE';
}
