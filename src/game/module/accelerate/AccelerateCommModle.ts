import { BaseModel, type EventName } from '#core/ctrl/BaseModel';

declare module '#core/App' {
  interface Models {
    AccelerateCommModle: AccelerateCommModle;
  }
}

/** How often the shops' income has been sped up today. */
export class AccelerateCommModle extends BaseModel {
  static readonly ACCELERATE_INFO_CHANGE: EventName<[number]> = 'ACCELERATE_INFO_CHANGE';

  private usedCount: number | undefined;

  getAccelerateCommInfo(): number | undefined {
    return this.usedCount;
  }

  onAccelerateInfoChange(usedCount: number): void {
    if (this.usedCount === usedCount) return;
    this.usedCount = usedCount;
    this.dispatch(AccelerateCommModle.ACCELERATE_INFO_CHANGE, usedCount);
  }
}
