import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { derived, table } from '../ConfigUtil.ts';
import { isOpen } from '../openSystems.ts';
import type { ClosetConf } from '../rows/closet.ts';
import type { MakeClothesConf, SuitDrawingConf } from '../rows/clothesMake.ts';
import { SystemInfo } from '../SystemInfo.ts';
import { ClosetConfHelp } from './ClosetConfHelp.ts';

/** How far a piece is that can be made. */
export enum ePieceState {
  LACKS_MATERIALS = 0,
  OWNED = 1,
  NO_DRAWING = 2,
  MAKEABLE = 3,
}

/** Whether all pieces of a suit that can be made are there, and its reward has been taken. */
export enum eSuitMakeState {
  UNFINISHED = 0,
  REWARD_READY = 1,
  REWARDED = 2,
}

/** How the drawing of a suit hangs on the wall. */
export enum ClothesMakeItemState {
  COMPLETE = -1,
  NOT_OPEN = 0,
  NORMAL = 1,
}

/** The drawing of a suit, and the piece to begin with. */
export interface MakeDetailData {
  cfg: SuitDrawingConf;
  state: ClothesMakeItemState;
  closetId?: number;
}

/** A piece that can be made, and how far it is. */
export interface MakePiece {
  conf: ClosetConf;
  isHave: ePieceState;
}

/** Drawings of this kind come and go, and call nobody. */
const QUIET = 2;

/** What is made after which drawing, and what the player can make now. */
export class ClothesMakeConfHelp {
  /** As it was when something about the piece last changed. */
  private static readonly pieceStates = new Map<number, ePieceState>();
  private static readonly suitReds = new Map<number, boolean>();

  /** Another player has come: nothing is known of her yet. */
  static initConf(): void {
    ClothesMakeConfHelp.pieceStates.clear();
    ClothesMakeConfHelp.suitReds.clear();
  }

  /** Nothing for a piece that can't be made. */
  static getMakeClothesConf(clothesId: number): MakeClothesConf | undefined {
    return table('MakeClothesConf')?.[clothesId];
  }

  static getSuitDrawingConf(suitId: number): SuitDrawingConf | undefined {
    return table('SuitDrawingConf')?.[suitId];
  }

  /** The pieces that are made of this one. */
  static getStuffClosetList(material: number): readonly number[] {
    return uses().get(material) ?? [];
  }

  /** All that goes into a piece is there. */
  static getIsMake(clothesId: number): boolean {
    const recipe = ClothesMakeConfHelp.getMakeClothesConf(clothesId);
    return Boolean(recipe?.costs.every(([id, count]) => copiesOf(id) >= count));
  }

  static getClosetMakeState(clothesId: number): ePieceState {
    return ClothesMakeConfHelp.pieceStates.get(clothesId) ?? ePieceState.NO_DRAWING;
  }

  /** The pieces of a suit that can be made, in their order. */
  static getMakeList(suitId: number): MakePiece[] {
    return recipesOf(suitId).map(({ clothesId }) => ({
      conf: ClosetConfHelp.getClosetConf(clothesId),
      isHave: ClothesMakeConfHelp.getClosetMakeState(clothesId),
    }));
  }

  static getSuitMakeState(suitId: number): eSuitMakeState {
    const isDone = ClothesMakeConfHelp.getMakeList(suitId).every(({ isHave }) => isHave === ePieceState.OWNED);
    if (!isDone) return eSuitMakeState.UNFINISHED;
    const isAwarded = App.getModel('ClothesMakeModel').getDrawingsData(suitId)?.isAwarded;
    return isAwarded ? eSuitMakeState.REWARDED : eSuitMakeState.REWARD_READY;
  }

  /**
   * The drawings of a kind: those whose reward waits, then those in progress, and those that have been paid for last. Of
   * these the ones that the player works on come first.
   */
  static getSuitDrawingByType(type: number): MakeDetailData[] {
    const rank = ({ cfg }: MakeDetailData) => {
      const state = ClothesMakeConfHelp.getSuitMakeState(cfg.suitId);
      return state === eSuitMakeState.REWARDED ? -1 : state;
    };
    return Object.values(table('SuitDrawingConf') ?? {})
      .filter(cfg => cfg.type === type)
      .map(cfg => ({ cfg, state: stateOf(cfg.suitId) }))
      .sort((a, b) => rank(b) - rank(a) || b.state - a.state || a.cfg.index - b.cfg.index);
  }

