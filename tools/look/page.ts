import { App } from '#core/App';
import { AssetAdapter } from '#core/res/AssetAdapter';
import { Component, clock, type DisplayObject, frame, Image, setAssetAdapter, stage, textSettings } from '#engine';
import { registerFont } from '#engine/assets/fonts';
import { resources } from '#engine/assets/ResourceLoader';
import { startEngine } from '#engine/paint/start';
import { hasSkin } from '#engine/skin/theme';
import { compose, loadWindows } from '../../src/compose.ts';
import { type Scenes, wear } from './scenes.tsx';

/** The client as the look tool drives it: time passes only when it says so, and then at once. */
export interface Wish {
  name: string;
  /** Of a skin. */
  state?: string;
  /** Parameters of a window. */
  args?: unknown[];
}

const skins = import.meta.glob('../../src/**/*.skin.tsx');
const scenes = import.meta.glob<{ default: Scenes }>('../../src/**/*.look.tsx');
const tables = import.meta.glob<{ default: object }>(['../../content/tables/*.ts', '!**/*.test.ts'], { eager: true });
const texts = import.meta.glob<{ default: Record<string, string> }>('../../content/texts/*.ts', { eager: true });
const pages: Scenes = {};

// Nobody shall see a movement half done.
globalThis.requestAnimationFrame = () => 0;
globalThis.AppVars = { res: '' };
let loading = 0;
const { queue } = resources;
const add = queue.add.bind(queue);
queue.add = load => {
  loading++;
  const end = () => {
    loading--;
    load.end();
  };
  add({ priority: load.priority, run: done => load.run(done), end });
};

/** One broken file keeps nobody from looking at the others. */
async function loadAll<T>(files: Record<string, () => Promise<T>>): Promise<T[]> {
  const loaded = Object.entries(files).map(([file, load]) =>
    load().catch(error => {
      console.error(`${file}: ${error}`);
      return null;
    }),
  );
  return (await Promise.all(loaded)).filter(module => module !== null);
}

function merged<T extends object>(modules: Record<string, { default: T }>): T {
  return Object.assign({}, ...Object.values(modules).map(module => module.default));
}

async function start(): Promise<void> {
  compose();
  App._C.setTables(merged(tables));
  App._T.setTexts(merged(texts));
  setAssetAdapter(new AssetAdapter());
  textSettings.defaultFont = 'syht';
  await Promise.all([
    resources.loadList('default.res.json'),
    resources.loadList('load_group/res_game_core.json'),
    resources.loadList('load_group/res_ux_loading.json'),
    loadWindows(),
    loadAll(skins),
    ...['syht', 'title'].map(async name => registerFont(name, await resources.readBytes(`font/${name}.ttf`))),
  ]);
  for (const module of await loadAll(scenes)) Object.assign(pages, module.default);
  await startEngine(document.getElementById('game')!, { designWidth: 720, designHeight: 1280 });
}
const started = start();

/** Lets time pass without painting, and waits for what it makes the client load. */
async function settle(ms: number): Promise<void> {
  for (let left = ms, quiet = 0; left > 0 || quiet < 3; left -= 16) {
    clock.step(16);
    stage.validate();
    if (loading) quiet = 0;
    else quiet++;
    if (loading || left <= 0) await new Promise(done => setTimeout(done));
  }
  frame(0);
}

function build({ name, state }: Wish): DisplayObject {
  const page = pages[name];
  if (typeof page === 'function') return page();
  if (!page && !hasSkin(name)) throw new Error(`There is no scene, window or skin "${name}"`);
  const component = page ? wear(page) : Object.assign(new Component(), { skinName: name });
  if (state) component.currentState = state;
  return component;
}

const look = {
  async names(): Promise<string[]> {
    await started;
    return Object.keys(pages);
  },

  /** Gives the height of what it shows. */
  async show(wish: Wish): Promise<number> {
    await started;
    stage.removeChildren();
    stage.addChild(new Image('assets/ui/commom/page.jpg'));
    const object = stage.addChild(build(wish));
    await settle(2000);
    return object.height;
  },
};
export type Look = typeof look;
Object.assign(globalThis, { look });
