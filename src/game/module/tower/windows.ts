import { TowerChallengeTipsView } from './TowerChallengeTipsView.ts';
import { TowerClothesTipsView } from './TowerClothesTipsView.ts';
import { TowerList } from './TowerList.ts';
import { TowerRewardList } from './TowerRewardList.ts';
import { TowerRewardTipsView } from './TowerRewardTipsView.ts';
import { TowerView } from './TowerView.ts';

export default {
  TowerChallengeTipsView,
  TowerClothesTipsView,
  TowerList,
  TowerRewardList,
  TowerRewardTipsView,
  TowerView,
};
