import { BusinessConfHelp } from '#config/BusinessConfHelp';
import { App } from '#core/App';

const shop = (id: number) => App.getModel('BusinessModel').getBusinessData(id)!;
const products = (id: number) => BusinessConfHelp.getBusinessProductConfMap(id, shop(id).level);

/** What the shops' windows are opened with by those who only want to see them. */
export default {
  NewBusinessUpgradeView: () => [0],
  NewBusinessItemTipsView: () => [products(1), 10_101],
  NewBusinessStyle: () => [3],
  NewBusinessNewExteriorTipsView: () => [{ ...shop(3), decoration: 303 }, shop(3)],
};
