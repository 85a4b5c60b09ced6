import { registerClasses } from '#core/classes';
import { Button } from '#engine';

/** The "?" of a window, its skin part `ruleBtn`: a tap shows the rules of this id. */
export class RuleBtn extends Button {
  ruleId = 0;

  constructor() {
    super();
    this.skinName = 'RuleBtnSkin';
  }
}

registerClasses({ RuleBtn });
