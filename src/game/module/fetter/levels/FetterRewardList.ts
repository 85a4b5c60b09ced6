import { SlotItem } from '#common/widgets/slots/SlotItem';
import type { Award } from '#config/rows/award';
import type { DisplayObject } from '#engine';

/** One thing that a level brings, ticked when it has been claimed. */
export class FetterRewardList extends SlotItem {
  protected override initSkin(): void {
    this.skinName = 'FetterRewardListSkin';
  }

  show(reward: Award | undefined, isClaimed: boolean): void {
    this.visible = this.includeInLayout = reward !== undefined;
    this.data = reward ?? null;
    this.part<DisplayObject>('imgGX')!.visible = isClaimed;
  }
}
