import { DressUpEvents } from '#common/events/DressUpEvents';
import { ClosetConfHelp, type ClothSearch } from '#config/helpers/ClosetConfHelp';
import { DressUpConfHelp } from '#config/helpers/DressUpConfHelp';
import { canWearPlan } from '#config/rules/privilegeCards';
import { App } from '#core/App';
import type { SDressUpInfo, Suit } from '#proto/gen/closet';
import { DressUpTempModel } from './DressUpTempModel.ts';
import { isSame, type OutfitPlan, wear, wornClothes } from './Outfit.ts';

declare module '#core/App' {
  interface Models {
    DressUpModel: DressUpModel;
  }
}

/** The saved outfits. */
export interface DressUpData {
  /** The one that she wears. */
  suitId: number;
  /** By plan id. Plan 0 is for editors that save nothing. */
  suitMap: Record<number, OutfitPlan>;
  /** The plans that are open to her. */
  maxUnlockSuitIds: number[];
}

/** What a guest wishes for: a piece of this type with one of these tags. */
export interface GuestSearch {
  type: number;
  color: number;
  category: number;
  element: number;
}

/** The player's saved outfits, the one being tried on, and what the open outfit editor looks for. */
export class DressUpModel extends DressUpEvents {
  /** Nothing until the server has told the outfits. */
  data: DressUpData | null = null;
  /** The theme that the open editor dresses for: 1 charm, 2 grace, 3 lively; 0 for none. */
  theme = 0;
  /** The page of the editor's item selector. */
  selectState = 0;
  /** A guest's wishes, in the editor that dresses her. */
  search: readonly GuestSearch[] | null = null;

  private _tempModel: DressUpTempModel | null = null;
  private _searchs: ClothSearch | null = null;
  /** After a reconnect everything is told once more, and something of it may be new. */
  private tellsAll = false;

  get tempModel(): DressUpTempModel {
    this._tempModel ??= new DressUpTempModel();
    return this._tempModel;
  }

  /** What the player herself looks for. */
  get searchs(): ClothSearch {
    this._searchs ??= { quality: [] };
    return this._searchs;
  }
  set searchs(search: ClothSearch | null) {
    this._searchs = search;
  }

  // ---- plans

  getSuitData(planId: number): OutfitPlan | undefined {
    return this.data?.suitMap[planId];
  }

  /** The clothes of a plan, in the order of their slots. */
  getSuitClothes(planId: number): number[] {
    const plan = this.getSuitData(planId);
    return plan ? wornClothes(plan) : [];
  }

  /** The suits whose every piece she owns. */
  getHasSuitClothesList(): number[] {
    const closet = App.getModel('ClosetModel');
    const isWhole = (id: number) => closet.getSuitNum(id) === ClosetConfHelp.getConfListBySuitId(id)?.length;
    return Object.keys(ClosetConfHelp.getSuitConfs()).map(Number).filter(isWhole);
  }

  /** Two plans come with the privilege cards, for as long as these run. */
  updataMaxUnlockSuitIds(): number[] {
    const cards = App.getModel('WeifareModel').getPrivilegeCardInfo();
    const ids = DressUpConfHelp.maxSuitIds.filter(id => canWearPlan(id, cards));
    if (this.data) this.data.maxUnlockSuitIds = ids;
    return ids;
  }

  // ---- what the server tells

  expectAll(): void {
    this.tellsAll = true;
  }

  /** First all plans, then either the plan that she wears now or the one that has changed. */
  onDressUpDataChanged(push: SDressUpInfo): void {
    const { suitId, suitList } = push;
    const maxUnlockSuitIds = this.updataMaxUnlockSuitIds();
    const tellsAll = this.tellsAll;
    this.tellsAll = false;
    if (!this.data) {
      this.data = { suitId, suitMap: {}, maxUnlockSuitIds };
      this.updateSuitData(suitList);
    } else if (tellsAll) this.takeAll(this.data, push);
    else if (suitId) {
      this.data.suitId = suitId;
      this.dispatch(DressUpModel.SUIT_ID_CHANGED, suitId);
    } else if (suitList.length) {
      const changed = this.updateSuitData(suitList) ? DressUpModel.SUIT_DATA_CHANGED : DressUpModel.SUIT_NAME_CHANGED;
      this.dispatch(changed, suitList);
    }
  }

  /** Of each push counts one thing: a new name, for which it gives false, or new clothes. */
  updateSuitData(plans: readonly Suit[]): boolean {
    const { suitMap } = this.data!;
    suitMap[0] ??= { id: 0, suitName: '临时', clotheMap: {} };
    for (const { id, suitName, clotheIds } of plans) {
      const plan = suitMap[id];
      if (!plan) suitMap[id] = { id, suitName, clotheMap: wear(clotheIds) };
      else if (plan.suitName !== suitName) {
        plan.suitName = suitName;
        return false;
      } else plan.clotheMap = wear(clotheIds);
    }
    return true;
  }

  /** Tells only of what is new: the player may be in the middle of dressing. */
  private takeAll(data: DressUpData, { suitId, suitList }: SDressUpInfo): void {
    let renamed = false;
    let changed = false;
    for (const { id, suitName, clotheIds } of suitList) {
      const plan = data.suitMap[id] ?? { id, suitName, clotheMap: {} };
      const clotheMap = wear(clotheIds);
      renamed ||= plan.suitName !== suitName;
      changed ||= !isSame(plan.clotheMap, clotheMap);
      data.suitMap[id] = Object.assign(plan, { suitName, clotheMap });
    }
    const isOther = data.suitId !== suitId;
    data.suitId = suitId;
    if (renamed) this.dispatch(DressUpModel.SUIT_NAME_CHANGED, suitList);
    if (changed) this.dispatch(DressUpModel.SUIT_DATA_CHANGED, suitList);
    if (isOther) this.dispatch(DressUpModel.SUIT_ID_CHANGED, suitId);
  }
}
