import { MemoryEvents } from '#common/events/MemoryEvents';
import type { SInfo } from '#proto/gen/recollection';

declare module '#core/App' {
  interface Models {
    MemoryModel: MemoryModel;
  }
}

/** The pictures that the player remembers, one of which is on display. */
export class MemoryModel extends MemoryEvents {
  private readonly owned: number[] = [];
  private shown: number | undefined;

  onRecollectionInfo({ picId, picList }: SInfo): void {
    if (picId) {
      this.shown = picId;
      this.setPic(picId);
    }
    const added = picList.filter(id => !this.getIsPicId(id));
    this.owned.push(...added);
    if (added.length) this.dispatch(MemoryEvents.MOMORY_ADDICONDATA_CHANGE, picList);
  }

  getPicList(): readonly number[] {
    return this.owned;
  }

  getPicId(): number | undefined {
    return this.shown;
  }

  getIsPicId(id: number): boolean {
    return this.owned.includes(id);
  }

  /** Shows a picture for a while: the one on display stays chosen. */
  setPic(id: number): void {
    this.dispatch(MemoryEvents.MOMORY_UPICONDATA_CHANGE, id);
  }
}
