/*
 * Wraps a source's picture in a Pixi texture and keeps track of the views that show it. `from`
 * makes the wrapper on first demand and keeps it in `source.painted`, so later calls share it.
 * Each `showIn` needs its `leave`, since an empty set of views is what takes a video out of
 * `liveVideos`.
 */
import { ImageSource as PixiImageSource, Texture } from 'pixi.js';
import type { ImageSource, Picture } from '../display/Texture.ts';
import type { PictureView } from './PictureView.ts';
import { NO_QUADS, type Quads } from './quads.ts';

/** Videos that are shown: their picture changes by itself. */
export const liveVideos = new Set<UploadedPicture>();

/** A picture on the graphics card, and the views that show it: they are emptied when it goes. */
export class UploadedPicture {
  private readonly views = new Set<PictureView>();

  constructor(readonly texture: Texture) {}

  static from(source: ImageSource): UploadedPicture | null {
    if (source.released) return null;
    if (!source.painted) {
      if (!source.picture) return null;
      source.painted = UploadedPicture.of(source.picture, source.resolution);
    }
    return source.painted as UploadedPicture;
  }

  static of(picture: Picture, resolution: number): UploadedPicture {
    return new UploadedPicture(new Texture({ source: new PixiImageSource({ resource: picture, resolution }) }));
  }

  showIn(view: PictureView, quads: Quads): void {
    this.views.add(view);
    if (isVideo(this.texture.source.resource)) liveVideos.add(this);
    view.show(this.texture, quads);
  }

  /**
   * Only forgets the view and doesn't empty it. A video in two views stays live until the second
   * has left.
   */
  leave(view: PictureView): void {
    this.views.delete(view);
    if (this.views.size === 0) liveVideos.delete(this);
  }

  destroy(): void {
    // The views let go first, so that none is left showing a destroyed texture; `true` destroys
    // its source as well.
    this.leaveAll();
    this.texture.destroy(true);
  }

  protected leaveAll(): void {
    for (const view of this.views) view.show(null, NO_QUADS);
    this.views.clear();
    liveVideos.delete(this);
  }
}

function isVideo(resource: unknown): boolean {
  return typeof HTMLVideoElement !== 'undefined' && resource instanceof HTMLVideoElement;
}
