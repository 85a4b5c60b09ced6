import { SingtonClass } from '#core/SingtonClass';
import { nativeShell } from '#engine/host/nativeShell';

declare module '#core/App' {
  interface Services {
    DeviceUtils: DeviceUtils;
  }
}

/** Where the client runs. */
export class DeviceUtils extends SingtonClass {
  /** The local test mode: every build but one for players, which runs against servers on this machine. */
  isLocation = import.meta.env?.MODE !== 'production';

  /** Inside the app for phones. */
  get IsNative(): boolean {
    return nativeShell.isPresent;
  }
}
