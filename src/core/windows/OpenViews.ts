import type { ViewConfEntry } from '#common/ViewConf';
import { type DisplayObject, Emitter, Group, type Handler } from '#engine';
import { tell } from '#engine/assets/files';
import { App } from '../App.ts';
import { Log } from '../Log.ts';
import { SingtonClass } from '../SingtonClass.ts';
import { BaseUxView } from './BaseUxView.ts';
import { uncover, updateCover } from './coverViews.ts';
import { recordFirstOpen } from './firstOpen.ts';
import type { ViewMgr } from './ViewMgr.ts';
import { isUpperCoverView, viewEntry } from './viewEntry.ts';

/** The main screen and what belongs to it. */
export const MAIN_SYSTEM = [
  'MainUIView',
  'GameSceneView',
  'ClothesWallSceneView',
  'GmView',
  'ClothesGetNewTipsView',
  'AchieveNewTaskTips',
];
/** They pass over the other windows, and are never the top one. */
const NO_TOP = ['AchieveNewTaskTips', 'QuestNewTipsView', 'HorseRaceLampPanel'];

/** The windows that there are: which are open, which shows what it was opened with, which is the topmost. */
export class OpenViews extends SingtonClass {
  /** All windows that have been made and not destroyed yet, by their keys. */
  protected readonly views = new Map<string, BaseUxView>();
  private readonly params = new Map<string, unknown[] | null>();
  /** The keys of the open windows, in the order of their opening. */
  protected opened: string[] = [];
  /** All windows are being closed. */
  protected closingAll = false;
  private readonly dispatcher = new Emitter();

  getView<V extends BaseUxView = BaseUxView>(key: string): V | undefined {
    return this.views.get(key) as V | undefined;
  }

  /** From the opening until the closing begins, also while the window loads. */
  isShow(key: string): boolean {
    return this.opened.includes(key);
  }

  /** Windows keep their tab or place here, so that they come back as they were. */
  setViewParam(key: string, params: unknown[] | null): void {
    this.params.set(key, params);
  }

  getViewParam(key: string): unknown[] | null {
    return this.params.get(key) ?? null;
  }

  /** Hides the window; it stays open. */
  hide(entry: ViewConfEntry): void {
    const view = this.views.get(entry.key);
    if (view) view.visible = false;
  }

  /** The stage has another size. */
  resetSize(): void {
    for (const [key, view] of this.views) {
      tell(() => (viewEntry(key)?.autoFullScreen ? view.resetViewSize() : view.fitParts()));
    }
  }

  currOpenNum(): number {
    return this.opened.length;
  }

  openViews(): readonly string[] {
    return this.opened;
  }

  /** The window that was opened last: none that passes over others, nor the tutorial. */
  newest(): string | undefined {
    return this.opened.findLast(key => key !== 'NewGuideView' && !NO_TOP.includes(key));
  }

  showMainUIOnly(): boolean {
    return this.opened.every(key => MAIN_SYSTEM.includes(key));
  }

  // ---- registry

  register(key: string, view: BaseUxView): void {
    view.viewKey = key;
    if (!this.views.has(key)) this.views.set(key, view);
  }

  unregister(key: string): void {
    this.views.delete(key);
    this.params.delete(key);
  }

  destroy(key: string, replacement: BaseUxView | null = null): void {
    const view = this.views.get(key);
    this.unregister(key);
    if (view) tell(() => view.destroy());
    if (replacement) this.register(key, replacement);
  }

  // ---- what windows tell when they have come, or are about to go

  isUpperCoverView(key: string): boolean {
    return isUpperCoverView(key);
  }

  /** Hides what a covering window lies on, or shows it again. Without a key everything is looked at anew. */
  onOpenOrClose(key: string, onStage: boolean): void {
    if (App.getModel('LoginModel')?.bCreateStep) return;
    if (key && !(isUpperCoverView(key) && (!this.closingAll || onStage))) return;
    updateCover(stackedLayers(), open => this.isShow(open));
  }

  /** A window has hidden the others of its layer. */
  protected showUncovered(): void {
    if (!App.getModel('LoginModel')?.bCreateStep) uncover(stackedLayers(), open => this.isShow(open));
  }

  viewOpenEnd(view: BaseUxView): void {
    const { viewKey } = view;
    const system = viewEntry(viewKey)?.viewId;
    if (system) recordFirstOpen(system, viewKey);
    this.setStageTopView();
  }

  /** The topmost window that the player sees. */
  getStageTopView(): BaseUxView | null {
    const isTop = (child: DisplayObject): child is BaseUxView =>
      child.visible && child instanceof BaseUxView && !NO_TOP.includes(child.viewKey);
    for (const layer of [...App.StageUtils.getUIStage().children].reverse()) {
      const top = layer instanceof Group && layer.children.findLast(isTop);
      if (top) return top;
    }
    return null;
  }

  setStageTopView(): void {
    const top = this.getStageTopView();
    if (!top) return;
    Log.trace(`置顶的窗口为:${top.viewKey}`);
    tell(() => top.setToTop(this as unknown as ViewMgr));
  }

  // ---- events

  /** Hears of `ViewMgr.Event`, with `{ viewKey }` as the event's data. */
  addEventListener(type: string, handler: Handler, receiver: unknown): void {
    this.dispatcher.on(type, handler, receiver);
  }

  removeEventListener(type: string, handler: Handler, receiver: unknown): void {
    this.dispatcher.off(type, handler, receiver);
  }

  protected announce(type: string, viewKey: string): void {
    tell(() => this.dispatcher.emit(type, { viewKey }));
  }
}

/** From the uppermost. */
function stackedLayers(): Group[] {
  const { UI_POPUP, UI_SCENE, UI_BEFORE_SYSTEM, UI_SYSTEM } = App.LayerManager;
  return [UI_POPUP, UI_SCENE, UI_BEFORE_SYSTEM, UI_SYSTEM];
}
