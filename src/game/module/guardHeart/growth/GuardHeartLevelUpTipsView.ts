import { LevelUpView } from '#common/widgets/LevelUpView';
import { GuardHeartConfHelp } from '#config/helpers/GuardHeartConfHelp';
import type { Group, Label, Parts } from '#engine';
import type { Card } from '#proto/gen/guardheart';

export interface GuardHeartLevelUpTipsView extends Parts<'GuardHeartLevelUpTipsViewSkin'> {}

/** A card has risen, and what it adds to outfits with it. */
export class GuardHeartLevelUpTipsView extends LevelUpView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'GuardHeartLevelUpTipsViewSkin';
  }

  override open(old: Card, now: Card): void {
    super.open();
    const level = Math.min(now.level, GuardHeartConfHelp.getGuardHeartMaxLevel(now.id));
    this.memory.show(now.id, now.skills[0]?.skillLevel ?? 0);
    write([this.labOldLevel, this.labOldCharm, this.labOldGrace, this.labOldLively], old.id, old.level);
    write([this.labLevel, this.labCharm, this.labGrace, this.labLively], now.id, level);
  }
}

function write([label, charm, grace, lively]: [Label, Label, Label, Label], id: number, level: number): void {
  const worth = GuardHeartConfHelp.getGuardHeartLevelConf(id, level)!;
  label.text = `${level}级`;
  charm.text = `+${worth.charm}`;
  grace.text = `+${worth.grace}`;
  lively.text = `+${worth.lively}`;
}
