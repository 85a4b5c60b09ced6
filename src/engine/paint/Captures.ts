import { Container, Matrix, Texture, TextureSource, type WebGLRenderer } from 'pixi.js';
import type { Rect } from '../display/Matrix.ts';
import { ImageSource } from '../display/Texture.ts';
import { clipPipe } from './clip.ts';
import { UploadedPicture } from './UploadedPicture.ts';

/** Released targets kept for the next capture of their size: windows open again and again over snapshots. */
const SPARES = 3;

/**
 * Pictures drawn by the graphics card itself. Should it lose its memory, nobody could draw them again: so each is
 * copied back in the background.
 */
export class Captures {
  private readonly alive = new Set<CapturedPicture>();
  private readonly spares: CapturedPicture[] = [];
  private readonly root = new Container();

  constructor(private readonly renderer: WebGLRenderer) {}

  /** Draws a view, which must have no parent, into a new picture or into that of `old`. */
  draw(view: Container, area: Rect, resolution: number, old?: ImageSource): ImageSource {
    const width = Math.max(1, Math.round(area.width * resolution));
    const height = Math.max(1, Math.round(area.height * resolution));
    const usable = old?.painted instanceof CapturedPicture && old.painted.fits(width, height, resolution);
    const source = usable ? old! : new ImageSource(area.width, area.height, null, resolution);
    const picture = (source.painted as CapturedPicture | null) ?? this.take(width, height, resolution);
    source.painted = picture;
    this.alive.add(picture);

    this.root.addChild(view);
    clipPipe(this.renderer).render({
      container: this.root,
      target: picture.texture,
      transform: new Matrix().translate(-area.x, -area.y),
      clear: true,
      clearColor: [0, 0, 0, 0],
    });
    this.root.removeChild(view);
    this.forget(picture);
    // Old phones can only be waited for.
    if (this.renderer.context.webGLVersion === 2) picture.pending = startReading(this.renderer, picture);
    else picture.copy = new Uint8Array(this.renderer.texture.getPixels(picture.texture).pixels);
    return source;
  }

  /** Takes in the copies that have arrived. Called once a frame. */
  collect(): void {
    for (const picture of this.alive) {
      if (!picture.pending) continue;
      const copy = finishReading(this.gl, picture.pending);
      if (!copy) continue;
      picture.copy = copy;
      picture.pending = null;
    }
  }

  /** The graphics card has forgotten everything. */
  restore(): void {
    this.spares.length = 0;
    const { gl } = this;
    for (const picture of this.alive) {
      picture.pending = null;
      if (!picture.copy) continue;
      const { source } = picture.texture;
      this.renderer.texture.bind(source, 0);
      const { pixelWidth, pixelHeight } = source;
      gl.texSubImage2D(gl.TEXTURE_2D, 0, 0, 0, pixelWidth, pixelHeight, gl.RGBA, gl.UNSIGNED_BYTE, picture.copy);
    }
  }

  read(source: ImageSource): Uint8ClampedArray<ArrayBuffer> {
    const { pixels } = this.renderer.texture.getPixels((source.painted as CapturedPicture).texture);
    // Canvases and files want plain colours, the card multiplies them with their opacity.
    for (let i = 0; i < pixels.length; i += 4) {
      const alpha = pixels[i + 3]!;
      if (alpha === 0 || alpha === 255) continue;
      for (let j = i; j < i + 3; j++) pixels[j] = (pixels[j]! * 255) / alpha;
    }
    return pixels as Uint8ClampedArray<ArrayBuffer>;
  }

  /** A target comes back: it is kept for a while, or goes. */
  private release(picture: CapturedPicture): void {
    this.alive.delete(picture);
    this.forget(picture);
    this.spares.push(picture);
    if (this.spares.length > SPARES) this.spares.shift()!.texture.destroy(true);
  }

  /** Also a copy that is still on its way: left to the browser, it would keep as much memory as the screen for a while. */
  private forget(picture: CapturedPicture): void {
    if (picture.pending) endReading(this.gl, picture.pending);
    picture.copy = picture.pending = null;
  }

  private take(width: number, height: number, resolution: number): CapturedPicture {
    const i = this.spares.findIndex(s => s.fits(width, height, resolution));
    if (i >= 0) return this.spares.splice(i, 1)[0]!;
    const source = new TextureSource({
      width: width / resolution,
      height: height / resolution,
      resolution,
      antialias: true,
      alphaMode: 'premultiplied-alpha',
      autoGarbageCollect: false,
    });
    return new CapturedPicture(new Texture({ source }), picture => this.release(picture));
  }

  private get gl(): WebGL2RenderingContext {
    return this.renderer.gl;
  }
}

class CapturedPicture extends UploadedPicture {
  copy: Uint8Array | null = null;
  pending: Reading | null = null;

  constructor(
    texture: Texture,
    private readonly release: (picture: CapturedPicture) => void,
  ) {
    super(texture);
  }

  fits(width: number, height: number, resolution: number): boolean {
    const { source } = this.texture;
    return source.pixelWidth === width && source.pixelHeight === height && source.resolution === resolution;
  }

  override destroy(): void {
    this.leaveAll();
    this.release(this);
  }
}

interface Reading {
  buffer: WebGLBuffer;
  size: number;
  ready: WebGLSync;
}

/** Asks the card for a copy without waiting for it. */
function startReading(renderer: WebGLRenderer, { texture }: CapturedPicture): Reading {
  const { gl, renderTarget } = renderer;
  const { pixelWidth, pixelHeight } = texture.source;
  const target = renderTarget.getGpuRenderTarget(renderTarget.getRenderTarget(texture)) as {
    resolveTargetFramebuffer: WebGLFramebuffer;
  };
  const adaptor = renderTarget.adaptor as unknown as { bindFramebuffer(buffer: WebGLFramebuffer): void };
  adaptor.bindFramebuffer(target.resolveTargetFramebuffer);
  const buffer = gl.createBuffer()!;
  const size = pixelWidth * pixelHeight * 4;
  gl.bindBuffer(gl.PIXEL_PACK_BUFFER, buffer);
  gl.bufferData(gl.PIXEL_PACK_BUFFER, size, gl.STREAM_READ);
  gl.readPixels(0, 0, pixelWidth, pixelHeight, gl.RGBA, gl.UNSIGNED_BYTE, 0);
  gl.bindBuffer(gl.PIXEL_PACK_BUFFER, null);
  const ready = gl.fenceSync(gl.SYNC_GPU_COMMANDS_COMPLETE, 0)!;
  gl.flush();
  return { buffer, size, ready };
}

function finishReading(gl: WebGL2RenderingContext, reading: Reading): Uint8Array | null {
  const { buffer, size, ready } = reading;
  if (gl.clientWaitSync(ready, 0, 0) === gl.TIMEOUT_EXPIRED) return null;
  const copy = new Uint8Array(size);
  gl.bindBuffer(gl.PIXEL_PACK_BUFFER, buffer);
  gl.getBufferSubData(gl.PIXEL_PACK_BUFFER, 0, copy);
  gl.bindBuffer(gl.PIXEL_PACK_BUFFER, null);
  endReading(gl, reading);
  return copy;
}

function endReading(gl: WebGL2RenderingContext, { buffer, ready }: Reading): void {
  gl.deleteBuffer(buffer);
  gl.deleteSync(ready);
}
