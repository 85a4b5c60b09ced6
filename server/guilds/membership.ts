import { eGuildRank } from '#config/guildRanks';
import { ProtoMap } from '#proto/ProtoMap';
import { tell } from '../belongings.ts';
import type { Game } from '../Game.ts';
import { forgetTalk } from '../game/chat.ts';
import { sendMail } from '../game/mail.ts';
import { tellNow } from '../others.ts';
import type { Player } from '../Player.ts';
import { clockText, seconds } from '../time.ts';
import {
  allGuilds,
  type Guild,
  guildOf,
  isFull,
  isPlayer,
  ledBy,
  memberOf,
  playersOf,
  settings,
  strike,
} from './guilds.ts';
import {
  present,
  tellAll,
  tellApplicant,
  tellApplication,
  tellApplications,
  tellGone,
  tellGuild,
  tellLines,
  tellMember,
  tellReadTime,
} from './tell.ts';

/** Says how long she has to wait, or lets her. */
export function mustWait(player: Player, since: number, wait: number, what: string): boolean {
  const left = since + wait - seconds();
  if (left > 0) tell(player, `${clockText(left)}后才可${what}`);
  return left > 0;
}

// ---- coming

/** Asks to be let in; where nobody has to approve, she is. */
export function apply(player: Player, guild: Guild | undefined): void {
  const { game, actorId } = player;
  if (!guild || guildOf(game, actorId) || guild.applicants.includes(actorId)) return;
  if (mustWait(player, player.state('guild').quitAt, settings().joinCD, '再次加入联盟')) return;
  if (isFull(guild)) return tell(player, '联盟成员已满');
  if (!guild.isClosed) return join(game, guild, actorId);
  guild.applicants.push(actorId);
  tellApplicant(game, guild, actorId);
  tellApplication(player, guild);
}

/** Takes an application back, or turns it down. */
export function withdraw(game: Game, guild: Guild | undefined, actorId: number): void {
  if (!guild?.applicants.includes(actorId)) return;
  guild.applicants = guild.applicants.filter(id => id !== actorId);
  tellApplicant(game, guild, actorId, true);
  tellApplication(game.player(actorId), guild, true);
}

/** Somebody is a member from now on. What she asked of others is over. */
export function join(game: Game, guild: Guild, actorId: number): void {
  const player = game.anyone(actorId)!;
  for (const other of allGuilds(game)) {
    if (!other.applicants.includes(actorId)) continue;
    other.applicants = other.applicants.filter(id => id !== actorId);
    tellApplicant(game, other, actorId, true);
  }
  guild.members.push({ id: actorId, pos: eGuildRank.Member, week: 0, total: 0 });
  const state = player.state('guild');
  state.joinedAt = seconds();
  // What was said before she came is nothing that she has to read.
  state.readAt = guild.lines.at(-1)?.at ?? 0;
  enterGuild(player, guild);
  tellMember(game, guild, actorId);
  tellAll(game, guild);
}

/** Tells her all of the guild that she belongs to now. */
export function enterGuild(player: Player, guild: Guild): void {
  tellGuild(player);
  tellApplications(player);
  tellReadTime(player);
  if (player.isOnline) tellLines(player.game, guild, [player]);
}

/** A leader answers one applicant, or all of them. */
export function decide(player: Player, isAgree: boolean, actorId?: number): void {
  const { game } = player;
  const guild = ledBy(player);
  if (!guild) return;
  if (guild.dismissAt) return tell(player, '解散公示期内无法审批');
  for (const id of [...guild.applicants]) {
    if (actorId !== undefined && id !== actorId) continue;
    if (!isAgree || guildOf(game, id)) withdraw(game, guild, id);
    else if (isFull(guild)) return tell(player, '联盟成员已满');
    else join(game, guild, id);
  }
}

// ---- ranks

