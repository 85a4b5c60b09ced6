/*
 * Shows found things one after another and sends each to its shelf. Opening puts a thing in the
 * queue, the button starts the flight, and a timer moves on to the next or closes the window. The
 * caller learns of a landing through its callback.
 */
import { GuestItemConfHelp } from '#config/helpers/GuestItemConfHelp';
import { App } from '#core/App';
import { ObjectPool } from '#core/ObjectPool';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type Group, type List, type Parts, stage, Tween } from '#engine';
import type { Item } from '#proto/gen/guest';
import { GuestItemList } from './GuestItemList.ts';
import { pictureOf, tell } from './told.ts';

type Landed = (id: number) => void;

const FLIGHT = 1000;
const NEXT = 1500;

export interface GuestItemGetTipsView extends Parts<'GuestItemGetTipsViewSkin'> {}

/** Something that a guest has left, in its box; from there it flies onto the shelf. */
export class GuestItemGetTipsView extends BaseUxView {
  /**
   * The first entry is the one on show; it stays until goOn removes it.
   */
  private readonly waiting: Item[] = [];
  private shelf: List | null = null;
  private landed: Landed | null = null;
  private receiver: unknown = null;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'GuestItemGetTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnOk, this.putAway);
  }

  override open(item: Item, shelf: List, landed: Landed, receiver: unknown): void {
    super.open();
    Object.assign(this, { shelf, landed, receiver });
    this.waiting.push(item);
    // With more than one waiting, a thing is already on show, and goOn will come to this one.
    if (this.waiting.length === 1) this.showNext();
  }

  private showNext(): void {
    const [item] = this.waiting;
    const row = GuestItemConfHelp.getGuestItemConf(item?.id ?? 0);
    // An empty queue ends here, which is how the window closes after the last thing.
    if (!item || !row) return this.closeSelf();
    Object.assign(this.grpPicture, { zoom: 0.6, alpha: 0 });
    Tween.get<Group>(this.grpPicture, { override: true }).to({ zoom: 1, alpha: 1 }, 300);
    tell(row, this.labName, this.labPlace);
    this.imgIcon.source = pictureOf(item.id);
    this.btnOk.enabled = true;
  }

  private putAway(): void {
    const { grpPicture, imgIcon, landed, receiver } = this;
    const { id } = this.waiting[0]!;
    // Off until showNext, so one thing can't be put away twice.
    this.btnOk.enabled = false;
    const isPlace = (cell: unknown): cell is GuestItemList => cell instanceof GuestItemList && cell.data?.id === id;
    // Searched by id, because a thing that arrives meanwhile can shift the cells.
    const place = this.shelf?.children.find(isPlace)?.imgIcon;
    const side = imgIcon.localToStage(0, 0).x < stage.width / 2 ? -1 : 1;
    App.IconFlyUtils.flyIcon(imgIcon, place, FLIGHT, true, side, copy => {
      landed?.call(receiver, id);
      ObjectPool.push(copy);
    });
    // She sees where it goes.
    Tween.get<Group>(grpPicture, { override: true }).to({ zoom: 0.5, alpha: 0 }, 200);
    // The wait is 500 longer than the flight, so the landing comes before the next thing.
    App.TimerMgr.doTimer(NEXT, 1, this.goOn, this);
  }

  private goOn(): void {
    this.waiting.shift();
    this.showNext();
  }
}
