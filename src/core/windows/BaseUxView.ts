import type { MoneyComData } from '#common/widgets/money/MoneyCom';
import type { MoneyTopBar } from '#common/widgets/money/MoneyTopBar';
import { Component, DisplayObject, type Emitter, Ev, Group, type Handler, type Label, Tween } from '#engine';
import { resources } from '#engine/assets/ResourceLoader';
import { App } from '../App.ts';
import type { CallFunc } from '../CallFunc.ts';
import { getClass } from '../classes.ts';
import { BaseListener, type IBaseListener } from '../ctrl/BaseListener.ts';
import type { BaseModel } from '../ctrl/BaseModel.ts';
import { Log } from '../Log.ts';
import { ObjectPool } from '../ObjectPool.ts';
import { type Rect, screenRect, usableRect } from '../stage/screen.ts';
import { delayFrame } from '../time/wrappers.ts';
import type { GroupBg } from './GroupBg.ts';
import { releaseTree } from './releaseTree.ts';
import type { ViewMgr } from './ViewMgr.ts';
import { playClosing, playOpening, popButtons, popUp, VIEW_ACTION_SCALE } from './viewActions.ts';
import { viewEntry } from './viewEntry.ts';
import { CLOSE_SOUND, OPEN_SOUND, playViewSound } from './viewSounds.ts';

/**
 * A window. The window manager makes it, opens it as often as it is asked for, and destroys it when it closes:
 *
 * 1. `constructor(layer, ...params)` sets the skin, whose parts are there at once, and `initData` runs.
 * 2. `initUI` runs when the window stands on the stage for the first time, after its resources have been loaded.
 * 3. `open(...params)` runs at every opening, `addModelEvents` with it, `showEnd` after the animation.
 * 4. `close` and `destroy`.
 *
 * What it registers with `addEvent`, `addTouchEvent` and at models ends by itself when it closes.
 *
 * Skins may give it the parts `backdrop`, `content`, `contentBg`, `contentBg1`, `contentBgCenter`, `groupBg` or `groupBg1`,
 * `grpShowAction`, `grpTouchClose`, `touchBg`, `btnClose` and `ruleBtn`.
 */
export class BaseUxView extends Component implements IBaseListener {
  /** The window's key in the window table, given by the manager: not there yet in the constructor. */
  viewKey = '';
  /** Run once, after the window has closed. */
  closeCb: CallFunc | null = null;
  /** The window is opened without being shown. */
  bHideDefault = false;
  /** The bar of currencies at the top. */
  bagMoneyTopBar: MoneyTopBar | null = null;
  /** The resource groups that must be there before the window shows. */
  __loadGroups: string[] = [];
  /** What stands in `content` needs this height: a lower screen shows all of it smaller. */
  protected lowest = 0;

  private resources: readonly string[] = [];
  private initialised = false;
  private _listener: BaseListener | null = null;

  constructor(private _myParent: Group | null = null) {
    super();
    // Buttons that close windows are windows too, and stand in skins, which give them their size.
    if (_myParent) this.percentWidth = this.percentHeight = 100;
    this.once(Ev.SKIN, this.onCompleted, this);
    this.addEvent(Ev.RESIZE, this, this.onResize);
  }

  get myParent(): Group | null {
    return this._myParent;
  }

  get viewZ(): number {
    return viewEntry(this.viewKey)?.viewZ ?? 0;
  }

  isInit(): boolean {
    return this.initialised;
  }

  isShow(): boolean {
    return this.stage !== null && this.visible;
  }

  // ---- hooks, of which a subclass calls the base's first

  /** The skin's parts are there. */
  protected initData(): void {}

  /** The window is on the stage for the first time. */
  protected initUI(): void {
    this.initialised = true;
  }

  open(..._params: never[]): void {
    this.addModelEvents();
  }

  /** The place to listen to models. */
  protected addModelEvents(): void {}

  /** The window is the topmost one now, be it new or uncovered. */
  setToTop(manager: ViewMgr): void {
    if (manager !== App.ViewMgr) throw new Error('本函数只提供覆盖，请不要在除了viewMgr以外的地方调用');
  }

  setVisible(visible: boolean): void {
    this.visible = visible;
  }

  close(..._args: never[]): void {
    this._listener?.removeEvents();
    this._listener?.removeEventModels();
    if (App.StageUtils.isPopUpWin(viewEntry(this.viewKey))) playViewSound(CLOSE_SOUND);
  }