/** The president makes others her deputies, or gives her place away. */
export function appoint(player: Player, actorId: number, pos: number): void {
  const { game } = player;
  const guild = ledBy(player, eGuildRank.President);
  const own = guild && memberOf(guild, player.actorId)!;
  const other = guild && memberOf(guild, actorId);
  if (!other || other === own || !(pos in eGuildRank)) return;
  if (pos === eGuildRank.President && !isPlayer(actorId)) return tell(player, '她说会长要开会，她只想缝扣子');
  const deputies = guild.members.filter(member => member.pos === eGuildRank.Vice && member !== other).length;
  const most = settings().posCntLimit[0] ?? 0;
  if (pos === eGuildRank.Vice && deputies >= most) return tell(player, `副会长最多只可设置${most}位`);
  other.pos = pos;
  if (pos === eGuildRank.President) own!.pos = eGuildRank.Member;
  for (const { id } of [own!, other]) tellMember(game, guild, id);
  tellAll(game, guild);
  const player2 = game.player(actorId);
  if (player2 && pos > eGuildRank.Member) tellGuild(player2);
}

// ---- going

export function removeMember(player: Player, actorId: number): void {
  const guild = ledBy(player);
  if (!guild || memberOf(guild, actorId)?.pos !== eGuildRank.Member) return;
  const removed = player.game.anyone(actorId)!;
  // Before she is told that she has no guild: whoever has the guild's chat open says the same.
  if (removed.isOnline) tell(removed, '已被踢出联盟');
  else if (isPlayer(actorId)) {
    sendMail(removed, {
      title: '联盟少了一把椅子',
      text: `会长重排了座位，这次没有你的。\n杯子洗好了，随时来拿。\n——${guild.name}`,
    });
  }
  leave(player.game, guild, actorId);
}

export function quit(player: Player): void {
  const guild = guildOf(player.game, player.actorId);
  if (!guild || memberOf(guild, player.actorId)!.pos === eGuildRank.President) return;
  if (mustWait(player, player.state('guild').joinedAt, settings().quitCD, '退出联盟')) return;
  leave(player.game, guild, player.actorId);
}

function leave(game: Game, guild: Guild, actorId: number): void {
  guild.members = guild.members.filter(({ id }) => id !== actorId);
  tellGone(game, guild, actorId);
  tellAll(game, guild);
  goHome(game, guild, actorId);
}

/** She has no guild any more. */
function goHome(game: Game, { members }: Guild, actorId: number): void {
  const player = game.anyone(actorId)!;
  const state = player.state('guild');
  state.quitAt = seconds();
  tellGuild(player);
  tellNow(player, ProtoMap.guildSActorGuildInfo, { quitTime: state.quitAt });
  for (const { id } of members) {
    forgetTalk(player, id);
    forgetTalk(game.anyone(id)!, actorId);
  }
}

// ---- the end

/** Begins a dismissal, which can be taken back for some time, or takes it back. */
export function dismiss(player: Player): void {
  const guild = ledBy(player, eGuildRank.President);
  if (!guild) return;
  if (!guild.dismissAt && mustWait(player, guild.createdAt, settings().destroyCD, '解散联盟')) return;
  guild.dismissAt = guild.dismissAt ? 0 : seconds();
  tellAll(player.game, guild);
}

export function dissolve(game: Game, guild: Guild): void {
  const online = present(game, guild);
  for (const id of [...guild.applicants]) withdraw(game, guild, id);
  strike(game, guild);
  for (const { id } of playersOf(guild)) {
    sendMail(game.anyone(id)!, {
      title: '联盟散了',
      text: `最后走的人关了灯，灯绳还留着。\n想再亮一盏，叫上大家。\n——${guild.name}`,
    });
  }
  for (const { id } of guild.members) goHome(game, guild, id);
  for (const player of online) tell(player, `联盟${guild.name}已解散`);
}

/** Ends the guilds whose time has come. */
export function endDismissed(game: Game): void {
  const ended = allGuilds(game).filter(({ dismissAt }) => dismissAt && dismissAt + settings().destroyTime <= seconds());
  for (const guild of ended) dissolve(game, guild);
}
