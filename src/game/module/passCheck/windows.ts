import { PassCheckTaskList } from './homework/PassCheckTaskList.ts';
import { PassCheckTaskPanel } from './homework/PassCheckTaskPanel.ts';
import { PassCheckTasksDailyPanel, PassCheckTasksWeeklyPanel } from './homework/PassCheckTasksPanel.ts';
import { PassCheckBuyRewardsTipsView } from './offers/PassCheckBuyRewardsTipsView.ts';
import { PassCheckBuyTipsView } from './offers/PassCheckBuyTipsView.ts';
import { PassCheckFastUpgradeTipsView } from './offers/PassCheckFastUpgradeTipsView.ts';
import { PassCheckPositionTipsView } from './offers/PassCheckPositionTipsView.ts';
import { PassCheckPanel } from './PassCheckPanel.ts';
import { PassCheckRewardList } from './rewards/PassCheckRewardList.ts';
import { PassCheckRewardPanel } from './rewards/PassCheckRewardPanel.ts';

export default {
  PassCheckPanel,
  PassCheckTaskPanel,
  PassCheckTasksDailyPanel,
  PassCheckTasksWeeklyPanel,
  PassCheckTaskList,
  PassCheckRewardPanel,
  PassCheckRewardList,
  PassCheckBuyTipsView,
  PassCheckBuyRewardsTipsView,
  PassCheckFastUpgradeTipsView,
  PassCheckPositionTipsView,
};
