import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { Parts } from '#engine';
import type { Card } from '#proto/gen/guardheart';
import { showCard } from '../showCard.ts';

interface Choice {
  cardData: Card;
  /** The outfit carries it. */
  isPos: boolean;
}

export interface GuardHeartCarryCardList extends Parts<'GuardHeartCarryCardListSkin'> {}

/** A card that could go with the outfit. */
export class GuardHeartCarryCardList extends BaseItemRender<Choice> {
  constructor() {
    super();
    this.skinName = 'GuardHeartCarryCardListSkin';
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { cardData, isPos } = this._data;
    const { id, level, skills } = cardData;
    this.name = `card_${id}`;
    showCard(this, { id, level, skillLevel: skills.find(({ index }) => index === 1)?.skillLevel ?? 0 });
    this.imgCarried.visible = this.imgTick.visible = isPos;
  }
}
