import type { DisplayObject } from '../display/DisplayObject.ts';
import type { Group } from '../display/Group.ts';
import { type ElementData, isBound, type SkinData, type Values } from './data.ts';
import { createElement, createLayout } from './elements.ts';

/** An object under a skin's hand: any of its elements, or the component itself. */
type Subject = Record<string, unknown>;

interface Override {
  subject: Subject;
  key: string;
  value: unknown;
}

interface Binding {
  subject: Subject;
  key: string;
  path: string[];
  /** What the property held first: its kind decides how a value is converted. */
  plain: unknown;
}

/** An element that only some states have, with the neighbours among which it finds its place again. */
interface Guest {
  element: DisplayObject;
  parent: Group;
  neighbours: DisplayObject[];
  states: string[];
  /** Its index when none of them is there. */
  first: number;
}

/** A skin on one component: makes its parts, and changes them with the component's state and values. */
export class WornSkin {
  private readonly elements: DisplayObject[] = [];
  private readonly ids: string[] = [];
  private readonly byState = new Map<string, Override[]>();
  private readonly bindings: Binding[] = [];
  private readonly guests: Guest[] = [];
  /** What the present state has replaced. */
  private replaced: Override[] = [];
  private _state: string | undefined;

  constructor(
    private readonly host: Group,
    private readonly skin: SkinData,
  ) {
    const { width, height, ...props } = skin.props ?? {};
    // The skin's size is a wish: one that the component's owner has given holds.
    if (Number.isNaN(host.ownWidth) && width !== undefined) host.width = width as number;
    if (Number.isNaN(host.ownHeight) && height !== undefined) host.height = height as number;
    this.dress(host as unknown as Subject, props, skin.when);
    this.elements = this.build(host, skin.children);
    // Bindings may name parts, which all exist now.
    for (const binding of this.bindings) this.follow(binding);
  }

  /** Nothing for a skin without states. */
  get state(): string | undefined {
    return this._state;
  }

  hasState(name: string): boolean {
    return this.skin.states?.includes(name) ?? false;
  }

  /** An unknown state stands for the first. */
  setState(name: string): void {
    const state = this.hasState(name) ? name : this.skin.states?.[0];
    if (state === this._state) return;
    this._state = state;
    const next = (state !== undefined && this.byState.get(state)) || [];
    const before = this.replaced;
    this.replaced = next.map(({ subject, key }) => {
      return (
        before.find(o => o.subject === subject && o.key === key) ?? { subject, key, value: ownValue(subject, key) }
      );
    });
    for (const old of before) if (!this.replaced.includes(old)) old.subject[old.key] = old.value;
    for (const { subject, key, value } of next) subject[key] = value;
    for (const guest of this.guests) place(guest, state);
  }

  /** The component's member of that name has another value. */
  refresh(name: string): void {
    for (const binding of this.bindings) if (binding.path[0] === name) this.follow(binding);
  }

  /** Takes everything off the component that the skin has brought. */
  remove(): void {
    const component = this.host as unknown as Subject;
    for (const { subject, key, value } of this.replaced) if (subject === component) subject[key] = value;
    if (this.host.ownWidth === this.skin.props?.width) this.host.width = Number.NaN;
    if (this.host.ownHeight === this.skin.props?.height) this.host.height = Number.NaN;
    for (const element of this.elements) element.removeFromParent();
    for (const id of this.ids) delete component[id];
  }

  private build(parent: Group, children: ElementData[] = []): DisplayObject[] {
    const built = children.map(data => this.element(data));
    // A skin lies beneath what the component has been given by others, a red dot for example.
    let next = parent === this.host ? 0 : parent.children.length;
    children.forEach(({ only }, i) => {
      const element = built[i]!;
      if (only) this.guests.push({ element, parent, neighbours: built, states: only, first: next });
      else parent.addChildAt(element, next++);
    });
    return built;
  }

  private element(data: ElementData): DisplayObject {
    const element = createElement(data.tag, data.class);
    this.dress(element as unknown as Subject, data.props, data.when);
    if (data.children) this.build(element as Group, data.children);
    if (data.id) {
      // Silently hidden methods would make the strangest faults.
      if (data.id in Object.getPrototypeOf(this.host)) throw new Error(`No part may be called "${data.id}"`);
      this.ids.push(data.id);
      (this.host as unknown as Subject)[data.id] = element;
    }
    return element;
  }

  private dress(subject: Subject, props: Values = {}, when: Record<string, Values> = {}): void {
    // Parts of the element's own skin must exist before its other properties reach for them.
    if ('skinName' in props) subject.skinName = props.skinName;
    for (const [key, value] of Object.entries(props)) {
      if (isBound(value))
        this.bindings.push({ subject, key, path: value.bind.split('.'), plain: ownValue(subject, key) });
      else if (key !== 'skinName') subject[key] = made(key, value);
    }
    for (const [state, values] of Object.entries(when)) {
      const list = this.byState.get(state) ?? [];
      for (const [key, value] of Object.entries(withPlace(values, subject))) {
        list.push({ subject, key, value: made(key, value) });
      }
      this.byState.set(state, list);
    }
  }

  private follow({ subject, key, path, plain }: Binding): void {
    let value: unknown = this.host;
    for (const name of path) value = (value as Subject | null | undefined)?.[name];
    subject[key] = fitted(value, plain);
  }
}

/** A size that was never given stays the content's. */
function ownValue(subject: Subject, key: string): unknown {
  return key === 'width' ? subject.ownWidth : key === 'height' ? subject.ownHeight : subject[key];
}

/** A constraint moves the element: when the state ends, it goes back to where it stood. */
function withPlace(values: Values, { x, y }: Subject): Values {
  const moves = (...sides: string[]) => sides.some(side => side in values);
  return {
    ...(moves('left', 'right', 'horizontalCenter') && { x }),
    ...(moves('top', 'bottom', 'verticalCenter') && { y }),
    ...values,
  };
}

/** The one kind of property that is made from data. */
function made(key: string, value: unknown): unknown {
  return key === 'layout' && value ? createLayout(value as { type: string }) : value;
}

/** Rows from tables and messages say less than a property wants: a flag that is missing, a number for a text. */
function fitted(value: unknown, plain: unknown): unknown {
  if (typeof plain === 'boolean') return Boolean(value);
  if (value === undefined || value === null) return plain;
  return typeof plain === 'string' && typeof value === 'number' ? String(value) : value;
}

function place({ element, parent, neighbours, states, first }: Guest, state: string | undefined): void {
  if (state === undefined || !states.includes(state)) return element.removeFromParent();
  if (element.parent === parent) return;
  const behind = neighbours.slice(0, neighbours.indexOf(element)).findLast(e => e.parent === parent);
  parent.addChildAt(element, behind ? parent.children.indexOf(behind) + 1 : first);
}
