import { AdType } from '#config/AdType';
import type { Award } from '#config/rows/award';
import type { GiftGameAwardConf } from '#config/rows/giftGame';
import { bombsOn } from '#config/rules/giftGame';
import { eBonus } from '#config/rules/privilegeCards';
import { SystemInfo } from '#config/SystemInfo';
import { TARGET } from '#content/ids/targets';
import { ProtoMap } from '#proto/ProtoMap';
import { award, sumUp, tell } from '../belongings.ts';
import { cardBonus } from '../cardBonus.ts';
import { commands } from '../commands.ts';
import { didInShow, possessions } from '../deeds.ts';
import { feature, on } from '../feature.ts';
import type { Player } from '../Player.ts';
import { built, isOpen } from '../systems.ts';
import { table } from '../tables.ts';
import { seconds } from '../time.ts';
import { adverts } from './comm.ts';

declare module '../feature.ts' {
  interface PlayerState {
    giftGame: GiftGameState;
  }
}

export interface GiftGameState {
  energy: number;
  /** When the next point comes, while her energy is below its cap. */
  energyAt: number;
  /** How often the cap has been raised, and how often today she got energy for an advert. */
  raises: number;
  refills: number;
  /** All the bombs that she has ever met, and the highest floor that she has seen. */
  bombs: number;
  best: number;
  run: Run | null;
}

interface Run {
  /** The floor in play: one above the last when all are passed. */
  floor: number;
  gifts: number[];
  /** Boxes of this floor that held bombs. The last one is still pending, unless she has paid for another choice. */
  opened: number[];
  isPending: boolean;
  retries: number;
  /** The film that she watches for another choice, by the time at which it began. */
  film?: number;
}

/** Without any raise. */
const CAP = 10;
const BOXES = 4;
const BOMB = -1;
/** Her client counts the seconds too, and may be ahead. */
const AHEAD = 1;

built.add(SystemInfo.GIFT_GAME);

const settings = () => table('GiftGameMiscConf');
const lastFloor = () => Math.max(...Object.values(table('GiftGameAwardConf')).map(({ level }) => level));
const capOf = ({ raises }: GiftGameState) => CAP + raises * settings().adIncrEnergyMax;
const isFull = (state: GiftGameState) => state.energy >= capOf(state);

/** Four boxes on each floor, and one gift. Whoever meets a bomb loses them all, unless it is forgiven. */
export default feature({
  name: 'giftGame',
  create: (start): GiftGameState => {
    const nothing = { energyAt: 0, refills: 0, run: null };
    return start === 'new'
      ? { ...nothing, energy: CAP, raises: 0, bombs: 0, best: 0 }
      : { ...nothing, energy: 25, raises: 3, bombs: 6, best: 7 };
  },
  enter: tellGame,

  age(state, passed) {
    state.energyAt -= passed;
  },

  /** At home nobody counts it: she hears when it is full. */
  beat(player) {
    const state = player.state('giftGame');
    if (state.run || isFull(state)) return;
    grow(state);
    if (isFull(state)) tellGame(player);
  },

  /** In the middle of a run she has other worries. */
  newDay(player) {
    const state = player.state('giftGame');
    state.refills = 0;
    if (!state.run) tellGame(player);
  },

  requests: [
    on(ProtoMap.giftGameEnter, player => {
      const state = player.state('giftGame');
      if (state.run) return undefined;
      grow(state, AHEAD);
      const { energyCost } = settings();
      if (!isOpen(player, SystemInfo.GIFT_GAME) || state.energy < energyCost) {
        return tell(player, state.energy < energyCost ? '体力不足' : '拆拆礼物还没有开放');
      }
      spend(state, energyCost);
      state.run = newRun(1);
      seen(player, 1);
      return { energy: state.energy, energyRecTime: state.energyAt };
    }),

    on(ProtoMap.giftGameGetGift, (player, { pos }) => {
      const { run } = player.state('giftGame');
      const isBox = Number.isInteger(pos) && pos >= 0 && pos < BOXES;
      if (!run || run.floor > lastFloor() || !isBox) return undefined;
      // She doesn't know yet what the last one held.
      if (run.isPending) return told(player, BOMB);
      if (run.opened.includes(pos)) return undefined;
      return told(player, isBomb(run) ? explode(player, run, pos) : find(player, run));
    }),

    on(ProtoMap.giftGameCExit, player => {
      const state = player.state('giftGame');
      const { run } = state;
      if (!run) return;
      state.run = null;
      player.push(ProtoMap.giftGameSExit, {});
      // Behind it: this one forgets what the run has brought.
      tellGame(player);
      // Her client has shown it already.
      if (!run.isPending) award(player, broughtHome(run), false);
    }),

    /** The film has been watched to its end. */
    on(ProtoMap.actorADFinish, (player, { adType, params: [film] }) => {
      const { run } = player.state('giftGame');
      if (adType === AdType.GIFT_GAME_AGAIN && run?.film !== undefined && run.film === Number(film))
        forgive(player, run);
    }),
  ],
});

// ---- a run

const newRun = (floor: number): Run => ({ floor, gifts: [], opened: [], isPending: false, retries: 0 });

const isSpent = ({ retries }: Run) => retries >= settings().roundRetryTimes;

