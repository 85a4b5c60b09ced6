import type { DisplayObject } from '#engine';
import type { GameSceneState } from './GameSceneLight.ts';
import { LightHook } from './LightHook.ts';

type Change = (light: GameSceneState, ms: number, done: () => void) => void;

/** For what draws its change itself: houses, the airship. */
export class GameSceneStateObj extends LightHook {
  constructor(
    host: DisplayObject,
    private readonly draw: Change,
    waitTime = 0,
    tweenTime = 1000,
  ) {
    super(3, waitTime, tweenTime);
    this.livesWith(host);
  }

  protected override change(ms: number): void {
    this.draw(this.sceneState, ms, () => this.end());
  }
}
