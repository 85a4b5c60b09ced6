import { ShopEvents } from '#common/events/ShopEvents';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { ShopConfHelp, type ShopGarment } from '#config/helpers/ShopConfHelp';
import { ItemDataFactory } from '#config/ItemData';
import type { ClothesShopConf } from '#config/rows/shop';
import { App } from '#core/App';
import { RES_DIR_SHOW_ICON } from '#core/res/directories';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { Ease, type Group, type Parts, Tween } from '#engine';
import { countOwned, EARRINGS, isForAdvert, leftText, offer, offerMore, surplusOf, surplusText } from './purchases.ts';
import { lockText } from './ShopClotheItem.ts';

const ENTRANCE = { from: 0.7, slide: 20, ms: 500 };
/** The pictures are all of one size, the clothes aren't: by their kinds. */
const ON_DUMMY: Record<number, number> = { 2: 1, 3: 0.86, 4: 0.7 };
const IN_FRAME: Record<number, number> = { 1: 0.64, 5: 0.66, 6: 0.66 };
const SMALL = 0.56;
/** Of the picture's height: where clothes begin below its upper edge. */
const COLLAR = 0.05;

export interface ShopClothesInfoPanel extends Parts<'ShopClothesInfoPanelSkin'> {}

/** The dummy before the curtain wears what she has chosen; the card beside it tells of it. */
export class ShopClothesInfoPanel extends BaseUxComponent {
  private garment: ShopGarment | undefined;

  constructor() {
    super();
    this.skinName = 'ShopClothesInfoPanelSkin';
    this.visible = false;
  }

  protected override initUI(): void {
    this.addTouchEvent(this.btnBuy, this.clickBuy);
    this.addTouchEvent(this.btnMore, () => this.row?.isSp && offerGroup(this.row.isSp));
    this.addTouchEvent(this.btnRule, () => App.showRuleTipsById(EARRINGS));
  }

  /** Each purchase changes what is left, before the clothes come. */
  listen(): void {
    App.getModel('ShopModel').addEventListen(ShopEvents.SHOP_SPBUFF_CHANGE, this.showLimits, this);
  }

  setUpdataInfo(garment: ShopGarment): void {
    if (!this.garment) this.enter();
    this.garment = garment;
    this.visible = true;
    const { closetConf, suitConf } = garment;
    this.starCom.show(closetConf.quality);
    this.showStand(closetConf.type);
    this.imgShow.source = `${RES_DIR_SHOW_ICON}${closetConf.showIcon}.png`;
    this.labName.text = closetConf.name;
    this.labDes.text = closetConf.des;
    this.labCharm.text = String(closetConf.charm);
    this.labGrace.text = String(closetConf.grace);
    this.labLively.text = String(closetConf.lively);
    this.grpSuit.visible = Boolean(suitConf);
    this.labSuit.text = suitConf?.name ?? '';
    this.labOwned.text = `${App._T.find('ShopClothes1')}：${countOwned(closetConf)}`;
    this.showPrice();
    this.showLimits();
  }

  /** The dummy wears what has shoulders, which hangs from its neck; all else lies in a frame. */
  private showStand(kind: number): void {
    const { imgShow } = this;
    const worn = ON_DUMMY[kind];
    const scale = worn ?? IN_FRAME[kind] ?? SMALL;
    const middle = imgShow.height / 2;
    imgShow.scaleX = imgShow.scaleY = scale;
    imgShow.y = worn ? middle - (1 - scale) * (0.5 - COLLAR) * imgShow.height : middle;
    this.imgStand.source = `assets/ui/places/boutique/${worn ? 'dummy' : 'frame'}.png`;
  }

  private get row(): ClothesShopConf | undefined {
    return this.garment?.clothesShopConf;
  }

  private enter(): void {
    const { from, slide, ms } = ENTRANCE;
    Tween.get<Group>(this.grpContent, { override: true })
      .set({ alpha: 0, scaleX: from, scaleY: from })
      .to({ alpha: 1, scaleX: 1, scaleY: 1 }, ms, Ease.quartOut);
    Tween.get<Group>(this.grpCard, { override: true }).set({ x: slide }).to({ x: 0 }, ms, Ease.quartOut);
  }

  private showPrice(): void {
    const row = this.row!;
    const isAdvert = isForAdvert(row);
    const price = ItemDataFactory.getItemDataBySerData(row.cost[0]!);
    this.grpPrice.visible = !isAdvert;
    this.labAdvert.visible = isAdvert;
    this.imgMoney.source = ItemConfHelp.getItemIcon(price.itemConfig, price.type);
    this.labPrice.text = String(price.getShowNum());
    this.btnBuy.skinName = isAdvert ? 'ComPlayBtnSkin' : 'ComBtn2Skin';
    this.btnBuy.icon = 'kit_json.glyph_play_w';
    this.btnBuy.label = App._T.find(isAdvert ? 'ShopClothes0' : 'BTN_BUY');
  }

  private showLimits(): void {
    const { row } = this;
    if (!row) return;
    const shop = App.getModel('ShopModel');
    const { isSp, dailyBuyLimit, totalBuyLimit } = row;
    const isLocked = ShopConfHelp.isLocked(row);
    const isSoldOut = ShopConfHelp.isSoldOut(row);
    const today = dailyBuyLimit - shop.getDailyBuyCnt(row.id);
    const isOver = isSoldOut || (!isSp && dailyBuyLimit > 0 && today <= 0);

    this.grpLock.visible = isLocked;
    this.labLock.text = isLocked ? lockText(row.sectionId) : '';
    this.labToday.visible = !isLocked && !isSp && dailyBuyLimit > 0 && !isSoldOut;
    this.labToday.textFlow = leftText('今日可购买：', today, `/${dailyBuyLimit}`);
    this.labTotal.visible = !isLocked && !isSp && totalBuyLimit > 0 && !isSoldOut;
    this.labTotal.textFlow = leftText('购买总数上限：', totalBuyLimit - shop.getTotalBuyCnt(row.id), '次');
    this.grpGroup.visible = !isLocked && Boolean(isSp) && !isSoldOut;
    if (isSp) this.labGroup.textFlow = surplusText(isSp);
    this.imgSoldOut.visible = !isLocked && isOver;
    this.grpBuy.visible = !isLocked && !isOver;
  }

  private clickBuy(): void {
    const { row } = this;
    if (!row) return;
    if (ShopConfHelp.isLocked(row)) App.TipsCtrl.popTip(lockText(row.sectionId));
    else if (row.isSp && surplusOf(row.isSp) < 1) offerMore(row.isSp);
    else offer(this.garment!);
  }
}

const offerGroup = (groupId: number) => App.ViewMgr.open(App.ViewConf.ShopClothesBuyGroupCntView, [groupId]);
