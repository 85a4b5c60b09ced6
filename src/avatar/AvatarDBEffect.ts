import { DEFAULT_PART, eClosetSlot } from '#config/outfits/closetTypes';
import { App } from '#core/App';
import type { Callback } from '#core/CallFunc';
import { registerClasses } from '#core/classes';
import { clock, type EngineEvent, Tween } from '#engine';
import { ActionStateConst } from './ActionStateConst.ts';
import type { AvatarDBData } from './AvatarDBData.ts';
import { BodySlots } from './dress/BodySlots.ts';
import { type Outfit, partsOf } from './dress/outfit.ts';
import { PartEntities } from './dress/PartEntities.ts';
import { PartQueue } from './dress/PartQueue.ts';
import { WornParts } from './dress/WornParts.ts';
import { BaseUIEntity } from './entities/BaseUIEntity.ts';
import { DRAGON_PLAY_CHANGE, dragonsPlay } from './entities/dragonPlay.ts';
import { ClothesAhead } from './res/ClothesAhead.ts';

/** Milliseconds of two frames from which on dressing makes room, and how many ticks in a row it does. */
const SLOW_TICK = 40;
const MOST_SKIPPED = 4;

/**
 * A dressed character. It follows what its `AvatarDBData` says: parts at hand are worn on the next frame, others are
 * loaded one after the other, and what they take the place of stays until they are there. A part that can't be had is
 * left out until it comes after all.
 */
export class AvatarDBEffect extends BaseUIEntity {
  /** A change is about to be followed. */
  static readonly EVENT_LOADING_DRESS_START = 'EVENT_LOADING_DRESS_START';
  /** Another part is there: { progress, total: 100 }. */
  static readonly EVENT_DRESS_PROGRESS = 'EVENT_DRESS_PROGRESS';
  /** Everything worn is drawn. */
  static readonly EVENT_DRESS_COMPLETED = 'EVENT_DRESS_COMPLETED';
  /** For developers: tell the console what is drawn while she is dressed, and how long that took. */
  static bPrintRender = false;
  static bPrintLoading = false;

  bShowLoadingBar = true;
  /** She shows only once her own clothes are on, not in default parts before. */
  bShowAfterDressAll = false;

  private readonly parts = new PartEntities();
  private readonly queue = new PartQueue(this.id, this.parts);
  /** There is none before the body. */
  private worn: WornParts | null = null;
  private slots: BodySlots | null = null;

  /** A change is being followed, since that time. */
  private isDressing = false;
  private startShowLoadingTime = 0;
  private _bDressCompleted = false;
  /** The busy sign waits for this avatar too. */
  private isBusy = false;
  private safeguard = 0;

  constructor(private readonly _avatarDBData: AvatarDBData) {
    super(_avatarDBData);
    this.bOpenTick = true;
  }

  get avatarDBData(): AvatarDBData {
    return this._avatarDBData;
  }

  /** The last change is drawn completely. */
  get bDressCompleted(): boolean {
    return this._bDressCompleted;
  }

  /** Wearing slot to the id of what is drawn there. */
  get renderedPartArmatureDic(): Record<number, number> {
    const { partDic } = this._avatarDBData;
    const drawn = [...(this.worn?.outfit ?? [])];
    return Object.fromEntries(drawn.map(([slot, part]) => [slot, part === -partDic[slot]! ? -part : part]));
  }

  /** She follows the player's settings only while she can be seen: they outlive her. */
  protected override onAdded(): void {
    super.onAdded();
    this.settingModel?.addEventListen(DRAGON_PLAY_CHANGE, this.dragonPlayStateChange, this);
    if (!this.getDragonPlayState()) this.gameSettingStopFrame();
  }

  protected override onRemoved(): void {
    this.settingModel?.removeListener(DRAGON_PLAY_CHANGE, this.dragonPlayStateChange, this);
    super.onRemoved();
  }

