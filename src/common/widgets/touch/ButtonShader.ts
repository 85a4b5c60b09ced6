import { registerClasses } from '#core/classes';
import { ShaderUtil } from '#core/effects/ShaderUtil';
import { ObjectPool } from '#core/ObjectPool';
import { Button, Component, type DisplayObject, Ev, Press, type Stage } from '#engine';

/** Greys a button as long as it is pressed, and lets it give way. Pooled. */
export class ButtonShader {
  private dis: (DisplayObject & { touchCaptured?: boolean }) | null = null;
  private press: Press | null = null;
  private stage: Stage | null = null;
  touchCaptured = false;

  bindDisplayObj(target: DisplayObject): void {
    this.dis = target;
    this.press = new Press(target);
    target.on(Ev.TOUCH_BEGIN, this.pressed, this);
  }

  unbindDisplayObj(returnToPool = true): void {
    if (this.touchCaptured) this.released();
    this.dis?.off(Ev.TOUCH_BEGIN, this.pressed, this);
    this.dis = this.press = null;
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
    // The kit's own buttons do so by themselves.
    if (!(dis instanceof Button)) this.press!.held = pressed;
  }
}

const ENDS = [Ev.TOUCH_END, Ev.TOUCH_CANCEL, Ev.TOUCH_RELEASE_OUTSIDE];

registerClasses({ ButtonShader });
