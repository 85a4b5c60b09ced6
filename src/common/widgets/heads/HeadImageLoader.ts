import type { CallFunc } from '#core/CallFunc';
import { SingtonClass } from '#core/SingtonClass';
import { clock, type ImageSource, Texture } from '#engine';
import { whenThere } from '#engine/assets/files';
import { decodePicture } from '#engine/assets/picture';
import { resources } from '#engine/assets/ResourceLoader';

declare module '#core/App' {
  interface Services {
    HeadImageLoader: HeadImageLoader;
  }
}

/** A picture is good for an hour: the player may have drawn a new one meanwhile. */
const FRESH = 3_600_000;
const DEFAULT_HEAD = 'roleIcon_0_png';

/** Loads the head pictures of all players, each once for everybody who asks. */
export class HeadImageLoader extends SingtonClass {
  private readonly hasLoadedList = new Map<string, { tick: number; bmp: Texture }>();
  /** Who waits for the pictures that are on their way. */
  private readonly cbList = new Map<string, CallFunc[]>();

  /** Calls back with the picture, or never when there is none. `free` the callback to withdraw. */
  startLoad(actorId: number, headVersion: number, callback: CallFunc): void {
    const key = keyOf(actorId, headVersion);
    const known = this.hasLoadedList.get(key);
    if (known && clock.now - known.tick < FRESH) return callback.exep([known.bmp]);
    const waiting = this.cbList.get(key);
    if (waiting) return void waiting.push(callback);
    this.cbList.set(key, [callback]);
    const own = headVersion ? `${AppVars.headTextureSevPath}${key}.png` : null;
    const url = own ?? resources.getItem(DEFAULT_HEAD)?.url ?? DEFAULT_HEAD;
    console.log(`加载头像:${url}`);
    // Whoever asks again after a failure starts a new download.
    const fail = () => {
      this.cbList.delete(key);
      console.log(`头像加载失败:${key}`);
    };
    const decode = (bytes: Parameters<typeof decodePicture>[0]) =>
      whenThere(() => decodePicture(bytes), picture => this.loaded(key, picture), fail); // biome-ignore format: one step
    whenThere(() => (own ? resources.readFile(own) : resources.readBytes(url)), decode, fail);
  }

  /** Forgets who waits for a picture. */
  removeCache(actorId: number, headVersion: number): void {
    const key = keyOf(actorId, headVersion);
    for (const callback of this.cbList.get(key) ?? []) callback.free();
  }

  private loaded(key: string, picture: ImageSource): void {
    const bmp = new Texture(picture);
    this.hasLoadedList.set(key, { tick: clock.now, bmp });
    const waiting = this.cbList.get(key) ?? [];
    this.cbList.delete(key);
    for (const callback of waiting) callback.exep([bmp]);
    console.log(`头像加载完毕:${key}`);
  }
}

function keyOf(actorId: number, headVersion: number): string {
  return `${actorId}_${headVersion}`;
}