  override release(): void {
    this.clearLoading();
    this.parts.release();
    this.worn = this.slots = null;
    this.bShowAfterDressAll = false;
    super.release();
  }

  /** Gives the skeletons that hang in the body back. She stays usable: the next start dresses her again. */
  recoverDbs(): void {
    this.worn?.recover();
  }

  // ---- animations

  override play(name: string, loops = 0, defaultIdle?: string, fadeIn = false, keepTime = true): void {
    if (!this.getDragonPlayState()) return;
    super.play(name, loops, defaultIdle, fadeIn, keepTime);
    if (name === ActionStateConst.IDLE) this.slots?.showMakeUp();
  }

  override rePlay(): void {
    if (this.getDragonPlayState()) super.rePlay();
  }

  protected getDragonPlayState(): boolean {
    return dragonsPlay();
  }

  protected dragonPlayStateChange(): void {
    if (!this.getDragonPlayState()) this.gameSettingStopFrame();
    else if (this.isPaused) this.resume();
    else this.rePlay();
  }

  protected override onLoopCompleted(_event: EngineEvent, ended: string): void {
    const { onceCB, onceTar } = this._avatarDBData;
    if (onceCB && onceTar) Reflect.apply(onceCB as Callback, onceTar, []);
    const state = this._dbAni?.getAnimation().lastState;
    if (state?.name === ended && state.playTimes === 1 && ended !== ActionStateConst.IDLE)
      this.play(ActionStateConst.IDLE);
  }

  // ---- the body

  /** Her clothes travel together with the body. */
  override init(): void {
    super.init();
    ClothesAhead.getInstance().fetch(partsOf(this._avatarDBData.partDic, new Map(), new Map()).values());
  }

  protected override createOtherLayer(): void {
    const slots = new BodySlots(this._dbAni!);
    this.addChild(slots.effGrp_before);
    this.addChildAt(slots.effGrp_behind, 0);
    slots.cleanBlankSlot(this.dbName);
    this.slots = slots;
    this.worn = new WornParts(slots, this.parts);
  }

  protected override onResLoadComplete(): void {
    const { autoPlayEffect, loopTime, loadCompleteCallFunc, funcObj } = this._avatarDBData;
    const effect = autoPlayEffect || 'effect';
    this._dbAni!.visible = false;
    this.preGotoAndStopByFrame = null;
    if (!this.getDragonPlayState()) this.gotoAndStopByFrame(effect, 0);
    else if (!this.checkPreActionLeftTime()) this.play(effect, loopTime);
    if (loadCompleteCallFunc && funcObj) Reflect.apply(loadCompleteCallFunc, funcObj, [this]);
  }

  // ---- time

  override startFrame(openTick?: boolean): void {
    this._avatarDBData.forceUpdateRender();
    super.startFrame(openTick);
  }

  /** A change under way is given up: the next start begins anew. */
  override stopFrame(): void {
    this.clearLoading();
    super.stopFrame();
  }

  protected override onFrame(elapsed: number): void {
    // A change takes its first step at once, which puts on all that is at hand.
    if (this._avatarDBData.bChange) this.dress();
    super.onFrame(elapsed);
  }

  protected override updateFrame(elapsed: number): void {
    if (elapsed < SLOW_TICK || this.safeguard >= MOST_SKIPPED) {
      this.safeguard = 0;
      this.dress();
    } else this.safeguard++;
    this.updateChildPart();
  }

  /** Brings what moves by itself to the body's frame. */
  updateChildPart(): void {
    this.worn?.follow(this.getCurFrameNum(), this.curFrameCount);
  }

  // ---- dressing

  private dress(): void {
    if (!this.worn) return;
    if (this._avatarDBData.bChange) this.loaderDressStart();
    if (this.isDressing) {
      this.createThread();
      this.renderThread();
    } else if (this.queue.recover()) {
      // What had been given up has come after all.
      this.worn.update(this.wanted);
    }
  }

