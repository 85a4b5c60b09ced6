import { ClothesMakeEvents } from '#common/events/ClothesMakeEvents';

declare module '#core/App' {
  interface Models {
    ClothesMakeModel: ClothesMakeModel;
  }
}

/** The drawings after which the player can make clothes. */
export class ClothesMakeModel extends ClothesMakeEvents {
  /** She has the drawing of the suit. */
  getIsDrawings(_suitId: number): boolean {
    return false;
  }
}
