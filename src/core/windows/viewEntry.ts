import type { ViewConfEntry } from '#common/ViewConf';
import { App } from '../App.ts';

/** The window table's entry of that key. */
export function viewEntry(key: string): ViewConfEntry | undefined {
  return (App.ViewConf as Record<string, ViewConfEntry | undefined>)[key];
}

/** A window that covers everything beneath it. */
export function isUpperCoverView(key: string): boolean {
  const entry = viewEntry(key);
  return Boolean(entry?.isFullScreen || entry?.background);
}
