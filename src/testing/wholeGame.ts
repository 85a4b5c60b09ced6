import { vi } from 'vitest';
import type { ViewConf } from '#common/ViewConf';
import { App } from '#core/App';
import type { BaseUxView } from '#core/BaseUxView';
import { type DisplayObject, stage } from '#engine';
import { resources } from '#engine/assets/ResourceLoader';
import { loadFeatures } from '#server/features';
import { Game } from '#server/Game';
import { Store } from '#server/Store';
import { Main } from '../platform/Main.ts';
import { TestClient } from './client.ts';
import { ServerLine } from './ServerLine.ts';
import { webInProcess } from './web.ts';
import { WorldFiles } from './worldFiles.ts';

const features = await loadFeatures();

/**
 * The client from its very start, as a page or the shell opens it, and its server in the same process. Time passes by
 * hand here too; `until` lets it pass, and lets what runs beside the game's own thread have its turn.
 */
export class WholeGame extends TestClient {
  /** What the player was told in passing. */
  readonly toasts: string[] = [];

  static start(vars: object = {}): WholeGame {
    vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 3, 10, 10) });
    const server = new Game(new Store(), features);
    ServerLine.game = server;
    webInProcess(server);
    resources.readFile = new WorldFiles().read;
    vi.stubGlobal('WebSocket', ServerLine);
    vi.stubGlobal('AppVars', { res: '', phpUrl: 'http://web.test/', loadurl: 'http://reports.test/?', ...vars });
    const game = new WholeGame(server, null);
    stage.addChild(App.StageUtils.getUIStage());
    stage.addChild(new Main());
    // It says what it loads and opens.
    vi.spyOn(console, 'log').mockImplementation(() => {});
    return game;
  }

  constructor(...args: ConstructorParameters<typeof TestClient>) {
    super(...args);
    vi.spyOn(App.TipsCtrl, 'popTip').mockImplementation(text => void this.toasts.push(text));
  }

  end(): void {
    App.Session.close();
    App.Session.reset();
    App.SceneMgr.clear();
    App.DragonBonesFactory.stop();
    App.TimerMgr.clearAll();
    App.DragonBonesFactory.start();
    stage.removeChildren();
    vi.restoreAllMocks();
  }

  async until(isSo: () => boolean): Promise<void> {
    for (let i = 0; i < 3000 && !isSo(); i++) {
      await new Promise(setImmediate);
      this.pass(16);
    }
    if (!isSo()) throw new Error(`It never came to this: ${isSo}\nOpen are ${App.ViewMgr.openViews()}`);
  }

  /** Waits until a window shows. */
  async sees<V extends BaseUxView>(key: keyof typeof ViewConf): Promise<V> {
    await this.until(() => this.window(key)?.isShow() ?? false);
    // Its opening ends, and what follows from that.
    this.pass(500);
    return this.window<V>(key)!;
  }

  /** Taps, and waits for what the web back end has to say to that. */
  async taps(object: DisplayObject): Promise<void> {
    this.tap(object);
    await this.webAnswers();
    await this.webAnswers();
  }
}
