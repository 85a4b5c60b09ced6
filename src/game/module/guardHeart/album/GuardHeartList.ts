import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { GuardHeartConfHelp } from '#config/helpers/GuardHeartConfHelp';
import { App } from '#core/App';
import type { Parts } from '#engine';
import type { Card } from '#proto/gen/guardheart';
import type { GuardHeartInfoView } from '../page/GuardHeartInfoView.ts';
import { showCard } from '../showCard.ts';

/** The right column hangs lower. */
const LOWER = 64;

export interface GuardHeartList extends Parts<'GuardHeartListSkin'> {}

/** A card in the album. */
export class GuardHeartList extends BaseItemRender<Card> {
  constructor() {
    super();
    this.skinName = 'GuardHeartListSkin';
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { id, level, skills } = this._data;
    this.name = `item_${id}`;
    showCard(this, { id, level, skillLevel: skills[0]?.skillLevel ?? 0 });
    this.grpCard.y = this.itemIndex % 2 ? LOWER : 0;
    this.imgRed.visible = GuardHeartConfHelp.getIsCardRewardRed(id) || GuardHeartConfHelp.getIsCardRed(id);
  }

  protected override onClick(): void {
    App.SoundMgr.playUIClick();
    const row = GuardHeartConfHelp.getGuardHeartConf(this._data!.id);
    App.ViewMgr.open<GuardHeartInfoView>(App.ViewConf.GuardHeartInfoView, [row])?.growFrom(this.grpCard);
  }
}
