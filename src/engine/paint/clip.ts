import {
  type Container,
  type Effect,
  ExtensionType,
  extensions,
  Graphics,
  type Instruction,
  type InstructionSet,
  Matrix,
  type RenderOptions,
  StencilMask,
  type WebGLRenderer,
} from 'pixi.js';
import type { Rect } from '../display/Matrix.ts';

/**
 * Rectangular clips. Upright ones cost nothing but a new batch: the graphics card leaves out what lies beyond. Turned
 * ones, as in a window that tilts while it opens, are drawn into the stencil.
 */
export class ClipEffect implements Effect {
  readonly pipe = 'clip';
  readonly priority = 0;
  rect: Rect = { x: 0, y: 0, width: 0, height: 0 };
  private stencil: { mask: StencilMask; drawn: Graphics } | null = null;

  /** The rectangle lies in the space of `owner`: the clipped object itself, or its mask. */
  constructor(readonly owner: Container) {}

  setRect({ x, y, width, height }: Rect): void {
    this.rect = { x, y, width, height };
    this.stencil?.drawn.clear().rect(x, y, width, height).fill(0);
  }

  /** The same clip as a shape of the tree, when it is turned; it must have been made before the drawing begins. */
  get asStencil(): StencilMask | null {
    return this.stencil && !isUpright(this.owner.groupTransform) ? this.stencil.mask : null;
  }

  makeStencil(): void {
    if (this.stencil) return;
    const drawn = this.owner.addChild(new Graphics());
    this.stencil = { drawn, mask: new StencilMask({ mask: drawn }) };
    this.setRect(this.rect);
  }

  destroy(): void {
    this.stencil?.drawn.destroy();
    this.stencil = null;
  }
}

/** Wraps an effect that draws into a texture of its own, where the clips around it don't hold. */
export class DetourEffect implements Effect {
  readonly pipe = 'detour';
  readonly priority: number;
  constructor(readonly inner: Effect) {
    this.priority = inner.priority;
  }
  destroy(): void {
    this.inner.destroy();
  }
}

export function clipPipe(renderer: WebGLRenderer): ClipPipe {
  return (renderer.renderPipes as unknown as { clip: ClipPipe }).clip;
}

interface ClipInstruction extends Instruction {
  action: 'push' | 'pop' | 'pause' | 'resume';
  clip?: ClipEffect;
}

/** A clip in pixels of the target that it was pushed for. */
interface Box {
  target: unknown;
  left: number;
  bottom: number;
  right: number;
  top: number;
}

class ClipPipe {
  static extension = { type: [ExtensionType.WebGLPipes], name: 'clip' } as const;

  /** Clips that were found to be turned, when the order of drawing had been made. */
  private readonly turned = new Set<ClipEffect>();

  private readonly boxes: Box[] = [];
  private readonly matrix = new Matrix();

  constructor(private readonly renderer: WebGLRenderer) {
    renderer.renderTarget.onRenderTargetChange.add(this);
  }

  /** Draws, and once more where a clip was no longer what it was taken for. */
  render(options: RenderOptions): void {
    // A frame that broke off may have left some.
    this.boxes.length = 0;
    // The renderer fills in what is missing: it gets a copy.
    this.renderer.render({ ...options });
    if (this.turned.size === 0) return;
    for (const clip of this.turned) clip.makeStencil();
    this.turned.clear();
    options.container.renderGroup.structureDidChange = true;
    this.renderer.render({ ...options });
  }

  push(clip: ClipEffect, container: Container, instructions: InstructionSet): void {
    const { asStencil } = clip;
    if (asStencil) this.renderer.renderPipes.stencilMask.push(asStencil, container, instructions);
    else this.note(instructions, { renderPipeId: 'clip', canBundle: false, action: 'push', clip });
  }

  pop(clip: ClipEffect, container: Container, instructions: InstructionSet): void {
    const { asStencil } = clip;
    if (asStencil) this.renderer.renderPipes.stencilMask.pop(asStencil, container, instructions);
    else this.note(instructions, { renderPipeId: 'clip', canBundle: false, action: 'pop' });
  }

  note(instructions: InstructionSet, instruction: ClipInstruction): void {
    this.renderer.renderPipes.batch.break(instructions);
    instructions.add(instruction);
  }

