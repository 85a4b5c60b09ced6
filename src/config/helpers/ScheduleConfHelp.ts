import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { DateUtils } from '#core/time/DateUtils';
import type { Task } from '#proto/gen/schedule';
import { derived, table } from '../ConfigUtil.ts';
import { eItemType } from '../itemTypes.ts';
import { isOpen } from '../openSystems.ts';
import type {
  ScheduleEventConf,
  ScheduleExpConf,
  ScheduleLevelConf,
  ScheduleMiscConf,
  ScheduleTaskConf,
} from '../rows/schedule.ts';
import { SystemInfo } from '../SystemInfo.ts';

/** A trip that can be chosen. */
export interface TripEntry extends ScheduleTaskConf {
  /** One of the slots holds it. */
  ongoing: 0 | 1;
  recommend: 0 | 1;
}

/** A trip that waits for another one, which has to be made so many times. */
interface Dependant {
  id: number;
  count: number;
}

export const THEMES = [1, 2, 3] as const;
const RECOMMENDED = 3;

/** The trips of the tables, and which of them the player had best make next. */
export class ScheduleConfHelp {
  private static readonly events = new Map<number, ScheduleEventConf[]>();
  private static readonly preTasksMap = new Map<number, Dependant[]>();

  /** Called when the tables have been read. */
  static initConf(): void {
    const { events, preTasksMap } = ScheduleConfHelp;
    events.clear();
    for (const event of Object.values(table('ScheduleEventConf') ?? {})) add(events, event.taskId, event);
    preTasksMap.clear();
    for (const { id, preTasks = {} } of allTrips()) {
      for (const [before, count] of Object.entries(preTasks)) add(preTasksMap, Number(before), { id, count });
    }
  }

  // ---- rows

  static getScheduleTaskConf(tripId: number): ScheduleTaskConf | undefined {
    return table('ScheduleTaskConf')?.[tripId];
  }

  static getScheduleTaskMsxNum(): number {
    return allTrips().length;
  }

  static getScheduleLevelConf(theme: number, level: number): ScheduleLevelConf | undefined {
    return table('ScheduleLevelConf')?.[theme]?.[level];
  }

  static getScheduleLevelList(theme: number): ScheduleLevelConf[] {
    return Object.values(table('ScheduleLevelConf')?.[theme] ?? {});
  }

  static getScheduleMiscConf(): ScheduleMiscConf | null {
    return table('ScheduleMiscConf');
  }

  static getScheduleExpConfs(theme: number): ScheduleExpConf[] {
    return Object.values(table('ScheduleExpConf')?.[theme] ?? {}).filter(Boolean);
  }

  static getEventConf(eventId: number): ScheduleEventConf | undefined {
    return table('ScheduleEventConf')?.[eventId];
  }

  static getEventConfs(tripId: number): ScheduleEventConf[] | undefined {
    return ScheduleConfHelp.events.get(tripId);
  }

  static getTaskConfByEventId(eventId: number): ScheduleTaskConf | undefined {
    return ScheduleConfHelp.getScheduleTaskConf(ScheduleConfHelp.getEventConf(eventId)?.taskId ?? 0);
  }

  // ---- lists of trips

  /** The open ones of a theme; with 0 of all themes. */
  static getScheduleTaskTypeList(theme: number): ScheduleTaskConf[] {
    return allTrips()
      .filter(trip => isUnlocked(trip) && (!theme || trip.type === theme))
      .sort((a, b) => a.id - b.id);
  }

  /** The open ones of a theme, and those that can be the next to open. */
  static getScheduleTaskList(theme: number): TripEntry[] {
    const isNear = ({ preTasks = {} }: ScheduleTaskConf) =>
      Object.keys(preTasks).every(id => model().getIsLock(Number(id)));
    return (tripsByTheme()[theme] ?? [])
      .filter(trip => isUnlocked(trip) || isNear(trip))
      .map(trip => ({ ...trip, ongoing: 0 as const, recommend: 0 as const }))
      .sort((a, b) => Number(isUnlocked(b)) - Number(isUnlocked(a)) || a.id - b.id);
  }

