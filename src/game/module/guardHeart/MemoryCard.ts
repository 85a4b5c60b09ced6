import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import type { Parts } from '#engine';
import { showCard } from './showCard.ts';

export interface MemoryCard extends Parts<'MemoryCardSkin'> {}

/** A card so large that one can look at it. */
export class MemoryCard extends BaseUxComponent {
  constructor() {
    super();
    this.skinName = 'MemoryCardSkin';
    this.touchEnabled = this.touchChildren = false;
  }

  show(id: number, skillLevel: number): void {
    showCard(this, { id, skillLevel }, true);
  }
}
