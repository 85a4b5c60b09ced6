import { MemoryEvents } from '#common/events/MemoryEvents';
import { MemoryConfHelp } from '#config/helpers/MemoryConfHelp';
import type { RecollectionPicConf } from '#config/rows/memory';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Group, type Parts } from '#engine';

/** The rows are there by then. */
const SOON = 100;

export interface MemoryView extends Parts<'MemoryViewSkin'> {}

/** The pictures that the player remembers: she looks at one after the other, and puts one on display. */
export class MemoryView extends BaseUxView {
  private readonly model = App.getModel('MemoryModel');

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'MemoryViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addEvent(Ev.ITEM_TAP, this.list, this.choose);
    this.addTouchEvent(this.eShowBtn, this.display);
  }

  override open(): void {
    super.open();
    this.fill();
    const rows = MemoryConfHelp.getPicList();
    this.list.selectedIndex = rows.findIndex(({ picId }) => picId === this.model.getPicId());
    App.TimerMgr.doTimer(SOON, 1, this.choose, this);
  }

  protected override addModelEvents(): void {
    this.model.addEventListen(MemoryEvents.MOMORY_UPICONDATA_CHANGE, this.showButton, this);
    this.model.addEventListen(MemoryEvents.MOMORY_ADDICONDATA_CHANGE, this.fill, this);
  }

  override close(): void {
    super.close();
    this.model.setPic(this.model.getPicId() ?? 0);
  }

  private get chosen(): RecollectionPicConf | null {
    return this.list.selectedItem as RecollectionPicConf | null;
  }

  private fill(): void {
    UxUtils.setList(this.list, MemoryConfHelp.getPicList());
  }

  private choose(): void {
    if (this.chosen) this.model.setPic(this.chosen.picId);
    this.showButton();
  }

  private showButton(): void {
    const isShown = this.chosen?.picId === this.model.getPicId();
    this.eShowBtn.label = isShown ? '已展示' : '展示';
    this.eShowBtn.enabled = !isShown;
  }

  private display(): void {
    if (this.chosen) App.getCtrl('MemoryCtrl').CShopClothesBuy(this.chosen.picId);
    this.closeSelf();
  }
}
