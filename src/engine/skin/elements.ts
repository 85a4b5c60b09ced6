import type { Layout } from '../display/BasicLayout.ts';
import type { DisplayObject } from '../display/DisplayObject.ts';

/**
 * The elements of skins: tag to class. A file that defines one adds its type where it stands, and registers the class:
 * `declare module '../skin/elements.ts' { interface Elements { list: List } }` and `registerElement('list', List)`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the elements' own files
export interface Elements {}

/** Layouts by the name that skins use: `layout={{ type: 'vertical', gap: 12 }}`. Extended like `Elements`. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the layouts' own files
export interface Layouts {}

/** The game's own component classes, for `<component class="MoneyTopBar" />`; tools/skins/parts.ts finds them. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the build
export interface Classes {}

/** The parts of every skin, by its name; tools/skins/parts.ts finds them. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the build
export interface SkinParts {}

/** Types a component's parts beside its class: `interface MailView extends Parts<'MailViewSkin'> {}`. */
export type Parts<K extends keyof SkinParts> = SkinParts[K];

type New<T> = new () => T;

const elements = new Map<string, New<DisplayObject>>();
const layouts = new Map<string, New<Layout>>();
let findClass: (name: string) => New<object> | undefined = () => undefined;

export function registerElement<K extends keyof Elements>(tag: K, cls: New<Elements[K]>): void {
  elements.set(tag, cls as New<DisplayObject>);
}

export function registerLayout<K extends keyof Layouts>(type: K, cls: New<Layouts[K]>): void {
  layouts.set(type, cls as New<Layout>);
}

/** The engine knows no classes of the game: it is told how to find them by name. */
export function setClassFinder(find: (name: string) => New<object> | undefined): void {
  findClass = find;
}

/** A class of the game by its registered name: rows and pages are named in skins too. */
export function classByName<T extends object>(name: string): New<T> {
  const cls = findClass(name);
  if (!cls) throw new Error(`No class is registered as "${name}": a feature exports its rows and pages in windows.ts`);
  return cls as New<T>;
}

export function createElement(tag: string, className?: string): DisplayObject {
  if (className) return new (classByName<DisplayObject>(className))();
  const cls = elements.get(tag);
  if (!cls) throw new Error(`No element is registered as <${tag}>`);
  return new cls();
}

export function createLayout({ type, ...values }: { type: string }): Layout {
  const cls = layouts.get(type);
  if (!cls) throw new Error(`No layout is registered as "${type}"`);
  return Object.assign(new cls(), values);
}
