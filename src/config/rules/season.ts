import { readDate } from '#core/time/localTime';
import type { table } from '../ConfigUtil.ts';
import type { PassConf, PassLevelConf } from '../rows/passCheck.ts';

/** What client and server reckon alike about the seasons of the evening school. */

type Find = typeof table;

/** The season that runs at a moment, or has run last: there is a break between two. */
export function seasonAt(find: Find, now: number): number {
  const begun = Object.entries(find('PassConf')).filter(([, row]) => readDate(row.startTime).getTime() <= now);
  return Math.max(0, ...begun.map(([id]) => Number(id)));
}

export function isOver({ endTime }: PassConf, now: number): boolean {
  return readDate(endTime).getTime() < now;
}

/** From the first level up. */
export function levelsOf(find: Find): PassLevelConf[] {
  return Object.values(find('PassLevelConf') ?? {}).filter(({ level }) => level > 0);
}

/** The experience that is missing for so many more levels. */
export function expFor(find: Find, count: number, { level, exp }: { level: number; exp: number }): number {
  const rows = Array.from({ length: count }, (_, i) => find('PassLevelConf')[level + i]);
  return Math.max(
    0,
    rows.reduce((sum, row) => sum + (row?.exp ?? 0), -exp),
  );
}
