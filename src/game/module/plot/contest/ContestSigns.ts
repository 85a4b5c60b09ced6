import type { Worn } from '#common/dressUp/contest/outfit';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import type { PlotMatchRuleConf } from '#config/rows/plot';
import { App } from '#core/App';
import { RES_DIR_CLOSET_ICON } from '#core/res/directories';
import { changedParts } from './contestOutfit.ts';
import { isOwned, mustOf } from './must.ts';
import type { PlotClothesTipsView } from './PlotClothesTipsView.ts';

/** What hangs beside the mirror: the score that is asked for, the piece that is a must, and a word of advice. */
export class ContestSigns {
  /** The first contest of all shows what has to be changed, and goes on when that has been. */
  private isFirst = false;

  constructor(private readonly view: PlotClothesTipsView) {}

  show({ id }: PlotMatchRuleConf): void {
    const { grpAttrShow, grpStoryTip, labStoryTip, grpGuide } = this.view;
    const { DisplayUtils } = App;
    this.isFirst = App.getModel('PlotModel').position.id === 1;
    const must = mustOf(id);
    DisplayUtils.setVisibleAndLayout(grpAttrShow, must !== null);
    if (must) {
      this.view.imgMust.source = `${RES_DIR_CLOSET_ICON}${must.icon}.png`;
      this.view.labCloName.text = must.name;
      this.view.imgIsHave.visible = isOwned(must);
    }
    const tip = PlotConfHelp.getPlotSectionConf(id)?.storyTip ?? '';
    DisplayUtils.setVisibleAndLayout(grpStoryTip, tip !== '');
    labStoryTip.text = tip;
    grpStoryTip.height = labStoryTip.textHeight + 40;
    DisplayUtils.setVisibleAndLayout(grpGuide, this.isFirst);
  }

  follow(outfit: Worn): void {
    if (!this.isFirst) return;
    const { imgGou1, imgGou2, imgGou3, imgGou4, btnCard, grpGuide } = this.view;
    const done = changedParts(outfit);
    for (const [i, tick] of [imgGou1, imgGou2, imgGou3, imgGou4].entries()) tick.visible = done[i]!;
    btnCard.visible = done.every(Boolean);
    App.DisplayUtils.setVisibleAndLayout(grpGuide, !btnCard.visible);
  }
}
