import type { Layout } from '../display/BasicLayout.ts';
import type { Color } from '../display/color.ts';
import type { Emitter } from '../display/Emitter.ts';
import type { Group } from '../display/Group.ts';
import type { Texture } from '../display/Texture.ts';
import type { Component } from '../ui/Component.ts';
import type { Bound, ElementData } from './data.ts';
import type { Layouts } from './elements.ts';
import type { TypeName } from './tokens.ts';

/** What a skin may say about an element of class T, found from the class itself. */
export type ElementProps<T> = DataOf<T> &
  TextStyleOf<T> & {
    /** The member of the component that holds the element. */
    id?: string;
    /** What states make of the element: `when={{ down: { alpha: 0.5 } }}`. */
    when?: Record<string, DataOf<T>>;
    /** The states that have the element. */
    only?: string | readonly string[];
  } & (T extends Group ? { children?: Children } : unknown);

/** The writable properties that hold data. A skin has no objects: it names parts with `bind`. */
export type DataOf<T> = { [K in DataKey<T, keyof T>]?: Data<K, T[K]> | Bound };

/** What a class of the game adds to the component that it is. There are hundreds: the rest is found once for all. */
export type AddedProps<T> = AddedData<T> & { when?: Record<string, AddedData<T>> };
type AddedData<T> = { [K in DataKey<T, Exclude<keyof T, keyof Component>>]?: Data<K, T[K]> | Bound };

export type Children = ElementData | null | undefined | false | Children[];

type DataKey<T, All extends keyof T> = {
  [K in All]-?: K extends EngineKey ? never : T[K] extends Callable ? never : IsWritable<T, K> extends true ? K : never;
}[All];

/** Only the engine writes these. */
type EngineKey =
  'id' | 'parent' | 'stage' | 'masks' | 'dirty' | 'painted' | 'belowDirty' | 'contentWidth' | 'contentHeight';

type Callable = ((...args: never[]) => unknown) | (abstract new (...args: never[]) => unknown);

type Data<K, V> = K extends 'fill' | 'color' | `${string}Color`
  ? Color
  : V extends Callable | Emitter | Texture
    ? never
    : V extends Layout
      ? LayoutData
      : V;

/** `{ type: 'vertical', gap: 12 }` */
export type LayoutData = { [K in keyof Layouts]: { type: K } & DataOf<Layouts[K]> }[keyof Layouts];

/** Size, weight, line height, family and colour by the name that the design gives them. */
type TextStyleOf<T> = T extends { textColor: unknown; fontFamily: unknown } ? { style?: TypeName } : unknown;

type IsWritable<T, K extends keyof T> = Same<{ [Q in K]: T[Q] }, { -readonly [Q in K]: T[Q] }>;
type Same<A, B> = (<X>() => X extends A ? 1 : 2) extends <X>() => X extends B ? 1 : 2 ? true : false;
