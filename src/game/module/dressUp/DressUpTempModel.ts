import { TryOnEvents } from '#common/events/DressUpEvents';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { eClosetSlot } from '#config/outfits/closetTypes';
import type { ClosetConf } from '#config/rows/closet';
import { App } from '#core/App';
import { BaseController } from '#core/ctrl/BaseController';
import { formatLang } from '#core/texts/StringUtils';
import { type ClotheMap, isSame, type Outfit, wear, wornClothes } from './Outfit.ts';

const { CLS_SKIRT, CLS_CLOTHES, CLS_PANTS, CLS_JEWELRY_HOLD, CLS_JEWELRY_HAND, CLS_JEWELRY_SHOUTAO } = eClosetSlot;
/** What is worn on the hand: most of it has no place when the hand closes round something. */
const ON_HAND = [CLS_JEWELRY_HAND, CLS_JEWELRY_SHOUTAO];

/**
 * The outfit that is being tried on, with all its steps back and forth. Every outfit editor works on this one: it begins
 * by writing `data` and ends with `clear`.
 */
export class DressUpTempModel extends TryOnEvents {
  private datas: Outfit[] = [getEmptyData()];
  private step = 0;

  constructor() {
    super(new BaseController());
  }

  /** A plan is held itself, not a copy: once it has been saved, the outfit counts as unchanged. */
  get data(): Outfit {
    return this.datas[this.step]!;
  }
  set data(outfit: Outfit | null | undefined) {
    this.datas = [outfit ?? getEmptyData()];
    this.step = 0;
    this.dispatch(DressUpTempModel.ON_DATA_CHANGED);
  }

  /** Also drops whoever listens. */
  override clear(): void {
    super.clear();
    this.data = null;
  }

  isWear(id: number): boolean {
    const row = ClosetConfHelp.getClosetConf(id);
    return Boolean(row) && this.data.clotheMap[row.slot] === id;
  }

  canUndo(): boolean {
    return this.step > 0;
  }

  canRedo(): boolean {
    return this.step < this.datas.length - 1;
  }

  canClear(): boolean {
    return Object.keys(this.data.clotheMap).length > 0;
  }

  /** Whether another outfit is on than at the beginning. Emptied slots count: they are not the same as none. */
  isDataChanged(): boolean {
    return !isSame(this.data.clotheMap, this.datas[0]!.clotheMap);
  }

  // ---- changes, each of which is a step

  /** Puts on one piece, and takes off what cannot be worn with it. */
  selectCloset(id: number): void {
    const piece = ClosetConfHelp.getClosetConf(id);
    if (piece && !this.isWear(id)) this.addData(replaceData(this.cloneLatestData(), piece));
  }

  unselectCloset(id: number): void {
    if (!this.isWear(id)) return;
    const outfit = this.cloneLatestData();
    takeOff(outfit, ClosetConfHelp.getClosetConf(id));
    this.addData(outfit);
  }

  /** Wears all pieces of a suit, and nothing else. */
  selectSuit(suitId: number): void {
    const suit = ClosetConfHelp.getConfListBySuitId(suitId);
    if (!suit || this.isWorn(suit)) return;
    const { clotheMap: worn } = this.data;
    const outfit = this.cloneLatestData(wear(suit.map(piece => piece.id)));
    const changes = Object.entries(outfit.clotheMap).filter(([slot, id]) => worn[Number(slot)] !== id);
    if (changes.length > 2) outfit.bTakeOffAllPreParts = true;
    this.addData(outfit, true);
  }

  /** Wears exactly these pieces. `whole` tells the editors that the outfit was replaced as a whole. */
  selectMaxClosets(pieces: readonly ClosetConf[], whole?: boolean): void {
    if (this.isWorn(pieces)) return;
    const clotheMap = wear(pieces.map(piece => piece.id));
    this.addData({ ...this.cloneLatestData(clotheMap), bTakeOffAllPreParts: true }, whole);
  }

  clearData(): void {
    if (this.canClear()) this.addData(this.cloneLatestData({}));
  }

  undoData(): void {
    if (this.canUndo()) this.goTo(this.step - 1);
  }

  redoData(): void {
    if (this.canRedo()) this.goTo(this.step + 1);
  }

  /** As the server saves it. */
  dataToInfo(): { id: number; clotheIds: number[] } {
    return { id: this.data.id, clotheIds: wornClothes(this.data) };
  }

  private cloneLatestData(clotheMap: ClotheMap = { ...this.data.clotheMap }): Outfit {
    const { id, suitName } = this.data;
    return { id, suitName, clotheMap };
  }

  /** Steps that were taken back are gone with the next one. */
  private addData(outfit: Outfit, whole?: boolean): void {
    this.datas.splice(this.step + 1, Number.POSITIVE_INFINITY, outfit);
    this.step++;
    if (whole === undefined) this.dispatch(DressUpTempModel.ON_DATA_CHANGED);
    else this.dispatch(DressUpTempModel.ON_DATA_CHANGED, whole);
  }

  private goTo(step: number): void {
    this.step = step;
    this.dispatch(DressUpTempModel.ON_DATA_CHANGED);
  }

  private isWorn(pieces: readonly ClosetConf[]): boolean {
    const { clotheMap } = this.data;
    const slots = Object.keys(clotheMap).length;
    return slots === pieces.length && pieces.every(piece => clotheMap[piece.slot] === piece.id);
  }
}

function getEmptyData(): Outfit {
  return { id: 0, suitName: '', clotheMap: {} };
}

/** A dress takes the place of top and bottom. What closes the hand excludes most of what is worn on it. */
function replaceData(outfit: Outfit, piece: ClosetConf): Outfit {
  const { clotheMap } = outfit;
  const { slot } = piece;
  clotheMap[slot] = piece.id;
  if (slot === CLS_SKIRT) clotheMap[CLS_CLOTHES] = clotheMap[CLS_PANTS] = 0;
  else if (slot === CLS_CLOTHES || slot === CLS_PANTS) clotheMap[CLS_SKIRT] = 0;
  else if (slot === CLS_JEWELRY_HOLD && piece.bChangeHand) {
    for (const other of ON_HAND) {
      const worn = pieceIn(outfit, other);
      if (worn && !worn.specialArmatureName) giveWay(outfit, worn, piece);
    }
  } else if (ON_HAND.includes(slot) && !piece.specialArmatureName) {
    const held = pieceIn(outfit, CLS_JEWELRY_HOLD);
    if (held?.bChangeHand) giveWay(outfit, held, piece);
  }
  return outfit;
}

function giveWay(outfit: Outfit, worn: ClosetConf, piece: ClosetConf): void {
  takeOff(outfit, worn);
  App.TipsCtrl.popTip(formatLang(App._T.find('PopTips17'), piece.name, worn.name));
}

function takeOff(outfit: Outfit, { id, slot }: ClosetConf): void {
  outfit.clotheMap[slot] = 0;
  outfit.unSelectedId = [...(outfit.unSelectedId ?? []), id];
}

function pieceIn({ clotheMap }: Outfit, slot: number): ClosetConf | null {
  return clotheMap[slot] ? ClosetConfHelp.getClosetConf(clotheMap[slot]) : null;
}
