import { vi } from 'vitest';
import { ViewConf } from '#common/ViewConf';
import { App } from '#core/App';
import { getClass } from '#core/classes';
import { listenToTaps } from '#core/stage/stageTap';
import type { BaseUxView } from '#core/windows/BaseUxView';
import type { PlayerFile, Store } from '#server/Store';
import { startClient, type TestClient, takeDown } from '../client.ts';
import { ServerLine } from '../ServerLine.ts';

export type Key = keyof typeof ViewConf;

/** What has to be so that a window has something to ask for: see `tryWindows`. */
export type Situations = Partial<Record<Key, Record<string, Situation>>>;
// biome-ignore lint/suspicious/noConfusingVoidType: most have nothing to give
export type Situation = (game: TestClient) => unknown[] | void;

/** A window, as it opens in a situation. */
export interface Visit {
  name: string;
  key: Key;
  prepare?: Situation;
}

const samples: Partial<Record<Key, () => unknown[]>> = Object.assign(
  {},
  ...defaultsOf(import.meta.glob<{ default: object }>('../../**/windowSamples.ts', { eager: true })),
);
const situations = defaultsOf(import.meta.glob<{ default: Situations }>('./situations/*.ts', { eager: true }));

/** The situation without a name takes the place of the usual one. */
export const visits: readonly Visit[] = (Object.keys(ViewConf) as Key[]).filter(getClass).flatMap(key => {
  const { '': prepare, ...others }: Record<string, Situation> = Object.assign({}, ...situations.map(file => file[key]));
  const more = Object.entries(others).map(([name, one]) => ({ name: `${key}, ${name}`, key, prepare: one }));
  return [{ name: key, key, prepare }, ...more];
});

/** The same evening of the same player, as often as one likes: what was done in it is undone before the next. */
export class Evening {
  game!: TestClient;
  /** What she was told in passing. */
  toasts: string[] = [];
  /** Files of players, and parts of the world, as they were. */
  private readonly before = new Map<PlayerFile | string, string>();
  private readonly changed = new Set<PlayerFile | string>();

  static async begin(): Promise<Evening> {
    listenToTaps();
    const evening = new Evening();
    evening.game = await startClient();
    evening.remember(evening.game.server.store);
    return evening;
  }

  async open(visit: Visit): Promise<BaseUxView> {
    await this.beginAnew();
    return this.openHere(visit);
  }

  openHere({ key, prepare }: Visit): BaseUxView {
    App.ViewMgr.clear();
    const { game } = this;
    const layer = ViewConf[key].Parent;
    if (!layer.stage) App.StageUtils.getUIStage().addChild(layer);
    const view = game.openWindow(key, prepare?.(game) ?? samples[key]?.());
    game.pass(1200);
    return view;
  }

  async beginAnew(): Promise<void> {
    Object.assign(ServerLine, { isDead: false, isMute: false, delay: 0 });
    takeDown();
    vi.restoreAllMocks();
    // Whatever is drawn comes out the same, however late.
    vi.spyOn(Math, 'random').mockReturnValue(0.4);
    for (const silent of ['log', 'warn', 'error'] as const) vi.spyOn(console, silent).mockImplementation(() => {});
    const { server } = this.game;
    this.undo(server.store);
    this.game = await startClient({ server });
    this.game.frameTime = 100;
    this.toasts = [];
    vi.spyOn(App.TipsCtrl, 'popTip').mockImplementation(text => void this.toasts.push(text));
  }

  private remember(store: Store): void {
    for (const file of store.all()) this.before.set(file, JSON.stringify(file));
    for (const [name, part] of Object.entries(worldOf(store))) this.before.set(name, JSON.stringify(part));
    store.save = file => void this.changed.add(file);
    store.savePart = name => void this.changed.add(name);
  }

  private undo(store: Store): void {
    const world = worldOf(store);
    for (const thing of this.changed) {
      const was = this.before.get(thing);
      const now = typeof thing === 'string' ? world[thing]! : thing;
      for (const name of Object.keys(now)) Reflect.deleteProperty(now, name);
      if (was) Object.assign(now, JSON.parse(was));
      else if (typeof thing === 'string') delete world[thing];
      else store.remove(thing.actorId);
    }
    this.changed.clear();
  }
}

/** What belongs to nobody alone. */
const worldOf = (store: Store) => (store as unknown as { world: Record<string, object> }).world;

function defaultsOf<T>(files: Record<string, { default: T }>): T[] {
  return Object.values(files).map(file => file.default);
}
