import { RoomView } from '#common/RoomView';
import { eRunActionType } from '#common/widgets/BaseItemRender';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { Ev, type Group, type Parts } from '#engine';
import { GuardHeartModel } from '../GuardHeartModel.ts';

export interface GuardHeartView extends Parts<'GuardHeartViewSkin'> {}

/** The album of memories. */
export class GuardHeartView extends RoomView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'GuardHeartViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.setMoneyTopBar([{ attrEnum: AttrEnum.diamond, bRunNum: true }, { attrEnum: AttrEnum.starCoin }]);
    this.addTouchEvent(this.btnBack, this.closeSelf);
    this.addEvent(Ev.CHANGE, this.tabBar, this.chooseTab);
  }

  protected override addModelEvents(): void {
    this.cards.addEventListen(GuardHeartModel.GUARDHEART_LIST_CHANGE, () => this.show(eRunActionType.Null), this);
  }

  override open(): void {
    super.open();
    this.tabBar.selectedIndex = this.cards.cardType = 0;
    this.show(eRunActionType.EnterEff4);
  }

  private get cards() {
    return App.getModel('GuardHeartModel');
  }

  /** All cards, or those of one attribute. */
  private chooseTab(): void {
    App.SoundMgr.playUIClick();
    this.cards.cardType = this.tabBar.selectedIndex;
    this.scroller.stop();
    this.list.scrollY = 0;
    this.list.source = [];
    this.show(eRunActionType.EnterEff4);
  }

  private show(entrance: eRunActionType): void {
    const cards = this.cards.getCardList();
    this.list.updateSource(cards, entrance);
    this.grpEmpty.visible = !cards.length;
  }
}
