import { SystemInfo } from '#config/SystemInfo';
import { TARGET } from '#content/ids/targets';
import { ProtoMap } from '#proto/ProtoMap';
import { tell } from '../belongings.ts';
import { did, possessions } from '../deeds.ts';
import { feature, on } from '../feature.ts';
import type { Game } from '../Game.ts';
import { appearance, bonds, lastSeen, tellNow } from '../others.ts';
import type { Player } from '../Player.ts';
import { LODGERS, type PlayerFile } from '../Store.ts';
import { built, mayUse } from '../systems.ts';
import { table } from '../tables.ts';
import { DAY, seconds } from '../time.ts';
import { forgetTalk } from './chat.ts';

declare module '../feature.ts' {
  interface PlayerState {
    friend: FriendState;
  }
}

export interface FriendState {
  friends: number[];
  /** Friendships that are over: a line that was dead then has swallowed the news. */
  ended?: number[];
  /** Who wants to be her friend. */
  requests: { from: number; at: number }[];
  /** When she was last in the game. */
  seenAt: number;
  /** How many people have been recommended to her. */
  met: number;
}

/** So many people are recommended at a time, and found at most. */
const BATCH = 6;
const FOUND = 20;

/** All that wait for an answer, in one. */
const ALL = 0;
/** After so long clients don't show a request any more: nobody answers it without knowing. */
const FORGOTTEN = 7 * DAY;

built.add(SystemInfo.FRIEND);

/** Friendships: asked for, answered, ended. */
export default feature({
  name: 'friend',
  order: 10,
  create: () => ({ friends: [], requests: [], seenAt: seconds(), met: 0 }),

  age(state, by) {
    state.seenAt -= by;
    for (const request of state.requests) request.at -= by;
  },

  enter(player) {
    player.state('friend').seenAt = seconds();
    tellFriends(player);
    for (const actorId of player.state('friend').ended ?? []) player.push(ProtoMap.friendSDelFriend, { actorId });
    tellRequests(player);
    appearToFriends(player);
  },

  /** Nobody takes leave of a server that stops. */
  beat(player) {
    player.state('friend').seenAt = seconds();
  },

  leave(player) {
    player.state('friend').seenAt = seconds();
    appearToFriends(player, seconds());
  },

  requests: [
    on(ProtoMap.friendCInfo, tellFriends),

    on(ProtoMap.friendRefreshRecommend, player => {
      const strangers = people(player.game).filter(file => isStranger(player, file));
      const state = player.state('friend');
      const from = strangers.length ? state.met % strangers.length : 0;
      const list = [...strangers.slice(from), ...strangers.slice(0, from)].slice(0, BATCH);
      state.met = from + list.length;
      player.push(ProtoMap.friendRecommend, {
        list: list.map(file => card(player.game, file)),
        refreshTime: seconds(),
      });
    }),

    on(ProtoMap.friendSearch, ({ game }, { searchStr }) => {
      const wanted = searchStr.trim();
      const found = people(game).filter(
        ({ name, actorId }) => wanted && (name.includes(wanted) || String(actorId) === wanted),
      );
      return { list: found.slice(0, FOUND).map(file => card(game, file)) };
    }),

    on(ProtoMap.friendAddReq, (player, { actorId }) => {
      const other = player.game.anyone(actorId);
      if (!other || other.actorId === player.actorId || areFriends(player, actorId)) return;
      const isWished = player.state('friend').requests.some(({ from }) => from === actorId);
      if (isFull(player) || isFull(other)) {
        tell(player, isFull(player) ? '您的好友列表已满' : '对方的好友列表已满');
        player.push(ProtoMap.friendAddReqResult, { isAccepted: false, actorId });
      } else if (isWished) answer(player, actorId, true);
      else if (mayUse(player, SystemInfo.FRIEND)) {
        ask(player, other);
        tell(player, '门铃响了，等她来开门');
      } else player.push(ProtoMap.friendAddReqResult, { isAccepted: false, actorId });
    }),

    on(ProtoMap.friendAddResp, (player, { isAccepted, actorId }) => {
      const shown = player.state('friend').requests.filter(({ at }) => seconds() - at < FORGOTTEN);
      for (const { from } of shown) if (actorId === ALL || actorId === from) answer(player, from, isAccepted);
    }),

    on(ProtoMap.friendCDelFriend, (player, { actorId }) => {
      const other = player.game.anyone(actorId);
      if (!other || !areFriends(player, actorId)) return;
      for (const [one, gone] of [
        [player, other],
        [other, player],
      ] as const) {
        const state = one.state('friend');
        state.friends = state.friends.filter(id => id !== gone.actorId);
        state.ended = [...(state.ended ?? []), gone.actorId];
        tellNow(one, ProtoMap.friendSDelFriend, { actorId: gone.actorId });
        forgetTalk(one, gone.actorId);
        counted(one);
      }
    }),

    // Told with her new name, which the profile has taken over by then.
    on(ProtoMap.actorRename, player => appearToFriends(player)),
    // By then the picture of which they are told can be drawn.
    on(ProtoMap.actorHeadImgSign, player => {
      appearToFriends(player);
      return undefined;
    }),
    on(ProtoMap.actorUpdateHeadFrame, player => appearToFriends(player)),
  ],
});

