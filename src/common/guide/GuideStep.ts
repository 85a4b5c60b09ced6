import { App } from '#core/App';
import { delayFrame } from '#core/time/wrappers';
import { ClientReportDataType } from '../report/events.ts';
import { Reporter } from '../report/Reporter.ts';
import type { GuideConst } from './GuideConst.ts';
import { GuideStepProcess } from './GuideStepProcess.ts';
import { type GuideArgument, GuideStepStart } from './GuideStepStart.ts';
import type { NewGuideView } from './NewGuideView.ts';

/** After so many seconds a player who has tapped so often in vain is let go. */
const PATIENCE = 10;

/** One tutorial, from its first step to its last. */
export class GuideStep {
  /** Beginning at 1; 0 before. */
  curStep = 0;
  endStep: number;
  private totalTime = 0;
  private readonly start: GuideStepStart;
  private process: GuideStepProcess | null = null;

  constructor(
    readonly guideId: number,
    type: GuideConst,
    private readonly bTest: boolean,
    /** Its last step has been done. */
    private readonly ended: (guide: GuideStep) => void,
  ) {
    this.start = new GuideStepStart(guideId, type, bTest);
    this.endStep = this.start.maxStep;
  }

  /** Its last step is being shown, and another tutorial may take over. */
  get isGuide(): boolean {
    return this.curStep > 0 && this.curStep !== this.endStep;
  }

  get operationType(): number {
    return this.process?.operationType ?? 0;
  }

  checkStart(argument: GuideArgument): boolean {
    return this.bTest || this.start.bOpen(argument);
  }

  startProcess(step = 1): void {
    this.curStep = step;
    Reporter.log(ClientReportDataType.newGuideStart, -1, `${this.guideId}`);
    this.doProcess();
  }

  /** Leaves the player's touches and scrollers as they were. */
  remove(): void {
    App.TimerMgr.removeAll(this);
    this.process?.remove();
    this.process = null;
  }

  private doProcess(): void {
    App.TimerMgr.remove(this.checkAutoTimeOut, this);
    const before = this.process?.conf ?? null;
    this.process = new GuideStepProcess(this.guideId, this.curStep, () => this.doCompleted());
    if (!this.process.conf.timeOut) {
      this.totalTime = 0;
      App.TimerMgr.doTimer(1000, 0, this.checkAutoTimeOut, this);
    }
    this.process.showGuideView(before);
  }

  @delayFrame(1, true)
  private doCompleted(): void {
    // It was ended from outside meanwhile.
    if (!this.process) return;
    App.TimerMgr.removeAll(this);
    if (this.curStep === this.endStep) {
      this.process = null;
      this.ended(this);
      Reporter.log(ClientReportDataType.newGuideEnd, -1, `${this.guideId}`);
      return;
    }
    this.start.checkHasDidImportantStep(this.curStep);
    this.curStep++;
    this.doProcess();
  }

  /** Nobody is held by a step that can't be done. */
  private checkAutoTimeOut(): void {
    if (++this.totalTime < PATIENCE) return;
    const taps = App.ViewMgr.getView<NewGuideView>('NewGuideView')?.tryCount ?? 0;
    if (taps < PATIENCE) return;
    App.TimerMgr.remove(this.checkAutoTimeOut, this);
    Reporter.log(ClientReportDataType.newGuideTimeOut, -1, `${this.guideId}_${this.curStep}_${this.totalTime}_${taps}`);
    if (this.start.conf.forbidSkip) return console.log(`当前指引${this.guideId}为关键指引，仅标记，不跳过`);
    this.start.spend();
    this.curStep = this.endStep;
    this.process?.processEnd();
  }
}
