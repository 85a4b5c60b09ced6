import { WeifareEvents } from '#common/events/WeifareEvents';
import { RoomView } from '#common/RoomView';
import { GameWinManager } from '#common/unlock/GameWinManager';
import type { MoneyComData } from '#common/widgets/money/MoneyCom';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import type { EngineEvent, Group, Parts } from '#engine';

const [RECHARGE, CARDS] = [2, 3];
interface Floor {
  sysId: SystemInfo;
  title: string;
  ruleId: number;
  /** Where its pictures lie. */
  room: string;
  ink: string;
  /** The lintel's colour behind a notch. */
  above: string;
}
/** In the order of the pages. */
const FLOORS: readonly Floor[] = [
  { sysId: SystemInfo.WEIFARE_SP_SHOP, title: '商城', ruleId: 6, room: 'market', ink: '#FFFBE0', above: '#A9CF63' },
  {
    sysId: SystemInfo.WEIFARE_EXCHANGE,
    title: '兑换商城',
    ruleId: 7,
    room: 'exchange',
    ink: '#FFE9BE',
    above: '#EE7A5C',
  },
  { sysId: SystemInfo.WEIFARE_RECHARGE, title: '充值', ruleId: 8, room: 'jeweller', ink: '#3F2338', above: '#FFFFFF' },
  { sysId: SystemInfo.WEIFARE_MONTH_CARD, title: '月卡', ruleId: 9, room: 'clutch', ink: '#FFFBEA', above: '#6FD3CD' },
];
/** In the same order. That of the floor on which she enters has its pictures when the doors open. */
const PAGES = ['ShopPanel', 'ExchangePanel', 'RechargePanel', 'MonthCardPanel'];

export interface ExchangeSysView extends Parts<'ExchangeSysViewSkin'> {}

/**
 * The department store: four floors, and the lift between them. The pages fill the bar of currencies:
 * `App.ViewMgr.getView<ExchangeSysView>('ExchangeSysView')?.setMoneyTopBar(…)`.
 */
export class ExchangeSysView extends RoomView {
  protected lastIndex = 0;

  constructor(layer: Group, floor = 0) {
    super(layer);
    this.skinName = 'ExchangeSysViewSkin';
    this.__loadGroups = [`res_ux_${PAGES[floor]}`];
    this.viewStack.removeForDelay();
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnBack, this.closeSelf);
    this.tabBar.data = '商城|兑换|充值|月卡';
    this.tabBar.setCallback(this.onTabTouch, this);
  }

  /** A floor that is still closed gives way to the first one that is open. */
  override open(tab?: number, ...params: unknown[]): void {
    super.open();
    this.viewStack.addBack();
    this.updateTabBarName();
    const isOpen = (floor?: Floor) => Boolean(floor && GameWinManager.getIsOpen(floor.sysId, false));
    const first = Math.max(0, FLOORS.findIndex(isOpen));
    const index = tab === undefined || isOpen(FLOORS[tab]) ? (tab ?? 0) : first;
    this.tabBar.selectedIndex = index;
    this.show(index, params.slice(0, 2));
  }

  protected override addModelEvents(): void {
    const welfare = App.getModel('WeifareModel');
    welfare.addEventListen(WeifareEvents.ACTOR_VIP_INFO_CHANGE, this.updateRed2, this, true);
    welfare.addEventListen(WeifareEvents.ACTOR_PRIVILEGE_CARD_CHANGE, this.updateRed3, this, true);
  }

  /** Above the way back and the title. */
  override setMoneyTopBar(cells: readonly MoneyComData[]): void {
    super.setMoneyTopBar(cells);
    if (this.bagMoneyTopBar) this.bagMoneyTopBar.top = 0;
  }

  // ---- the lift

  private updateTabBarName(): void {
    for (const [i, { sysId }] of FLOORS.entries()) {
      this.tabBar.setItemShow(i, GameWinManager.getIsShow(sysId));
      this.tabBar.setItemGray(i, !GameWinManager.getIsOpen(sysId, false));
    }
  }

  private updateRed2(): void {
    this.tabBar.setItemRed(RECHARGE, WeifareConfHelp.getPrivilegeAllRed());
  }

  private updateRed3(): void {
    this.tabBar.setItemRed(CARDS, WeifareConfHelp.getPrivilegeCardAllRed());
  }

  private onTabTouch(event: EngineEvent): void {
    const index = this.tabBar.selectedIndex;
    if (GameWinManager.getIsOpen(FLOORS[index]!.sysId)) this.show(index);
    else event.preventDefault();
  }

  private show(index: number, params: unknown[] = []): void {
    this.lastIndex = index;
    // After a way to elsewhere she comes back to this floor.
    App.ViewMgr.setViewParam(this.viewKey, [index, ...params]);
    this.viewStack.open(index, ...params);
    this.updateTitleName();
    this.updataRule();
  }

  private updateTitleName(): void {
    const { room, title, ink, above } = FLOORS[this.lastIndex]!;
    this.imgLintel.source = `assets/ui/places/${room}/lintel.png`;
    this.rectAbove.fill = above;
    Object.assign(this.labTitle, { text: title, textColor: ink });
  }

  private updataRule(): void {
    this.ruleBtn.ruleId = FLOORS[this.lastIndex]!.ruleId;
    this.ruleBtn.visible = this.lastIndex >= RECHARGE;
  }
}
