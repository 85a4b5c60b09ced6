import type { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { newAvatar } from '#avatar/newAvatar';
import { standInRoom } from '#common/dressUp/standing';
import { TryOnEvents } from '#common/events/DressUpEvents';
import { ViewConf } from '#common/ViewConf';
import type { ClothSearch } from '#config/helpers/ClosetConfHelp';
import type { GuestMessageConf } from '#config/rows/guest';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { updateAvatarDbData } from '#core/utils/dressing';
import { BaseUxView } from '#core/windows/BaseUxView';
import { fadeOutWindow } from '#core/windows/fadeOut';
import { type DisplayObject, type Group, type Parts, type StageTouch, Tween } from '#engine';
import type { GuestSearch } from '#game/module/dressUp/DressUpModel';

export interface CustomerClothesTipsView extends Parts<'CustomerClothesTipsViewSkin'> {}

/** The player puts together what a guest has asked for. Its close callback gets the clothes that she has agreed to. */
export class CustomerClothesTipsView extends BaseUxView {
  private readonly model = App.getModel('DressUpModel');
  private readonly avatar: AvatarDBEffect;
  private readonly actions: Map<DisplayObject, () => void>;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'CustomerClothesTipsViewSkin';
    this.avatar = newAvatar();
    const { tempModel } = this.model;
    this.actions = new Map<DisplayObject, () => void>([
      [this.btnNext, () => tempModel.redoData()],
      [this.btnPrev, () => tempModel.undoData()],
      [this.btnClear, () => tempModel.clearData()],
      [this.btnBrowse, () => this.browse(true)],
      [this.btnSearch, () => this.openSearch()],
      [this.btnOk, () => this.confirm()],
      [this.btnBack, () => this.closeSelf()],
    ]);
  }

  protected override initUI(): void {
    super.initUI();
    this.imgSearch.visible = false;
    this.grpPosition.addChild(this.avatar);
    this.place();
    this.addTouchEvent(this, this.onTap);
    const sheet = this.viewItemSelector;
    sheet.right = -this.width;
    Tween.get(sheet).to({ right: 0 }, 200);
  }

  override open({ item, tips }: GuestMessageConf): void {
    super.open();
    this.model.search = item as GuestSearch[];
    this.model.theme = 0;
    this.labHint.text = tips ?? '';
    const { tempModel } = this.model;
    tempModel.data = { id: 0, suitName: '', clotheMap: {} };
    tempModel.addEventListen(TryOnEvents.ON_DATA_CHANGED, this.onOutfitChanged, this, true);
  }

  override resetViewSize(): void {
    super.resetViewSize();
    this.place();
  }

  private place(): void {
    standInRoom(this.grpPosition, this.imgBg, this.content, this.grpControls.visible ? 1 : 0);
  }

  private onOutfitChanged(): void {
    const { data } = this.model.tempModel;
    const outfit = this.avatar.avatarDBData;
    if (data.unSelectedId) outfit.takeOffDress(data.unSelectedId);
    updateAvatarDbData(outfit, this.chosen);
    this.viewItemSelector.updateUI();
  }

  /** In the order of their places. */
  private get chosen(): number[] {
    return Object.values(this.model.tempModel.data.clotheMap).filter(Boolean);
  }

  private onTap(touch: StageTouch): void {
    if (!this.grpControls.visible) return this.browse(false);
    this.viewItemSelector.onTap(touch);
    this.actions.get(touch.target)?.();
  }

  /** Nothing but her, until the next tap. */
  private browse(on: boolean): void {
    fadeOutWindow(this);
    this.grpControls.visible = this.btnBack.visible = !on;
    this.place();
  }

  private openSearch(): void {
    const found = new CallFunc((search: ClothSearch) => {
      this.viewItemSelector.searchs = search;
      this.imgSearch.visible = Boolean(search.theme || search.quality?.length);
      this.viewItemSelector.updateUI();
    }, this);
    App.ViewMgr.open(ViewConf.DressUpSearchTips, [this.viewItemSelector.searchs, true], found);
  }

  /** Whoever leaves by the arrow has chosen nothing. */
  private confirm(): void {
    const { chosen } = this;
    if (!chosen.length) return App.TipsCtrl.popTip(App._T.find('CustomerTips3'));
    if (this.closeCb) this.closeCb.params = [chosen];
    this.closeSelf();
  }

  override close(): void {
    super.close();
    this.model.search = null;
    this.viewItemSelector.destroy();
    this.model.tempModel.clear();
  }
}
