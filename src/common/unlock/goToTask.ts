import type { TaskConfig } from '#config/rows/quest';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import type { MainUIView } from '#game/module/mainUI/MainUIView';
import { ViewConf, type ViewConfEntry } from '../ViewConf.ts';
import { GameWinManager } from './GameWinManager.ts';

type Destination = Pick<TaskConfig, 'sysId' | 'view'>;

/**
 * Leads the player from a list of tasks to the place where one of them is done, unless that is closed to her. `leave`
 * closes the list, `comeBack` opens it again when she leaves the place.
 */
export function goToTask({ sysId, view }: Destination, leave: () => void, comeBack: () => void): void {
  const main = App.ViewMgr.getView<MainUIView>('MainUIView');
  const [key, params = null] = (view ?? []) as [string?, unknown[]?];
  const set = () => {
    leave();
    main?.hideChangeSceneBtn(true);
  };
  const back = new CallFunc(() => {
    main?.hideChangeSceneBtn(false);
    comeBack();
  }, App.ViewMgr);
  if (sysId) {
    GameWinManager.setWinID(sysId, params, back, new CallFunc(set, App.ViewMgr));
  } else if (key === 'DressUpView' && main) {
    // She dresses at home, wherever the player is.
    leave();
    main.gotoDress(new CallFunc(comeBack, App.ViewMgr));
  } else if (key) {
    set();
    App.ViewMgr.open((ViewConf as Record<string, ViewConfEntry>)[key], params, back);
  }
}

/** Some tasks are done by being here. */
export const leadsSomewhere = ({ sysId, view }: Destination) => Boolean(sysId || view?.[0]);
