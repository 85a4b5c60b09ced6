import { AdType } from '#config/AdType';
import type { ScheduleTaskConf } from '#config/rows/schedule';
import { eBonus } from '#config/rules/privilegeCards';
import { SystemInfo } from '#config/SystemInfo';
import { TARGET } from '#content/ids/targets';
import { ProtoMap } from '#proto/ProtoMap';
import { award, pay, tell } from '../belongings.ts';
import { cardBonus, dailyShares } from '../cardBonus.ts';
import { commands } from '../commands.ts';
import { did } from '../deeds.ts';
import { feature, on, type Start } from '../feature.ts';
import { grow, type Level } from '../levels.ts';
import { raises } from '../outfits.ts';
import type { Player } from '../Player.ts';
import { hurry, isOver } from '../street/timers.ts';
import { built, isOpen } from '../systems.ts';
import { table } from '../tables.ts';
import { MINUTE, seconds } from '../time.ts';
import { uses } from './bag.ts';
import { adverts } from './comm.ts';

declare module '../feature.ts' {
  interface PlayerState {
    schedule: ScheduleState;
  }
}

export interface ScheduleState {
  /** By theme: 1 charm, 2 grace, 3 lively. */
  levels: Record<number, Level>;
  /** Trips that she can still make today, and how often she has got more for an advert and for diamonds. */
  left: number;
  free: number;
  paid: number;
  /** In the order in which they are made. */
  queue: Trip[];
  /** How often she has made each. */
  made: Record<number, number>;
  /** What has happened on them, and the event whose award she hasn't asked for. */
  seen: number[];
  owed: number;
}

interface Trip {
  id: number;
  /** 0 to 2. */
  slot: number;
  /** As she has chosen it, however soon she was back. */
  length: number;
  /** 0 as long as it waits. */
  stateFinishTime: number;
  isHome: boolean;
}

const SLOTS = 3;
/** Brings another trip. */
const DRINK = 1016;

built.add(SystemInfo.SCHEDULE);

/** Trips go on while she is away, one after the other. */
export default feature({
  name: 'schedule',
  create,

  enter(player) {
    goOn(player);
    tellOpenTrips(player);
    tellAll(player);
  },

  beat: tellArrivals,

  newDay(player) {
    const state = player.state('schedule');
    const most = table('ScheduleMiscConf').taskNumMax + cardBonus(player, eBonus.TRIPS);
    Object.assign(state, { left: Math.max(state.left, most), free: 0, paid: 0 });
    goOn(player);
    tellAll(player);
  },

  age(state, passed) {
    for (const trip of state.queue) if (trip.stateFinishTime) trip.stateFinishTime -= passed;
  },

  requests: [
    on(ProtoMap.scheduleAddTask, (player, { id, uniqueId: slot, time: length }) => {
      const state = player.state('schedule');
      const inSlot = tripIn(player, slot);
      if (inSlot?.id === id) return undefined;
      const isFree = !inSlot && slot >= 0 && slot < SLOTS && !state.queue.some(trip => trip.id === id);
      if (!isFree || !isAllowed(player, id, length)) return tell(player, '这趟车现在不开');
      if (!state.left) return tell(player, '今天的车票用完了');
      state.left--;
      const trip = { id, slot, length, stateFinishTime: running(state) ? 0 : seconds() + length, isHome: false };
      state.queue.push(trip);
      return { remainCnt: state.left, task: message(trip) };
    }),

    on(ProtoMap.scheduleTaskAcc, (player, { uniqueId }) => {
      const trip = tripIn(player, uniqueId);
      if (!trip || trip.isHome) return undefined;
      if (!trip.stateFinishTime || !isOpen(player, SystemInfo.SCHEDULE)) return tell(player, '车还没有来');
      // The next one sets off with the next beat, after this has been answered.
      return hurry(player, trip) ? { task: message(trip) } : undefined;
    }),

    on(ProtoMap.scheduleFinishTask, (player, { uniqueId }) => {
      goOn(player);
      const trip = tripIn(player, uniqueId);
      if (!trip) return undefined;
      if (!trip.isHome || !isOpen(player, SystemInfo.SCHEDULE)) return tell(player, '还没有到站');
      const eventId = comeHome(player, trip);
      tellOpenTrips(player);
      did(player, TARGET.finishTrips);
      return { info: infoOf(player), eventId };
    }),

    on(ProtoMap.scheduleCancelTask, (player, { uniqueId }) => {
      const state = player.state('schedule');
      const trip = tripIn(player, uniqueId);
      if (!trip) return undefined;
      if (trip.stateFinishTime || !isOpen(player, SystemInfo.SCHEDULE)) return tell(player, '车已经开了');
      state.queue.splice(state.queue.indexOf(trip), 1);
      state.left++;
      return { info: infoOf(player) };
    }),

    on(ProtoMap.scheduleEventAward, player => payEvent(player)),

    on(ProtoMap.scheduleExchangeTaskTimes, player => {
      const state = player.state('schedule');
      const { costExchangeMax, exchangeCost, exchangeTaskNum } = table('ScheduleMiscConf');
      if (!isOpen(player, SystemInfo.SCHEDULE) || state.paid >= costExchangeMax) return tell(player, '兑换次数已用完');
      if (!pay(player, exchangeCost[0]!)) return tell(player, '紫钻不足，无法兑换');
      state.paid++;
      addTrips(player, exchangeTaskNum);
    }),
  ],
});

