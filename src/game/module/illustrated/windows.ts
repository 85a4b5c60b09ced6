import { IllustratedDetailsList } from './IllustratedDetailsList.ts';
import { IllustratedDetailsView } from './IllustratedDetailsView.ts';
import { IllustratedList } from './IllustratedList.ts';
import { IllustratedListPreView } from './IllustratedListPreView.ts';
import { IllustratedView } from './IllustratedView.ts';
import { IllustratedLevelList } from './levels/IllustratedLevelList.ts';
import { IllustratedLevelTipsList } from './levels/IllustratedLevelTipsList.ts';
import { IllustratedLevelTipsView } from './levels/IllustratedLevelTipsView.ts';
import { IllustratedLevelUpTipsView } from './levels/IllustratedLevelUpTipsView.ts';
import { IllustratedLevelView } from './levels/IllustratedLevelView.ts';

export default {
  IllustratedView,
  IllustratedList,
  IllustratedListPreView,
  IllustratedDetailsView,
  IllustratedDetailsList,
  IllustratedLevelView,
  IllustratedLevelList,
  IllustratedLevelTipsView,
  IllustratedLevelTipsList,
  IllustratedLevelUpTipsView,
};
