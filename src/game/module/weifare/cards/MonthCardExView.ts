import { WeifareEvents } from '#common/events/WeifareEvents';
import { RoomView } from '#common/RoomView';
import { ClientReportDataType } from '#common/report/events';
import { Reporter } from '#common/report/Reporter';
import { whatShePays } from '#common/report/whatShePays';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { delayFrame } from '#core/time/wrappers';
import { Ev, type Group, type Parts, type TileLayout } from '#engine';

/** The gap between rows, and how many of them take what a taller screen has to give. */
const [GAP, ROWS, HEIGHT] = [12, 4, 1162];

export interface MonthCardExView extends Parts<'MonthCardExViewSkin'> {}

/** A case with twelve places: what the month card brings besides, month by month. */
export class MonthCardExView extends RoomView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'MonthCardExViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnBack, this.closeSelf);
    this.scroller.on(Ev.RESIZE, this.spread, this);
  }

  override open(): void {
    super.open();
    Reporter.log(ClientReportDataType.openMonthEx, -1, whatShePays());
    const { ACTOR_PRIVILEGE_CARD_CHANGE } = WeifareEvents;
    App.getModel('WeifareModel').addEventListen(ACTOR_PRIVILEGE_CARD_CHANGE, this.updataList, this, true);
    this.list.visible = false;
    this.showMonth();
  }

  private updataList(): void {
    const { monthCardDays = 0 } = App.getModel('WeifareModel').getPrivilegeCardInfo() ?? {};
    this.labState.text = monthCardDays > 0 ? '星耀卡生效中' : '';
    UxUtils.setList(this.list, WeifareConfHelp.getPrivilegeExAwardConfs());
  }

  /** As far up as it goes: the rows are there by then. */
  @delayFrame(3)
  private showMonth(): void {
    const months = WeifareConfHelp.getPrivilegeExAwardConfs().map(({ month }) => month);
    UxUtils.scrollToIndex(this.scroller, this.list, months.indexOf(WeifareConfHelp.getExAwardMonth()));
    this.list.visible = true;
  }

  private spread(): void {
    const more = Math.max(0, Math.floor((this.scroller.height - HEIGHT) / ROWS));
    (this.list.layout as TileLayout).verticalGap = GAP + more;
  }
}
