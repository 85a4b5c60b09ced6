import { UIDBEffect } from '#avatar/entities/UIDBEffect';
import { Group, Tween } from '#engine';
import type { GameSceneState } from './GameSceneLight.ts';
import { LightHook } from './LightHook.ts';

/** An effect that is there in one light only. */
export class GameSceneStateEff extends LightHook {
  private sprite: Group | null = null;
  private effect: UIDBEffect | null = null;

  constructor(
    private readonly container: Group,
    private readonly effectName: string,
    private readonly shownIn: GameSceneState,
    waitTime: number,
    tweenTime: number,
  ) {
    super(2, waitTime, tweenTime);
    this.livesWith(container);
  }

  protected override change(ms: number): void {
    const isShown = this.shownIn === this.sceneState;
    if (!isShown && !this.effect) return this.end();
    if (!this.sprite) {
      this.sprite = this.container.addChild(new Group());
      this.effect = new UIDBEffect(this.effectName, this.sprite, this.effectName, this.effectName);
    }
    const { sprite } = this;
    sprite.alpha = isShown ? 0 : 1;
    Tween.get(sprite, { override: true })
      .to({ alpha: isShown ? 1 : 0 }, ms)
      .call(() => {
        if (!isShown) this.release();
        this.end();
      });
  }

  protected override unregister(): void {
    this.release();
    super.unregister();
  }

  private release(): void {
    this.effect?.destroy();
    if (this.sprite) Tween.removeTweens(this.sprite);
    this.sprite?.removeFromParent();
    this.effect = this.sprite = null;
  }
}
