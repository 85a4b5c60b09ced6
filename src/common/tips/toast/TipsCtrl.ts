import { App } from '#core/App';
import { ObjectPool } from '#core/ObjectPool';
import { SingtonClass } from '#core/SingtonClass';
import { StageUtils } from '#core/stage/StageUtils';
import { TimerMgr } from '#core/time/TimerMgr';
import { clock, Ease, Group, Tween } from '#engine';
import { wayToFreePlace } from './freePlace.ts';
import { popTipsCom } from './popTipsCom.ts';

declare module '#core/App' {
  interface Services {
    TipsCtrl: TipsCtrl;
  }
}

const RISE_MS = 1200;
const FADE_MS = 800;
const RISE = 50;
/** Toasts of one burst follow each other. */
const SPACING_MS = 16;

/** Short messages that rise in the middle of the screen, above every window. */
export class TipsCtrl extends SingtonClass {
  private readonly layer = new Group();
  /** When the latest toast was shown, or is due. */
  private _prePopTipTick = 0;
  private _cacheNum = 0;
  /** The rising ones, the newest last. */
  private preLayers: popTipsCom[] = [];

  constructor() {
    super();
    this.layer.touchEnabled = this.layer.touchChildren = false;
  }

  /** `markup` may colour its text with font tags. What others have written goes in with `plainText`. */
  popTip(markup: string): void {
    if (!markup) return;
    const gap = clock.now - this._prePopTipTick;
    if (gap >= SPACING_MS) {
      this._prePopTipTick = clock.now;
      this._cacheNum = 0;
      return this.show(markup);
    }
    this._prePopTipTick += SPACING_MS;
    this._cacheNum++;
    const shown = () => {
      this._cacheNum = Math.max(0, this._cacheNum - 1);
      this.show(markup);
    };
    TimerMgr.getInstance().doTimer(SPACING_MS * this._cacheNum, 1, shown, this);
  }

  /** Whether the toast that rises now says this. */
  isSaying(text: string): boolean {
    return this.preLayers.some(toast => toast.txt.text === text);
  }

  /** Takes all toasts away: when the client starts anew, nothing would move them any more. */
  clear(): void {
    for (const toast of [...this.layer.children]) this.release(toast as popTipsCom);
    this._cacheNum = 0;
  }

  private show(markup: string): void {
    const { StageUtils: screen } = App;
    const toast = ObjectPool.pop(popTipsCom);
    toast.setText(markup);
    toast.x = screen.getWidth() / 2 - toast.width / 2;
    toast.y = screen.getHeight() / 2;
    // Again each time: scenes put their layers on the stage meanwhile.
    screen.getStage().addChildAt(this.layer, StageUtils._zorderToast);
    this.layer.addChild(toast);
    const y = toast.y - RISE;
    toast.grpTip.y = wayToFreePlace({ top: y, bottom: y + toast.height });
    for (const older of this.preLayers.reverse()) this.pushOut(older, y);
    this.preLayers = [toast];
    toast.startTick = clock.now;
    Tween.get(toast)
      .to({ y }, RISE_MS, Ease.quintOut)
      .to({ alpha: 0 }, FADE_MS, Ease.quintIn)
      .call(() => this.release(toast));
  }

  /** It makes room for a newer one, within the time that it had left to rise. */
  private pushOut(toast: popTipsCom, y: number): void {
    Tween.removeTweens(toast);
    const left = RISE_MS - (clock.now - toast.startTick);
    if (left <= 0) return this.release(toast);
    Tween.get(toast)
      .to({ y, alpha: 0 }, left, Ease.quintOut)
      .call(() => this.release(toast));
  }

  private release(toast: popTipsCom): void {
    Tween.removeTweens(toast);
    this.preLayers = this.preLayers.filter(t => t !== toast);
    toast.removeFromParent();
    ObjectPool.push(toast);
  }
}
