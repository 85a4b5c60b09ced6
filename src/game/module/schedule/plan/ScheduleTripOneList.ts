import { shopTips } from '#common/shopTips';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { isHome, ScheduleConfHelp, secondsLeft } from '#config/helpers/ScheduleConfHelp';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { TimeFormat } from '#core/time/dateTexts';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import { type DisplayObject, Ease, type Parts, type StageTouch, Tween } from '#engine';
import type { Task } from '#proto/gen/schedule';
import { clockOf, pictureOf, showDrink } from '../themes.ts';

enum eTrip {
  empty = 1,
  waiting,
  running,
  home,
}
const STATES = { [eTrip.empty]: 'empty', [eTrip.waiting]: 'waiting', [eTrip.running]: 'running', [eTrip.home]: 'home' };

/** The tutorial finds them by the track: "item_0_btnSpeedUp". */
const BUTTONS = ['btnSpeedUp', 'btnComplete', 'btnRemove'] as const;

const [IN, OUT] = [600, 500];
/** A cloud of steam hops, then the next one; after the last they rest for a while. */
const STEAM = { late: 100, up: 300, down: 200, height: 16, rest: 700 };

export interface ScheduleTripOneList extends Parts<'ScheduleTripOneListSkin'> {}

/** A track of the station, with the train of a trip or with her luggage. */
export class ScheduleTripOneList extends BaseItemRender<Partial<Task>> {
  /** The trip whose train stands here; nothing before the first record. */
  private shown: number | undefined;

  constructor() {
    super();
    this.skinName = 'ScheduleTripOneListSkin';
  }

  override getCurrentState(): string {
    return STATES[this.state];
  }

  private get state(): eTrip {
    const trip = this._data;
    if (!trip?.id) return eTrip.empty;
    if (isHome(trip)) return eTrip.home;
    return trip.endTime || App.getModel('ScheduleModel').isOneTask() ? eTrip.running : eTrip.waiting;
  }

  protected override dataChanged(): void {
    const { id = 0 } = this._data ?? {};
    this.name = `item_${this.itemIndex}`;
    for (const button of BUTTONS) this[button].name = `${this.name}_${button}`;
    if (id) this.showTrip(id);
    if (this.shown !== undefined && this.shown !== id) this.move(id > 0);
    else this.container.visible = id > 0;
    this.shown = id;
    this.showState();
  }

  private showTrip(id: number): void {
    const { type, name } = ScheduleConfHelp.getScheduleTaskConf(id)!;
    for (const carriage of [this.imgCarriage, this.imgBefore, this.imgBehind]) carriage.source = pictureOf('carriage', type); // biome-ignore format: one rule
    this.imgPlace.source = `pane_${id}_png`;
    this.imgPane.source = pictureOf(this.state === eTrip.waiting ? 'blind' : 'curtain', type);
    this.imgKind.source = clockOf(type).hub;
    this.labName.text = name;
  }

  /** A train rolls in, or out. Its wheels never stand still beside the platform. */
  private move(comes: boolean): void {
    const train: DisplayObject = this.container;
    const length = 2 * this.width;
    train.visible = true;
    if (comes) train.x = length;
    Tween.get(train, { override: true })
      .to({ x: comes ? 0 : -length }, comes ? IN : OUT, comes ? Ease.quadOut : Ease.quadIn)
      .call(() => Object.assign(train, { x: 0, visible: Boolean(this._data?.id) }));
  }

  private showState(): void {
    const { state } = this;
    this.invalidateState();
    const canBegin = (App.getModel('ScheduleModel').getScheduleData()?.remainCnt ?? 0) > 0;
    RedPointUtils.showRedPoint2(this.grpBoard, state === eTrip.empty && canBegin, 0, 1, 18, -5);
    if (state === eTrip.waiting) this.labTime.text = '等待中...';
    if (state === eTrip.home) this.labTime.text = '到站啦';
    App.TimerMgr.remove(this.countDown, this);
    this.steam(state === eTrip.running);
    if (state === eTrip.home) this.effComplete.play();
    else this.effComplete.stop();
    if (state !== eTrip.running) return;
    if (this._data!.endTime) App.TimerMgr.doTimer(500, 0, this.countDown, this);
    this.countDown();
  }

  private countDown(): void {
    const trip = this._data!;
    if (isHome(trip)) return this.showState();
    const left = trip.endTime ? App.DateUtils.getFormatBySecond(secondsLeft(trip), TimeFormat.DAYS_OR_UNITS) : '';
    this.labTime.text = left && `${App._T.find('ScheduleTips17')}${left}`;
  }

  private steam(isRunning: boolean): void {
    this.grpSteam.children.forEach((cloud, i, { length }) => {
      Tween.removeTweens(cloud);
      cloud.y = 0;
      if (!isRunning) return;
      Tween.get(cloud, { loop: true })
        .wait(STEAM.late * i)
        .to({ y: -STEAM.height }, STEAM.up, Ease.quadOut)
        .to({ y: 0 }, STEAM.down, Ease.quadIn)
        .wait(STEAM.late * (length - i) + STEAM.rest);
    });
  }

  protected override onClick({ target }: StageTouch): void {
    const trips = App.getCtrl('ScheduleCtrl');
    const slot = this.itemIndex;
    if (target.isWithin(this.btnSpeedUp)) {
      shopTips(this._data?.endTime ?? 0, new CallFunc(() => trips.CScheduleTaskAcc(slot), this));
    } else if (target.isWithin(this.btnComplete)) trips.CScheduleFinishTask(slot);
    else if (target.isWithin(this.btnRemove)) trips.CScheduleCancelTask(slot);
    else {
      App.SoundMgr.playUIClick();
      if (this.state === eTrip.empty) this.plan();
    }
  }

  private plan(): void {
    if (App.getModel('ScheduleModel').getScheduleData()?.remainCnt) {
      App.ViewMgr.open(App.ViewConf.ScheduleAddTipsView, [this.itemIndex]);
      return;
    }
    showDrink();
    App.TipsCtrl.popTip('行程安排剩余次数不足，可使用饮料或05:00重置增加次数。');
  }
}
