import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import type { Parts } from '#engine';
import { CARD } from '../cardSize.ts';

export interface GuardHeartActivationCardView extends Parts<'GuardHeartActivationCardViewSkin'> {}

/** The side of a card that shows when it is awake. It follows the skeleton by its middle. */
export class GuardHeartActivationCardView extends BaseUxComponent {
  constructor() {
    super();
    this.skinName = 'GuardHeartActivationCardViewSkin';
    this.anchorX = CARD.w / 2;
    this.anchorY = CARD.h / 2;
  }

  setSource(address: string): void {
    this.imgCard.source = address;
  }
}
