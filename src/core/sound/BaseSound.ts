import { clock } from '#engine';
import { resources } from '#engine/assets/ResourceLoader';
import type { Sound } from '#engine/audio/Sound';
import type { SoundMgr } from './SoundMgr.ts';

/** Loads sounds when they are first asked for. */
export abstract class BaseSound {
  /** What this player is loading. */
  private readonly _loadingCache = new Set<string>();

  constructor(protected readonly owner: SoundMgr) {}

  /** A load that this player began has ended well. */
  abstract loadedPlay(name: string): void;

  /** The sound, or nothing while it loads: `loadedPlay` follows then. */
  getSoundOrStartLoad(name: string): Sound | null {
    const sound = resources.get<Sound>(name);
    if (sound) {
      this.owner.updateCache(name);
      return sound;
    }
    if (!this._loadingCache.has(name)) {
      this._loadingCache.add(name);
      this.startLoad(name);
    }
    return null;
  }

  protected startLoad(name: string): void {
    resources.load(name, loaded => this.onLoaded(name, loaded), this, 'sound');
  }

  private onLoaded(name: string, loaded: Sound | null): void {
    this._loadingCache.delete(name);
    if (!loaded) return;
    this.owner.setCache(name, clock.now);
    this.loadedPlay(name);
  }
}
