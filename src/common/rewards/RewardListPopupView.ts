import { eItemType } from '#config/itemTypes';
import type { Award } from '#config/rows/award';
import { registerClasses } from '#core/classes';
import { RoleAttrConst } from '#core/RoleAttrConst';
import { usableRect } from '#core/stage/screen';
import { TimerMgr } from '#core/time/TimerMgr';
import { deepCopy } from '#core/utils/records';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Group, type ItemTap, type Parts, type TileLayout } from '#engine';
import { size } from '#engine/skin';
import { GiftBagEffect4List } from '../widgets/GiftBagEffect4List.ts';
import type { Gain } from '../widgets/money/toPurse.ts';
import type { SlotItem } from '../widgets/slots/SlotItem.ts';

const COLUMNS = 4;
const ROW_HEIGHT = 160;
const PADDING = 80;
const MAX_HEIGHT = 676;
/** The list needs so many frames for its first award, and phones may be slow: without any the card would stand there empty. */
const UNPACKING = 3;

export interface RewardListPopupView extends Parts<'RewardListPopupViewSkin'> {}

/** A page of the award popup, which makes it itself: the awards appear one after another. */
export class RewardListPopupView extends BaseUxView {
  private awards: Award[] = [];
  private effect!: GiftBagEffect4List;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'RewardListPopupViewSkin';
    // A tap beside the awards belongs to the popup.
    this.touchEnabled = false;
  }

  /** A page that never comes onto the stage is closed, too. */
  protected override initData(): void {
    super.initData();
    this.effect = new GiftBagEffect4List(this.dtgRewardList);
  }

  protected override initUI(): void {
    super.initUI();
    TimerMgr.getInstance().delayFrame(3, this.showAwards, this);
    this.addEvent(Ev.ITEM_TAP, this.dtgRewardList, this.popupItemTips);
  }

  override open(awards: Award[]): void {
    super.open();
    this.awards = deepCopy(awards);
    const lines = Math.ceil(awards.length / COLUMNS);
    this.grpItem.alpha = 0;
    this.grpItem.height = Math.min(ROW_HEIGHT * lines + PADDING, MAX_HEIGHT);
    this.grpContent.y = 362 + (usableRect().height - size.stage.h) / 2;
    this.mcEff.playFile('assets/mc/eff_reward', 1, null, false);
  }

  private showAwards(): void {
    (this.dtgRewardList.layout as TileLayout).requestedColumnCount = Math.min(COLUMNS, this.awards.length);
    this.effect.updateSource(this.awards, { x: 0, y: 0 });
    TimerMgr.getInstance().delayFrame(UNPACKING, this.showCard, this);
  }

  private showCard(): void {
    this.grpItem.alpha = 1;
  }

  /** The currencies among the awards. */
  get gains(): Gain[] {
    return (this.dtgRewardList.madeRows as SlotItem[]).flatMap(slot => {
      const { type, id } = slot.data ?? {};
      return type === eItemType.VIRTUAL_MONEY ? { attribute: RoleAttrConst.getVirtualTypeKey(id!), from: slot } : [];
    });
  }

  protected popupItemTips({ row }: ItemTap<Award>): void {
    (row as SlotItem).popupItemTips();
  }

  override close(): void {
    super.close();
    this.effect.running = false;
    TimerMgr.getInstance().removeAll(this);
  }
}

registerClasses({ RewardListPopupView });
