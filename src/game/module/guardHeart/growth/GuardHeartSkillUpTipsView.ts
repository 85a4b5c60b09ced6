import { LevelUpView } from '#common/widgets/LevelUpView';
import { GuardHeartConfHelp } from '#config/helpers/GuardHeartConfHelp';
import type { Group, Parts } from '#engine';
import type { Card } from '#proto/gen/guardheart';
import { showStars } from '../showCard.ts';

export interface GuardHeartSkillUpTipsView extends Parts<'GuardHeartSkillUpTipsViewSkin'> {}

/** A card's skill has risen: it does more for some of her clothes. */
export class GuardHeartSkillUpTipsView extends LevelUpView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'GuardHeartSkillUpTipsViewSkin';
  }

  override open({ skills: [before] }: Card, { id, skills: [now] }: Card): void {
    super.open();
    const skill = GuardHeartConfHelp.getGuardHeartConf(id)!.skills[0]!;
    const percentAt = (level: number) => GuardHeartConfHelp.getGuardHeartSkillLevelConf(skill, level)?.buffValue ?? 0;
    const [old, level] = [before!.skillLevel, now!.skillLevel];
    this.memory.show(id, level);
    this.labOldBuff.text = `${GuardHeartConfHelp.getGuardHeartSkillConf(skill)!.partName}全属性:${percentAt(old)}%`;
    this.labBuff.text = `${percentAt(level)}%`;
    showStars(this.starOld, id, old);
    showStars(this.starCom, id, level);
  }
}
