import type { Component } from '../ui/Component.ts';
import type { ElementData, Values } from './data.ts';
import type { Classes, Elements } from './elements.ts';
import type { AddedProps, Children, DataOf, ElementProps } from './props.ts';
import { textStyle } from './textStyle.ts';

/** The root of a skin. Its properties go to the component that wears it. */
export const ROOT = 'skin';
const FRAGMENT = '';

/** TSX calls this for every tag: an element of the engine becomes data, a function gives a shared piece. */
export function jsx(type: string | ((props: object) => ElementData), props: Record<string, unknown>): ElementData {
  if (typeof type === 'function') return type(props);
  const { class: className, id, children, when, only, style, states, ...values } = props;
  const own = typeof style === 'string' ? { ...textStyle(style), ...values } : style ? { ...values, style } : values;
  const node = {
    tag: type,
    class: className,
    id,
    states,
    props: filled(own),
    when,
    only: typeof only === 'string' ? [only] : only,
    children: elementsOf(children as Children),
  };
  return compact(node) as unknown as ElementData;
}

export const jsxs = jsx;
export const jsxDEV = jsx;

export function Fragment({ children }: { children?: Children }): ElementData {
  return { tag: FRAGMENT, children: elementsOf(children) };
}

function elementsOf(children: Children): ElementData[] {
  if (!children) return [];
  if (Array.isArray(children)) return children.flatMap(elementsOf);
  return children.tag === FRAGMENT ? (children.children ?? []) : [children];
}

/** Shared pieces hand on arguments that they may not have been given. */
function filled(values: Values): Values {
  return Object.fromEntries(Object.entries(values).filter(([, value]) => value !== undefined));
}

/** The archive stays small: nothing is written that says nothing. */
function compact(node: Record<string, unknown>): Record<string, unknown> {
  const says = (value: unknown) => value !== undefined && Object.keys(value as object).length > 0;
  return Object.fromEntries(Object.entries(node).filter(([, value]) => typeof value === 'string' || says(value)));
}

type RootProps = DataOf<Component> & {
  /** All states that the skin knows; the first one holds until the component asks for another. */
  states?: readonly string[];
  when?: Record<string, DataOf<Component>>;
  children?: Children;
};

type ClassProps = { [K in keyof Classes]: { class: K } & AddedProps<Classes[K]> }[keyof Classes];

type ElementTags = { [K in Exclude<keyof Elements, 'component'>]: ElementProps<Elements[K]> };

export declare namespace JSX {
  type Element = ElementData;
  interface IntrinsicElements extends ElementTags {
    skin: RootProps;
    component: ElementProps<Component> & (ClassProps | { class?: undefined });
  }
  interface ElementChildrenAttribute {
    children: unknown;
  }
}
