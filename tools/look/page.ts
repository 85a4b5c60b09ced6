import { NewGuideMgr } from '#common/guide/NewGuideMgr';
import { ViewConf } from '#common/ViewConf';
import { App } from '#core/App';
import { getClass } from '#core/classes';
import { AssetAdapter } from '#core/res/AssetAdapter';
import { SettingKey } from '#core/SettingKey';
import { placeMargins } from '#core/stage/stageMargins';
import { Component, clock, type DisplayObject, Image, setAssetAdapter, stage, textSettings } from '#engine';
import { registerFont } from '#engine/assets/fonts';
import { resources } from '#engine/assets/ResourceLoader';
import { startEngine } from '#engine/paint/start';
import { size } from '#engine/skin';
import { hasSkin } from '#engine/skin/theme';
import { composeForTests } from '#testing/compose';
import { openWindow } from '#testing/openWindow';
import { fitToScreen } from '../../src/platform/fitToScreen.ts';
import { initPlatform } from '../../src/platform/platform.ts';
import { beginFilm, endFilm, type Moment, nextMoment, readyForTaps, tap, touch } from './film.ts';
import { type Scenes, showLayers, wear, world } from './scenes.tsx';
import { settle } from './time.ts';

/** The client as the look tool drives it: time passes only when it says so, and then at once. */
export interface Wish {
  name: string;
  /** Of a skin. */
  state?: string;
  /** Parameters of a window, in place of its samples, or of a scene. */
  args?: unknown[];
}

type Module<T> = { default: T };
const skins = import.meta.glob('../../src/**/*.skin.tsx');
const scenes = import.meta.glob<Module<Scenes>>('../../src/**/*.look.tsx');
/** What windows are opened with by those who only want to see them. */
const samples = import.meta.glob<Module<Record<string, () => unknown[]>>>('../../src/**/windowSamples.ts');

/** The default exports of all files together. One broken file keeps nobody from looking at the others. */
async function loadAll<T extends object>(files: Record<string, () => Promise<unknown>>): Promise<T> {
  const loaded = Object.entries(files).map(([file, load]) =>
    load().catch(error => console.error(`${file} is left out: ${error}`)),
  );
  return Object.assign({}, ...(await Promise.all(loaded)).map(module => (module as Module<T> | undefined)?.default));
}

/** Players just see nothing in its place. */
function missing(what: string, name: string): undefined {
  console.error(`There is no ${what} "${name}"`);
}

const adapter = new AssetAdapter();
/** A file that is missing is told anyway, a sprite of a sheet isn't. */
const pictures: AssetAdapter = {
  getAsset(source, callback, receiver) {
    const tell: typeof callback = (picture, name) => {
      if (!picture && name.includes('_json.')) missing('sprite', name);
      callback.call(receiver, picture, name);
    };
    adapter.getAsset(source, tell, null);
  },
};

async function start() {
  await composeForTests();
  initPlatform();
  setAssetAdapter(pictures);
  textSettings.defaultFont = 'syht';
  const [pages, params] = await Promise.all([
    loadAll<Scenes>(scenes),
    loadAll<Record<string, () => unknown[]>>(samples),
    fetch('/world.json').then(async answer => Object.assign(world, await answer.json())),
    loadAll(skins),
    ...['default.res', 'load_group/res_game_core', 'load_group/res_ux_loading'].map(list =>
      resources.loadList(`${list}.json`),
    ),
    ...['syht', 'title'].map(async name => registerFont(name, await resources.readBytes(`font/${name}.ttf`))),
  ]);
  App._C.setTables(world.tables);
  App._T.setTexts(new Proxy(world.texts, { get: (texts, key: string) => texts[key] ?? missing('text', key) }));
  await startEngine(document.getElementById('game')!, { designWidth: 720, designHeight: 1280 });
  stage.addChildAt(Object.assign(new Image('assets/ui/commom/page.jpg'), { left: 0, right: 0, top: 0, bottom: 0 }), 0);
  App.CtrlMgr.initControl();
  if (AppVars.user) await logIn();
  // Windows are looked at without somebody who explains them.
  NewGuideMgr.getInstance().bOpenGuide = false;
  App.StageUtils.startFullscreenAdaptation(720, 1280, () => {
    fitToScreen();
    placeMargins();
  });
  return { pages, params };
}
const started = start();

