import type { ViewConfEntry } from '#common/ViewConf';
import { clock, type Group } from '#engine';
import { tell } from '#engine/assets/files';
import { reloadPage } from '#engine/host/page';
import { App } from '../App.ts';
import { CallFunc } from '../CallFunc.ts';
import { getClass } from '../classes.ts';
import { Log } from '../Log.ts';
import { catchSecondTap } from '../stage/doubleTap.ts';
import { showSlowTap } from '../stage/slowTap.ts';
import { laterScript } from '../start/laterScript.ts';
import { TimerMgr } from '../time/TimerMgr.ts';
import { CommonUtils } from '../utils/CommonUtils.ts';
import type { BaseUxView } from './BaseUxView.ts';
import { fadeOutPopup, fadeOutStage, fadeOutWindow } from './fadeOut.ts';
import { MAIN_SYSTEM, OpenViews } from './OpenViews.ts';
import { preparePictures } from './preparePictures.ts';
import { ViewLayerMover } from './ViewLayerMover.ts';
import { viewEntry } from './viewEntry.ts';

declare module '#core/App' {
  interface Services {
    ViewMgr: ViewMgr;
  }
}

/** What the player is told of a window that fails while it is made. */
const BROKEN = '界面打开失败';
const UNLOADED = '资源加载失败，请检查网络后重试';

/** A window that `closeAllView` has closed, as `openViewsByList` opens it again. */
export interface ClosedView {
  key: string;
  param: unknown[] | null;
  cb: CallFunc | null;
}

/**
 * Opens and closes all windows, by their entries in the window table.
 *
 * On the layers UI_SYSTEM, UI_BEFORE_SYSTEM, UI_SCENE and UI_POPUP only the newest window shows. A window of less depth
 * than the layer's top one waits there until all others have closed.
 */
export class ViewMgr extends OpenViews {
  static readonly Event = { VIEW_OPEN: 'VIEW_OPEN', VIEW_CLOSE: 'VIEW_CLOSE' } as const;

  private readonly movers = new Map<Group, ViewLayerMover>();
  private readonly loading = new Set<BaseUxView>();
  /** Windows in their closing animation, by key, with what then remains to be done. */
  private readonly closing = new Map<string, () => void>();
  private clearing = false;
  /** Windows whose part of the script is on its way, by key, as they are to open then. */
  private readonly coming = new Map<string, [ViewConfEntry, unknown[] | null, CallFunc | null]>();
  /** Those whose part could not be had, by key. */
  private readonly lost = new Set<string>();

  // ---- opening

  /** Gives the window, or nothing where there is none: it has to wait, or is not built yet. */
  open<V extends BaseUxView = BaseUxView>(
    entry: ViewConfEntry | null | undefined,
    params: unknown[] | null = null,
    closeCb: CallFunc | null = null,
  ): V | null {
    if (!entry) {
      Log.trace('配置不存在！！');
      return null;
    }
    // What a close callback opens while its scene ends would end with it.
    if (this.clearing) return null;
    const { key } = entry;
    Log.trace(`尝试打开窗口:${key}`);
    this.closing.get(key)?.();
    if (!getClass(entry.ClassName) && laterScript.missing.length) {
      this.openLater(entry, params, closeCb);
      return null;
    }
    const view = this.views.get(key) ?? this.make(entry, params, closeCb);
    if (!view) return null;
    this.setViewParam(key, params);
    if (!closeCb) view.closeCb?.free();
    view.closeCb = closeCb;
    if (!this.isShow(key)) this.opened.push(key);
    this.announce(ViewMgr.Event.VIEW_OPEN, key);

    if (view.isShow()) {
      this.callOpen(view);
      view.parent?.setChildIndex(view, Number.POSITIVE_INFINITY);
      return view as V;
    }
    view.setVisible(false);
    // First, while everything beneath the window still shows.
    if (entry.background) App.LayerManager.addSnapTexture(view);
    if (view.isInit()) this.show(view, entry);
    else this.load(view, entry);
    // It may have closed itself again.
    if (this.views.get(key) === view) {
      if (entry.autoFullScreen) view.resetViewSize();
      this.moveToTop(view, entry);
    }
    return view as V;
  }

  /** It opens as soon as its part of the script is there. */
  isComing(key: string): boolean {
    return this.coming.has(key);
  }

  /** It is open, but its script or its pictures are still on their way. */
  private isLate(key: string): boolean {
    const view = this.getView(key);
    return this.coming.has(key) || (view !== undefined && this.loading.has(view) && this.isShow(key));
  }

