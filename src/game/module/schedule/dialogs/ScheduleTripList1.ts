/*
 * A trip tile with its name below. The base constructor calls the overridden initSkin, and the
 * name is emptied when there is no data.
 */
import type { Parts } from '#engine';
import { ScheduleTripList } from './ScheduleTripList.ts';

export interface ScheduleTripList1 extends Parts<'ScheduleTripList1Skin'> {}

/** The same among others, with its name. */
export class ScheduleTripList1 extends ScheduleTripList {
  protected override initSkin(): void {
    this.skinName = 'ScheduleTripList1Skin';
  }

  protected override dataChanged(): void {
    super.dataChanged();
    this.labName.text = this._data?.name ?? '';
  }
}
