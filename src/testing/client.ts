import { vi } from 'vitest';
import { NewGuideMgr } from '#common/guide/NewGuideMgr';
import { LayerManager } from '#common/LayerManager';
import type { ViewConf } from '#common/ViewConf';
import { App } from '#core/App';
import type { CallFunc } from '#core/CallFunc';
import { touchBegan } from '#core/stage/doubleTap';
import { unlock } from '#core/utils/touch';
import type { BaseUxView } from '#core/windows/BaseUxView';
import { type DisplayObject, frame, Group, Label, pass, stage, Tween } from '#engine';
import { intervalsFollowClock } from '#engine/net/Interval';
import { fitToScreen } from '#platform/fitToScreen';
import { initPlatform } from '#platform/platform';
import type { Start } from '#server/feature';
import { loadFeatures } from '#server/features';
import { Game } from '#server/Game';
import type { Player } from '#server/Player';
import { Store } from '#server/Store';
import { tables } from '#server/tables';
import { composeForTests } from './compose.ts';
import { logIn } from './logIn.ts';
import { openWindow } from './openWindow.ts';
import { placeOf } from './reach.ts';
import { ServerLine } from './ServerLine.ts';
import { worldTexts } from './texts.ts';
import { webInProcess } from './web.ts';

export interface ClientOptions {
  /** Who plays: somebody who has done so for weeks, a new player, or nobody, without a server. */
  player?: Start | null;
  /** Tables in place of the demo world's. */
  tables?: Record<string, object>;
  texts?: Record<string, string>;
  /** A server that is running already, with its tables, for a player who comes again. */
  server?: Game;
}

const features = await loadFeatures();
intervalsFollowClock();
await composeForTests();
initPlatform();

/**
 * The whole client without a screen, with the demo world's tables and texts, and with its server in the same process:
 *
 *   const game = await startClient();
 *   const panel = game.openWindow<NameEditPanel>('NameEditPanel');
 *   game.tap(panel.btnRandom);
 *   expect(panel.txtName.text).not.toBe('');
 *
 * Time passes only by hand. Each start begins anew, as after a log-out.
 */
export async function startClient({ player = 'played', server, ...world }: ClientOptions = {}): Promise<TestClient> {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 3, 10, 10) });
  takeDown();
  // Who opens a window here wants to use it, not to be led through it.
  NewGuideMgr.getInstance().bOpenGuide = false;
  if (!server) {
    App._C.setTables({ ...structuredClone(tables()), ...world.tables } as object);
    App._T.setTexts({ ...worldTexts(), ...world.texts });
  }
  const game = server ?? new Game(new Store(), features, () => true);
  ServerLine.game = game;
  webInProcess(game);
  vi.stubGlobal('WebSocket', ServerLine);
  vi.stubGlobal('AppVars', { res: '', pf: 'k2pilot', phpUrl: 'http://web.test/' });
  App.Http.initServer(AppVars.phpUrl!);
  App.CtrlMgr.initControl();
  // Whoever tries one window needs nobody to lead her.
  NewGuideMgr.getInstance().bOpenGuide = false;
  const { UI_MAIN, UI_SYSTEM, UI_BEFORE_SYSTEM, UI_BEHIND_POPUP, UI_POPUP, UI_TIPS, UI_GUIDE, GM } = LayerManager;
  for (const layer of [UI_MAIN, UI_SYSTEM, UI_BEFORE_SYSTEM, UI_BEHIND_POPUP, UI_POPUP, UI_TIPS, UI_GUIDE, GM]) {
    App.StageUtils.getUIStage().addChild(layer);
  }
  UI_MAIN.addChild(LayerManager.UI_SCENE);
  App.StageUtils.startFullscreenAdaptation(720, 1280, fitToScreen);
  return new TestClient(game, player && logIn(game, player));
}

/** Ends the game before: nothing of it hears or does anything more. */
export function takeDown(): void {
  App.Session.close();
  App.Session.reset();
  App.Session.forget();
  App.DragonBonesFactory.stop();
  App.TimerMgr.clearAll();
  App.DragonBonesFactory.start();
  Tween.removeAllTweens();
  App.CtrlMgr.clear();
  NewGuideMgr.getInstance().clearProgress();
  App.ViewMgr.clear();
  App.StageUtils.getUIStage().removeChildren();
  unlock();
}

export class TestClient {
  /** Milliseconds: longer on a slow phone. */
  frameTime = 16;

  constructor(
    readonly server: Game,
    private readonly who: Player | null,
  ) {}

  /** The player as the server knows her. */
  get player(): Player {
    if (!this.who) throw new Error('Nobody plays');
    return this.who;
  }

  /** Opens a window and waits until its animation has ended. */
  openWindow<V extends BaseUxView>(key: keyof typeof ViewConf, params: unknown[] = [], closeCb?: CallFunc): V {
    const view = openWindow<V>(key, params, closeCb);
    this.pass(600);
    return view;
  }

  /** A window that has opened; null when it hasn't, or has closed. */
  window<V extends BaseUxView>(key: keyof typeof ViewConf): V | null {
    return App.ViewMgr.isShow(key) ? (App.ViewMgr.getView<V>(key) ?? null) : null;
  }

  /** Taps the middle of an object, as a finger does: what is hidden, covered or dead fails. What follows has its time. */
  tap(object: DisplayObject): void {
    const hindrance = this.tryTap(object);
    if (hindrance) throw new Error(`${placeOf(object)} cannot be tapped: ${hindrance}`);
  }

  /** Taps it if a finger reaches it; else nothing happens, and it says what is in the way. */
  tryTap(object: DisplayObject): string {
    frame(0);
    if (!object.stage) return 'it is gone';
    const { x, y } = object.localToStage(object.width / 2, object.height / 2);
    const taken = stage.objectAt(x, y);
    const isReached = taken !== stage && (taken.isWithin(object) || object.isWithin(taken));
    if (!isReached) return `${placeOf(taken)} is there`;
    stage.tap(x, y);
    this.pass(100);
    return '';
  }

  /** Taps a place again and again, with a finger that the game's guard against double taps knows of. */
  drum(x: number, y: number, times = 2, pause = 100): void {
    stage.onFinger = touchBegan;
    for (let i = 0; i < times; i++) {
      stage.tap(x, y);
      this.pass(pause);
    }
    stage.onFinger = null;
  }

  /** All that the object says, from the top down; nothing that the player can't see. */
  textOf(object: DisplayObject): string {
    return textsOf(object).join(' ');
  }

  /** Lets time pass, on the server too. */
  pass(ms: number): void {
    vi.advanceTimersByTime(ms);
    pass(ms, this.frameTime);
  }

  /** Lets the web back end answer, which takes no time. */
  async webAnswers(): Promise<void> {
    for (let i = 0; i < 5; i++) await new Promise(setImmediate);
    this.pass(16);
  }
}

function textsOf(object: DisplayObject): string[] {
  if (!object.visible) return [];
  if (object instanceof Label) return object.text ? [object.text] : [];
  return object instanceof Group ? object.children.flatMap(textsOf) : [];
}
