import { reloadPage } from '#engine/host/page';
import { App } from '../App.ts';
import { registerClasses } from '../classes.ts';
import type { EventName } from '../ctrl/BaseModel.ts';
import { needClass } from '../findClass.ts';
import { Log } from '../Log.ts';
import { SceneConsts } from '../scenes/SceneConsts.ts';
import { LoadingScene, LoginScene, MainScene } from '../scenes/scenes.ts';
import { placeMargins } from '../stage/stageMargins.ts';
import { listenToTaps } from '../stage/stageTap.ts';
import { spareTime } from '../time/spareTime.ts';
import { unlock } from '../utils/touch.ts';
import { eLoadingStep } from './eLoadingStep.ts';
import { laterScript, MAIN_SCRIPT } from './laterScript.ts';

/** What the main screen and every heroine are made of. */
const MAIN_GROUPS = ['res_def', 'res_ux_BaseView'];

/**
 * Leads from the start to the main screen, and again after every re-login: loading scene, login scene, loading scene
 * with the account's roles, main scene.
 */
export class GameEntrace {
  /** The account's roles have led on to the main screen. */
  private static hasRoles = false;
  /** Counts the starts: an answer that an earlier one has waited for leads nowhere any more. */
  private static run = 0;

  constructor() {
    GameEntrace.initScene();
    App.CtrlMgr.initControl();
    GameEntrace.gotoLoadingScene();
  }

  static initScene(): void {
    unlock();
    App.platform.autoFitScreen();
    GameEntrace.updateBgImg();
    App.SceneMgr.register(SceneConsts.LoginScene, new LoginScene());
    App.SceneMgr.register(SceneConsts.LOADING, new LoadingScene());
    App.SceneMgr.register(SceneConsts.Main, new MainScene());
  }

  /** The stage has another size. */
  static updateBgImg(): void {
    placeMargins();
  }

  static gotoLoadingScene(): void {
    GameEntrace.hasRoles = false;
    GameEntrace.run++;
    App.SceneMgr.runScene(SceneConsts.LOADING);
    App.getModel('LoadingModel').addEventListen(
      'EVENT_STEP_COMPLETED' as EventName<[{ step: eLoadingStep }]>,
      GameEntrace.loadStepCompleted,
      GameEntrace,
    );
    App.getModel('LoginModel').addEventListen('S_ACTOR_LIST', GameEntrace.getActorList, GameEntrace);
    App.getCtrl('LoadingCtrl').loadGroups(
      'preload',
      ['res_game_core'],
      eLoadingStep.loadingGameCfg,
      GameEntrace.inThisRun(GameEntrace.onResourceLoadCompleted),
    );
  }

  private static inThisRun(work: () => void): () => void {
    const { run } = GameEntrace;
    return () => {
      if (run === GameEntrace.run) work();
    };
  }

  private static onResourceLoadCompleted(): void {
    App.Init();
    Log.trace('app init finished！！');
    listenToTaps();
  }

  private static loadStepCompleted({ step }: { step: eLoadingStep }): void {
    if (step === eLoadingStep.unZip) {
      App.SceneMgr.runScene(SceneConsts.LoginScene);
      // While the player logs in, there is time for the main screen. The windows come last: one that is opened before is
      // fetched at once.
      const loadMain = () => App.getCtrl('LoadingCtrl').loadAhead(MAIN_GROUPS);
      const others = laterScript.missing.filter(part => !MAIN_SCRIPT.includes(part));
      const later = others.map(part => () => laterScript.load([part]));
      spareTime.addFirst(() => laterScript.load(MAIN_SCRIPT), loadMain);
      spareTime.add(...later);
    } else if (step === eLoadingStep.loadingMainUiRes) {
      GameEntrace.enterMain();
    } else if (step === eLoadingStep.createMainUI) {
      App.ViewMgr.getView('MainUIView')?.setVisible(true);
    }
  }

  /** The account's roles have arrived. */
  private static getActorList(): void {
    // After a reconnect the player goes on where she was.
    if (App.getModel('LoginModel').isRelogin && GameEntrace.hasRoles) return;
    GameEntrace.hasRoles = true;
    App.SceneMgr.runScene(SceneConsts.LOADING);
    const groups = App.getModel('LoginModel').getActorInfo() ? MAIN_GROUPS : [...MAIN_GROUPS, 'res_new_role'];
    App.getCtrl('LoadingCtrl').showLoadRes(groups, eLoadingStep.loadingMainUiRes);
  }

  private static enterMain(): void {
    laterScript.whenLoaded(
      MAIN_SCRIPT,
      // On the next frame: the request to enter the game goes out before all that is made.
      GameEntrace.inThisRun(() => App.TimerMgr.delayFrame(1, GameEntrace.showMain, GameEntrace)),
      // What all parts import is had again only by a new page.
      GameEntrace.inThisRun(() => App.getCtrl('LoadingCtrl').fail(reloadPage)),
    );
  }

  private static showMain(): void {
    // The loading screen stays in front until the main screen is complete.
    if (App.getModel('LoginModel').getActorInfo()) App.SceneMgr.runScene(SceneConsts.Main, false);
    else GameEntrace.createRole();
  }

  /** A new player is told how her story begins, in which she gets her clothes and her name. */
  private static createRole(): void {
    App.getModel('LoginModel').bCreateStep = true;
    App.SceneMgr.runScene(SceneConsts.Main);
    App.LayerManager.GAME_SCENE.visible = App.LayerManager.UI_MAIN.visible = false;
    const { script, defaultCloths } = needClass('CreateRoleConfHelp').conf();
    App.ViewMgr.open(App.ViewConf.DialogueCommonView, [{ id: script, step: 1, clothesArr: defaultCloths }]);
  }
}

registerClasses({ GameEntrace });
