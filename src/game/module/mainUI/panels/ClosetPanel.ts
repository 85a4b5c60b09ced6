/*
 * Runs the home half of the main screen: the wardrobe scene beneath, and a menu with two lists fed
 * from two groups of one configuration. The base class moves the menu and calls updataList()
 * whenever it shows it. Taps pass through a check here first, so that only entries of open systems
 * reach the base class, which hides the menu and opens the window.
 */
import { GameWinManager } from '#common/unlock/GameWinManager';
import { ViewConf } from '#common/ViewConf';
import { UIOperationConfHelp } from '#config/helpers/UIOperationConfHelp';
import type { EntryConf } from '#config/rows/mainUI';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import type { Group, ItemTap, List, Parts } from '#engine';
import { AroundLayout } from '../AroundLayout.ts';
import { ScenePanel } from './ScenePanel.ts';

/** The width of the hill in the middle of the menu. */
const MIDDLE = 144;

export interface ClosetPanel extends Parts<'ClosetPanelSkin'> {}

/** The player at home: her room with her in it, and the ways to her clothes and her friends. */
export class ClosetPanel extends ScenePanel {
  constructor() {
    super();
    this.skinName = 'ClosetPanelSkin';
    this.touchEnabled = false;
    // The list is a part of the skin, so the skin's name has to be set before this.
    this.eVidList1.layout = new AroundLayout(MIDDLE);
  }

  protected override get menu(): Group {
    return this.vidBottom;
  }
  protected override get lists(): readonly List[] {
    return [this.eVidList0, this.eVidList1];
  }

  override open(): void {
    super.open();
    App.ViewMgr.open(ViewConf.ClothesWallSceneView);
  }

  override updataList(): void {
    // The group at index 0 is skipped; a missing group empties its list.
    const [, first = [], second = []] = UIOperationConfHelp.getClosetPanelUIConfs();
    UxUtils.setList(this.eVidList0, first);
    UxUtils.setList(this.eVidList1, second);
  }

  protected override onClickListBtn(tap: ItemTap<EntryConf>): void {
    const { sysId } = tap.item;
    // For a locked system the player gets the unlock tip, and the menu stays, because hideMenu()
    // is only reached through the base handler.
    if (GameWinManager.getIsOpen(sysId, false)) super.onClickListBtn(tap);
    else GameWinManager.setSysUnlockTips(sysId);
  }

  protected override onRemoved(): void {
    super.onRemoved();
    // The scene was opened by this panel and lies outside it, so it has to be closed by its key.
    App.ViewMgr.close(ViewConf.ClothesWallSceneView.key);
  }
}
