import type { DisplayObject } from '../display/DisplayObject.ts';
import { motion } from '../skin/tokens.ts';
import { Ease } from '../tween/Ease.ts';
import { Tween } from '../tween/Tween.ts';

/** Lets an object give way under the finger. The movement is its own: windows stop and start those of their buttons. */
export class Press {
  private isHeld = false;

  constructor(private readonly object: DisplayObject) {}

  get held(): boolean {
    return this.isHeld;
  }
  set held(held: boolean) {
    if (this.isHeld === held) return;
    this.isHeld = held;
    const tween = Tween.get<Press>(this, { override: true });
    if (held) tween.to({ zoom: motion.press.scale }, motion.press.ms, Ease.quadOut);
    else tween.to({ zoom: 1 }, motion.release.ms, Ease.backOut);
  }

  get zoom(): number {
    return this.object.zoom;
  }
  set zoom(value: number) {
    this.object.zoom = value;
  }
}
