import { rm } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import type { Browser, Page } from 'playwright-core';
import { build, type Plugin } from 'vite';
import type { TestContext } from 'vitest';
import type { NewGuideView } from '#common/guide/NewGuideView';
import type { Component, DisplayObject, Group } from '#engine';
import type { ClothesWallSceneView } from '#game/module/dressUp/ClothesWallSceneView';
import type { GameSceneView } from '#game/module/scene/GameSceneView';
import { type RunningServer, startServer } from '#server/index';
import { launchBrowser, openPhone, type Site } from '#tools/browser';
import { buildWorld } from '#tools/world/index';
import { secureLine } from './secureLine.ts';
import { serveFolder } from './site.ts';

/** The browser draws with the processor: a page of few pixels is a fast one, however large it is. */
const PIXELS = 120_000;
const root = resolve(import.meta.dirname, '../..');

/** The whole game: the built client in a browser, and its server. */
export class GameInBrowser {
  private readonly tabs: Tab[] = [];

  /** In the local test mode; with `published` as players get it, behind a secure line. */
  static async start({ published = false } = {}): Promise<GameInBrowser> {
    await buildWorld();
    const outDir = join(root, '.build/e2e', String(process.pid));
    const [server, browser] = await Promise.all([
      startServer({ testers: 'all' }),
      launchBrowser(['--ignore-certificate-errors']),
      build({
        root,
        mode: published ? 'production' : 'test',
        logLevel: 'error',
        plugins: published ? [registryOnPage] : [],
        build: { outDir, emptyOutDir: true, minify: published },
      }),
    ]);
    const line = published ? await secureLine(server.ports.socket) : null;
    // The web back end tells pages where the game is.
    if (line) server.ports.socket = line.port;
    const site = await serveFolder(outDir);
    const close = async () => {
      line?.close();
      await site.close();
      await rm(outDir, { recursive: true });
    };
    return new GameInBrowser(server, browser, { url: site.url, close });
  }

  private constructor(
    readonly server: RunningServer,
    readonly browser: Browser,
    readonly site: Site,
  ) {}

  /** Opens the page with launch parameters; the query may ask for the stand-in of the native shell. */
  async open({ vars = {}, query = '', width = 360, height = 640 } = {}): Promise<Tab> {
    const { web, reports } = this.server.ports;
    const local = {
      phpUrl: `http://127.0.0.1:${web}/`,
      loadurl: `http://127.0.0.1:${reports}/report?appv=1.0`,
      kamaUrl: `http://127.0.0.1:${web}/k2pilot/cdk/exchange`,
    };
    const globals = { AppVars: { ...local, ...vars } };
    const { page, check } = await openPhone(this.browser, this.site.url + query, {
      width,
      height,
      pixelRatio: Math.min(1, Math.sqrt(PIXELS / (width * height))),
      globals,
    });
    const tab = new Tab(page, check);
    this.tabs.push(tab);
    return tab;
  }

  /** After a test: a page that nobody looks at would slow the next one down. A failure leaves its pictures in .shots/. */
  async closeTabs({ task }: TestContext): Promise<void> {
    for (const [i, { page }] of this.tabs.splice(0).entries()) {
      if (task.result?.state === 'fail') await page.screenshot({ path: join(root, '.shots', `${task.name}-${i}.png`) });
      await page.close();
    }
  }

  async close(): Promise<void> {
    await this.browser.close();
    await this.site.close();
    await this.server.close();
  }
}

/** The client's registry, which test builds put on the page. */
declare const App: typeof import('#core/App').App;

/** Test builds have it there; these hands need it in the published one too. */
const registryOnPage: Plugin = {
  name: 'registry-on-page',
  transform: (code, id) => (id.endsWith('/src/main.ts') ? `${code}\nglobalThis.App = App;` : undefined),
};

/** A player before her phone. */
export class Tab {
  /** What the console has said. */
  readonly log: string[] = [];

  constructor(
    readonly page: Page,
    /** Throws what the page has reported as errors. */
    readonly check: () => void,
  ) {
    page.on('console', message => this.log.push(message.text()));
    // A busy machine needs its time.
    page.setDefaultTimeout(100_000);
  }

  /** Waits until a window shows. */
  async sees(window: string): Promise<void> {
    await this.page.waitForFunction(
      key => 'App' in globalThis && App.ViewMgr.isShow(key) && App.ViewMgr.getView(key)?.isShow(),
      window,
    );
  }

  /** The main screen shows, and the loading screen has left it. */
  async comesHome(): Promise<void> {
    await this.sees('MainUIView');
    await this.page.waitForFunction(
      () => !App.ViewMgr.isShow('LoadingView') && !App.ViewMgr.isShow('DialogueCommonView'),
    );
  }

  /**
   * A new player who knows the story of the first evening comes home at once, where she is shown her first clothes. Who
   * doesn't know the town is taken by the hand then.
   */
  async skipsStory({ knowsTown = true } = {}): Promise<void> {
    await this.sees('DialogueCommonView');
    for (const key of knowsTown ? ['1_didImportantStep', '2_didImportantStep'] : []) {
      await this.page.evaluate(known => App.getModel('CommModel').setClientDataByKey(known, 1), key);
    }
    await this.tap('DialogueCommonView', 'btnFast');
    await this.sees('ClothesGetNewTipsView');
    const isShown = () => App.ViewMgr.isShow('ClothesGetNewTipsView');
    while (await this.page.evaluate(isShown)) await this.tap('ClothesGetNewTipsView', 'grpTouchClose');
    await this.comesHome();
  }