  closeSelf(): void {
    App.ViewMgr.closeView(this);
  }

  protected onCompleted(): void {
    this.initData();
  }

  protected onResize(): void {
    Log.trace(`${this.viewKey} ${this.width} x ${this.height}`);
  }

  protected override childrenCreated(): void {
    this.initUI();
    this.setFrameLineToTop();
  }

  protected override onAdded(): void {
    this.fitParts();
    this.behindAddToStage();
  }

  /** Runs each time that the window is put on the stage. */
  protected behindAddToStage(): void {
    const [ground, cross] = [this.part('touchBg'), this.part('btnClose')];
    if (ground) this.addEvent(Ev.TAP, ground, this.closeSelf);
    if (cross) this.addTouchEvent(cross, this.closeSelf);
    const ruleBtn = this.part<DisplayObject & { ruleId: number }>('ruleBtn');
    if (!ruleBtn) return;
    this.addTouchEvent(ruleBtn, this.showRule);
  }

  private showRule(): void {
    App.showRuleTipsById(this.part<DisplayObject & { ruleId: number }>('ruleBtn')!.ruleId);
  }

  // ---- opening and closing, called by the manager

  setResources(groups: readonly string[]): void {
    this.resources = groups;
  }

  /** Calls back when the window's resource groups are there: at once when it needs none. */
  loadResource(onLoaded: () => void, onFailed: () => void): void {
    // A skin without pictures has no group.
    const groups = this.resources.filter(group => resources.getGroup(group));
    if (groups.length) App.ResourceUtils.loadResource(groups, [], onLoaded, null, onFailed, this);
    else onLoaded();
  }

  addToParent(): void {
    this._myParent?.addChild(this);
  }

  /** Plays the opening of a style; without one, popups with the standard frame have theirs. Then comes `showEnd`. */
  showAction(style?: number): void {
    const hint = this.part('grpTouchClose');
    if (hint) {
      Tween.removeTweens(hint);
      hint.alpha = 1;
      Tween.get(hint, { loop: true }).wait(1000).to({ alpha: 0.4 }, 1000).to({ alpha: 1 }, 1000);
    }
    if (!style) {
      if (!this.part('groupBg')) return this.showEnd();
      popButtons(this);
    }
    Tween.removeTweens(this.actionTarget);
    playOpening(this.actionTarget, style || VIEW_ACTION_SCALE, () => this.showEnd());
  }

  closeAction(style: number, done: (view: BaseUxView) => void, receiver?: unknown): void {
    Tween.removeTweens(this.actionTarget);
    playClosing(this.actionTarget, style, () => done.call(receiver, this));
  }

  /** Pops a part up, a moment after the window. */
  setActionScale(part: DisplayObject): void {
    popUp(part);
  }

  private get actionTarget(): DisplayObject {
    return this.part('grpShowAction') ?? this;
  }

  /** One tick after the opening's end, if the window is still there. */
  @delayFrame(1)
  showEnd(): void {
    const entry = viewEntry(this.viewKey);
    if (!entry) return;
    App.ViewMgr.onOpenOrClose(this.viewKey, this.stage !== null);
    App.ViewMgr.viewOpenEnd(this);
    const { StageUtils } = App;
    if (StageUtils.isPopUpWin(entry) || StageUtils.isSysView(entry)) playViewSound(OPEN_SOUND);
  }

  /** Lets go of everything. The window is never used again. */
  destroy(removeChildren = true): void {
    this._myParent = null;
    this.resources = [];
    this._listener?.destroy();
    ObjectPool.push(this._listener);
    this._listener = null;
    Tween.removeTweens(this);
    this.$onClose();
    if (removeChildren) this.removeChildren();
  }

  $onClose(): void {
    releaseTree(this);
  }

  // ---- look

  /**
   * Its part `backdrop` is as large as the screen, whatever the window's own place: pictures and shades stand there, which
   * go on behind a notch. What is too high for the screen becomes smaller.
   */
  fitParts(): void {
    const backdrop = this.part('backdrop');
    if (backdrop) this.placeOnStage(backdrop, screenRect());
    const content = this.part('content');
    if (content && this.lowest) content.scaleX = content.scaleY = Math.min(1, usableRect().height / this.lowest);
  }

  private placeOnStage(part: DisplayObject, { x, y, width, height }: Rect): void {
    const origin = this._myParent?.localToStage(0, 0) ?? { x: 0, y: 0 };
    part.removeConstraints();
    const { scaleX, scaleY } = part;
    Object.assign(part, { x: x - origin.x, y: y - origin.y, width: width / scaleX, height: height / scaleY });
  }

