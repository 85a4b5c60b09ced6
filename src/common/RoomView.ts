import { BaseUxView } from '#core/windows/BaseUxView';
import { whenWhole } from '#core/windows/fadeOut';
import { viewEntry } from '#core/windows/viewEntry';
import { type DisplayObject, Ease, Tween } from '#engine';

const COMING = 220;

/** A window that is a place in the town: one sees it come out of the one before. */
export class RoomView extends BaseUxView {
  override showAction(style?: number): void {
    this.alpha = 0;
    const come = () =>
      Tween.get<DisplayObject>(this, { override: true })
        .to({ alpha: 1 }, COMING, Ease.quadOut)
        .call(() => super.showAction(style));
    // Before a window that covers everything the place before it stays until the pictures are there.
    if (viewEntry(this.viewKey)?.isFullScreen) come();
    else {
      // Nobody taps what she doesn't see yet.
      this.touchChildren = false;
      whenWhole(this, () => {
        this.touchChildren = true;
        if (this.parent) come();
      });
    }
  }
}
