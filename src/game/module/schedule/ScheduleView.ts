import { ScheduleEvents } from '#common/events/ScheduleEvents';
import { RoomView } from '#common/RoomView';
import { showTimePurse } from '#common/widgets/money/timePurse';
import { ScheduleConfHelp } from '#config/helpers/ScheduleConfHelp';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { Collection, type Group, type Parts } from '#engine';
import { size } from '#engine/skin';

const PAGES = [
  { label: '行程安排', emblem: 'kit_json.emblem_event', des: '门有人看着。玩够了再回。' },
  { label: '行程图鉴', emblem: 'kit_json.emblem_album', des: '灰的没去过。颜色在那边等你。' },
  { label: '属性等级', emblem: 'kit_json.emblem_rank', des: '你出门一趟，衣服也长见识。' },
  { label: '奇遇相册', emblem: 'kit_json.emblem_wish', des: '忘了带相机的那几回。' },
];
const PLAN = 0;
/** All tickets side by side: on a phone the last one's stub is beyond the edge. */
const TICKETS = 206 * PAGES.length;

export interface ScheduleView extends Parts<'ScheduleViewSkin'> {}

/** The town's old station: she sets out from here, and what has happened on her trips is kept here. */
export class ScheduleView extends RoomView {
  protected override lowest = size.stage.h;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ScheduleViewSkin';
    this.viewStack.removeForDelay();
  }

  protected override initUI(): void {
    super.initUI();
    this.viewStack.addBack();
    showTimePurse(this, [
      { attrEnum: AttrEnum.diamond, bRunNum: true },
      { attrEnum: AttrEnum.starCoin },
      { attrEnum: AttrEnum.goldCoin },
    ]);
    this.addTouchEvent(this.btnBack, this.closeSelf);
    this.tabBar.data = new Collection(PAGES);
    this.tabBar.setCallback(() => this.show(this.tabBar.selectedIndex), this);
  }

  override resetViewSize(): void {
    super.resetViewSize();
    this.tabBar.width = Math.min(this.content.width, TICKETS);
  }

  /** With a page, and what that is to show. */
  override open(page = PLAN, param?: unknown): void {
    super.open();
    this.tabBar.selectedIndex = page;
    this.show(page, (param as { buildType?: unknown } | undefined)?.buildType ?? param);
  }

  protected override addModelEvents(): void {
    const trips = App.getModel('ScheduleModel');
    const { SCHEDULE_ADDTASK_CHANGE, SCHEDULE_INFO_CHANGE, SCHEDULE_TASK_UPDATA_CHANGE } = ScheduleEvents;
    for (const event of [SCHEDULE_ADDTASK_CHANGE, SCHEDULE_INFO_CHANGE, SCHEDULE_TASK_UPDATA_CHANGE]) {
      trips.addEventListen(event, this.updateRed, this);
    }
    trips.addEventListen(ScheduleEvents.SCHEDULE_FINISH_CHANGE, this.updateRed, this, true);
  }

  private updateRed(): void {
    this.tabBar.setItemRed(PLAN, ScheduleConfHelp.getScheduleRed());
  }

  private show(page: number, param?: unknown): void {
    // It comes back to this page after a way to elsewhere.
    App.ViewMgr.setViewParam(this.viewKey, [page]);
    const { label, des } = PAGES[page]!;
    this.labTitle.text = label;
    this.labDes.text = des;
    this.viewStack.open(page, param);
  }
}
