import { App } from '#core/App';
import { SettingKey } from '#core/SettingKey';
import { stage } from '#engine';

/** Gives the interface and all windows their room on the stage as it is now, clear of the margins that the player has set. */
export function fitToScreen(): void {
  App.platform.autoFitScreen();
  const settings = App.getModel('SettingModel');
  // Before the game entry there are none.
  if (!settings) return;
  const [top = 0, bottom = 0] = settings.getSetting(SettingKey.AUTOFIT_SCREEN).split(',').map(Number);
  App.platform.fitScreen(top > 0 || bottom > 0, top, bottom);
  App.ViewMgr.resetSize();
  stage.validate();
}
