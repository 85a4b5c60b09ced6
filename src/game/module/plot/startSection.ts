import type { StoryLine } from '#common/dialogue/StoryLine';
import { ViewConf } from '#common/ViewConf';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import { ePlotTarget, type PlotSectionConf } from '#config/rows/plot';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import type { DialogueCommonView } from '../dialogue/DialogueCommonView.ts';

/** Plays a section, or plays it again. What the shops have to earn isn't played. */
export function startSection(row: PlotSectionConf): void {
  const [kind, p1] = row.target;
  const isNew = row.id === App.getModel('PlotModel').getSectionId();
  if (kind === ePlotTarget.DIALOGUE) {
    tell(row, { id: p1, isNew }, () => App.getCtrl('PlotCtrl').CPlotFinishDialogue(p1));
  } else if (kind === ePlotTarget.CONTEST) startContest(row, isNew);
}

/** Back to her clothes after a contest that was lost. Who hasn't been in it yet hears its story first. */
export function tryAgain(row: PlotSectionConf): void {
  const rule = PlotConfHelp.getPlotMatchRuleConf(row.id);
  const hasLost = App.getModel('PlotModel').getSuit()?.sectionId === row.id;
  if (rule && hasLost) App.ViewMgr.open(ViewConf.PlotClothesTipsView, [rule]);
  else startSection(row);
}

/** First its story is told. One that has been won is only read again. */
function startContest(row: PlotSectionConf, isNew: boolean): void {
  const rule = PlotConfHelp.getPlotMatchRuleConf(row.id);
  if (!rule) return;
  const dress = () => App.ViewMgr.open(ViewConf.PlotClothesTipsView, [rule]);
  if (!rule.story) return void dress();
  const ctrl = App.getCtrl('PlotCtrl');
  const current = App.getModel('PlotModel').getSectionId();
  const whenOver = () => {
    if (!isNew) return;
    ctrl.CSetSectionData(current, '1');
    dress();
  };
  tell(row, { id: rule.story, isNew, sectionId: current }, whenOver);
  // The player is offered to skip what she has read: the answer must find the dialogue open.
  ctrl.CGetSectionData(current);
}

function tell(row: PlotSectionConf, line: Omit<StoryLine, 'step'>, whenOver: () => void): void {
  const dialogue = App.ViewMgr.open<DialogueCommonView>(
    ViewConf.DialogueCommonView,
    [{ ...line, step: row.target[2] }],
    new CallFunc(whenOver, row),
  );
  dialogue?.setPlotChapters(row.chapterId, row.section);
}
