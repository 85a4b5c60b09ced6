import { moveTo } from '#common/tips/moveTo';
import { eChat } from '#config/chatTypes';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { eClosetSlot, eClotheType, eOtherJewelrySlot } from '#config/outfits/closetTypes';
import type { ClosetConf } from '#config/rows/closet';
import { App } from '#core/App';
import { RES_DIR_CLOSET_TYPE_ICON, RES_DIR_SHOW_ICON } from '#core/res/directories';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts, StageTouch } from '#engine';
import { showGarment } from './gained/showGarment.ts';

/** A piece, and how its details are shown. */
export interface ClotheTipsViewParam {
  closetConf: ClosetConf;
  /** Where the popup stands; in the middle without. */
  showActionX?: number;
  showActionY?: number;
  /** With the button that leads to the ways to get it. */
  bShowGetWay?: boolean;
}

/** The count of owned copies, above the button or in its place. */
const COUNT_ABOVE = { y: 440, size: 24 };
const COUNT_ALONE = { y: 482, size: 26 };

export interface ClotheTipsView extends Parts<'ClotheTipsSkin'> {}

/** Everything about one piece: the popup that opens wherever clothes are shown. */
export class ClotheTipsView extends BaseUxView {
  private row!: ClosetConf;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ClotheTipsSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this, this.onTap);
  }

  /** `showBuffed`: what the piece is worth for this player, with all her bonuses. */
  override open(piece: ClosetConf | ClotheTipsViewParam, showBuffed = false): void {
    super.open();
    const param: ClotheTipsViewParam = 'closetConf' in piece ? piece : { closetConf: piece };
    const row = param.closetConf;
    this.row = row;
    moveTo(this.grpShowAction, param.showActionX, param.showActionY);
    this.showCount(Boolean(param.bShowGetWay));
    this.showTesters();
    showGarment(this, row);
    this.labDes.text = row.des;
    const slot = eOtherJewelrySlot.includes(row.slot) ? eClosetSlot.CLS_JEWELRY_OTHER_BAIJIAN : row.slot;
    this.imgType.source = `${RES_DIR_CLOSET_TYPE_ICON}tag_wb_${slot}.png`;
    this.imgShow.source = `${RES_DIR_SHOW_ICON}${row.showIcon}.png`;
    this.showWorth(showBuffed);
  }

  private showCount(withWays: boolean): void {
    const { id, type } = this.row;
    const count = App.getModel('ClosetModel').getClothesData(id, type)?.count ?? 0;
    this.btnGetWay.visible = withWays;
    this.labSerialNum.text = `${App._T.find('ShopClothes1')}:${count}`;
    Object.assign(this.labSerialNum, withWays ? COUNT_ABOVE : COUNT_ALONE);
  }

  private showTesters(): void {
    const isTesting = App.DeviceUtils.isLocation || App.GmMgr.isOpen;
    this.grpClick.visible = this.grpClick.touchEnabled = isTesting;
    this.labId.text = isTesting ? String(this.row.id) : '';
  }

  /** Effects are worth nothing. */
  private showWorth(showBuffed: boolean): void {
    const { row, grpAttr } = this;
    grpAttr.visible = grpAttr.includeInLayout = row.type !== eClotheType.Cl_Effect;
    const [charm, grace, lively] = showBuffed
      ? [1, 2, 3].map(theme => ClosetConfHelp.getBuffAttr(row, theme))
      : [row.charm, row.grace, row.lively];
    this.labCharm.text = String(charm);
    this.labGrace.text = String(grace);
    this.labLively.text = String(lively);
  }

  private onTap({ target }: StageTouch): void {
    if (target === this.rect) this.closeSelf();
    else if (target === this.btnGetWay) {
      App.ViewMgr.open(App.ViewConf.ClothesWayTipsView, [this.row]);
      this.closeSelf();
    } else if (target === this.grpClick) this.addOne();
  }

  /** For testers, once. */
  private addOne(): void {
    this.grpClick.touchEnabled = false;
    App.getCtrl('ChatCtrl').CChat(eChat.Commands, `@closet add ${this.row.id}`);
  }
}
