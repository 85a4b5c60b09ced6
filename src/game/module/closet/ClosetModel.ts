import { ClosetEvents } from '#common/events/ClosetEvents';
import { table } from '#config/ConfigUtil';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { ClothesMakeConfHelp } from '#config/helpers/ClothesMakeConfHelp';
import { ClothingDecomposeConfHelp } from '#config/helpers/ClothingDecomposeConfHelp';
import { bigTypeOf, eClosetSlot, eClotheType, eClothsFilterType, eJewelrySlot } from '#config/outfits/closetTypes';
import type { ClosetConf } from '#config/rows/closet';
import type { SClothe } from '#proto/gen/closet';
import { bestOutfit } from './bestOutfit.ts';

declare module '#core/App' {
  interface Models {
    ClosetModel: ClosetModel;
  }
}

/** A new piece that waits to be shown. */
export interface NewClothes {
  id: number;
  count: number;
}

/** Pieces from this source are shown by whoever gives them. */
export const SHOWN_BY_GIVER = 11;

/** The clothes that the player owns: one record a piece, in the order in which they came. */
export class ClosetModel extends ClosetEvents {
  private readonly byType = new Map<number, SClothe[]>();
  private readonly byId = new Map<number, { record: SClothe; type: number }>();
  /** How many different pieces of each suit she owns. */
  private readonly suitNumMap = new Map<number, number>();
  /** They came with the whole closet after a lost line: their news still follow. */
  private untold = new Set<number>();
  private newGetClothes: NewClothes[] = [];
  /** The suits that have grown, each once. */
  private newGetSuit: { id: number }[] = [];

  // ---- what she owns

  /** `type` is the piece's own, as in its row. */
  getClothesData(id: number, type: number): SClothe | null {
    const owned = this.byId.get(id);
    return owned?.type === type ? owned.record : null;
  }

  /** The pieces of a slot's tab: all accessories for any of their slots. Copy the list before you sort it. */
  getClothesDatasByType(slot: number): SClothe[] | undefined {
    return this.byType.get(slot === eClosetSlot.CLS_JEWELRY_OTHER ? eClotheType.CL_JEWELRY : bigTypeOf(slot));
  }

  /** As `getClothesDatasByType`, but for the slot of an accessory only those worn there. */
  getClothesDatasBySubType(slot: eClosetSlot): SClothe[] | undefined {
    const pieces = this.getClothesDatasByType(slot);
    if (!eJewelrySlot.includes(slot)) return pieces;
    return pieces?.filter(({ id }) => ClosetConfHelp.getClosetConf(id).slot === slot);
  }

  /** The rows of a closet tab, in the closet's order. */
  getClotheByType(type: number, filter = eClothsFilterType.SHOW_ALL): ClosetConf[] {
    return this.inOrder(ClosetConfHelp.getConfListByType(type) ?? [], filter);
  }

  getClotheAllList(filter = eClothsFilterType.SHOW_ALL): ClosetConf[] {
    return this.inOrder(ClosetConfHelp.getClotheList(), filter);
  }

  /** How many pieces she owns, and how many there are. */
  getClotheCollectProgress(): [owned: number, all: number] {
    const all = ClosetConfHelp.getClotheList();
    return [all.filter(row => this.owns(row)).length, all.length];
  }

  /** The owned clothes that are worth most for a theme, around one piece that has to be worn. */
  getClotheMaxList(theme: number, required: ClosetConf | null = null, withEffect = false): ClosetConf[] {
    return bestOutfit(this.getClotheAllList(eClothsFilterType.SHOW_ACT), theme, required, withEffect);
  }

  getSuitNum(suitId: number): number {
    return this.suitNumMap.get(suitId) ?? 0;
  }

  /** The player has looked at a piece in the collection. */
  setClothesDataState(id: number): void {
    const owned = this.byId.get(id);
    if (owned) owned.record.illuStatus = 0;
  }

  /** What one player has got is not shown to the next. */
  override clear(): void {
    super.clear();
    this.newGetClothes = [];
    this.newGetSuit = [];
  }

