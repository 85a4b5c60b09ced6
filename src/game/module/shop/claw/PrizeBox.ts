import type { SlotItem } from '#common/widgets/slots/SlotItem';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import type { Award } from '#config/rows/award';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { Ev, type ItemTap, type Parts } from '#engine';

export interface PrizeBox extends Parts<'PrizeBoxSkin'> {}

/** A hamper behind glass, with what is in it and what it costs. */
export class PrizeBox extends BaseUxComponent {
  constructor() {
    super();
    this.skinName = 'PrizeBoxSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addEvent(Ev.ITEM_TAP, this.listGifts, ({ row }: ItemTap) => (row as SlotItem).popupItemTips());
  }

  /** Hampers differ by their ribbons. */
  show(hamper: number, gifts: readonly Award[]): void {
    this.imgIcon.source = `assets/icon/shopWish/icon-qybj_${hamper}.png`;
    UxUtils.setList(this.listGifts, gifts);
  }

  /** It costs real money, and brings experience. */
  showYuan(money: number): void {
    this.btnBuy.label = `￥${money} 元`;
    this.labNote.text = `购买可获得${money * WeifareConfHelp.getChargeMiscConf().moneyToVipExp}充值经验`;
  }

  /** Whether the machine has it. The others close up. */
  set isThere(isThere: boolean) {
    this.visible = this.includeInLayout = isThere;
  }
  get isThere(): boolean {
    return this.includeInLayout;
  }
}
