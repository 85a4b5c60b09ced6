import { App } from '#core/App';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { Ev, type Parts } from '#engine';

const LONGEST = 30;

export interface EditSingleSignPanel extends Parts<'EditSingleSignPanelSkin'> {}

/** The player's signature, over her profile. */
export class EditSingleSignPanel extends BaseUxComponent {
  private before = '';

  constructor() {
    super();
    this.skinName = 'EditSingleSignPanelSkin';
    this.percentWidth = this.percentHeight = 100;
  }

  protected override initUI(): void {
    super.initUI();
    this.addEvent(Ev.TAP, this.touchBg, this.hide);
    for (const part of [this.btnClose, this.btnCancel]) this.addTouchEvent(part, this.hide);
    this.addTouchEvent(this.btnOk, this.save);
  }

  setSign(sign: string): void {
    this.before = this.txtSign.text = sign;
  }

  private save(): void {
    const { text } = this.txtSign;
    if (!text || text === this.before) return App.TipsCtrl.popTip(App._T.find('PopTips32'));
    if (text.length > LONGEST) return App.TipsCtrl.popTip(App._T.find('PopTips33'));
    App.getCtrl('RoleCtrl').CUpdateSign(text);
    this.hide();
  }

  private hide(): void {
    this.txtSign.text = '';
    this.removeFromParent();
  }
}
