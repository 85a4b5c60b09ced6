import { ViewConf } from '#common/ViewConf';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import type { ClosetConf } from '#config/rows/closet';
import { App } from '#core/App';

/** The piece without which nobody wins a contest; null where there is none. */
export function mustOf(contest: number): ClosetConf | null {
  const id = PlotConfHelp.getPlotMatchRuleConf(contest)?.clothes;
  return id ? ClosetConfHelp.getClosetConf(id) : null;
}

export const isOwned = ({ id, type }: ClosetConf) => App.getModel('ClosetModel').getClothesData(id, type) !== null;

/** Tells of the piece, or where the player gets it. */
export function explainMust(must: ClosetConf | null): void {
  if (!must) return;
  if (isOwned(must)) App.ViewMgr.open(ViewConf.ClotheTipsView, [must, true]);
  else App.ViewMgr.open(ViewConf.PlotNotDressTipsView, [must]);
}