  /** All open ones: first the recommended, last those under way. */
  static getScheduleTaskAllList(): TripEntry[] {
    const underWay = new Set(queue().map(({ id }) => id));
    const themes = new Set([...underWay].map(id => ScheduleConfHelp.getScheduleTaskConf(id)?.type));
    const free = THEMES.map(theme => {
      return ScheduleConfHelp.getScheduleTaskList(theme)
        .filter(trip => isUnlocked(trip) && !underWay.has(trip.id))
        .sort(byWorth);
    });
    // The best of each theme, and after them whatever is best.
    const best = new Set(free.flatMap(([first]) => (first ? [first.id] : [])));
    for (const { id } of free.flat().sort(byWorth)) if (best.size < RECOMMENDED) best.add(id);
    return ScheduleConfHelp.getScheduleTaskTypeList(0)
      .map(
        (trip): TripEntry => ({
          ...trip,
          ongoing: underWay.has(trip.id) ? 1 : 0,
          recommend: best.has(trip.id) ? 1 : 0,
        }),
      )
      .sort(
        (a, b) =>
          a.ongoing - b.ongoing ||
          b.recommend - a.recommend ||
          Number(themes.has(a.type)) - Number(themes.has(b.type)) ||
          byWorth(a, b) ||
          a.id - b.id,
      );
  }

  // ---- what a trip may bring

  /** How often the trip still has to be made until the next one opens that waits for it. */
  static getPreTaskMinCount(tripId: number): number {
    const [next] = (ScheduleConfHelp.preTasksMap.get(tripId) ?? [])
      .filter(({ id }) => !model().getIsLock(id))
      .sort((a, b) => a.count - b.count);
    return next ? next.count - model().getFinished(next.id, tripId) : 0;
  }

  /** 1 when a trip of the theme waits for it. */
  static getIsNewTask(tripId: number, theme: number): 0 | 1 {
    const waits = (trip: TripEntry) => !isUnlocked(trip) && tripId in (trip.preTasks ?? {});
    return ScheduleConfHelp.getScheduleTaskList(theme).some(waits) ? 1 : 0;
  }

  /** 1 when something can still happen on it that brings clothes. */
  static getIsNewClothes(tripId: number): 0 | 1 {
    const hasClothes = ({ awards }: ScheduleEventConf) => awards.some(({ type }) => type === eItemType.CLOTHES);
    return unseenEvents(tripId).some(hasClothes) ? 1 : 0;
  }

  static getIsNewEvent(tripId: number): 0 | 1 {
    return unseenEvents(tripId).length ? 1 : 0;
  }

  /** A trip has ended, or another can begin. */
  static getScheduleRed(): boolean {
    if (!isOpen(SystemInfo.SCHEDULE)) return false;
    const canBegin = (model().getScheduleData()?.remainCnt ?? 0) > 0;
    return model()
      .getTaskList()
      .some(trip => (trip.id ? isHome(trip) : canBegin));
  }
}

/** The whole seconds until a trip ends. */
export function secondsLeft({ endTime = 0 }: Partial<Task>): number {
  return Math.floor(DateUtils.getLeftTime(DateUtils.formatClientTime(endTime)) / DateUtils.MS_PER_SECOND);
}

export function isHome(trip: Partial<Task>): boolean {
  return Boolean(trip.canFinish || (trip.endTime && secondsLeft(trip) <= 0));
}

function add<T>(lists: Map<number, T[]>, key: number, value: T): void {
  lists.set(key, [...(lists.get(key) ?? []), value]);
}

const model = () => App.getModel('ScheduleModel');
const allTrips = () => Object.values(table('ScheduleTaskConf') ?? {});
const tripsByTheme = derived(() => {
  return Object.fromEntries(THEMES.map(theme => [theme, allTrips().filter(({ type }) => type === theme)]));
});
const isUnlocked = ({ id }: ScheduleTaskConf) => model().getIsLock(id);
const queue = () =>
  model()
    .getTaskList()
    .filter((trip): trip is Task => Boolean(trip.id));

function unseenEvents(tripId: number): ScheduleEventConf[] {
  const seen = model().getScheduleData()?.eventIds ?? [];
  return (ScheduleConfHelp.getEventConfs(tripId) ?? []).filter(({ id }) => !seen.includes(id));
}

/** First whatever soon opens another trip, then what may bring clothes, then what may bring anything new. */
function byWorth(a: ScheduleTaskConf, b: ScheduleTaskConf): number {
  const [one, other] = [worthOf(a), worthOf(b)];
  return one.map((value, i) => value - other[i]!).find(Boolean) ?? 0;
}

function worthOf({ id, type }: ScheduleTaskConf): number[] {
  // With nothing left to make, the next trip waits for another one alone.
  const left = ScheduleConfHelp.getIsNewTask(id, type) && Math.max(0, ScheduleConfHelp.getPreTaskMinCount(id));
  return [left ? 0 : 1, left, -ScheduleConfHelp.getIsNewClothes(id), -ScheduleConfHelp.getIsNewEvent(id)];
}

registerClasses({ ScheduleConfHelp });
