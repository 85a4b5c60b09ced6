import { App } from '#core/App';
import { table } from './ConfigUtil.ts';
import { I18NUtil } from './I18NUtil.ts';
import type { WayViewConf } from './rows/ways.ts';
import { eSystemName, SystemNoAd } from './SystemInfo.ts';

/** A place to get or to use something, as item and garment tips list it. */
export interface GetWayEntry {
  text: string;
  /** Where it leads: a window, a system, what they are opened with. */
  view?: string;
  sysId?: number;
  param?: unknown[];
  /** Only in the lists of garments. */
  activityId?: number;
}

/** The entries of these ways, without those that the edition with adverts doesn't have. */
export function wayEntries(ids: readonly number[] = [], withActivity = false): GetWayEntry[] {
  const { isAd } = globalThis.AppVars ?? {};
  return ids
    .map(id => table('WayViewConf')[id]!)
    .filter(way => !isAd || !(way.isRecharge || SystemNoAd.includes(way.sysId ?? 0)))
    .map(way => {
      const { view, sysId, param, activityId } = way;
      return { text: nameOf(way), view, sysId, param, ...(withActivity && { activityId }) };
    });
}

function nameOf({ name, sysId, view }: WayViewConf): string {
  if (name) return name;
  if (sysId) return eSystemName[sysId as keyof typeof eSystemName] ?? '';
  const title = App.ViewConf?.[view as keyof typeof App.ViewConf]?.name;
  return (title && I18NUtil.getInstance().find(title)) || '未知';
}
