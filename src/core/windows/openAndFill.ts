import type { ViewConfEntry } from '#common/ViewConf';
import type { DisplayObject, EngineEvent } from '#engine';
import { App } from '../App.ts';
import type { CallFunc } from '../CallFunc.ts';

type Fill = (view: DisplayObject) => void;

/** What windows that wait for their turn are to show once they open, by their keys. */
const waiting = new Map<string, Fill>();

/** Opens a window and gives it its content: at once, or when the window that it has to wait for has closed. */
export function openAndFill<V extends DisplayObject>(
  entry: ViewConfEntry,
  params: unknown[] | null,
  fill: (view: V) => void,
  closeCb: CallFunc | null = null,
): void {
  const { ViewMgr } = App;
  waiting.delete(entry.key);
  const view = ViewMgr.open(entry, params, closeCb);
  if (view) return fill(view as unknown as V);
  waiting.set(entry.key, fill as Fill);
  ViewMgr.addEventListener('VIEW_OPEN', opened, waiting);
}

function opened(event: EngineEvent): void {
  const { viewKey } = event.data as { viewKey: string };
  const fill = waiting.get(viewKey);
  const view = fill && App.ViewMgr.getView(viewKey);
  if (!view) return;
  waiting.delete(viewKey);
  fill(view);
}
