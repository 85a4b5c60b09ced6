/*
 * Turns the state of guilds into messages for clients and changes none of it. Some functions tell
 * one player what concerns her, the others push a change to the members who are there, or to the
 * leaders among them. Everything is read at the moment of the call, so callers change the guild
 * first and tell afterwards. Guilds are described by propsOf and people by person, whichever
 * message they go into.
 */
import { eChat } from '#config/chatTypes';
import { eGuildRank } from '#config/guildRanks';
import { ProtoMap } from '#proto/ProtoMap';
import type { Game } from '../Game.ts';
import { lineMessage } from '../lines.ts';
import { appearance, lastSeen, tellNow } from '../others.ts';
import type { Player } from '../Player.ts';
import { seconds } from '../time.ts';
import { allGuilds, FREE, type Guild, giftRows, guildOf, type Member, memberOf } from './guilds.ts';

/** In lists of changes: the named ones are gone. */
const [CHANGED, REMOVED] = [0, 2];

/** The guild's properties by the numbers that clients know them by. */
function propsOf(game: Game, guild: Guild) {
  const president = guild.members.find(({ pos }) => pos === eGuildRank.President)?.id ?? 0;
  // A guild without activity isn't in the ranking: indexOf gives -1, and its place becomes 0.
  const place = ranking(game).indexOf(guild) + 1;
  const values = [
    guild.id,
    guild.name,
    guild.createdAt,
    guild.notice,
    guild.members.length,
    guild.activity,
    guild.funds,
    president,
    game.store.byId(president)?.name ?? '',
    guild.level,
    guild.head,
    Number(guild.isClosed),
    guild.dismissAt,
    place,
    guild.recruitsUntil,
    guild.failedDays,
  ];
  // The number is the position in the list plus one: guild.id is 1, failedDays 16. A value put in
  // between would shift all that follow.
  return values.map((value, i) => (typeof value === 'string' ? { id: i + 1, valueStr: value } : { id: i + 1, value }));
}

/** The most active first; a guild that has done nothing has no place. */
export function ranking(game: Game): Guild[] {
  // filter makes a new array, so sorting leaves the world's own list in its order. Activities of
  // 0, 5 and 9 give the guilds with 9 and 5.
  return allGuilds(game)
    .filter(({ activity }) => activity > 0)
    .sort((a, b) => b.activity - a.activity);
}

/**
 * Reads the stored file, so it works for people who are offline too. An offlineTime that is passed
 * wins over lastSeen, even if it is 0.
 */
function person(game: Game, actorId: number, { pos, week, total }: Omit<Member, 'id'>, offlineTime?: number) {
  const file = game.store.byId(actorId)!;
  return {
    ...appearance(file),
    actorName: file.name,
    offlineTime: offlineTime ?? lastSeen(game, file),
    pos,
    weekActive: week,
    totalActive: total,
    joinTime: file.state.guild?.joinedAt ?? 0,
  };
}

/**
 * For people without an entry among the members: those who apply, and those who have just gone.
 */
const STRANGER = { pos: eGuildRank.Member, week: 0, total: 0 };
const applicant = (game: Game, actorId: number) => person(game, actorId, STRANGER);

/** As others see it in their lists. */
export const guildMessage = (game: Game, guild: Guild) => ({ propValues: propsOf(game, guild) });

// ---- to one player

/** All that she knows of her guild, or that she has none. */
export function tellGuild(player: Player): void {
  // Welfare and applicants are sent after the guild itself, and not at all to somebody without
  // one.
  const { game, actorId } = player;
  const guild = guildOf(game, actorId);
  if (!guild) return tellNow(player, ProtoMap.guildMyGuild, {});
  const members = guild.members.map(member => person(game, member.id, member));
  tellNow(player, ProtoMap.guildMyGuild, { guild: { ...guildMessage(game, guild), members } });
  tellWelfare(player, guild);
  tellApplicants(player);
}

/** Only leaders hear of those who want to join. */
export function tellApplicants(player: Player): void {
  const guild = guildOf(player.game, player.actorId);
  if (!guild || memberOf(guild, player.actorId)!.pos === eGuildRank.Member) return;
  tellNow(player, ProtoMap.guildSGuildJoinList, { joinList: guild.applicants.map(id => applicant(player.game, id)) });
}

