import { BusinessConfHelp } from '#config/helpers/BusinessConfHelp';
import { App } from '#core/App';

const shop = (id: number) => App.getModel('BusinessModel').getBusinessData(id)!;
const products = (id: number) => BusinessConfHelp.getBusinessProductConfMap(id, shop(id).level);

/** What the shops' windows are opened with by those who only want to see them. */
export default {
  NewBusinessUpgradeView: () => [0],
  NewBusinessItemTipsView: () => [products(1), 10_101],
  NewBusinessCapacityTipsView: () => [1],
  BusinessEditPanel: () => [1],
  NewBusinessItemGetTipsView: () => [[10_106, 10_112, 10_206, 10_306, 10_406].map(id => ({ type: 2, id, count: 1 }))],
  NewBusinessRecommendTipsView: () => [shop(3)],
  NewBusinessRecommendItemTipsView: () => [products(3)[1]],
  NewBusinessRecommendAccessTipsView: () => [products(3)[1]],
  NewBusinessStyle: () => [3],
  NewBusinessNewExteriorTipsView: () => [{ ...shop(3), decoration: 303 }, shop(3)],
};
