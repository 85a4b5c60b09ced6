import { AchieveEvents } from '#common/events/AchieveEvents';

declare module '#core/App' {
  interface Models {
    AchieveModel: AchieveModel;
  }
}

/** The player's achievements. */
export class AchieveModel extends AchieveEvents {
  /** The incomes that her stores are measured by. */
  getMaxPt(): { goldMaxPT: number; starMaxPT: number } | undefined {
    return undefined;
  }
}
