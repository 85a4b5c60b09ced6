import { ClosetEvents } from '#common/events/ClosetEvents';
import { type OpenedSystem, RoleEvents } from '#common/events/RoleEvents';
import { GuideConst } from '#common/guide/GuideConst';
import { NewGuideMgr } from '#common/guide/NewGuideMgr';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { hearOfSystems } from '#common/unlock/hearOfSystems';
import { ViewConf, type ViewConfEntry } from '#common/ViewConf';
import type { EntryConf } from '#config/rows/mainUI';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { catchSecondTap } from '#core/stage/doubleTap';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ease, Ev, type Group, type ItemTap, type List, Tween } from '#engine';
import type { MainUIView } from '../MainUIView.ts';

const DROP = 20;
const MOTION = 200;

/**
 * What the main screen shows of one of its scenes: the scene itself beneath, and a menu with the ways into the scene's
 * systems. While a window is open that was opened from it, the menu is hidden.
 *
 * The menu stands at the top of a holder that the layout places: so its own place at rest is always 0.
 */
export abstract class ScenePanel extends BaseUxView {
  isMenuHidden = false;

  protected abstract get menu(): Group;
  protected abstract get lists(): readonly List[];

  protected override initUI(): void {
    super.initUI();
    for (const list of this.lists) this.addEvent(Ev.ITEM_TAP, list, this.onClickListBtn);
  }

  protected override addModelEvents(): void {
    super.addModelEvents();
    hearOfSystems(this.updataList, this);
    App.getModel('RoleModel').addEventListen(RoleEvents.UPDATE_SYS_OPEN_STATE, this.newSysOpen, this);
    App.getModel('ClosetModel').addEventListen(ClosetEvents.HIDE_MENU, this.onHideMenu, this);
  }

  override open(): void {
    super.open();
    this.showMenu(false);
  }

  /** Shows the entries that the player has now. */
  abstract updataList(): void;

  private newSysOpen(systems: readonly OpenedSystem[]): void {
    this.updataList();
    for (const { sysId } of systems) NewGuideMgr.getInstance().checkAnDoGuideByType(GuideConst.openSysEnterIcon, sysId);
  }

  // ---- the menu comes and goes, and the rest of the main screen with it

  onHideMenu(hide: boolean): void {
    if (hide) this.hideMenu();
    else this.showMenu();
  }

  hideMenu(): void {
    this.isMenuHidden = true;
    // The window that takes its place may have to load first.
    catchSecondTap();
    Object.assign(this.menu, { y: 0, alpha: 1 });
    Tween.get(this.menu, { override: true })
      .to({ y: DROP, alpha: 0 }, MOTION, Ease.quadOut)
      .call(() => {
        this.menu.visible = false;
      });
    this.main?.hideChangeSceneBtn(true);
  }

  showMenu(animate = true): void {
    this.isMenuHidden = false;
    Tween.removeTweens(this.menu);
    Object.assign(this.menu, { y: animate ? DROP : 0, alpha: animate ? 0 : 1, visible: true });
    if (animate) Tween.get(this.menu).to({ y: 0, alpha: 1 }, MOTION);
    this.updataList();
    this.main?.hideChangeSceneBtn(false);
  }

  private get main(): MainUIView | undefined {
    return App.ViewMgr.getView<MainUIView>(ViewConf.MainUIView.key);
  }

  // ---- entries

  protected onClickListBtn({ item }: ItemTap<EntryConf>): void {
    const { sysId, entrance } = item;
    const back = new CallFunc(() => this.showMenu(), this);
    if (sysId) GameWinManager.setWinID(sysId, null, back, new CallFunc(this.hideMenu, this));
    else {
      this.hideMenu();
      App.ViewMgr.open((ViewConf as Record<string, ViewConfEntry>)[entrance[0]], null, back);
    }
    // Some systems have no window of their own.
    if (this.isMenuHidden && App.ViewMgr.showMainUIOnly()) this.showMenu();
  }
}
