import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { App } from '#core/App';
import { Ev, type Parts } from '#engine';
import type { PhpServerInfo } from '#platform/backEnd';
import { showServer } from './ServerRow.ts';

export interface LoginServerList extends Parts<'LoginServerListSkin'> {}
/** A server in the list of servers. */
export class LoginServerList extends BaseItemRender<Partial<PhpServerInfo>> {
  constructor() {
    super();
    this.skinName = 'LoginServerListSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addEvent(Ev.TOUCH_BEGIN, this, () => this.press(true));
    // A moment later, so that a short tap is seen too.
    const release = () => App.TimerMgr.doFrame(1, 1, () => this.press(false), this);
    for (const end of [Ev.TOUCH_END, Ev.TOUCH_RELEASE_OUTSIDE, Ev.TOUCH_CANCEL]) this.addEvent(end, this, release);
  }

  protected override dataChanged(): void {
    if (this._data) showServer(this, this._data);
  }

  private press(on: boolean): void {
    this.touchCaptured = on;
    this.invalidateState();
  }
}
