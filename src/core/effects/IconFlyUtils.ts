import { type DisplayObject, Image } from '#engine';
import { App } from '../App.ts';
import type { Point } from '../numbers/MathUtils.ts';
import { RandomUtils } from '../numbers/RandomUtils.ts';
import { ObjectPool } from '../ObjectPool.ts';
import { SingtonClass } from '../SingtonClass.ts';
import { AnchorUtil } from '../utils/AnchorUtil.ts';
import { EffectUtils } from './EffectUtils.ts';

declare module '#core/App' {
  interface Services {
    IconFlyUtils: IconFlyUtils;
  }
}

export class IconFlyUtils extends SingtonClass {
  /**
   * Lets a copy of a picture fly to the middle of a target, above all windows. The callback gets the copy, which then
   * belongs to it: it takes the copy off its layer and gives it back to `ObjectPool`.
   */
  flyIcon(
    source: Image | null | undefined,
    target: DisplayObject | null | undefined,
    duration = 700,
    scaleToTarget = false,
    side = 1,
    callback: ((copy: Image) => void) | null = null,
  ): void {
    if (!source || !target?.parent) return;
    const layer = App.LayerManager.UI_TIPS;
    const middle = (object: DisplayObject): Point => {
      const { x, y } = object.localToStage(object.width >> 1, object.height >> 1);
      return layer.stageToLocal(x, y);
    };
    const copy = ObjectPool.pop(Image);
    Object.assign(copy, { source: source.source, width: source.width, height: source.height });
    AnchorUtil.setAnchor(copy, 0.5);
    const scales = scaleToTarget
      ? { scaleX: target.width / source.width, scaleY: target.height / source.height }
      : null;
    const end = middle(target);
    Object.assign(copy, middle(source));
    layer.addChild(copy);
    const time = duration + RandomUtils.getInstance().limitInteger(-50, 150);
    EffectUtils.getInstance().waveBezierAbs(copy, end, time, 80, side, scales, callback);
  }
}
