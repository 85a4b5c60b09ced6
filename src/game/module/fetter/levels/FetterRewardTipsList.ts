import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { FetterConfHelp } from '#config/helpers/FetterConfHelp';
import type { FetterConf } from '#config/rows/fetter';
import { App } from '#core/App';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import type { Parts, StageTouch } from '#engine';
import type { FetterRewardList } from './FetterRewardList.ts';

export interface FetterRewardTipsList extends Parts<'FetterRewardTipsListSkin'> {}

/** A level with its rewards. A tap claims them, or tells what they are. */
export class FetterRewardTipsList extends BaseItemRender<FetterConf> {
  constructor() {
    super();
    this.skinName = 'FetterRewardTipsListSkin';
  }

  private get slots(): FetterRewardList[] {
    return this.grpItem.children as FetterRewardList[];
  }

  private get isClaimed(): boolean {
    const { manId, level } = this.data!;
    return App.getModel('FetterModel').getFetterManData(manId)?.fetterRewarded.includes(level) ?? false;
  }

  private get isReached(): boolean {
    const { manId, level } = this.data!;
    const man = App.getModel('FetterModel').getFetterManData(manId);
    return man !== undefined && FetterConfHelp.getFetterConfInfo(manId, man.fetter)!.level >= level;
  }

  protected override dataChanged(): void {
    const { data } = this;
    if (!data) return;
    this.name = `item_${data.level}`;
    this.eNameLabel.text = `${data.level}`;
    const canClaim = this.isReached && !this.isClaimed;
    this.imgGround.source = canClaim ? 'kit_json.card_on' : 'kit_json.card';
    this.grpLevel.alpha = this.isReached ? 1 : 0.5;
    RedPointUtils.showRedPoint2(this, canClaim, 0, 1, 4, 4);
    for (const [i, slot] of this.slots.entries()) slot.show(data.rewards[i], this.isClaimed);
  }

  protected override onClick({ target }: StageTouch): void {
    const { data } = this;
    if (!data) return;
    if (this.isReached && !this.isClaimed) {
      App.getCtrl('FetterCtrl').CFetterFetterReward(data.manId, data.level);
      return;
    }
    this.slots.find(slot => target.isWithin(slot))?.popupItemTips();
  }
}
