import { BusinessEvents } from '#common/events/BusinessEvents';
import type { ShopHouse } from '#common/widgets/ShopHouse';
import { PageTurner } from '#common/widgets/tabs/PageTurner';
import { BusinessConfHelp } from '#config/helpers/BusinessConfHelp';
import type { BusinessDecorateConf } from '#config/rows/business';
import { lookPicture } from '#config/shops/shopPicture';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { ShaderUtil } from '#core/effects/ShaderUtil';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';

const NUMERALS = ['', '一', '二', '三', '四', '五'];
/** Houses are larger here than on the street. */
const NEAR = 1.24;
const SHADOW = 0.56;

export interface NewBusinessStyle extends Parts<'NewBusinessStyleSkin'> {}

/** The looks of a shop, of which the player puts on one that it has reached. */
export class NewBusinessStyle extends BaseUxView {
  private businessId = 0;
  private looks: readonly BusinessDecorateConf[] = [];
  private index = 0;
  /** The look that the shop wore when it was last told. */
  private wornLook = 0;
  private readonly pages: PageTurner<ShopHouse>;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'NewBusinessStyleSkin';
    this.pages = new PageTurner(this.house, this.house1);
  }

  protected override initUI(): void {
    super.initUI();
    this.labTitle.text = App._T.find('TITLE8');
    this.addTouchEvent(this.btnLeft, () => this.turn(-1));
    this.addTouchEvent(this.btnRight, () => this.turn(1));
    this.addTouchEvent(this.btnOk, this.putOn);
    this.pages.swing(this.btnLeft, this.btnRight);
  }

  override open(businessId: number): void {
    super.open();
    this.businessId = businessId;
    this.looks = BusinessConfHelp.getBusinessConfDressList(businessId);
    this.wornLook = this.shop.activeDecoration;
    this.index = Math.max(
      0,
      this.looks.findIndex(look => look.id === this.wornLook),
    );
    this.imgPaint.source = `paint_${businessId}_png`;
    this.imgChart.source = `chart_${businessId}_png`;
    this.describe();
    // None shall be missing when the player leafs through them.
    const pictures = this.looks.map(look => lookPicture(businessId, look.id));
    App.ResourceMgr.preLoaderRes(pictures, new CallFunc(this.showWorn, this));
  }

  protected override addModelEvents(): void {
    App.getModel('BusinessModel').addEventListen(BusinessEvents.BUSINESS_LIST_CHANGE, this.shopsChanged, this);
  }

  private get shop() {
    return App.getModel('BusinessModel').getBusinessData(this.businessId)!;
  }

  private get look(): BusinessDecorateConf {
    return this.looks[this.index]!;
  }

  private isClosed({ id }: BusinessDecorateConf): boolean {
    return BusinessConfHelp.getDecorateActivateLv(id) > this.shop.level;
  }

  private showWorn(): void {
    if (this.stage) this.draw(this.pages.shown);
  }

  /** Only its shadow falls on the cover as long as nobody knows it. */
  private draw(house: ShopHouse): void {
    const { id, scaleXY } = this.look;
    const isClosed = this.isClosed(this.look);
    house.show(lookPicture(this.businessId, id), [scaleXY[0] * NEAR, scaleXY[1] * NEAR]);
    ShaderUtil.addCucolorisFilters(house.image, isClosed);
    house.image.alpha = isClosed ? SHADOW : 1;
  }

  private describe(): void {
    const { id } = this.look;
    const isClosed = this.isClosed(this.look);
    const isWorn = id === this.shop.activeDecoration;
    this.grpInUse.visible = isWorn;
    this.grpDes.visible = !isWorn;
    this.imgCover.visible = isClosed;
    this.btnOk.skinName = isClosed ? 'ComBtnDisabledSkin' : 'ComBtn2Skin';
    const name = NUMERALS[id % 100];
    this.labDes.text = isClosed
      ? `店铺${BusinessConfHelp.getDecorateActivateLv(id)}级时装修解锁阶段${name}外观`
      : `阶段${name}外观`;
  }

  private turn(direction: 1 | -1): void {
    if (this.pages.isTurning) return;
    const { length } = this.looks;
    this.index = (this.index + direction + length) % length;
    this.draw(this.pages.next);
    this.describe();
    this.pages.turn(direction);
  }

  private putOn(): void {
    const { id } = this.look;
    if (!this.isClosed(this.look) && id <= this.shop.decoration) {
      return App.getCtrl('BusinessCtrl').CChangeDecoration(this.businessId, id);
    }
    App.TipsCtrl.popTip(`${BusinessConfHelp.getDecorateActivateLv(id)}级装修后可解锁该外观`);
  }

  private shopsChanged(): void {
    const { activeDecoration } = this.shop;
    this.describe();
    if (activeDecoration !== this.wornLook) App.TipsCtrl.popTip(App._T.find('PopTips8'));
    this.wornLook = activeDecoration;
  }
}
