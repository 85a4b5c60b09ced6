import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { Parts } from '#engine';
import type { Card } from '#proto/gen/guardheart';
import { showCard } from '../showCard.ts';

/** As other players' outfits tell of a card. */
export interface CarriedCard {
  cardId: number;
  level: number;
  skills: readonly { id: number; lv: number }[];
}

export interface GuardHeartCard extends Parts<'GuardHeartList1Skin'> {}

/** A card that the player carries, beside her outfit. */
export class GuardHeartCard<T = Card> extends BaseItemRender<T> {
  constructor() {
    super();
    this.skinName = 'GuardHeartList1Skin';
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { id, level, skills } = this._data as unknown as Card;
    showCard(this, { id, level, skillLevel: skills.find(({ index }) => index === 1)?.skillLevel ?? 0 });
  }
}

/** The same in the story. */
export class GuardHeartCardPlot extends GuardHeartCard {}

/** A card that somebody else carries. */
export class GuardHeartCard1 extends GuardHeartCard<CarriedCard> {
  protected override dataChanged(): void {
    if (!this._data) return;
    const { cardId: id, level, skills } = this._data;
    showCard(this, { id, level, skillLevel: skills[0]?.lv ?? 0 });
  }
}
