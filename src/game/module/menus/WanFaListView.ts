import { MatchTrialEvents } from '#common/events/MatchTrialEvents';
import { SettingEvents } from '#common/events/SettingEvents';
import { RoomView } from '#common/RoomView';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { hearOfSystems } from '#common/unlock/hearOfSystems';
import { type MenuButton, WanFaBtnList } from '#common/widgets/menus/menuButtons';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { SettingKey } from '#core/SettingKey';
import { delayFrame } from '#core/time/wrappers';
import type { ViewMgr } from '#core/windows/ViewMgr';
import { type DisplayObject, Ease, Ev, type Group, type Image, type Parts, type StageTouch, Tween } from '#engine';
import { around, between, PLACES } from './wheel.ts';

/** One turn of the wheel. */
const TURN = 200;
const BOB = { by: 10, ms: 1000 };
/** A finger that has moved less has tapped. */
const TAP = 10;
/** Who drags this near to an edge is leaving. */
const EDGE = 50;
/** A mode that the player has never entered counts twice. */
const [OPEN, NEW] = [10, 20];
const isShown = ({ sysId }: MenuButton) => GameWinManager.getIsShow(sysId!);
const openedKey = ({ sysId }: MenuButton) => `operWFBtn_${sysId}`;

export interface WanFaListView extends Parts<'WanFaViewSkin'> {}

