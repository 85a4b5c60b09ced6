import { type Class, classNameOf } from './classes.ts';
import type { BaseController } from './ctrl/BaseController.ts';
import type { BaseModel } from './ctrl/BaseModel.ts';

/**
 * The shared services by name. A file that defines a service adds its type where it stands:
 * `declare module '#core/App' { interface Services { TimerMgr: TimerMgr } }`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the services' own files
export interface Services {}

/** The feature controllers by class name; each feature adds its own. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the features
export interface Ctrls {}

/** The feature models by class name; each feature adds its own. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the features
export interface Models {}

/** What the client reads of "config/global.json". */
export interface GlobalSettings {
  IsDebug?: boolean;
  isPrintProto?: boolean;
}

type Providers = { [K in keyof Services]?: () => Services[K] };

class Registry {
  GlobalData?: GlobalSettings;
  ProxyUserFlag = '';

  /** Filled by `CtrlMgr`, in the order in which the controllers are created. */
  readonly ctrls: Record<string, BaseController> = {};
  readonly models: Record<string, BaseModel> = {};

  /** Offers services as `App.<name>`. A provider runs when its service is asked for, never before. */
  provide(providers: Providers): void {
    for (const [name, get] of Object.entries(providers)) {
      Object.defineProperty(this, name, { get: get as () => unknown, configurable: true, enumerable: true });
    }
  }

  /**
   * A feature's model, by class name or by class. There is none before the game entry has created the controllers:
   * code that may run that early tests for it.
   */
  getModel<K extends keyof Models>(name: K): Models[K];
  getModel<T extends BaseModel>(cls: Class<T>): T;
  getModel(key: string | Class): unknown {
    return this.models[typeof key === 'string' ? key : classNameOf(key)];
  }

  /** A feature's controller, by class name or by class, as `getModel`. */
  getCtrl<K extends keyof Ctrls>(name: K): Ctrls[K];
  getCtrl<T extends BaseController>(cls: Class<T>): T;
  getCtrl(key: string | Class): unknown {
    return this.ctrls[typeof key === 'string' ? key : classNameOf(key)];
  }
}

/**
 * The one registry through which every module reaches the shared services. It knows them by type only, so any module
 * can be imported alone; `assemble.ts` hands over the real ones.
 */
export const App = new Registry() as Registry & Readonly<Services>;
