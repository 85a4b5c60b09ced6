import type { ViewConf } from '#common/ViewConf';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { BattleDataVo } from '#core/utils/BattleDataVo';

const SUIT = 10022;
const THEME = 1;

/** What an outfit is worth, slot by slot. */
function contest(power: number): BattleDataVo {
  const clothes = ClosetConfHelp.getConfListBySuitId(SUIT) ?? [];
  const scores: number[] = [];
  for (const row of clothes) scores[row.slot - 1] = ClosetConfHelp.getBuffAttr(row, THEME);
  const score = scores.reduce((sum, value) => sum + Math.floor(value), 0);
  const ids = clothes.map(({ id }) => id);
  return new BattleDataVo(ids, [], score, THEME, power, Number(score >= power), null, scores);
}

/** What the windows of this feature are opened with by those who only want to see them. */
export default {
  MatchTrialBattleTipsView: () => [true, [{ curTotalScore: 8640, theme: THEME }], 7800],
  StoryBattleSceneView: () => [contest(1200)],
} satisfies Partial<Record<keyof typeof ViewConf, () => unknown[]>>;
