import { CardMode } from '#common/CardMode';
import { ViewConf } from '#common/ViewConf';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { TowerConfHelp } from '#config/helpers/TowerConfHelp';
import { App } from '#core/App';
import { type Parts, Tween } from '#engine';
import type { Actor } from '#proto/gen/tower';
import { lookOf } from './looks.ts';

/** The stairwell is lit from the door up. */
const STAIRS = { top: 88, height: 232, door: 12 };
const LIGHTS_UP = 700;
/** How far she has come stands beside the light, above the buttons. */
const LOWEST = 275;

export interface TowerList extends Parts<'TowerListSkin'> {}

/** A lighthouse by its attribute: the great prize lies in its lamp room. */
export class TowerList extends BaseItemRender<number> {
  private readonly light = { part: -1 };

  constructor() {
    super();
    this.skinName = 'TowerListSkin';
  }

  override initData(): void {
    const top = () => this.slot.popupItemTips();
    this.addTouchEvent(this.slot, top);
    this.addTouchEvent(this.btnReward, () => App.ViewMgr.open(ViewConf.TowerRewardTipsView, [this._data]));
    this.addTouchEvent(this.btnChallenge, this.climb);
    this.addTouchEvent(this.head, this.showLeader);
    this.addTouchEvent(this.grpRank, this.showRanking);
  }

  get isCleared(): boolean {
    return this.floors >= TowerConfHelp.getMaxTowerConf(this._data!).level;
  }

  private get floors(): number {
    return App.getModel('TowerModel').getTower(this._data!)?.level ?? 0;
  }

  private get leader(): Actor | undefined {
    const first = App.getModel('TowerModel').getRankData(this._data!)?.list[0];
    return first?.actorId ? first : undefined;
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { name, title, house, boat, band } = lookOf(this._data);
    this.imgHouse.source = house;
    this.imgBoat.source = boat;
    this.imgBand.source = band;
    this.labTitle.text = title;
    this.labRank.text = `${name}榜`;
    const { level: top, awards } = TowerConfHelp.getMaxTowerConf(this._data);
    this.slot.data = awards[0]!;
    this.slot.isShowCount(false);
    this.imgCleared.visible = this.isCleared;
    this.labTop.text = `${top}关顶级奖励`;
    this.labProgress.text = `${this.floors}/${top}`;
    this.lightUp(this.floors / top);
    this.showBoat();
  }

  private lightUp(part: number): void {
    if (part === this.light.part) return;
    const show = () => {
      const { top, height, door } = STAIRS;
      const lit = door + (height - 2 * door) * this.light.part;
      this.grpLit.clip = { x: 0, y: height - lit, width: this.grpLit.width, height: lit };
      this.grpProgress.y = Math.min(LOWEST, top + height - lit - 4);
    };
    // At first sight it is as she has left it.
    const ms = this.light.part < 0 ? 0 : LIGHTS_UP;
    this.light.part = Math.max(0, this.light.part);
    Tween.get(this.light, { override: true, onChange: show }).to({ part }, ms);
    if (!ms) Object.assign(this.light, { part });
    show();
  }

  private showBoat(): void {
    const { leader } = this;
    this.head.visible = Boolean(leader);
    if (leader) this.head.data = leader;
    this.labName.text = leader?.name ?? '虚位以待';
    this.labFloor.text = `第${leader?.towerLevel ?? '--'}关`;
    this.labTime.text = `通关时长：${leader ? `${leader.towerLevelTime}天` : '--'}`;
  }

  // ---- taps

  private climb(): void {
    if (this.isCleared) App.TipsCtrl.popTip('已通关全部关卡');
    else App.ViewMgr.open(ViewConf.TowerChallengeTipsView, [this._data]);
  }

  private showLeader(): void {
    if (this.leader) App.getCtrl('RoleCtrl').CActorInfo(this.leader.actorId, CardMode.ShowOnly);
  }

  private showRanking(): void {
    if (this.leader) App.ViewMgr.open(ViewConf.TowerRankView, [this._data]);
    else App.TipsCtrl.popTip(`${lookOf(this._data!).name}榜暂无人上榜，快去挑战吧！`);
  }

  protected override onRemoved(): void {
    super.onRemoved();
    Tween.removeTweens(this.light);
  }
}
