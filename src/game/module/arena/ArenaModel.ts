import { ArenaEvents } from '#common/events/ArenaEvents';
import { ArenaConfHelp } from '#config/helpers/ArenaConfHelp';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import type { ClosetConf } from '#config/rows/closet';
import { App } from '#core/App';
import type * as proto from '#proto/gen/arena';
import type { PropValue } from '#proto/gen/comm';

declare module '#core/App' {
  interface Models {
    ArenaModel: ArenaModel;
  }
}

/** How the player and her opponent stood before they met. */
export interface RanksBefore {
  self: proto.RankInfo;
  enemy: proto.RankInfo;
}

/** The ladder as the server has last told of it. */
export class ArenaModel extends ArenaEvents {
  private arenaInfo?: proto.SInfo;
  private enemyList: readonly proto.Actor[] = [];
  private readonly rankInfo = new Map<number, proto.SRankList>();
  private challengeCount = 0;
  private arenaCoin = 0;
  private oldArenaCoin = 0;
  private maxWeekDan = 0;
  private challengeLog: readonly proto.ChallengeLog[] = [];

  getArenaInfo(): proto.SInfo | undefined {
    return this.arenaInfo;
  }

  getEnemyList(): readonly proto.Actor[] {
    return this.enemyList;
  }

  getRankInfo(type: number): proto.SRankList | undefined {
    return this.rankInfo.get(type);
  }

  /** The challenges that are left. */
  getChallengeCount(): number {
    return this.challengeCount;
  }

  getchallengeLog(): readonly proto.ChallengeLog[] {
    return this.challengeLog;
  }

  /** The player's coins of this season, or those of past ones. */
  getArenaCoin(isOld: boolean | number = false): number {
    return isOld ? this.oldArenaCoin : this.arenaCoin;
  }

  getAllArenaCoin(): number {
    return this.arenaCoin + this.oldArenaCoin;
  }

  /** The highest dan that she has had: it opens offers of the shop. */
  getMaxWeekDan(): number {
    return this.maxWeekDan;
  }

  // ---- her two outfits, 0 and 1

  /** What she goes in; the clothes of the first evening where nothing is saved. */
  getArenaSuit(suitIdx: number): ClosetConf[] {
    const saved = this.getClothesList(suitIdx).map(({ id }) => id);
    const ids = saved.length ? saved : ClosetConfHelp.getClosetMiscConf().defaultSuit;
    return ids.map(id => ClosetConfHelp.getClosetConf(id));
  }

  getClothesList(suitIdx: number): proto.Clothes[] {
    return this.savedSuit(suitIdx)?.clothesList ?? [];
  }

  getCardSlotsList(suitIdx: number): proto.CardSlot[] {
    return this.savedSuit(suitIdx)?.cardSlots ?? [];
  }

  private savedSuit(suitIdx: number): proto.Suit | undefined {
    return this.arenaInfo?.suitList.find(({ index }) => index === suitIdx + 1);
  }

  /**
   * What a saved outfit is worth for a theme, as the server has valued its pieces and cards. `propValues` are the
   * attributes of whoever wears it; without them it is the player.
   */
  getClothesTypeAttr(
    clothesList: readonly proto.Clothes[],
    cardSlots: readonly proto.CardSlot[],
    theme: number,
    propValues?: readonly PropValue[],
  ): number {
    const type = theme + 3;
    const own = propValues
      ? propValues.filter(one => one.type === type).reduce((sum, { value }) => sum + value, 0)
      : Number(App.getModel('RoleModel').attrValue(type) ?? 0);
    const valued = [...clothesList, ...cardSlots.flatMap(slot => [slot, ...slot.skillProps])];
    return valued.reduce((sum, one) => sum + Math.floor(ArenaConfHelp.getThemeAttrs(one.propValues)[type] ?? 0), own);
  }

  // ---- what the server tells

  onArenaInfoChange(info: proto.SInfo): void {
    this.arenaInfo = info;
    this.enemyList = info.enemy;
    this.challengeCount = info.base?.surplusChallenge ?? 0;
    this.dispatch(ArenaModel.ARENA_INFO_CHANGE, info);
  }

  onArenaSUpdateEnemyChange(list: readonly proto.Actor[]): void {
    this.enemyList = list;
    this.dispatch(ArenaModel.ARENA_UPDATE_ENEMY_CHANGE, list);
  }

  onArenaSUpdateSurplusChallengeChange(push: proto.SUpdateSurplusChallenge): void {
    this.challengeCount = push.surplusChallenge;
    this.dispatch(ArenaModel.ARENA_UPDATE_SURPLUSCHALLENGE_CHANGE, push);
  }

  onArenaRankListChange(list: proto.SRankList): void {
    this.rankInfo.set(list.type, list);
    this.dispatch(ArenaModel.ARENA_RANKLIST_CHANGE, list);
  }

  onArenaShopInfoChange(info: proto.SShopInfo): void {
    const { arenaCoin, oldArenaCoin, maxWeekDan } = info;
    Object.assign(this, { arenaCoin, oldArenaCoin, maxWeekDan });
    this.dispatch(ArenaModel.ARENA_SHOPINFO_CHANGE, info);
  }

  onUpdateSuitChange(reply: proto.SUpdateSuit): void {
    const list = this.arenaInfo?.suitList;
    const place = list?.findIndex(({ index }) => index === reply.suit?.index) ?? -1;
    if (list && reply.suit) list.splice(place < 0 ? list.length : place, 1, reply.suit);
    this.dispatch(ArenaModel.ARENA_UPDATASUIT_CHANGE, reply);
  }

  onArenaChallengeChange(reply: proto.SChallenge, ranksBefore: RanksBefore, opponent: proto.Actor): void {
    if (this.arenaInfo) this.arenaInfo.rank = reply.rank;
    this.note({ totalChallengeCount: reply.totalChallengeCount });
    this.dispatch(ArenaModel.ARENA_CHALLENGE_CHANGE, [reply, ranksBefore, opponent]);
  }

  onArenaChallengeLogChange(reply: proto.SChallengeLog): void {
    this.challengeLog = reply.log;
    this.dispatch(ArenaModel.ARENA_CHALLENGELOG_CHANGE, reply);
  }

  onUpdateRefreshCount(push: proto.SUpdateRefreshCount): void {
    this.note({ refreshCount: push.refreshCount });
    this.dispatch(ArenaModel.ARENA_UPDATAREFRESHCOUNT_CHANGE, push);
  }

  onUpdateAwardCount(push: proto.SUpdateAwardCount): void {
    this.note({ awardCount: push.awardCount });
    this.dispatch(ArenaModel.ARENA_AWARDCOUNT_CHANGE, push);
  }

  onUpdateBuyCount(push: proto.SUpdateBuyCount): void {
    this.note({ buyCount: push.buyCount });
    this.dispatch(ArenaModel.ARENA_BUYCOUNT_CHANGE, push);
  }

  onUpdateSeason(push: proto.SUpdateSeason): void {
    const { isEnd, weekEnding, seasonId } = push;
    this.note({ isEnd, weekEnding, seasonId });
    this.dispatch(ArenaModel.ARENA_UPDATASEASON_CHANGE, push);
  }

  private note(change: Partial<proto.BaseInfo>): void {
    if (this.arenaInfo?.base) Object.assign(this.arenaInfo.base, change);
  }
}
