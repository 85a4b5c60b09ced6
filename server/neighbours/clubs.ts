import { eGuildRank } from '#config/guildRanks';
import type { Game } from '../Game.ts';
import { give } from '../guilds/funds.ts';
import { allGuilds, found, type Guild, guildOf, isFull, memberOf } from '../guilds/guilds.ts';
import { apply } from '../guilds/membership.ts';
import { present, tellLines } from '../guilds/tell.ts';
import { newLine } from '../others.ts';
import type { Player } from '../Player.ts';
import { DAY, MINUTE, seconds } from '../time.ts';
import { idOf, isNeighbour } from './people.ts';
import { CLUB_TALK } from './talk.ts';

interface Club extends Pick<Guild, 'name' | 'head' | 'notice' | 'level' | 'activity' | 'funds'> {
  isClosed?: boolean;
  /** The president first. */
  people: string[];
}

const CLUBS: Club[] = [
  {
    name: '第二颗扣子',
    head: 8,
    notice: '满员了。门口有椅子。',
    level: 1,
    activity: 860,
    funds: 1_400,
    people: ['柚子', '一米五九点五', '奶奶让我早睡', '今日打烊', '猫不是我的', '豆腐脑咸党', '第八家分店', '今天周几', '穿反了别说', '芋泥波波'],
  },
  { name: '不穿高跟鞋', head: 10, notice: '不用审批。穿拖鞋就能进。', level: 1, activity: 240, funds: 700, isClosed: false, people: ['在逃裙摆'] },
  { name: '夜猫缝纫社', head: 7, notice: '凌晨开会。迟到算早到。', level: 2, activity: 410, funds: 2_100, people: ['缝纫机冒烟了', 'Kiki77'] },
  { name: '晒被子协会', head: 9, notice: '晴天各晒各的，雨天集合。', level: 1, activity: 130, funds: 900, people: ['下雨不收衣服'] },
  { name: '袜子配对局', head: 12, notice: '已配成三双。第四双还在谈。', level: 1, activity: 96, funds: 800, people: ['袜子只剩左脚'] },
]; // biome-ignore format: a table

/** Hers, as soon as somebody comes who has lived here for weeks. */
const OWN: Omit<Club, 'people'> = {
  name: '纽扣俱乐部',
  head: 11,
  notice: '掉了扣子的来，多了扣子的也来。',
  level: 2,
  activity: 620,
  funds: 1_650,
};
const OWN_PEOPLE = ['全勤奖得主', '月光便利店', '七号试衣间', '别催在改了', '三分糖去冰', '白衬衫克星', '省略号小姐'];
const APPLICANTS = ['南瓜马车', '许愿池捞硬币'];

/** Members that they have had for a while, each as busy as the next one is not. */
const crowd = (names: readonly string[]) =>
  names.map((name, i) => ({ id: idOf(name), pos: eGuildRank.Member, week: 60 - i * 7, total: 900 - i * 90 }));

/** The neighbours' own clubs are as old as the street. */
export function openClubs(game: Game): void {
  if (allGuilds(game).length) return;
  for (const { people, ...club } of CLUBS) {
    const members = crowd(people);
    members[0]!.pos = eGuildRank.President;
    found(game, members[0]!.id, { ...club, members, createdAt: seconds() - 60 * DAY });
  }
}

/** The first who has played for weeks presides over a club. */
export function openOwnClub({ game, actorId }: Player): void {
  if (allGuilds(game).some(({ name }) => name === OWN.name) || guildOf(game, actorId)) return;
  const others = crowd(OWN_PEOPLE);
  others[0]!.pos = eGuildRank.Vice;
  const members = [{ id: actorId, pos: eGuildRank.President, week: 86, total: 1_240 }, ...others];
  found(game, actorId, { ...OWN, members, applicants: APPLICANTS.map(idOf), createdAt: seconds() - 30 * DAY });
}

const FIRST_TALK = 30;
const TALK = 90;
const GIFT = 3 * MINUTE;
const STARS = 2;

/** Somebody has come: they look up from their sewing. */
export function wake(game: Game, guild: Guild): void {
  if (present(game, guild).length > 1) return;
  guild.talkAt = seconds() + FIRST_TALK;
  guild.giveAt = seconds() + GIFT;
}

/** What the neighbours do in a guild while one of its members plays. */
export function live(game: Game, guild: Guild): void {
  const now = seconds();
  const neighbours = guild.members.filter(({ id }) => isNeighbour(id));
  if (guild.callAt && now >= guild.callAt) answerCall(game, guild);
  if (!neighbours.length || !present(game, guild).length) return;
  if (now >= guild.talkAt) {
    guild.talkAt = now + TALK;
    const [name, text] = CLUB_TALK[guild.said++ % CLUB_TALK.length]!;
    if (memberOf(guild, idOf(name))) sayInGuild(game, guild, idOf(name), text);
  }
  if (now >= guild.giveAt) {
    guild.giveAt = now + GIFT;
    give(game, guild, neighbours[guild.said % neighbours.length]!.id, STARS);
  }
}

/** Somebody without a guild has heard that there is room. */
function answerCall(game: Game, guild: Guild): void {
  guild.callAt = 0;
  const free = APPLICANTS.map(idOf).find(id => !guildOf(game, id) && !guild.applicants.includes(id));
  if (free && !isFull(guild)) apply(game.anyone(free)!, guild);
}

const LINES = 100;

export function sayInGuild(game: Game, guild: Guild, from: number, text: string): void {
  const line = newLine(game, from, text);
  if (!line) return;
  guild.lines = [...guild.lines, line].slice(-LINES);
  tellLines(game, guild, present(game, guild), [line]);
}
