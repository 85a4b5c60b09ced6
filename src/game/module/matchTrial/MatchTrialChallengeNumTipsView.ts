/*
 * Tells the player that her challenges for today are used up, and how many come back each day. The
 * title is set once with the parts, the number at each opening.
 */
import { MatchTrialConfHelp } from '#config/helpers/MatchTrialConfHelp';
import { App } from '#core/App';
import { formatLang } from '#core/texts/StringUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';

export interface MatchTrialChallengeNumTipsView extends Parts<'MatchTrialChallengeNumTipsViewSkin'> {}

/** Today's challenges are over. */
export class MatchTrialChallengeNumTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'MatchTrialChallengeNumTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.title = App._T.find('TITLE1');
    this.addTouchEvent(this.btnOk, this.closeSelf);
  }

  override open(): void {
    super.open();
    const { challengeRecCnt } = MatchTrialConfHelp.getMatchTrialMiscConf();
    // The number is the configured daily amount, not what she has left: with 5 the label reads
    // (每天自动恢复5次).
    this.labTips.text = formatLang('(每天自动恢复{0}次)', challengeRecCnt);
  }
}
