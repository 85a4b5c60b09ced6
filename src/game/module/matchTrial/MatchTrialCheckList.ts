/*
 * Draws one level of the trial as a card with its number, judged against how far the player has
 * come.
 */
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { App } from '#core/App';
import { formatLang } from '#core/texts/StringUtils';
import type { Parts } from '#engine';

export interface MatchTrialCheckList extends Parts<'MatchTrialCheckListSkin'> {}

/** A level by its number alone: the one that she is at stands out. */
export class MatchTrialCheckList extends BaseItemRender<{ num: number }> {
  constructor() {
    super();
    this.skinName = 'MatchTrialCheckListSkin';
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { num } = this._data;
    // With 4 levels passed, next is 5: cards 1 to 4 are plain, 5 is highlighted, and from 6 on the
    // lock shows. Before the first push passNum counts as 0, so level 1 stands out.
    const next = (App.getModel('MatchTrialModel').getMatchTrialInfo()?.passNum ?? 0) + 1;
    this.labName.text = formatLang('第{0}关', num);
    this.imgLock.visible = num > next;
    this.imgGround.source = `kit_json.${num === next ? 'card_on' : 'card'}`;
  }
}
