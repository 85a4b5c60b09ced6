import { ScheduleConfHelp } from '#config/helpers/ScheduleConfHelp';
import { eItemType, eVirtualType } from '#config/itemTypes';
import { App } from '#core/App';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type DisplayObject, type Group, type Parts, Tween } from '#engine';

/** What lies on the card goes before that folds. */
const FADING = 100;

export interface ScheduleLuckTipsView extends Parts<'ScheduleLuckTipsSkin'> {}

/** What has happened on the trip from which she has just come home. */
export class ScheduleLuckTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ScheduleLuckTipsSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnOk, () => {
      Tween.get<DisplayObject>(this.grpOnCard).to({ alpha: 0 }, FADING);
      this.card.fold(() => this.closeSelf());
    });
  }

  override open(eventId: number, isNew: boolean): void {
    super.open();
    const event = ScheduleConfHelp.getEventConf(eventId)!;
    this.card.data = event;
    this.grpNew.visible = isNew;
    this.card.unfold();
    const { type, id } = event.awards[0]!;
    const isIncome = type === eItemType.MONEY_PT && id === eVirtualType.starCoin;
    const count = this.card.slot.itemData?.getShowNum(!isIncome) ?? 0;
    this.card.slot.setCount(count, count !== 1);
  }

  /** However she leaves it, what it brings is hers. */
  override close(): void {
    super.close();
    App.getCtrl('ScheduleCtrl').CEventAward();
  }
}
