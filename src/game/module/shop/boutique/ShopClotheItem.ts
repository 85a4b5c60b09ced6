import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import { ShopConfHelp, type ShopGarment } from '#config/helpers/ShopConfHelp';
import { ItemDataFactory } from '#config/ItemData';
import { App } from '#core/App';
import { RES_DIR_CLOSET_ICON } from '#core/res/directories';
import { formatLang } from '#core/texts/StringUtils';
import type { Parts } from '#engine';
import { countOwned, isForAdvert } from './purchases.ts';

/** "通关2-3解锁" */
export function lockText(sectionId: number): string {
  const { chapterId = 0, section = 0 } = PlotConfHelp.getPlotSectionConf(sectionId) ?? {};
  return formatLang(App._T.find('PopTips43'), chapterId, section);
}

/** Places on a rail, which goes on beyond the first and the last one. */
const PLACES = 4;
const [PLACE, BEYOND] = [174, 132];

export interface ShopClotheItem extends Parts<'ShopClotheItemSkin'> {}

/** A garment on its hanger, with its price ticket. */
export class ShopClotheItem extends BaseItemRender<ShopGarment> {
  constructor() {
    super();
    this.skinName = 'ShopClotheItemSkin';
    this.touchChildren = false;
    this.clickSound = true;
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { closetConf, clothesShopConf: row } = this._data;
    this.name = `clothes_${closetConf.id}`;
    const isLocked = ShopConfHelp.isLocked(row);
    this.imgClothes.source = `${RES_DIR_CLOSET_ICON}${closetConf.icon}.png`;
    this.imgClothes.alpha = isLocked ? 0.34 : 1;
    this.imgHanger.alpha = isLocked ? 0.6 : 1;
    this.imgLock.visible = isLocked;
    this.imgOwned.visible = !isLocked && countOwned(closetConf) > 0;
    this.labName.text = closetConf.name;
    this.labName.alpha = isLocked ? 0.6 : 1;
    this.grpPrice.visible = !isLocked;
    this.labLock.visible = isLocked;
    this.labLock.text = isLocked ? lockText(row.sectionId) : '';
    this.showPrice();
    this.showTicket();
    this.hangRail();
  }

  private showPrice(): void {
    const row = this._data!.clothesShopConf;
    const isAdvert = isForAdvert(row);
    const price = ItemDataFactory.getItemDataBySerData(row.cost[0]!);
    this.imgMoney.source = isAdvert ? 'kit_json.glyph_play' : ItemConfHelp.getItemIcon(price.itemConfig, price.type);
    this.labPrice.text = isAdvert ? App._T.find('ShopClothes2') : String(price.getShowNum());
  }

  override invalidateState(): void {
    super.invalidateState();
    if (this._data) this.showTicket();
  }

  private showTicket(): void {
    const { closetConf, clothesShopConf } = this._data!;
    const look = this._selected ? 'chosen' : ShopConfHelp.isLocked(clothesShopConf) ? 'closed' : 'open';
    this.imgTicket.source = `assets/ui/places/boutique/ticket_${closetConf.quality}_${look}.png`;
    this.imgLight.visible = this._selected;
  }

  private hangRail(): void {
    const isFirst = this.itemIndex % PLACES === 0;
    const isLast = this.itemIndex === (this.list?.rowCount ?? 0) - 1;
    const left = isFirst ? BEYOND : 0;
    const after = isLast || this.itemIndex % PLACES === PLACES - 1;
    const places = after ? PLACES - (this.itemIndex % PLACES) : 1;
    this.imgRail.left = -left;
    this.imgRail.width = left + places * PLACE + (after ? BEYOND : 0);
  }
}
