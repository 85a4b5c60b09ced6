import { TowerChallengeTipsView } from './TowerChallengeTipsView.ts';
import { TowerClothesTipsView } from './TowerClothesTipsView.ts';
import { TowerList } from './TowerList.ts';
import { TowerRankList } from './TowerRankList.ts';
import { TowerRankView } from './TowerRankView.ts';
import { TowerRewardList } from './TowerRewardList.ts';
import { TowerRewardTipsView } from './TowerRewardTipsView.ts';
import { TowerView } from './TowerView.ts';

export default {
  TowerChallengeTipsView,
  TowerClothesTipsView,
  TowerList,
  TowerRankList,
  TowerRankView,
  TowerRewardList,
  TowerRewardTipsView,
  TowerView,
};
