import { eChat } from '#config/chatTypes';
import { ProtoMap } from '#proto/ProtoMap';
import { feature, on, type Start } from '../feature.ts';
import type { Game } from '../Game.ts';
import * as clubs from '../neighbours/clubLife.ts';
import { openClubs, openOwnClub } from '../neighbours/clubs.ts';
import { CLOSED, idOf, isNeighbour, NEIGHBOURS } from '../neighbours/people.ts';
import { introduce, moveIn } from '../neighbours/settle.ts';
import { ANSWERS, GREETINGS, WORLD_TALK } from '../neighbours/talk.ts';
import { areClose } from '../others.ts';
import type { Player } from '../Player.ts';
import { table } from '../tables.ts';
import { MINUTE, seconds } from '../time.ts';
import { broadcast, sayToAll, write } from './chat.ts';
import { answer } from './friend.ts';

declare module '../feature.ts' {
  interface PlayerState {
    neighbours: NeighboursState;
  }
  interface WorldState {
    street: { talkAt: number; said: number };
  }
}

type Errand = 'write' | 'befriend' | 'letIn' | 'answerCall';

export interface NeighboursState {
  /** She hasn't met those yet whom she has known for weeks. */
  isNew: Start | null;
  /** What neighbours are about to do for her. */
  errands: { at: number; who: number; what: Errand }[];
  /** How often they have written to her. */
  written: number;
}

/** People need a moment to type. */
const TYPING = 3;
/** A call for members goes through the whole town. */
const HEARING = 10;
const FIRST_TALK = 40;
/** Each fifth time somebody has got something new to wear. */
const NEWS_EVERY = 5;
const RARE = 3;
/** The rows of `BroadcastConf`. */
const NOTICES = 3;

/** Twenty-four people who are there when nobody else is. They live by the clock of whoever plays. */
export default feature({
  name: 'neighbours',
  order: 5,
  create: start => ({ isNew: start, errands: [], written: 0 }),
  begin(game) {
    moveIn(game);
    openClubs(game);
  },
  worldDay(game, days) {
    openClubs(game);
    clubs.giveDaily(game, days);
  },

  age({ errands }, by) {
    for (const errand of errands) errand.at -= by;
  },

  enter(player) {
    const state = player.state('neighbours');
    if (state.isNew === 'played') {
      introduce(player);
      openOwnClub(player);
    }
    state.isNew = null;
    if (player.game.everybody().length === 1) street(player.game).talkAt = seconds() + FIRST_TALK;
    clubs.wake(player);
  },

  beat(player) {
    talkOnTheStreet(player.game);
    clubs.live(player);
    for (const president of clubs.doorkeepers(player)) send(player, president, 'letIn');
    const state = player.state('neighbours');
    const due = state.errands.filter(({ at }) => at <= seconds());
    if (!due.length) return;
    state.errands = state.errands.filter(errand => !due.includes(errand));
    for (const { who, what } of due) run(player, player.game.anyone(who)!, what);
  },

  requests: [
    on(ProtoMap.chatChat, (player, { channel, actorId }) => {
      if (channel === eChat.Friend && areClose(player, actorId)) send(player, actorId, 'write');
    }),
    on(ProtoMap.friendAddReq, (player, { actorId }) => send(player, actorId, 'befriend')),
    on(ProtoMap.guildRecruit, player => {
      const neighbour = clubs.whoIsFree(player.game);
      if (neighbour) send(player, neighbour, 'answerCall', HEARING);
    }),
  ],
});

/** She says only this, and everybody understands. */
const QUIET = idOf('省略号小姐');

function send(player: Player, who: number, what: Errand, after = TYPING): void {
  const { errands } = player.state('neighbours');
  if (!isNeighbour(who) || errands.some(errand => errand.who === who && errand.what === what)) return;
  errands.push({ at: seconds() + after, who, what });
}

function run(player: Player, neighbour: Player, errand: Errand): void {
  const { actorId } = neighbour;
  if (errand === 'letIn') return clubs.letIn(neighbour, player.actorId);
  if (errand === 'answerCall') return clubs.answerCall(neighbour, player);
  if (errand === 'befriend') answer(neighbour, player.actorId, actorId !== CLOSED);
  if (!areClose(player, actorId)) return;
  const lines = errand === 'befriend' ? GREETINGS : ANSWERS;
  const next = player.state('neighbours').written++ % lines.length;
  write(neighbour, player.actorId, actorId === QUIET ? '……' : lines[next]!);
}

const street = (game: Game) => game.world('street', () => ({ talkAt: 0, said: 0 }));

/** A line a minute, however many there are to hear it. */
function talkOnTheStreet(game: Game): void {
  const state = street(game);
  if (seconds() < state.talkAt) return;
  state.talkAt = seconds() + MINUTE;
  const turn = state.said++;
  const news = Math.floor(turn / NEWS_EVERY);
  if (turn % NEWS_EVERY === NEWS_EVERY - 1) return tellNews(game, news);
  const [name, text] = WORLD_TALK[(turn - news) % WORLD_TALK.length]!;
  sayToAll(game, idOf(name), text);
}

/** Somebody has got a piece of the suit that she wears, one that the town would talk about. */
function tellNews(game: Game, turn: number): void {
  const [name] = NEIGHBOURS[(turn * 7) % NEIGHBOURS.length]!;
  const worn = game.store.byId(idOf(name))?.state.closet?.plans[0]?.clotheIds ?? [];
  const rare = worn.map(id => table('ClosetConf')[id]!).filter(({ quality }) => quality >= RARE);
  const piece = rare[turn % rare.length];
  if (piece) broadcast(game, 1 + (turn % NOTICES), name, piece.quality, piece.id);
}
