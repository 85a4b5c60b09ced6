import { registerClasses } from '#core/classes';
import { ObjectPool } from '#core/ObjectPool';
import { ShaderUtil } from '#core/utils/ShaderUtil';
import { Component, type DisplayObject, Ev, type Stage } from '#engine';

/** Greys a button as long as it is pressed. Pooled. */
export class ButtonShader {
  private dis: (DisplayObject & { touchCaptured?: boolean }) | null = null;
  private stage: Stage | null = null;
  touchCaptured = false;

  bindDisplayObj(target: DisplayObject): void {
    this.dis = target;
    target.on(Ev.TOUCH_BEGIN, this.pressed, this);
  }

  unbindDisplayObj(returnToPool = true): void {
    if (this.touchCaptured) this.released();
    this.dis?.off(Ev.TOUCH_BEGIN, this.pressed, this);
    this.dis = null;
    if (returnToPool) ObjectPool.push(this);
  }

  private pressed(): void {
    this.stage = this.dis!.stage;
    // Wherever the finger ends, the stage hears of it.
    for (const type of ENDS) this.stage?.on(type, this.released, this);
    this.show(true);
  }

  private released(): void {
    for (const type of ENDS) this.stage?.off(type, this.released, this);
    this.stage = null;
    this.show(false);
  }

  private show(pressed: boolean): void {
    const { dis } = this;
    this.touchCaptured = pressed;
    if (!dis) return;
    // Rows have states for it.
    if (dis.touchCaptured !== undefined) dis.touchCaptured = pressed;
    if (dis instanceof Component) dis.invalidateState();
    ShaderUtil.setGray(dis, pressed);
  }
}

const ENDS = [Ev.TOUCH_END, Ev.TOUCH_CANCEL, Ev.TOUCH_RELEASE_OUTSIDE];

registerClasses({ ButtonShader });
