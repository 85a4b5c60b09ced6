import { clock } from '#engine';
import type { Sound } from '#engine/audio/Sound';
import { BaseSound } from './BaseSound.ts';
import type { SoundMgr } from './SoundMgr.ts';

/** The same effect starts at most once in this time. */
const GUARD = 40;

/** Plays short sounds, which overlap freely. */
export class SoundEffects extends BaseSound {
  private _currEff = '';
  private readonly lastStarts = new Map<string, number>();

  constructor(
    owner: SoundMgr,
    private _volume: number,
  ) {
    super(owner);
  }

  /** An effect that has to load plays when it arrives, unless another was asked for meanwhile. */
  play(name: string): void {
    if (!this.owner.bGetFocus) return;
    this._currEff = name;
    const sound = this.getSoundOrStartLoad(name);
    if (sound) this.begin(name, sound);
  }

  loadedPlay(name: string): void {
    if (this._currEff === name) this.play(name);
  }

  setVolume(volume: number): void {
    this._volume = volume;
  }

  private begin(name: string, sound: Sound): void {
    const last = this.lastStarts.get(name);
    if (last !== undefined && clock.now - last < GUARD) return;
    this.lastStarts.set(name, clock.now);
    sound.play(1, this._volume);
  }
}
