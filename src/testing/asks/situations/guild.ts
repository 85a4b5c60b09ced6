import { guildOf } from '#server/guilds/guilds';
import { tellGuild } from '#server/guilds/tell';
import type { TestClient } from '../../client.ts';
import type { Situations } from '../Evening.ts';

function belongToNone({ player, server }: TestClient): void {
  const guild = guildOf(server, player.actorId);
  if (guild) guild.members = guild.members.filter(({ id }) => id !== player.actorId);
  tellGuild(player);
}

export default {
  GuildFoundTipsView: { '': belongToNone },
  GuildView: { 'without a guild': belongToNone },
} satisfies Situations;
