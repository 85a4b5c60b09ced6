import { FetterConfHelp } from '#config/helpers/FetterConfHelp';
import { App } from '#core/App';

const man = () => App.getModel('FetterModel').getFetterManData(1);

export default {
  FetterView: () => [0],
  FetterTipsView: () => [man()],
  FetterGiftTipsView: () => [man()],
  FetterGiftDetailsTipsView: () => [{ id: 2111, count: 3 }],
  FetterRewardTipsView: () => [1],
  FettrtUpgradeTipsView: () => [FetterConfHelp.getFetterConf(1, 6), FetterConfHelp.getFetterConf(1, 7)],
  FetterGetNewManTipsView: () => [{ id: 3 }],
  FetterExpTipsView: () => ['沈知言', 20],
  DialogueFetterCommonView: () => [20004],
};
