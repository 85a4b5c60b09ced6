import { App } from '../App.ts';
import { findClass } from '../findClass.ts';
import { SoundMgr } from '../sound/SoundMgr.ts';

/** Rows of the sound table that windows play. */
export const OPEN_SOUND = 7;
export const CLOSE_SOUND = 8;
const EFFECT = 2;

/** The first windows open before the sound table is there, and stay silent. */
export function playViewSound(id: number): void {
  const MusicConfHelp = findClass('MusicConfHelp');
  if (!App._C?.bInited() || !MusicConfHelp) return;
  const sounds = SoundMgr.getInstance();
  sounds.playUIEffect(MusicConfHelp.getMusicUrl(id, EFFECT));
  if (id === OPEN_SOUND) sounds.prepareUIEffect(MusicConfHelp.getMusicUrl(CLOSE_SOUND, EFFECT));
}
