import { Tween } from '#engine/tween/Tween';
import { App } from '../App.ts';
import { CtrlMgr } from '../ctrl/CtrlMgr.ts';
import { findClass } from '../findClass.ts';
import { SoundMgr } from '../sound/SoundMgr.ts';
import { TimerMgr } from '../time/TimerMgr.ts';
import type { Session } from './Session.ts';

/**
 * Takes the client down to its loading scene and starts it again. The order matters: timers end before the models they
 * serve, controllers end before the windows that may still ask them, and all is gone before anything is made anew.
 */
export function reLogin(session: Session): void {
  const { DragonBonesFactory, EasyShowLoading, WallowMgr, ViewMgr } = App;
  session.close();
  session.reset();
  // Their timers end below: the spinner would stay for ever, and two tracks would play on together.
  EasyShowLoading?.hideLoading();
  SoundMgr.getInstance().finishFades();

  DragonBonesFactory?.stop();
  TimerMgr.getInstance().clearAll();
  Tween.removeAllTweens();
  DragonBonesFactory?.start();

  if (WallowMgr) WallowMgr.curType = 0;
  CtrlMgr.getInstance().clear();
  findClass('NewGuideMgr')?.getInstance().clearProgress();

  ViewMgr.closeAllView();
  ViewMgr.getView('MainUIView')?.removeChildren();
  ViewMgr.close('MainUIView');
  App.SceneMgr?.clear();

  findClass('GameEntrace')?.initScene();
  CtrlMgr.getInstance().initControl();
  findClass('GameEntrace')?.gotoLoadingScene();
}
