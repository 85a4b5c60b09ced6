import { beforeAll, expect, it } from 'vitest';
import { isQuick } from '#proto/requestKinds';
import { Evening, visits } from './Evening.ts';
import { EXCEPTIONS } from './exceptions.ts';
import { type Ask, findAsks, kindOf } from './findAsks.ts';
import { difference, TRIALS, tryAsk } from './trials.ts';

/** So many files run side by side. */
const SHARES = 4;
/** Milliseconds: some windows have a dozen things to ask for. */
const PATIENCE = 180_000;

/**
 * Whatever happens to a tap that asks the server for something, all ends as after one good tap: when it is made again too
 * soon, when the line swallows the request, or the answer.
 *
 * Every window of the window table is opened for the player "played", as the test of all windows does it, with what its
 * folder's `windowSamples.ts` gives it. Everything in it is tapped: pages, rows, and the dialogs that come of it. What sends
 * a request goes through the trials. So a new window comes under this test by itself.
 *
 * Where `played` has nothing to ask for in a window, or only some of it, a file in `situations/` makes it so. That runs before
 * the window opens, in the client and the server of the test, and may give what to open it with:
 *
 *   export default {
 *     MailView: { 'a letter with gifts': having(player => write(player, GIFTS)) },
 *   } satisfies Situations;
 *
 * A failure names the window, the taps, what went wrong with them, and what she has or sees other than after one good tap.
 */
export function tryWindows(share: number): void {
  let evening: Evening;
  beforeAll(async () => {
    evening = await Evening.begin();
  });

  const keys = [...new Set(visits.map(({ key }) => key))];
  const mine = visits.filter(({ key }) => keys.indexOf(key) % SHARES === share - 1);
  /** What has been tried in one situation of a window isn't tried again in another. */
  const tried = new Set<string>();
  it.each(mine.map(visit => [visit.name, visit] as const))(
    '%s',
    async (_, visit) => {
      const faults: Record<string, string[]> = {};
      for (const ask of await findAsks(evening, visit)) {
        const what = [visit.key, kindOf(ask.path.at(-1)!), ask.request.id].join();
        if (tried.has(what)) continue;
        tried.add(what);
        const good = await tryAsk(evening, ask, 'one good tap');
        for (const trial of trialsOf(ask)) {
          const found = difference(good, await tryAsk(evening, ask, trial));
          if (found.length) faults[`${ask.path.join(', then ')}: ${trial}`] = found.slice(0, 8);
        }
      }
      expect(faults).toEqual({});
    },
    PATIENCE,
  );
}

function trialsOf({ path, request }: Ask): string[] {
  const [, ...trials] = Object.keys(TRIALS);
  const excepted = EXCEPTIONS[kindOf(path.at(-1)!)]?.trials ?? [];
  return trials.filter(trial => !excepted.includes(trial) && !(isQuick(request) && trial.startsWith('tapped')));
}
