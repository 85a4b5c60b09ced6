import type { Award } from '#config/rows/award';
import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Group, type ItemTap, type Parts, type TileLayout } from '#engine';
import type { SlotItem } from '../widgets/slots/SlotItem.ts';

const COLUMNS = 3;
const CELL = { width: 161, height: 160 };
/** More lines scroll; half of the next one tells that there are more. */
const MOST_LINES = 3.5;

export interface CommRewardTips extends Parts<'CommRewardTipsSkin'> {}

/** What the player will get, or has got, for something that she can't claim now. */
export class CommRewardTips extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'CommRewardTipsSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.title = App._T.find('TITLE34');
    this.addEvent(Ev.ITEM_TAP, this.listAwards, this.onTabClick);
  }

  override open(awards: readonly Award[]): void {
    super.open();
    const { listAwards } = this;
    const lines = Math.max(1, Math.ceil(awards.length / COLUMNS));
    this.scrAwards.height = Math.min(lines, MOST_LINES) * CELL.height;
    const columns = Math.min(COLUMNS, awards.length);
    (listAwards.layout as TileLayout).requestedColumnCount = columns;
    this.scrAwards.width = columns * CELL.width;
    UxUtils.setList(listAwards, awards);
  }

  protected onTabClick({ row }: ItemTap<Award>): void {
    (row as SlotItem).popupItemTips();
  }
}

registerClasses({ CommRewardTips });
