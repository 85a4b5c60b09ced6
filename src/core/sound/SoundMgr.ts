import { clock } from '#engine';
import { resources } from '#engine/assets/ResourceLoader';
import { App } from '../App.ts';
import { CallFunc } from '../CallFunc.ts';
import { needClass } from '../findClass.ts';
import { Log } from '../Log.ts';
import { SingtonClass } from '../SingtonClass.ts';
import { TimerMgr } from '../time/TimerMgr.ts';
import { SoundBg } from './SoundBg.ts';
import { SoundEffects } from './SoundEffects.ts';

declare module '#core/App' {
  interface Services {
    SoundMgr: SoundMgr;
  }
}

/** Kinds of the table `MusicConf`, and the sounds in it that the kernel itself plays. */
const MUSIC = 1;
const EFFECT = 2;
const DEFAULT_MUSIC = 1;
const CLICK = 6;
const AWARD = 10;

const SWEEP_TIME = 60_000;

/** Music, which fades from one track to the next, and the sounds of the interface. */
export class SoundMgr extends SingtonClass {
  /** How long nobody may have asked for a sound before the sweep releases it. */
  readonly CLEAR_TIME = 180_000;

  /** The player has tapped. Before that browsers play nothing, so nothing is tried. */
  bGetFocus = false;
  bgOn = true;
  effectOn = true;
  bgVolume = 0.8;
  effectVolume = 0.5;
  /** The last track that was asked for, also while music is off. */
  currBg = '';

  readonly soundBg1 = new SoundBg(this, 'soundBg1', this.bgVolume);
  readonly soundBg2 = new SoundBg(this, 'soundBg2', this.bgVolume);
  currSoundBg = this.soundBg1;
  readonly effect = new SoundEffects(this, this.effectVolume);

  /** The sounds that the players loaded, with the times when they were last asked for. */
  private readonly _cache = new Map<string, number>();

  // ---- music

  /** Starts a track with a fade, `loops` times or, with 0, without end. The one before fades out. */
  playBg(name: string, loops = 0): void {
    this.currBg = name;
    if (!this.bgOn) return;
    const before = this.currSoundBg;
    if (before.currBgName === name) {
      Log.trace(`注意，有可能后续会导致被延时关闭:${name}`);
    } else {
      this.currSoundBg = this.getNextSoundBg(before);
      if (before.volume !== 0) before.fadeChannel(-1, new CallFunc(before.stop, before));
      else before.stop();
    }
    this.currSoundBg.play(name, loops, 1);
  }

  stopBg(): void {
    this.soundBg1.stop();
    this.soundBg2.stop();
  }

  /** After a pause or a video the track begins anew. */
  resumePlay(): void {
    if (!this.bgOn) return;
    this.currSoundBg.stop();
    if (this.currBg) this.currSoundBg.play(this.currBg, 0);
  }

  /** For windows with music of their own, when they close. */
  resetDefaultBg(): void {
    if (this.bgOn) this.prePlayBGM();
  }

  prePlayBGM(): void {
    this.playBg(urlOf(DEFAULT_MUSIC, MUSIC));
  }

  playSoundByConfig(id: number): void {
    const row = (App._C.find('music' as never) as Record<number, MusicRow> | undefined)?.[id];
    if (row?.playMode === 1) this.playSoundBgByName(row.musicId);
    else if (row?.playMode === 2) this.playBg(`${row.musicId}_mp3`, 1);
    else if (row?.playMode === 3) this.stopBg();
  }

  playSoundBgByName(stem: string): void {
    this.playBg(`${stem}_mp3`);
  }

  /** Ends a change of tracks at once, for a re-login, after which the scheduler has forgotten the fades. */
  finishFades(): void {
    this.getNextSoundBg(this.currSoundBg).stop();
    this.currSoundBg.stopFadeChannel(false);
    this.currSoundBg.resetVolume();
  }

  getNextSoundBg(player: SoundBg): SoundBg {
    return player === this.soundBg1 ? this.soundBg2 : this.soundBg1;
  }

  // ---- effects

  playUIEffect(name: string): void {
    if (this.effectOn) this.effect.play(name.includes('_mp3') ? name : `${name}_mp3`);
  }

  /** It will be there when it is played for the first time. */
  prepareUIEffect(name: string): void {
    if (this.effectOn) this.effect.getSoundOrStartLoad(name.includes('_mp3') ? name : `${name}_mp3`);
  }

  playUIClick(): void {
    this.playUIEffect(urlOf(CLICK, EFFECT));
  }

  playUIGetAward(): void {
    this.playUIEffect(urlOf(AWARD, EFFECT));
  }

  // ---- the player's settings

  setBgOn(on: boolean): void {
    this.bgOn = on;
    if (!on) return this.stopBg();
    if (this.currSoundBg.playing || !this.currBg) return;
    if (this.currSoundBg.volume === 0) this.currSoundBg.setVolume(this.bgVolume);
    this.playBg(this.currBg);
  }

  setEffectOn(on: boolean): void {
    this.effectOn = on;
  }

  get BgOn(): boolean {
    return this.bgOn;
  }
  get EffectOn(): boolean {
    return this.effectOn;
  }

  setBgVolume(volume: number): void {
    this.bgVolume = Math.min(Math.max(volume, 0), 1);
    this.currSoundBg.setVolume(this.bgVolume);
  }

  setEffectVolume(volume: number): void {
    this.effectVolume = Math.min(Math.max(volume, 0), 1);
    this.effect.setVolume(this.effectVolume);
  }

  getBgVolume(): number {
    return this.bgVolume;
  }
  getEffectVolume(): number {
    return this.effectVolume;
  }

  // ---- sounds that nobody asks for any more

  startDealSound(): void {
    this._cache.clear();
    if (!TimerMgr.getInstance().isExists(this.dealSoundTimer, this)) {
      TimerMgr.getInstance().doTimer(SWEEP_TIME, 0, this.dealSoundTimer, this);
    }
  }

  setCache(name: string, time: number): void {
    this._cache.set(name, time);
  }

  updateCache(name: string): void {
    if (this._cache.has(name)) this._cache.set(name, clock.now);
  }

  checkCanClear(name: string): boolean {
    return this.soundBg1.checkCanClear(name) && this.soundBg2.checkCanClear(name);
  }

  private dealSoundTimer(): void {
    for (const [name, time] of this._cache) {
      if (clock.now - time < this.CLEAR_TIME || !this.checkCanClear(name)) continue;
      this._cache.delete(name);
      resources.release(name);
    }
  }
}

interface MusicRow {
  musicId: string;
  /** 1 without end, 2 once, 3 silence. */
  playMode: number;
}

function urlOf(id: number, kind: number): string {
  return needClass('MusicConfHelp').getMusicUrl(id, kind);
}
