import { BaseModel } from '#core/ctrl/BaseModel';
import type { SOfflineIncome } from '#proto/gen/business';

declare module '#core/App' {
  interface Models {
    OfflineIncomModel: OfflineIncomModel;
  }
}

/** What the shops have earned while the player was away. */
export class OfflineIncomModel extends BaseModel {
  /** It waits to be shown. */
  isOpen = false;
  private report: SOfflineIncome | undefined;

  get data(): SOfflineIncome | undefined {
    return this.report;
  }

  onOfflineIncome(report: SOfflineIncome): void {
    this.report = report;
    if (report.gold > 0 || report.starCoin > 0) this.isOpen = true;
  }
}
