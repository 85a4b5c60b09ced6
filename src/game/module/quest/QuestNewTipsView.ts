import { App } from '#core/App';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type Group, type Parts, Tween } from '#engine';
import type { SQuest } from '#proto/gen/quest';

/** It unrolls, glitters, and stays for a while. */
const COMES = 100;
const GLITTERS = 100;
const STAYS = 2100;

export interface QuestNewTipsView extends Parts<'QuestNewTipsViewSkin'> {}

/** A goal has been reached while the player was at something else. */
export class QuestNewTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'QuestNewTipsViewSkin';
    this.touchEnabled = this.touchChildren = false;
  }

  override open({ id }: SQuest): void {
    super.open();
    this.labTips.text = `个人目标${id}`;
    Tween.get(Object.assign(this.grpTips, { alpha: 0, scaleX: 0 }), { override: true })
      .to({ alpha: 1, scaleX: 1 }, COMES)
      .wait(GLITTERS)
      .call(() => this.mcEff.play());
    App.TimerMgr.doTimer(COMES + GLITTERS + STAYS, 1, this.closeSelf, this);
  }
}
