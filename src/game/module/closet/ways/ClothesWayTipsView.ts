import { moveTo } from '#common/tips/moveTo';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import type { ClosetConf } from '#config/rows/closet';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { RES_DIR_CLOSET_ICON } from '#core/res/directories';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';
import { isFirstChargeOver } from '../firstCharge.ts';
import { showGarment } from '../gained/showGarment.ts';
import type { ClothesWay } from './ClothesWayList.ts';

/** The popup is as high as its ways need. */
const WITHOUT_WAYS = 376;
const WAY = 108;
const MOST_WAYS = 5;

export interface ClothesWayTipsView extends Parts<'ClothesWayTipsSkin'> {}

/** Where a piece can be got, with the ways there. */
export class ClothesWayTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ClothesWayTipsSkin';
  }

  /** `needed` copies are what the player lacks for something. */
  override open(row: ClosetConf, x?: number, y?: number, needed = 0): void {
    super.open();
    const count = App.getModel('ClosetModel').getClothesData(row.id, row.type)?.count ?? 0;
    moveTo(this.grpShowAction, x, y);
    this.title = App._T.find('TITLE11');
    showGarment(this, row);
    this.labSerialNum.text = `${App._T.find('ShopClothes1')}:${count}`;
    this.labDes.text = row.des;
    this.imgShow.source = `${RES_DIR_CLOSET_ICON}${row.icon}.png`;
    const ways = waysTo(row.id, needed);
    UxUtils.setList(this.listGetWay, ways);
    this.grpShowAction.height = WITHOUT_WAYS + WAY * Math.min(ways.length, MOST_WAYS);
  }
}

function waysTo(closeId: number, count: number): ClothesWay[] {
  const ways = ClosetConfHelp.createGetWayList(closeId)
    .filter(({ sysId }) => sysId !== SystemInfo.FIRST_CHARGE || !isFirstChargeOver())
    .map(way => ({ ...way, closeId, count }));
  return ways.length ? ways : [{ text: '暂无获取途径', closeId, count }];
}
