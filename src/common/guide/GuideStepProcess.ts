import { BeginnerLoginConfHelp } from '#config/helpers/BeginnerLoginConfHelp';
import { GuideConfHelp } from '#config/helpers/GuideConfHelp';
import { eGuideOperation, eGuideStep, type NewGuideInfoConf } from '#config/rows/guide';
import { App } from '#core/App';
import { equal } from '#core/utils/records';
import { lock, unlock } from '#core/utils/touch';
import { type DisplayObject, Scroller, type ScrollPolicy } from '#engine';
import type { GameSceneView } from '#game/module/scene/GameSceneView';
import { ClientReportDataType } from '../report/events.ts';
import { Reporter } from '../report/Reporter.ts';
import { ViewConf } from '../ViewConf.ts';
import { GUIDE_WAIT_TIME, lightAround } from './areas.ts';
import { GuideInput } from './GuideInput.ts';
import type { NewGuideView } from './NewGuideView.ts';
import { findComponent, OperComListener } from './OperComListener.ts';

/** The touches are the player's while she is waited for, and when the step has ended. */
enum eGuideStepProcessState {
  start,
  showView,
  waitingShowEnd,
  waitSomeTime,
  findCom,
  waitInput,
  end,
}
const { showView, waitingShowEnd, waitSomeTime, findCom, waitInput, end } = eGuideStepProcessState;

/** A shop on the map is pointed at in its middle. */
const SHOP = 150;
const HOLD_PAUSE = 33;
const DEFAULT_WAIT = 1000;
const MAP_PAUSE = 400;
const AWARDS_LOOK = 100;

/** One step of a tutorial: shows where to tap, waits for it, and calls back. */
export class GuideStepProcess {
  readonly conf: NewGuideInfoConf;
  private state = eGuideStepProcessState.start;
  private lockState: boolean | null = null;
  private view: NewGuideView | null = null;
  private readonly finder = new OperComListener();
  private readonly input: GuideInput;
  /** The scroller that must not carry the target away, with what it did before. */
  private scroller: { scroller: Scroller; x: ScrollPolicy; y: ScrollPolicy } | null = null;
  private same = { mark: false, light: false, arrow: false };
  /** The newest window when the step began. */
  private place: string | undefined;

  constructor(
    guideId: number,
    step: number,
    private readonly onCompleted: () => void,
  ) {
    Reporter.log(ClientReportDataType.newGuideProgress, -1, `${guideId}_${step}`);
    this.conf = GuideConfHelp.getGuideInfoConf(guideId, step)!;
    // While it makes way, taps are meant for what lies over it.
    this.input = new GuideInput(this.conf.operationType, () => this.view?.visible && this.processEnd());
    this.updateLock();
  }

  get operationType(): number {
    return this.conf.operationType;
  }

  /** What the step before has shown and this one shows too stays where it is. */
  showGuideView(before: NewGuideInfoConf | null): void {
    const isSame = (part: 'useMark' | 'useLightGuide' | 'useArrow') =>
      Boolean(before?.[part] && this.conf[part] && equal(before[part], this.conf[part]));
    this.same = { mark: isSame('useMark'), light: isSame('useLightGuide'), arrow: isSame('useArrow') };
    const open = App.ViewMgr.getView<NewGuideView>('NewGuideView');
    this.view = open ?? App.ViewMgr.open<NewGuideView>(ViewConf.NewGuideView);
    if (!this.view) return this.processEnd();
    this.place = App.ViewMgr.newest();
    this.view.stopPreGuide();
    if (!Object.values(this.same).includes(true)) this.view.clear();
    this.view.arrowMoveEndCb = () => this.showNpcAndLightEff();
    this.view.blockArea(true);
    this.setState(showView);
    App.TimerMgr.doTimer(AWARDS_LOOK, 0, this.makeWay, this);
    App.TimerMgr.doTimer(GUIDE_WAIT_TIME, 1, this.doGuide, this);
  }

