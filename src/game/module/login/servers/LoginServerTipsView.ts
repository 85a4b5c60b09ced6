import { App } from '#core/App';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Collection, Ev, type Group, type Parts } from '#engine';
import type { ItemTap } from '#engine/list/List';
import type { PhpServerInfo } from '#platform/backEnd';
import type { LoginView } from '../LoginView.ts';

export interface LoginServerTipsView extends Parts<'LoginServerTipsViewSkin'> {}
/** The servers to choose from: the one that the login screen shows, and the others, of which the client hears nothing. */
export class LoginServerTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'LoginServerTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.title = '选择服务器';
    for (const list of [this.listRecent, this.listServers]) this.addEvent(Ev.ITEM_TAP, list, this.onChoose);
  }

  override open(recent: Partial<PhpServerInfo>): void {
    super.open();
    this.listRecent.collection = new Collection([recent]);
    this.listServers.collection = new Collection([]);
  }

  private onChoose({ item }: ItemTap<Partial<PhpServerInfo>>): void {
    App.ViewMgr.getView<LoginView>('LoginView')?.updateServer(item);
    this.closeSelf();
  }
}
