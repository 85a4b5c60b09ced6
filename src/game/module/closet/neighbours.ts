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

/** The entrance of the first recharge goes when its reward has been claimed. */
export function refreshFirstCharge(): void {
  const recharge = App.models.FirstChargeModel as { getFirstState?(): number | undefined } | undefined;
  if (recharge?.getFirstState?.() !== CLAIMED) return;
  const window = App.ViewMgr.getView('FirstChargeView');
  const main = App.ViewMgr.getView<BaseUxView & { updataLeftList?(fade: boolean): void }>('MainUIView');
  if (window) window.closeSelf();
  else main?.updataLeftList?.(true);
}

const CLAIMED = 3;

/** The player has looked at a piece of hers: it is no longer new in the handbook. */
export function tellLookedAt(clothesId: number): void {
  const handbook = App.ctrls.IllustratedCtrl as { CIllustrationCheckClothe?(clothesId: number): void } | undefined;
  handbook?.CIllustrationCheckClothe?.(clothesId);
}
