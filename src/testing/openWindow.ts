import { ViewConf } from '#common/ViewConf';
import { App } from '#core/App';
import type { CallFunc } from '#core/CallFunc';
import { getClass } from '#core/classes';
import type { BaseUxView } from '#core/windows/BaseUxView';

/** Opens a window, or says what keeps it from opening. */
export function openWindow<V extends BaseUxView>(
  key: keyof typeof ViewConf,
  params: unknown[] = [],
  closeCb?: CallFunc,
): V {
  if (!ViewConf[key]) throw new Error(`${key} does not stand in the window table, common/ViewConf.ts`);
  if (!getClass(key)) throw new Error(`${key} is not built yet, or its feature's windows.ts does not export it`);
  const view = App.ViewMgr.open<V>(ViewConf[key], params, closeCb);
  if (!view) throw new Error(`${key} did not open: it failed, or waits until another window has closed`);
  return view;
}
