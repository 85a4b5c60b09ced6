import { BaseModel } from '#core/ctrl/BaseModel';

/** What `ArenaModel` tells. */
export class ArenaEvents extends BaseModel {
  static readonly ARENA_INFO_CHANGE = 'ARENA_INFO_CHANGE';
  /** There are other opponents. */
  static readonly ARENA_UPDATE_ENEMY_CHANGE = 'ARENA_UPDATE_ENEMY_CHANGE';
  static readonly ARENA_UPDATE_SURPLUSCHALLENGE_CHANGE = 'ARENA_UPDATE_SURPLUSCHALLENGE_CHANGE';
  static readonly ARENA_RANKLIST_CHANGE = 'ARENA_RANKLIST_CHANGE';
  /** The player's arena coins have changed, or the highest dan that she has had. */
  static readonly ARENA_SHOPINFO_CHANGE = 'ARENA_SHOPINFO_CHANGE';
  static readonly ARENA_UPDATASUIT_CHANGE = 'ARENA_UPDATASUIT_CHANGE';
  /** Somebody has been challenged: with the result, both ranks before it, and the opponent. */
  static readonly ARENA_CHALLENGE_CHANGE = 'ARENA_CHALLENGE_CHANGE';
  static readonly ARENA_CHALLENGELOG_CHANGE = 'ARENA_CHALLENGELOG_CHANGE';
  static readonly ARENA_UPDATAREFRESHCOUNT_CHANGE = 'ARENA_UPDATAREFRESHCOUNT_CHANGE';
  static readonly ARENA_AWARDCOUNT_CHANGE = 'ARENA_AWARDCOUNT_CHANGE';
  static readonly ARENA_BUYCOUNT_CHANGE = 'ARENA_BUYCOUNT_CHANGE';
  static readonly ARENA_UPDATASEASON_CHANGE = 'ARENA_UPDATASEASON_CHANGE';
}
