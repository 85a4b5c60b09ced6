import { BaseModel } from '#core/ctrl/BaseModel';

/** What `ArenaModel` tells. */
export class ArenaEvents extends BaseModel {
  /** The player's arena coins have changed. */
  static readonly ARENA_SHOPINFO_CHANGE = 'ARENA_SHOPINFO_CHANGE';
}
