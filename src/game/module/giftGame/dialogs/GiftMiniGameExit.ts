/*
 * Shows how a run ends. The state given to open() picks both the skin's layout and the title, and
 * decides what btnClose does. The gifts come from the caller's arguments, or from the model where
 * these are left out, pass through runGifts and fill the list; after 'boom' a timer then sets the
 * listed slots on fire. Leaving closes the window before the controller is told, and destroy()
 * drops the timers held for this window.
 */
import type { SlotItem } from '#common/widgets/slots/SlotItem';
import { GiftGameAwardConfHelp } from '#config/helpers/GiftGameAwardConfHelp';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Group, type ItemTap, type Parts } from '#engine';
import { burn } from './burn.ts';
import { runGifts } from './runGifts.ts';

/** She asks to go; she has gone; a bomb has taken everything; all floors are passed. */
export type EndState = 'outBySelf' | 'endOut' | 'boom' | 'tongGuan';

/** The window stands by then. */
const FIRE = 200;
const TITLES = { outBySelf: '见好就收？', endOut: '带着礼物回家', boom: '砰！礼物全没了' };

export interface GiftMiniGameExit extends Parts<'openGiftMiniGameExitSkin'> {}

/** The end of a run: what it has brought, or what is lost. */
export class GiftMiniGameExit extends BaseUxView {
  private state: EndState = 'outBySelf';

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'openGiftMiniGameExitSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnReturn, this.closeSelf);
    this.addTouchEvent(this.btnLeave, this.leave);
    // One button serves the other endings: after 'tongGuan' it also calls CExit, after 'endOut'
    // and 'boom' it only closes. The skin hides it for 'outBySelf'.
    this.addTouchEvent(this.btnClose, () => (this.state === 'tongGuan' ? this.leave() : this.closeSelf()));
    this.addEvent(Ev.ITEM_TAP, this.list, ({ row }: ItemTap) => (row as SlotItem).popupItemTips());
  }

  /** Its buttons know by themselves what they do. */
  protected override behindAddToStage(): void {}

  override open(state: EndState = 'outBySelf', awardIds?: readonly number[], passed?: number): void {
    super.open();
    const model = App.getModel('GiftOpenMiniGameModel');
    this.state = this.currentState = state;
    // TITLES has no entry for 'tongGuan', so that state must be sorted out before the lookup.
    this.labTitle.text =
      state === 'tongGuan' ? `恭喜你通关${GiftGameAwardConfHelp.maxLv}关，拿走所有奖励` : TITLES[state];
    // With ?? an empty list or a count of 0 from the caller is kept; only what was left out comes
    // from the model.
    const gifts = runGifts(awardIds ?? model.gameInfo?.awardIds ?? [], passed ?? model.hasDoneLv);
    UxUtils.setList(this.list, gifts);
    this.labNone.visible = !gifts.length;
    if (state === 'boom') App.TimerMgr.doTimer(FIRE, 1, this.burnGifts, this);
  }

  private leave(): void {
    this.closeSelf();
    App.getCtrl('GiftOpenMiniGameCtrl').CExit();
  }

  private burnGifts(): void {
    for (const slot of this.list.madeRows) burn(slot as SlotItem);
  }

  override destroy(): void {
    App.TimerMgr.removeAll(this);
    super.destroy();
  }
}
