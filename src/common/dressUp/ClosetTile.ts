import { App } from '#core/App';
import { RES_DIR_DRESS_UP } from '#core/res/directories';
import { ShaderUtil } from '#core/utils/ShaderUtil';
import { Dirty, type DisplayObject, Ease, Ev, type Image, type Label, Matrix, Tween } from '#engine';
import { motion } from '#engine/skin/tokens';
import type { SClothe } from '#proto/gen/closet';
import { BaseItemRender } from '../widgets/BaseItemRender.ts';
import type { TabList } from './SelectorPages.ts';

/** What the tiles of the item selector share: they give way a little under the finger. */
export abstract class ClosetTile<T> extends BaseItemRender<T> {
  private isGray = false;
  private readonly pressed = { zoom: 1 };

  constructor() {
    super();
    this.touchChildren = false;
    this.on(Ev.TOUCH_BEGIN, () => this.zoomTo(motion.press.scale, motion.press.ms));
    for (const end of [Ev.TOUCH_END, Ev.TOUCH_CANCEL, Ev.TOUCH_RELEASE_OUTSIDE]) {
      this.on(end, () => this.zoomTo(1, motion.release.ms));
    }
  }

  private zoomTo(zoom: number, ms: number): void {
    Tween.get(this.pressed, { override: true, onChange: () => this.changed(Dirty.PLACE) }).to(
      { zoom },
      ms,
      Ease.quadOut,
    );
  }

  /** About the middle, and without another layout. */
  override localMatrix(into = new Matrix()): Matrix {
    const { zoom } = this.pressed;
    super.localMatrix(into);
    if (zoom === 1) return into;
    const edge = (1 - zoom) / 2;
    return into.setProduct(into, new Matrix(zoom, 0, 0, zoom, this.width * edge, this.height * edge));
  }

  /** A guest has no use for it. */
  protected showGray(on: boolean): void {
    if (on === this.isGray) return;
    this.isGray = on;
    ShaderUtil.setGray(this, on, ShaderUtil.GRAY_BTN_FILTERS);
    this.alpha = on ? 0.5 : 1;
  }

  override destroy(): void {
    Tween.removeTweens(this.pressed);
    super.destroy();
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
