import type { ViewConf } from '#common/ViewConf';
import { ClosetConfHelp } from '#config/ClosetConfHelp';
import { PlotConfHelp } from '#config/PlotConfHelp';

const CONTEST = 18;
const rule = () => PlotConfHelp.getPlotMatchRuleConf(CONTEST)!;

/** What the windows of this feature are opened with by those who only want to see them. */
export default {
  PlotClothesTipsView: () => [rule()],
  PlotNotDressTipsView: () => [ClosetConfHelp.getClosetConf(110012)],
} satisfies Partial<Record<keyof typeof ViewConf, () => unknown[]>>;
