import { fadeIn } from '#core/windows/fadeOut';
import { type DisplayObject, type Image, Tween } from '#engine';
import type { MovieClipSetter } from '../widgets/MovieClipSetter.ts';

/** What `Verdict` of #skins/verdict lays out. */
interface VerdictParts {
  grpAlone: DisplayObject;
  imgYuan: Image;
  imgResult: Image;
  effWin: MovieClipSetter;
  grpResult: DisplayObject;
}

/** Lights up how a contest has ended. `then` runs once that can be read: before, no tap takes it away. */
export function showVerdict(parts: VerdictParts, isWon: boolean, isOnStage: boolean, then: () => void): void {
  const { grpAlone, imgYuan, imgResult, effWin, grpResult } = parts;
  grpAlone.visible = !isOnStage;
  imgYuan.source = isWon ? 'icon_yuan_cg_png' : 'icon_yuan_sb_png';
  imgResult.source = isWon ? 'pve_icon_tzcg_png' : 'pve_icon_tzsb_png';
  if (isWon) effWin.play();
  fadeIn(imgYuan, 300);
  Tween.get(Object.assign(grpResult, { alpha: 0 }), { override: true })
    .to({ alpha: 1 }, 500)
    .call(then);
}
