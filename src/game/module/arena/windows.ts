import { ArenaDanList } from './ArenaDanList.ts';
import { ArenaBattleSceneView } from './battle/ArenaBattleSceneView.ts';
import { ArenaRecordList, ArenaRecordTipsView } from './dialogs/ArenaRecordTipsView.ts';
import { ArenaSettleAccountsTipsView } from './dialogs/ArenaSettleAccountsTipsView.ts';
import { ArenaCommTipsView, ArenaNewSeasonTipsView, ArenaUpdataAttrTipsView } from './dialogs/notices.ts';
import { ArenaClothesTipsView } from './editor/ArenaClothesTipsView.ts';
import { ArenaBuyChallengeTipsView } from './home/ArenaBuyChallengeTipsView.ts';
import { ArenaEnemyList } from './home/ArenaEnemyList.ts';
import { ArenaView } from './home/ArenaView.ts';
import { ArenaDetailsTipsView } from './ranking/ArenaDetailsTipsView.ts';
import { ArenaRankList } from './ranking/ArenaRankList.ts';
import { ArenaRankView } from './ranking/ArenaRankView.ts';
import { ArenaBattleTipsList, ArenaBattleTipsView } from './result/ArenaBattleTipsView.ts';
import { BattleResultView } from './result/BattleResultView.ts';
import { ArenaShopList } from './shop/ArenaShopList.ts';
import { ArenaShopView } from './shop/ArenaShopView.ts';

export default {
  ArenaView,
  ArenaEnemyList,
  ArenaDanList,
  ArenaClothesTipsView,
  ArenaBuyChallengeTipsView,
  ArenaSettleAccountsTipsView,
  ArenaNewSeasonTipsView,
  ArenaUpdataAttrTipsView,
  ArenaCommTipsView,
  ArenaBattleSceneView,
  ArenaBattleTipsView,
  ArenaBattleTipsList,
  BattleResultView,
  ArenaRankView,
  ArenaShopView,
  ArenaShopList,
  ArenaRankList,
  ArenaRecordTipsView,
  ArenaRecordList,
  ArenaDetailsTipsView,
};
