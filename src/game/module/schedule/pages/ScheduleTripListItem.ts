/*
 * Draws the poster of a trip, and works out what a closed trip still waits for. requirementsOf and
 * requirementText stand outside the class because the notice beside the posters uses them too.
 */
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { ScheduleConfHelp } from '#config/helpers/ScheduleConfHelp';
import type { ScheduleTaskConf } from '#config/rows/schedule';
import { App } from '#core/App';
import { ShaderUtil } from '#core/effects/ShaderUtil';
import type { Parts } from '#engine';
import { tilePicture } from '../themes.ts';
import { countSeen } from './ScheduleTripItem.ts';

/** How often a trip still has to be made until another one opens. */
export interface Requirement {
  before: number;
  times: number;
}

/**
 * preTasks maps a trip's id to how often it must be made. With { 12: 3 } and one finished, this
 * gives before 12 and times 2; at three finished the entry drops out. No preTasks gives an empty
 * list.
 */
export function requirementsOf({ id, preTasks = {} }: ScheduleTaskConf): Requirement[] {
  const model = App.getModel('ScheduleModel');
  return Object.entries(preTasks)
    .map(([before, count]) => ({ before: Number(before), times: count - model.getFinished(id, Number(before)) }))
    .filter(({ times }) => times > 0);
}

export const requirementText = ({ before, times }: Requirement) =>
  `${ScheduleConfHelp.getScheduleTaskConf(before)?.name}${times}次`;

export interface ScheduleTripListItem extends Parts<'ScheduleTripListItemSkin'> {}

/** A travel poster: in colour once the trip is open. */
export class ScheduleTripListItem extends BaseItemRender<ScheduleTaskConf> {
  constructor() {
    super();
    this.skinName = 'ScheduleTripListItemSkin';
    this.touchChildren = false;
  }

  override getCurrentState(): string {
    // getIsLock is true for a trip that is open, whatever its name suggests.
    return this._data && App.getModel('ScheduleModel').getIsLock(this._data.id) ? 'normal' : 'lock';
  }

  /**
   * The getter below is needed as well: a setter overridden alone would make selected read as
   * undefined.
   */
  override set selected(value: boolean) {
    super.selected = value;
    this.imgSelected.visible = value;
  }
  override get selected(): boolean {
    return super.selected;
  }

  protected override dataChanged(): void {
    const trip = this._data;
    if (!trip) return;
    this.invalidateState();
    const isOpen = this.getCurrentState() === 'normal';
    const events = ScheduleConfHelp.getEventConfs(trip.id) ?? [];
    // The poster has room for the first unmet requirement; the notice lists them all.
    const [next] = requirementsOf(trip);
    this.imgTrip.source = tilePicture(trip.id);
    ShaderUtil.setGray(this.imgTrip, !isOpen, ShaderUtil.GRAY_FILTERS1);
    this.labName.text = trip.name;
    this.labCount.text = `${countSeen(events)}/${events.length}`;
    this.labLock.text = next ? requirementText(next) : '';
  }
}
