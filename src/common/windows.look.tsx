import { AdType } from '#config/AdType';
import { ShopGoodsConfHelp } from '#config/helpers/ShopGoodsConfHelp';
import { eBagType, eItemType as K, eVirtualType as V } from '#config/itemTypes';
import type { Award } from '#config/rows/award';
import { eShopGoodsLimitType, eStoreType } from '#config/rows/shop';
import { goodsPrice } from '#config/rules/goodsPrice';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import type { BaseUxView } from '#core/windows/BaseUxView';
import { type DisplayObject, stage } from '#engine';
import { type Scenes, world } from '#look';
import type { AdCouponBaseView } from './advert/AdCouponBaseView.ts';
import type { QuickBuyPanel } from './buy/QuickBuyPanel.ts';
import type { QuickBuyPanelEx } from './buy/QuickBuyPanelEx.ts';
import { LayerManager } from './LayerManager.ts';
import { CommonTipsViewParam } from './tips/CommonTipsViewParam.ts';
import type { ItemTips } from './tips/ItemTips.ts';
import { ViewConf } from './ViewConf.ts';
import samples from './windowSamples.ts';

/** A player with some money and things, and the layers that windows lie on. */
function begin(): DisplayObject {
  const ui = App.StageUtils.getUIStage();
  App.ViewMgr.clear();
  App._C.setTables(world.tables);
  App._T.setTexts(world.texts);
  App.CtrlMgr.clear();
  App.CtrlMgr.initControl();
  const role = App.getModel('RoleModel');
  role.setAttrValue(AttrEnum.diamond, 2480);
  role.setAttrValue(AttrEnum.redDiamond, 60);
  role.setAttrValue(AttrEnum.starCoin, 32_000);
  role.setAttrValue(AttrEnum.goldCoin, 128_600);
  const owned = [1010, 1011, 1015, 1016, 2001, 2003, 2011, 2016, 2018, 2020, 2106, 2111, 2117, 2121, 2131, 2141];
  const items = owned.map((id, i) => ({ series: BigInt(i + 1), id, count: 1 + ((i * 7) % 19) * (i % 3 ? 1 : 12) }));
  App.getModel('BagModel').setItemList({ bagType: eBagType.ipBag, items });
  ui.removeChildren();
  for (const layer of Object.values(LayerManager)) if (typeof layer === 'object') ui.addChild(layer);
  return stage.addChild(ui);
}

/** What the server lists of the quick-buy store. */
function listStore(): void {
  const goodsList = Object.values(App._C.find('ShopGoodsConf')[eStoreType.FAST_SHOP]!).map(row => ({
    ...(row as { id: number; price: Award }),
    buyCount: 1,
  }));
  App.getModel('StoreModel').setGoodsList({ type: eStoreType.FAST_SHOP, goodsList });
}

/** A month card makes some tokens cheaper. */
function giveCard(): void {
  const cards = { weekCardDays: 0, isWeekCardAwarded: false, monthCardDays: 30, isMonthCardAwarded: false };
  App.getModel('WeifareModel').onActorPrivilegeCardChange({ ...cards, exAwardedMonths: [] });
}

/** A window in one of its states. A scene with the name of a window shows that with what its owner tells it. */
function win<V extends BaseUxView>(key: keyof typeof ViewConf, params?: unknown[], prepare?: (view: V) => void) {
  return () => {
    const ui = begin();
    const view = App.ViewMgr.open<V>(ViewConf[key], params ?? (samples as Record<string, () => unknown[]>)[key]?.());
    if (view) prepare?.(view);
    return ui;
  };
}

/** One of each kind that can be given. */
const awards: Award[] = (
  [
    [K.VIRTUAL_MONEY, V.diamond, 120],
    [K.VIRTUAL_MONEY, V.goldCoin, 25_000],
    [K.ITEM, 2111, 3],
    [K.CLOTHES, 20014, 1],
    [K.MONEY_PT, V.goldCoin, 7200],
    [K.ACCELERATE_TIME, 0, 600],
    [K.HEAD_FRAME, 7, 1],
    [K.ARENA_COIN, 0, 60],
    [K.ARENA_PRE_COIN, 0, 15],
    [K.PASS_COIN, 0, 80],
    [K.PASS_EXP, 0, 200],
    [K.GUILD_COIN, 0, 40],
    [K.Guild_FUND, 0, 500],
  ] as const
).map(([type, id, count]) => ({ type, id, count }));

