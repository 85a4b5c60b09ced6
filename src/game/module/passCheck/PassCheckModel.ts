import { PassCheckEvents } from '#common/events/PassCheckEvents';

declare module '#core/App' {
  interface Models {
    PassCheckModel: PassCheckModel;
  }
}

/** The season's pass. */
export class PassCheckModel extends PassCheckEvents {}
