import { ClientReportDataType } from '#common/report/events';
import { Reporter } from '#common/report/Reporter';
import { App } from '#core/App';
import { clock } from '#engine';

const { plotDialogueStepTime, plotDialogueTime } = ClientReportDataType;

/** Tells the operator how long a player reads a part of the story that is new to her. */
export class ReadingTimes {
  private readonly openedAt = App.GameLogic.serverTime;
  private stepAt = clock.now;

  /** Named by its chapter and section: "1_3". */
  constructor(private readonly part: string) {
    Reporter.log(plotDialogueStepTime, 0, `${part}_1`);
  }

  /** Another line comes. */
  step(step: number): void {
    Reporter.log(plotDialogueStepTime, Math.round((clock.now - this.stepAt) / 100) / 10, `${this.part}_${step}`);
    this.stepAt = clock.now;
  }

  end(): void {
    Reporter.log(plotDialogueTime, Math.floor((App.GameLogic.serverTime - this.openedAt) / 1000), this.part);
  }
}
