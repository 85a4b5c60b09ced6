import { GameWinManager } from '#common/unlock/GameWinManager';
import { LevelUpView } from '#common/widgets/LevelUpView';
import type { SlotItem } from '#common/widgets/slots/SlotItem';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import type { Award } from '#config/rows/award';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { Ev, type Group, type ItemTap, type List, type Parts, type StageTouch, type TileLayout } from '#engine';
import { size } from '#engine/skin';

const MOST_COLUMNS = 4;
/** The tag with the gifts, and what a second row of them adds; the hint stands below, where there is room for it. */
const TAG = { top: 634, height: 470, row: 130 };
const HINT = { below: 32, close: 5 };

export interface RechargeVipUpTipsView extends Parts<'RechargeVipUpTipsViewSkin'> {}

/** What she has paid has brought her to a new level, with gifts that wait on its step. */
export class RechargeVipUpTipsView extends LevelUpView {
  protected override lowest = size.stage.h;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'RechargeVipUpTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this, this.onClickView);
    for (const list of [this.listWeek, this.listLevel]) this.addEvent(Ev.ITEM_TAP, list, this.popupItemTips);
  }

  override open(was: number, is: number): void {
    super.open();
    this.labOld.text = `尊享${was}`;
    this.labNew.text = `尊享${is}`;
    this.labLevel.text = `${is}`;
    const { weekAwards = [], awards = [] } = WeifareConfHelp.getVipConf(is) ?? {};
    fill(this.listWeek, weekAwards);
    fill(this.listLevel, awards);
    const isLong = awards.length > MOST_COLUMNS;
    this.grpChange.height = TAG.height + (isLong ? TAG.row : 0);
    this.grpTouchClose.top = TAG.top + this.grpChange.height + (isLong ? HINT.close : HINT.below);
  }

  /** What a fight in the arena has brought may have waited for this. */
  private onClickView({ target }: StageTouch): void {
    if (target.isWithin(this.grpThing) || target.isWithin(this.grpChange)) return;
    if (GameWinManager.getIsOpen(SystemInfo.ARENA, false)) App.getCtrl('ArenaCtrl').CArenaGetChallengeAward();
    this.closeSelf();
  }

  private popupItemTips({ row }: ItemTap): void {
    (row as SlotItem).popupItemTips();
  }
}

function fill(list: List, awards: readonly Award[]): void {
  (list.layout as TileLayout).requestedColumnCount = Math.min(awards.length, MOST_COLUMNS);
  UxUtils.setList(list, awards);
}
