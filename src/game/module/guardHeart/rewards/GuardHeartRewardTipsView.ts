import { GuardHeartConfHelp } from '#config/helpers/GuardHeartConfHelp';
import type { GuardHeartConf } from '#config/rows/guardHeart';
import { App } from '#core/App';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';
import { GuardHeartModel } from '../GuardHeartModel.ts';
import { GuardHeartRewardList } from './GuardHeartRewardList.ts';
import { wayThrough } from './wayThrough.ts';

const REWARD = 105;

export interface GuardHeartRewardTipsView extends Parts<'GuardHeartRewardTipsViewSkin'> {}

/** What the levels of a card bring, along the way that it has come. */
export class GuardHeartRewardTipsView extends BaseUxView {
  private card!: GuardHeartConf;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'GuardHeartRewardTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.title = App._T.find('TITLE19');
    this.addTouchEvent(this.btnBack, this.closeSelf);
  }

  protected override addModelEvents(): void {
    App.getModel('GuardHeartModel').addEventListen(GuardHeartModel.GUARDHEART_LIST_CHANGE, this.show, this);
  }

  override open(card: GuardHeartConf): void {
    super.open();
    this.card = card;
    this.show();
  }

  private show(): void {
    const { id } = this.card;
    const { level } = App.getModel('GuardHeartModel').getCardData(id)!;
    const rewards = GuardHeartConfHelp.getAwards(id);
    this.labLevel.textFlow = App.TextFlowMaker.generateTextFlow(`当前等级：|C=0x1bae2d&T=${level}|`);
    this.bar.maximum = 100 * rewards.length;
    this.bar.value = 100 * wayThrough(rewards, level, GuardHeartConfHelp.getGuardHeartMaxLevel(id));
    for (const [i, reward] of rewards.entries()) {
      const row = (this.grpRewards.children[i] as GuardHeartRewardList) ?? this.grpRewards.addChild(new GuardHeartRewardList()); // biome-ignore format: one step
      row.x = ((i + 0.5) / rewards.length) * this.grpRewards.width - REWARD / 2;
      row.data = { card: this.card, reward };
    }
  }
}
