import {
  Container,
  extensions,
  FilterPipe,
  FilterSystem,
  GraphicsContextSystem,
  GraphicsPipe,
  Matrix,
  WebGLRenderer,
} from 'pixi.js';
import { longest } from '../assets/picture.ts';
import { Dirty, type DisplayObject } from '../display/DisplayObject.ts';
import { Group } from '../display/Group.ts';
import type { Rect } from '../display/Matrix.ts';
import type { Stage } from '../display/Stage.ts';
import type { ImageSource } from '../display/Texture.ts';
import type { Painter } from '../main.ts';
import { Captures } from './Captures.ts';
import { clipPipe } from './clip.ts';
import { Follower, paintedOf } from './Follower.ts';
import type { PaintedLabel, Studio } from './Painted.ts';
import { TextPictures } from './textPictures.ts';
import { liveVideos } from './UploadedPicture.ts';

extensions.add(FilterSystem, FilterPipe, GraphicsContextSystem, GraphicsPipe);

/** Draws a stage on a canvas, and rests while nothing changes. */
export class StagePainter implements Painter, Studio {
  readonly texts: TextPictures;
  readonly labels = new Set<PaintedLabel>();
  private readonly follower = new Follower(this);
  private readonly captures: Captures;
  private readonly root = new Container();
  /** The picture on the screen is no longer what the views would give. */
  private stale = true;

  private constructor(readonly renderer: WebGLRenderer) {
    this.texts = new TextPictures(renderer);
    this.captures = new Captures(renderer);
    renderer.runners.contextChange.add(this);
  }

  static async create(canvas: HTMLCanvasElement): Promise<StagePainter> {
    const renderer = new WebGLRenderer();
    await renderer.init({
      canvas,
      antialias: true,
      // What we use is imported above; the rest stays out of the page's script.
      skipExtensionImports: true,
    });
    longest.side = renderer.gl.getParameter(renderer.gl.MAX_TEXTURE_SIZE);
    return new StagePainter(renderer);
  }

  get canvas(): HTMLCanvasElement {
    return this.renderer.canvas;
  }

  /** The screen's pixels for one unit of the stage. */
  get ratio(): number {
    return this.renderer.resolution;
  }

  resize(width: number, height: number, ratio: number): void {
    const sharpness = this.ratio;
    this.renderer.resize(width, height, ratio);
    this.stale = true;
    if (ratio !== sharpness) for (const label of this.labels) label.redraw();
  }

  /** The next frame is drawn though nothing has changed. */
  refresh(): void {
    this.stale = true;
  }

  paint(stage: Stage): void {
    if (this.renderer.gl.isContextLost()) return;
    this.captures.collect();
    const quiet = stage.repaint.length === 0 && stage.released.length === 0 && liveVideos.size === 0;
    if (quiet && !this.stale) return;
    this.follower.catchUp(stage);
    for (const label of this.labels) if (label.isLong) label.showNear();
    for (const video of liveVideos) video.texture.source.update();
    const { view } = paintedOf(stage)!;
    if (view.parent !== this.root) this.root.addChild(view);
    this.texts.upload();
    this.stale = false;
    clipPipe(this.renderer).render({ container: this.root });
  }

  capture(object: DisplayObject, area: Rect, resolution = this.ratio, old?: ImageSource): ImageSource {
    if (object.stage) this.follower.catchUp(object.stage);
    const painted = this.follower.follow(object, true);
    const { view } = painted;
    const { parent } = view;
    const index = parent ? parent.children.indexOf(view) : 0;
    // How the object lies and looks among others is no part of the picture, nor is a mask that stands there.
    parent?.removeChild(view);
    if (object.mask?.parent && !object.mask.isWithin(object)) {
      painted.masking?.destroy();
      painted.masking = null;
      object.changed(Dirty.LOOK);
    }
    const scrolled = object instanceof Group ? new Matrix().translate(-object.scrollX, -object.scrollY) : new Matrix();
    view.setFromMatrix(scrolled);
    view.alpha = 1;
    view.visible = true;
    this.texts.upload();
    const source = this.captures.draw(view, area, resolution, old);
    painted.place();
    painted.look();
    parent?.addChildAt(view, index);
    if (!object.stage) forgetAll(this.follower, object);
    this.stale = true;
    return source;
  }

  readPixels(source: ImageSource): Uint8ClampedArray<ArrayBuffer> {
    return this.captures.read(source);
  }

  /** Called by the renderer when the graphics card has come back, with nothing in its memory. */
  contextChange(): void {
    // The renderer itself forgets only sixteen bound textures, and would take the others of a larger card for uploaded.
    this.renderer.texture.resetState();
    this.captures.restore();
    this.texts.forget();
    for (const label of this.labels) label.redraw();
    this.refresh();
  }
}

function forgetAll(follower: Follower, object: DisplayObject): void {
  if (object instanceof Group) for (const child of object.children) forgetAll(follower, child);
  follower.forget(object);
}
