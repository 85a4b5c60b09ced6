import { balanceOf } from '#common/buy/money';
import { ArenaEvents } from '#common/events/ArenaEvents';
import { GuildEvents } from '#common/events/GuildEvents';
import { PassCheckEvents } from '#common/events/PassCheckEvents';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { MoneyCom } from '#common/widgets/money/MoneyCom';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { ShopGoodsConfHelp } from '#config/helpers/ShopGoodsConfHelp';
import { ItemDataFactory } from '#config/ItemData';
import { eItemType } from '#config/itemTypes';
import { eStoreType } from '#config/rows/shop';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { fadeIn } from '#core/windows/fadeOut';
import { Collection, Ease, type EngineEvent, type Group, type Parts, Tween } from '#engine';
import type { ExchangeSysView } from '../lift/ExchangeSysView.ts';

const HEARTS = [AttrEnum.starCoin];
/** By tabs: what the shop takes, and what else she sees in her purse. */
const SHOPS = [
  {
    sysId: SystemInfo.WEIFARE_PASS_CHECK,
    label: '课程充电站',
    coin: 'courseCoin',
    store: eStoreType.PASS_CHECK,
    coins: [eItemType.PASS_COIN],
    others: HEARTS,
  },
  {
    sysId: SystemInfo.ARENA,
    label: '天梯商店',
    coin: 'arenaCoin',
    store: eStoreType.ARENA,
    coins: [eItemType.ARENA_COIN, eItemType.ARENA_PRE_COIN],
    others: [],
  },
  {
    sysId: SystemInfo.GUILD,
    label: '联盟商店',
    coin: 'guildCoin',
    store: eStoreType.GUILD,
    coins: [eItemType.GUILD_COIN],
    others: HEARTS,
  },
];
const [COURSE, ARENA] = [0, 1];

/** The beam swings when other coins are laid down. */
const SWING = [4, -2.4, 1, 0];
const SWING_MS = 225;

export interface ExchangePanel extends Parts<'ExchangePanelSkin'> {}

/** The exchange: three shops that take coins which only playing brings. */
export class ExchangePanel extends BaseUxComponent {
  protected lastIndex = 0;

  constructor() {
    super();
    this.skinName = 'ExchangePanelSkin';
    this.viewStack.removeForDelay();
  }

  protected override initUI(): void {
    this.tabBar.data = new Collection(SHOPS);
    this.tabBar.setCallback(this.onTabTouch, this);
  }

  /** A shop that is still closed gives way to the first one that is open. */
  open(shop = COURSE, ...params: unknown[]): void {
    this.viewStack.addBack();
    for (const index of SHOPS.keys()) this.tabBar.setItemShow(index, isOpen(index));
    if (GameWinManager.getIsOpen(SystemInfo.ARENA, false)) App.getCtrl('ArenaCtrl').CArenaInfo();
    const first = [...SHOPS.keys()].find(isOpen) ?? (AppVars.isAd ? ARENA : COURSE);
    App.getModel('ArenaModel').addEventListen(ArenaEvents.ARENA_SHOPINFO_CHANGE, this.updateTopBar, this);
    App.getModel('PassCheckModel').addEventListen(PassCheckEvents.PASS_UPDATA_COIN_CHANGE, this.updateTopBar, this);
    App.getModel('GuildModel').addEventListen(GuildEvents.GUILD_UPDATE_COIN_CHANGE, this.updateTopBar, this);
    this.tabBar.selectedIndex = isOpen(shop) ? shop : first;
    this.show(...params);
  }

  private onTabTouch(event: EngineEvent): void {
    if (GameWinManager.getIsOpen(SHOPS[this.tabBar.selectedIndex]!.sysId)) this.show();
    else event.preventDefault();
  }

  private show(...params: unknown[]): void {
    this.lastIndex = this.tabBar.selectedIndex;
    this.viewStack.open(this.lastIndex, ...params);
    // After a way to elsewhere she comes back to this shop.
    App.ViewMgr.setViewParam('ExchangeSysView', [1, this.lastIndex]);
    this.showPurse();
    this.imgBanner.source = `weifare_banner0${this.lastIndex + 1}_png`;
    this.weigh();
  }

  /** Its coins lie in one pan, its best piece in the other. */
  private weigh(): void {
    const { coin, store } = SHOPS[this.lastIndex]!;
    const [best] = ShopGoodsConfHelp.getShopGoodsConfByItemType(store);
    const item = best && ItemDataFactory.getItemDataBySerData(best.goods[0]!);
    this.imgCoins.source = `assets/ui/places/exchange/${coin}.png`;
    this.imgBest.source = item ? ItemConfHelp.getItemIcon(item.itemConfig, item.type) : '';
    fadeIn(this.imgCoins);
    const swing = Tween.get<Group>(this.grpBeam, { override: true }).set({ rotation: 0 });
    for (const rotation of SWING) swing.to({ rotation }, SWING_MS, Ease.sineInOut);
  }

  // ---- the purse

  private get store(): ExchangeSysView | undefined {
    return App.ViewMgr.getView<ExchangeSysView>('ExchangeSysView');
  }

  private showPurse(): void {
    const { coins, others } = SHOPS[this.lastIndex]!;
    const cell = MoneyCom.getMoneyComData;
    this.store?.setMoneyTopBar([
      cell({ attrEnum: AttrEnum.diamond, bRunNum: true }),
      ...others.map(attrEnum => cell({ attrEnum })),
      ...coins.map(type => {
        return cell({
          specialMoneyUrl: ItemDataFactory.getItemData(0, type).iconPath,
          count: balanceOf({ type, id: 0 }),
        });
      }),
    ]);
    for (const [i, type] of coins.entries()) {
      const explain = () => App.ViewMgr.open(App.ViewConf.ItemTips, [0, type, null, null, 1]);
      this.store?.bagMoneyTopBar?.bingSpecialAddBtnCb(1 + others.length + i, new CallFunc(explain, this));
    }
  }

  private updateTopBar(): void {
    const { coins, others } = SHOPS[this.lastIndex]!;
    for (const [i, type] of coins.entries()) {
      this.store?.bagMoneyTopBar?.updateSpecialMoney(1 + others.length + i, balanceOf({ type, id: 0 }));
    }
  }
}

/** Beside adverts there is no course. */
function isOpen(index: number): boolean {
  const shop = SHOPS[index];
  return Boolean(shop) && !(index === COURSE && AppVars.isAd) && GameWinManager.getIsOpen(shop!.sysId, false);
}
