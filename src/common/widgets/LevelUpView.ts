import { UIDBEffect } from '#avatar/entities/UIDBEffect';
import { App } from '#core/App';
import { anchorInMiddle } from '#core/utils/middle';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type DisplayObject, Ease, type Group, Tween } from '#engine';

/** After the leaves. */
const PARTS = [
  { name: 'grpThing', late: 260, ms: 260 },
  { name: 'grpRibbon', late: 520, ms: 260 },
  { name: 'grpChange', late: 780, ms: 180 },
];

/**
 * Something has grown: it stands in a wreath that comes into bloom. The window's skin is a `LevelUp` of #skins/levelUp,
 * or has its own picture in place of the wreath; a tap closes it.
 */
export class LevelUpView extends BaseUxView {
  private wreath: UIDBEffect | null = null;

  protected override initUI(): void {
    super.initUI();
    const holder = this.part<Group>('grpWreath');
    if (holder) this.wreath = new UIDBEffect(holder.name, holder, 'open', '');
    for (const { name, late, ms } of PARTS) {
      const part = this.part(name);
      if (part) grow(part, late, ms);
    }
    this.alpha = 0;
    Tween.get<DisplayObject>(this).to({ alpha: 1 }, 200);
    App.SoundMgr.playUIGetAward();
  }

  override close(): void {
    super.close();
    this.wreath?.destroy();
  }
}

function grow(part: DisplayObject, late: number, ms: number): void {
  anchorInMiddle(part);
  Object.assign(part, { scaleX: 0.3, scaleY: 0.3, alpha: 0 });
  Tween.get(part).wait(late).to({ scaleX: 1, scaleY: 1, alpha: 1 }, ms, Ease.backOut);
}
