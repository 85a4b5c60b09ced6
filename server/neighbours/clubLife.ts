import type { Game } from '../Game.ts';
import { give, putIn } from '../guilds/funds.ts';
import { allGuilds, guildOf, isFull, memberOf, presidentOf, settings } from '../guilds/guilds.ts';
import { apply, decide } from '../guilds/membership.ts';
import { say } from '../guilds/talk.ts';
import { present } from '../guilds/tell.ts';
import type { Player } from '../Player.ts';
import { MINUTE, seconds } from '../time.ts';
import { WANDERERS } from './clubs.ts';
import { idOf, isNeighbour } from './people.ts';
import { CLUB_TALK } from './talk.ts';

const FIRST_TALK = 30;
const TALK = 90;
const GIFT = 3 * MINUTE;
const STARS = 2;

/** Somebody has come: those of her club look up from their sewing. */
export function wake({ game, actorId }: Player): void {
  const guild = guildOf(game, actorId);
  if (!guild || present(game, guild).length > 1) return;
  guild.talkAt = seconds() + FIRST_TALK;
  guild.giveAt = seconds() + GIFT;
}

/** What the neighbours do in her club while she plays. */
export function live({ game, actorId }: Player): void {
  const guild = guildOf(game, actorId);
  const neighbours = guild?.members.filter(({ id }) => isNeighbour(id)) ?? [];
  if (!guild || !neighbours.length) return;
  const now = seconds();
  if (now >= guild.talkAt) {
    guild.talkAt = now + TALK;
    const [name, text] = CLUB_TALK[guild.said++ % CLUB_TALK.length]!;
    if (memberOf(guild, idOf(name))) say(game, guild, idOf(name), text);
  }
  if (now >= guild.giveAt) {
    guild.giveAt = now + GIFT;
    give(game, guild, neighbours[guild.said % neighbours.length]!.id, STARS);
  }
}

/** Whoever belongs to a club gives something each day, also while nobody sees it: so clubs are kept up that have members. */
export function giveDaily(game: Game, days: number): void {
  const times = Math.min(days, settings().maintainDissDays);
  for (const guild of allGuilds(game)) {
    for (const { id } of guild.members) {
      for (let i = 0; i < times && isNeighbour(id); i++) putIn(guild, id, STARS);
    }
  }
}

// ---- presidents

/** The neighbours at whose clubs she waits to be let in. */
export function doorkeepers({ game, actorId }: Player): number[] {
  const asked = allGuilds(game).filter(guild => guild.applicants.includes(actorId) && !isFull(guild));
  return asked.map(guild => presidentOf(guild).id).filter(isNeighbour);
}

export const letIn = (president: Player, actorId: number) => decide(president, true, actorId);

// ---- a call for members

/** Who would come if her club called now. */
export function whoIsFree(game: Game): number | undefined {
  const hasAsked = (id: number) => allGuilds(game).some(({ applicants }) => applicants.includes(id));
  return WANDERERS.find(id => !guildOf(game, id) && !hasAsked(id));
}

/** Only a call that was paid for is heard. */
export function answerCall(neighbour: Player, { game, actorId }: Player): void {
  const guild = guildOf(game, actorId);
  if (guild && guild.recruitsUntil > seconds() && !guildOf(game, neighbour.actorId)) apply(neighbour, guild);
}
