import type { MovieClipSetter } from '#common/widgets/MovieClipSetter';
import { App } from '#core/App';

/** Longer than any of them takes. */
const PATIENCE = 1400;
const EXPLOSION = ['blast1', 'blast', 'blast2'];

/** What follows the clip that plays. */
const following = new WeakMap<MovieClipSetter, () => void>();

/** Plays a clip of the game and goes on after it: also when it can't be had, or not in time. */
export function playClip(player: MovieClipSetter, name: string, done: () => void): void {
  stopClip(player);
  const goOn = () => {
    stopClip(player);
    done();
  };
  following.set(player, goOn);
  App.TimerMgr.doTimer(PATIENCE, 1, goOn, player);
  Object.assign(player, { effectSource: `giftEff/eff_gift_${name}`, playCount: 1 });
  player.play(goOn);
}

/** Nothing follows it any more. */
export function stopClip(player: MovieClipSetter): void {
  const goOn = following.get(player);
  if (goOn) App.TimerMgr.remove(goOn, player);
  following.delete(player);
  player.stop();
}

/** The bomb goes off, in three parts. */
export function explode(player: MovieClipSetter, done: () => void): void {
  const next = ([name, ...others]: string[]) => {
    if (name) playClip(player, name, () => next(others));
    else done();
  };
  next(EXPLOSION);
}
