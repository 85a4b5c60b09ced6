import { ClosetEvents } from '#common/events/ClosetEvents';
import { RoomView } from '#common/RoomView';
import { eRunActionType } from '#common/widgets/BaseItemRender';
import { IllustratedConfHelp } from '#config/helpers/IllustratedConfHelp';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { formatLang } from '#core/texts/StringUtils';
import { delayFrame } from '#core/time/wrappers';
import type { Group, Parts } from '#engine';
import { IllustratedModel } from './IllustratedModel.ts';

export interface IllustratedView extends Parts<'IllustratedViewSkin'> {}

/** The news-stand: all suits that there are, each with its own issue of the magazine. */
export class IllustratedView extends RoomView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'IllustratedViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.setMoneyTopBar([{ attrEnum: AttrEnum.diamond, bRunNum: true }, { attrEnum: AttrEnum.starCoin }]);
    this.eProgressBar.slideDuration = 0;
    this.addTouchEvent(this.btnBack, this.closeSelf);
  }

  protected override addModelEvents(): void {
    const handbook = App.getModel('IllustratedModel');
    handbook.addEventListen(IllustratedModel.ILLUSTRATION_INFO_CHANGE, this.updateList, this);
    handbook.addEventListen(IllustratedModel.ILLUSTRATION_GETAWARD_CHANGE, this.updateList, this);
    App.getModel('ClosetModel').addEventListen(ClosetEvents.ADD_CLOTHE, this.updateList, this);
  }

  /** With a suit it opens at that suit's page. */
  override open(suitId?: number): void {
    super.open();
    this.list.source = [];
    this.show(eRunActionType.EnterEff4);
    const isKnown = IllustratedConfHelp.getSuitConfs().some(({ id }) => id === suitId);
    if (isKnown) App.ViewMgr.open(App.ViewConf.IllustratedDetailsView, [suitId]);
  }

  @delayFrame(1)
  private updateList(): void {
    this.show(eRunActionType.Null);
  }

  private show(entrance: eRunActionType): void {
    const suits = IllustratedConfHelp.getSuitConfs();
    const complete = suits.filter(({ id }) => IllustratedConfHelp.isComplete(id)).length;
    this.list.updateSource(suits, entrance);
    this.eProgressBar.maximum = suits.length;
    this.eProgressBar.value = complete;
    const percent = Math.floor((1000 * complete) / suits.length) / 10;
    this.labCollect.text = formatLang('套装收集度：{0}%({1}/{2})', percent, complete, suits.length);
  }
}
