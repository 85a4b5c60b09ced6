import { StageRow } from '#common/widgets/StageRow';
import { TowerConfHelp } from '#config/helpers/TowerConfHelp';
import type { TowerConf } from '#config/rows/tower';
import { App } from '#core/App';
import type { Parts } from '#engine';

export interface TowerRewardList extends Parts<'TowerRewardListSkin'> {}

export class TowerRewardList extends StageRow<TowerConf> {
  constructor() {
    super();
    this.skinName = 'TowerRewardListSkin';
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { attrType, level, awards } = this._data;
    const cleared = App.getModel('TowerModel').getTower(attrType)?.level ?? 0;
    this.showStage(level, TowerConfHelp.getMaxTowerConf(attrType).level, cleared, awards);
  }
}
