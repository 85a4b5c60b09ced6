import { setClassFinder } from '#engine/skin/elements';

/**
 * Classes by name. Windows, rows, controllers and pooled objects are looked up by their class names, and minifiers
 * rename classes, so every such class is registered under the name that the source gives it.
 */
export type Class<T extends object = object> = new (...args: never[]) => T;

const classes = new Map<string, Class>();
const names = new WeakMap<Class, string>();

/** Registers classes as an object, `registerClasses({ MailView })`: property names survive minification. */
export function registerClasses(entries: Record<string, Class>): void {
  for (const [name, cls] of Object.entries(entries)) {
    classes.set(name, cls);
    names.set(cls, name);
  }
}

export function getClass<T extends object = object>(name: string): Class<T> | undefined {
  return classes.get(name) as Class<T> | undefined;
}

// Skins name the game's components, lists their rows.
setClassFinder(name => getClass(name) as (new () => object) | undefined);

/** The registered name of a class; the constructor's own name when it was never registered. */
export function classNameOf(cls: object): string {
  return names.get(cls as Class) ?? (cls as Class).name;
}
