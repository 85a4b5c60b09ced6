import { FetterEvents } from '#common/events/FetterEvents';
import type { Man, SList, SSendGiftSucc } from '#proto/gen/fetter';

declare module '#core/App' {
  interface Models {
    FetterModel: FetterModel;
  }
}

/** The men whom the player knows, and how well. */
export class FetterModel extends FetterEvents {
  private manData: Map<number, Man> | null = null;
  private likeId: number | undefined;
  private touchCount = 0;
  private oldManId: number | undefined;

  /** The server has told of them, be it of nobody. */
  getIsmanData(): boolean {
    return this.manData !== null;
  }

  getFetterList(): Man[] {
    return [...(this.manData?.values() ?? [])].sort((a, b) => a.id - b.id);
  }

  /** Undefined for somebody whom she hasn't met. */
  getFetterManData(id: number): Man | undefined {
    return this.manData?.get(id);
  }

  /** Her favourite; nobody at 0 or less. */
  getFetterLikeId(): number {
    return this.likeId ?? 0;
  }

  /** Today's touches. */
  getTouchCount(): number {
    return this.touchCount;
  }

  /** Whom she visited last. */
  getOldManId(): number | undefined {
    return this.oldManId;
  }

  setOldManId(id: number): void {
    this.oldManId = id;
  }

  /** Asks the window to show somebody. */
  upMan(id: number): void {
    this.dispatch(FetterModel.FETTER_UPMAN_CHANGE, id);
  }

  // ---- what the server tells

  /** The order matters: the window lets the level rise before it answers a touch. */
  onFetterListChange({ list, likeId, touchCount = 0 }: Partial<SList>): void {
    if (list) {
      this.manData ??= new Map();
      for (const man of list) this.manData.set(man.id, man);
      this.dispatch(FetterModel.FETTER_LIST_CHANGE, list);
    }
    if (likeId !== this.likeId) {
      this.likeId = likeId;
      this.dispatch(FetterModel.FETTER_LIKEID_CHANGE, likeId);
    }
    if (touchCount !== this.touchCount) {
      this.touchCount = touchCount;
      this.dispatch(FetterModel.FETTER_TOUCHFETTER_CHANGE, touchCount);
    }
  }

  onFetterGiftSuccChange(reply: SSendGiftSucc, itemId: number): void {
    this.dispatch(FetterModel.FETTER_DOUBLEANIM_CHANGE, reply, itemId);
  }
}
