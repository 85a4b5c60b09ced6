import { GuideConfHelp } from '#config/helpers/GuideConfHelp';
import { isOpen } from '#config/openSystems';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { SingtonClass } from '#core/SingtonClass';
import type { MainUIView } from '#game/module/mainUI/MainUIView';
import { GuideConst } from './GuideConst.ts';
import { GuideStep } from './GuideStep.ts';
import type { GuideArgument } from './GuideStepStart.ts';

/** Leads new players through the game, step by step. The features tell what happens; some of it starts a tutorial. */
export class NewGuideMgr extends SingtonClass {
  private current: GuideStep | null = null;
  private isOn = true;
  /** The login for which it has been looked up what she had missed before. */
  private recalledFor: object | null = null;

  /** Switched off by testers, who have seen them all. */
  set bOpenGuide(on: boolean) {
    this.isOn = on;
    if (on) return;
    this.clearProgress();
    App.ViewMgr.close('NewGuideView');
  }

  /** What the present step wants: a tap (1), a long press (2), a scroll (3); 0 when none runs. */
  get getCurrOperationType(): number {
    return this.checkGuide() ? this.current!.operationType : 0;
  }

  /** A tutorial runs, and is not yet at its last step. */
  checkGuide(): boolean {
    return this.current?.isGuide ?? false;
  }

  /** True when that has started a tutorial. */
  checkAnDoGuideByType(trigger: GuideConst, argument: GuideArgument): boolean {
    if (this.checkGuide() || !this.isOn) return false;
    const guide = this.getGuideByType(trigger, argument);
    if (!guide) return false;
    this.begin(guide);
    return true;
  }

  /** The first tutorial that this starts. The one on the screen doesn't begin again. */
  getGuideByType(trigger: GuideConst, argument: GuideArgument): GuideStep | null {
    for (const { id } of GuideConfHelp.getNewGuideConfs(trigger)) {
      if (id === this.current?.guideId) continue;
      const guide = this.make(id, trigger);
      if (guide.checkStart(argument)) return guide;
    }
    return null;
  }

  /** Tells of the systems that have opened while awards were shown, the latest first. */
  checkCacheSys(): void {
    // She has just come to town: her clothes are on their way, and the welcome after them.
    if (this.checkGuide() || App.getCtrl('DressUpCtrl').bNeedCreateStep) return;
    const role = App.getModel('RoleModel');
    const opened = role.cacheOpenedSysIds;
    // What waits for her when she comes is hers to close.
    if (this.recalledFor !== role && App.getModel('CommModel').bClientDataInit && App.ViewMgr.showMainUIOnly()) {
      this.recalledFor = role;
      if (hasMissedWelcome() && this.checkAnDoGuideByType(GuideConst.guideStoryEnd, 0)) {
        // The game begins on the street, her first walk at home.
        return App.ViewMgr.getView<MainUIView>('MainUIView')?.goHome();
      }
      opened.unshift(...missedSystems().filter(sysId => !opened.includes(sysId)));
    }
    for (let i = opened.length - 1; i >= 0; i--) {
      if (!this.checkAnDoGuideByType(GuideConst.openSys, opened[i]!)) continue;
      opened.splice(i, 1);
      return;
    }
    opened.length = 0;
  }

  /** For testers: whatever it waits for, and from any step. */
  testGuide(guideId: number, type: GuideConst, step = 1): void {
    this.isOn = true;
    this.begin(this.make(guideId, type, true), step);
  }

  clearProgress(): void {
    this.current?.remove();
    this.current = null;
  }

  private make(guideId: number, type: GuideConst, bTest = false): GuideStep {
    return new GuideStep(guideId, type, bTest, guide => this.end(guide));
  }

  /** The last step of another one may still show: its end would close the overlay under this one. */
  private begin(guide: GuideStep, step?: number): void {
    this.clearProgress();
    this.current = guide;
    guide.startProcess(step);
  }

  private end(guide: GuideStep): void {
    if (this.current !== guide) return;
    this.current = null;
    if (!this.checkAnDoGuideByType(GuideConst.guideOver, guide.guideId)) App.ViewMgr.close('NewGuideView');
  }
}

/** She left between her first evening and her first walk through the town. */
const hasMissedWelcome = () => App.getModel('PlotModel').getSectionId() === 1;

/** She left before she was shown them, and has never found them herself. */
function missedSystems(): number[] {
  const comm = App.getModel('CommModel');
  return GuideConfHelp.getNewGuideConfs(GuideConst.openSys)
    .map(({ target }) => Number(target))
    .filter(sysId => sysId !== SystemInfo.CLIENT_DRESS_VIEW && isOpen(sysId))
    .filter(sysId => !comm.getClientDataValue(`opened_${sysId}`));
}

registerClasses({ NewGuideMgr });
