import { App } from '#core/App';
import { ObjectPool } from '#core/ObjectPool';
import { type Image, type Parts, Tween } from '#engine';
import { NewBusinessRecommendItem } from './NewBusinessRecommendItem.ts';

const FLIGHT = 260;
const SQUASH = 0.86;

export interface NewBusinessRecommendItem2 extends Parts<'NewBusinessRecommendItem2Skin'> {}

/** A place as its own window shows it: the player chooses one, and then what stands there. */
export class NewBusinessRecommendItem2 extends NewBusinessRecommendItem {
  protected override wear(): void {
    this.skinName = 'NewBusinessRecommendItem2Skin';
  }

  choose(isChosen: boolean): void {
    this.imgSelect.visible = isChosen;
    this.imgAdd.alpha = isChosen ? 0 : 1;
  }

  /** The product flies here from its shelf, and lands softly. */
  receive(product: Image): void {
    const { imgIcon } = this;
    imgIcon.alpha = 0;
    App.IconFlyUtils.flyIcon(product, this, FLIGHT, false, 1, copy => {
      copy.removeFromParent();
      ObjectPool.push(copy);
      const { height, top } = imgIcon;
      Tween.get(imgIcon, { override: true })
        .set({ alpha: 1, scaleY: SQUASH, top: top + height * (1 - SQUASH) })
        .to({ scaleY: 1, top }, 120);
    });
  }
}
