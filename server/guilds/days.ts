import { eGuildRank } from '#config/guildRanks';
import type { Game } from '../Game.ts';
import { lastSeen } from '../others.ts';
import { LODGERS } from '../Store.ts';
import { DAY, isNewWeek, seconds } from '../time.ts';
import { allGuilds, FREE, type Guild, levelRow, settings } from './guilds.ts';
import { dissolve } from './membership.ts';

/** Five in the morning: the upkeep is due, gifts and counters begin anew. */
export function beginDays(game: Game, days: number): void {
  for (const guild of [...allGuilds(game)]) {
    for (let i = 0; i < Math.min(days, settings().maintainDissDays); i++) keepUp(guild);
    if (guild.failedDays >= settings().maintainDissDays) {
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

function keepUp(guild: Guild): void {
  const { maintainFund } = levelRow(guild);
  const isPaid = guild.funds >= maintainFund;
  if (isPaid) guild.funds -= maintainFund;
  guild.failedDays = isPaid ? 0 : guild.failedDays + 1;
}

/** A president who doesn't come any more passes her place on: to a deputy, else to who has done most. */
function replaceAbsent(game: Game, guild: Guild): void {
  const isAway = (id: number) => {
    const seen = id > LODGERS ? lastSeen(game, game.store.byId(id)!) : 0;
    return seen > 0 && seconds() - seen > settings().changeLeaderDay * DAY;
  };
  const president = guild.members.find(({ pos }) => pos === eGuildRank.President)!;
  if (!isAway(president.id)) return;
  const [next] = guild.members
    .filter(member => member !== president && !isAway(member.id))
    .sort((a, b) => b.pos - a.pos || b.total - a.total);
  if (!next) return;
  next.pos = eGuildRank.President;
  president.pos = eGuildRank.Member;
}
