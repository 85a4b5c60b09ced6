import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { RoleAttrConst } from '#core/RoleAttrConst';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { type Parts, Shape, type StageTouch, type Texture } from '#engine';
import { uploadHead } from './uploadHead.ts';

const RADIUS = 100;

export interface DressUpHeadPictureView extends Parts<'DressUpHeadPictureSkin'> {}

/** Shows the picture that was taken of her head, and makes it the player's own if she likes it. */
export class DressUpHeadPictureView extends BaseUxComponent {
  /** What she wore: the web back end draws the picture again from it. */
  private cloths: readonly number[] = [];

  constructor() {
    super();
    this.skinName = 'DressUpHeadPictureSkin';
  }

  protected override initUI(): void {
    this.groupBg.title = '更换头像';
    const disc = new Shape().circle(RADIUS, RADIUS, RADIUS);
    disc.includeInLayout = false;
    this.grpHead.addChild(disc);
    this.grpHead.mask = disc;
    this.addTouchEvent(this, this.onTap);
  }

  setHead(picture: Texture, cloths: readonly number[]): void {
    this.imgHead.source = picture;
    this.cloths = cloths;
  }

  closeSelf(): void {
    this.removeFromParent();
    this.close();
  }

  private onTap({ target }: StageTouch): void {
    if (target === this.btnOk) this.confirm();
    else if (target === this.btnCancel || target === this.btnClose) {
      this.closeSelf();
      this.imgHead.texture?.source.release();
    }
  }

  /** She sees it at once, whatever becomes of the upload. */
  private confirm(): void {
    const role = App.getModel('RoleModel');
    const picture = this.imgHead.texture;
    if (picture) {
      role.roleHeadBitmapData = picture;
      role.dispatch(RoleAttrConst.getAttrEvent(AttrEnum.head), role.attrValue(AttrEnum.head));
    }
    this.closeSelf();
    uploadHead(this.cloths);
  }
}
