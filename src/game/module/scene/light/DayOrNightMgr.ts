import { CommEvents } from '#common/events/CommEvents';
import { RoleEvents } from '#common/events/RoleEvents';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { SingtonClass } from '#core/SingtonClass';
import { DateUtils } from '#core/time/DateUtils';
import { TimingObj } from '#core/time/GameLogic';
import type { MainUIView } from '../../mainUI/MainUIView.ts';
import { BUSY, GameSceneLight, GameSceneState } from './GameSceneLight.ts';

declare module '#core/App' {
  interface Services {
    DayOrNightMgr: DayOrNightMgr;
  }
}

/** Which light the player wants in her city. */
export enum LightMode {
  DAY = 0,
  CLOCK = 1,
  AS_IT_IS = 2,
  NIGHT = 3,
}

/** Kept by the server, so that it follows the account. */
const KEY = 'dayOrNightSetting';
const SUNRISE = { key: 'DayOrNightOperDay', hours: 6, light: GameSceneState.DAY };
const SUNSET = { key: 'DayOrNightOperNight', hours: 18, light: GameSceneState.NIGHT };

/** Lets the city follow the light that the player has chosen. */
export class DayOrNightMgr extends SingtonClass {
  /** The player could choose when the map was last built. */
  private bOpen = false;
  private mode = LightMode.DAY;

  get dayOrNightSetting(): LightMode {
    return this.mode;
  }

  /** The map has been built. */
  init(): void {
    this.bOpen = GameWinManager.getIsOpen(SystemInfo.DAY_OR_NIGHT, false);
    this.showButton(this.bOpen);
    const comm = App.getModel('CommModel');
    if (this.bOpen) return comm.addEventListen(CommEvents.CLIENT_DATA_CHANGE, this.setDayOrNightState, this, true);
    App.getModel('RoleModel').addEventListen(RoleEvents.UPDATE_SYS_OPEN_STATE, this.updateSysOpened, this);
  }

  /** The map has gone: the next player has her own wish. */
  reset(): void {
    this.stopClock();
    this.bOpen = false;
    this.mode = LightMode.DAY;
    GameSceneLight.reset();
  }

  private updateSysOpened(): void {
    if (!GameWinManager.getIsOpen(SystemInfo.DAY_OR_NIGHT, false)) return;
    App.getModel('RoleModel').removeListener(RoleEvents.UPDATE_SYS_OPEN_STATE, this.updateSysOpened, this);
    this.init();
  }

  private showButton(show: boolean): void {
    App.ViewMgr.getView<MainUIView>('MainUIView')?.showDayOrNightBtn(show);
  }

  /** What the server has kept comes again after each broken line. */
  private setDayOrNightState(): void {
    const stored = App.getModel('CommModel').getClientDataValue(KEY);
    if (stored === undefined || Number(stored) === this.mode) return;
    this.setDayOrNightShowState(Number(stored), true);
  }

  /** False when it can't be had now. */
  setDayOrNightShowState(mode: LightMode, force = false): boolean {
    if (!this.bOpen) return false;
    if (GameSceneLight.bChangeGameSceneState) {
      App.TipsCtrl.popTip(BUSY);
      return false;
    }
    if (mode !== this.mode) {
      App.getModel('CommModel').setClientDataByKey(KEY, mode);
      App.getCtrl('CommCtrl').sendClientData();
    }
    this.mode = mode;
    this.stopClock();
    if (mode === LightMode.DAY) GameSceneLight.setGameSceneState(GameSceneState.DAY, force);
    if (mode === LightMode.NIGHT) GameSceneLight.setGameSceneState(GameSceneState.NIGHT, force);
    if (mode === LightMode.CLOCK) this.followClock(force);
    return true;
  }

  private followClock(force: boolean): void {
    for (const { key, hours, light } of [SUNRISE, SUNSET]) {
      const timing = new TimingObj();
      const cb = new CallFunc(() => GameSceneLight.setGameSceneState(light, force), this);
      Object.assign(timing, {
        key,
        hours,
        minutes: 0,
        seconds: 0,
        timeArea: DateUtils.MS_PER_DAY / 2,
        bLoop: true,
        cb,
      });
      App.GameLogic.addTimingCb(timing);
    }
    // A day's last callback reaches until midnight.
    const isEarly = new Date(App.GameLogic.serverTime).getHours() < SUNRISE.hours;
    if (isEarly) GameSceneLight.setGameSceneState(GameSceneState.NIGHT, force);
  }

  private stopClock(): void {
    for (const { key } of [SUNRISE, SUNSET]) App.GameLogic.removeTimingCb(key);
  }
}
