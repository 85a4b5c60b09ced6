import type { Callback } from '#core/CallFunc';
import { registerClasses } from '#core/classes';
import type { EngineEvent } from '#engine';
import { AvatarDBsManager } from '../AvatarDBsManager.ts';
import { BaseUIEntity } from './BaseUIEntity.ts';
import { eDragonType, type IDBEffectData } from './DBEffectData.ts';

/** Where a `CommonDBEffect` looks. */
export enum eCommEffectState {
  Top = 0,
  Down = 1,
  Left = 2,
  Right = 3,
}

/** Any skeleton but a dressed avatar: effects, characters, buildings, and the parts that avatars are dressed in. */
export class CommonDBEffect extends BaseUIEntity {
  /** It came from the avatars' cache. */
  bRecommend = false;

  /** What plays when the skeleton is there, and how often. */
  protected _effect = '';
  protected time = 0;
  private onceCB: Callback | null = null;
  private onceTar: object | null = null;

  /** A part's loop may last several of the body's: the frames of one, and how many have passed. */
  private bodyMaxFrame = 0;
  private bodyLoopCount = 0;
  private bodyFrame = 0;

  constructor(info: IDBEffectData | null = null, autoInit = true) {
    super(info, autoInit);
    if (info) this.preSetInfo(info);
  }

  get dBEffectData(): IDBEffectData | null {
    return this._info;
  }

  preSetInfo({ autoPlayEffect, loopTime, onceCB, onceTar }: IDBEffectData): void {
    if (autoPlayEffect) {
      this._effect = autoPlayEffect;
      this.time = loopTime ?? 0;
    }
    if (onceCB && onceTar) {
      this.onceCB = onceCB;
      this.onceTar = onceTar;
    }
  }

  override refreshDBAni(info: IDBEffectData): void {
    // Another skeleton need not have the same animations.
    if (info.dbName !== this.dbName) this._effect = '';
    this.preSetInfo(info);
    super.refreshDBAni(info);
  }

  changTarget(facing: eCommEffectState): void {
    if (this._dbAni) this._dbAni.scaleX = facing === eCommEffectState.Top || facing === eCommEffectState.Left ? -1 : 1;
  }

  /** Follows the frame f of a body whose loop has n frames. */
  updateByBodyFrame(action: string, f: number, n: number): void {
    if (f < this.bodyFrame || n !== this.bodyMaxFrame) {
      const loops = Math.max(1, Math.ceil(this.curFrameCount / n));
      this.bodyLoopCount = n === this.bodyMaxFrame ? (this.bodyLoopCount + 1) % loops : 0;
    }
    this.bodyFrame = f;
    this.bodyMaxFrame = n;
    this.hold(action, this.bodyLoopCount * n + f);
  }

  override clearDBAni(): void {
    super.clearDBAni();
    this.bodyLoopCount = this.bodyFrame = this.bodyMaxFrame = 0;
  }

  protected override onResLoadComplete(): void {
    const { loadCompleteCallFunc, funcObj, dbType } = this._info!;
    if (!this.checkPreActionLeftTime()) {
      // Outside of any container it waits: it plays when it comes to the stage.
      if (this._effect && this.parent) this.play(this._effect, this.time);
      else if (!this._effect) this.hold(this._dbAni!.getAnimation().names[0] ?? '', 0);
    }
    if (loadCompleteCallFunc && funcObj) Reflect.apply(loadCompleteCallFunc, funcObj, [this]);
    if (dbType === eDragonType.PART && this._dbAni) {
      this.initPartAnimationInfo();
      AvatarDBsManager.getInstance().pushAvatarDB(this);
    }
    super.onResLoadComplete();
  }

  initPartAnimationInfo(): void {
    this.recordCurrFrameInfo('idle');
  }

  protected override onLoopCompleted(_event: EngineEvent, ended: string): void {
    if (this.onceCB && this.onceTar) Reflect.apply(this.onceCB, this.onceTar, []);
    if (this._info?.dbType !== eDragonType.NPC) return;
    const state = this._dbAni?.getAnimation().lastState;
    const idle = this._info.defaultIdle || 'idle';
    if (state?.isCompleted && state.name === ended && ended !== idle) this.play(idle);
  }
}

registerClasses({ CommonDBEffect });
