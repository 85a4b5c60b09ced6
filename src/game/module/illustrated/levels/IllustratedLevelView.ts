import { ClosetEvents } from '#common/events/ClosetEvents';
import { RoomView } from '#common/RoomView';
import { eRunActionType } from '#common/widgets/BaseItemRender';
import { IllustratedConfHelp, type TypeSuitItem } from '#config/helpers/IllustratedConfHelp';
import { App } from '#core/App';
import { delayFrame } from '#core/time/wrappers';
import { Ev, type Group, type ItemTap, type Parts } from '#engine';
import { IllustratedModel } from '../IllustratedModel.ts';

export interface IllustratedLevelView extends Parts<'IllustratedLevelViewSkin'> {}

/** The bound volumes: what the player has collected makes all clothes of its kind worth more. */
export class IllustratedLevelView extends RoomView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'IllustratedLevelViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnBack, this.closeSelf);
    this.addEvent(Ev.ITEM_TAP, this.list, this.openBook);
  }

  protected override addModelEvents(): void {
    App.getModel('ClosetModel').addEventListen(ClosetEvents.ILLUSTRATED_UPDATE_CLOTHE, this.updataList, this);
    const handbook = App.getModel('IllustratedModel');
    handbook.addEventListen(IllustratedModel.ILLUSTRATION_INFO_CHANGE, this.updataList, this);
    handbook.addEventListen(IllustratedModel.ILLUSTRATION_LEVEL_CHANGE, this.updataList, this);
  }

  override open(): void {
    super.open();
    this.list.updateSource(IllustratedConfHelp.getTypeSuitList(), eRunActionType.EnterEff1);
  }

  @delayFrame(1)
  private updataList(): void {
    this.list.updateSource(IllustratedConfHelp.getTypeSuitList(), eRunActionType.Null);
  }

  private openBook({ item }: ItemTap<TypeSuitItem>): void {
    App.SoundMgr.playUIClick();
    App.ViewMgr.open(App.ViewConf.IllustratedLevelTipsView, [item]);
  }
}
