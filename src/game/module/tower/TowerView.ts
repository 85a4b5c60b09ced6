import { RoomView } from '#common/RoomView';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import type { Group, Parts } from '#engine';
import { TowerModel } from './TowerModel.ts';

const LEADERS = 0;

export interface TowerView extends Parts<'TowerViewSkin'> {}

/** Three lighthouses in the lagoon, lit floor by floor. Boats carry whoever has climbed the highest. */
export class TowerView extends RoomView {
  protected override lowest = 1250;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'TowerViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    // The names by which the tutorial finds them.
    this.towers.forEach((tower, i) => {
      tower.name = `base${i + 1}`;
      tower.btnChallenge.name = `base${i + 1}_btn`;
    });
    this.setMoneyTopBar([{ attrEnum: AttrEnum.diamond, bRunNum: true }, { attrEnum: AttrEnum.starCoin }]);
    this.addTouchEvent(this.btnBack, this.closeSelf);
  }

  override open(): void {
    super.open();
    App.getCtrl('TowerCtrl').CTowerRankList(LEADERS, true);
  }

  protected override addModelEvents(): void {
    const model = App.getModel('TowerModel');
    model.addEventListen(TowerModel.TOWER_RANKLIST_CHANGE, this.updataBaseList, this);
    model.addEventListen(TowerModel.TOWER_INFO_CHANGE, this.updataBaseList, this, true);
  }

  private get towers() {
    return [this.tower1, this.tower2, this.tower3];
  }

  updataBaseList(): void {
    this.towers.forEach((tower, i) => {
      tower.data = i + 1;
    });
    for (const [i, beams] of [this.imgBeams1, this.imgBeams2, this.imgBeams3].entries()) {
      beams.visible = this.towers[i]!.isCleared;
    }
  }
}
