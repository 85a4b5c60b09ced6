import { AverageUtils } from '#avatar/AverageUtils';
import { RES_DIR_UI } from '#core/res/directories';
import { Box, Ev, Group, Image } from '#engine';
import type { ILoadingCom } from './EasyLoading.ts';

/** A reel of thread that turns in the middle of the stage, and a veil that takes every touch. */
export class TurnAreaLoadingCom extends Group implements ILoadingCom {
  /** Degrees a millisecond. */
  speed = 0.6;

  private readonly veil = new Box({ fill: 0x000000, fillAlpha: 0.1 });
  private readonly reel = new Image(`${RES_DIR_UI}login/com_load_reel.png`);
  private readonly averageUtils = new AverageUtils();

  constructor() {
    super();
    this.percentWidth = this.percentHeight = 100;
    this.veil.percentWidth = this.veil.percentHeight = 100;
    this.veil.touchEnabled = true;
    this.reel.touchEnabled = false;
    for (const object of [this, this.reel]) object.on(Ev.RESIZE, this.centre, this);
    this.addChild(this.veil);
    this.addChild(this.reel);
    this.hide(false);
  }

  show(): void {
    this.visible = true;
  }

  update(elapsed: number): boolean {
    this.averageUtils.push(this.speed * elapsed);
    this.reel.rotation += this.averageUtils.getValue();
    return false;
  }

  hide(removeFromStage: boolean): void {
    this.visible = false;
    if (removeFromStage) this.removeFromParent();
  }

  /** The reel turns about its own middle. */
  private centre(): void {
    const { reel } = this;
    reel.anchorX = reel.width / 2;
    reel.anchorY = reel.height / 2;
    reel.x = this.width / 2;
    reel.y = this.height / 2;
  }
}
