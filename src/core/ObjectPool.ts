import { DisplayObject, Image, Tween } from '#engine';
import type { Class } from './classes.ts';
import { AnchorUtil } from './utils/AnchorUtil.ts';
import { asNew } from './utils/asNew.ts';

/**
 * What a pooled class may offer. `reinit` does again what the constructor did, with the same arguments, so that a used
 * object comes back as good as new. `recycle` lets go of what the object holds when it enters its pool.
 */
export interface Pooled {
  reinit?(...args: never[]): void;
  recycle?(): void;
}

type InitArgs<T> = T extends { reinit(...args: infer A): void } ? A : [];

/** Pools of reusable objects by class. */
export class ObjectPool {
  private static readonly pools = new Map<Class, object[]>();
  private static readonly origin = new WeakMap<object, Class>();
  /** Ends a display object's life: all that was set on it since it was made. */
  private static readonly renewals = new WeakMap<object, () => void>();

  /** The object that went into the class's pool last, initialised again, or a new one. */
  static pop<T extends object>(cls: new (...args: InitArgs<T>) => T, ...args: InitArgs<T>): T {
    const used = ObjectPool.pools.get(cls as unknown as Class)?.pop() as (T & Pooled) | undefined;
    if (used) {
      used.reinit?.(...(args as never[]));
      return used;
    }
    const made = new cls(...args);
    ObjectPool.origin.set(made, cls as unknown as Class);
    if (made instanceof DisplayObject) ObjectPool.renewals.set(made, asNew(made));
    return made;
  }

  /**
   * Takes back an object that came from `pop`. False, and nothing done, for any other object, for one that is in its
   * pool already, and when the pool holds `limit` objects.
   */
  static push(object: object | null | undefined, limit = Number.POSITIVE_INFINITY): boolean {
    const cls = object && ObjectPool.origin.get(object);
    if (!cls) return false;
    const pool = ObjectPool.pools.get(cls) ?? [];
    if (pool.includes(object) || pool.length >= limit) return false;
    (object as Pooled).recycle?.();
    if (object instanceof Image) object.source = '';
    if (object instanceof DisplayObject) {
      object.removeFromParent();
      Tween.removeTweens(object);
      ObjectPool.renewals.get(object)!();
      object.x = object.y = 0;
      object.alpha = object.scaleX = object.scaleY = 1;
      AnchorUtil.setAnchor(object, 0);
    }
    pool.push(object);
    ObjectPool.pools.set(cls, pool);
    return true;
  }

  static clear(cls?: Class): void {
    if (cls) ObjectPool.pools.delete(cls);
    else ObjectPool.pools.clear();
  }
}
