import { BeginnerTaskEvents } from '#common/events/BeginnerTaskEvents';

declare module '#core/App' {
  interface Models {
    BeginnerTaskModel: BeginnerTaskModel;
  }
}

/** The tasks of new players. */
export class BeginnerTaskModel extends BeginnerTaskEvents {}
