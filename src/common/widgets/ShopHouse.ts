import { registerClasses } from '#core/classes';
import { Component, Ease, Image, Tween } from '#engine';

/** The pavement that a shop's picture shows below its door. */
const PAVEMENT = 44;

/** A shop's house: it stands in the middle of its lower edge. */
export class ShopHouse extends Component {
  readonly image = new Image();

  constructor() {
    super();
    this.touchChildren = false;
    this.image.horizontalCenter = 0;
    this.addChild(this.image);
  }

  show(source: string, [scaleX, scaleY]: readonly [x: number, y: number]): void {
    Object.assign(this.image, { source, scaleX, scaleY, bottom: -PAVEMENT * scaleY });
  }

  /** With pride: something about it has become better. */
  swell(): void {
    const { scaleX, scaleY } = this.image;
    Tween.get(this.image, { override: true })
      .to({ scaleX: scaleX * 1.04, scaleY: scaleY * 1.04 }, 150, Ease.quadOut)
      .to({ scaleX, scaleY }, 150);
  }
}

registerClasses({ ShopHouse });
