import { ClothesMakeEvents } from '#common/events/ClothesMakeEvents';
import { ClothesMakeConfHelp, type MakeDetailData } from '#config/helpers/ClothesMakeConfHelp';
import type { SuitDrawing } from '#proto/gen/closet';

declare module '#core/App' {
  interface Models {
    ClothesMakeModel: ClothesMakeModel;
  }
}

/** The drawings after which the player can make clothes. */
export class ClothesMakeModel extends ClothesMakeEvents {
  /** By suit. */
  private readonly drawings = new Map<number, SuitDrawing>();
  /** The drawing that she last worked at, and on which of its pieces, by suit. */
  makeDetailData: MakeDetailData | null = null;
  private readonly recordOpenIdMap = new Map<number, number>();

  getDrawingsData(suitId: number): SuitDrawing | null {
    return this.drawings.get(suitId) ?? null;
  }

  /** She has the drawing of the suit. */
  getIsDrawings(suitId: number): boolean {
    return this.drawings.has(suitId);
  }

  /** She has the drawing of the piece, and that of its suit. */
  getIsClothesDrawings(suitId: number, clothesId: number): boolean {
    return Boolean(this.drawings.get(suitId)?.drawings.some(drawing => drawing.clothesId === clothesId));
  }

  getRecordOpenIdMap(suitId: number): number | undefined {
    return this.recordOpenIdMap.get(suitId);
  }

  setRecordOpenIdMap(suitId: number, row: number): void {
    this.recordOpenIdMap.set(suitId, row);
  }

  // ---- what the server tells

  /** Some of the drawings, or all. */
  onMakeClothesList(drawings: readonly SuitDrawing[]): void {
    for (const drawing of drawings) this.drawings.set(drawing.suitId, drawing);
    for (const { suitId, drawings: pieces } of drawings) {
      for (const { clothesId } of pieces) ClothesMakeConfHelp.updataMakeRed(clothesId);
      ClothesMakeConfHelp.updataSuitMakeRed(suitId);
    }
    this.dispatch(ClothesMakeModel.MAKE_DRAWINGSE_UPDATA);
  }

  onMakeClothesMake(): void {
    this.dispatch(ClothesMakeModel.MAKE_CLOTHESMAKE_SUCCESS);
  }
}
