/*
 * Presents newly opened trips in a grid whose window is sized to their number. The size is settled
 * in open, while the rows wait until showEnd; closing removes any tween on the list.
 */
import type { ScheduleTaskConf } from '#config/rows/schedule';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type Group, type Parts, Tween } from '#engine';

const COLUMNS = 4;
const [COLUMN, ROW, GAP] = [160, 160, 16];
const HIGHEST = 676;

export interface ScheduleNewTipsView extends Parts<'ScheduleNewTipsViewSkin'> {}

/** Trips that she can make from now on. */
export class ScheduleNewTipsView extends BaseUxView {
  private trips: readonly ScheduleTaskConf[] = [];

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ScheduleNewTipsViewSkin';
  }

  override open(trips: readonly ScheduleTaskConf[]): void {
    super.open();
    this.trips = trips;
    // Three trips give 3 × 160 - 16 = 464, since the last column needs no gap. The list must not
    // be empty.
    this.scroller.width = COLUMN * Math.min(trips.length, COLUMNS) - GAP;
    // Six trips make two rows, 320 high; from five rows on, 800 is cut to 676 and the rest
    // scrolls.
    this.scroller.height = Math.min(ROW * Math.ceil(trips.length / COLUMNS), HIGHEST);
    App.SoundMgr.playUIGetAward();
    this.eff.play();
  }

  override showEnd(): void {
    super.showEnd();
    UxUtils.delaySetList(this.list, this.trips);
  }

  override close(): void {
    super.close();
    Tween.removeTweens(this.list);
  }
}
