import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { GuardHeartConfHelp } from '#config/helpers/GuardHeartConfHelp';
import type { GuardHeartConf, GuardHeartLevelAwardConf } from '#config/rows/guardHeart';
import { App } from '#core/App';
import { type Parts, Tween } from '#engine';

interface CardReward {
  card: GuardHeartConf;
  reward: GuardHeartLevelAwardConf;
}

const TURN = 6000;

export interface GuardHeartRewardList extends Parts<'GuardHeartRewardListSkin'> {}

/** What a level brings. A tap takes it, or tells what it is. */
export class GuardHeartRewardList extends BaseItemRender<CardReward> {
  constructor() {
    super();
    this.skinName = 'GuardHeartRewardListSkin';
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { reward } = this._data;
    const isToCome = GuardHeartConfHelp.isToCome(reward);
    const { canClaim } = this;
    this.name = `reward_${reward.level}`;
    this.labLevel.text = isToCome ? '敬请期待' : `${reward.level}级`;
    this.grpToCome.visible = isToCome;
    this.slot.visible = !isToCome;
    if (!isToCome) this.slot.data = reward.awards[0]!;
    this.slot.part('imgGx')!.visible = this.isClaimed;
    this.imgRed.visible = this.imgRays.visible = canClaim;
    Tween.removeTweens(this.imgRays);
    if (canClaim) Tween.get(this.imgRays, { loop: true }).to({ rotation: 360 }, TURN);
  }

  private get record() {
    return App.getModel('GuardHeartModel').getCardData(this._data!.card.id)!;
  }

  private get isClaimed(): boolean {
    return this.record.levelAwarded.includes(this._data!.reward.level);
  }

  private get canClaim(): boolean {
    const { reward } = this._data!;
    return !GuardHeartConfHelp.isToCome(reward) && !this.isClaimed && this.record.level >= reward.level;
  }

  protected override onClick(): void {
    const { card, reward } = this._data!;
    App.SoundMgr.playUIClick();
    if (GuardHeartConfHelp.isToCome(reward)) App.TipsCtrl.popTip('正在制作中，敬请期待');
    else if (this.canClaim) App.getCtrl('GuardHeartCtrl').CGuardHeartGetLevelAward(card.id, reward.level);
    else this.slot.popupItemTips();
  }
}
