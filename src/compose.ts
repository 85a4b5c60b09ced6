import { setClassFinder } from '#engine';
import { App } from './core/App.ts';
import { type Class, getClass, registerClasses } from './core/classes.ts';

import './core/GroupBg.ts';

/** A room's or a feature's services by name, as functions that give them. */
type Services = Parameters<typeof App.provide>[0];
/** What a feature offers: its classes as an object, so that their names outlive the minifier. */
type Feature = { default?: Record<string, Class> };

// Everything is found by its folder: whoever adds a file edits no list.
const services = import.meta.glob<Record<string, Services>>('./**/services.ts', { eager: true });
const features = import.meta.glob<Feature>('./game/module/*/index.ts', { eager: true });
// These register themselves.
import.meta.glob(['./{config,avatar,common}/**/*.ts', '!./**/*.{test,bench}.ts', '!./**/testing/*'], { eager: true });

/** Puts the client together; nothing starts yet. */
export function compose(): void {
  for (const module of Object.values(services)) for (const list of Object.values(module)) App.provide(list);
  for (const { default: classes } of Object.values(features)) if (classes) registerClasses(classes);
  setClassFinder(name => getClass(name) as ReturnType<Parameters<typeof setClassFinder>[0]>);
}

/** The features' windows come after the login screen, as a later part of the script. */
export async function loadWindows(): Promise<void> {
  const { windows } = await import('./windows.ts');
  for (const { default: classes } of Object.values(windows)) if (classes) registerClasses(classes);
}
