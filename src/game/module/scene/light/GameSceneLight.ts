import { App } from '#core/App';
import type { GameSceneView } from '../GameSceneView.ts';

/** The light in the city: also the folder in which its pictures of that light lie. */
export enum GameSceneState {
  DAY = 1,
  NIGHT = 2,
}

/** Something that looks different by day and by night. */
export interface IGameSceneStateObj {
  /** Lower ones begin first. */
  readonly priority: number;
  /** The light that it is to show. */
  sceneState: GameSceneState;
  /** At once, without waiting and fading. */
  bForceUpdate: boolean;
  /** False from the beginning of its change to the end. */
  bChangeEnd: boolean;
  updateState(): void;
}

export const BUSY = '正在切换状态中，无法完成切换';
const SECOND = 1000;
const CLOUDS_OUT = { slowly: 10, forced: 1 };

/** The light of the city, and the change from one to the other, which takes about 20 seconds. */
export class GameSceneLight {
  static currGameSceneState = GameSceneState.DAY;
  /** A change is under way. */
  static bChangeGameSceneState = false;
  /** All that follows the light and shows at the moment. */
  static gameSceneStateObjArr: IGameSceneStateObj[] = [];
  /** The seconds in which the clouds have last left. They come back after twice as long. */
  static cloudOutTime = CLOUDS_OUT.slowly;

  /** Only a forced change interrupts another. */
  static setGameSceneState(state: GameSceneState, force = false): void {
    const light = GameSceneLight;
    if (state === light.currGameSceneState) return;
    if (light.bChangeGameSceneState && !force) return App.TipsCtrl.popTip(BUSY);
    light.currGameSceneState = state;
    light.bChangeGameSceneState = true;
    if (state !== GameSceneState.DAY) city()?.cloudOut(force ? CLOUDS_OUT.forced : CLOUDS_OUT.slowly);
    light.onUpdateSceneStateObj(force);
    const { TimerMgr } = App;
    if (state === GameSceneState.DAY && !TimerMgr.isExists(light.delayStartMovers, light)) {
      TimerMgr.doTimer(2 * light.cloudOutTime * SECOND, 1, light.delayStartMovers, light);
    }
    TimerMgr.remove(light.onUpdateChangeEnd, light);
    TimerMgr.doTimer(SECOND, 0, light.onUpdateChangeEnd, light);
  }

  private static onUpdateSceneStateObj(force: boolean): void {
    for (const object of [...GameSceneLight.gameSceneStateObjArr].sort((a, b) => a.priority - b.priority)) {
      object.bForceUpdate = force;
      object.sceneState = GameSceneLight.currGameSceneState;
      object.updateState();
    }
  }

  private static onUpdateChangeEnd(): void {
    if (!GameSceneLight.gameSceneStateObjArr.every(object => object.bChangeEnd)) return;
    GameSceneLight.bChangeGameSceneState = false;
    App.TimerMgr.remove(GameSceneLight.onUpdateChangeEnd, GameSceneLight);
  }

  /** By then the player may be elsewhere: the map begins by itself when it shows again. */
  private static delayStartMovers(): void {
    const map = city();
    if (map?.visible) map.startMovers();
  }

  /** The map has gone, and the next one begins by day. */
  static reset(): void {
    App.TimerMgr.removeAll(GameSceneLight);
    GameSceneLight.currGameSceneState = GameSceneState.DAY;
    GameSceneLight.bChangeGameSceneState = false;
    GameSceneLight.gameSceneStateObjArr = [];
    GameSceneLight.cloudOutTime = CLOUDS_OUT.slowly;
  }
}

const city = () => App.ViewMgr.getView<GameSceneView>('GameSceneView');
