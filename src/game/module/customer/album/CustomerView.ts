import { CustomerEvents } from '#common/events/CustomerEvents';
import { RoomView } from '#common/RoomView';
import { ViewConf } from '#common/ViewConf';
import { AD_ITEM_ID } from '#config/AdType';
import { eItemType } from '#config/itemTypes';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';
import { delayFrame } from '#core/time/wrappers';
import { type Group, type Parts, Tween } from '#engine';

const TABS = '遗留物件|顾客信息|历史记录|顾客留言';
const MESSAGES = 3;
const TURN = 200;
/** The last currency on the bar. */
const COUPONS = 3;

export interface CustomerView extends Parts<'CustomerViewSkin'> {}

/** The album of the guests: what they have left, who they are, what they have told and what they write. */
export class CustomerView extends RoomView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'CustomerViewSkin';
    this.viewStack.removeForDelay();
  }

  protected override initUI(): void {
    super.initUI();
    this.labTitle.text = App._T.find('CustomerTips11');
    this.tabBar.itemRenderer = 'CustomerTab';
    this.tabBar.data = TABS;
    this.tabBar.setCallback(this.turnTo, this);
    const { diamond, goldCoin, starCoin } = AttrEnum;
    this.setMoneyTopBar([
      { attrEnum: diamond, bRunNum: true },
      { attrEnum: goldCoin },
      { attrEnum: starCoin },
      { itemId: AD_ITEM_ID },
    ]);
    const whereFrom = () => App.ViewMgr.open(ViewConf.ItemTips, [AD_ITEM_ID, eItemType.ITEM, null, null, 1]);
    this.bagMoneyTopBar?.bingSpecialAddBtnCb(COUPONS, new CallFunc(whereFrom, this));
    this.viewStack.addBack();
  }

  /** The next leaf. */
  private turnTo(): void {
    const { viewStack, tabBar } = this;
    viewStack.open(tabBar.selectedIndex);
    viewStack.alpha = 0;
    Tween.get<Group>(viewStack, { override: true }).to({ alpha: 1 }, TURN);
  }

  override open(tab = 0, argument?: { type?: unknown }): void {
    super.open();
    this.show(tab, argument);
  }

  @delayFrame(3)
  private show(tab: number, argument?: { type?: unknown }): void {
    this.tabBar.selectedIndex = tab;
    this.viewStack.open(tab, argument?.type ?? argument);
  }

  protected override addModelEvents(): void {
    const { GUEST_TOPIC_CHANGE, GUEST_MESSAGE_CHANGE } = CustomerEvents;
    for (const event of [GUEST_TOPIC_CHANGE, GUEST_MESSAGE_CHANGE]) {
      App.getModel('CustomerModel').addEventListen(event, this.showRed, this, true);
    }
  }

  private showRed(): void {
    this.tabBar.setItemRed(MESSAGES, App.getModel('CustomerModel').getIsRed());
  }
}