/** They lie evenly among the boxes that are still closed. */
function isBomb({ floor, opened }: Run): boolean {
  return Math.random() * (BOXES - opened.length) < bombsOn(floor, settings()) - opened.length;
}

function explode(player: Player, run: Run, pos: number): typeof BOMB {
  run.opened.push(pos);
  run.isPending = true;
  player.state('giftGame').bombs++;
  return BOMB;
}

function find(player: Player, run: Run): number {
  const gift = pick(run.floor).awardId;
  run.gifts.push(gift);
  run.opened = [];
  run.floor++;
  seen(player, run.floor);
  return gift;
}

function pick(floor: number): GiftGameAwardConf {
  const rows = Object.values(table('GiftGameAwardConf')).filter(({ level }) => level === floor);
  return rows[Math.floor(Math.random() * rows.length)]!;
}

function told(player: Player, awardId: number) {
  const { run, bombs } = player.state('giftGame');
  return { awardId, bombFlag: run!.isPending, noRetry: run!.isPending && isSpent(run!), bombCnt: bombs };
}

function forgive(player: Player, run: Run): void {
  run.isPending = false;
  run.retries++;
  run.film = undefined;
  player.push(ProtoMap.giftGameCancelBomb, { bombFlag: false });
}

/** Her gifts, and the bonuses of the floors that she has passed. */
function broughtHome({ gifts, floor }: Run): Award[] {
  const bonuses = Object.values(table('GiftGameBonusConf')).filter(({ level }) => level < floor);
  return sumUp([...gifts.map(id => table('GiftGameAwardConf')[id]!.award), ...bonuses.flatMap(bonus => bonus.award)]);
}

function seen(player: Player, floor: number): void {
  const state = player.state('giftGame');
  if (floor <= state.best || floor > lastFloor()) return;
  state.best = floor;
  didInShow(player, TARGET.giftGameLevel, 0);
}
possessions.set(TARGET.giftGameLevel, player => player.state('giftGame').best);

// ---- energy

/** What has come back since. */
function grow(state: GiftGameState, ahead = 0): void {
  const missing = capOf(state) - state.energy;
  const late = seconds() + ahead - state.energyAt;
  if (missing <= 0 || late < 0) return;
  const points = Math.min(missing, 1 + Math.floor(late / settings().energyRecTime));
  state.energy += points;
  state.energyAt += points * settings().energyRecTime;
}

function spend(state: GiftGameState, cost: number): void {
  const wasFull = isFull(state);
  state.energy -= cost;
  if (wasFull) beginToGrow(state);
}

function beginToGrow(state: GiftGameState): void {
  state.energyAt = seconds() + settings().energyRecTime;
}

adverts.set(AdType.GIFT_GAME_ENERGY_MAX, player => {
  const state = player.state('giftGame');
  if (!mayPrepare(player) || state.raises >= settings().energyMaxIncrTimes) return false;
  grow(state);
  const wasFull = isFull(state);
  state.raises++;
  if (wasFull) beginToGrow(state);
  tellGame(player);
  return true;
});

/** Also above the cap. */
adverts.set(AdType.GIFT_GAME_ENERGY, player => {
  const state = player.state('giftGame');
  const most = settings().energyAddTimes + cardBonus(player, eBonus.ENERGY_ADVERTS);
  if (!mayPrepare(player) || state.refills >= most) return false;
  grow(state);
  state.refills++;
  state.energy += settings().addenergy;
  tellGame(player);
  return true;
});

const mayPrepare = (player: Player) => isOpen(player, SystemInfo.GIFT_GAME) && !player.state('giftGame').run;

/**
 * A coupon forgives the bomb at once. That she watches a film is only her client's word: the bomb waits until the shell
 * has reported its end. Testers have no shell.
 */
adverts.set(AdType.GIFT_GAME_AGAIN, (player, _, film) => {
  const { run } = player.state('giftGame');
  if (!run?.isPending || isSpent(run)) return false;
  if (film === undefined || player.game.isTester(player.file.account)) forgive(player, run);
  else run.film = film;
  return true;
});

// ---- what she is told

function tellGame(player: Player): void {
  const state = player.state('giftGame');
  grow(state);
  const { energy, energyAt, raises, refills, bombs, run } = state;
  player.push(ProtoMap.giftGameInfo, {
    energy,
    energyMax: capOf(state),
    energyRecTime: energyAt,
    level: run?.floor ?? 0,
    awardIds: run?.gifts ?? [],
    bombPos: run?.opened ?? [],
    bombFlag: run?.isPending ?? false,
    noRetry: run ? run.isPending && isSpent(run) : false,
    bombCnt: bombs,
    energyMaxIncrCnt: raises,
    energyAddCnt: refills,
  });
}

/** "@giftgame 9": on the ninth floor, with a gift from each one below. */
commands.set('giftgame', (player, [word]) => {
  const floor = Math.min(Math.max(1, Math.trunc(Number(word)) || 1), lastFloor());
  const gifts = Array.from({ length: floor - 1 }, (_, i) => pick(i + 1).awardId);
  player.state('giftGame').run = { ...newRun(floor), gifts };
  seen(player, floor);
  tellGame(player);
});
