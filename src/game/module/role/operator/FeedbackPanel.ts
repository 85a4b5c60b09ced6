import { Reporter } from '#common/report/Reporter';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { ColorUtil } from '#core/utils/ColorUtil';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Group, type Parts } from '#engine';

const SHORTEST = 10;
/** What the counter counts down from. */
const ROOM = 140;

export interface FeedbackPanel extends Parts<'FeedbackPanelSkin'> {}

/** What the player thinks of the game, for the operator. */
export class FeedbackPanel extends BaseUxView {
  private category = 0;
  private readonly counterColor: number;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'FeedbackPanelSkin';
    this.counterColor = this.labCount.textColor;
  }

  private get options() {
    return [this.option0, this.option1, this.option2];
  }

  protected override initUI(): void {
    super.initUI();
    this.options.forEach((option, i) => {
      this.addTouchEvent(option, () => this.choose(i));
    });
    this.addEvent(Ev.CHANGE, this.txtContent, this.count);
    this.addTouchEvent(this.btnCancel, this.closeSelf);
    this.addTouchEvent(this.btnOk, this.send);
  }

  override open(): void {
    super.open();
    this.choose(0);
    this.count();
  }

  private choose(category: number): void {
    this.category = category;
    this.options.forEach((option, i) => {
      option.selected = i === category;
    });
  }

  private count(): void {
    const left = ROOM - this.txtContent.text.length;
    this.labCount.text = `${left}/${ROOM}`;
    this.labCount.textColor = left > 0 ? this.counterColor : ColorUtil.COMMON_BUY_RED;
  }

  private send(): void {
    const { text } = this.txtContent;
    if (text.length < SHORTEST) return App.TipsCtrl.popTip('内容不能低于10个字哦!');
    Reporter.feedback(text, this.category, new CallFunc(this.answered, this));
  }

  private answered(taken: boolean): void {
    App.TipsCtrl.popTip(taken ? '提交成功' : '提交失败，请重新提交');
    if (taken) this.closeSelf();
  }
}