  execute({ action, clip }: ClipInstruction): void {
    if (action === 'push') {
      if (!isUpright(clip!.owner.groupTransform)) this.turned.add(clip!);
      this.boxes.push(this.measure(clip!));
    }
    if (action === 'pop') this.boxes.pop();
    if (action === 'pause') this.renderer.gl.disable(this.renderer.gl.SCISSOR_TEST);
    else this.apply();
  }

  /** Called by the renderer, which knows nothing of clips. */
  onRenderTargetChange(): void {
    this.apply();
  }

  destroy(): void {}

  private apply(): void {
    const { gl } = this.renderer;
    const box = this.boxes[this.boxes.length - 1];
    if (!box || box.target !== this.renderer.renderTarget.renderTarget) return gl.disable(gl.SCISSOR_TEST);
    gl.enable(gl.SCISSOR_TEST);
    gl.scissor(box.left, box.bottom, Math.max(0, box.right - box.left), Math.max(0, box.top - box.bottom));
  }

  /** From the owner's space through the same matrices as every corner that is drawn. */
  private measure(clip: ClipEffect): Box {
    const { rect, owner } = clip;
    const { renderTarget, globalUniforms } = this.renderer;
    const { uWorldTransformMatrix, uProjectionMatrix } = globalUniforms.uniformGroup.uniforms as Record<string, Matrix>;
    const m = this.matrix.copyFrom(owner.groupTransform).prepend(uWorldTransformMatrix!).prepend(uProjectionMatrix!);
    const target = renderTarget.renderTarget;
    const { viewport } = renderTarget;
    const y0 = target.isRoot ? target.pixelHeight - viewport.height - viewport.y : viewport.y;
    const pixelX = (x: number, y: number) =>
      Math.round(viewport.x + ((m.a * x + m.c * y + m.tx + 1) / 2) * viewport.width);
    const pixelY = (x: number, y: number) => Math.round(y0 + ((m.b * x + m.d * y + m.ty + 1) / 2) * viewport.height);
    const right = rect.x + rect.width;
    const bottom = rect.y + rect.height;
    const xs = [pixelX(rect.x, rect.y), pixelX(right, bottom)];
    const ys = [pixelY(rect.x, rect.y), pixelY(right, bottom)];
    const box: Box = {
      target,
      left: Math.min(...xs),
      right: Math.max(...xs),
      bottom: Math.min(...ys),
      top: Math.max(...ys),
    };
    const outer = this.boxes[this.boxes.length - 1];
    if (outer?.target === target) {
      box.left = Math.max(box.left, outer.left);
      box.right = Math.min(box.right, outer.right);
      box.bottom = Math.max(box.bottom, outer.bottom);
      box.top = Math.min(box.top, outer.top);
    }
    return box;
  }
}

class DetourPipe {
  static extension = { type: [ExtensionType.WebGLPipes], name: 'detour' } as const;

  constructor(private readonly renderer: WebGLRenderer) {}

  push({ inner }: DetourEffect, container: Container, instructions: InstructionSet): void {
    // The new texture is wiped before anybody hears of it: no clip may keep a part of it from that.
    this.pipes.clip.note(instructions, { renderPipeId: 'clip', canBundle: false, action: 'pause' });
    this.pipes[inner.pipe]!.push(inner, container, instructions);
    this.pipes.clip.note(instructions, { renderPipeId: 'clip', canBundle: false, action: 'resume' });
  }

  pop({ inner }: DetourEffect, container: Container, instructions: InstructionSet): void {
    this.pipes[inner.pipe]!.pop(inner, container, instructions);
  }

  destroy(): void {}

  private get pipes(): { clip: ClipPipe } & Record<string, EffectPipe> {
    return this.renderer.renderPipes as never;
  }
}

interface EffectPipe {
  push(effect: Effect, container: Container, instructions: InstructionSet): void;
  pop(effect: Effect, container: Container, instructions: InstructionSet): void;
}

function isUpright(m: Matrix): boolean {
  const none = 1e-6;
  return (Math.abs(m.b) < none && Math.abs(m.c) < none) || (Math.abs(m.a) < none && Math.abs(m.d) < none);
}

extensions.add(ClipPipe, DetourPipe);
