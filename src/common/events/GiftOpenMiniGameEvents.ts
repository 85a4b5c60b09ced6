import { BaseModel, type EventName } from '#core/ctrl/BaseModel';

/** What `GiftOpenMiniGameModel` tells. */
export class GiftOpenMiniGameEvents extends BaseModel {
  static readonly UPDATE_GAME_INFO = 'update_game_info';
  /** A run has begun. */
  static readonly ENTER_GAME = 'enter_game';
  /** A box has been opened: with [its position, what it held]. */
  static readonly GET_AWARD: EventName<[[position: number, award: number]]> = 'get_award';
  /** The run is over and put away. */
  static readonly EXIT_RESET = 'exit_Reset';
}
