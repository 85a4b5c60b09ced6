import { FetterConfHelp } from '#config/helpers/FetterConfHelp';
import type { StoryRewardConf } from '#config/rows/fetter';
import type { Parts } from '#engine';
import type { Man } from '#proto/gen/fetter';
import { TalesPanel } from './tales.ts';

export interface FetterStoryPanel extends Parts<'FetterStoryPanelSkin'> {}

/** His stories. */
export class FetterStoryPanel extends TalesPanel<StoryRewardConf> {
  constructor() {
    super();
    this.skinName = 'FetterStoryPanelSkin';
  }

  override open(man?: Man | null): void {
    super.open(man);
    this.labTitle.text = man ? `${FetterConfHelp.getManConf(man.id)!.name}的故事` : '';
  }

  protected get rows() {
    return this.list;
  }

  protected find(manId: number): StoryRewardConf[] {
    return FetterConfHelp.getStoryRewardList(manId);
  }
}