  /** The player is faster than the script: which part the window is in shows when they are all there. */
  private openLater(...wish: [ViewConfEntry, unknown[] | null, CallFunc | null]): void {
    const [{ key }] = wish;
    const { EasyUILoading } = App;
    const isFirst = !this.coming.has(key);
    this.coming.set(key, wish);
    if (!isFirst) return;
    EasyUILoading?.showLoading();
    showSlowTap(() => this.isLate(key));
    /** Nothing when it has been closed meanwhile. */
    const take = () => {
      EasyUILoading?.hideLoading();
      const latest = this.coming.get(key);
      this.coming.delete(key);
      return latest;
    };
    const open = () => {
      const latest = take();
      if (latest) this.open(...latest);
    };
    const fail = () => {
      // It may be another window's part that can't be had.
      if (getClass(wish[0].ClassName)) return open();
      const latest = take();
      if (!latest) return;
      if (this.lost.has(key)) this.offerReload();
      else App.TipsCtrl?.popTip(UNLOADED);
      this.lost.add(key);
      latest[2]?.exe();
    };
    laterScript.whenLoaded(undefined, open, fail);
  }

  /** Where the game has been renewed meanwhile, the old script is gone for good. She decides: it may be the network. */
  private offerReload(): void {
    const cbOk = new CallFunc(reloadPage, this);
    const param = { content: '资源还是加载失败，重新登录试试？', btnCount: 2, btnLabels: ['重新登录'], cbOk };
    this.open(App.ViewConf.CommonTipsView, [param]);
  }

  private make(entry: ViewConfEntry, params: unknown[] | null, closeCb: CallFunc | null): BaseUxView | null {
    const mover = this.moverOf(entry.Parent);
    const top = mover?.getTopView();
    if (top && (entry.viewZ ?? 0) < top.viewZ) {
      mover!.insertPrepareView(CommonUtils.getViewParam(entry, params, closeCb));
      Log.trace(`有一个窗口插入到了队列尾部:${entry.key}`);
      return null;
    }
    const view = this.createInstance(entry.ClassName, entry.Parent, params);
    if (!view) {
      App.TipsCtrl?.popTip(getClass(entry.ClassName) ? BROKEN : '该功能尚未开放');
      closeCb?.exe();
      // What has made room for it may come back.
      this.setStageTopView();
      return null;
    }
    this.register(entry.key, view);
    view.setResources(view.__loadGroups);
    return view;
  }

  /** Gives nothing for a class that isn't there, or fails. */
  createInstance(className: string, layer: Group, params: unknown[] | null): BaseUxView | null {
    const View = getClass<BaseUxView>(className) as (new (...args: unknown[]) => BaseUxView) | undefined;
    let view = null as BaseUxView | null;
    if (View) {
      tell(() => {
        view = new View(layer, ...(params ?? []));
      });
    }
    return view;
  }

  private load(view: BaseUxView, entry: ViewConfEntry): void {
    // Asked for again while it loads, it opens once, with the latest parameters.
    if (this.loading.has(view)) return;
    this.loading.add(view);
    const { EasyUILoading } = App;
    EasyUILoading?.showLoading();
    showSlowTap(() => this.isLate(entry.key));
    TimerMgr.getInstance().removeAll(view);
    const began = clock.now;
    /** False when it has been closed meanwhile. */
    const isWanted = () => {
      this.loading.delete(view);
      EasyUILoading?.hideLoading();
      return this.views.get(entry.key) === view && this.isShow(entry.key);
    };
    const come = () => {
      if (!isWanted()) return;
      Log.trace(`${entry.key}加载时间差:${clock.now - began}`);
      this.show(view, entry);
      if (this.views.get(entry.key) === view) this.moveToTop(view, entry);
    };
    view.loadResource(
      () => (App.StageUtils.isPopUpWin(entry) ? preparePictures(view, come) : come()),
      () => {
        if (!isWanted()) return;
        App.TipsCtrl?.popTip(UNLOADED);
        this.close(entry.key);
      },
    );
  }

  private show(view: BaseUxView, entry: ViewConfEntry): void {
    catchSecondTap();
    this.fadeInto(entry);
    let isShown = false;
    tell(() => {
      const again = view.isInit();
      if (again) view.setVisible(!view.bHideDefault);
      view.addToParent();
      this.callOpen(view);
      if (this.views.get(entry.key) === view) {
        if (!again) view.setVisible(!view.bHideDefault);
        view.showAction(entry.showStyle);
      }
      isShown = true;
    });
    if (isShown) return;
    // Half a window may lack the button that closes it.
    App.TipsCtrl?.popTip(BROKEN);
    this.close(entry.key);
  }

  /** Places of the town that take the whole screen fade into each other. */
  private fadeInto(entry: ViewConfEntry | undefined): void {
    if (entry?.isFullScreen && !this.closingAll && this.getView('MainUIView')?.isShow()) fadeOutStage();
  }

  /** What isn't a place of its own goes softly too. */
  private fadeAway(view: BaseUxView, entry: ViewConfEntry | undefined): void {
    if (!entry || entry.isFullScreen || this.closingAll || !view.isShow()) return;
    tell(() => (App.StageUtils.isPopUpWin(entry) ? fadeOutPopup : fadeOutWindow)(view));
  }

  private moveToTop(view: BaseUxView, { Parent }: ViewConfEntry): void {
    const mover = this.moverOf(Parent);
    if (!mover) return;
    mover.moveToTop(view, this.loading.has(view));
    this.showUncovered();
  }

