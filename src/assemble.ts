import { App } from './core/App.ts';
import { type Class, getClass, registerClasses } from './core/classes.ts';
import { BaseController } from './core/ctrl/BaseController.ts';
import { ctrlKeys } from './core/ctrl/ctrlKeys.ts';

import './core/windows/GroupBg.ts';

/** A file `services.ts`: a room's or a feature's services by name, as functions that give them. */
export type ServicesModule = Record<string, Parameters<typeof App.provide>[0]>;
/** A feature's `index.ts` or `windows.ts`: its classes as an object, so that their names outlive the minifier. */
export type FeatureModule = { default?: Record<string, Class> };

/** Puts the client together; nothing starts yet. */
export function assemble(services: Iterable<ServicesModule>, features: Iterable<FeatureModule>): void {
  for (const module of services) for (const list of Object.values(module)) App.provide(list);
  addFeatures(features);
}

export function addFeatures(features: Iterable<FeatureModule>): void {
  for (const { default: classes = {} } of features) {
    for (const [name, cls] of Object.entries(classes)) {
      if ((getClass(name) ?? cls) !== cls) throw new Error(`Two classes are called ${name}`);
      if (cls.prototype instanceof BaseController && !ctrlKeys.includes(name))
        throw new Error(`${name} is never created: it is missing in core/ctrl/ctrlKeys.ts`);
    }
    registerClasses(classes);
  }
}
