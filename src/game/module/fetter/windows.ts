import { FetterView } from './FetterView.ts';
import { FetterGiftDetailsTipsView } from './gifts/FetterGiftDetailsTipsView.ts';
import { FetterGiftTipsList } from './gifts/FetterGiftTipsList.ts';
import { FetterGiftTipsView } from './gifts/FetterGiftTipsView.ts';
import { FetterRewardList } from './levels/FetterRewardList.ts';
import { FetterRewardTipsList } from './levels/FetterRewardTipsList.ts';
import { FetterRewardTipsView } from './levels/FetterRewardTipsView.ts';
import { FettrtUpgradeTipsView } from './levels/FettrtUpgradeTipsView.ts';
import { FetterExpTipsView } from './people/FetterExpTipsView.ts';
import { FetterGetNewManTipsView } from './people/FetterGetNewManTipsView.ts';
import { FetterTipsList } from './people/FetterTipsList.ts';
import { FetterTipsView } from './people/FetterTipsView.ts';
import { DialogueFetterCommonView } from './tales/DialogueFetterCommonView.ts';
import { FetterLdleTalkList } from './tales/FetterLdleTalkList.ts';
import { FetterLdleTalkPanel } from './tales/FetterLdleTalkPanel.ts';
import { FetterStoryList } from './tales/FetterStoryList.ts';
import { FetterStoryPanel } from './tales/FetterStoryPanel.ts';

export default {
  FetterView,
  FetterGiftDetailsTipsView,
  FetterGiftTipsList,
  FetterGiftTipsView,
  FetterRewardList,
  FetterRewardTipsList,
  FetterRewardTipsView,
  FettrtUpgradeTipsView,
  FetterExpTipsView,
  FetterGetNewManTipsView,
  FetterTipsList,
  FetterTipsView,
  DialogueFetterCommonView,
  FetterLdleTalkList,
  FetterLdleTalkPanel,
  FetterStoryList,
  FetterStoryPanel,
};
