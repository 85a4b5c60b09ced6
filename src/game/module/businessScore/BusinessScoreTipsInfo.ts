import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { SlotItem } from '#common/widgets/slots/SlotItem';
import { showAwards } from '#common/widgets/slots/showAwards';
import { BusinessScoreConfHelp } from '#config/helpers/BusinessScoreConfHelp';
import { App } from '#core/App';
import { Ev, type ItemTap, type Parts } from '#engine';
import type { Process } from '#proto/gen/business';

const GLOW = 1600;

export interface BusinessScoreTipsInfo extends Parts<'BusinessScoreTipsInfoSkin'> {}

/** A stage of a shop's score. */
export class BusinessScoreTipsInfo extends BaseItemRender<[process: Process, stage: number]> {
  constructor() {
    super();
    this.skinName = 'BusinessScoreTipsInfoSkin';
  }

  override initData(): void {
    this.addTouchEvent(this.btnStart, this.start);
    this.addEvent(Ev.ITEM_TAP, this.listAwards, ({ row }: ItemTap) => (row as SlotItem).popupItemTips());
  }

  protected override dataChanged(): void {
    const [{ businessId, process }, number] = this._data!;
    const stage = BusinessScoreConfHelp.getBusinessScoreConf(businessId, number)!;
    const isPassed = process >= number;
    this.grpStart.visible = !isPassed;
    this.grpPassed.visible = isPassed;
    // The tutorial points at it.
    this.btnStart.name = isPassed ? '' : 'currBtnStartScoring';
    this.stopFlicker(this.imgGlow);
    if (!isPassed) this.startFlicker(this.imgGlow, GLOW);
    const [first, second] = stage.comment.map(id => BusinessScoreConfHelp.getBusinessScoreCommentDes(businessId, id));
    this.labComment1.text = first!;
    this.labComment2.text = second!;
    showAwards(this.listAwards, stage.award, isPassed);
  }

  private start(): void {
    App.ViewMgr.open(App.ViewConf.NewBusinessScoreAnimTipsView, [this._data![0]]);
  }
}
