import { EmblemChoice } from './emblem/EmblemChoice.ts';
import { GuildAvatarList } from './emblem/GuildAvatarList.ts';
import { GuildChangeAvatarPanel } from './emblem/GuildChangeAvatarPanel.ts';
import { GuildChangeNamePanel } from './emblem/GuildChangeNamePanel.ts';
import { GuildFoundTipsView } from './emblem/GuildFoundTipsView.ts';
import { GuildInfoTipsView } from './emblem/GuildInfoTipsView.ts';
import { GuildNoticeTipsView } from './emblem/GuildNoticeTipsView.ts';
import { GuildCapitalTipsView } from './funds/GuildCapitalTipsView.ts';
import { GuildDonateTipsView } from './funds/GuildDonateTipsView.ts';
import { GuildLMJX } from './funds/GuildLMJX.ts';
import { GuildList } from './home/GuildList.ts';
import { GuildSearch } from './home/GuildSearch.ts';
import { GuildView } from './home/GuildView.ts';
import { GuildApprovalList } from './members/GuildApprovalList.ts';
import { GuildApprovalTipsView } from './members/GuildApprovalTipsView.ts';
import { GuildMemerList } from './members/GuildMemerList.ts';
import { GuildMemerTipsView } from './members/GuildMemerTipsView.ts';
import { GuildBuyList } from './welfare/GuildBuyList.ts';
import { GuildBuyPanel } from './welfare/GuildBuyPanel.ts';
import { GuildRankList } from './welfare/GuildRankList.ts';
import { GuildRankTipsView } from './welfare/GuildRankTipsView.ts';
import { GuildWelfareList } from './welfare/GuildWelfareList.ts';
import { GuildWelfarePanel } from './welfare/GuildWelfarePanel.ts';
import { GuildWelfareTipsView } from './welfare/GuildWelfareTipsView.ts';

export default {
  EmblemChoice,
  GuildApprovalList,
  GuildApprovalTipsView,
  GuildAvatarList,
  GuildBuyList,
  GuildBuyPanel,
  GuildCapitalTipsView,
  GuildChangeAvatarPanel,
  GuildChangeNamePanel,
  GuildDonateTipsView,
  GuildFoundTipsView,
  GuildInfoTipsView,
  GuildLMJX,
  GuildList,
  GuildMemerList,
  GuildMemerTipsView,
  GuildNoticeTipsView,
  GuildRankList,
  GuildRankTipsView,
  GuildSearch,
  GuildView,
  GuildWelfareList,
  GuildWelfarePanel,
  GuildWelfareTipsView,
};
