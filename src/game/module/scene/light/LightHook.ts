import { type DisplayObject, Ev, Tween } from '#engine';
import { GameSceneLight, type IGameSceneStateObj } from './GameSceneLight.ts';

/** What follows the city's light: it waits a little, so that not everything changes at once, and then changes slowly. */
export abstract class LightHook implements IGameSceneStateObj {
  sceneState = GameSceneLight.currGameSceneState;
  bForceUpdate = false;
  bChangeEnd = true;

  constructor(
    readonly priority: number,
    readonly waitTime: number,
    readonly tweenTime: number,
  ) {}

  updateState(): void {
    this.bChangeEnd = false;
    Tween.removeTweens(this);
    if (this.bForceUpdate) this.change(0);
    else
      Tween.get<LightHook>(this)
        .wait(this.waitTime)
        .call(() => this.change(this.tweenTime));
  }

  /** Shows `sceneState` within these milliseconds, and calls `end` then. */
  protected abstract change(ms: number): void;

  protected end(): void {
    this.bChangeEnd = true;
    this.bForceUpdate = false;
  }

  /** What comes later than the light catches up with it. */
  protected register(): void {
    const { gameSceneStateObjArr, currGameSceneState } = GameSceneLight;
    if (!gameSceneStateObjArr.includes(this)) gameSceneStateObjArr.push(this);
    if (this.sceneState === currGameSceneState) return;
    this.sceneState = currGameSceneState;
    this.bForceUpdate = true;
    this.updateState();
  }

  protected unregister(): void {
    Tween.removeTweens(this);
    this.end();
    const { gameSceneStateObjArr } = GameSceneLight;
    const at = gameSceneStateObjArr.indexOf(this);
    if (at >= 0) gameSceneStateObjArr.splice(at, 1);
  }

  /** It counts as long as this is on the stage. */
  protected livesWith(object: DisplayObject): void {
    object.on(Ev.ADDED, this.register, this);
    object.on(Ev.REMOVED, this.unregister, this);
    if (object.stage) this.register();
  }
}
