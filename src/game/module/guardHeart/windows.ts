/*
 * Gathers the view classes of this folder's album, carry, growth, page, rewards and waking parts
 * into one object, keyed by class name. Besides whole windows it holds the lists, cards and panels
 * that stand inside them. Nothing is created here; importing the module just loads the classes.
 */
import { GuardHeartCard, GuardHeartCard1, GuardHeartCardPlot } from './album/GuardHeartCard.ts';
import { GuardHeartList } from './album/GuardHeartList.ts';
import { GuardHeartView } from './album/GuardHeartView.ts';
import { GuardHeartCarryCardList } from './carry/GuardHeartCarryCardList.ts';
import { GuardHeartCarryPosList } from './carry/GuardHeartCarryPosList.ts';
import { GuardHeartCarryTipsView } from './carry/GuardHeartCarryTipsView.ts';
import { GuardHeartFastUpgradeItem } from './growth/GuardHeartFastUpgradeItem.ts';
import { GuardHeartFastUpgradeTipsView } from './growth/GuardHeartFastUpgradeTipsView.ts';
import { GuardHeartLevelUpTipsView } from './growth/GuardHeartLevelUpTipsView.ts';
import { GuardHeartSkillUpTipsView } from './growth/GuardHeartSkillUpTipsView.ts';
import { MemoryCard } from './MemoryCard.ts';
import { GuardHeartInfoView } from './page/GuardHeartInfoView.ts';
import { GuardHeartLevelPanel } from './page/GuardHeartLevelPanel.ts';
import { GuardHeartMaterialItem } from './page/GuardHeartMaterialItem.ts';
import { GuardHeartSkillPanel } from './page/GuardHeartSkillPanel.ts';
import { GuardHeartRewardList } from './rewards/GuardHeartRewardList.ts';
import { GuardHeartRewardTipsView } from './rewards/GuardHeartRewardTipsView.ts';
import { NewGuardHeartActivationTipsView } from './waking/NewGuardHeartActivationTipsView.ts';

/**
 * The shorthand makes each key the same as the class name, so renaming a class renames its key
 * too, and whoever looks it up by the old string finds nothing. A card that has several classes in
 * one file, as GuardHeartCard.ts has, needs an entry for each of them.
 */
export default {
  GuardHeartView,
  GuardHeartList,
  GuardHeartCard,
  GuardHeartCardPlot,
  GuardHeartCard1,
  MemoryCard,
  GuardHeartInfoView,
  GuardHeartLevelPanel,
  GuardHeartMaterialItem,
  GuardHeartSkillPanel,
  GuardHeartFastUpgradeItem,
  GuardHeartFastUpgradeTipsView,
  GuardHeartLevelUpTipsView,
  GuardHeartSkillUpTipsView,
  GuardHeartRewardList,
  GuardHeartRewardTipsView,
  NewGuardHeartActivationTipsView,
  GuardHeartCarryCardList,
  GuardHeartCarryPosList,
  GuardHeartCarryTipsView,
};
