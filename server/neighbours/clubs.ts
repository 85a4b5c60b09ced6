import { eGuildRank } from '#config/guildRanks';
import type { Game } from '../Game.ts';
import { allGuilds, found, type Guild, guildOf } from '../guilds/guilds.ts';
import type { Player } from '../Player.ts';
import { DAY, seconds } from '../time.ts';
import { idOf } from './people.ts';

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

/** Those who have no club of their own, and come when somebody calls. */
export const WANDERERS: readonly number[] = [...APPLICANTS, ...OWN_PEOPLE].map(idOf);

/** Members that they have had for a while, each as busy as the next one is not. */
const crowd = (names: readonly string[]) =>
  names.map((name, i) => ({ id: idOf(name), pos: eGuildRank.Member, week: 60 - i * 7, total: 900 - i * 90 }));

/** The neighbours' own clubs are as old as the street. One that has ended opens again, with those who are still free. */
export function openClubs(game: Game): void {
  for (const { people, ...club } of CLUBS) {
    const members = crowd(freeOf(game, people));
    if (!members.length || isOpen(game, club.name)) continue;
    members[0]!.pos = eGuildRank.President;
    found(game, members[0]!.id, { ...club, members, createdAt: seconds() - 60 * DAY });
  }
}

const freeOf = (game: Game, people: readonly string[]) => people.filter(name => !guildOf(game, idOf(name)));
const isOpen = (game: Game, club: string) => allGuilds(game).some(({ name }) => name === club);

/** The first who has played for weeks presides over a club. */
export function openOwnClub({ game, actorId }: Player): void {
  if (isOpen(game, OWN.name) || guildOf(game, actorId)) return;
  const others = crowd(freeOf(game, OWN_PEOPLE));
  if (others[0]) others[0].pos = eGuildRank.Vice;
  const members = [{ id: actorId, pos: eGuildRank.President, week: 86, total: 1_240 }, ...others];
  const applicants = freeOf(game, APPLICANTS).map(idOf);
  found(game, actorId, { ...OWN, members, applicants, createdAt: seconds() - 30 * DAY });
}
