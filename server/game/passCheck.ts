import { eCharge } from '#config/chargeTypes';
import { eItemType } from '#config/itemTypes';
import type { Award } from '#config/rows/award';
import { eHomework } from '#config/rows/passCheck';
import { expFor, isOver, levelsOf, seasonAt } from '#config/rules/season';
import { SystemInfo } from '#config/SystemInfo';
import { ProtoMap } from '#proto/ProtoMap';
import { award, keepers, pay, sumUp, tell } from '../belongings.ts';
import { commands } from '../commands.ts';
import { feature, on, type Start } from '../feature.ts';
import { grow, type Level } from '../levels.ts';
import type { Player } from '../Player.ts';
import { changed, handIn, handOut, records, type Satchel } from '../school/homework.ts';
import { SCHOOL_LETTERS } from '../school/letters.ts';
import { built, isOpen } from '../systems.ts';
import { table } from '../tables.ts';
import { isNewWeek } from '../time.ts';
import { products } from './charges.ts';
import { sendMail } from './mail.ts';

declare module '../feature.ts' {
  interface PlayerState {
    course: CourseState;
  }
}

export interface CourseState extends Level {
  /** Her season: the last one, until the next begins. */
  passId: number;
  /** She has been told that it has ended. */
  isOver: boolean;
  /** Has the whole course, with what lies on its side. */
  isPaid: boolean;
  /** The levels whose gifts she has taken. */
  baseAwarded: number[];
  extraAwarded: number[];
  /** Nothing before her first day here. */
  satchel: Satchel | null;
  coins: number;
}

/** After some weeks: the gifts of the level that she has reached wait, and so does a piece of homework. */
const REACHED = { level: 7, exp: 60, baseAwarded: [1, 2, 3, 4, 5, 6], coins: 300 };
const DONE = { 4: 1 };

const { TODAY, THIS_WEEK } = eHomework;
const NOT_NOW = '不在活动时间内';

built.add(SystemInfo.WEIFARE_PASS_CHECK);

/** The evening school: homework becomes levels, and levels bring gifts, on two sides. */
export default feature({
  name: 'course',
  // After the letters, to which it adds one.
  order: 10,
  create: (start: Start): CourseState => ({
    ...firstEvening(),
    satchel: null,
    coins: 0,
    ...(start === 'played' && structuredClone(REACHED)),
  }),

  enter(player) {
    const state = player.state('course');
    state.satchel ??= handOut(player, [TODAY, THIS_WEEK], state.level > 1 ? DONE : {});
    turnSeason(player);
    addCoins(player, 0);
    tellCourse(player);
  },

  beat(player) {
    if (turnSeason(player)) tellCourse(player);
  },

  newDay(player, days) {
    const { satchel } = player.state('course');
    if (!satchel) return;
    Object.assign(satchel, handOut(player, isNewWeek(days) ? [TODAY, THIS_WEEK] : [TODAY]));
    tellCourse(player);
  },

  heardOf(player, deed) {
    const { satchel, isOver } = player.state('course');
    if (!satchel || isOver) return;
    for (const quest of changed(player, satchel, deed)) player.push(ProtoMap.passUpdateQuest, quest);
  },

  requests: [
    on(ProtoMap.passQuestAward, (player, { id }) => {
      const { satchel, isPaid } = player.state('course');
      if (!isRunning(player)) return tell(player, NOT_NOW);
      const exp = handIn(player, satchel!, id, isPaid);
      if (exp) learn(player, exp);
      else tell(player, '作业还没做完');
    }),

    on(ProtoMap.passPassAward, (player, { level }) => {
      if (!isRunning(player)) return tell(player, NOT_NOW);
      const gifts = takeGifts(player.state('course'), level);
      if (!gifts.length) return;
      award(player, sumUp(gifts));
      tellCourse(player);
    }),

    on(ProtoMap.passBuyExp, (player, { diamond }) => {
      const state = player.state('course');
      const { ExpDiamondType, DiamondToExp, DiamondToCoin } = table('PassMiscConf');
      const missing = expFor(table, levelsOf(table).length - state.level, state);
      const isFair = state.isPaid && diamond >= 1 && diamond <= Math.ceil(missing / DiamondToExp);
      if (!isFair || !isRunning(player)) return tell(player, NOT_NOW);
      const price = { type: eItemType.VIRTUAL_MONEY, id: ExpDiamondType, count: diamond };
      if (!pay(player, price)) return tell(player, '紫钻不足');
      addCoins(player, diamond * DiamondToCoin);
      learn(player, diamond * DiamondToExp);
    }),
  ],
});

