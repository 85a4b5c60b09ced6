import { BaseModel, type EventName } from '#core/ctrl/BaseModel';
import type { RanksBefore } from '#game/module/arena/ArenaModel';
import type * as proto from '#proto/gen/arena';

/** What `ArenaModel` tells. */
export class ArenaEvents extends BaseModel {
  static readonly ARENA_INFO_CHANGE: EventName<[proto.SInfo]> = 'ARENA_INFO_CHANGE';
  /** There are other opponents. */
  static readonly ARENA_UPDATE_ENEMY_CHANGE: EventName<[readonly proto.Actor[]]> = 'ARENA_UPDATE_ENEMY_CHANGE';
  static readonly ARENA_UPDATE_SURPLUSCHALLENGE_CHANGE: EventName<[proto.SUpdateSurplusChallenge]> =
    'ARENA_UPDATE_SURPLUSCHALLENGE_CHANGE';
  static readonly ARENA_RANKLIST_CHANGE: EventName<[proto.SRankList]> = 'ARENA_RANKLIST_CHANGE';
  /** The player's arena coins have changed, or the highest dan that she has had. */
  static readonly ARENA_SHOPINFO_CHANGE: EventName<[proto.SShopInfo]> = 'ARENA_SHOPINFO_CHANGE';
  static readonly ARENA_UPDATASUIT_CHANGE: EventName<[proto.SUpdateSuit]> = 'ARENA_UPDATASUIT_CHANGE';
  /** Somebody has been challenged: with the result, both ranks before it, and the opponent. */
  static readonly ARENA_CHALLENGE_CHANGE: EventName<
    [[result: proto.SChallenge, ranksBefore: RanksBefore, opponent: proto.Actor]]
  > = 'ARENA_CHALLENGE_CHANGE';
  static readonly ARENA_CHALLENGELOG_CHANGE: EventName<[proto.SChallengeLog]> = 'ARENA_CHALLENGELOG_CHANGE';
  static readonly ARENA_UPDATAREFRESHCOUNT_CHANGE: EventName<[proto.SUpdateRefreshCount]> =
    'ARENA_UPDATAREFRESHCOUNT_CHANGE';
  static readonly ARENA_AWARDCOUNT_CHANGE: EventName<[proto.SUpdateAwardCount]> = 'ARENA_AWARDCOUNT_CHANGE';
  static readonly ARENA_BUYCOUNT_CHANGE: EventName<[proto.SUpdateBuyCount]> = 'ARENA_BUYCOUNT_CHANGE';
  static readonly ARENA_UPDATASEASON_CHANGE: EventName<[proto.SUpdateSeason]> = 'ARENA_UPDATASEASON_CHANGE';
}
