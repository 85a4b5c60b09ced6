import { eFirstCharge } from '#config/chargeTypes';
import { App } from '#core/App';
import type { MainUIView } from '../mainUI/MainUIView.ts';

/** The reward of the first recharge has been collected: there won't be another. */
export function isFirstChargeOver(): boolean {
  return App.getModel('FirstChargeModel').getFirstState() === eFirstCharge.CLAIMED;
}

/** Its entrance goes then. */
export function refreshFirstCharge(): void {
  if (!isFirstChargeOver()) return;
  const window = App.ViewMgr.getView('FirstChargeView');
  if (window) window.closeSelf();
  else App.ViewMgr.getView<MainUIView>('MainUIView')?.updataLeftList(true);
}
