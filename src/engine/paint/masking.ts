import { AlphaMask, type Container, type Effect, StencilMask } from 'pixi.js';
import type { DisplayObject } from '../display/DisplayObject.ts';
import { Group } from '../display/Group.ts';
import type { Rect } from '../display/Matrix.ts';
import { Box, Shape } from '../display/Shape.ts';
import { ClipEffect, DetourEffect } from './clip.ts';

type Kind = 'rect' | 'shape' | 'picture';

/**
 * Lets an object show only where its mask covers it. Rectangles, the most frequent by far, are clips; other shapes go
 * through the stencil; pictures, with their soft edges, need a detour through a texture.
 */
export class Masking {
  private readonly kind: Kind;
  private readonly effect: Effect;

  constructor(
    private readonly masked: Container,
    readonly mask: DisplayObject,
    private readonly maskView: Container,
  ) {
    this.kind = kindOf(mask);
    if (this.kind === 'rect') {
      this.effect = new ClipEffect(maskView);
      this.follow();
    } else if (this.kind === 'shape') this.effect = new StencilMask({ mask: maskView });
    else {
      masked.setMask({ channel: 'alpha' });
      this.effect = new DetourEffect(new AlphaMask({ mask: maskView }));
    }
    masked.addEffect(this.effect);
  }

  /** False when the mask has become another thing, for which this is the wrong way. */
  suits(mask: DisplayObject, maskView: Container): boolean {
    return this.mask === mask && this.maskView === maskView && this.kind === kindOf(mask);
  }

  follow(): void {
    if (this.effect instanceof ClipEffect) this.effect.setRect(rectOf(this.mask)!);
  }

  destroy(): void {
    if (!this.masked.destroyed) this.masked.removeEffect(this.effect);
    this.effect.destroy();
    // The renderer shows it again, though it may still be a mask: of an object that has just left the stage.
    if (!this.maskView.destroyed) this.maskView.includeInBuild = this.mask.masks === null;
  }
}

function kindOf(mask: DisplayObject): Kind {
  if (rectOf(mask)) return 'rect';
  return drawsPictures(mask) ? 'picture' : 'shape';
}

function rectOf(mask: DisplayObject): Rect | null {
  if (mask instanceof Box && mask.radius === 0) return { x: 0, y: 0, width: mask.width, height: mask.height };
  if (!(mask instanceof Shape)) return null;
  const [part, another] = mask.parts;
  return part?.kind === 'rect' && part.radius === 0 && !another ? part : null;
}

function drawsPictures(mask: DisplayObject): boolean {
  if (mask instanceof Group) return mask.children.some(drawsPictures);
  return !(mask instanceof Shape || mask instanceof Box);
}
