import { BaseModel } from '#core/ctrl/BaseModel';

/** What `PassCheckModel` tells. */
export class PassCheckEvents extends BaseModel {
  static readonly PASS_INFO_CHANGE = 'PASS_INFO_CHANGE';
  static readonly PASS_UPDATA_QUEST_CHANGE = 'PASS_UPDATA_QUEST_CHANGE';
  static readonly PASS_UPDATA_COIN_CHANGE = 'PASS_UPDATA_COIN_CHANGE';
}
