import { App } from '#core/App';
import { StageUtils } from '#core/stage/StageUtils';
import { clock, type DisplayObject } from '#engine';
import { DragonFileLoadingCom } from './DragonFileLoadingCom.ts';
import { TurnAreaLoadingCom } from './TurnAreaLoadingCom.ts';

declare module '#core/App' {
  interface Services {
    /** For requests to the game server; it shows nothing. */
    EasyLoading: EasyLoading;
    /** For windows whose pictures load; it shows nothing. */
    EasyUILoading: EasyLoading;
    /** While the connection is being restored: a spinner, which takes every touch. */
    EasyShowLoading: EasyLoading;
    /** While clothes load. */
    EasyDragonLoading: EasyLoading;
  }
}

/** What the player waits for. Only `dragon` and `show` are ever seen. */
export enum eEasyLoadingType {
  socket = 0,
  ui = 1,
  dragon = 2,
  show = 3,
}

/** What a busy sign looks like. */
export interface ILoadingCom extends DisplayObject {
  show(): void;
  /** True when there is nothing to wait for any more. */
  update(elapsed: number): boolean;
  hide(removeFromStage: boolean): void;
}

/** A busy sign that counts who waits, comes with a delay, so that short waits are not seen, and may run out. */
export class EasyLoading {
  private static readonly all = new Map<eEasyLoadingType, EasyLoading>();

  /** The one sign of its kind, made with the settings of the first call. A time-out of 0 or less never comes. */
  static getInstance(kind = eEasyLoadingType.socket, delayMs = 2000, timeoutMs = 3000): EasyLoading {
    const sign = EasyLoading.all.get(kind) ?? new EasyLoading(kind, delayMs, timeoutMs);
    EasyLoading.all.set(kind, sign);
    return sign;
  }

  private _showCount = 0;
  /** When the sign appeared, or somebody else began to wait for it. */
  private _startTime = 0;
  /** When it will appear; null while it can be seen. */
  private showAt: number | null = null;
  private loadingCom: ILoadingCom | null = null;

  private constructor(
    private readonly _loadingType: eEasyLoadingType,
    private readonly delayTime: number,
    private readonly outTime: number,
  ) {}

  get loadingType(): eEasyLoadingType {
    return this._loadingType;
  }

  showLoading(): void {
    const { _loadingType: kind } = this;
    if (kind !== eEasyLoadingType.dragon && kind !== eEasyLoadingType.show) return;
    if (this._showCount === 0) {
      this.loadingCom ??= kind === eEasyLoadingType.dragon ? new DragonFileLoadingCom() : new TurnAreaLoadingCom();
      App.StageUtils.getStage().addChildAt(this.loadingCom, StageUtils._zorderLoading);
      this.showAt = clock.now + this.delayTime;
      clock.onTick(this.onEnterFrame, this);
    } else this._startTime = clock.now;
    this._showCount++;
  }

  /** One less who waits; with the last one the sign goes. */
  hideLoading(): void {
    if (this._showCount > 0) this._showCount--;
    if (this._showCount > 0) return;
    clock.offTick(this.onEnterFrame, this);
    this._startTime = 0;
    this.loadingCom?.hide(true);
  }

  private onEnterFrame(elapsed: number): void {
    const { now } = clock;
    if (this.showAt !== null) {
      if (now < this.showAt) return;
      this.showAt = null;
      this._startTime = now;
      this.loadingCom!.show();
    } else if (this.outTime > 0 && now - this._startTime >= this.outTime) this.hideLoading();
    else if (this.loadingCom!.update(elapsed)) this.hideLoading();
  }
}
