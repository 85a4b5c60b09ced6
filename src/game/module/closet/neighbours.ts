import { App } from '#core/App';
import type { BaseUxView } from '#core/BaseUxView';
import { getClass } from '#core/classes';

/** Who follows the player's clothes: crafting, salvaging, the handbook. */
interface Followers {
  ClothesMakeConfHelp: { getStuffClosetList(material: number): readonly number[]; updataMakeRed(id: number): void };
  ClothingDecomposeConfHelp: { updataClosetDecompose(id: number): void };
}

export function follower<K extends keyof Followers>(name: K): Partial<Followers[K]> {
  return (getClass(name) as unknown as Partial<Followers[K]> | undefined) ?? {};
}

export function updateLevelRed(suitId: number): void {
  const handbook = App.models.IllustratedModel as { updataLevelRed?(suitId: number): void } | undefined;
  handbook?.updataLevelRed?.(suitId);
}

const CLAIMED = 3;

/** The reward of the first recharge has been collected: there won't be another. */
export function isFirstChargeOver(): boolean {
  return App.getModel('FirstChargeModel').getFirstState() === CLAIMED;
}

/** Its entrance goes then. */
export function refreshFirstCharge(): void {
  if (!isFirstChargeOver()) return;
  const window = App.ViewMgr.getView('FirstChargeView');
  const main = App.ViewMgr.getView<BaseUxView & { updataLeftList?(fade: boolean): void }>('MainUIView');
  if (window) window.closeSelf();
  else main?.updataLeftList?.(true);
}
