import type { AttrEnum } from '#core/AttrEnum';
import { formatLang } from '#core/texts/StringUtils';
import type { DisplayObject, Label } from '#engine';
import { coinStore, type EarnedCoin, speedOf } from '../../buy/coinStore.ts';

const TEMPLATE = '{0}/时';
const SIZE = 22;
const ROOM = 125;

/** What the shops earn an hour of one coin, or that the player's store of it is full. */
export class Income {
  constructor(
    readonly coin: EarnedCoin,
    private readonly grpRate: DisplayObject,
    private readonly labRate: Label,
    private readonly labFull: Label,
  ) {}

  get speed(): AttrEnum {
    return speedOf(this.coin);
  }

  showRate(): void {
    const { labRate } = this;
    labRate.text = formatLang(TEMPLATE, coinStore(this.coin).rate);
    labRate.size = SIZE;
    labRate.size = Math.min(Math.floor((ROOM / labRate.textWidth) * SIZE * 10) / 10, SIZE);
    this.showCapacity();
  }

  showCapacity(): void {
    const { isFull } = coinStore(this.coin);
    this.labFull.visible = isFull;
    this.grpRate.visible = !isFull;
  }
}
