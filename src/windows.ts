import type { Class } from './core/classes.ts';

/** The windows of all features, which make one later part of the script. */
export const windows = import.meta.glob<{ default?: Record<string, Class> }>('./game/module/*/windows.ts', {
  eager: true,
});
