import { attributeValue, balanceOf } from '#common/buy/money';
import { ShopConfHelp, type ShopGarment } from '#config/helpers/ShopConfHelp';
import { ItemDataFactory } from '#config/ItemData';
import type { Award } from '#config/rows/award';
import type { SpShopConf, SpShopCountConf } from '#config/rows/shop';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { type Callback, CallFunc } from '#core/CallFunc';
import { RoleAttrConst } from '#core/RoleAttrConst';
import { formatLang } from '#core/texts/StringUtils';
import { TimeFormat } from '#core/time/dateTexts';
import { ColorUtil } from '#core/utils/ColorUtil';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';

/** What is asked about: a garment, a supply for an advert, one for diamonds. */
export enum eShopTips {
  CLOTHES = 1,
  ADVERT = 2,
  PRICE = 3,
}
const STATES = { [eShopTips.CLOTHES]: 'clother', [eShopTips.ADVERT]: 'spVideo', [eShopTips.PRICE]: 'spStr' };
const DOUBLE_INCOME = 2;
const SECOND = 1000;

export interface ShopTipsView extends Parts<'ShopTipsViewSkin'> {}

/** Asks before something is bought. */
export class ShopTipsView extends BaseUxView {
  private supply: SpShopConf | undefined;
  private answer: CallFunc | null = null;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ShopTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.title = '商城';
    this.addTouchEvent(this.btnOk, this.agree);
    this.addTouchEvent(this.btnNo, this.closeSelf);
  }

  override open(kind: eShopTips, data: ShopGarment | SpShopConf, callback?: Callback, receiver?: object): void {
    super.open();
    this.currentState = STATES[kind];
    this.answer = callback ? new CallFunc(callback, receiver ?? this) : null;
    if (kind === eShopTips.CLOTHES) return this.showGarment(data as ShopGarment);
    this.supply = data as SpShopConf;
    if (kind === eShopTips.ADVERT) this.showSupply(this.supply);
    else this.showPrice(this.supply);
  }

  private agree(): void {
    this.answer?.exe();
    this.closeSelf();
  }

  // ---- a garment

  private showGarment({ closetConf, clothesShopConf }: ShopGarment): void {
    const [price] = clothesShopConf.cost;
    const money = ItemDataFactory.getItemDataBySerData(price!);
    this.labName.text = closetConf.name;
    this.imgMoney.source = money.iconPath;
    this.labPrice.text = String(money.getShowNum());
    const colour = () => {
      const isEnough = balanceOf(price!) >= price!.count;
      if (!clothesShopConf.isAD)
        this.labPrice.textColor = isEnough ? ColorUtil.COMMON_BUY_GREEN : ColorUtil.COMMON_BUY_RED;
    };
    for (const attribute of [AttrEnum.goldCoin, AttrEnum.diamond])
      App.getModel('RoleModel').addEventListen(RoleAttrConst.getAttrEvent(attribute), colour, this);
    colour();
  }

  // ---- a supply

  private takeOf({ id }: SpShopConf): SpShopCountConf {
    const bought = App.getModel('ShopModel').getSpBought(id);
    return (ShopConfHelp.getSpShopCountConf(id, bought + 1) ?? ShopConfHelp.getSpShopCountConf(id, bought))!;
  }

  private showSupply(row: SpShopConf): void {
    const { totalSpeed, multi, reward } = this.takeOf(row);
    const gift = ItemDataFactory.getItemDataBySerData(reward[0]!);
    this.labName.text = totalSpeed ? '' : formatLang(App._T.find('ShopTips0'), gift.itemConfig?.name);
    this.labPrice.text = String(totalSpeed ? incomeOf(totalSpeed) * multi : gift.getShowNum());
    const left = row.max - App.getModel('ShopModel').getSpBought(row.id);
    this.btnOk.label = formatLang(App._T.find('ShopTips1'), left);
    this.countDown();
    if (ShopConfHelp.getSpTime(row.id) > 0) App.TimerMgr.doTimer(SECOND, 0, this.countDown, this);
  }

  private countDown(): void {
    const left = Math.ceil(ShopConfHelp.getSpTime(this.supply!.id));
    this.btnOk.enabled = left <= 0;
    this.labTime.visible = left > 0;
    if (left <= 0) return App.TimerMgr.remove(this.countDown, this);
    const time = App.DateUtils.getFormatBySecond(left, TimeFormat.CLOCK);
    this.labTime.text = formatLang(App._T.find('ShopTips10'), time);
  }

  private showPrice(row: SpShopConf): void {
    const take = this.takeOf(row);
    const goods = row.type === DOUBLE_INCOME ? App._T.find('ShopTips2') : rewardText(take);
    this.labName.text = formatLang(App._T.find('ShopTips3'), named(take.cost[0]!), goods);
    const bought = App.getModel('ShopModel').getSpBought(row.id);
    this.labTime.text = formatLang(App._T.find('ShopTips9'), bought, row.max);
  }

  override close(): void {
    super.close();
    App.TimerMgr.removeAll(this);
  }
}

/** Heart coins (1) or gold (2) an hour. */
const incomeOf = (totalSpeed: number) =>
  attributeValue(totalSpeed === 1 ? AttrEnum.starCoinSpeed : AttrEnum.goldCoinSpeed);

function rewardText({ totalSpeed, multi, reward }: SpShopCountConf): string {
  if (!totalSpeed) return named(reward[0]!);
  return `${incomeOf(totalSpeed) * multi}${App._T.find(totalSpeed === 1 ? 'STAR' : 'GOLD')}`;
}

function named(thing: Award): string {
  const item = ItemDataFactory.getItemDataBySerData(thing);
  return `${item.getShowNum()}${item.itemConfig?.name}`;
}