  /** Fills the stage, and `content` what the player can use of it; only for windows whose entry has `autoFullScreen`. */
  resetViewSize(): void {
    this.fitParts();
    const { StageUtils } = App;
    const width = StageUtils.getWidth();
    const height = StageUtils.getHeight();
    this.width = width;
    this.height = height;
    const content = this.part('content');
    if (!content) return Log.trace('自动适配全屏的界面，UI必须提供content容器');
    this.placeOnStage(content, usableRect());
    const wide = this.part('contentBg');
    if (wide && width > 720) wide.scaleX = wide.scaleY = Math.ceil((100 * Math.min(width, 960)) / 720) / 100;
    const high = this.part('contentBg1');
    if (high && height > 1280) high.scaleX = high.scaleY = Math.ceil((100 * Math.min(height, 1560)) / 1280) / 100;
    const middle = this.part('contentBgCenter');
    if (middle) {
      middle.horizontalCenter = 0;
      Object.assign(middle, this.stageToLocal(width / 2, height / 2));
    }
  }

  private get frame(): (GroupBg & { labTitle?: Label; imgFrameLine?: DisplayObject }) | undefined {
    return this.part<GroupBg>('groupBg') ?? this.part<GroupBg>('groupBg1');
  }

  /** The text in the standard frame. A long one is written smaller. */
  set title(text: string) {
    const label = this.frame?.labTitle;
    if (!label || label.text === text) return;
    this.frame!.title = text;
    // Measured at the full size, not at that of the title before.
    const scale = (this.frame?.titleSize ?? 30) / 30;
    label.size = 30 * scale;
    if (label.textWidth > 190 * scale) label.size = Math.floor((180 * scale) / [...text].length);
  }

  /** The frame's ornament lies above the window's content. */
  @delayFrame(3)
  protected setFrameLineToTop(): void {
    const { frame } = this;
    const line = frame?.imgFrameLine;
    if (!line || !frame.parent) return;
    frame.parent.addChild(line);
    line.x = 4;
    line.y = frame.parent.height - 94;
    line.visible = true;
  }

  /** Shows these currencies at the top of the window, in place of those before. */
  setMoneyTopBar(cells: readonly MoneyComData[]): void {
    const MoneyTopBar = getClass<MoneyTopBar>('MoneyTopBar');
    if (!this.bagMoneyTopBar && cells.length && MoneyTopBar) {
      this.bagMoneyTopBar = new MoneyTopBar();
      (this.part<Group>('content') ?? this).addChild(this.bagMoneyTopBar);
    }
    if (!this.bagMoneyTopBar) return;
    this.bagMoneyTopBar.setShow(cells, true);
    this.bagMoneyTopBar.top = 6;
    this.bagMoneyTopBar.right = 7;
  }

  // ---- what it listens to

  get listener(): BaseListener {
    if (!this._listener) this.bindListener();
    return this._listener!;
  }

  bindListener(): void {
    this._listener = ObjectPool.pop(BaseListener);
    this._listener.bindDisplayObj(this);
  }

  setEventModel(model: BaseModel): void {
    this.listener.setEventModel(model);
  }

  addTouchEvent(target: Emitter, handler: Handler): void {
    this.listener.addTouchEvent(target, handler);
  }

  addEvent(type: string, target: Emitter, handler: Handler): void {
    this.listener.addEvent(type, target, handler);
  }

  removeEvent(type: string, target: Emitter, handler: Handler): void {
    this.listener.removeEvent(type, target, handler);
  }

  // ---- how others find what is in it

  /** A skin part or a child of that name, however deep: the tutorial points at it. */
  getUIChild(name: string): DisplayObject | null {
    return findChild(this, node => {
      const part = (node as unknown as Record<string, unknown>)[name];
      return part instanceof DisplayObject ? part : node.getChildByName(name);
    });
  }

  getUIChildByName(name: string): DisplayObject | null {
    return findChild(this, node => (node.name === name ? node : node.getChildByName(name)));
  }
}

function findChild(node: Group, look: (node: Group) => DisplayObject | null): DisplayObject | null {
  const found = look(node);
  if (found) return found;
  for (const child of node.children) {
    const below = child instanceof Group ? findChild(child, look) : null;
    if (below) return below;
  }
  return null;
}
