import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { BusinessConfHelp } from '#config/helpers/BusinessConfHelp';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { ItemData } from '#config/ItemData';
import { eItemType, eVirtualType } from '#config/itemTypes';
import type { BusinessConf } from '#config/rows/business';
import { eBusinessState } from '#config/shops/businessStates';
import { App } from '#core/App';
import type { Parts } from '#engine';

export interface CapacityEntry {
  cfg: BusinessConf;
  /** Or heart coins. */
  isGold: boolean;
}

/** A shop that doesn't earn yet. */
const PALE = 0.4;

export interface NewBusinessCapacityTipsList extends Parts<'NewBusinessCapacityTipsListSkin'> {}

/** What one shop earns. */
export class NewBusinessCapacityTipsList extends BaseItemRender<CapacityEntry> {
  constructor() {
    super();
    this.skinName = 'NewBusinessCapacityTipsListSkin';
  }

  protected override dataChanged(): void {
    const { cfg, isGold } = this._data!;
    const shop = App.getModel('BusinessModel').getBusinessData(cfg.id);
    const state = shop ? BusinessConfHelp.getBusinessState(shop) : eBusinessState.CanBuild;
    const earns = shop && state > eBusinessState.CanBuild && state !== eBusinessState.Building;
    const coin = { type: eItemType.VIRTUAL_MONEY, id: isGold ? eVirtualType.goldCoin : eVirtualType.starCoin };
    this.imgIcon.source = ItemConfHelp.getItemIcon(new ItemData(coin).itemConfig, coin.type);
    this.alpha = earns ? 1 : PALE;
    this.labName.text = earns ? cfg.name : '-';
    const income =
      earns && (isGold ? BusinessConfHelp.getGodeCount(shop, shop.level) : BusinessConfHelp.getDiamondCount(shop));
    this.labIncome.text = `${income || 0}/h`;
  }
}
