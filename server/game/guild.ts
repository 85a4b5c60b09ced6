import { AdType } from '#config/AdType';
import { eChat } from '#config/chatTypes';
import { eItemType } from '#config/itemTypes';
import { SystemInfo } from '#config/SystemInfo';
import type { CChangeGuildInfo } from '#proto/gen/guild';
import { ProtoMap } from '#proto/ProtoMap';
import { keepers, pay, tell } from '../belongings.ts';
import { feature, on, whenOpen } from '../feature.ts';
import { beginDays } from '../guilds/days.ts';
import * as funds from '../guilds/funds.ts';
import { allGuilds, found, guildOf, isEmblem, isFull, ledBy, settings } from '../guilds/guilds.ts';
import * as membership from '../guilds/membership.ts';
import { say } from '../guilds/talk.ts';
import * as telling from '../guilds/tell.ts';
import { isLegible, plainName } from '../names.ts';
import { bonds } from '../others.ts';
import type { Player } from '../Player.ts';
import { built, mayUse } from '../systems.ts';
import { DAY, seconds } from '../time.ts';
import { adverts } from './comm.ts';

declare module '../feature.ts' {
  interface PlayerState {
    guild: GuildState;
  }
}

export interface GuildState {
  coins: number;
  joinedAt: number;
  quitAt: number;
  /** Until when she has read what her guild says. */
  readAt: number;
  /** Today, by the kind of donation. */
  donated: Record<number, number>;
  hasDonatedFree: boolean;
}

/** Guilds in a list. */
const MOST = 20;
const NOTICE = 60;

built.add(SystemInfo.GUILD);
built.add(SystemInfo.GuildChat);

/** Guilds with their members, funds and gifts. */
export default feature({
  name: 'guild',
  order: 20,
  create: start => ({
    coins: start === 'played' ? 240 : 0,
    joinedAt: start === 'played' ? seconds() - 30 * DAY : 0,
    quitAt: 0,
    readAt: 0,
    donated: {},
    hasDonatedFree: false,
  }),
  worldDay: beginDays,

  age(state, by) {
    state.joinedAt -= by;
    state.quitAt = Math.max(0, state.quitAt - by);
  },

  enter(player) {
    const { game, actorId } = player;
    const state = player.state('guild');
    membership.endDismissed(game);
    telling.tellGuild(player);
    player.push(ProtoMap.guildSActorGuildInfo, { quitTime: state.quitAt });
    telling.tellDonations(player);
    telling.tellCoins(player);
    telling.tellReadTime(player);
    const guild = guildOf(game, actorId);
    if (!guild) return;
    telling.tellLines(game, guild, [player]);
    telling.tellMember(game, guild, actorId);
  },

  leave({ game, actorId }) {
    const guild = guildOf(game, actorId);
    if (guild) telling.tellMember(game, guild, actorId, seconds());
  },

  beat: ({ game }) => membership.endDismissed(game),

  newDay(player) {
    Object.assign(player.state('guild'), { donated: {}, hasDonatedFree: false });
    telling.tellDonations(player);
    telling.tellGuild(player);
  },

  requests: [
    // ---- finding one

    on(ProtoMap.guildSearchGuild, ({ game }, { search, rsf }) => {
      const now = seconds();
      const guilds = [...allGuilds(game)]
        .filter(({ name, id }) => rsf || (search && (name.includes(search) || String(id) === search)))
        .sort(
          (a, b) =>
            Number(b.recruitsUntil > now) - Number(a.recruitsUntil > now) ||
            Number(isFull(a)) - Number(isFull(b)) ||
            b.activity - a.activity,
        );
      const guildList = guilds.slice(0, MOST).map(guild => telling.guildMessage(game, guild));
      return { guildList, ...(rsf && { lastRsfTime: now }) };
    }),
    on(ProtoMap.guildRankList, ({ game }) => ({
      list: telling.ranking(game).map(({ head, name, level, activity }, i) => {
        return { idx: i + 1, head, name, level, active: activity };
      }),
    })),
    on(ProtoMap.guildCMyJoinList, telling.tellApplications),
    whenOpen(SystemInfo.GUILD, ProtoMap.guildCJoinGuild, (player, { guildId }) =>
      membership.apply(player, byId(player, guildId)),
    ),
    on(ProtoMap.guildCCancelJoinGuild, (player, { guildId }) =>
      membership.withdraw(player.game, byId(player, guildId), player.actorId),
    ),
    whenOpen(SystemInfo.GUILD, ProtoMap.guildCCreateGuild, (player, { guildName, guildHead }) => {
      const { game, actorId } = player;
      const name = plainName(guildName);
      if (guildOf(game, actorId) || !isEmblem(guildHead) || !isFreeName(player, name)) return;
      if (membership.mustWait(player, player.state('guild').quitAt, settings().joinCD, '再次加入联盟')) return;
      if (!pay(player, settings().createCost)) return tell(player, '余额不足');
      for (const guild of allGuilds(game)) membership.withdraw(game, guild, actorId);
      const guild = found(game, actorId, { name, head: guildHead });
      player.state('guild').joinedAt = seconds();
      membership.enterGuild(player, guild);
    }),

    // ---- leading it

    on(ProtoMap.guildCGuildJoinList, telling.tellApplicants),
    on(ProtoMap.guildCJoin, (player, request) => {
      const isOne = ProtoMap.guildCJoin.request.has(request, 'actorId');
      membership.decide(player, request.isAgree, isOne ? request.actorId : undefined);
    }),
    on(ProtoMap.guildCSetPos, (player, { actorId, pos }) => membership.appoint(player, actorId, pos)),
    on(ProtoMap.guildCRemoveMember, (player, { actorId }) => membership.removeMember(player, actorId)),
    on(ProtoMap.guildCDissolution, membership.dismiss),
    on(ProtoMap.guildChangeGuildInfo, (player, request) => ({ res: change(player, request) })),
    on(ProtoMap.guildUpgrade, funds.upgrade),
    on(ProtoMap.guildRecruit, funds.recruit),

    // ---- being a member

    on(ProtoMap.guildCQuit, membership.quit),
    on(ProtoMap.guildCDonate, (player, { type }) => {
      if (type > 1) funds.donate(player, type);
    }),
    on(ProtoMap.guildBuyGift, (player, { type }) => funds.buyGift(player, type)),
    on(ProtoMap.guildCGetGift, (player, request) => {
      funds.collect(player, ProtoMap.guildCGetGift.request.has(request, 'id') ? request.id : undefined);
    }),
    on(ProtoMap.chatChat, (player, { channel, msg }) => {
      const guild = channel === eChat.Guild && guildOf(player.game, player.actorId);
      if (!guild || !mayUse(player, SystemInfo.GuildChat)) return;
      say(player.game, guild, player.actorId, msg);
      // Whoever speaks has read what was said.
      markRead(player);
    }),
    on(ProtoMap.guildChatRead, telling.tellReadTime),
    on(ProtoMap.guildSetChatRead, markRead),

    on(ProtoMap.actorRename, showAgain),
    on(ProtoMap.actorHeadImgSign, player => {
      showAgain(player);
      return undefined;
    }),
    on(ProtoMap.actorUpdateHeadFrame, showAgain),
  ],
});

