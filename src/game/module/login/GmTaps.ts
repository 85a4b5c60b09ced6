import { App } from '#core/App';
import type { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Group, type StageTouch } from '#engine';
import { settings } from '#platform/settings';

/** Five hidden places, which switch the GM mode on when they are tapped in the order that the build sets. */
export class GmTaps {
  private curIdx = 0;

  constructor(
    owner: BaseUxView,
    private readonly places: Group,
  ) {
    places.visible = settings.gmTaps !== '';
    if (places.visible) owner.addEvent(Ev.TAP, places, touch => this.onTap(touch));
  }

  private onTap({ target }: StageTouch): void {
    const place = this.places.children.indexOf(target) + 1;
    this.curIdx = String(place) === settings.gmTaps[this.curIdx] ? this.curIdx + 1 : 0;
    if (this.curIdx < settings.gmTaps.length) return;
    this.curIdx = 0;
    App.GmMgr.isOpen = true;
    App.TipsCtrl.popTip('开启GM功能');
  }
}
