import { type CodeReply, Reporter } from '#common/report/Reporter';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { plainText } from '#core/texts/StringUtils';
import { anchorInMiddle, restoreAnchor } from '#core/utils/middle';
import { BaseUxView } from '#core/windows/BaseUxView';
import { popButtons } from '#core/windows/viewActions';
import { Ease, type Parts, Tween } from '#engine';

export interface ExchangeCodePanel extends Parts<'ExchangeCodePanelSkin'> {}

/** Takes gift codes, over the player's profile. What they bring comes by mail. */
export class ExchangeCodePanel extends BaseUxView {
  /** The code that has just been taken. */
  private taken = '';

  constructor() {
    super();
    this.skinName = 'ExchangeCodePanelSkin';
    this.percentWidth = this.percentHeight = 100;
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnOk, this.exchange);
  }

  popIn(): void {
    const { grpShowAction: panel } = this;
    popButtons(this);
    Tween.removeTweens(panel);
    anchorInMiddle(panel);
    panel.scaleX = panel.scaleY = 0.3;
    Tween.get(panel)
      .to({ scaleX: 1.1, scaleY: 1.1 }, 300, Ease.quadOut)
      .wait(50)
      .to({ scaleX: 1, scaleY: 1 }, 150)
      .call(() => restoreAnchor(panel));
  }

  /** No window of its own: it lies on another, and comes back with what was typed. */
  override closeSelf(): void {
    this.removeFromParent();
  }

  private exchange(): void {
    const code = this.txtCode.text;
    this.taken = '';
    if (code) Reporter.exchangeCode(code, new CallFunc((reply: CodeReply) => this.answered(reply, code), this));
    else App.TipsCtrl.popTip('请输入兑换码');
  }

  private answered({ code, msg }: CodeReply, asked: string): void {
    // The second of two quick taps hears that it is spent.
    if (asked === this.taken) return;
    App.TipsCtrl.popTip(code === 0 ? '兑换成功，请查收邮件' : plainText(String(msg ?? '')));
    if (code !== 0) return;
    this.taken = asked;
    this.closeSelf();
  }
}
