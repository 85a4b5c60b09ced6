import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { App } from '#core/App';
import type { AttrEnum } from '#core/AttrEnum';
import { registerClasses } from '#core/classes';
import { overLengthChangeEx } from '#core/numbers/numberTexts';
import { getAttrIconPath } from '#core/res/iconPaths';
import { addButtonShader } from '#core/utils/touch';
import type { Parts, StageTouch } from '#engine';
import { coinStore, type EarnedCoin, isEarned } from '../../buy/coinStore.ts';
import { attributeValue } from '../../buy/money.ts';
import { BaseItemRender } from '../BaseItemRender.ts';
import { canAddMoney } from './moneyActions.ts';

/** A cell of the currency bar: an attribute of the player, an item that she owns, or whatever its window says. */
export class MoneyComData {
  attrEnum?: AttrEnum;
  /** The amount rolls to the next one. */
  bRunNum?: boolean;
  itemId?: number;
  /** With `itemId`: the "+" sells the item. */
  storeType?: number;
  /** The icon of a cell that is neither. */
  specialMoneyUrl?: string;
  count?: number | string;
}

/** The amount has this size, unless it is too long for its room. */
const SIZE = 22;
const ROOM = 105;
/** How far it stands from the right edge. */
const BESIDE_ADD = 48;
const ALONE = 22;
/** What the icon and the "+" take. */
const BESIDE = 93;

export interface MoneyCom extends Parts<'MoneyComSkin'> {}

export class MoneyCom extends BaseItemRender<MoneyComData> {
  storeType: number | undefined;
  private addBtnCb: ((index: number) => void) | null = null;
  private cbObj: unknown = null;
  /** Whose amount rolls. */
  private rolling: AttrEnum | undefined;

  constructor() {
    super();
    this.skinName = 'MoneyComSkin';
    addButtonShader(this.btnAdd);
  }

  static getMoneyComData({ attrEnum, bRunNum, specialMoneyUrl, count }: MoneyComData): MoneyComData {
    return Object.assign(new MoneyComData(), { attrEnum, bRunNum, specialMoneyUrl, count });
  }

  /** Called with the cell's index at every tap of its "+". */
  bindAddBtnCb(handler: (index: number) => void, receiver: unknown): void {
    this.addBtnCb = handler;
    this.cbObj = receiver;
  }

  protected override onAdded(): void {
    super.onAdded();
    this.addTouchEvent(this.btnAdd, this.tappedAdd);
  }

  private tappedAdd(touch: StageTouch): void {
    // The cell itself has another meaning.
    touch.stopPropagation();
    this.addBtnCb?.call(this.cbObj, this.itemIndex);
  }

  protected override dataChanged(): void {
    const { attrEnum, itemId, storeType, specialMoneyUrl = '', count = 0 } = this._data ?? {};
    this.progress.visible = this.clipPro.visible = false;
    this.storeType = storeType;
    this.btnAdd.visible = true;
    if (attrEnum) this.showAttribute(attrEnum);
    else if (itemId) {
      this.showIcon(ItemConfHelp.getItemIcon(ItemConfHelp.getItemConf(itemId)));
      this.showAmount(App.getModel('BagModel').getItemNum(itemId) ?? 0);
    } else {
      this.showIcon(specialMoneyUrl);
      this.showAmount(count);
    }
    this.labText.right = this.labRunNum.right = this.btnAdd.visible ? BESIDE_ADD : ALONE;
  }

  private showAttribute(attribute: AttrEnum): void {
    const amount = attributeValue(attribute);
    this.showIcon(getAttrIconPath(attribute));
    this.showAmount(amount);
    if (isEarned(attribute)) this.showCapacity(attribute);
    this.btnAdd.visible = canAddMoney(attribute);
  }

  private showIcon(source: string): void {
    const { attrEnum, itemId } = this._data ?? {};
    // Pictures of items fill more of their square.
    this.imgMoneyIcon.width = this.imgMoneyIcon.height = itemId && !attrEnum ? 35 : 36;
    if (this.imgMoneyIcon.source !== source) this.imgMoneyIcon.source = source;
  }

  /** How full the player's store of a coin is. */
  private showCapacity(coin: EarnedCoin): void {
    const { percent, isFull } = coinStore(coin);
    this.progress.value = percent;
    this.progress.visible = true;
    this.clipPro.visible = isFull;
  }

  private showAmount(amount: number | string): void {
    const rolls = Boolean(this._data?.bRunNum);
    const text = String(!rolls && typeof amount === 'number' ? overLengthChangeEx(amount, 3, false) : amount);
    // The rolling number still shows the one before.
    this.labText.size = SIZE;
    this.labText.text = text;
    const room = Math.min(ROOM, this.width - BESIDE);
    const size = Math.min(Math.floor((room / this.labText.textWidth) * SIZE * 10) / 10, SIZE);
    this.labText.size = this.labRunNum.labText.size = size;
    this.labText.visible = !rolls;
    this.labRunNum.visible = rolls;
    if (!rolls) return;
    // Another currency has nothing to roll from.
    if (this.rolling !== this._data!.attrEnum) this.labRunNum.text = '';
    this.rolling = this._data!.attrEnum;
    this.labRunNum.text = text;
  }
}

registerClasses({ MoneyCom, MoneyComData });
