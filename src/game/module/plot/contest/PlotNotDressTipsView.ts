import { GameWinManager } from '#common/unlock/GameWinManager';
import { ViewConf } from '#common/ViewConf';
import { ClothesMakeConfHelp, ClothesMakeItemState } from '#config/helpers/ClothesMakeConfHelp';
import { eItemType } from '#config/itemTypes';
import type { ClosetConf } from '#config/rows/closet';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { formatLang } from '#core/texts/StringUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';

export interface PlotNotDressTipsView extends Parts<'PlotNotDressTipsViewSkin'> {}

/** A contest asks for a piece that she doesn't own: it leads to where that is made, and back into the contest. */
export class PlotNotDressTipsView extends BaseUxView {
  private piece!: ClosetConf;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'PlotNotDressTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.title = App._T.find('TITLE24');
    this.addTouchEvent(this.btnGoto, this.make);
    for (const button of [this.btnBack, this.eBackBtn]) this.addTouchEvent(button, this.leave);
  }

  override open(piece: ClosetConf): void {
    super.open();
    this.piece = piece;
    this.labDes.textFlow = App.TextFlowMaker.generateTextFlow(formatLang(App._T.find('plotTips8'), piece.name));
    this.baseSlot.data = { type: eItemType.CLOTHES, id: piece.id, count: 1 };
    this.labName.text = piece.name;
  }

  private leave(): void {
    App.ViewMgr.close('DialogueCommonView');
    this.closeSelf();
  }

  private make(): void {
    const { id, suitId } = this.piece;
    const drawing = ClothesMakeConfHelp.getSuitDrawingConf(suitId);
    if (!drawing) App.TipsCtrl.popTip(App._T.find('PopTips30'));
    else {
      const isDressing = App.ViewMgr.isShow('PlotClothesTipsView');
      const rule = App.ViewMgr.getViewParam('PlotClothesTipsView');
      const back = isDressing ? new CallFunc(() => App.ViewMgr.open(ViewConf.PlotClothesTipsView, rule), App) : null;
      // Not before it is sure that something takes its place.
      const go = () => {
        for (const key of ['PlotClothesTipsView', 'PlotRecommendTipsView']) App.ViewMgr.close(key);
      };
      if (App.getModel('ClothesMakeModel').getIsDrawings(suitId)) {
        go();
        App.ViewMgr.open(
          ViewConf.ClothesMakeDetail,
          [{ cfg: drawing, closetId: id, state: ClothesMakeItemState.NORMAL }],
          back,
        );
      } else GameWinManager.setWinID(SystemInfo.CLOTHES_MAKE, [id], back, new CallFunc(go, this));
    }
    this.leave();
  }
}
