import { ScheduleEvents } from '#common/events/ScheduleEvents';
import { ScheduleConfHelp, type TripEntry } from '#config/helpers/ScheduleConfHelp';
import type { ScheduleExpConf } from '#config/rows/schedule';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { delayFrame } from '#core/time/wrappers';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Group, type ItemTap, type Parts } from '#engine';
import { kindName, tilePicture } from '../themes.ts';
import { showLevel } from './levelLine.ts';
import { canChoose } from './ScheduleAddTimeList.ts';

/** A row of the lengths, and what else the group has. */
const [ROW, FRAME] = [72, 16];

export interface ScheduleAddTipsView extends Parts<'ScheduleAddTipsViewSkin'> {}

/** Where to, and for how long? */
export class ScheduleAddTipsView extends BaseUxView {
  private slot = 0;
  private trips: TripEntry[] = [];
  /** The place of the chosen trip in the list. */
  private index = 0;
  private length: ScheduleExpConf | undefined;
  private isExpanded = false;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ScheduleAddTipsViewSkin';
  }

  private get trip(): TripEntry | undefined {
    return this.trips[this.index];
  }

  private get lengths(): ScheduleExpConf[] {
    return this.trip ? ScheduleConfHelp.getScheduleExpConfs(this.trip.type) : [];
  }

  protected override initUI(): void {
    super.initUI();
    this.addEvent(Ev.ITEM_TAP, this.list, this.chooseTrip);
    this.addEvent(Ev.ITEM_TAP, this.listTime, this.chooseLength);
    this.addTouchEvent(this.btnTime, () => this.expand(!this.isExpanded));
    this.addTouchEvent(this.cover, () => this.expand(false));
    this.addTouchEvent(this.btnBack, this.closeSelf);
    this.addTouchEvent(this.btnOk, this.leave);
  }

  override open(slot: number): void {
    super.open();
    this.title = App._T.find('TITLE29');
    this.slot = slot;
    this.expand(false);
    this.fill();
  }

  protected override addModelEvents(): void {
    App.getModel('ScheduleModel').addEventListen(ScheduleEvents.SCHEDULE_ADDTASK_CHANGE, this.added, this);
  }

  /** On a slow line she may have chosen this track before the last trip stood on it: then she gets the next free one. */
  private added(): void {
    const tracks = App.getModel('ScheduleModel').getTaskList();
    if (tracks[this.slot]?.id) this.slot = tracks.findIndex(({ id }) => !id);
    if (this.slot < 0) this.closeSelf();
    else this.fill();
  }

  private fill(): void {
    this.trips = ScheduleConfHelp.getScheduleTaskAllList();
    UxUtils.setList(this.list, this.trips);
    this.list.selectedIndex = this.index;
    this.apply();
  }

  // ---- the trip

  private chooseTrip({ item, itemIndex }: ItemTap<TripEntry>): void {
    App.SoundMgr.playUIClick();
    if (item.ongoing) {
      this.list.selectedIndex = this.index;
      return App.TipsCtrl.popTip('此行程已在队列中');
    }
    this.index = itemIndex;
    this.apply();
  }

  @delayFrame(3)
  private apply(): void {
    const { trip } = this;
    if (!trip) return;
    this.imgTrip.source = tilePicture(trip.id);
    this.labName.text = trip.name;
    this.labCost.text = `${trip.costTime}${App._T.find('SEC')}`;
    showLevel(this, trip.type, true);
    const closed = this.lengths.findIndex(row => !canChoose(row));
    this.length = closed < 0 ? this.lengths.at(-1) : this.lengths[closed - 1];
    this.showLengths();
  }

  // ---- how long

  private expand(isExpanded: boolean): void {
    this.isExpanded = isExpanded;
    this.cover.visible = isExpanded;
    this.imgArrow.rotation = isExpanded ? 0 : 180;
    this.showLengths();
  }

  /** Closed, only the chosen one shows. */
  private showLengths(): void {
    const rows = this.isExpanded ? this.lengths : this.lengths.filter(row => row === (this.length ?? this.lengths[0]));
    this.grpTime.height = ROW * Math.max(1, rows.length) + FRAME;
    UxUtils.setList(this.listTime, rows);
    this.listTime.selectedIndex = this.length ? rows.indexOf(this.length) : -1;
  }

  private chooseLength({ item }: ItemTap<ScheduleExpConf>): void {
    if (!this.isExpanded) return this.expand(true);
    if (canChoose(item)) this.length = item;
    else App.TipsCtrl.popTip(`解锁${item.num}个${kindName(item.type)}行程后可选`);
    this.expand(!canChoose(item));
  }

  // ---- off she goes

  private leave(): void {
    const { trip } = this;
    const trips = App.getModel('ScheduleModel');
    if (trip && trips.getTaskList().some(({ id }) => id === trip.id)) {
      App.ViewMgr.open(App.ViewConf.ScheduleExistTipsView, [trip]);
      return;
    }
    if (trip && !trips.getScheduleData()?.remainCnt) App.ViewMgr.open(App.ViewConf.ScheduleCountAdView);
    else if (trip) {
      const { time } = this.length ?? this.lengths[0]!;
      App.getCtrl('ScheduleCtrl').CScheduleAddTask(trip.id, this.slot, time);
    }
    this.closeSelf();
  }
}