const areFriends = (player: Player, other: number) => player.state('friend').friends.includes(other);
bonds.add(areFriends);
possessions.set(TARGET.friends, player => player.state('friend').friends.length);

/** Rings at somebody's door. */
export function ask(player: Player, other: Player): void {
  const state = other.state('friend');
  state.requests = [
    ...state.requests.filter(({ from }) => from !== player.actorId),
    { from: player.actorId, at: seconds() },
  ];
  tellRequests(other);
}

/** Says yes or no to somebody who has asked. A yes needs room on both sides; without it the request stays. */
export function answer(player: Player, from: number, isAccepted: boolean): void {
  const state = player.state('friend');
  const other = player.game.anyone(from);
  if (!other || !state.requests.some(request => request.from === from)) return;
  if (isAccepted && (isFull(player) || isFull(other))) return tell(player, '好友列表已满');
  for (const one of [player, other]) {
    const { actorId } = one === player ? other : player;
    one.state('friend').requests = one.state('friend').requests.filter(request => request.from !== actorId);
  }
  if (isAccepted) befriend(player, other);
  tellNow(other, ProtoMap.friendAddReqResult, { isAccepted, actorId: player.actorId });
  tellRequests(player);
}

export function befriend(player: Player, other: Player): void {
  for (const [one, friend] of [
    [player, other],
    [other, player],
  ] as const) {
    const state = one.state('friend');
    state.friends.push(friend.actorId);
    state.ended = state.ended?.filter(id => id !== friend.actorId);
    tellNow(one, ProtoMap.friendSInfo, { friendList: [card(one.game, friend.file)] });
    counted(one);
  }
}

function counted(player: Player): void {
  if (player.isOnline) did(player, TARGET.friends, 0);
}

function isFull(player: Player): boolean {
  return player.state('friend').friends.length >= table('FriendConf').friendMaxNum;
}

/** Neither herself nor a friend, nor one whom she has asked. */
function isStranger(player: Player, { actorId, state }: PlayerFile): boolean {
  const hasAsked = state.friend?.requests.some(({ from }) => from === player.actorId);
  return actorId !== player.actorId && !areFriends(player, actorId) && !hasAsked;
}

/** Real people first: the neighbours are always there. */
function people(game: Game): PlayerFile[] {
  return [...game.store.all()].sort((a, b) => Number(b.actorId > LODGERS) - Number(a.actorId > LODGERS));
}

function card(game: Game, file: PlayerFile, logoutTime = lastSeen(game, file)) {
  return { ...appearance(file), name: file.name, isOnline: !logoutTime, logoutTime };
}

function tellFriends(player: Player): void {
  const files = player.state('friend').friends.map(id => player.game.store.byId(id));
  const friendList = files.flatMap(file => (file ? [card(player.game, file)] : []));
  player.push(ProtoMap.friendSInfo, { friendList });
}

function tellRequests(player: Player): void {
  const { game } = player;
  const list = player.state('friend').requests.flatMap(({ from, at }) => {
    const file = game.store.byId(from);
    return file ? [{ ...card(game, file), reqTime: at }] : [];
  });
  tellNow(player, ProtoMap.friendQueryList, { list });
}

/** Her friends see that she comes, goes, or has another name. */
function appearToFriends(player: Player, logoutTime = 0): void {
  const friendList = [card(player.game, player.file, logoutTime)];
  for (const id of player.state('friend').friends) {
    tellNow(player.game.player(id), ProtoMap.friendSInfo, { friendList });
  }
}
