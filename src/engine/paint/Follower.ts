import { ColorMatrixFilter, FilterEffect } from 'pixi.js';
import { type ColorMatrix, Dirty, type DisplayObject } from '../display/DisplayObject.ts';
import { Group } from '../display/Group.ts';
import type { Stage } from '../display/Stage.ts';
import { ClipEffect, DetourEffect } from './clip.ts';
import { combineTones, faded, keepsAlpha } from './colorMatrix.ts';
import { Masking } from './masking.ts';
import { createPainted, type Painted, type Studio } from './Painted.ts';

/** Keeps the renderer's views like the display objects that they belong to. */
export class Follower {
  constructor(private readonly studio: Studio) {}

  /** Works off what the stage's objects have reported. */
  catchUp(stage: Stage): void {
    const { repaint, released } = stage;
    // One that has moved into something hidden must not stay where it was.
    for (const object of released) if (!object.stage || !isFilled(object.parent)) this.forget(object);
    released.length = 0;
    this.follow(stage);
    for (const object of repaint) {
      // New ones get their view from what they stand in.
      if (paintedOf(object) && (object.stage === stage || object.masks?.stage === stage)) this.follow(object);
    }
    repaint.length = 0;
  }

  /**
   * Brings an object's view up to date; a new view gets all that stands below it too. What nobody has seen yet has an empty
   * one: many parts of a window never show.
   */
  follow(object: DisplayObject, isSeen = object.visible || object.masks !== null): Painted {
    let painted = paintedOf(object);
    const isFirst = isSeen && !painted?.isFilled;
    if (painted && !isFirst && object.dirty === 0) return painted;
    const bits = isFirst || !painted ? Dirty.ALL : object.dirty;
    if (!painted) {
      painted = createPainted(object, this.studio);
      object.painted = painted;
    }
    object.dirty = 0;
    if (bits & Dirty.PLACE) painted.place();
    if (bits & Dirty.LOOK) {
      painted.look();
      this.tone(painted);
    }
    painted.isFilled ||= isSeen;
    if (!painted.isFilled) return painted;
    if (bits & Dirty.CONTENT) painted.redraw();
    if (bits & Dirty.CHILDREN && object instanceof Group) this.arrange(painted, object);
    if (object.clip || painted.clip) this.clip(painted);
    if (bits & Dirty.LOOK) this.mask(painted);
    const masked = object.masks && paintedOf(object.masks);
    if (masked) this.mask(masked);
    return painted;
  }

  /** Takes the view away, for good. */
  forget(object: DisplayObject): void {
    const painted = paintedOf(object);
    if (!painted) return;
    object.painted = null;
    painted.destroy();
    const { mask, masks } = object;
    if (mask && !mask.stage) this.forget(mask);
    const masked = masks?.stage && paintedOf(masks);
    if (masked) this.mask(masked);
  }

  private arrange({ view }: Painted, group: Group): void {
    group.children.forEach((child, i) => {
      const known = paintedOf(child);
      const painted = this.follow(child);
      if (painted.view !== view.children[i]) view.addChildAt(painted.view, i);
      if (known) this.tone(painted);
    });
  }

  /** Groups hand their colour matrices down: no child then needs a texture of its own to be greyed. */
  private tone(painted: Painted): void {
    const { object } = painted;
    const inherited = (object.parent && paintedOf(object.parent)?.tone) ?? null;
    let own: ColorMatrix | null = null;
    for (const filter of object.filters ?? []) own = combineTones(filter, own);
    if (object instanceof Group && object.fadesAsWhole && object.alpha < 1)
      own = combineTones(faded(object.alpha), own);
    // See-through silhouettes: the parts of a group must not show through each other.
    const asWhole = own !== null && object instanceof Group && !keepsAlpha(own);
    const all = combineTones(inherited, own);
    this.filter(painted, asWhole ? all : null);
    const tone = asWhole ? null : all;
    if (tone === painted.tone) return;
    painted.retone(tone);
    if (!(object instanceof Group)) return;
    for (const child of object.children) {
      const below = paintedOf(child);
      if (below) this.tone(below);
    }
  }

  private filter(painted: Painted, matrix: ColorMatrix | null): void {
    const { filter, view } = painted;
    if ((filter?.matrix ?? null) === matrix) return;
    if (filter && matrix) {
      filter.matrix = matrix;
      filter.colors.matrix = [...matrix] as typeof filter.colors.matrix;
      return;
    }
    if (filter) view.removeEffect(filter.effect);
    filter?.effect.destroy();
    painted.filter = null;
    if (!matrix) return;
    const colors = new ColorMatrixFilter();
    colors.matrix = [...matrix] as typeof colors.matrix;
    colors.resolution = 'inherit';
    const inner = new FilterEffect();
    inner.filters = [colors];
    painted.filter = { matrix, colors, effect: new DetourEffect(inner) };
    view.addEffect(painted.filter.effect);
  }

  private mask(painted: Painted): void {
    const { object, view } = painted;
    const { mask } = object;
    // First, since a mask that is drawn anew comes back here.
    const maskView = mask && this.follow(mask).view;
    const { masking } = painted;
    if (maskView && masking?.suits(mask, maskView)) return masking.follow();
    masking?.destroy();
    painted.masking = null;
    if (!maskView) return;
    // A mask that stands nowhere lies in the object's own space.
    if (!mask.parent) view.addChild(maskView);
    painted.masking = new Masking(view, mask, maskView);
  }

  private clip(painted: Painted): void {
    const { object, view } = painted;
    const { clip } = object;
    if (!clip) {
      if (painted.clip) view.removeEffect(painted.clip);
      painted.clip?.destroy();
      painted.clip = null;
      return;
    }
    if (!painted.clip) {
      painted.clip = new ClipEffect(view);
      view.addEffect(painted.clip);
    }
    // The view of a group moves when it scrolls; its frame doesn't.
    const [dx, dy] = object instanceof Group ? [object.scrollX, object.scrollY] : [0, 0];
    painted.clip.setRect({ x: clip.x + dx, y: clip.y + dy, width: clip.width, height: clip.height });
  }
}

export function paintedOf(object: DisplayObject): Painted | null {
  return object.painted as Painted | null;
}

const isFilled = (group: Group | null) => Boolean(group && paintedOf(group)?.isFilled);
