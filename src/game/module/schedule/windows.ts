import { ScheduleAddTimeList } from './dialogs/ScheduleAddTimeList.ts';
import { ScheduleAddTipsView } from './dialogs/ScheduleAddTipsView.ts';
import { ScheduleBuyChallengeTipsView } from './dialogs/ScheduleBuyChallengeTipsView.ts';
import { ScheduleCountAdView } from './dialogs/ScheduleCountAdView.ts';
import { ScheduleExistTipsView } from './dialogs/ScheduleExistTipsView.ts';
import { ScheduleFinishTipsView } from './dialogs/ScheduleFinishTipsView.ts';
import { ScheduleTipsView } from './dialogs/ScheduleTipsView.ts';
import { ScheduleTripList } from './dialogs/ScheduleTripList.ts';
import { ScheduleTripList1 } from './dialogs/ScheduleTripList1.ts';
import { ScheduleLuckTaskListItem } from './news/ScheduleLuckTaskListItem.ts';
import { ScheduleLuckTaskTipsView } from './news/ScheduleLuckTaskTipsView.ts';
import { ScheduleLuckTipsView } from './news/ScheduleLuckTipsView.ts';
import { ScheduleNewList } from './news/ScheduleNewList.ts';
import { ScheduleNewTipsView } from './news/ScheduleNewTipsView.ts';
import { ScheduleUpgradeTipsView } from './news/ScheduleUpgradeTipsView.ts';
import { ScheduleLevelList } from './pages/ScheduleLevelList.ts';
import { ScheduleLevelPanel } from './pages/ScheduleLevelPanel.ts';
import { ScheduleLuckEventItem } from './pages/ScheduleLuckEventItem.ts';
import { ScheduleLuckItemRender } from './pages/ScheduleLuckItemRender.ts';
import { ScheduleLuckPanel } from './pages/ScheduleLuckPanel.ts';
import { ScheduleTripItem } from './pages/ScheduleTripItem.ts';
import { ScheduleTripListItem } from './pages/ScheduleTripListItem.ts';
import { ScheduleTripListItem1 } from './pages/ScheduleTripListItem1.ts';
import { ScheduleTripListPanel } from './pages/ScheduleTripListPanel.ts';
import { ScheduleLevelItem } from './plan/ScheduleLevelItem.ts';
import { ScheduleTripOneList } from './plan/ScheduleTripOneList.ts';
import { ScheduleTripPlanPanel } from './plan/ScheduleTripPlanPanel.ts';
import { ScheduleMainAttr } from './ScheduleMainAttr.ts';
import { ScheduleTabBtn } from './ScheduleTabBtn.ts';
import { ScheduleView } from './ScheduleView.ts';

export default {
  ScheduleView,
  ScheduleTabBtn,
  ScheduleMainAttr,
  ScheduleTripPlanPanel,
  ScheduleTripOneList,
  ScheduleLevelItem,
  ScheduleTripListPanel,
  ScheduleTripListItem,
  ScheduleTripListItem1,
  ScheduleTripItem,
  ScheduleLevelPanel,
  ScheduleLevelList,
  ScheduleLuckPanel,
  ScheduleLuckItemRender,
  ScheduleLuckEventItem,
  ScheduleAddTipsView,
  ScheduleTripList,
  ScheduleTripList1,
  ScheduleAddTimeList,
  ScheduleExistTipsView,
  ScheduleCountAdView,
  ScheduleFinishTipsView,
  ScheduleBuyChallengeTipsView,
  ScheduleTipsView,
  ScheduleLuckTipsView,
  ScheduleLuckTaskTipsView,
  ScheduleLuckTaskListItem,
  ScheduleNewTipsView,
  ScheduleNewList,
  ScheduleUpgradeTipsView,
};
