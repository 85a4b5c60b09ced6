import { App } from '#core/App';
import { StringUtils } from '#core/texts/StringUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type Group, type Parts, Tween } from '#engine';

/** The line comes in here, and leaves at the left. */
const FROM = 580;
const WAY = 10_000;

export interface HorseRaceLampPanel extends Parts<'HorseRaceLampPanelSkin'> {}

/** A line that runs once over whatever shows. A newer one takes its place. */
export class HorseRaceLampPanel extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'HorseRaceLampPanelSkin';
    this.touchEnabled = this.touchChildren = false;
  }

  override open(): void {
    super.open();
    this.playStrAnim();
  }

  private playStrAnim(): void {
    const notice = App.getModel('HorseRaceLampModel').getRollingNotice();
    if (!notice) return this.closeSelf();
    const { labText } = this;
    labText.textFlow = StringUtils.parseHtmlText(notice.msg);
    labText.x = FROM;
    Tween.get(labText, { override: true })
      .to({ x: -labText.textWidth }, WAY)
      .call(() => this.closeSelf());
  }
}
