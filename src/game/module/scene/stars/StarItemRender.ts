import { MovieClip } from '#avatar/MovieClip';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { registerClasses } from '#core/classes';
import { RandomUtils } from '#core/numbers/RandomUtils';
import { RES_DIR_MC } from '#core/res/directories';
import type { Achieve } from '#proto/gen/achieve';

/** It shines so brightly while it doesn't twinkle. */
const STILL = 5;
const SIZE = 10;

/** A star of the night sky, for something that the player has achieved. */
export class StarItemVo {
  readonly id: number;
  readonly awardedStage: number;
  readonly offsetXY: { x: number; y: number };
  readonly scale: number;

  constructor({ id, awardedStage = 0 }: Partial<Achieve> & Pick<Achieve, 'id'>) {
    const random = RandomUtils.getInstance();
    this.id = id;
    this.awardedStage = awardedStage;
    this.offsetXY = { x: random.limitInteger(0, 64), y: random.limitInteger(-64, 64) };
    this.scale = random.limitInteger(3, 10) / 10;
  }
}

export class StarItemRender extends BaseItemRender<StarItemVo> {
  private readonly star = new MovieClip();

  constructor() {
    super();
    this.width = this.height = SIZE;
    this.touchEnabled = this.touchChildren = false;
    this.star.includeInLayout = false;
    this.addChild(this.star);
  }

  protected override dataChanged(): void {
    if (!this.data) return;
    const { scale, offsetXY } = this.data;
    Object.assign(this.star, { scaleX: scale, scaleY: scale, ...offsetXY });
    this.star.playFile(`${RES_DIR_MC}star`, 1, null, false, false, STILL);
  }

  /** It twinkles once. */
  playMc(): void {
    if (this.star.isReady) this.star.gotoAndPlay(0, 1);
  }
}

registerClasses({ StarItemRender });
