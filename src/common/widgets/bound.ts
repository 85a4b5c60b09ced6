import type { Component } from '#engine';

/** Marks a field of a component that skins bind to: a change shows at once. */
export function bound(component: Component, key: string): void {
  const store = Symbol(key);
  Object.defineProperty(component, key, {
    enumerable: true,
    get(this: Record<symbol, unknown>) {
      return this[store];
    },
    set(this: Component & Record<symbol, unknown>, value: unknown) {
      this[store] = value;
      this.updateBindings(key);
    },
  });
}
