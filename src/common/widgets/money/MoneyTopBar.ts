import { eBagType } from '#config/itemTypes';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import type { CallFunc } from '#core/CallFunc';
import { registerClasses } from '#core/classes';
import { Log } from '#core/Log';
import { RoleAttrConst } from '#core/RoleAttrConst';
import { UxUtils } from '#core/stage/UxUtils';
import { delayFrame } from '#core/time/wrappers';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { Collection, Ev, type Image, type ItemTap, List, type Parts, type Row, TileLayout } from '#engine';
import { AchieveEvents } from '../../events/AchieveEvents.ts';
import { BagEvents } from '../../events/BagEvents.ts';
import type { MoneyCom, MoneyComData } from './MoneyCom.ts';
import { addMoney, explainMoney } from './moneyActions.ts';

/** Beside a short title the screen has room for three of the narrow cells. */
const [WIDE, NARROW] = [200, 172];

/** The bar's cells, whose "+" it hears. */
export class MoneyList extends List {
  onAdd: ((index: number) => void) | null = null;

  protected override bindRow(row: Row, index: number): void {
    (row as MoneyCom).bindAddBtnCb(i => this.onAdd?.(i), this);
    row.width = this.rowCount > 2 && !(this.layout instanceof TileLayout) ? NARROW : WIDE;
    super.bindRow(row, index);
  }
}

export interface MoneyTopBar extends Parts<'MoneyTopBarSkin'> {}

/** The currencies at the top of a window, which follow the player's purse and bag by themselves. */
export class MoneyTopBar extends BaseUxComponent {
  /** All that stand on the stage, some of them beneath windows. */
  static readonly onStage = new Set<MoneyTopBar>();

  moneyData = new Collection<MoneyComData>();
  /** What windows have tied to a cell's "+", by its index. */
  private readonly cbMapping = new Map<number, CallFunc>();
  private itemIdArr: number[] = [];
  private readonly redraws = new Map<AttrEnum, () => void>();
  private readonly changedItems = new Set<number>();

  constructor() {
    super();
    this.skinName = 'MoneyTopBarSkin';
    this.clear();
    this.dgpMoneyList.onAdd = index => this.tappedAdd(index);
    this.dgpMoneyList.on(Ev.ITEM_TAP, this.tappedCell, this);
  }

  protected override onAdded(): void {
    super.onAdded();
    MoneyTopBar.onStage.add(this);
  }

  protected override onRemoved(): void {
    super.onRemoved();
    MoneyTopBar.onStage.delete(this);
  }

  /** Shows these cells. What was tied to the former ones is forgotten. */
  setShow(cells: readonly MoneyComData[], clear: boolean): void {
    if (clear) this.clear();
    this.cbMapping.clear();
    this.itemIdArr = cells.flatMap(({ attrEnum, itemId }) => (attrEnum || !itemId ? [] : itemId));
    UxUtils.replaceAC(this.moneyData, cells);
    for (const { attrEnum } of cells) if (attrEnum) this.follow(attrEnum);
    if (!this.itemIdArr.length) return;
    const bag = App.getModel('BagModel');
    for (const event of [BagEvents.ADD_ITEMS, BagEvents.UPDATE_ITEMS, BagEvents.DEL_ITEM]) {
      bag?.addEventListen(bag.getSubEvent(event, eBagType.ipBag), this.itemsChanged, this);
    }
  }

  clear(): void {
    this.moneyData = new Collection();
    this.dgpMoneyList.collection = this.moneyData;
  }

  /** The "+" of this cell also runs a callback, before its own action. */
  bingSpecialAddBtnCb(index: number, callback: CallFunc): void {
    this.cbMapping.set(index, callback);
  }

  updateSpecialMoney(index: number, count: number | string): void {
    const cell = this.moneyData.getItemAt(index);
    if (!cell) return Log.trace(`检查逻辑，当前更新了不存在的货币:${index}`);
    cell.count = count;
    this.moneyData.updateAt(index);
  }

  updateMoney(attribute: AttrEnum): void {
    const index = this.indexOf(attribute);
    if (index >= 0) this.moneyData.updateAt(index);
  }

  getMoneyIcon(attribute: AttrEnum): Image | null {
    return this.dgpMoneyList.getRow<MoneyCom>(this.indexOf(attribute))?.imgMoneyIcon ?? null;
  }

  private get cells(): readonly MoneyComData[] {
    return this.dgpMoneyList.items as MoneyComData[];
  }

  private indexOf(attribute: AttrEnum): number {
    return this.cells.findIndex(cell => cell.attrEnum === attribute);
  }

  private follow(attribute: AttrEnum): void {
    // The same function each time, so that a bar that is set anew listens once.
    const redraw = this.redraws.get(attribute) ?? (() => this.updateMoney(attribute));
    this.redraws.set(attribute, redraw);
    App.models.RoleModel?.addEventListen(RoleAttrConst.getAttrEvent(attribute), redraw, this);
    if (attribute !== AttrEnum.goldCoin && attribute !== AttrEnum.starCoin) return;
    App.models.AchieveModel?.addEventListen(AchieveEvents.ACTOR_UPDATA_MAXPT, redraw, this);
  }

  private itemsChanged(items: readonly { id: number }[]): void {
    for (const { id } of items) this.changedItems.add(id);
    this.redrawItems();
  }

  /** Once for all changes of a frame. */
  @delayFrame(1)
  private redrawItems(): void {
    this.cells.forEach(({ attrEnum, itemId }, index) => {
      if (!attrEnum && itemId && this.changedItems.has(itemId)) this.moneyData.updateAt(index);
    });
    this.changedItems.clear();
  }

  private tappedAdd(index: number): void {
    this.cbMapping.get(index)?.exen();
    const cell = this.moneyData.getItemAt(index);
    if (cell) addMoney(cell);
  }

  private tappedCell({ item }: ItemTap<MoneyComData>): void {
    explainMoney(item.attrEnum);
  }
}

registerClasses({ MoneyList, MoneyTopBar });
