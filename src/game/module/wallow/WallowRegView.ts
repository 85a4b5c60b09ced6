import { App } from '#core/App';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';

export interface WallowRegView extends Parts<'WallowRegViewSkin'> {}
/**
 * The form in which a player says who she is. Whoever only visits goes on without, as far as the law lets her: that is
 * looked at where the login has opened the form, not where she wants to pay.
 */
export class WallowRegView extends BaseUxView {
  private atLogin = true;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'WallowRegViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.title = '实名信息登记';
    this.addTouchEvent(this.btnSend, this.onSend);
    this.addTouchEvent(this.btnGuest, this.onGuest);
  }

  override open(atLogin = true): void {
    super.open();
    this.atLogin = atLogin;
  }

  private onSend(): void {
    App.getCtrl('LoginCtrl').CCheckIdentity(this.inputName.text, this.inputId.text);
  }

  private onGuest(): void {
    this.closeSelf();
    if (!this.atLogin) return;
    if (App.WallowMgr.curType === 2) App.Session.clientCloseSocket();
    else App.WallowMgr.showLimit();
  }
}
