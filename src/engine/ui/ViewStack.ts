import { DisplayObject } from '../display/DisplayObject.ts';
import { Group } from '../display/Group.ts';
import { type ItemSource, ItemsEvent } from '../list/Collection.ts';
import { registerElement } from '../skin/elements.ts';

/**
 * Pages of which one shows; the others are off the display list. A selection takes effect with the next layout on the
 * stage, or at once with `commitSelection`.
 *
 * As a collection it gives the pages' names, so that a tab bar has a tab for each: `tabBar.collection = viewStack`.
 */
export class ViewStack extends Group implements ItemSource<string> {
  /** The pages in order, or what `buildPage` makes them from when they are first needed. */
  protected elements: object[] = [];
  private _selectedIndex = -1;
  private committed = true;

  get length(): number {
    return this.elements.length;
  }

  /** The page's name; empty when there is no page. */
  getItemAt(index: number): string {
    return (this.elements[index] as { name?: string } | undefined)?.name ?? '';
  }

  /** The last page of that name. */
  getItemIndex(name: string): number {
    return this.elements.findLastIndex(element => (element as { name?: string }).name === name);
  }

  getElementAt(index: number): DisplayObject | null {
    const element = this.elements[index];
    if (!element || element instanceof DisplayObject) return element ?? null;
    const page = this.buildPage(element);
    this.elements[index] = page;
    return page;
  }

  get selectedIndex(): number {
    return this._selectedIndex;
  }
  set selectedIndex(value: number) {
    if (this._selectedIndex === value) return;
    this._selectedIndex = value;
    this.committed = false;
    this.childChanged();
  }

  get selectedChild(): DisplayObject | null {
    return this.getElementAt(this._selectedIndex);
  }
  set selectedChild(page: DisplayObject | null) {
    const index = page ? this.elements.indexOf(page) : -1;
    if (index >= 0) this.selectedIndex = index;
  }

  /** Puts the selected page on the display list in place of the former one. */
  commitSelection(): void {
    this.committed = true;
    const page = this.selectedChild;
    if (!page) this._selectedIndex = -1;
    const [shown] = this.children;
    if (shown === page) return;
    if (shown) super.removeChild(shown);
    if (page) super.addChildAt(page, 0);
  }

  protected override onAdded(): void {
    super.onAdded();
    if (!this.committed) this.markUpwards();
  }

  override layoutPass(): void {
    if (!this.committed && this.stage) this.commitSelection();
    super.layoutPass();
  }

  /** Overridden by stacks whose elements are no pages yet. */
  protected buildPage(_element: object): DisplayObject {
    throw new Error('A view stack holds pages');
  }

  // ---- the list of pages

  override addChild<T extends DisplayObject>(page: T): T {
    return this.addChildAt(page, this.length);
  }

  /** An index outside of the pages stands for the end. A page that is there already moves. */
  override addChildAt<T extends DisplayObject>(page: T, index: number): T {
    const from = this.elements.indexOf(page);
    const end = from < 0 ? this.length : this.length - 1;
    const at = index < 0 || index > end ? end : index;
    if (from < 0) {
      page.removeFromParent();
      this.elements.splice(at, 0, page);
      this.emit(new ItemsEvent('add', at, page.name));
      if (this._selectedIndex < 0) this.selectedIndex = at;
      else if (at <= this._selectedIndex && this.stage) this._selectedIndex++;
    } else if (from !== at) {
      const selected = this.elements[this._selectedIndex];
      this.elements.splice(from, 1);
      this.elements.splice(at, 0, page);
      if (selected) this._selectedIndex = this.elements.indexOf(selected);
      this.emit(new ItemsEvent('refresh'));
    }
    return page;
  }

  override setChildIndex(page: DisplayObject, index: number): void {
    this.addChildAt(page, index);
  }

  getChildIndex(page: DisplayObject): number {
    return this.elements.indexOf(page);
  }

  override removeChild(page: DisplayObject): void {
    const index = this.elements.indexOf(page);
    if (index >= 0) this.removeChildAt(index);
  }

  /** Gives the page, unless it was never built. */
  removeChildAt(index: number): DisplayObject | null {
    const element = this.elements[index];
    if (!element) throw new RangeError(`The view stack has no page ${index}`);
    const name = this.getItemAt(index);
    this.elements.splice(index, 1);
    if (index === this._selectedIndex) {
      this._selectedIndex = this.length ? 0 : -1;
      this.committed = false;
    } else if (index < this._selectedIndex) this._selectedIndex--;
    const page = element instanceof DisplayObject ? element : null;
    if (page?.parent === this) super.removeChild(page);
    this.emit(new ItemsEvent('remove', index, name));
    return page;
  }

  override removeChildren(): void {
    while (this.length) this.removeChildAt(this.length - 1);
  }
}

declare module '../skin/elements.ts' {
  interface Elements {
    viewstack: ViewStack;
  }
}
registerElement('viewstack', ViewStack);
