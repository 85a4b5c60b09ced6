import { table } from '#config/ConfigUtil';
import type { GetWayEntry } from '#config/getWays';
import { GetWayConfHelp } from '#config/helpers/GetWayConfHelp';
import { eItemType } from '#config/itemTypes';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';

export interface TimeSpeedUpGetJumpTipsView extends Parts<'TimeSpeedUpGetJumpTipsViewSkin'> {}

/** The places where accelerate time is got. */
export class TimeSpeedUpGetJumpTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'TimeSpeedUpGetJumpTipsViewSkin';
  }

  override open(): void {
    super.open();
    this.title = App._T.find('TITLE11');
    const { getWayId = 0 } = table('VirtualDataConf')[eItemType.ACCELERATE_TIME]![0]!;
    const ways: GetWayEntry[] = GetWayConfHelp.createGetWayList(getWayId);
    UxUtils.setList(this.list, ways.length ? ways : [{ text: '暂无获取途径' }]);
  }
}
