import { PassCheckEvents } from '#common/events/PassCheckEvents';
import type { SInfo } from '#proto/gen/pass';

declare module '#core/App' {
  interface Models {
    PassCheckModel: PassCheckModel;
  }
}

/** The season's pass. */
export class PassCheckModel extends PassCheckEvents {
  getPassInfo(): SInfo | undefined {
    return undefined;
  }

  getPassCoin(): number {
    return 0;
  }
}
