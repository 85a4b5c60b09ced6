import { registerClasses } from '#core/classes';
import { Log } from '#core/Log';
import { delayFrame } from '#core/time/wrappers';
import { fadeOutWindow } from '#core/windows/fadeOut';
import { Component, DisplayObject, type Group, ItemsEvent, ViewStack } from '#engine';
import { classByName } from '#engine/skin/elements';

/** The declaration of a page in a skin: its class, its skin, and what its properties are set to. */
export class UIData {
  t = '';
  skinName?: string;
  [property: string]: unknown;
}

/** What a page may offer. */
type Page = DisplayObject & {
  skinName?: string;
  initData?(): void;
  initUI?(): void;
  open?(...args: unknown[]): void;
  close?(): void;
  destroy?(keepChildren?: boolean): void;
};

/**
 * The pages of a window with tabs. A page is built when it is first shown, and only the present one is on the display
 * list: the others cost nothing.
 *
 * `removeForDelay` in the window's constructor and `addBack` in its `initUI` keep the first page out of the frame in which
 * the window opens.
 */
export class ViewStackEx extends ViewStack {
  private _args: unknown[] = [];
  private parentCache: Group | null = null;
  private indexCache = 0;

  /** Replaces all pages by these, or by their declarations. */
  set elementsContent(value: readonly (UIData | DisplayObject)[]) {
    this.elements = [...value];
    this.emit(new ItemsEvent('refresh'));
  }

  protected override buildPage(declaration: object): DisplayObject {
    const { t, skinName, ...values } = declaration as UIData;
    const page = new (classByName<Page>(t))();
    if (skinName) page.skinName = skinName;
    const fields = page as unknown as Record<string, unknown>;
    for (const [name, value] of Object.entries(values)) {
      fields[name] = typeof fields[name] === 'number' ? Number(value) : value;
    }
    return page;
  }

  /** Shows a page, and tells it the arguments. */
  open(index: number, ...args: unknown[]): void {
    const before = this.children[0] as Page | undefined;
    if (index !== this.selectedIndex && before) {
      if (this.stage) this.leave(index);
      before.close?.();
    }
    this.selectedIndex = index;
    this._args = args;
    if (!this.stage) return;
    this.show();
  }

  /** How the page that still shows makes room for another. */
  protected leave(_next: number): void {
    fadeOutWindow(this);
  }

  private show(): void {
    const page = this.selectedChild as Page | null;
    if (!page) return Log.trace('viewStackEx异常，无法找到子页面');
    if (page.parent !== this) this.put(page);
    page.open?.(...this._args);
  }

  /** The page is set up anew each time that it comes back. */
  private put(page: Page): void {
    if (page.initData && page.initUI) {
      page.initData();
      // The first time components and windows do this by themselves, when their children have been created.
      if (!(page instanceof Component) || page.created) page.initUI();
    }
    this.commitSelection();
  }

  /** Keeps the stack off the display list until `addBack`. */
  removeForDelay(): void {
    if (!this.parent) return;
    this.parentCache = this.parent;
    this.indexCache = this.parent.children.indexOf(this);
    this.removeFromParent();
  }

  @delayFrame(3, true)
  addBack(): void {
    this.parentCache?.addChildAt(this, this.indexCache);
    this.parentCache = null;
    if (this.stage) this.show();
  }

  /** New entry i is the old entry `order[i]`. */
  sortElements(order: readonly number[]): void {
    this.elements = order.map(i => this.elements[i]!);
    this.emit(new ItemsEvent('refresh'));
  }

  /** With the window the pages end too, and whatever they listen to. */
  protected override onRemoved(): void {
    super.onRemoved();
    for (const page of this.elements as Page[]) {
      if (!(page instanceof DisplayObject)) continue;
      if (page.destroy) page.destroy(false);
      else page.close?.();
    }
  }
}

registerClasses({ ViewStackEx, UIData });
