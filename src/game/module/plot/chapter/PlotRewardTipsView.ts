import { PlotEvents } from '#common/events/PlotEvents';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { SlotItem } from '#common/widgets/slots/SlotItem';
import { showAwards } from '#common/widgets/slots/showAwards';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import type { PlotSectionAwardConf } from '#config/rows/plot';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { formatLang } from '#core/texts/StringUtils';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Group, type ItemTap, type Parts } from '#engine';

export interface PlotRewardTipsView extends Parts<'PlotRewardTipsViewSkin'> {}

/** What a chapter gives besides, to whoever comes so far. */
export class PlotRewardTipsView extends BaseUxView {
  private chapterId = 0;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'PlotRewardTipsViewSkin';
  }

  override open(chapterId: number): void {
    this.chapterId = chapterId;
    this.title = App._T.find('TITLE25');
    super.open();
  }

  protected override addModelEvents(): void {
    App.getModel('PlotModel').addEventListen(PlotEvents.PLOT_INFO_CHANGE, this.show, this, true);
  }

  private show(): void {
    UxUtils.setList(this.list, PlotConfHelp.getPlotSectionAwardList(this.chapterId));
  }
}

export interface PlotRewardTipsList extends Parts<'PlotRewardTipsListSkin'> {}

export class PlotRewardTipsList extends BaseItemRender<PlotSectionAwardConf> {
  constructor() {
    super();
    this.skinName = 'PlotRewardTipsListSkin';
  }

  override initData(): void {
    this.addEvent(Ev.ITEM_TAP, this.listAwards, ({ row }: ItemTap) => {
      if (!PlotConfHelp.isClaimable(this._data!)) (row as SlotItem).popupItemTips();
    });
  }

  /** While there is something to claim, a tap anywhere claims it. */
  protected override onClick(): void {
    if (!PlotConfHelp.isClaimable(this._data!)) return;
    App.SoundMgr.playUIGetAward();
    App.getCtrl('PlotCtrl').CPlotGetAward(this._data!.sectionId);
  }

  protected override dataChanged(): void {
    const { sectionId, awards } = this._data!;
    const section = PlotConfHelp.getPlotSectionConf(sectionId)!;
    const isClaimed = App.getModel('PlotModel').getIsAward(sectionId);
    const isClaimable = PlotConfHelp.isClaimable(this._data!);
    this.eTipsLabel.text = formatLang(App._T.find('plotTips7'), section.chapterId, section.section);
    this.imgFlag.alpha = App.getModel('PlotModel').isPassed(sectionId) ? 1 : 0.25;
    this.imgGround.source = isClaimable ? 'kit_json.card_on' : 'kit_json.well';
    this.btnGet.visible = isClaimable;
    if (isClaimable) this.mcSucceed.play();
    else this.mcSucceed.stop();
    this.labState.text = isClaimable ? '' : isClaimed ? '已领取' : '还没到';
    RedPointUtils.showRedPoint2(this.btnGet, isClaimable);
    showAwards(this.listAwards, awards, isClaimed);
  }
}
