import { GiftGameAwardConfHelp } from '#config/helpers/GiftGameAwardConfHelp';
import { Tween } from '#engine';
import type { GiftOpenMiniGame } from '../GiftOpenMiniGame.ts';

/** As long as the way is; beside the floor's sign there is room for no more. */
const [FLOOR, ENDS, LONGEST] = [20, 14, 170];
const THINNEST = 20;

/** How far it is to the next great box. */
export class Progress {
  /** It is growing for the next box. */
  private isGrowing = false;

  constructor(private readonly view: GiftOpenMiniGame) {}

  /** With the number of floors that are done. */
  draw(level: number, done = level - 1, immediate = false): void {
    const { grpProgress, grpTrack, bcBigReward, labProgress } = this.view;
    const floors = Object.keys(GiftGameAwardConfHelp.getGiftGameBonusConfs()).map(Number);
    const target = floors.find(floor => floor >= level) ?? floors[0] ?? 1;
    const width = Math.min(LONGEST, FLOOR * target + ENDS);
    const isShown = level >= GiftGameAwardConfHelp.getGiftGameMiscConf().showProgressStep;
    const fill = () => {
      labProgress.text = `${done}/${target}`;
      this.fill(isShown ? ((width - 6) * done) / target : 0, immediate);
    };
    grpProgress.visible = isShown;
    const isNext = isShown && !immediate && floors.slice(0, 2).includes(done);
    if (!isNext) {
      Tween.removeTweens(grpTrack);
      this.isGrowing = false;
      grpTrack.width = width;
      // There is one on the last floor too.
      bcBigReward.visible = level <= (floors.at(-1) ?? 0);
      bcBigReward.alpha = 1;
      bcBigReward.imgBox.visible = true;
      return fill();
    }
    if (this.isGrowing) return;
    this.isGrowing = true;
    Tween.get(grpTrack, { override: true })
      .to({ width }, 300)
      .call(fill)
      .wait(60)
      .call(() => {
        this.isGrowing = false;
        bcBigReward.reset();
        bcBigReward.visible = true;
        bcBigReward.alpha = 0;
        Tween.get(bcBigReward, { override: true }).to({ alpha: 1 }, 300);
      });
  }

  private fill(width: number, immediate: boolean): void {
    const { imgFill } = this.view;
    Tween.removeTweens(imgFill);
    imgFill.visible = width > 0;
    const end = Math.max(THINNEST, width);
    if (immediate) imgFill.width = end;
    else Tween.get(imgFill).to({ width: end }, 200);
  }
}