/** As the player whom the launch parameters name. */
async function logIn(): Promise<void> {
  App.Http.initServer(AppVars.phpUrl!);
  App.getCtrl('LoginCtrl').connectLoginServer();
  const patience = Date.now() + 5000;
  // The outfits come last.
  while (!App.getModel('DressUpModel').data) {
    if (Date.now() > patience) throw new Error('The login failed');
    clock.step(16);
    await new Promise(done => setTimeout(done, 2));
  }
}

let shown: DisplayObject | null = null;

/** What a tool shows beside the interface: a scene, or a skin alone. */
function make({ name, state, args = [] }: Wish, page: Scenes[string] | undefined): DisplayObject {
  if (typeof page === 'function') return page(...(args as never[]));
  if (!page && !hasSkin(name)) throw new Error(whyMissing(name));
  const component = page ? wear(page) : Object.assign(new Component(), { skinName: name });
  if (state && !component.hasState(state)) throw new Error(`The skin has no state "${state}"`);
  if (state) component.currentState = state;
  return component;
}

function whyMissing(name: string): string {
  if (!getClass(name)) return 'There is no window, scene or skin of that name';
  const alone = hasSkin(`${name}Skin`) ? `; ${name}Skin shows its layout` : '';
  return `${name} is a part of a window, or missing in common/ViewConf.ts${alone}`;
}

const look = {
  /** The windows that are built and have no scene of their own, and the scenes. */
  async names(): Promise<{ windows: string[]; scenes: string[] }> {
    const { pages } = await started;
    const windows = Object.keys(ViewConf).filter(key => getClass(key) && !(key in pages));
    return { windows, scenes: Object.keys(pages) };
  },

  /** As on a phone with a notch and a bar, the largest that there are. */
  async addNotch(): Promise<void> {
    await started;
    App.getModel('SettingModel').setSetting(SettingKey.AUTOFIT_SCREEN, `${size.stage.notch},${size.stage.notch}`);
    fitToScreen();
  },

  /** Gives the height of what it shows. */
  async show(wish: Wish): Promise<number> {
    const { pages, params } = await started;
    const { name, args } = wish;
    clear();
    if (isWindow(name, pages)) {
      shown = stage.addChildAt(showLayers(), 1);
      openWindow(name, args ?? params[name]?.());
    } else put(make(wish, pages[name]));
    await settle(2000);
    return shown === App.StageUtils.getUIStage() ? stage.height : shown!.height;
  },

  /**
   * Begins to film how it opens or, with taps, what the last of them does. Windows open over the city, as they do for
   * players.
   */
  async film(wish: Wish, taps: readonly string[], delay: number): Promise<void> {
    const { pages, params } = await started;
    const { name, args } = wish;
    readyForTaps();
    clear();
    const overCity = isWindow(name, pages);
    if (overCity) put(make({ name: 'city' }, pages.city));
    if (overCity || !taps.length) await settle(2000);
    if (!taps.length) beginFilm(delay);
    if (overCity) openWindow(name, args ?? params[name]?.());
    else put(make(wish, pages[name]));
    if (!taps.length) return;
    await settle(2000);
    for (const wanted of taps.slice(0, -1)) await tap(wanted);
    beginFilm(delay);
    touch(taps.at(-1)!);
  },
  next: (ms: number): Promise<Moment> => nextMoment(ms),
  endFilm,
};
export type Look = typeof look;
Object.assign(globalThis, { look });

function isWindow(name: string, pages: Scenes): name is keyof typeof ViewConf {
  return name in ViewConf && !(name in pages);
}

function clear(): void {
  App.ViewMgr.clear();
  shown?.removeFromParent();
  shown = null;
}

/** The main screen has put itself beneath other things of the stage already. */
function put(object: DisplayObject): void {
  shown = object.stage ? object : stage.addChild(object);
}