  // ---- dots

  /** What is needed for a piece has changed. */
  static updataMakeRed(clothesId: number): void {
    if (!ClothesMakeConfHelp.getMakeClothesConf(clothesId)) return;
    const { suitId } = ClosetConfHelp.getClosetConf(clothesId);
    ClothesMakeConfHelp.pieceStates.set(clothesId, pieceState(clothesId, suitId));
    ClothesMakeConfHelp.updataSuitMakeRed(suitId);
  }

  /** A piece of the suit can be made, or its reward waits. */
  static updataSuitMakeRed(suitId: number): void {
    const drawing = ClothesMakeConfHelp.getSuitDrawingConf(suitId);
    if (!drawing || drawing.type === QUIET) return;
    const isMakeable = ClothesMakeConfHelp.getMakeList(suitId).some(({ isHave }) => isHave === ePieceState.MAKEABLE);
    const isReady = ClothesMakeConfHelp.getSuitMakeState(suitId) === eSuitMakeState.REWARD_READY;
    ClothesMakeConfHelp.suitReds.set(suitId, isMakeable || isReady);
  }

  static getSuitMakeRed(suitId: number): boolean {
    return ClothesMakeConfHelp.suitReds.get(suitId) ?? false;
  }

  static getSuitMakeTabRed(type: number): boolean {
    const drawings = Object.values(table('SuitDrawingConf') ?? {});
    return drawings.some(cfg => cfg.type === type && ClothesMakeConfHelp.getSuitMakeRed(cfg.suitId));
  }

  /** Something can be made. */
  static getSuitMakeAllRed(): boolean {
    if (!isOpen(SystemInfo.CLOTHES_MAKE)) return false;
    return Object.values(table('SuitDrawingConf') ?? {}).some(cfg => ClothesMakeConfHelp.getSuitMakeRed(cfg.suitId));
  }
}

const uses = derived(() => {
  const made = new Map<number, number[]>();
  for (const { clothesId, costs } of Object.values(table('MakeClothesConf') ?? {})) {
    for (const [material] of costs) made.set(material, [...(made.get(material) ?? []), clothesId]);
  }
  return made;
});

function recipesOf(suitId: number): MakeClothesConf[] {
  return (ClosetConfHelp.getConfListBySuitId(suitId) ?? [])
    .flatMap(({ id }) => ClothesMakeConfHelp.getMakeClothesConf(id) ?? [])
    .sort((a, b) => a.index - b.index);
}

/** How many copies of a piece the player has. */
export function copiesOf(clothesId: number): number {
  const { type } = ClosetConfHelp.getClosetConf(clothesId);
  return App.getModel('ClosetModel').getClothesData(clothesId, type)?.count ?? 0;
}

function pieceState(clothesId: number, suitId: number): ePieceState {
  if (copiesOf(clothesId) > 0) return ePieceState.OWNED;
  if (!App.getModel('ClothesMakeModel').getIsClothesDrawings(suitId, clothesId)) return ePieceState.NO_DRAWING;
  return ClothesMakeConfHelp.getIsMake(clothesId) ? ePieceState.MAKEABLE : ePieceState.LACKS_MATERIALS;
}

function stateOf(suitId: number): ClothesMakeItemState {
  const pieces = ClosetConfHelp.getConfListBySuitId(suitId) ?? [];
  if (App.getModel('ClosetModel').getSuitNum(suitId) >= pieces.length) return ClothesMakeItemState.COMPLETE;
  const isHeld = App.getModel('ClothesMakeModel').getIsDrawings(suitId);
  return isHeld ? ClothesMakeItemState.NORMAL : ClothesMakeItemState.NOT_OPEN;
}

registerClasses({ ClothesMakeConfHelp });
