import type { GuideConst } from '#common/guide/GuideConst';
import { NewGuideMgr } from '#common/guide/NewGuideMgr';
import { NewGuideView } from '#common/guide/NewGuideView';
import { ViewConf } from '#common/ViewConf';
import { GuideConfHelp } from '#config/helpers/GuideConfHelp';
import type { GuideArea } from '#config/rows/guide';
import { App } from '#core/App';
import { isOn, number } from './words.ts';

type Command = (words: readonly string[]) => void;

/** Draws on the tutorial's overlay, without a tutorial. */
function draw(act: (view: NewGuideView) => void): void {
  const { ViewMgr } = App;
  const view = ViewMgr.getView<NewGuideView>('NewGuideView') ?? ViewMgr.open<NewGuideView>(ViewConf.NewGuideView);
  if (view) act(view);
}

function showTouches(on: boolean): void {
  NewGuideView.bShowMarkArea = on;
  App.ViewMgr.getView<NewGuideView>('NewGuideView')?.showGrpMarkColor();
}

function showArea(area: GuideArea): void {
  draw(view => {
    showTouches(true);
    view.setOperationArea(area);
  });
}

const areaOf = (words: readonly string[]) => words.map(number) as GuideArea;

/** For whoever writes tutorials: places can be tried before they stand in the table. */
export const guideCommands: [name: string, run: Command][] = [
  ['showGuideArea', ([on]) => showTouches(isOn(on))],
  ['inputGuideArea', words => showArea(areaOf(words))],
  [
    'showStepGuideArea',
    ([guide, step]) => {
      const area = GuideConfHelp.getGuideInfoConf(number(guide), number(step))?.area;
      if (area?.length) showArea(area);
      else App.TipsCtrl.popTip(`指引${guide} ${step} 未配置点击区`);
    },
  ],
  ['inputArrowPos', words => draw(view => view.setArrowByArea(areaOf(words)))],
  ['inputLightEffPos', words => draw(view => view.setLightEffByArea(areaOf(words.slice(0, 5)), number(words[5]) || 1))],
  [
    'testGuide',
    ([guide, type, step]) =>
      NewGuideMgr.getInstance().testGuide(number(guide), number(type) as GuideConst, number(step) || 1),
  ],
  [
    'testNewBird',
    ([on]) => {
      NewGuideMgr.getInstance().bOpenGuide = isOn(on);
    },
  ],
];
