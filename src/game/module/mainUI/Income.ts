import { table } from '#config/ConfigUtil';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { formatLang } from '#core/utils/StringUtils';
import type { DisplayObject, Label } from '#engine';

const TEMPLATE = '{0}/时';
const SIZE = 22;
const ROOM = 125;

const MEASURES = {
  [AttrEnum.goldCoin]: { speed: AttrEnum.goldCoinSpeed, most: 'goldMaxPT' },
  [AttrEnum.starCoin]: { speed: AttrEnum.starCoinSpeed, most: 'starMaxPT' },
} as const;

/** What the shops earn an hour of one coin, or that the player's store of it is full. */
export class Income {
  constructor(
    readonly coin: keyof typeof MEASURES,
    private readonly grpRate: DisplayObject,
    private readonly labRate: Label,
    private readonly labFull: Label,
  ) {}

  get speed(): AttrEnum {
    return MEASURES[this.coin].speed;
  }

  showRate(): void {
    const { labRate } = this;
    labRate.text = formatLang(TEMPLATE, this.rate);
    labRate.size = SIZE;
    labRate.size = Math.min(Math.floor((ROOM / labRate.textWidth) * SIZE * 10) / 10, SIZE);
    this.showCapacity();
  }

  /** The store holds what so many hours bring. */
  showCapacity(): void {
    const { most } = MEASURES[this.coin];
    const hourly = App.getModel('AchieveModel').getMaxPt()?.[most] || this.rate;
    const owned = App.getModel('RoleModel').attrValue(this.coin) ?? 0;
    const isFull = hourly > 0 && owned >= hourly * table('BusinessCommConf').capacityRadio;
    this.labFull.visible = isFull;
    this.grpRate.visible = !isFull;
  }

  private get rate(): number {
    return App.getModel('RoleModel').attrValue(MEASURES[this.coin].speed) ?? 0;
  }
}
