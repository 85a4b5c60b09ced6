/*
 * Draws a foldable section of the album for one theme: a head with the count of seen events, and
 * the events themselves while it is open. A tap on the head changes nothing here but calls
 * onToggle; its owner answers by writing isOpen, which adds or removes the model listener and
 * redraws.
 */
import { ScheduleEvents } from '#common/events/ScheduleEvents';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import type { Parts } from '#engine';
import { clockOf } from '../themes.ts';
import { countSeen } from './ScheduleTripItem.ts';

/**
 * Indexed by theme from 1: theme 2 gives panel_hy_png.
 */
const PANELS = ['', 'mr', 'hy', 'hl'];

export interface ScheduleLuckItemRender extends Parts<'ScheduleLuckItemRenderSkin'> {}

/** A shelf of the album. It is called after a theme, and holds what happens on the first trip of that. */
export class ScheduleLuckItemRender extends BaseItemRender<number> {
  onToggle: (() => void) | null = null;
  private opened = false;

  constructor() {
    super();
    this.skinName = 'ScheduleLuckItemRenderSkin';
  }

  protected override initUI(): void {
    super.initUI();
    // onToggle is looked up at the tap, so it may be set long after the row was built.
    this.addTouchEvent(this.grpHead, () => this.onToggle?.());
  }

  get isOpen(): boolean {
    return this.opened;
  }
  set isOpen(value: boolean) {
    this.opened = value;
    const trips = App.getModel('ScheduleModel');
    if (value) trips.addEventListen(ScheduleEvents.SCHEDULE_FINISH_CHANGE, this.dataChanged, this);
    else trips.removeListener(ScheduleEvents.SCHEDULE_FINISH_CHANGE, this.dataChanged, this);
    this.dataChanged();
  }

  protected override dataChanged(): void {
    const theme = this._data;
    if (!theme) return;
    const trips = App.getModel('ScheduleModel');
    const events = trips.getUnlockEvents(theme);
    this.imgPanel.source = `panel_${PANELS[theme]}_png`;
    this.imgKind.source = clockOf(theme).hub;
    this.labTitle.text = trips.getScheduleTaskTitle(theme);
    this.labCount.text = `${countSeen(events)}/${events.length}`;
    this.imgArrow.rotation = this.opened ? 180 : 0;
    // An open section without events takes no room for its list either.
    this.listEvents.visible = this.listEvents.includeInLayout = this.opened && events.length > 0;
    // A closed section gets an empty list, so it holds no event items.
    UxUtils.setList(this.listEvents, this.opened ? events : []);
  }
}