  /**
   * What she has been given lies over all that is pointed at: she closes it first. So does what she opens while she is to
   * scroll, and may touch everything.
   */
  private makeWay(): void {
    const hasOpened = this.operationType === eGuideOperation.scroll && App.ViewMgr.newest() !== this.place;
    this.view!.visible = !hasOpened && !App.RewardPopupViewCtrl.isShowing;
  }

  /** Ends the step, whatever has come of it. */
  processEnd(): void {
    if (this.state === end) return;
    this.remove();
    this.onCompleted();
  }

  /** Gives everything back, and tells nobody. */
  remove(): void {
    App.TimerMgr.removeAll(this);
    this.finder.removeAll();
    this.input.remove();
    if (this.scroller) {
      const { scroller, x, y } = this.scroller;
      Object.assign(scroller, { scrollPolicyX: x, scrollPolicyY: y });
      this.scroller = null;
    }
    this.setState(end);
  }

  private setState(state: eGuideStepProcessState): void {
    this.state = state;
    this.updateLock();
  }

  private updateLock(): void {
    const isLocked = this.state !== end && this.state !== waitInput;
    if (isLocked === this.lockState) return;
    this.lockState = isLocked;
    if (isLocked) lock();
    else unlock();
  }

  private doGuide(): void {
    const { conf, same } = this;
    const view = this.view!;
    this.setState(waitingShowEnd);
    if (conf.timeOut) App.TimerMgr.doTimer(conf.timeOut * 1000, 1, this.processEnd, this);
    // The light of a component is where that stands.
    if (conf.useMark && !same.mark && conf.stepType !== eGuideStep.component) view.setBlackMarkArea(conf.useMark);
    if (conf.area) view.setOperationArea(conf.area);
    if (!same.arrow) this.showArrow();
    if (!same.light) this.showLight();
    this.listen();
    // What is looked for, or waited for, says itself when it is the player's turn.
    if (this.state === waitingShowEnd) this.setState(waitInput);
  }

  private showArrow(): void {
    const { useArrow, comInfo, step } = this.conf;
    const view = this.view!;
    if (!useArrow) {
      view.removeArrow();
      return view.arrowArrived();
    }
    view.hideNpc(true);
    const { bindInfo, guideArea, offset = { x: 0, y: 0 } } = useArrow;
    if (guideArea) return view.setArrowByArea(guideArea, step > 1);
    if (!bindInfo) return App.TimerMgr.doTimer(GUIDE_WAIT_TIME, 1, this.showNpcAndLightEff, this);
    this.setState(findCom);
    this.finder.addListen(bindInfo.view, bindInfo.comName, comInfo?.bindScrollerName, {
      found: component => {
        const { x, y, ...size } = lightAround(targetOn(component, view));
        view.setArrowByPos({ x: x + offset.x, y: y + offset.y, ...size }, step > 1);
        this.setState(waitInput);
      },
      failed: () => this.stopAndJumpGuide(bindInfo.comName),
    });
  }

  private showLight(): void {
    const { useLightGuide, comInfo } = this.conf;
    const view = this.view!;
    if (!useLightGuide) return view.removeLightEff();
    const { bindInfo, guideArea, offset = { x: 0, y: 0 }, scale } = useLightGuide;
    if (guideArea) view.setLightEffByArea(guideArea, scale);
    if (!bindInfo) return;
    this.setState(findCom);
    this.finder.addListen(bindInfo.view, bindInfo.comName, comInfo?.bindScrollerName, {
      found: component => {
        const { x, y, ...size } = lightAround(targetOn(component, view));
        view.setLightEffByPos({ x: x + offset.x, y: y + offset.y, ...size }, scale);
        this.setState(waitInput);
      },
      // It is only an ornament.
      failed: isFinal => isFinal && this.state === findCom && this.setState(waitInput),
    });
  }

  /** The hand has arrived: the adviser speaks. */
  private showNpcAndLightEff(): void {
    const { des, useNpc } = this.conf;
    const view = this.view!;
    if (des) view.setDes(des);
    view.hideNpc(!useNpc);
    if (useNpc?.guideArea) view.showNpcByArea(useNpc.guideArea);
    else if (useNpc) view.showNpcFollowArrow();
  }

