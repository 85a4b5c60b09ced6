import { ViewConf } from '#common/ViewConf';
import { ownHead } from '#common/widgets/heads/ownHead';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import type { Actor, ChallengeData, Clothes, RankInfo, SChallenge } from '#proto/gen/arena';
import type { RanksBefore } from '../ArenaModel.ts';

/** What is known of a fight when it has ended. */
export interface BattleResultData {
  /** What the winner wore for the second theme. */
  clothesList: Clothes[];
  result: boolean;
  /** The player's score, of both themes. */
  score: number;
  rankInfo: RankInfo | null;
  preRankInfo: RanksBefore;
}

/** One theme: first the player, then her opponent. */
export interface ArenaBattleTipsRow {
  id: [number, number];
  name: [string, string];
  head: [number, number];
  headFrame: [number, number];
  curTotalScore: [number, number];
  theme: number;
}

/** The fight as its result shows it, with what each of the two has scored for each theme. */
export function resultOf(
  { self, enemy, result, rank }: SChallenge,
  preRankInfo: RanksBefore,
  opponent: Actor,
  scores: readonly [self: number, enemy: number][],
): { rows: ArenaBattleTipsRow[]; data: BattleResultData; totals: [number, number] } {
  const role = App.getModel('RoleModel');
  const { theme: themes = [] } = App.getModel('ArenaModel').getArenaInfo()?.base ?? {};
  const { actorId = 0, headFrame = 1 } = ownHead();
  const rows = scores.map((curTotalScore, i): ArenaBattleTipsRow => {
    return {
      id: [actorId, opponent.actorId],
      name: [role.attrValue(AttrEnum.name) ?? '', opponent.name],
      head: [role.attrValue(AttrEnum.head) ?? 0, opponent.head],
      headFrame: [headFrame, opponent.headFrame],
      curTotalScore,
      theme: themes[i]!,
    };
  });
  const total = (side: 0 | 1) => scores.reduce((sum, score) => sum + score[side], 0);
  const winner = result ? self : enemy;
  const data: BattleResultData = {
    clothesList: winner?.suitList[1]?.clothesList ?? [],
    result,
    score: total(0),
    rankInfo: rank,
    preRankInfo,
  };
  return { rows, data, totals: [total(0), total(1)] };
}

/** Straight to the result. */
export function showFastResult(reply: SChallenge, ranksBefore: RanksBefore, opponent: Actor): void {
  const { theme: themes = [] } = App.getModel('ArenaModel').getArenaInfo()?.base ?? {};
  const scores = themes.map((theme, i): [number, number] => {
    return [getClothesScore(i + 1, theme, reply.self), getClothesScore(i + 1, theme, reply.enemy)];
  });
  const { rows, data, totals } = resultOf(reply, ranksBefore, opponent, scores);
  App.ViewMgr.open(ViewConf.ArenaBattleTipsView, [rows, data, totals, false, undefined, undefined, opponent]);
}

/** What somebody's outfit for the first or the second theme has scored. */
function getClothesScore(suitNo: number, theme: number, fighter: ChallengeData | null): number {
  const suit = fighter?.suitList[suitNo - 1];
  if (!fighter || !suit) return 0;
  return App.getModel('ArenaModel').getClothesTypeAttr(suit.clothesList, suit.cardSlots, theme, fighter.propValues);
}
