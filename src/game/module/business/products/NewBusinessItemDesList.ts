import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { delayFrame } from '#core/time/wrappers';
import type { Parts } from '#engine';

/** Part of a product's description. */
export interface Description {
  title: string;
  des: string;
  /** The product has come far enough for it. */
  lock: boolean;
}

const LONG = 38;
const SHORT = 28;
const TEXT = 0x5f597b;
const LOCKED_TEXT = 0x8b6e98;

export interface NewBusinessItemDesList extends Parts<'NewBusinessItemDesListSkin'> {}

/** A long text shows its beginning, until the player wants more. */
export class NewBusinessItemDesList extends BaseItemRender<Description> {
  /** Called when the row has become lower; the panel gives it. */
  updataScrollV: ((index: number, y: number, height: number) => void) | null = null;
  private isOpen = false;

  constructor() {
    super();
    this.skinName = 'NewBusinessItemDesListSkin';
  }

  override initData(): void {
    this.addTouchEvent(this.btnMore, this.toggle);
  }

  protected override dataChanged(): void {
    const { title, lock } = this._data!;
    this.labTitle.text = title;
    this.labDes.textColor = lock ? TEXT : LOCKED_TEXT;
    this.imgLock.visible = this.imgLock.includeInLayout = !lock;
    this.isOpen = false;
    this.showText();
  }

  private showText(): void {
    const { des } = this._data!;
    const isLong = des.length > LONG;
    this.btnMore.visible = isLong;
    this.imgMore.scaleY = this.isOpen ? -1 : 1;
    this.labDes.text = isLong && !this.isOpen ? `${des.slice(0, SHORT)}......` : des;
  }

  private toggle(): void {
    this.isOpen = !this.isOpen;
    this.showText();
    if (!this.isOpen) this.tellLower();
  }

  @delayFrame(3)
  private tellLower(): void {
    this.updataScrollV?.(this.itemIndex, this.y, this.height);
  }
}
