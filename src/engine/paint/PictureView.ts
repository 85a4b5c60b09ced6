import {
  type Batch,
  type Batcher,
  type BLEND_MODES,
  type DefaultBatchableMeshElement,
  ExtensionType,
  extensions,
  type InstructionSet,
  type Renderer,
  Texture,
  ViewContainer,
} from 'pixi.js';
import type { ColorMatrix } from '../display/DisplayObject.ts';
import { cornerOrder, NO_QUADS, type Quads } from './quads.ts';
import './tone.ts';

/**
 * Rectangles cut from one picture: whatever sprites and labels show. Neighbours are drawn in one call, with as many
 * different pictures as the graphics card takes at once.
 */
export class PictureView extends ViewContainer {
  override readonly renderPipeId = 'picture';
  readonly batched = true;
  readonly element = new PictureElement(this);

  constructor() {
    super({});
    // Clips hang the rectangle here that they show through.
    this.allowChildren = true;
  }

  show(texture: Texture | null, quads: Quads): void {
    this.element.wanted = texture ?? Texture.EMPTY;
    this.element.quads = texture ? quads : NO_QUADS;
    this.onViewUpdate();
  }

  /** The colours that it is drawn in; null leaves them alone. */
  set tone(tone: ColorMatrix | null) {
    if (this.element.tone === tone) return;
    // Another way of drawing: the order of all must be put together again.
    if (!this.element.tone !== !tone) this._markStructureAsChanged();
    this.element.tone = tone;
    this.onViewUpdate();
  }

  protected override updateBounds(): void {
    const { positions } = this.element.quads;
    this._bounds.clear();
    for (let i = 0; i < positions.length; i += 8) {
      this._bounds.addFrame(positions[i]!, positions[i + 1]!, positions[i + 4]!, positions[i + 5]!);
    }
  }
}

/** What the batcher sees of it. */
class PictureElement implements DefaultBatchableMeshElement {
  readonly packAsQuad = false;
  readonly topology = 'triangle-list';
  readonly indexOffset = 0;
  readonly attributeOffset = 0;
  texture = Texture.EMPTY;
  wanted = Texture.EMPTY;
  quads = NO_QUADS;
  /** The number of rectangles for which the batch has room. */
  placed = 0;
  tone: ColorMatrix | null = null;
  /** Texts stand on whole pixels, else they are blurred; turned ones cannot. */
  crisp = false;
  _textureId = 0;
  _attributeStart = 0;
  _indexStart = 0;
  _batcher!: Batcher;
  _batch!: Batch;

  constructor(private readonly view: ViewContainer) {}

  get batcherName(): string {
    return this.tone ? 'tone' : 'default';
  }
  get blendMode(): BLEND_MODES {
    return this.view.groupBlendMode;
  }
  get color(): number {
    return this.view.groupColorAlpha;
  }
  get transform() {
    return this.view.groupTransform;
  }
  get roundPixels(): 0 | 1 {
    const m = this.transform;
    return this.crisp && Math.abs(m.b) < 1e-6 && Math.abs(m.c) < 1e-6 ? 1 : 0;
  }
  get positions(): Float32Array {
    return this.quads.positions;
  }
  get uvs(): Float32Array {
    return this.quads.uvs;
  }
  get indices(): Uint32Array {
    return cornerOrder(this.quads.count);
  }
  get attributeSize(): number {
    return this.quads.count * 4;
  }
  get indexSize(): number {
    return this.quads.count * 6;
  }
}

class PicturePipe {
  static extension = { type: [ExtensionType.WebGLPipes], name: 'picture' } as const;

  constructor(private readonly renderer: Renderer) {}

  /** Whether the order of drawing must be built anew: other vertices, or a picture that the batch hasn't got. */
  validateRenderable({ element }: PictureView): boolean {
    if (element.placed !== element.quads.count) return true;
    if (element.placed === 0) return false;
    return !element._batcher.checkAndUpdateTexture(element, element.wanted);
  }

  addRenderable({ element }: PictureView, instructions: InstructionSet): void {
    element.placed = element.quads.count;
    if (element.placed === 0) return;
    element.texture = element.wanted;
    this.renderer.renderPipes.batch.addToBatch(element, instructions);
  }

  updateRenderable({ element }: PictureView): void {
    if (element.placed > 0) element._batcher.updateElement(element);
  }

  destroy(): void {}
}

extensions.add(PicturePipe);