adverts.set(AdType.TRIPS, player => {
  const state = player.state('schedule');
  const { freeExchangeMax, exchangeTaskNum } = table('ScheduleMiscConf');
  if (!isOpen(player, SystemInfo.SCHEDULE) || state.free >= freeExchangeMax) return false;
  state.free++;
  addTrips(player, exchangeTaskNum);
  return true;
});

dailyShares.set(eBonus.TRIPS, addTrips);

uses.set(DRINK, (player, count) => {
  if (!isOpen(player, SystemInfo.SCHEDULE)) return false;
  addTrips(player, count);
  return true;
});

raises.push((player, _row, theme) => {
  const { clothesBuff, extraBuff } = table('ScheduleLevelConf')[theme]![player.state('schedule').levels[theme]!.level]!;
  return clothesBuff + extraBuff;
});

/** "@trip" ends the one that is under way. */
commands.set('trip', player => {
  const trip = running(player.state('schedule'));
  if (!trip) return;
  trip.stateFinishTime = seconds();
  tellArrivals(player);
});

function addTrips(player: Player, count: number): void {
  player.state('schedule').left += count;
  tellAll(player);
}

// ---- the queue

const running = ({ queue }: ScheduleState) => queue.find(trip => trip.stateFinishTime && !trip.isHome);
const tripIn = (player: Player, slot: number) => player.state('schedule').queue.find(trip => trip.slot === slot);

/** Whoever has arrived makes room for the next, which set off in that second. Gives the trips that have changed. */
function goOn(player: Player): Trip[] {
  const state = player.state('schedule');
  const changed: Trip[] = [];
  for (let trip = running(state); trip && isOver(trip); trip = running(state)) {
    trip.isHome = true;
    const next = state.queue.find(({ stateFinishTime }) => !stateFinishTime);
    if (next) next.stateFinishTime = trip.stateFinishTime + next.length;
    changed.push(trip, ...(next ? [next] : []));
  }
  return changed;
}

function isAllowed(player: Player, id: number, length: number): boolean {
  const trip = table('ScheduleTaskConf')[id];
  if (!trip || !isOpen(player, SystemInfo.SCHEDULE) || missing(player, trip).length) return false;
  const open = Object.values(table('ScheduleTaskConf')).filter(({ type }) => type === trip.type);
  const count = open.filter(other => !missing(player, other).length).length;
  return Object.values(table('ScheduleExpConf')[trip.type]!).some(row => row.time === length && row.num <= count);
}

/** The trips that have to be made more often before this one opens. */
function missing(player: Player, { preTasks = {} }: ScheduleTaskConf): string[] {
  const { made } = player.state('schedule');
  return Object.keys(preTasks).filter(id => (made[Number(id)] ?? 0) < preTasks[Number(id)]!);
}

// ---- what a trip brings

