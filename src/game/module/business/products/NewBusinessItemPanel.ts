/*
 * Fills the page of one product: picture, name, level, income, descriptions and action button. The
 * entry passed in serves for its productId; level and state come from BusinessModel, and a product
 * the model does not hold is shown as a bare id at level 0. The same entry goes on to btnPanel,
 * which works out the possible action by itself.
 */
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { BusinessConfHelp, type ProductEntry } from '#config/helpers/BusinessConfHelp';
import { eProductState } from '#config/shops/businessStates';
import { App } from '#core/App';
import { overLengthChangeEx } from '#core/numbers/numberTexts';
import { UxUtils } from '#core/stage/UxUtils';
import { formatLang } from '#core/texts/StringUtils';
import type { Parts } from '#engine';
import type { Description } from './NewBusinessItemDesList.ts';

export interface NewBusinessItemPanel extends Parts<'NewBusinessItemPanelSkin'> {}

/** A page about a product. */
export class NewBusinessItemPanel extends BaseItemRender<ProductEntry> {
  private productId = 0;

  constructor() {
    super();
    this.skinName = 'NewBusinessItemPanelSkin';
  }

  protected override dataChanged(): void {
    this.visible = this._data !== null;
    if (!this._data) return;
    const { productId } = this._data;
    const { businessId, icon, name } = BusinessConfHelp.getBusinessProductConf(productId)!;
    const product = App.getModel('BusinessModel').getProductData(businessId, productId);
    this.imgIcon.source = `product_${icon}_png`;
    this.labName.text = name;
    this.btnPanel.data = product ?? { productId };
    this.showIncome(product ?? { productId });
    // Another product starts at the top of its text, while an update of the same one keeps the
    // reader's place. The comparison must run before productId is overwritten, and describe needs
    // the new id, so the order of these steps matters.
    if (this.productId !== productId) {
      this.scrollerDes.stop();
      this.scrollerDes.viewport!.scrollY = 0;
    }
    this.productId = productId;
    UxUtils.setList(this.listDes, this.describe(businessId, product?.level ?? 0));
  }

  private showIncome(product: ProductEntry): void {
    const { productId, level = 0, state } = product;
    const hearts = (at: number) => BusinessConfHelp.getBusinessProductLevelConf(productId, at)?.starCoinPT ?? 0;
    this.labLevel.text = formatLang(App._T.find('BusinessTips1'), level);
    this.labIncome.text = `${hearts(level)}/h`;
    // An entry without a state counts as able to grow, as does one that can be upgraded now. The
    // gain is still hidden when the next level yields no hearts, which includes a level with no
    // row.
    const canGrow = !state || BusinessConfHelp.getProductState(product) === eProductState.canUpgrade;
    this.grpAdd.visible = this.grpAdd.includeInLayout = canGrow && hearts(level + 1) > 0;
    this.labAdd.text = `↑ ${overLengthChangeEx(hearts(level + 1) - hearts(level))}/h`;
  }

  /** What is told of it so far, and what will be. */
  private describe(businessId: number, level: number): Description[] {
    const { productDesName, productDesLevel } = BusinessConfHelp.getBusinessConf(businessId)!;
    const row = BusinessConfHelp.getBusinessProductConf(this.productId)!;
    return productDesName.map((title, i) => {
      const from = productDesLevel[i]!;
      // A line opens once the level reaches its threshold: at level 5, thresholds of 1, 5 and 10
      // give des1, des2 and a hint for the third.
      const lock = level >= from;
      const des = lock ? row[`des${i + 1}`]! : formatLang(App._T.find('BusinessProductTips1'), from, title);
      return { title, des, lock };
    });
  }
}
