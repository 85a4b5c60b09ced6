import { CloudConfHelp } from '#config/helpers/CloudConfHelp';
import type { Span } from '#config/rows/scene';
import { RandomUtils } from '#core/numbers/RandomUtils';
import { RES_DIS_SCENE_CLOUD } from '#core/res/directories';
import { type Group, Image } from '#engine';

/** The largest x in the sky. There new clouds come in. */
export const MAX_W = 2160;

/** By the clouds' ids. */
const DEF_SIZE: Record<number, readonly [width: number, height: number]> = {
  1: [680, 256],
  2: [417, 191],
  3: [440, 161],
  4: [213, 95],
};

/** A whole number of the span, both ends included. */
export function within([from, to = from]: Span): number {
  return RandomUtils.getInstance().limitInteger(from, to);
}

/** A cloud, which drifts to the left. */
export class CloudObj {
  private readonly image = new Image();
  /** Pixels a millisecond. */
  private speed = 0;

  constructor(layers: readonly Group[], cloudId: number) {
    this.reinit(layers, cloudId);
  }

  /** Pools give used ones again. */
  reinit(layers: readonly Group[], cloudId: number): void {
    const { res, layer, yArea, sArea } = CloudConfHelp.getCloudConf(cloudId)!;
    const [width, height] = DEF_SIZE[cloudId]!;
    const source = `${RES_DIS_SCENE_CLOUD}${RandomUtils.getInstance().randomArray(res)}.png`;
    this.speed = within(sArea) / 1000;
    Object.assign(this.image, { source, width, height, x: 0, y: within(yArea), includeInLayout: false });
    this.alpha = 1;
    layers[layer - 1]!.addChild(this.image);
  }

  get alpha(): number {
    return this.image.alpha;
  }
  set alpha(value: number) {
    this.image.alpha = Math.max(0, Math.min(1, value));
    this.image.visible = this.image.alpha > 0;
  }

  /** Puts it there; false when that is beyond the sky. */
  initDefaultX(x: number, y = 0): boolean {
    this.image.x = x;
    if (y) this.image.y = y;
    return x <= MAX_W;
  }

  /** False when it has left the sky. */
  updatePosition(elapsed: number): boolean {
    if (this.image.x <= -this.image.width) return false;
    this.image.x -= this.speed * elapsed;
    return true;
  }

  recycle(): void {
    this.image.removeFromParent();
    this.image.source = '';
  }
}
