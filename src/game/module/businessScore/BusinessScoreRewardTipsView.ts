import { BusinessScoreConfHelp } from '#config/helpers/BusinessScoreConfHelp';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { formatLang } from '#core/texts/StringUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';
import type { Process } from '#proto/gen/business';

export interface BusinessScoreRewardTipsView extends Parts<'BusinessScoreRewardTipsViewSkin'> {}

/** All stages of a shop, with what they bring. The last one that it has passed stands at the top. */
export class BusinessScoreRewardTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'BusinessScoreRewardTipsViewSkin';
  }

  override open({ businessId, process }: Process): void {
    super.open();
    const stages = BusinessScoreConfHelp.getBusinessScoreConfs(businessId);
    this.title = App._T.find('TITLE10');
    this.labProgress.text = formatLang(App._T.find('BusinessScoreTips6'), process, stages.length);
    UxUtils.setList(this.list, stages);
    UxUtils.scrollToIndex(this.scroller, this.list, process - 1);
  }
}
