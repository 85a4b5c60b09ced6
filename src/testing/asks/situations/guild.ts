import { eGuildRank } from '#config/guildRanks';
import { guildOf, levelRow } from '#server/guilds/guilds';
import { tellGuild } from '#server/guilds/tell';
import type { TestClient } from '../../client.ts';
import type { Situations } from '../Evening.ts';

function belongToNone({ player, server }: TestClient): void {
  const guild = guildOf(server, player.actorId);
  if (guild) {
    guild.members = guild.members.filter(({ id }) => id !== player.actorId);
    guild.members[0]!.pos = eGuildRank.President;
  }
  tellGuild(player);
}

/** Enough for more than one of everything. */
function beRich({ player, server }: TestClient): void {
  const guild = guildOf(server, player.actorId)!;
  guild.funds = levelRow(guild).maxFund;
  player.state('role').starCoin = 100_000;
  tellGuild(player);
}

export default {
  GuildFoundTipsView: { '': belongToNone },
  GuildView: { 'without a guild': belongToNone },
  GuildCapitalTipsView: { '': beRich },
  GuildDonateTipsView: { '': beRich },
} satisfies Situations;
