import { App } from '#core/App';
import { ShaderUtil } from '#core/effects/ShaderUtil';
import { getDragonPath } from '#core/res/directories';
import { Box, type EngineEvent, Ev, Group, type Rect, type StageTouch } from '#engine';
import type { DragonBonesArmature } from '../DragonBonesArmature.ts';
import { DragonBonesFactory } from '../DragonBonesFactory.ts';
import { eDragonType, type IDBEffectData } from './DBEffectData.ts';

/** Loads the skeleton of a description, builds its armature and shows it. How it plays, `BaseUIEntity` says. */
export abstract class SkeletonEntity extends Group {
  /** Sent when the skeleton was tapped where it shows something; the touch is the data. */
  static readonly CLICK_ENTITY = 'click_entity';

  /** Colours go over the skeleton as a whole. */
  readonly filteredAsWhole = true;

  timeScale = 1;
  /** The skeleton could not be had; `init` tries again. */
  bLoadFailed = false;

  protected _info: IDBEffectData | null;
  protected _dbAni: DragonBonesArmature | null = null;

  private bGray = false;
  private clickArea: Box | null = null;
  /** The skeleton that is on its way. */
  private loadingName: string | null = null;
  private isNew = true;

  constructor(info: IDBEffectData | null = null, autoInit = true) {
    super();
    this.includeInLayout = false;
    this._info = info;
    // Whoever makes an entity may still set it up.
    if (info && autoInit) queueMicrotask(() => this.isNew && this.init());
  }

  get dbAni(): DragonBonesArmature | null {
    return this._dbAni;
  }

  get dbName(): string {
    return this._info?.dbName ?? '';
  }

  init(): void {
    const { dbName } = this;
    this.isNew = this.bLoadFailed = false;
    if (!dbName) return;
    this.loadingName = dbName;
    const path = this.getPath();
    const { dbType } = this._info!;
    App.ResourceMgr.loadDragonBone(path, dbName, dbType!, this.onLoadCompleted, this, this.onLoadFailed);
  }

  getPath(): string {
    this._info!.dbType ??= eDragonType.UI;
    return getDragonPath(this._info!.dbType);
  }

  /** The skeleton's files are there. */
  onLoadCompleted(_skeleton?: string): void {
    const { dbName } = this;
    // A copy of a loaded skeleton has asked nobody for it, and its armature gives back a reference all the same.
    if (this.loadingName === null) App.ResourceMgr.retain(dbName);
    this.loadingName = null;
    const factory = DragonBonesFactory.getInstance();
    const isBody = this._info?.dbType === eDragonType.BODY;
    this._dbAni = isBody ? factory.makeArmature(dbName) : factory.makeFastArmature(dbName);
    if (!this._dbAni) {
      const name = (value: string) => JSON.stringify({ name: value }).slice(1, -1);
      console.error(`检查动画${dbName}_ske.json文件,有可能没有将动画属性${name('Armature')}改成${name(dbName)}`);
      App.ResourceMgr.release(dbName);
      return this.onLoadFailed();
    }
    this._dbAni.addCompleteCallFunc(this.onActionComplete, this);
    this._dbAni.addLoopCompleteCallFunc(this.onLoopCompleted, this);
    this._dbAni.setPlayTimeScale(this.timeScale);
    if (this._info?.isFlip) this._dbAni.scaleX = -1;
    this.addChild(this._dbAni);
    this.createOtherLayer();
    if (this._info?.bCanClick) this.createClickArea();
    else this.touchChildren = false;
    if (this.bGray) this.doGray();
    this.onResLoadComplete();
  }

  protected onLoadFailed(): void {
    this.loadingName = null;
    this.bLoadFailed = true;
  }

  release(): void {
    this.touchChildren = true;
    this.clickArea?.removeFromParent();
    this.clickArea = null;
    this.clearDBAni();
    this.removeFromParent();
  }

  /** Gives the skeleton up, be it still on its way. */
  clearDBAni(): void {
    this.isNew = false;
    if (this.loadingName !== null) {
      App.ResourceMgr.removeFromLoading(this.onLoadCompleted, this, this.loadingName);
      this.loadingName = null;
    }
    this._dbAni?.destroy();
    this._dbAni = null;
  }

  // ---- hooks

  /** The armature is there: the place to put something before or behind it. */
  protected createOtherLayer(): void {}

  /** All is built. */
  protected abstract onResLoadComplete(): void;

  protected onActionComplete(_event: EngineEvent, _ended: string): void {}

  protected onLoopCompleted(_event: EngineEvent, _ended: string): void {}

  // ---- taps, colours, size

  protected createClickArea(): void {
    if (this.clickArea) return;
    const { x, y, width, height } = this.getBounds();
    const area = Object.assign(new Box({ fill: 0xff0000 }), { x, y, width, height, alpha: 0, includeInLayout: false });
    area.on(Ev.TAP, this.onClickArea, this);
    this.clickArea = this.addChild(area);
  }

  protected onClickArea(touch: StageTouch): void {
    const isHit = this._dbAni?.getArmature().hitTestPoint(touch.stageX, touch.stageY);
    if (isHit) this.emit(SkeletonEntity.CLICK_ENTITY, touch);
  }

  setGray(on: boolean): void {
    this.bGray = on;
    this.doGray();
  }

  protected doGray(): void {
    if (this._dbAni) this._dbAni.filters = this.bGray ? ShaderUtil.GRAY_FILTERS : null;
  }

  /** The box around all that shows. */
  getBounds(): Rect {
    if (!this._dbAni) return { x: 0, y: 0, width: 0, height: 0 };
    const { x, y, width, height } = this._dbAni.getArmature().bounds;
    return this._dbAni.scaleX < 0 ? { x: -x - width, y, width, height } : { x, y, width, height };
  }

  override containsPoint(x: number, y: number): boolean {
    const { _dbAni: ani } = this;
    return ani ? ani.getArmature().containsPoint(x * ani.scaleX, y) : false;
  }

  protected override measure(): void {
    const { width, height } = this.getBounds();
    this.measuredWidth = width;
    this.measuredHeight = height;
  }
}