  /** The parts that draw the outfit, without those that can't be had. */
  private get wanted(): Outfit {
    return partsOf(this._avatarDBData.partDic, this.worn!.outfit, this.queue.missing);
  }

  /** Ends what was going on, for a change of the outfit. */
  beforeDressInfoChange(): void {
    this._bDressCompleted = false;
    Tween.removeTweens(this);
    this.queue.end();
  }

  private loaderDressStart(): void {
    const data = this._avatarDBData;
    this.beforeDressInfoChange();
    if (data.bChange === 2) this.worn!.redraw();
    data.endChange();
    data.shiftTakeOffPart();
    this.isDressing = true;
    this.startShowLoadingTime = clock.now;
    this.showBusy(this.bShowLoadingBar);
    this.emit(AvatarDBEffect.EVENT_LOADING_DRESS_START);
    if (this.isDressing) this.createLoadingList();
  }

  private createLoadingList(): void {
    const drawn = this.worn!.outfit;
    this.queue.begin(partsOf(this._avatarDBData.partDic, drawn, new Map()));
    this.queue.require(this.wanted.values());
    // Until her own are there, default parts cover her.
    const isBare = (slot: number) => !drawn.has(slot) && !(isTopOrBottom(slot) && drawn.has(eClosetSlot.CLS_SKIRT));
    const bare = Object.keys(DEFAULT_PART).map(Number).filter(isBare);
    this.queue.require(bare.map(slot => DEFAULT_PART[slot]!));
    ClothesAhead.getInstance().fetch(this.queue.open);
  }

  /** Gets parts: all that are at hand, and one at a time of the others. */
  private createThread(): void {
    while (this.isDressing && this.queue.advance()) {
      // Something may have to take the place of a part that was given up.
      if (this.queue.missing.size) this.queue.require(this.wanted.values());
      const progress = Math.floor(this.queue.progress * 100);
      this.emit(AvatarDBEffect.EVENT_DRESS_PROGRESS, { progress, total: 100 });
    }
  }

  /** Puts on what there is, and tells when that is all. */
  private renderThread(): void {
    // Whoever heard of the progress may have stopped or released her.
    if (!this.isDressing || !this.worn) return;
    const { wanted } = this;
    this.worn.update(wanted);
    if (AvatarDBEffect.bPrintRender) console.log(`换装：${[...this.worn.outfit.values()].join('、')}`);
    if (this.worn.isDecent(wanted, this.bShowAfterDressAll)) this._dbAni!.visible = true;
    // A change made meanwhile comes first: she is told to be dressed once, in her last outfit.
    if (this._avatarDBData.bChange || !this.queue.isDone || !this.worn.isComplete(wanted)) return;
    this.clearLoading();
    this.dressCompleted();
  }

  protected dressCompleted(): void {
    if (!this.curFrameTime) this.recordCurrFrameInfo(ActionStateConst.IDLE);
    if (!this.getDragonPlayState()) this.gotoAndStopByFrame(ActionStateConst.IDLE, 0);
    if (AvatarDBEffect.bPrintLoading) {
      const ids = Object.values(this._avatarDBData.partDic).join('、');
      console.log(`显示全部衣服${ids}耗时：${clock.now - this.startShowLoadingTime}`);
    }
    try {
      this.emit(AvatarDBEffect.EVENT_DRESS_COMPLETED);
    } finally {
      this._bDressCompleted = true;
    }
  }

  private clearLoading(): void {
    this.isDressing = false;
    this.queue.end();
    this.showBusy(false);
  }

  private showBusy(on: boolean): void {
    if (this.isBusy === on) return;
    this.isBusy = on;
    if (on) App.EasyDragonLoading?.showLoading();
    else App.EasyDragonLoading?.hideLoading();
  }
}

function isTopOrBottom(slot: number): boolean {
  return slot === eClosetSlot.CLS_CLOTHES || slot === eClosetSlot.CLS_PANTS;
}

registerClasses({ AvatarDBEffect });
