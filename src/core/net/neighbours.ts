import { App } from '../App.ts';
import { getClass } from '../classes.ts';

/** Counts who waits, and shows it or not, as its kind has it. */
interface BusySign {
  showLoading(): void;
  hideLoading(): void;
}

interface Services {
  DeviceUtils: { isLocation: boolean };
  /** For requests that ask for a busy sign. */
  EasyLoading: BusySign;
  /** The spinner over everything, which takes every touch. */
  EasyShowLoading: BusySign;
  SceneMgr: { clear(): void };
  DragonBonesFactory: { start(): void; stop(): void };
  WallowMgr: { curType: number };
}

interface Classes {
  GameEntrace: { initScene(): void; gotoLoadingScene(): void };
  NewGuideMgr: { clearProgress(): void };
  GameSceneView: { bChangeGameSceneState: boolean; gameSceneStateObjArr: object[] };
}

/**
 * What the connection asks of the rooms above it. Who is missing is passed over, so that the connection also works
 * alone: in a test, in a tool, in a client without windows.
 */
export const neighbours = App as unknown as Readonly<Partial<Services>>;

export function neighbourClass<K extends keyof Classes>(name: K): Classes[K] | undefined {
  return getClass(name) as unknown as Classes[K] | undefined;
}

/** After a reconnect the server must be told again who this is. */
export function logInAgain(): void {
  const { srvid, user, pwd } = globalThis.AppVars ?? {};
  const model = App.models.LoginModel as { isRelogin?: boolean } | undefined;
  const ctrl = App.ctrls.LoginCtrl as { CCheckPwd?(): void } | undefined;
  // The role list that follows changes no scene.
  if (model) model.isRelogin = true;
  if (srvid && user && pwd) ctrl?.CCheckPwd?.();
}
