/** What somebody is in her guild. */
export enum eGuildRank {
  Member = 0,
  Vice = 1,
  President = 2,
}

const BADGES = { [eGuildRank.Member]: 'cy', [eGuildRank.Vice]: 'fhz', [eGuildRank.President]: 'hz' };

export const badgeOf = (rank: eGuildRank) => `guild_json.icon_${BADGES[rank]}`;
