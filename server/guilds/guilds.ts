import { eGuildRank } from '#config/guildRanks';
import { tell } from '../belongings.ts';
import type { Game } from '../Game.ts';
import type { Line } from '../lines.ts';
import type { Player } from '../Player.ts';
import { LODGERS } from '../Store.ts';
import { table } from '../tables.ts';
import { seconds } from '../time.ts';

declare module '../feature.ts' {
  interface WorldState {
    guilds: GuildsState;
  }
}

interface GuildsState {
  lastId: number;
  list: Guild[];
}

/** A guild ends its own way, whoever founded it: it belongs to nobody alone. */
export interface Guild {
  id: number;
  name: string;
  head: number;
  notice: string;
  level: number;
  activity: number;
  funds: number;
  createdAt: number;
  /** Somebody has to approve those who want to join. */
  isClosed: boolean;
  /** When its president began to dismiss it; 0 while she doesn't. */
  dismissAt: number;
  /** Days in a row without upkeep. */
  failedDays: number;
  /** Until then it stands at the head of the lists. */
  recruitsUntil: number;
  members: Member[];
  applicants: number[];
  gifts: BoughtGift[];
  lastGift: number;
  /** Gifts that were bought today, by their type. */
  bought: Record<number, number>;
  lines: Line[];
  /** What its neighbours do by the clock. */
  said: number;
  talkAt: number;
  giveAt: number;
}

export interface Member {
  id: number;
  pos: eGuildRank;
  week: number;
  total: number;
}

export interface BoughtGift {
  id: number;
  type: number;
  /** 0 for the free one of the day. */
  endsAt: number;
  collected: number[];
}

/** The free gift stands in the same place every day, since clients forget none. */
export const FREE = { id: 1, type: -1, endsAt: 0 };

/** The number before the first guild's. */
const FIRST = 100_100;

const state = (game: Game) => game.world('guilds', () => ({ lastId: FIRST, list: [] }));

export const allGuilds = (game: Game): readonly Guild[] => state(game).list;

export function guildOf(game: Game, actorId: number): Guild | undefined {
  return allGuilds(game).find(({ members }) => members.some(({ id }) => id === actorId));
}

export const memberOf = (guild: Guild, actorId: number) => guild.members.find(({ id }) => id === actorId);

/** Those of flesh and blood: a president's place goes only to one of them, and no guild ends behind their backs. */
export const playersOf = ({ members }: Guild) => members.filter(({ id }) => isPlayer(id));
export const isPlayer = (actorId: number) => actorId > LODGERS;
export const presidentOf = ({ members }: Guild) => members.find(({ pos }) => pos === eGuildRank.President)!;

/** Her guild, if she leads it, alone or with others. Whoever doesn't any more hears that. */
export function ledBy(player: Player, lowest = eGuildRank.Vice): Guild | undefined {
  const guild = guildOf(player.game, player.actorId);
  return guild && memberOf(guild, player.actorId)!.pos >= lowest ? guild : tell(player, '当前账号无管理员权限');
}

type Founding = Pick<Guild, 'name' | 'head'> & Partial<Guild>;

export function found(game: Game, president: number, { name, head, ...more }: Founding): Guild {
  const now = seconds();
  const guild: Guild = {
    id: ++state(game).lastId,
    name,
    head,
    notice: '',
    level: 1,
    activity: 0,
    funds: 0,
    createdAt: now,
    isClosed: true,
    dismissAt: 0,
    failedDays: 0,
    recruitsUntil: 0,
    members: [{ id: president, pos: eGuildRank.President, week: 0, total: 0 }],
    applicants: [],
    gifts: [{ ...FREE, collected: [] }],
    lastGift: FREE.id,
    bought: {},
    lines: [],
    said: 0,
    talkAt: now,
    giveAt: now,
    ...more,
  };
  state(game).list.push(guild);
  return guild;
}

export function strike(game: Game, guild: Guild): void {
  state(game).list = state(game).list.filter(other => other !== guild);
}

// ---- the tables

export const settings = () => table('GuildCommConf');
export const levelRow = ({ level }: Guild) => table('GuildLevelConf')[level]!;
export const isHighest = ({ level }: Guild) => level >= Object.keys(table('GuildLevelConf')).length;
export const donationRow = (kind: number) => table('GuildDonateConf')[kind];
export const giftRows = () => table('GuildWelfareConf');
export const isEmblem = (id: number) => Object.hasOwn(table('GuildHeadConf'), id);

export const isFull = (guild: Guild) => guild.members.length >= levelRow(guild).memberNum;
