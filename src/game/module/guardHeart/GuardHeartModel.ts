import { GuardHeartEvents } from '#common/events/GuardHeartEvents';

declare module '#core/App' {
  interface Models {
    GuardHeartModel: GuardHeartModel;
  }
}

/** The player's cards. */
export class GuardHeartModel extends GuardHeartEvents {}
