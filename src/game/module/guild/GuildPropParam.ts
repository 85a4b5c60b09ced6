import type { Guild, guildPropValue, Member } from '#proto/gen/guild';

/** What is known of a guild. Times are the server's seconds. */
export interface GuildPropParam {
  /** The number that it is found by. */
  guildId: number;
  guildName: string;
  creationTime: number;
  notice: string;
  membersNum: number;
  activityCount: number;
  /** The funds. */
  capital: number;
  /** The president. */
  actorId: number;
  presidentName: string;
  guildLevel: number;
  guildHead: number;
  /** 1: somebody has to approve those who want to join. */
  joinMode: number;
  /** When the president has begun to dismiss it; 0 while nobody has. */
  dismissTime: number;
  /** 0 for a guild without a place. */
  rank: number;
  recruitOverTime: number;
  /** On so many days in a row there was too little for the upkeep. */
  deductFailDay: number;
}

const NOTHING: GuildPropParam = {
  guildId: 0,
  guildName: '',
  creationTime: 0,
  notice: '',
  membersNum: 0,
  activityCount: 0,
  capital: 0,
  actorId: 0,
  presidentName: '',
  guildLevel: 0,
  guildHead: 0,
  joinMode: 0,
  dismissTime: 0,
  rank: 0,
  recruitOverTime: 0,
  deductFailDay: 0,
};

/** The property with number 1 comes first. */
const NAMES = Object.keys(NOTHING) as (keyof GuildPropParam)[];

/** The guild with these properties changed; all others stay as they were. */
export function withProps(props: readonly guildPropValue[], before: GuildPropParam = NOTHING): GuildPropParam {
  const entries = props.flatMap(({ id, value, valueDouble, valueStr }) => {
    const name = NAMES[id - 1];
    if (!name) return [];
    // Nothing travels for a 0, which looks like an empty text.
    return [[name, typeof NOTHING[name] === 'string' ? valueStr : value || valueDouble]];
  });
  return { ...before, ...Object.fromEntries(entries) };
}

/** A guild in a list: one that she may join, or has asked to. */
export interface GuildListParam {
  propValues: GuildPropParam;
  members: readonly Member[];
  type: eGuildList;
}

export enum eGuildList {
  Offered = 0,
  Asked = 1,
}

export function listed({ propValues, members }: Guild, type: eGuildList): GuildListParam {
  return { propValues: withProps(propValues), members, type };
}
