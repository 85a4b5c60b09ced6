import { App } from '#core/App';
import { RandomUtils } from '#core/numbers/RandomUtils';
import { SingtonClass } from '#core/SingtonClass';
import { UxUtils } from '#core/stage/UxUtils';
import type { List } from '#engine';
import type { Achieve } from '#proto/gen/achieve';
import { type StarItemRender, StarItemVo } from './StarItemRender.ts';

declare module '#core/App' {
  interface Services {
    StarrySkyMgr: StarrySkyMgr;
  }
}

/** The stars above the city: one for each achievement whose reward has been taken. */
export class StarrySkyMgr extends SingtonClass {
  private stars: StarItemVo[] = [];
  private list: List | null = null;

  bindStarList(list: List): void {
    this.list = list;
    this.stars = [];
  }

  unBind(): void {
    this.list = null;
    App.TimerMgr.remove(this.onTimer, this);
  }

  initStarByList(records: readonly Achieve[]): void {
    const isNew = ({ id, awardedStage }: Achieve) => awardedStage && !this.stars.some(star => star.id === id);
    this.stars.push(...records.filter(isNew).map(record => new StarItemVo(record)));
    UxUtils.setList(this.list, this.stars);
  }

  addStarById(id: number): void {
    if (this.stars.some(star => star.id === id)) return;
    this.stars.push(new StarItemVo(App.getModel('AchieveModel').getAchieveById(id) ?? { id }));
    UxUtils.setList(this.list, this.stars);
  }

  /** One of them twinkles. */
  onTimer(): void {
    if (!this.list) return App.TimerMgr.remove(this.onTimer, this);
    if (!this.stars.length) return;
    const index = RandomUtils.getInstance().limitInteger(0, this.stars.length - 1);
    (this.list.madeRows as StarItemRender[]).find(row => row.itemIndex === index)?.playMc();
  }
}
