import { MatchTrialConfHelp } from '#config/helpers/MatchTrialConfHelp';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { BattleDataVo, type CarriedCard } from '#core/utils/BattleDataVo';
import { ViewConf } from '../ViewConf.ts';

/** A contest against a given score, as the server has decided it. */
export interface Fight {
  outfit: { clothesList: readonly { id: number }[]; cardSlots: CarriedCard[] };
  theme: number;
  /** The score that was asked for, and hers. */
  asked: number;
  power: number;
  isWon: boolean;
  /** Only the verdict shows. */
  isFast: boolean;
}

/** She sees a fight or its verdict. Where nobody shows her one, as she has left before the answer, its prize comes at once. */
export const isFightShown = () =>
  App.ViewMgr.isShow('StoryBattleSceneView') || App.ViewMgr.isShow('MatchTrialBattleTipsView');

/**
 * Shows how it went, and the verdict. `told` runs when that shows, `claim` when she has tapped it away. Testers can leave
 * the stage before its end: whoever shows the fight calls what this gives when she comes back, and both run then.
 */
export function showFight(fight: Fight, told: () => void, claim: () => void): () => void {
  const { outfit, theme, asked, power, isWon, isFast } = fight;
  let isTold = false;
  const tell = () => {
    isTold = true;
    told();
  };
  const comeBack = () => {
    if (isTold || App.ViewMgr.isShow('StoryBattleSceneView')) return;
    tell();
    claim();
  };
  const showVerdict = () => {
    App.ViewMgr.open(ViewConf.MatchTrialBattleTipsView, [isWon, [{ curTotalScore: power, theme }], asked, claim]);
    tell();
  };
  if (isFast) {
    showVerdict();
    return comeBack;
  }
  const { clothesList, cardSlots } = outfit;
  const record = new BattleDataVo(
    clothesList.map(({ id }) => id),
    cardSlots,
    power,
    theme,
    asked,
    Number(isWon),
    ViewConf.MatchTrialClothesTipsView,
    MatchTrialConfHelp.getClothesAllAttrArr(clothesList, cardSlots, theme),
  );
  const music = new CallFunc(() => App.SoundMgr.resetDefaultBg(), App);
  App.ViewMgr.open(ViewConf.StoryBattleSceneView, [record, new CallFunc(showVerdict, App)], music);
  return comeBack;
}