/** Every second time something happens, one event after the other. Gives what has happened, or 0. */
function comeHome(player: Player, trip: Trip): number {
  const state = player.state('schedule');
  payEvent(player, false);
  state.queue.splice(state.queue.indexOf(trip), 1);
  const { type } = table('ScheduleTaskConf')[trip.id]!;
  const { exp } = Object.values(table('ScheduleExpConf')[type]!).find(({ time }) => time === trip.length)!;
  grow(state.levels[type]!, exp, levelsOf(type));
  const times = (state.made[trip.id] ?? 0) + 1;
  state.made[trip.id] = times;
  const events = Object.values(table('ScheduleEventConf')).filter(({ taskId }) => taskId === trip.id);
  if (times % 2 || !events.length) return 0;
  const { id } = events[(times / 2 - 1) % events.length]!;
  if (!state.seen.includes(id)) state.seen.push(id);
  state.owed = id;
  return id;
}

function levelsOf(theme: number): Record<number, { exp: number }> {
  const rows = Object.values(table('ScheduleLevelConf')[theme]!);
  return Object.fromEntries(rows.map(({ level, upgradeExp = 0 }) => [level, { exp: upgradeExp }]));
}

/** Once. What she hasn't asked for comes in silence with her next trip. */
function payEvent(player: Player, show = true): void {
  const state = player.state('schedule');
  const event = table('ScheduleEventConf')[state.owed];
  state.owed = 0;
  if (event) award(player, event.awards, show);
}

// ---- what she is told

/** Nothing is missing for an open trip; a closed one names all that it waits for. */
function tellOpenTrips(player: Player): void {
  const { made } = player.state('schedule');
  const cntLists = Object.values(table('ScheduleTaskConf')).map(trip => {
    const before = missing(player, trip).length ? Object.keys(trip.preTasks!).map(Number) : [];
    return { taskId: trip.id, cntList: before.map(taskId => ({ taskId, cnt: made[taskId] ?? 0 })) };
  });
  player.push(ProtoMap.scheduleUnlockInfo, { cntLists });
}

function tellArrivals(player: Player): void {
  for (const trip of goOn(player)) player.push(ProtoMap.scheduleTaskUpdate, { task: message(trip) });
}

const tellAll = (player: Player) => player.push(ProtoMap.scheduleInfo, infoOf(player));

function infoOf(player: Player) {
  const { levels, left, queue, seen, free, paid } = player.state('schedule');
  const [charm, grace, lively] = [levels[1]!, levels[2]!, levels[3]!];
  return {
    ...{ charmLevel: charm.level, charmExp: charm.exp },
    ...{ culturedLevel: grace.level, culturedExp: grace.exp },
    ...{ energyLevel: lively.level, energyExp: lively.exp },
    ...{ remainCnt: left, freeExchangeCnt: free, costExchangeCnt: paid },
    taskList: queue.map(message),
    eventIds: seen,
  };
}

function message({ id, slot, length, stateFinishTime, isHome }: Trip) {
  return { id, uniqueId: slot, costTime: length, endTime: stateFinishTime, canFinish: isHome };
}

// ---- how it begins

function create(start: Start): ScheduleState {
  const level = (level: number, exp = 0) => ({ level, exp });
  const counts = { free: 0, paid: 0, owed: 0 };
  if (start === 'new') {
    const left = table('ScheduleMiscConf').taskNumMax;
    return { levels: { 1: level(1), 2: level(1), 3: level(1) }, left, ...counts, queue: [], made: {}, seen: [] };
  }
  // She is back from the sea, where something has happened; now she listens to music.
  const now = seconds();
  const length = 15 * MINUTE;
  return {
    levels: { 1: level(5, 260), 2: level(4, 215), 3: level(6, 575) },
    left: 7,
    ...counts,
    queue: [
      { id: 11, slot: 0, length, stateFinishTime: now - MINUTE, isHome: true },
      { id: 4, slot: 1, length, stateFinishTime: now + 12 * MINUTE + 8, isHome: false },
    ],
    made: { 1: 3, 4: 3, 2: 3, 5: 3, 8: 3, 11: 1, 3: 2, 6: 7, 9: 1 },
    seen: [101, 401, 201, 501, 801, 301, 601],
  };
}
