import { vi } from 'vitest';
import { stage } from '#engine';
import { allGuilds } from '#server/guilds/guilds';
import type { TestClient } from '../client.ts';
import { pointOn } from '../reach.ts';
import { ServerLine } from '../ServerLine.ts';
import type { Evening } from './Evening.ts';
import { type Ask, LATER, openWindows, tapAt, thingAt } from './findAsks.ts';

/** All that has come of a tap. */
export interface Outcome {
  owns: object;
  windows: string[];
  told: string[];
}

/** The line is found dead after five seconds; then she has to come in again. */
const LONG = 6000;
const REST = 6000;

/** What happens around a tap. What begins when the line is back has as much time as after a good one. */
export const TRIALS: Record<string, (tap: () => void, pass: (ms: number) => void) => void> = {
  'one good tap'(tap, pass) {
    tap();
    pass(LONG);
  },
  /** The second tap is no double tap any more, but the answer isn't there yet. */
  'tapped again on a slow line'(tap, pass) {
    ServerLine.delay = 300;
    tap();
    pass(350);
    tap();
    pass(LONG - 350);
  },
  'tapped twice'(tap, pass) {
    tap();
    pass(150);
    tap();
    pass(LONG - 150);
  },
  'the answer is lost'(tap, pass) {
    ServerLine.isMute = true;
    tap();
    pass(LONG);
    ServerLine.isMute = false;
    pass(LONG);
  },
  'the request is lost'(tap, pass) {
    ServerLine.isDead = true;
    tap();
    pass(LONG);
    ServerLine.isDead = false;
    pass(LONG);
  },
};

export async function tryAsk(evening: Evening, { visit, path }: Ask, trial: keyof typeof TRIALS): Promise<Outcome> {
  await evening.open(visit);
  const { game } = evening;
  for (const place of path.slice(0, -1)) {
    tapAt(place);
    game.pass(LATER);
  }
  evening.toasts.length = 0;
  const button = thingAt(path.at(-1)!);
  const point = button && pointOn(button);
  if (!point) throw new Error(`${path.at(-1)} is out of reach`);
  TRIALS[trial]!(
    () => stage.tap(point.x, point.y),
    // In short steps: the server's clock goes ahead of the client's in each.
    ms => {
      const step = ms < 1000 ? 50 : 200;
      for (let left = ms; left > 0; left -= step) game.pass(Math.min(step, left));
    },
  );
  comeToRest(game);
  const windows = openWindows().filter(key => !PASSING.includes(key));
  // Whoever wants to answer her has done so.
  vi.setSystemTime(Date.now() + 60_000);
  game.pass(1200);
  return { owns: ownsOf(evening), windows: windows.sort(), told: [...new Set(evening.toasts)] };
}

/** Until no window has come or gone for a while: some are steps of a show, which begins with the answer. */
function comeToRest(game: TestClient): void {
  let windows = '';
  for (let rest = 0; rest < REST; rest += 600) {
    game.pass(600);
    if (openWindows().join() !== windows) rest = 0;
    windows = openWindows().join();
  }
}

/**
 * They come and go by themselves. A piece that came while the line was dead lies in her closet as a new one, without a popup
 * of its own.
 */
const PASSING = ['HorseRaceLampPanel', 'QuestNewTipsView', 'AchieveNewTaskTips', 'ClothesGetNewTipsView'];

/** What the server keeps for her, but for what the client notes there for itself. */
function ownsOf({ game }: Evening): object {
  const { name, state } = structuredClone(game.player.file);
  Object.assign(state.role!, { clientData: '', settings: [] });
  return { ...state, name, guilds: structuredClone(allGuilds(game.server)) };
}

/**
 * What the shops have earned for her since they were last counted; the numbers that lines of a chat get; whether she has
 * looked at a letter that lies behind a dialog.
 */
const BY_THE_WAY =
  /^\.owns\.(mail\.mails\.\d+\.isRead|business\.(rest|made|best)|plot\.goldBefore|role\.\w+Speed|chat\.lines\.\d+\.id)/;

/** Where two outcomes differ: ".owns.role.diamond: 10, not 20". Whatever goes with the time may be a little more, or less. */
export function difference(one: unknown, other: unknown, at = ''): string[] {
  if (one === other || BY_THE_WAY.test(at) || isNearly(one, other)) return [];
  // What went well shows anyway; but nothing may be told that isn't so.
  if (at === '.told')
    return difference(
      [],
      (other as string[]).filter(text => !(one as string[]).includes(text)),
      '.tells',
    );
  if (typeof one !== 'object' || typeof other !== 'object' || !one || !other) {
    return [`${at}: ${JSON.stringify(other)}, not ${JSON.stringify(one)}`];
  }
  const names = new Set([...Object.keys(one), ...Object.keys(other)]);
  return [...names].flatMap(name => difference(Reflect.get(one, name), Reflect.get(other, name), `${at}.${name}`));
}

function isNearly(one: unknown, other: unknown): boolean {
  const isMuch = typeof one === 'number' && typeof other === 'number' && one > 5000;
  return isMuch && Math.abs(one - other) < one / 100;
}