  /** Taps what the tutorial lights up, until it has nothing more to show. Gives what she was told. */
  async followsGuide(): Promise<string[]> {
    const told: string[] = [];
    for (let last = ''; ; ) {
      const step = await this.page.waitForFunction(before => {
        const { ViewMgr, StageUtils } = App;
        const view = ViewMgr.getView<NewGuideView>('NewGuideView');
        if (!view?.stage) return ViewMgr.isShow('NewBusinessUpgradeView') || !before ? null : { text: '', x: 0, y: 0 };
        const { grpGuideArea, grpNpc, labContent, stage } = view;
        if (!stage?.touchChildren || !grpNpc.visible || grpNpc.alpha < 1 || labContent.text === before) return null;
        const { x, y } = grpGuideArea.localToStage(grpGuideArea.width / 2, grpGuideArea.height / 2);
        const scale = innerWidth / StageUtils.getWidth();
        return { text: labContent.text, x: x * scale, y: y * scale };
      }, last);
      const { text, x, y } = (await step.jsonValue())!;
      if (!text) return told;
      told.push(text);
      last = text;
      await this.page.touchscreen.tap(x, y);
    }
  }

  /** Taps what has this id or name in a window, wherever it lies, as soon as it lies still and can be tapped. */
  async tap(window: string, name: string): Promise<void> {
    const { x, y } = await this.locate(window, name);
    await this.page.touchscreen.tap(x, y);
  }

  /** So fast that the game draws no frame between, though the first is answered by then. */
  async tapTwice(window: string, name: string, answer: RegExp): Promise<void> {
    const { x, y } = await this.locate(window, name);
    const goOn = await this.page.evaluateHandle(() => {
      const { requestAnimationFrame } = globalThis;
      const now = performance.now();
      const waiting: FrameRequestCallback[] = [];
      Object.assign(globalThis, { requestAnimationFrame: (next: FrameRequestCallback) => waiting.push(next) });
      performance.now = () => now;
      return () => {
        Reflect.deleteProperty(performance, 'now');
        Object.assign(globalThis, { requestAnimationFrame });
        waiting.forEach(next => void requestAnimationFrame(next));
      };
    });
    const answered = this.page.waitForResponse(answer);
    await this.page.touchscreen.tap(x, y);
    await (await answered).finished();
    await this.page.touchscreen.tap(x, y);
    await goOn.evaluate(resume => resume());
  }

  /** Walks along the street until each shop is on the screen and could be tapped. */
  async walksPastShops(): Promise<void> {
    await this.sees('GameSceneView');
    for (const { businessId } of await this.page.evaluate(() => App.getModel('BusinessModel').getBusinessList())) {
      await this.page.evaluate(
        id => App.ViewMgr.getView<GameSceneView>('GameSceneView')!.setCaptureById(id),
        businessId,
      );
      await this.locate('GameSceneView', `building_${businessId}`);
    }
  }

  /** Sets how much of the screen a notch and a bar take. */
  async keepMargins(margins: string): Promise<void> {
    await this.page.evaluate(text => App.getModel('SettingModel').setSetting('autoFit_screen', text), margins);
  }

  /** Keeps a finger on it until something has opened. */
  async hold(window: string, name: string, opened: string): Promise<void> {
    const place = await this.locate(window, name);
    const finger = await this.page.context().newCDPSession(this.page);
    await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [place] });
    await this.sees(opened);
    await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  }

  private async locate(window: string, name: string): Promise<{ x: number; y: number }> {
    await this.sees(window);
    const place = await this.page.waitForFunction(
      ([key, wanted]) => {
        const { ViewMgr, StageUtils } = App;
        // No function has a name here: compilers may call one of their own for that, which the page doesn't know.
        const view = ViewMgr.getView(key!)!;
        const waiting: DisplayObject[] = [view];
        let object: DisplayObject | undefined;
        while (!object && waiting.length) {
          const owner = waiting.pop()!;
          if (!owner.visible) continue;
          const found = owner.name === wanted ? owner : (owner as Partial<Component>).part?.(wanted!);
          if (found?.visible) object = found;
          else waiting.push(...[...((owner as Partial<Group>).children ?? [])].reverse());
        }
        // A place that doesn't show yet takes no taps.
        if (!object?.stage?.touchChildren || !view.touchChildren) return null;
        const { x, y } = object.localToStage(object.width / 2, object.height / 2);
        // Frames are counted, not time: a busy machine may draw none for a while.
        const place = `${x} ${y}`;
        const [before, frames] = document.title.split(' since ');
        const still = before === place ? Number(frames) + 1 : 0;
        document.title = `${place} since ${still}`;
        const taken = StageUtils.getTarget(x, y);
        // What is switched off is tapped for the window around it.
        const isReached = taken !== object.stage && (taken.isWithin(object) || object.isWithin(taken));
        if (still < 5 || !isReached) return null;
        const scale = innerWidth / StageUtils.getWidth();
        return { x: x * scale, y: y * scale };
      },
      [window, name],
    );
    return (await place.jsonValue()) as { x: number; y: number };
  }

  /** Waits until the heroine at home wears these clothes, and all of her is on the screen. */
  async seesHerIn(...clothes: number[]): Promise<void> {
    await this.page.waitForFunction(wanted => {
      const her = App.ViewMgr.getView<ClothesWallSceneView>('ClothesWallSceneView')?.avatarDBEffect;
      if (!her?.bDressCompleted || !wanted.every(id => Object.values(her.avatarDBData.partDic).includes(id)))
        return false;
      const screen = App.StageUtils.getUIStage();
      const [head, feet] = [her.localToStage(-120, -740), her.localToStage(120, 0)];
      return (
        head.x > screen.x && feet.x < screen.x + screen.width && head.y > screen.y && feet.y < screen.y + screen.height
      );
    }, clothes);
  }

  async type(window: string, part: string, text: string): Promise<void> {
    await this.tap(window, part);
    await this.page.keyboard.type(text);
  }
}