  hideMenu(hide: boolean): void {
    this.dispatch(ClosetModel.HIDE_MENU, hide);
  }

  // ---- new ones that wait to be shown

  getNewGetClothes(): readonly NewClothes[] {
    return this.newGetClothes;
  }

  setShiftNewGetClothes(): void {
    this.newGetClothes.shift();
  }

  clearNewGetClothes(): void {
    this.newGetClothes = [];
  }

  getNewGetSuit(): readonly { id: number }[] {
    return this.newGetSuit;
  }

  setShiftNewGetSuit(position: number): void {
    this.newGetSuit.splice(position, 1);
  }

  // ---- what the server tells

  initClotheList(records: readonly SClothe[]): void {
    const { byId, untold } = this;
    // The line may break again before they come.
    const isUntold = ({ id }: SClothe) => byId.size > 0 && (!byId.has(id) || untold.has(id));
    this.untold = new Set(records.filter(isUntold).map(({ id }) => id));
    this.byType.clear();
    this.byId.clear();
    this.suitNumMap.clear();
    for (const record of records) this.updateClothe(record, false);
    this.dispatch(ClosetModel.INIT_CLOTHE_LIST);
  }

  /** A piece that has no row is left out. */
  updateClothe(record: SClothe, announce = true, source?: number): void {
    const row = ClosetConfHelp.getClosetConf(record.id);
    if (!row) return;
    const isFirst = this.store(record, row);
    const isNew = isFirst || (source !== undefined && this.untold.delete(record.id));
    follow(record.id);
    if (announce) this.dispatch(isNew ? ClosetModel.ADD_CLOTHE : ClosetModel.UPDATE_CLOTHE, record);
    if (announce && isNew) this.queue(record, row, source);
    this.dispatch(ClosetModel.ILLUSTRATED_UPDATE_CLOTHE, record);
  }

  /** True for the first copy of a piece. */
  private store(record: SClothe, { type, suitId }: ClosetConf): boolean {
    const pieces = this.byType.get(type) ?? [];
    this.byType.set(type, pieces);
    const old = this.byId.get(record.id)?.record;
    this.byId.set(record.id, { record, type });
    if (old) {
      pieces[pieces.indexOf(old)] = record;
      return false;
    }
    pieces.push(record);
    if (suitId) this.suitNumMap.set(suitId, this.getSuitNum(suitId) + 1);
    return true;
  }

  private queue({ id, count }: SClothe, { suitId }: ClosetConf, source?: number): void {
    const isShown = source !== SHOWN_BY_GIVER && !isFirstClothes(id) && !isInitAsset(id);
    if (isShown) this.newGetClothes.push({ id, count });
    if (suitId && !this.newGetSuit.some(suit => suit.id === suitId)) this.newGetSuit.push({ id: suitId });
  }

  private inOrder(rows: readonly ClosetConf[], filter: eClothsFilterType): ClosetConf[] {
    const wanted = filter === eClothsFilterType.SHOW_ACT;
    const found = filter === eClothsFilterType.SHOW_ALL ? [...rows] : rows.filter(row => this.owns(row) === wanted);
    return found.sort(ClosetConfHelp.sortCloset);
  }

  private owns({ id, type }: ClosetConf): boolean {
    return this.getClothesData(id, type) !== null;
  }
}

/** A piece of the outfit that everybody starts in. */
export function isFirstClothes(id: number): boolean {
  return ClosetConfHelp.getClosetMiscConf().defaultSuit.includes(id);
}

/** A piece that everybody is given at the start. */
export function isInitAsset(id: number): boolean {
  return table('BusinessCommConf').initAsset.some(asset => asset.id === id);
}

/** Recipes that need the piece, and its copies to spare, have changed with it. */
function follow(id: number): void {
  for (const made of ClothesMakeConfHelp.getStuffClosetList(id)) ClothesMakeConfHelp.updataMakeRed(made);
  ClothesMakeConfHelp.updataMakeRed(id);
  ClothingDecomposeConfHelp.updataClosetDecompose(id);
}
