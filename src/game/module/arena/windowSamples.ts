import type { ViewConf } from '#common/ViewConf';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { App } from '#core/App';
import { type Actor, type ChallengeData, type RankInfo, type SChallenge, SInfo, type Suit } from '#proto/gen/arena';
import type { ArenaBattleTipsRow, BattleResultData } from './result/fastResult.ts';

const rank = (dan: number, rank: number, power: number): RankInfo => ({ dan, rank, power });
const OPPONENT: Actor = {
  index: 0,
  actorId: 112,
  name: '南瓜马车',
  head: 1,
  headFrame: 6,
  rankInfo: rank(2, 1, 3119),
  attr: null,
};
const RESULT: BattleResultData = {
  clothesList: [],
  result: true,
  score: 4286,
  rankInfo: rank(3, 6, 4286),
  preRankInfo: { self: rank(2, 2, 4286), enemy: rank(3, 6, 3119) },
};
const ROWS = [
  [2100, 1559, 1],
  [2186, 1560, 2],
].map(
  ([own, other, theme]): ArenaBattleTipsRow => ({
    id: [1, OPPONENT.actorId],
    name: ['林小满', OPPONENT.name],
    head: [0, OPPONENT.head],
    headFrame: [1, OPPONENT.headFrame],
    curTotalScore: [own!, other!],
    theme: theme!,
  }),
);

/** Somebody in two whole suits. */
const fighter = (...suits: number[]): ChallengeData => ({
  propValues: [],
  suitList: suits.map((suitId, i): Suit => {
    const values = ({ charm, grace, lively }: { charm: number; grace: number; lively: number }) =>
      [charm, grace, lively].map((value, theme) => ({ type: theme + 4, value, vDouble: 0 }));
    const clothesList = (ClosetConfHelp.getConfListBySuitId(suitId) ?? []).map(row => {
      return { id: row.id, propValues: values(row) };
    });
    return { index: i + 1, clothesList, cardSlots: [] };
  }),
});
const fight = (): SChallenge => ({
  rank: RESULT.rankInfo,
  self: fighter(10022, 10023),
  enemy: fighter(10018, 10016),
  result: true,
  totalChallengeCount: 3,
});

/** Whoever sees a fight has been on the ladder before. */
function knowThemes(): void {
  const model = App.getModel('ArenaModel');
  const { base, rank } = SInfo.create({ base: { theme: [1, 2], seasonId: 3, isTipsConfirmed: 3 }, rank: { dan: 2 } });
  if (!model.getArenaInfo()) model.onArenaInfoChange({ base, rank, suitList: [], enemy: [] });
}

/** What the windows of this feature are opened with by those who only want to see them. */
export default {
  ArenaSettleAccountsTipsView: () => [{ type: 1, dan: 2, rank: 2 }],
  ArenaBuyChallengeTipsView: () => [3],
  ArenaCommTipsView: () => ['台阶擦好了，可以上来了。'],
  ArenaBattleTipsView: () => [ROWS, RESULT, [4286, 3119], false, null, null, OPPONENT],
  ArenaBattleSceneView() {
    knowThemes();
    return [fight(), RESULT.preRankInfo, OPPONENT];
  },
  ArenaDetailsTipsView: () => [{ ...OPPONENT, attr: fighter(10018, 10016) }, [1, 2]],
  BattleResultView: () => [RESULT, '林小满', OPPONENT, false],
} satisfies Partial<Record<keyof typeof ViewConf, () => unknown[]>>;