  /** A window that fails here still shows, so that the player can leave it. */
  private callOpen(view: BaseUxView): void {
    tell(() => view.open(...((this.getViewParam(view.viewKey) ?? []) as never[])));
  }

  // ---- closing

  /** Closes the window of that key, if it is open. Further arguments go to its `close`. */
  close(key: string, ...args: unknown[]): void {
    this.coming.delete(key);
    const view = this.getView(key);
    if (!view || !this.isShow(key)) return;
    const entry = viewEntry(key);
    if (view.isShow()) {
      catchSecondTap();
      this.fadeInto(entry);
    }
    this.opened = this.opened.filter(k => k !== key);
    App.LayerManager.removeSnapTexture(view);
    this.onOpenOrClose(key, view.stage !== null);
    const finish = () => {
      if (this.closing.delete(key)) this.finishClose(view, entry, args);
    };
    this.closing.set(key, finish);
    if (entry?.showStyle && !this.clearing) view.closeAction(entry.showStyle, finish);
    else finish();
  }

  /** Nothing that one window or callback does wrong keeps the next from showing. */
  private finishClose(view: BaseUxView, entry: ViewConfEntry | undefined, args: unknown[]): void {
    const { viewKey } = view;
    const mover = entry && this.moverOf(entry.Parent);
    this.fadeAway(view, entry);
    mover?.deleteView(view);
    view.removeFromParent();
    tell(() => view.close(...(args as never[])));
    this.destroy(viewKey);
    Log.trace(`成功销毁界面${viewKey}`);
    this.announce(ViewMgr.Event.VIEW_CLOSE, viewKey);
    const { closeCb } = view;
    view.closeCb = null;
    tell(() => closeCb?.exe());
    const top = mover?.getTopView();
    if (top) {
      tell(() => top.setVisible(true));
      this.onOpenOrClose(top.viewKey, top.stage !== null);
    }
    if (mover) this.openNext(mover);
    this.setStageTopView();
  }

  /** Whoever waits for an empty layer has its turn, one after the other; one that doesn't open passes it on. */
  private openNext(mover: ViewLayerMover): void {
    while (!mover.getTopView()) {
      const next = mover.popPrepareView();
      if (!next) return;
      this.open(next.conf, next.param, next.closeCb);
    }
  }

  closeView(view: BaseUxView): void {
    for (const [key, registered] of this.views) if (registered === view) return this.close(key);
  }

  /** Closes everything but the main screen and the tutorial. The close callbacks don't run: they are in the list. */
  closeAllView(): ClosedView[] {
    this.coming.clear();
    const keys = this.opened.filter(key => key !== 'NewGuideView' && !MAIN_SYSTEM.includes(key));
    const closed = keys.filter(key => key !== 'PopupView').map(key => this.closedView(key));
    this.closingAll = true;
    for (const key of keys) {
      const view = this.getView(key);
      // One window may have closed another.
      if (!view) continue;
      view.closeCb?.free();
      view.closeCb = null;
      this.close(key);
    }
    this.closingAll = false;
    return closed.reverse();
  }

  private closedView(key: string): ClosedView {
    const { cbFunc, cbObj } = this.getView(key)!.closeCb ?? {};
    return { key, param: this.getViewParam(key), cb: cbFunc && cbObj ? new CallFunc(cbFunc, cbObj) : null };
  }

  /** Opens what `closeAllView` has given, in the order in which it had been opened, and empties the list. */
  openViewsByList(list: ClosedView[]): void {
    for (let next = list.pop(); next; next = list.pop()) this.open(viewEntry(next.key), next.param, next.cb);
  }

  closeAll(): void {
    this.closingAll = true;
    const closed = new Set<string>();
    // One that a close callback brings back stays: two of them could do so for ever.
    for (let key = this.opened[0]; key; key = this.opened.find(k => !closed.has(k))) {
      closed.add(key);
      this.close(key);
    }
    this.closingAll = false;
  }

  /** The scene ends: nothing stays of it, neither windows nor those that wait for their turn. */
  clear(): void {
    this.closingAll = this.clearing = true;
    this.coming.clear();
    this.movers.clear();
    for (const finish of [...this.closing.values()]) finish();
    for (const key of [...this.views.keys()]) {
      this.close(key);
      this.destroy(key);
    }
    this.opened = [];
    this.closingAll = this.clearing = false;
  }

  /** Nothing for a layer whose windows simply overlap. */
  private moverOf(layer: Group): ViewLayerMover | null {
    const { UI_SYSTEM, UI_BEFORE_SYSTEM, UI_SCENE, UI_POPUP } = App.LayerManager;
    if (![UI_SYSTEM, UI_BEFORE_SYSTEM, UI_SCENE, UI_POPUP].includes(layer)) return null;
    const mover = this.movers.get(layer) ?? new ViewLayerMover(layer.name);
    this.movers.set(layer, mover);
    return mover;
  }
}
