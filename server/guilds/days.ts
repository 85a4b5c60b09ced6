import { eGuildRank } from '#config/guildRanks';
import type { Game } from '../Game.ts';
import { lastHere, lastSeen } from '../others.ts';
import { DAY, dayOf, isNewWeek, seconds } from '../time.ts';
import { allGuilds, FREE, type Guild, isPlayer, levelRow, playersOf, presidentOf, settings } from './guilds.ts';
import { dissolve } from './membership.ts';

/** Five in the morning: the upkeep is due, gifts and counters begin anew. */
export function beginDays(game: Game, days: number): void {
  const { maintainDissDays } = settings();
  const first = dayOf() - days;
  for (const guild of [...allGuilds(game)]) {
    for (let i = 0; i < Math.min(days, maintainDissDays); i++) keepUp(game, guild, first + i);
    if (guild.failedDays >= maintainDissDays) {
      dissolve(game, guild);
      continue;
    }
    guild.bought = {};
    guild.gifts = guild.gifts.filter(({ endsAt }) => !endsAt || endsAt > seconds());
    guild.gifts.find(({ id }) => id === FREE.id)!.collected = [];
    if (isNewWeek(days)) for (const member of guild.members) member.week = 0;
    replaceAbsent(game, guild);
  }
}

/** For a day that has ended. Neighbours see to their clubs themselves. */
function keepUp(game: Game, guild: Guild, day: number): void {
  if (!isPlayer(presidentOf(guild).id)) return;
  const { maintainFund } = levelRow(guild);
  if (guild.funds >= maintainFund) {
    guild.funds -= maintainFund;
    guild.failedDays = 0;
  } else if (guild.failedDays < settings().maintainTipsDays || wasVisited(game, guild, day)) guild.failedDays++;
}

/** A guild doesn't end behind the backs of its members: while none of them comes, it waits with its warning. */
const wasVisited = (game: Game, guild: Guild, day: number) =>
  playersOf(guild).some(({ id }) => dayOf(lastHere(game.store.byId(id)!)) >= day);

/** A president who doesn't come any more passes her place on: to a deputy, else to who has done most. */
function replaceAbsent(game: Game, guild: Guild): void {
  const isAway = ({ id }: { id: number }) => {
    const seen = lastSeen(game, game.store.byId(id)!);
    return seen > 0 && seconds() - seen > settings().changeLeaderDay * DAY;
  };
  const president = presidentOf(guild);
  if (!isPlayer(president.id) || !isAway(president)) return;
  const [next] = playersOf(guild)
    .filter(member => !isAway(member))
    .sort((a, b) => b.pos - a.pos || b.total - a.total);
  if (!next) return;
  next.pos = eGuildRank.President;
  president.pos = eGuildRank.Member;
}
