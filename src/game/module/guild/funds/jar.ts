import { GuildConfHelp } from '#config/helpers/GuildConfHelp';
import type { GuildPropParam } from '../GuildPropParam.ts';

const JARS = 4;

/** The guild's jar, as full as its funds. */
export function jarOf({ capital, guildLevel }: GuildPropParam): string {
  const { maxFund = 1 } = GuildConfHelp.getGuildLevelConf(guildLevel) ?? {};
  const full = Math.min(JARS - 1, Math.floor((capital / maxFund) * JARS));
  return `assets/ui/places/donate/jar_${full}.png`;
}
