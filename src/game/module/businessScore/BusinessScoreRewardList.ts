import { StageRow } from '#common/widgets/StageRow';
import { BusinessScoreConfHelp } from '#config/helpers/BusinessScoreConfHelp';
import type { BusinessScoreConf } from '#config/rows/business';
import { App } from '#core/App';
import type { Parts } from '#engine';

export interface BusinessScoreRewardList extends Parts<'BusinessScoreRewardListSkin'> {}

export class BusinessScoreRewardList extends StageRow<BusinessScoreConf> {
  constructor() {
    super();
    this.skinName = 'BusinessScoreRewardListSkin';
  }

  protected override dataChanged(): void {
    const { id, num, award } = this._data!;
    const passed = App.getModel('BusinessScoreModel').getProcessesData(id)?.process ?? 0;
    this.showStage(num, BusinessScoreConfHelp.getBusinessScoreConfCnt(id), passed, award);
  }
}