export default {
  toasts: () => {
    const ui = begin();
    const show = () => App.TipsCtrl.popTip('<font color=#93DBC5>紫钻</font>不足');
    App.TimerMgr.doTimer(900, 1, show, show);
    return ui;
  },
  'box-one': win('CommonTipsView', [new CommonTipsViewParam('', '今天的奖励已经领过了', 1, ['好的'])]),
  'confirm-pack': win('ConfirmWin', [
    {
      content: '确定购买「春日花园」礼包吗？',
      packItem: { iconSource: 'assets/icon/item/2111.png', addDesc: '购买后立即获得' },
      cdParams: { cdTime: 9000, cdTargetText: '{1}秒后关闭' },
    },
  ]),
  'item-ways': win('ItemTips', [1015, K.ITEM, null, null, 1]),
  'item-use': win<ItemTips>('ItemTips', [1016, K.ITEM, 4n], tips => {
    tips.grpClick.visible = true;
  }),
  RewardListPopupView: win('PopupView', [awards]),
  QuickBuyPanel: win<QuickBuyPanel>('QuickBuyPanel', [], panel => {
    panel.setGoodsInfo(eStoreType.QI_YUAN, 1010, K.ITEM, 7);
    panel.setSinglePrice(AttrEnum.diamond, 30);
  }),
  'tokens-cheaper': win<QuickBuyPanel>('QuickBuyPanel', [], panel => {
    giveCard();
    panel.setGoodsInfo(eStoreType.QI_YUAN, 1010, K.ITEM, 10);
    panel.setSinglePrice(AttrEnum.diamond, 30);
    App.getModel('StoreModel').setDiscountInfo({ weekCardUseCnt: 0, monthCardUseCnt: 1 });
  }),
  QuickBuyDiscountTips: win('QuickBuyDiscountTips', undefined, () => {
    giveCard();
    App.getModel('StoreModel').setDiscountInfo({ weekCardUseCnt: 0, monthCardUseCnt: 1 });
  }),
  QuickBuyPanelEx: win<QuickBuyPanelEx>('QuickBuyPanelEx', [], panel => {
    listStore();
    panel.setGoodsInfo(1016, 2);
  }),
  'buy-limited': win<QuickBuyPanelEx>('QuickBuyPanelEx', [], panel => {
    listStore();
    const row = ShopGoodsConfHelp.getFastShopGoodsConf(1016)!;
    panel.setGoodsInfo1({ ...row, price: { 1: goodsPrice(row) }, buyLimitCount: [eShopGoodsLimitType.Day, 3] });
  }),
  DiamondPanelEx: win<QuickBuyPanelEx>('DiamondPanelEx', [], panel => {
    listStore();
    panel.setGoodsInfo(1, 40);
  }),
  AdCouponBaseView: win<AdCouponBaseView>('AdCouponBaseView', [AdType.HOT_PRODUCTS], dialog => {
    dialog.setTitle('热销商品');
    dialog.setDis('观看视频可免费获得分析次数7次');
    dialog.setItemCount('分析次数：<font color=#d34141>0</font>/7');
  }),
  'coupon-only': () => {
    const ui = begin();
    Object.assign(App.models.AchieveModel!, { getIsVoucher: () => true });
    const dialog = App.ViewMgr.open<AdCouponBaseView>(ViewConf.AdCouponBaseView, [AdType.HOT_PRODUCTS])!;
    dialog.setTitle('热销商品');
    dialog.setDis('使用1张观影券兑换分析次数7次');
    return ui;
  },
  ArenaAdCouponView: win<AdCouponBaseView>('ArenaAdCouponView', [AdType.ARENA_SHOP, 1], dialog =>
    dialog.setDis('观看视频可兑换往期竞技币'),
  ),
} satisfies Scenes;
