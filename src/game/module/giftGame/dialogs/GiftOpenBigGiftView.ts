/*
 * Lists the floors with a bonus below the number of floors passed. Filling hangs on the model's
 * GET_AWARD event: show() reads the count and the bonus table anew on each call and hands the rows
 * to the list.
 */
import { GiftGameAwardConfHelp } from '#config/helpers/GiftGameAwardConfHelp';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';
import { GiftOpenMiniGameModel } from '../GiftOpenMiniGameModel.ts';

export interface GiftOpenBigGiftView extends Parts<'openGiftMiniGameBigGiftSkin'> {}

/** The floors that bring more than their own gift. */
export class GiftOpenBigGiftView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'openGiftMiniGameBigGiftSkin';
  }

  protected override addModelEvents(): void {
    App.getModel('GiftOpenMiniGameModel').addEventListen(GiftOpenMiniGameModel.GET_AWARD, this.show, this, true);
  }

  private show(): void {
    this.labPassed.text = `${App.getModel('GiftOpenMiniGameModel').hasDoneLv}`;
    const rows = Object.values(GiftGameAwardConfHelp.getGiftGameBonusConfs());
    // A row has its own index but can't tell whether it is the last, so the length goes along.
    UxUtils.setList(
      this.list,
      rows.map(conf => ({ conf, maxLen: rows.length })),
    );
  }
}
