import { eGuildRank } from '#config/guildRanks';
import { allGuilds, guildOf, levelRow } from '#server/guilds/guilds';
import { tellGuild } from '#server/guilds/tell';
import type { TestClient } from '../../client.ts';
import type { Situations } from '../Evening.ts';
import { having } from '../having.ts';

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
  GuildView: {
    'without a guild': belongToNone,
    'she has asked to join one': game => {
      allGuilds(game.server)[0]!.applicants.push(game.player.actorId);
      belongToNone(game);
    },
  },
  GuildMemerTipsView: {
    'she is one of many': having(player => {
      for (const member of guildOf(player.game, player.actorId)!.members) {
        member.pos = member.id === player.actorId ? eGuildRank.Member : eGuildRank.President;
      }
      player.state('guild').joinedAt = 1;
    }),
  },
  GuildCapitalTipsView: { '': beRich },
  GuildDonateTipsView: { '': beRich },
} satisfies Situations;
