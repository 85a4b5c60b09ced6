import type { Later } from '#engine/assets/files';
import { NoAnswer } from '#engine/net/HttpClient';
import { ServerLine } from './ServerLine.ts';

type Kind = 'script' | 'file' | 'web' | 'game';

/**
 * While it is slow, whatever the page asks for travels by itself, 0.3 to 15 seconds, and now and then gets lost. Each time
 * other kinds of things are the last to come.
 */
export const line = {
  isSlow: false,
  /** From 0 to 1. */
  lateness: {} as Partial<Record<Kind, number>>,

  become(isSlow: boolean): void {
    line.isSlow = isSlow;
    line.lateness = {};
    line.changeGame();
  },

  /** The game server's messages keep their order; how late they are changes all the time. */
  changeGame(): void {
    ServerLine.delay = line.isSlow ? lag('game') / 2 : 0;
  },
};

const LOST = 0.1;

function lag(kind: Kind): number {
  line.lateness[kind] ??= Math.random() < 0.5 ? 0.05 : 1;
  return 300 + Math.random() * line.lateness[kind] * 14_700;
}

export function travels<T>(kind: Kind, get: () => Later<T>): Later<T> {
  if (!line.isSlow) return get();
  const isLost = Math.random() < LOST;
  return new Promise(arrive => setTimeout(arrive, lag(kind))).then(() => {
    if (isLost) throw new NoAnswer('lost on the way');
    return get();
  });
}
