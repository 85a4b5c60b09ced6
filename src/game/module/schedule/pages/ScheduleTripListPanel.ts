/*
 * Lists the posters of one theme, chosen by tab, and shows a notice beside the poster that was
 * tapped. refresh fills the list from the configuration, on opening, on a change of tab and on the
 * model's events. A tap on a poster runs showNotice, which fills one of two notices, for an open
 * or a closed trip, and place then sets it and lets it grow. A tap elsewhere hides both.
 */
import { ScheduleEvents } from '#common/events/ScheduleEvents';
import { ScheduleConfHelp, type TripEntry } from '#config/helpers/ScheduleConfHelp';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { StringUtils } from '#core/texts/StringUtils';
import { ColorUtil } from '#core/utils/ColorUtil';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type DisplayObject, Ease, Ev, type Group, type ItemTap, type Parts, type StageTouch, Tween } from '#engine';
import { kindName, ruleOfTrips } from '../themes.ts';
import { countSeen } from './ScheduleTripItem.ts';
import { requirementsOf } from './ScheduleTripListItem.ts';

const GROWING = 200;
/** From the poster to its notice, and from there to the screen's edge. */
const [GAP, MARGIN] = [16, 20];
const NONE = -1;

export interface ScheduleTripListPanel extends Parts<'ScheduleTripListPanelSkin'> {}

/** All trips of a theme, with what has happened on them, or what it takes to get there. */
export class ScheduleTripListPanel extends BaseUxView {
  constructor() {
    super();
    this.skinName = 'ScheduleTripListPanelSkin';
    this.ruleBtn.ruleId = ruleOfTrips();
  }

  /**
   * Tabs count from 0 and themes from 1, so the tabs must stand in theme order.
   */
  private get theme(): number {
    return this.tabBar.selectedIndex + 1;
  }

  protected override initUI(): void {
    super.initUI();
    UxUtils.setList(this.tabBar, [1, 2, 3].map(kindName));
    this.addEvent(Ev.CHANGE, this.tabBar, this.changeTheme);
    this.addEvent(Ev.ITEM_TAP, this.list, this.showNotice);
    this.addTouchEvent(this, this.onTap);
  }

  override open(): void {
    super.open();
    // Set before refresh, which takes the theme from the tab.
    this.tabBar.selectedIndex = 0;
    this.hideNotices();
    this.refresh();
  }

  protected override addModelEvents(): void {
    const trips = App.getModel('ScheduleModel');
    for (const event of [
      ScheduleEvents.SCHEDULE_INFO_CHANGE,
      ScheduleEvents.SCHEDULE_TASK_UPDATA_CHANGE,
      ScheduleEvents.SCHEDULE_ADDTASK_CHANGE,
      ScheduleEvents.SCHEDULE_FINISH_CHANGE,
      ScheduleEvents.SCHEDULE_CANCELTASK_CHANGE,
    ])
      trips.addEventListen(event, this.refresh, this);
  }

  private refresh(): void {
    UxUtils.setList(this.list, ScheduleConfHelp.getScheduleTaskList(this.theme));
    const open = ScheduleConfHelp.getScheduleTaskTypeList(0).length;
    const all = ScheduleConfHelp.getScheduleTaskMsxNum();
    this.labOpen.textFlow = StringUtils.parseHtmlText(`已解锁行程数量：${counted(open)}/${all}`);
  }

  private changeTheme(): void {
    App.SoundMgr.playUIClick();
    this.hideNotices();
    this.refresh();
    // Stopped before the jump to the top, or a scroll still in motion could carry the list on.
    this.scroller.stop();
    this.list.scrollY = 0;
  }

  // ---- the notice beside a poster

  private showNotice({ item, itemIndex }: ItemTap<TripEntry>): void {
    App.SoundMgr.playUIClick();
    // True means the trip is open, as on the poster.
    const isOpen = App.getModel('ScheduleModel').getIsLock(item.id);
    this.grpTrip.visible = isOpen;
    this.grpLock.visible = !isOpen;
    if (isOpen) this.describe(item);
    else UxUtils.setList(this.listLock, requirementsOf(item));
    // Without a row for the index, the notice stays where it was.
    const poster = this.list.getRow(itemIndex);
    if (poster) this.place(isOpen ? this.grpTrip : this.grpLock, isOpen ? this.imgTripTip : this.imgLockTip, poster);
  }

  private describe({ id, name, des }: TripEntry): void {
    const events = ScheduleConfHelp.getEventConfs(id) ?? [];
    this.labName.text = name;
    this.labDes.text = des;
    this.labEvents.textFlow = StringUtils.parseHtmlText(`奇遇：${counted(countSeen(events))}/${events.length}`);
    UxUtils.setList(this.listEvents, events);
  }

  /** Below the poster, or above it where there is no room; its point shows to the poster's middle. */
  private place(notice: Group, point: DisplayObject, poster: DisplayObject): void {
    // The notice has just got new contents, so its size has to be worked out before it is read.
    notice.validateNow();
    const { width, height } = notice;
    const corner = poster.localToStage(0, 0);
    // The poster lies inside a scrolling list; going through the stage gives its corner in this
    // panel's coordinates.
    const { x, y } = this.stageToLocal(corner.x, corner.y);
    const middle = x + poster.width / 2;
    // A poster at y 300 and 296 high, with a notice of 200, ends at 812, so the panel must be at
    // least that high.
    const isBelow = y + poster.height + GAP + height <= this.height;
    // Centred on the poster but held inside the margins. In a panel 720 wide, a notice of 420 over
    // a middle of 200 would start at -10 and is moved to 20.
    notice.x = Math.max(MARGIN, Math.min(middle - width / 2, this.width - MARGIN - width));
    notice.y = isBelow ? y + poster.height + GAP : y - GAP - height;
    // Placed relative to the notice, so it still meets the poster's middle when the notice was
    // moved. It overlaps the card by 3; above the poster it is flipped and drawn upward from its
    // y.
    Object.assign(point, {
      x: middle - notice.x - point.width / 2,
      y: isBelow ? -point.height + 3 : height + point.height - 3,
      scaleY: isBelow ? 1 : -1,
    });
    // The final place is kept here because the next line overwrites it with the start: a tenth of
    // the size, at the poster's middle.
    const to = { x: notice.x, y: notice.y, scaleX: 1, scaleY: 1 };
    Object.assign(notice, { x: middle, y: y + poster.height / 2, scaleX: 0.1, scaleY: 0.1 });
    Tween.get(notice, { override: true }).to(to, GROWING, Ease.quadOut);
  }

  private onTap({ target }: StageTouch): void {
    // Taps in the list are left to showNotice; hiding here would undo what it has just shown. Taps
    // inside a notice keep it open.
    if (![this.list, this.grpTrip, this.grpLock].some(part => target.isWithin(part))) this.hideNotices();
  }

  private hideNotices(): void {
    this.grpTrip.visible = this.grpLock.visible = false;
    this.list.selectedIndex = NONE;
  }
}

/** Green as soon as there is any. */
const counted = (count: number) => `<font color=${ColorUtil.getConditionColor1(count > 0)}>${count}</font>`;
