import { eChat, eMsgType } from '#config/chatTypes';
import { SystemInfo } from '#config/SystemInfo';
import { ProtoMap } from '#proto/ProtoMap';
import { tell } from '../belongings.ts';
import { commands } from '../commands.ts';
import { feature, on } from '../feature.ts';
import type { Game } from '../Game.ts';
import { type Line, lineMessage, newLine, talk } from '../lines.ts';
import { areClose, tellNow } from '../others.ts';
import type { Player } from '../Player.ts';
import { built, mayUse } from '../systems.ts';
import { seconds } from '../time.ts';
import { watchAdvert } from './comm.ts';

declare module '../feature.ts' {
  interface PlayerState {
    chat: ChatState;
  }
}

/** What she and one other have written to each other, as she knows it. */
interface PrivateLine extends Line {
  to: number;
  isRead: boolean;
}

export interface ChatState {
  lines: PrivateLine[];
}

/** Older lines are forgotten. */
const WORLD_LINES = 100;
const PRIVATE_LINES = 500;

built.add(SystemInfo.WorldChat);
built.add(SystemInfo.FriendChat);

/** Talk with everybody, and between two. */
export default feature({
  name: 'chat',
  order: 30,
  create: () => ({ lines: [] }),

  age({ lines }, seconds) {
    for (const line of lines) line.at -= seconds;
  },

  enter(player) {
    const { game, actorId } = player;
    // What was said before she came is no news.
    const world = talk(game).world.map(line => lineMessage(game, eChat.World, line, true));
    const lines = player
      .state('chat')
      .lines.map(line => privateMessage(game, line, line.isRead || line.from === actorId));
    const msgList = [...world, ...lines];
    if (msgList.length) player.push(ProtoMap.chatSChat, { msgList });
  },

  requests: [
    on(ProtoMap.chatChat, (player, { channel, msg, actorId }) => {
      watchAdvert(player, msg);
      if (channel === eChat.Commands) command(player, msg);
      else if (channel === eChat.World) {
        if (mayUse(player, SystemInfo.WorldChat)) sayToAll(player.game, player.actorId, msg);
      } else if (channel === eChat.Friend && areClose(player, actorId)) {
        if (mayUse(player, SystemInfo.FriendChat)) write(player, actorId, msg);
      }
    }),
    on(ProtoMap.chatCMsgRead, (player, { ids }) => {
      for (const line of player.state('chat').lines) if (ids.includes(line.id)) line.isRead = true;
    }),
  ],
});

export function sayToAll(game: Game, from: number, text: string): void {
  const line = newLine(game, from, text);
  if (!line) return;
  const state = talk(game);
  state.world = [...state.world, line].slice(-WORLD_LINES);
  game.pushTo(game.everybody(), ProtoMap.chatSChat, { msgList: [lineMessage(game, eChat.World, line)] });
}

/** Writes to one other, who finds the line when she comes. */
export function write(player: Player, to: number, text: string): void {
  const { game } = player;
  const other = game.anyone(to);
  const line = other && newLine(game, player.actorId, text);
  if (!line) return;
  for (const one of [player, other]) {
    const state = one.state('chat');
    state.lines = [...state.lines, { ...line, to, isRead: false }].slice(-PRIVATE_LINES);
    tellNow(one, ProtoMap.chatSChat, { msgList: [privateMessage(game, { ...line, to }, false)] });
  }
}

/** The two don't know each other any more, and no window shows their lines: none of them counts as unread. */
export function forgetTalk(player: Player, other: number): void {
  if (areClose(player, other)) return;
  for (const line of player.state('chat').lines) if (line.from === other) line.isRead = true;
}

/** What the town hears: the parameters fill the row of `BroadcastConf`. Nobody is told twice. */
export function broadcast(game: Game, noticeId: number, ...values: (string | number)[]): void {
  const params = values.map((value, i) => ({ name: String(i), value: String(value) }));
  const news = { channel: eChat.World, sendTime: seconds(), msgType: eMsgType.Broadcast, notice: { noticeId, params } };
  game.pushTo(game.everybody(), ProtoMap.chatSChat, { msgList: [news] });
}

function privateMessage(game: Game, line: Line & { to: number }, isRead: boolean) {
  return { ...lineMessage(game, eChat.Friend, line, isRead), toActorId: line.to };
}

function command(player: Player, msg: string): void {
  if (!player.game.isTester(player.file.account)) return;
  const [name = '', ...words] = msg.split(' ');
  // Adverts are everybody's: they have been dealt with.
  if (!name.startsWith('@') || name === '@ad') return;
  const run = commands.get(name.slice(1));
  if (run) run(player, words);
  else tell(player, `没有${name}，只有${[...commands.keys()].toSorted().join('、')}`);
}