bonds.add(({ game, actorId }, other) => guildOf(game, actorId)?.members.some(({ id }) => id === other) ?? false);
adverts.set(AdType.GUILD_DONATION, player => funds.donate(player, 1));

keepers.set(eItemType.GUILD_COIN, {
  count: player => player.state('guild').coins,
  change(player, _id, by) {
    player.state('guild').coins += by;
    telling.tellCoins(player);
  },
});

const byId = ({ game }: Player, guildId: number) => allGuilds(game).find(({ id }) => id === guildId);

function markRead(player: Player): void {
  const guild = guildOf(player.game, player.actorId);
  player.state('guild').readAt = guild?.lines.at(-1)?.at ?? 0;
  telling.tellReadTime(player);
}

/** Her name or her picture is another one. */
function showAgain({ game, actorId }: Player): void {
  const guild = guildOf(game, actorId);
  if (!guild) return;
  telling.tellMember(game, guild, actorId);
  // The hall names its president.
  telling.tellAll(game, guild);
}

function isFreeName(player: Player, name: string): boolean {
  const length = [...name].length;
  const isRight = length >= 2 && length <= 7 && isLegible(name);
  const isTaken = allGuilds(player.game).some(guild => plainName(guild.name) === name);
  if (!isRight) tell(player, '联盟名称为2到7个字');
  else if (isTaken) tell(player, '这个名字已经有人用了');
  return isRight && !isTaken;
}

/** Changes all that was sent, be it to nothing, or nothing at all: the rest stays. */
function change(player: Player, request: CChangeGuildInfo): boolean {
  const isSent = (field: keyof CChangeGuildInfo) => ProtoMap.guildChangeGuildInfo.request.has(request, field);
  const { renameCost, changeHeadCost } = settings();
  const guild = ledBy(player);
  const name = plainName(request.guildName);
  if (!guild) return false;
  if (isSent('guildName') && !isFreeName(player, name)) return false;
  if (isSent('guildHead') && !isEmblem(request.guildHead)) return false;
  const price = (isSent('guildName') ? renameCost : 0) + (isSent('guildHead') ? changeHeadCost : 0);
  if (!funds.spend(player, price)) return false;
  if (isSent('guildName')) guild.name = name;
  if (isSent('guildHead')) guild.head = request.guildHead;
  if (isSent('joinMode')) guild.isClosed = request.joinMode > 0;
  if (isSent('notice')) guild.notice = [...request.notice].slice(0, NOTICE).join('');
  telling.tellAll(player.game, guild);
  return true;
}
