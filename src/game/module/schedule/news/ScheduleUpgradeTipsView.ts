import { LevelUpView } from '#common/widgets/LevelUpView';
import { App } from '#core/App';
import { formatLang } from '#core/texts/StringUtils';
import type { Group, Parts } from '#engine';
import { kindName } from '../themes.ts';

export interface ScheduleUpgradeTipsView extends Parts<'ScheduleUpgradeTipsViewSkin'> {}

/** Her trips have brought her to a new level. The wreath has the colours of the theme. */
export class ScheduleUpgradeTipsView extends LevelUpView {
  constructor(layer: Group, theme = 1) {
    super(layer);
    this.skinName = `ScheduleUpgradeTipsView${theme > 1 ? theme : ''}Skin`;
  }

  override open(theme: number, was: number, is: number): void {
    super.open();
    this.badge.setMainAttr(theme);
    this.labOld.text = formatLang(App._T.find('ScheduleTips16'), kindName(theme), was);
    this.labNew.text = `${is}${App._T.find('LEVEL')}`;
  }
}