  private listen(): void {
    const { stepType, comInfo } = this.conf;
    const view = this.view!;
    switch (stepType) {
      case eGuideStep.component:
        return this.listenToComponent();
      case eGuideStep.area:
      case eGuideStep.areaAndGame:
        view.blockArea(stepType === eGuideStep.area);
        return this.input.listenToArea(view);
      case eGuideStep.pause:
        return this.endAfter(comInfo?.delayTime || DEFAULT_WAIT);
      case eGuideStep.close:
        if (comInfo) App.ViewMgr.close(comInfo.view);
        else {
          const closed = App.ViewMgr.closeAllView();
          // The first morning's box lies there again when she has been shown round.
          if (closed.some(({ key }) => key === ViewConf.BeginnerLoginView.key)) {
            App.getModel('BeginnerLoginModel').isOpen = BeginnerLoginConfHelp.getLoginRed();
          }
          // Windows that are closed so don't bring back what they have hidden.
          App.getModel('ClosetModel').hideMenu(false);
        }
        return this.processEnd();
      case eGuideStep.firstShop:
        App.ViewMgr.getView<GameSceneView>('GameSceneView')?.setCaptureById(1);
        return this.endAfter(MAP_PAUSE);
    }
  }

  private endAfter(ms: number): void {
    this.setState(waitSomeTime);
    App.TimerMgr.doTimer(ms, 1, this.processEnd, this);
  }

  private listenToComponent(): void {
    const { view, comName, bindScrollerName, holdOn } = this.conf.comInfo!;
    this.setState(findCom);
    this.finder.addListen(view, comName, bindScrollerName, {
      found: component => {
        if (holdOn) App.TimerMgr.doTimer(HOLD_PAUSE, 0, this.checkHeld, this);
        this.point(component);
        this.input.listenTo(component, this.view!);
        this.setState(waitInput);
      },
      failed: isFinal => isFinal && this.stopAndJumpGuide(comName),
    });
  }

  /** Only the component takes touches, and it stays where it is. */
  private point(component: DisplayObject): void {
    const rect = targetOn(component, this.view!);
    this.view!.setOperationAreaByRect(rect);
    if (this.conf.useMark) this.view!.lightUp(lightAround(rect));
    const scroller = this.operationType === eGuideOperation.scroll ? null : findScroller(component);
    if (!scroller) return;
    this.scroller = { scroller, x: scroller.scrollPolicyX, y: scroller.scrollPolicyY };
    scroller.scrollPolicyX = scroller.scrollPolicyY = 'off';
  }

  private checkHeld(): void {
    const { view, comName } = this.conf.comInfo!;
    if (!findComponent(view, comName)?.visible) this.processEnd();
  }

  /** The target is missing: the tutorial goes on without this step. */
  private stopAndJumpGuide(name: string): void {
    console.log(`新手指引找不到 ${name}，跳过这一步`);
    this.view?.clear();
    this.processEnd();
  }
}

function findScroller(object: DisplayObject): Scroller | null {
  for (let parent = object.parent; parent; parent = parent.parent) if (parent instanceof Scroller) return parent;
  return null;
}

/** What is lit, ringed and tapped of a component. */
function targetOn(component: DisplayObject, view: NewGuideView) {
  const { x, y, width, height } = rectOn(component, view);
  if (!component.name.includes('building_')) return { x, y, width, height };
  return { x: x + (width - SHOP) / 2, y: y + (height - SHOP) / 2, width: SHOP, height: SHOP };
}

/** As the overlay sees it, however the component has been scaled. */
function rectOn(component: DisplayObject, view: NewGuideView) {
  const from = component.localToStage(0, 0);
  const to = component.localToStage(component.width, component.height);
  const { x, y } = view.stageToLocal(Math.min(from.x, to.x), Math.min(from.y, to.y));
  return { x, y, width: Math.abs(to.x - from.x), height: Math.abs(to.y - from.y) };
}
