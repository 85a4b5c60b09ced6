import { AdType } from '#config/AdType';
import { eMakeState } from '#config/shops/businessStates';
import { TARGET } from '#content/ids/targets';
import type { Business, Product, PromotePos } from '#proto/gen/business';
import { ProtoMap } from '#proto/ProtoMap';
import { pay, tell } from '../belongings.ts';
import { did, possessions } from '../deeds.ts';
import { on } from '../feature.ts';
import { adverts } from '../game/comm.ts';
import type { Player } from '../Player.ts';
import { table } from '../tables.ts';
import { seconds } from '../time.ts';
import { tellIncome } from './income.ts';
import { stagesOf } from './shops.ts';
import { hurry, isOver } from './timers.ts';

possessions.set(TARGET.developProducts, player => {
  return player
    .state('business')
    .shops.flatMap(shop => shop.productList)
    .filter(product => product.level).length;
});

/** Products are developed, upgraded and promoted. What is so already stays without a word. */
export const productRequests = [
  on(ProtoMap.businessProductMake, (player, { productId }) => {
    const row = table('BusinessProductConf')[productId];
    const shop = row && builtShop(player, row.businessId);
    if (!shop) return tell(player, '这件商品现在做不了');
    if (productOf(shop, productId)) return;
    const [drawing] = row.makeCost ?? [];
    if (drawing ? !pay(player, drawing) : shop.level < row.makeLevel) {
      return tell(player, drawing ? '还没有图纸' : '店铺等级不足');
    }
    const stateFinishTime = seconds() + row.makeTime;
    const product = { productId, level: 0, state: eMakeState.making, stateFinishTime };
    shop.productList.push(product);
    player.push(ProtoMap.businessProductUpdate, { product });
  }),

  on(ProtoMap.businessProductUpgrade, (player, { productId }) => {
    const [shop, product] = find(player, productId);
    if (product?.state === eMakeState.upgrading) return;
    const levels = table('BusinessProductLevelConf')[productId];
    if (product?.state !== eMakeState.made || !levels?.[product.level + 1]) return tell(player, '这件商品现在升不了级');
    const most = table('BusinessDecorateConf')[shop!.decoration]?.productMaxLevel ?? 0;
    if (product.level >= most) return tell(player, '装修店铺后，才能继续升级');
    product.state = eMakeState.upgrading;
    product.stateFinishTime = seconds() + levels[product.level]!.upgradeTime;
    player.push(ProtoMap.businessProductUpdate, { product });
  }),

  on(ProtoMap.businessProductStateFinish, (player, { productId }) => {
    const [, product] = find(player, productId);
    if (product?.state === eMakeState.made) return;
    if (!isBusy(product) || !isOver(product)) return tell(player, '还没有完成');
    Object.assign(product, { level: product.level + 1, state: eMakeState.made, stateFinishTime: 0 });
    player.push(ProtoMap.businessProductUpdate, { product });
    tellIncome(player);
    if (product.level === 1) did(player, TARGET.developProducts, 0);
  }),

  on(ProtoMap.businessProductStateAcc, (player, { productId }) => {
    const [, product] = find(player, productId);
    if (isBusy(product) && hurry(player, product)) player.push(ProtoMap.businessProductUpdate, { product });
  }),

  on(ProtoMap.businessCSetPromotePos, (player, { businessId, promotePos }) => {
    const shop = builtShop(player, businessId);
    const { id = 0, productId = 0 } = promotePos ?? {};
    if (!shop || !isPlaceOpen(shop, id)) return tell(player, '这个位置还没有开放');
    if (productId && !productOf(shop, productId)?.level) return tell(player, '这件商品还没有做好');
    // A product stands in one place only.
    const before = productId
      ? shop.promotePosList.find(place => place.productId === productId && place.id !== id)
      : null;
    if (before) put(player, shop, { ...before, productId: 0 });
    put(player, shop, { id, productId });
    tellIncome(player);
    if (productId) did(player, TARGET.promoteProduct, 1, businessId);
  }),

  on(ProtoMap.businessAnalyseHotProduct, (player, { businessId }) => {
    const shop = builtShop(player, businessId);
    const state = player.state('business');
    if (!shop) return undefined;
    if (!shop.analyseStatus && !state.analyseQuota) tell(player, '分析次数不足');
    else if (!shop.analyseStatus) {
      shop.analyseStatus = 1;
      state.analyseQuota--;
      tellQuota(player);
    }
    return { businessId, analyseStatus: shop.analyseStatus };
  }),
];

adverts.set(AdType.HOT_PRODUCTS, player => {
  refillQuota(player);
  tellQuota(player);
  return true;
});

export function refillQuota(player: Player): void {
  player.state('business').analyseQuota = table('BusinessCommConf').adAnalyseTimes;
}

export function tellQuota(player: Player): void {
  player.push(ProtoMap.businessInfo, { analyseQuota: player.state('business').analyseQuota });
}

function builtShop(player: Player, businessId: number): Business | undefined {
  return player.state('business').shops.find(shop => shop.businessId === businessId && shop.level > 0);
}

function productOf(shop: Business, productId: number): Product | undefined {
  return shop.productList.find(product => product.productId === productId);
}

function find(player: Player, productId: number): [shop?: Business, product?: Product] {
  const shop = builtShop(player, table('BusinessProductConf')[productId]?.businessId ?? 0);
  return [shop, shop && productOf(shop, productId)];
}

function isBusy(product: Product | undefined): product is Product {
  return product !== undefined && product.state > eMakeState.made;
}

function isPlaceOpen({ businessId, level, decoration }: Business, id: number): boolean {
  const opened = stagesOf(businessId).filter(stage => stage.id <= decoration && stage.proPos.includes(id));
  return opened.length > 0 && level >= table('BusinessConf')[businessId]!.proPosOpenLevel;
}

function put(player: Player, { businessId, promotePosList }: Business, promotePos: PromotePos): void {
  const index = promotePosList.findIndex(place => place.id === promotePos.id);
  promotePosList.splice(index < 0 ? promotePosList.length : index, 1, promotePos);
  player.push(ProtoMap.businessSSetPromotePos, { businessId, promotePos });
}
