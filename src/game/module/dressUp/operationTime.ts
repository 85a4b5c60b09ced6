import { ClientReportDataType } from '#common/report/events';
import { Reporter } from '#common/report/Reporter';
import { clock } from '#engine';

/** A longer rest is no use of the screen. */
const LONGEST_REST = 30_000;
/** So many taps are reported together, unless they came too fast for a player. */
const TAPS = 20;
const SHORTEST = 5000;

/** Measures how long players work on their outfits. */
export class OperationTime {
  private oldTouchTime = clock.now;
  private addTouchTime = 0;
  private touchNum = 0;

  count(): void {
    const gap = clock.now - this.oldTouchTime;
    if (gap < LONGEST_REST) {
      this.touchNum++;
      this.addTouchTime += gap;
    }
    if (this.touchNum >= TAPS) {
      if (this.addTouchTime < SHORTEST) this.begin();
      else this.report();
    }
    this.oldTouchTime = clock.now;
  }

  report(): void {
    if (!this.addTouchTime) return;
    Reporter.log(ClientReportDataType.operationDressUpView, this.addTouchTime, String(this.touchNum));
    this.begin();
  }

  private begin(): void {
    this.oldTouchTime = clock.now;
    this.addTouchTime = this.touchNum = 0;
  }
}