/** To which guilds she has applied. */
export function tellApplications(player: Player): void {
  const { game, actorId } = player;
  const asked = allGuilds(game).filter(({ applicants }) => applicants.includes(actorId));
  tellNow(player, ProtoMap.guildSMyJoinList, { joinList: asked.map(guild => guildMessage(game, guild)) });
}

/**
 * Takes undefined, since withdraw may be about somebody whom the game doesn't have at hand.
 */
export function tellApplication(player: Player | undefined, guild: Guild, isOver = false): void {
  if (!player) return;
  const joinList = [guildMessage(player.game, guild)];
  tellNow(player, ProtoMap.guildSUpdateMyJoinList, { type: isOver ? REMOVED : CHANGED, joinList });
}

export function tellDonations(player: Player): void {
  const { donated, hasDonatedFree } = player.state('guild');
  // Kinds that she hasn't given today are missing from the record and become 0: { 2: 3 } gives 0,
  // 3, 0.
  const [adCnt = 0, starCnt = 0, diamondCnt = 0] = [1, 2, 3].map(kind => donated[kind]);
  tellNow(player, ProtoMap.guildSDonate, { adCnt, starCnt, diamondCnt, freeStarDonated: hasDonatedFree });
}

export function tellCoins(player: Player): void {
  tellNow(player, ProtoMap.guildUpdateCoin, { coin: player.state('guild').coins });
}

export function tellReadTime(player: Player): void {
  tellNow(player, ProtoMap.guildSChatRead, { lastReadTime: player.state('guild').readAt });
}

export function tellWelfare(player: Player, guild: Guild): void {
  // The free gift can't be bought, so it is missing here; it still appears among the bought ones
  // below.
  const types = Object.values(giftRows()).filter(({ type }) => type !== FREE.type);
  const now = seconds();
  // Gifts past their end are only left out of the message, the guild keeps them. An endsAt of 0
  // never runs out.
  tellNow(player, ProtoMap.guildWelfare, {
    giftList: types.map(({ type }) => ({ type, buyCnt: guild.bought[type] ?? 0 })),
    boughtGiftList: guild.gifts
      .filter(({ endsAt }) => !endsAt || endsAt > now)
      .map(({ id, type, endsAt, collected }) => {
        return { id, type, expirationTime: endsAt, isGotten: collected.includes(player.actorId) };
      }),
  });
}

// ---- to all members who are there

export const present = (game: Game, guild: Guild): Player[] => guild.members.flatMap(({ id }) => game.player(id) ?? []);

/** Name, level, funds: whatever has changed. */
export function tellAll(game: Game, guild: Guild): void {
  game.pushTo(present(game, guild), ProtoMap.guildSGuildUpdate, { guild: guildMessage(game, guild) });
}

/**
 * She has to be in members already, or there is no entry to read.
 */
export function tellMember(game: Game, guild: Guild, actorId: number, offlineTime?: number): void {
  const members = [person(game, actorId, memberOf(guild, actorId)!, offlineTime)];
  game.pushTo(present(game, guild), ProtoMap.guildSMemberList, { type: CHANGED, members });
}

/**
 * Called once she is out of members: she doesn't get this push herself, and her rank and activity
 * are sent as a stranger's.
 */
export function tellGone(game: Game, guild: Guild, actorId: number): void {
  game.pushTo(present(game, guild), ProtoMap.guildSMemberList, { type: REMOVED, members: [applicant(game, actorId)] });
}

export function tellApplicant(game: Game, guild: Guild, actorId: number, isOver = false): void {
  // Each one present is a member, so memberOf finds her; plain members are passed over.
  const leaders = present(game, guild).filter(({ actorId: id }) => memberOf(guild, id)!.pos > eGuildRank.Member);
  const joinList = [applicant(game, actorId)];
  game.pushTo(leaders, ProtoMap.guildSUpdateGuildJoinList, { type: isOver ? REMOVED : CHANGED, joinList });
}

/**
 * Without the last two arguments everybody present gets the whole history. enterGuild names one
 * player, say a single line. An empty history sends nothing.
 */
export function tellLines(game: Game, guild: Guild, players = present(game, guild), lines = guild.lines): void {
  const msgList = lines.map(line => lineMessage(game, eChat.Guild, line));
  if (lines.length) game.pushTo(players, ProtoMap.chatSChat, { msgList });
}
