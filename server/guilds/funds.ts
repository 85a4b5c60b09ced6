import { eItemType } from '#config/itemTypes';
import { frame } from '#content/awards';
import { TARGET } from '#content/ids/targets';
import { ProtoMap } from '#proto/ProtoMap';
import { award, pay, tell } from '../belongings.ts';
import { did } from '../deeds.ts';
import type { Game } from '../Game.ts';
import { sendMail } from '../game/mail.ts';
import type { Player } from '../Player.ts';
import { DAY, dayOf, HOUR, seconds } from '../time.ts';
import {
  donationRow,
  type Guild,
  giftRows,
  guildOf,
  isFull,
  isHighest,
  ledBy,
  levelRow,
  memberOf,
  settings,
} from './guilds.ts';
import { mustWait } from './membership.ts';
import { present, tellAll, tellDonations, tellMember, tellWelfare } from './tell.ts';

const [ADVERT, STARS] = [1, 2];

/** How long a bought gift waits for those who want it. */
const GIFT_LASTS = 2 * DAY;

/** At this level everybody gets the members' head frame. */
const FRAME = { level: 3, award: frame(10) };

/** Gives something to the guild. The first star donation of the day costs nothing, and doesn't count. */
export function donate(player: Player, kind: number): boolean {
  const { game, actorId } = player;
  const guild = guildOf(game, actorId);
  const row = donationRow(kind);
  if (!guild || !row) return false;
  const state = player.state('guild');
  const isFree = kind === STARS && !state.hasDonatedFree;
  if (isFree) state.hasDonatedFree = true;
  else if ((state.donated[kind] ?? 0) >= row.donateTimes) {
    tell(player, '捐献次数已达上限');
    return false;
  } else if (kind !== ADVERT && !(row.cost && pay(player, row.cost))) {
    tell(player, '余额不足');
    return false;
  } else state.donated[kind] = (state.donated[kind] ?? 0) + 1;
  give(game, guild, actorId, kind);
  award(player, [{ type: eItemType.GUILD_COIN, id: 0, count: row.addCoin }], false);
  tellDonations(player);
  did(player, TARGET.guildDonations);
  return true;
}

/** What a donation does for the guild, whoever makes it. */
export function give(game: Game, guild: Guild, actorId: number, kind: number): void {
  putIn(guild, actorId, kind);
  tellAll(game, guild);
  tellMember(game, guild, actorId);
}

/** The same without a word: in the morning everybody is told how things are. */
export function putIn(guild: Guild, actorId: number, kind: number): void {
  const { addFund, addActive } = donationRow(kind)!;
  const member = memberOf(guild, actorId)!;
  guild.funds = Math.min(guild.funds + addFund, levelRow(guild).maxFund);
  guild.activity += addActive;
  member.week += addActive;
  member.total += addActive;
}

/** Only leaders spend what the others have given. */
export function spend(player: Player, price: number): Guild | undefined {
  const guild = ledBy(player);
  if (!guild) return undefined;
  if (guild.funds < price) return tell(player, '联盟资金不足');
  guild.funds -= price;
  return guild;
}

export function upgrade(player: Player): void {
  const { game, actorId } = player;
  const before = guildOf(game, actorId);
  if (!before || isHighest(before)) return;
  const guild = spend(player, levelRow(before).costFund);
  if (!guild) return;
  guild.level++;
  tellAll(game, guild);
  if (guild.level !== FRAME.level) return;
  for (const { id } of guild.members) {
    sendMail(game.anyone(id)!, {
      title: '联盟三级了',
      text: `头像框缝好了，一人一个。\n一个人走得快，一群人笑得久。\n——${guild.name}`,
      gifts: [FRAME.award],
    });
  }
}

/** The guild stands at the head of the lists for an hour, and everybody hears why. */
export function recruit(player: Player): void {
  const { game, actorId } = player;
  const before = guildOf(game, actorId);
  if (!before || isFull(before) || mustWait(player, before.recruitsUntil, 0, '再次招募')) return;
  const guild = spend(player, settings().recruitCost);
  if (!guild) return;
  guild.recruitsUntil = seconds() + HOUR;
  tellAll(game, guild);
  // Guilds have names of letters and digits only: nothing in them is markup.
  const msg = `<font color=#FFE3A0>${guild.name}</font>在招人，带一颗扣子就能来。`;
  game.pushTo(game.everybody(), ProtoMap.commNotice, { displayPos: 1, msg });
}

// ---- gifts

export function buyGift(player: Player, type: number): void {
  const { game, actorId } = player;
  const own = guildOf(game, actorId);
  const row = giftRows()[type];
  if (!own || !row || type <= 0 || own.level < row.level) return;
  if ((own.bought[type] ?? 0) >= row.buyTimes) return tell(player, '今日次数已用完');
  const guild = spend(player, row.costFund);
  if (!guild) return;
  guild.bought[type] = (guild.bought[type] ?? 0) + 1;
  guild.gifts.push({ id: ++guild.lastGift, type, endsAt: seconds() + GIFT_LASTS, collected: [] });
  tellAll(game, guild);
  for (const member of present(game, guild)) tellWelfare(member, guild);
}

/** One gift, or all that wait for her; none on the day on which she has joined. */
export function collect(player: Player, giftId?: number): void {
  const { game, actorId } = player;
  const guild = guildOf(game, actorId);
  if (!guild) return;
  if (dayOf(player.state('guild').joinedAt) === dayOf()) return tell(player, '明天再来领吧');
  const now = seconds();
  const gifts = guild.gifts.filter(
    ({ id, endsAt, collected }) =>
      (giftId === undefined || id === giftId) && (!endsAt || endsAt > now) && !collected.includes(actorId),
  );
  for (const gift of gifts) gift.collected.push(actorId);
  tellWelfare(player, guild);
  if (gifts.length) award(player, gifts.flatMap(({ type }) => giftRows()[type]!.awards)); // biome-ignore format: one step
}
