import { Ev } from '../display/events.ts';
import { Sprite } from '../display/Sprite.ts';
import { ImageSource, Texture } from '../display/Texture.ts';

/** Shows a video. `Ev.COMPLETE` tells that it can be played, `VideoPlayer.ERROR` that it can't be. */
export class VideoPlayer extends Sprite {
  static readonly ERROR = 'error';

  /** The film's own, from `Ev.COMPLETE` on. */
  videoWidth = 0;
  videoHeight = 0;

  private video: HTMLVideoElement | null = null;

  /** Where there are no videos, it fails. */
  load(url: string): void {
    this.close();
    if (typeof document === 'undefined')
      return void queueMicrotask(() => this.emit(VideoPlayer.ERROR, 'no videos here'));
    const video = document.createElement('video');
    this.video = video;
    video.crossOrigin = 'anonymous';
    // Else phones open their own player over the game.
    video.playsInline = true;
    video.preload = 'auto';
    video.addEventListener('loadedmetadata', () => this.loaded(video), { once: true });
    // Phones fetch pictures only when it plays: it can't wait for them, and nothing may be drawn before.
    video.addEventListener('loadeddata', () => this.show(video), { once: true });
    video.addEventListener('error', () => {
      if (this.video === video) this.emit(VideoPlayer.ERROR, video.error?.message);
    });
    video.src = url;
  }

  /** Plays from a time in seconds on. */
  play(from = 0, loop = false): void {
    if (!this.video) return;
    this.video.loop = loop;
    this.video.currentTime = from;
    // A page that may not make a sound yet may still show pictures.
    this.video.play().catch(() => {
      if (!this.video) return;
      this.video.muted = true;
      this.video.play().catch(() => {});
    });
  }

  close(): void {
    const { video, texture } = this;
    this.video = null;
    this.texture = null;
    texture?.source.release();
    if (!video) return;
    video.pause();
    video.removeAttribute('src');
    video.load();
  }

  private loaded(video: HTMLVideoElement): void {
    if (this.video !== video) return;
    this.videoWidth = video.videoWidth;
    this.videoHeight = video.videoHeight;
    this.emit(Ev.COMPLETE);
  }

  private show(video: HTMLVideoElement): void {
    if (this.video === video) this.texture = new Texture(new ImageSource(video.videoWidth, video.videoHeight, video));
  }
}
