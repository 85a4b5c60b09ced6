import { App } from '#core/App';
import { RoleAttrConst } from '#core/RoleAttrConst';
import { formatLang } from '#core/texts/StringUtils';
import type { BaseUxView } from '#core/windows/BaseUxView';
import type { DisplayObject, Label } from '#engine';
import { coinStore, type EarnedCoin, speedOf } from '../../buy/coinStore.ts';
import { AchieveEvents } from '../../events/AchieveEvents.ts';

const TEMPLATE = '{0}/时';
const SIZE = 22;
const ROOM = 125;

/** What the shops earn an hour of one coin, or that the player's store of it is full. */
export class Income {
  constructor(
    private readonly coin: EarnedCoin,
    private readonly grpRate: DisplayObject,
    private readonly labRate: Label,
    private readonly labFull: Label,
  ) {}

  /** Shows it, and whatever becomes of it, as long as its window is open. */
  follow(window: BaseUxView): void {
    const role = App.getModel('RoleModel');
    const showCapacity = () => this.showCapacity();
    role.addEventListen(RoleAttrConst.getAttrEvent(speedOf(this.coin)), () => this.showRate(), window, true);
    role.addEventListen(RoleAttrConst.getAttrEvent(this.coin), showCapacity, window);
    App.getModel('AchieveModel').addEventListen(AchieveEvents.ACTOR_UPDATA_MAXPT, showCapacity, window);
  }

  private showRate(): void {
    const { labRate } = this;
    labRate.text = formatLang(TEMPLATE, coinStore(this.coin).rate);
    labRate.size = SIZE;
    labRate.size = Math.min(Math.floor((ROOM / labRate.textWidth) * SIZE * 10) / 10, SIZE);
    this.showCapacity();
  }

  private showCapacity(): void {
    const { isFull } = coinStore(this.coin);
    this.labFull.visible = isFull;
    this.grpRate.visible = !isFull;
  }
}