keepers.set(eItemType.PASS_COIN, {
  count: player => player.state('course').coins,
  change: (player, _id, by) => addCoins(player, by),
});
keepers.set(eItemType.PASS_EXP, { count: () => 0, change: (player, _id, by) => learn(player, by) });

/** The whole course; one of the two offers also begins ten levels higher. */
const [QUICK, LEVELS] = [19, 10];
products.set(eCharge.SEASON, {
  isGone: player => player.state('course').isPaid || !isRunning(player),
  sold(player, { id }) {
    const state = player.state('course');
    state.isPaid = true;
    learn(player, id === QUICK ? expFor(table, LEVELS, { ...state, exp: 0 }) : 0);
  },
});

/** "@pass 20": she has reached level 20. */
commands.set('pass', (player, [level]) => {
  const to = Math.min(Math.max(Math.trunc(Number(level)) || 1, 1), levelsOf(table).length);
  Object.assign(player.state('course'), { level: to, exp: 0 });
  tellCourse(player);
});

function firstEvening() {
  const passId = seasonAt(table, Date.now());
  return { passId, isOver: hasEnded(passId), level: 1, exp: 0, isPaid: false, baseAwarded: [], extraAwarded: [] };
}

const hasEnded = (passId: number) => !table('PassConf')[passId] || isOver(table('PassConf')[passId]!, Date.now());
const isRunning = (player: Player) => !hasEnded(player.state('course').passId);

/** A season that ends sends what she has left behind; the next one begins anew. Coins stay. */
function turnSeason(player: Player): boolean {
  const state = player.state('course');
  if (!state.isOver && hasEnded(state.passId)) {
    state.isOver = true;
    const letter = SCHOOL_LETTERS[(state.passId - 1) % SCHOOL_LETTERS.length]!;
    // Whoever hasn't been to school yet isn't missed there.
    if (isOpen(player, SystemInfo.WEIFARE_PASS_CHECK)) sendMail(player, { ...letter, gifts: sumUp(takeGifts(state)) });
  }
  if (seasonAt(table, Date.now()) <= state.passId) return false;
  Object.assign(state, firstEvening(), { satchel: handOut(player, [TODAY, THIS_WEEK]) });
  return true;
}

/** What she has reached and not taken yet, at one level or at all. */
function takeGifts(state: CourseState, only = 0): Award[] {
  const gifts: Award[] = [];
  for (const { level, baseAwards, extraAwards } of levelsOf(table)) {
    if (level > state.level || (only && level !== only)) continue;
    if (!state.baseAwarded.includes(level)) {
      state.baseAwarded.push(level);
      gifts.push(...baseAwards);
    }
    if (state.isPaid && !state.extraAwarded.includes(level)) {
      state.extraAwarded.push(level);
      gifts.push(...extraAwards);
    }
  }
  return gifts;
}

function learn(player: Player, exp: number): void {
  grow(player.state('course'), exp, table('PassLevelConf'));
  tellCourse(player);
}

function addCoins(player: Player, by: number): void {
  const state = player.state('course');
  state.coins += by;
  player.push(ProtoMap.passUpdateCoin, { coin: state.coins });
}

function tellCourse(player: Player): void {
  const { satchel, coins, isOver, ...course } = player.state('course');
  player.push(ProtoMap.passInfo, { ...course, questList: satchel ? records(player, satchel) : [] });
}
