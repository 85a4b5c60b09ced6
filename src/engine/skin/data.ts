/** What a skin file evaluates to: plain data, which the theme archive carries to the client. */
export interface SkinData {
  /** The first one holds until the component asks for another. */
  states?: string[];
  /** Properties of the component itself, and what states make of them. */
  props?: Values;
  when?: Record<string, Values>;
  children?: ElementData[];
}

export interface ElementData {
  /** The name of a registered element, or "component" with the name of a class. */
  tag: string;
  class?: string;
  /** The member of the component that holds this element. */
  id?: string;
  props?: Values;
  /** By state: values that replace the element's own as long as it lasts. */
  when?: Record<string, Values>;
  /** The states that have the element; all when missing. */
  only?: string[];
  children?: ElementData[];
}

export type Values = Record<string, unknown>;

/** A property that follows a value of the component: "data.name". */
export interface Bound {
  bind: string;
}

/**
 * Lets a property show a value of the component, or another part: `text={bind('data.name')}`. It is read anew whenever
 * the component tells that the first name of the path has changed.
 */
export function bind(path: string): Bound {
  return { bind: path };
}

export function isBound(value: unknown): value is Bound {
  return typeof value === 'object' && value !== null && typeof (value as Bound).bind === 'string';
}
