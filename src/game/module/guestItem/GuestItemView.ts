/*
 * Shows the shelf with the details of the chosen thing, and brings new things in through the box.
 * A new thing is first reported to the server as seen; when it comes back no longer new, its id
 * goes into the shared set flying, which keeps its cell hidden, and the box opens. A landing takes
 * the id out and the cells are asked again.
 */
import { GuestItemEvents } from '#common/events/GuestItemEvents';
import { ViewConf } from '#common/ViewConf';
import { GuestItemConfHelp } from '#config/helpers/GuestItemConfHelp';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { UxUtils } from '#core/stage/UxUtils';
import { delayFrame } from '#core/time/wrappers';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { Ev, type Parts } from '#engine';
import type { Item } from '#proto/gen/guest';
import { flying, GuestItemList } from './GuestItemList.ts';
import { pictureOf, tell } from './told.ts';

const IN_A_ROW = 4;
/** As high as a board with what stands on it, and as all that is above and below the hollow. */
const [BOARD, AROUND] = [184, 488];

export interface GuestItemView extends Parts<'GuestItemViewSkin'> {}

/** The hollow in the album, with what guests have left in the shops. */
export class GuestItemView extends BaseUxComponent {
  /**
   * An index into the model's list, not an id.
   */
  private chosen = 0;

  constructor() {
    super();
    this.skinName = 'GuestItemViewSkin';
  }

  override initData(): void {
    this.addEvent(Ev.ITEM_TAP, this.listItem, this.choose);
    this.addTouchEvent(this.btnReward, () => App.getCtrl('GuestItemCtrl').CGuestItemReward(this.item!.id));
  }

  open(): void {
    const { model } = this;
    model.addEventListen(GuestItemEvents.GUESTITEM_LIST_CHANGE, this.showItems, this, true);
    model.addEventListen(GuestItemEvents.GUESTITEM_LIST_ADDNEW, this.tellSeen, this, true);
    model.addEventListen(GuestItemEvents.GUESTITEM_LIST_ADD, this.takeOut, this);
  }

  private get model() {
    return App.getModel('GuestItemModel');
  }

  private get item(): Item | null {
    // Null for an empty place as well as for an index past the end.
    return this.model.getGuestItemList()[this.chosen] ?? null;
  }

  private showItems(): void {
    const items = this.model.getGuestItemList();
    UxUtils.setList(this.listItem, items);
    // Nine things need three boards; if the hollow has room for four, four are shown.
    const boards = Math.max(Math.ceil(items.length / IN_A_ROW), this.boardsInView);
    UxUtils.setList(
      this.listRack,
      Array.from({ length: boards }, (_, i) => i),
    );
    this.listItem.selectedIndex = this.chosen;
    this.showDetails();
  }

  /** Empty boards fill the hollow. */
  private get boardsInView(): number {
    // At a height of 1280, 792 remain for the hollow, which is 4.3 boards, so 4.
    return Math.floor((this.height - AROUND) / BOARD);
  }

  private choose(): void {
    this.chosen = this.listItem.selectedIndex;
    this.showDetails();
  }

  /**
   * The chosen thing is read when the delayed body runs, so it is the one chosen by then.
   */
  @delayFrame(3)
  private showDetails(): void {
    const { item } = this;
    const row = GuestItemConfHelp.getGuestItemConf(item?.id ?? 0);
    this.grpDetails.visible = row !== undefined;
    if (!item || !row) return;
    tell(row, this.labName, this.labPlace);
    this.imgIcon.source = pictureOf(item.id);
    this.grpReward.visible = !item.isReward;
    this.slot.data = row.reward[0]!;
    // The story takes the place of the reward once that has been collected.
    this.labDes.text = item.isReward ? row.des : '';
  }

  // ---- what is new flies to its place

  private tellSeen(): void {
    const ids = this.model.getNewGuestItemList();
    if (ids.length) App.getCtrl('GuestItemCtrl').CGuestItemShowItem(ids);
  }

  private takeOut(item: Item): void {
    // The model sends this event before the one that redraws the list, so the cell is hidden from
    // its first drawing.
    flying.add(item.id);
    App.TimerMgr.delayFrame(3, () => this.openBox(item), this);
  }

  private openBox(item: Item): void {
    const land = (id: number) => {
      flying.delete(id);
      this.showLanded();
    };
    // However the box closes, nothing stays on its way.
    const closed = new CallFunc(() => {
      // Cleared before the cells are asked, since showThere reads this set.
      flying.clear();
      this.showLanded();
    }, this);
    App.ViewMgr.open(ViewConf.GuestItemGetTipsView, [item, this.listItem, land, this], closed);
  }

  private showLanded(): void {
    for (const cell of this.listItem.children) if (cell instanceof GuestItemList) cell.showThere();
  }

  override close(): void {
    super.close();
    // The set belongs to the module and outlives the page; an id left in it would keep its cell
    // hidden next time.
    flying.clear();
  }
}
