import { App } from '../App.ts';
import { classNameOf, getClass } from '../classes.ts';
import { Log } from '../Log.ts';
import { SingtonClass } from '../SingtonClass.ts';
import { laterScript } from '../start/laterScript.ts';
import { TimerMgr } from '../time/TimerMgr.ts';
import { BaseController } from './BaseController.ts';
import { BaseModel } from './BaseModel.ts';
import { ctrlKeys, modelNames } from './ctrlKeys.ts';
import { MessageCenter } from './MessageCenter.ts';

declare module '#core/App' {
  interface Services {
    CtrlMgr: CtrlMgr;
  }
}

/** Creates the feature controllers at the game entry, and again after every re-login. */
export class CtrlMgr extends SingtonClass {
  private readonly controllers = new Map<string, BaseController>();

  /** At the first start most features are still to come: only the controllers that lead to the login are there. */
  initControl(): void {
    const isHere = (name: string) => getClass(name) || !laterScript.isMissing('town');
    for (const name of ctrlKeys) if (isHere(name)) this.createCtrl(name);
    this.onInitModels();
  }

  /** The features have come. The first controllers are those of the login, so the order is the same. */
  initLateControl(): void {
    for (const name of ctrlKeys) if (!this.isExists(name)) this.createCtrl(name);
    this.onInitModels();
  }

  createCtrl(name: string): void {
    // Windows that have closed since its end may have asked the one before for something.
    if (App.ctrls[name]) TimerMgr.getInstance().removeAll(App.ctrls[name]);
    const controller = new (getClass<BaseController>(name) ?? emptyFeature(name))();
    this.register(name, controller);
    App.ctrls[name] = controller;
  }

  onInitModels(): void {
    for (const controller of Object.values(App.ctrls)) {
      const model = controller.getModel();
      App.models[classNameOf(model.constructor)] = model;
    }
  }

  register(name: string, controller: BaseController): void {
    this.controllers.set(name, controller);
  }

  unregister(name: string): void {
    this.controllers.delete(name);
  }

  isExists(name: string): boolean {
    return this.controllers.has(name);
  }

  applyFunc(controller: string, name: string, ...args: unknown[]): unknown {
    const found = this.controllers.get(controller);
    if (found) return found.applyFunc(name, ...args);
    Log.trace(`模块${controller}不存在`);
  }

  onEnterGameCtrl(): void {
    tellAll(controller => controller.onEnterGame());
  }

  onRoleAttrReady(): void {
    tellAll(controller => controller.afterRoleAttrInit());
  }

  /**
   * Ends the controllers' subscriptions and clears their models. `App` goes on holding them until `initControl`
   * replaces them: windows that close meanwhile still use them.
   */
  clear(): void {
    for (const controller of this.controllers.values()) this.discard(controller);
    this.controllers.clear();
  }

  /** Makes every controller anew but those of the loading and the login. */
  resetControll(): void {
    const kept = ['LoadingCtrl', 'LoginCtrl'];
    for (const [name, controller] of [...this.controllers]) {
      if (kept.includes(name)) continue;
      this.discard(controller);
      this.unregister(name);
      App.ctrls[name] = undefined as never;
    }
    for (const name of ctrlKeys) if (!kept.includes(name)) this.createCtrl(name);
    this.onInitModels();
  }

  private discard(controller: BaseController): void {
    const model = controller.getModel();
    model.clear();
    for (const receiver of [controller, model]) MessageCenter.getInstance().removeAll(receiver);
  }
}

/** Nobody has built the controller yet. A feature may begin with its model: then that is what others see of it. */
function emptyFeature(name: string): new () => BaseController {
  const modelName = modelNames[name] ?? name.replace(/Ctrl$/, 'Model');
  const Model = getClass<BaseModel>(modelName) ?? { [modelName]: class extends BaseModel {} }[modelName]!;
  return class extends BaseController {
    constructor() {
      super();
      new (Model as new (controller: BaseController) => BaseModel)(this);
    }
  };
}

/** One controller that throws doesn't keep the news from the others: the first error is thrown at the end. */
function tellAll(tell: (controller: BaseController) => void): void {
  let failure: { error: unknown } | undefined;
  for (const controller of Object.values(App.ctrls)) {
    try {
      tell(controller);
    } catch (error) {
      failure ??= { error };
    }
  }
  if (failure) throw failure.error;
}
