import { vi } from 'vitest';
import { NewGuideMgr } from '#common/guide/NewGuideMgr';
import type { ViewConf } from '#common/ViewConf';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import type { BaseUxView } from '#core/windows/BaseUxView';
import { type DisplayObject, stage } from '#engine';
import { resources } from '#engine/assets/ResourceLoader';
import { ZipReader } from '#engine/assets/ZipReader';
import type { LoginView } from '#game/module/login/LoginView';
import type { MainUIView } from '#game/module/mainUI/MainUIView';
import { Main } from '#platform/Main';
import { loadFeatures } from '#server/features';
import { Game } from '#server/Game';
import type { Player } from '#server/Player';
import { Store } from '#server/Store';
import { TestClient, takeDown } from './client.ts';
import { ServerLine } from './ServerLine.ts';
import { travels } from './slowLine.ts';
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
    // Nothing depends on how busy the machine is: what has so many milliseconds for its work always finishes, and what
    // is unpacked beside the game's own thread is there at once.
    vi.useFakeTimers({ toFake: ['Date', 'performance', 'setTimeout', 'clearTimeout'], now: new Date(2026, 3, 10, 10) });
    vi.spyOn(ZipReader.prototype, 'read').mockImplementation(async function (this: ZipReader, name) {
      return this.take(name);
    });
    const server = new Game(new Store(), features, () => true);
    ServerLine.game = server;
    webInProcess(server);
    const { read } = new WorldFiles();
    resources.readFile = url => travels('file', () => read(url));
    const answer = fetch;
    vi.stubGlobal('fetch', (address: URL) => travels('web', () => answer(address)));
    vi.stubGlobal('WebSocket', ServerLine);
    vi.stubGlobal('AppVars', { res: '', phpUrl: 'http://web.test/', loadurl: 'http://reports.test/?', ...vars });
    const game = new WholeGame(server, null);
    NewGuideMgr.getInstance().bOpenGuide = true;
    stage.addChild(App.StageUtils.getUIStage());
    // Beneath the interface, as on the page: the worlds come next to it.
    stage.addChildAt(new Main(), 0);
    // It says what it loads and opens.
    vi.spyOn(console, 'log').mockImplementation(() => {});
    return game;
  }

  constructor(...args: ConstructorParameters<typeof TestClient>) {
    super(...args);
    vi.spyOn(App.TipsCtrl, 'popTip').mockImplementation(text => void this.toasts.push(text));
  }

  end(): void {
    takeDown();
    App.SceneMgr.clear();
    stage.removeChildren();
    vi.restoreAllMocks();
  }

  async until(isSo: () => boolean): Promise<void> {
    for (let i = 0; i < 3000 && !isSo(); i++) {
      await new Promise(setImmediate);
      this.pass(this.frameTime);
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

  async logsIn(account: string): Promise<void> {
    const login = await this.sees<LoginView>('LoginView');
    login.inputAccount.enter(account);
    if (!login.btnGou.selected) this.tap(login.btnGou);
    this.tap(login.btnStart);
  }

  /** Logs in and comes home, where the main screen shows. Somebody new gives herself a name on the way. */
  async comesHome(account: string): Promise<MainUIView> {
    await this.logsIn(account);
    await this.until(() => this.isHome());
    this.pass(500);
    return this.window<MainUIView>('MainUIView')!;
  }

  /** The main screen shows, with nothing before it, and the server knows who is there. */
  isHome(): boolean {
    return (
      Boolean(this.window('MainUIView')?.isShow()) &&
      !this.window('LoadingView') &&
      this.server.player(playerId()) !== undefined
    );
  }

  override get player(): Player {
    const player = this.server.player(playerId());
    if (!player) throw new Error('Nobody is in the game');
    return player;
  }

  /** Taps, and waits for what the web back end has to say to that. */
  async taps(object: DisplayObject): Promise<void> {
    this.tap(object);
    await this.webAnswers();
    await this.webAnswers();
  }
}

function playerId(): number {
  return App.getModel('RoleModel').attrValue(AttrEnum.actorId) ?? 0;
}
