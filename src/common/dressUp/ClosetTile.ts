import { App } from '#core/App';
import { ShaderUtil } from '#core/effects/ShaderUtil';
import { RES_DIR_DRESS_UP } from '#core/res/directories';
import { type DisplayObject, Ev, type Image, type Label, Press } from '#engine';
import type { SClothe } from '#proto/gen/closet';
import { BaseItemRender } from '../widgets/BaseItemRender.ts';
import type { TabList } from './SelectorPages.ts';

/** What the tiles of the item selector share: they give way a little under the finger. */
export abstract class ClosetTile<T> extends BaseItemRender<T> {
  private isGray = false;

  constructor() {
    super();
    this.touchChildren = false;
    const press = new Press(this);
    const hold = (held: boolean) => () => {
      press.held = held;
    };
    this.on(Ev.TOUCH_BEGIN, hold(true));
    for (const end of [Ev.TOUCH_END, Ev.TOUCH_CANCEL, Ev.TOUCH_RELEASE_OUTSIDE]) this.on(end, hold(false));
  }

  /** A guest has no use for it. */
  protected showGray(on: boolean): void {
    if (on === this.isGray) return;
    this.isGray = on;
    ShaderUtil.setGray(this, on, ShaderUtil.GRAY_BTN_FILTERS);
    this.alpha = on ? 0.5 : 1;
  }
}

/** Another piece's picture doesn't stay until this one has been loaded. */
export function showPicture(image: Image, source: string): void {
  if (image.source !== source) image.source = '';
  image.source = source;
}

/** A drawer of the closet: its sign and name, how much of it she wears, and whether there is anything new in it. */
export abstract class ClosetDrawer<T> extends ClosetTile<T> {
  protected get parts() {
    return this as unknown as {
      imgIcon: Image;
      imgName: Image;
      grpLock: DisplayObject;
      imgBibei: DisplayObject;
      grpCount: DisplayObject;
      labCount: Label;
      imgNew: DisplayObject;
    };
  }

  protected get tabs(): Partial<TabList> {
    return (this.list as TabList | null) ?? {};
  }

  protected showSign(tab: number, isEmpty: boolean): void {
    const { imgIcon, imgName } = this.parts;
    imgName.source = `${RES_DIR_DRESS_UP}dress_type_name_${tab}.png`;
    imgIcon.source = `${RES_DIR_DRESS_UP}dress_type_${tab}${isEmpty ? '_g' : ''}.png`;
    imgIcon.alpha = imgName.alpha = isEmpty ? 0.6 : 1;
  }

  protected showContent(tab: number, pieces: readonly SClothe[]): void {
    const { tempModel } = App.getModel('DressUpModel');
    const { grpCount, labCount, imgNew } = this.parts;
    const worn = pieces.filter(({ id }) => tempModel.isWear(id)).length;
    labCount.text = String(worn);
    grpCount.visible = worn > 0;
    imgNew.visible = pieces.some(piece => piece.dressUpStatus) || (this.tabs.isMarked?.(tab) ?? false);
  }
}
