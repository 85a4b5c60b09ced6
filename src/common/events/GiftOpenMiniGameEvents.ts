import { BaseModel } from '#core/ctrl/BaseModel';

/** What `GiftOpenMiniGameModel` tells. */
export class GiftOpenMiniGameEvents extends BaseModel {
  static readonly ENTER_GAME = 'ENTER_GAME';
  static readonly UPDATE_GAME_INFO = 'UPDATE_GAME_INFO';
}
