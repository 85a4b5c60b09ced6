import { App } from '#core/App';
import { SettingKey } from '#core/SettingKey';
import { stage } from '#engine';

/** Gives the interface and all windows their room on the stage as it is now, clear of the margins that the player has set. */
export function fitToScreen(): void {
  App.platform.autoFitScreen();
  // Before the game entry there is nothing to fit.
  if (!App.getModel('LoginModel')) return;
  // Until the login the screen has no margins.
  const margins = App.getModel('SettingModel')?.getSetting(SettingKey.AUTOFIT_SCREEN) ?? '0,0';
  const [top = 0, bottom = 0] = margins.split(',').map(Number);
  App.platform.fitScreen(top > 0 || bottom > 0, top, bottom);
  App.ViewMgr.resetSize();
  stage.validate();
}
