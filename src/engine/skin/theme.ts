import type { ElementData, SkinData } from './data.ts';

/** All skins by name, as the theme archive holds them. */
export type Theme = Record<string, SkinData>;

const skins = new Map<string, SkinData>();

/** Registers a skin, written as JSX: `skin('MailViewSkin', <skin width={620}>…</skin>)`. */
export function skin(name: string, root: ElementData): void {
  const { states, props, when, children } = root as ElementData & SkinData;
  if (root.tag !== 'skin') throw new Error(`${name}: its root is <${root.tag}>, not <skin>`);
  const data = Object.fromEntries(
    Object.entries({ states, props, when, children }).filter(([, value]) => value !== undefined),
  ) as SkinData;
  check(name, data);
  skins.set(name, data);
}

export function getSkin(name: string): SkinData {
  if (!hasSkin(name)) throw new Error(`The theme holds no skin "${name}"`);
  return skins.get(name)!;
}

export function hasSkin(name: string): boolean {
  if (!skins.has(name) && readLater) {
    const theme = readLater();
    readLater = null;
    loadTheme({ ...theme, ...exportTheme() });
  }
  return skins.has(name);
}

let readLater: (() => Theme) | null = null;

/** Spares tests the theme: it is read when a skin is asked for that nobody has registered. */
export function loadThemeLater(read: () => Theme): void {
  readLater = read;
}

/** The theme as plain data, for the archive. */
export function exportTheme(): Theme {
  return Object.fromEntries(skins);
}

export function loadTheme(theme: Theme): void {
  for (const [name, data] of Object.entries(theme)) skins.set(name, data);
}

/** Mistakes that would otherwise show nothing: a misspelt state, a value that the archive can't hold, a part that hides another. */
function check(name: string, skin: SkinData): void {
  const ids = new Set<string>();
  const visit = ({ id, when, only, children }: Partial<ElementData>) => {
    if (id && ids.has(id)) throw new Error(`${name}: two parts are called "${id}"`);
    if (id) ids.add(id);
    for (const [state, values] of Object.entries(when ?? {})) {
      const lost = Object.entries(values).find(([, value]) => value === undefined);
      if (lost) throw new Error(`${name}: "${lost[0]}" has no value in the state "${state}", and keeps the one it had`);
    }
    for (const state of [...Object.keys(when ?? {}), ...(only ?? [])]) {
      if (!skin.states?.includes(state)) throw new Error(`${name}: the skin declares no state "${state}"`);
    }
    children?.forEach(visit);
  };
  visit(skin);
}
