import { CardMode } from '#common/CardMode';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { ownHead } from '#common/widgets/heads/ownHead';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import type { Parts } from '#engine';
import { color, role } from '#engine/skin';
import type { Actor } from '#proto/gen/tower';

/** Words on a light rung, and on the player's own, which is dark until it is chosen. */
const INKS = {
  light: { name: role.text, rank: '#7A6BB5', floor: color.blush[600], time: role.textSoft },
  dark: { name: '#FFF4DC', rank: '#FFE49A', floor: '#FFE49A', time: '#D9CCF7' },
};
/** So many get a medal. */
const MEDALS = 3;

/** The player's own one has the id 0, and may lack what the ranking doesn't tell. */
export type Climber = Partial<Actor>;

export const isOwn = ({ actorId = 0 }: Climber) =>
  actorId === 0 || actorId === App.getModel('RoleModel').attrValue(AttrEnum.actorId);

export interface TowerRankList extends Parts<'TowerRankListSkin'> {}

/** A rung of the ladder: who has climbed how far. */
export class TowerRankList extends BaseItemRender<Climber> {
  constructor() {
    super();
    this.skinName = 'TowerRankListSkin';
  }

  override initData(): void {
    this.addTouchEvent(this.roleHeadCom, this.onHeadTouch);
  }

  private onHeadTouch(): void {
    if (this._data && !isOwn(this._data)) App.getCtrl('RoleCtrl').CActorInfo(this._data.actorId!, CardMode.ShowOnly);
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { actorId = 0, head = 0, headFrame = 1, name = '', rank = 0, towerLevel, towerLevelTime } = this._data;
    const own = isOwn(this._data);
    this.roleHeadCom.data = own ? ownHead() : { actorId, head, headFrame };
    this.roleHeadCom.touchEnabled = !own;
    this.labName.text = name;
    this.imgOwn.visible = this.imgRank.visible = false;
    this.write();
    this.labFloor.visible = this.labTime.visible = rank > 0;
    this.labNone.visible = rank === 0;
    this.labRank.text = '';
    if (!rank) {
      this.labNone.text = App._T.find('ArenaTips34');
      return;
    }
    this.labFloor.text = `第${towerLevel}关`;
    this.labTime.text = `通关时长：${towerLevelTime}天`;
    this.setRank(this.itemIndex + 1);
  }

  override invalidateState(): void {
    super.invalidateState();
    this.write();
  }

  private write(): void {
    const { name, rank, floor, time } = this.imgOwn.visible && !this.selected ? INKS.dark : INKS.light;
    this.labName.textColor = name;
    this.labRank.textColor = rank;
    this.labFloor.textColor = floor;
    this.labTime.textColor = time;
  }

  private setRank(place: number): void {
    const hasMedal = place >= 1 && place <= MEDALS;
    this.imgRank.visible = hasMedal;
    this.imgRank.source = hasMedal ? `arena_view_json.ui_No.${place}` : null;
    this.labRank.text = hasMedal ? '' : `${place}`;
  }

  /** Her own rung, below the others. */
  setMyInfo(place: number): void {
    this.imgOwn.visible = true;
    this.write();
    this.labNone.visible = place === 0;
    this.labNone.text = App._T.find('ArenaTips34');
    this.labFloor.visible = this.labTime.visible = place > 0;
    this.imgRank.visible = false;
    this.labRank.text = '';
    if (place > 0) this.setRank(place);
  }
}
