import type { ViewConf } from '#common/ViewConf';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';

const CONTEST = 18;
const rule = () => PlotConfHelp.getPlotMatchRuleConf(CONTEST)!;

/** What the windows of this feature are opened with by those who only want to see them. */
export default {
  PlotClothesTipsView: () => [rule()],
  PlotRecommendTipsView: () => [PlotConfHelp.getPlotSectionConf(CONTEST), 1, 2600, rule().clothes],
  PlotAddSpeedTipsView: () => [1],
  PlotRewardTipsView: () => [3],
  PlotNotDressTipsView: () => [ClosetConfHelp.getClosetConf(110012)],
} satisfies Partial<Record<keyof typeof ViewConf, () => unknown[]>>;