/** The game modes ride on a wheel at the fair: the cabin at the foot lets the player in. */
export class WanFaListView extends RoomView {
  private readonly modes = WanFaBtnList.btnList;
  /** The mode at the foot. */
  private curIndex = 0;
  private isAnim = false;
  /** Something new stands at the foot, and a careless finger shall not turn it away. */
  private bLockSliding = false;
  private initPosX = 0;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'WanFaViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.setMoneyTopBar([
      { attrEnum: AttrEnum.diamond, bRunNum: true },
      { attrEnum: AttrEnum.starCoin },
      { attrEnum: AttrEnum.goldCoin },
    ]);
    this.addEvent(Ev.TOUCH_BEGIN, this, this.touchBegins);
  }

  override open(): void {
    super.open();
    hearOfSystems(this.updateList, this);
    const tried = SettingEvents.createEventName(SettingKey.MATCH_TRIAL_TIME);
    App.getModel('SettingModel').addEventListen(tried, this.updataRed, this, true);
    const trial = App.getModel('MatchTrialModel');
    trial.addEventListen(MatchTrialEvents.MATCHTRIAL_CHALLENGE_CHANGE, this.updataRed, this);
    trial.addEventListen(MatchTrialEvents.MATCHTRIAL_INFO_CHANGE, this.updataRed, this);
    const [front, score] = this.getDefIdx();
    this.curIndex = front;
    this.bLockSliding = score === NEW;
    this.updateList();
    this.baseAnim();
  }

  override setToTop(manager: ViewMgr): void {
    super.setToTop(manager);
    if (!this.isAnim) this.baseAnim();
  }

  override close(): void {
    super.close();
    for (const cabin of this.cabins) Tween.removeTweens(cabin);
    App.getModel('MatchTrialModel').setOldWanfaIdx(this.curIndex);
    App.getModel('ClosetModel').hideMenu(false);
  }

  /** A mode that has just opened comes first; else the one from which the player left. */
  private getDefIdx(): [front: number, score: number] {
    const comm = App.getModel('CommModel');
    const scores = this.modes.map(mode => {
      if (!isShown(mode) || GameWinManager.getWinIsPreview(mode.sysId!)) return 0;
      return comm.getClientDataValue(openedKey(mode)) === undefined ? NEW : OPEN;
    });
    const score = Math.max(...scores);
    const best = scores.indexOf(score);
    const last = App.getModel('MatchTrialModel').getOldWanfaIdx();
    return [score !== NEW && last && isShown(this.modes[last]!) ? last : best, score];
  }

  private get cabins(): Group[] {
    return [this.grpBase1, this.grpBase2, this.grpBase3, this.grpBase4];
  }

  private updateList(): void {
    this.btnleft.visible = this.btnRight.visible = this.modes.filter(isShown).length > 1;
    this.hang(0);
  }

  /** Hangs every cabin in its place, or on the way to the next while a finger drags the wheel. */
  private hang(drag: number): void {
    if (this.isAnim) return;
    const locks: Image[] = [this.imgLock1, this.imgLock2, this.imgLock3, this.imgLock4];
    this.cabins.forEach((cabin, mode) => {
      const { sysId } = this.modes[mode]!;
      Tween.removeTweens(cabin);
      Object.assign(cabin, between(mode - this.curIndex, drag));
      cabin.visible = isShown(this.modes[mode]!);
      locks[mode]!.visible = GameWinManager.getWinIsPreview(sysId!);
    });
    this.updataScaleZ();
  }

  /** The cabin at the foot rocks gently when its door is open. */
  private baseAnim(): void {
    const cabin = this.cabins[this.curIndex]!;
    const { y } = PLACES[0];
    Tween.removeTweens(cabin);
    Object.assign(cabin, PLACES[0]);
    if (!GameWinManager.getIsOpen(this.modes[this.curIndex]!.sysId, false)) return;
    Tween.get(cabin, { loop: true })
      .to({ y: y - BOB.by }, BOB.ms, Ease.sineInOut)
      .to({ y }, BOB.ms, Ease.sineInOut);
  }

  /** Lower cabins hang before higher ones. */
  private updataScaleZ(): void {
    const cabins = [...this.cabins].sort((a, b) => a.y - b.y);
    for (const [place, cabin] of cabins.entries()) this.grpBase.setChildIndex(cabin, place);
  }

  @delayFrame(3)
  private updataRed(): void {
    const isOpen = GameWinManager.getIsOpen(SystemInfo.MATCH_TRIAL, false);
    this.imgRed4.visible = isOpen && App.getModel('MatchTrialModel').isRed();
  }

  // ---- the wheel turns

  /** 1 brings the next mode that shows to the foot, -1 the one before. */
  private turnListTabByDir(direction: 1 | -1): void {
    const steps = [1, 2, 3].find(count => isShown(this.modes[around(this.curIndex + direction * count)]!));
    if (steps) this.turn(direction, steps);
    else this.baseAnim();
  }

  /** One place after the other, faster when there are several to go. */
  private turn(direction: 1 | -1, steps: number): void {
    if (this.isAnim) return;
    this.isAnim = true;
    const ms = steps > 1 ? TURN / 2 : TURN;
    const front = this.curIndex + direction;
    this.cabins.forEach((cabin, mode) => {
      Tween.get(cabin, { override: true }).to({ ...PLACES[around(mode - front)]! }, ms);
    });
    this.runLamps(direction, ms);
    App.TimerMgr.doFrame(1, 0, this.updataScaleZ, this);
    App.TimerMgr.doTimer(
      ms,
      1,
      () => {
        App.TimerMgr.remove(this.updataScaleZ, this);
        this.curIndex = around(front);
        this.isAnim = false;
        this.updateList();
        if (steps > 1) this.turn(direction, steps - 1);
        else this.baseAnim();
      },
      this,
    );
  }

  private runLamps(direction: number, ms: number): void {
    Tween.get(this.imgLamps, { override: true })
      .set({ rotation: 0, alpha: 1 })
      .to({ rotation: -90 * direction }, ms)
      .to({ rotation: -120 * direction, alpha: 0 }, TURN, Ease.quadOut);
  }

  // ---- fingers

  private touchBegins({ stageX }: StageTouch): void {
    if (this.isAnim) return;
    this.initPosX = stageX;
    Tween.removeTweens(this.cabins[this.curIndex]!);
    this.addEvent(Ev.TOUCH_END, this, this.touchEnds);
    this.addEvent(Ev.TOUCH_RELEASE_OUTSIDE, this, this.touchEnds);
    if (!this.bLockSliding) this.addEvent(Ev.TOUCH_MOVE, this, this.touchMoves);
  }

  private touchMoves(touch: StageTouch): void {
    const { x, y } = touch.local;
    const drag = (touch.stageX - this.initPosX) / 2;
    const isLeaving = x <= EDGE || x >= this.width - EDGE || y <= EDGE || y >= this.height - EDGE;
    if (!isLeaving) return this.hang(drag);
    this.letGo();
    this.settle(drag);
  }

  private touchEnds({ stageX, target }: StageTouch): void {
    this.letGo();
    const moved = stageX - this.initPosX;
    if (!this.bLockSliding && Math.abs(moved) > TAP) return this.settle(moved);
    this.updateList();
    this.tapped(target);
  }

  private letGo(): void {
    this.removeEvent(Ev.TOUCH_END, this, this.touchEnds);
    this.removeEvent(Ev.TOUCH_RELEASE_OUTSIDE, this, this.touchEnds);
    this.removeEvent(Ev.TOUCH_MOVE, this, this.touchMoves);
  }

  private settle(moved: number): void {
    if (Math.abs(moved) > TAP) return this.turnListTabByDir(moved > 0 ? -1 : 1);
    this.updateList();
    this.baseAnim();
  }

  private tapped(target: DisplayObject): void {
    const doors = [this.grpBaseBtn1, this.grpBaseBtn2, this.grpBaseBtn3, this.grpBaseBtn4];
    const mode = doors.findIndex(door => target.isWithin(door));
    if (target.isWithin(this.btnBack)) {
      App.SoundMgr.playUIClick();
      this.closeSelf();
    } else if (target.isWithin(this.btnleft)) this.turnListTabByDir(1);
    else if (target.isWithin(this.btnRight)) this.turnListTabByDir(-1);
    else if (mode < 0) this.baseAnim();
    else {
      App.SoundMgr.playUIClick();
      this.choose(mode);
    }
  }

  private choose(mode: number): void {
    const steps = around(mode - this.curIndex);
    if (steps === 1) this.turn(1, 1);
    else if (steps) this.turn(-1, 4 - steps);
    else this.enter(this.modes[mode]!);
  }

  private enter(mode: MenuButton): void {
    this.baseAnim();
    if (!GameWinManager.setWinID(mode.sysId!)) return;
    App.getModel('CommModel').setClientDataByKey(openedKey(mode), 1);
    App.getCtrl('CommCtrl').sendClientData();
  }
}
