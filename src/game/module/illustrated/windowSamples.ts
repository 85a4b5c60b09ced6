import { eHandbook, IllustratedConfHelp } from '#config/helpers/IllustratedConfHelp';

const CHARM = 1;

export default {
  IllustratedDetailsView: () => [10021],
  IllustratedLevelTipsView: () => [IllustratedConfHelp.getTypeSuitItem(eHandbook.ATTRIBUTE, CHARM)],
  IllustratedLevelUpTipsView: () => [eHandbook.ATTRIBUTE, { level: 3, exp: 0 }, { attrType: CHARM, level: 4, exp: 10 }],
};
