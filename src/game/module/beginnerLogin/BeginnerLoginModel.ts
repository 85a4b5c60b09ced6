import { BeginnerLoginEvents } from '#common/events/BeginnerLoginEvents';
import { BeginnerLoginConfHelp } from '#config/helpers/BeginnerLoginConfHelp';
import type { SLoginInfo } from '#proto/gen/beginner';

declare module '#core/App' {
  interface Models {
    BeginnerLoginModel: BeginnerLoginModel;
  }
}

/** The rewards of the first seven days. */
export class BeginnerLoginModel extends BeginnerLoginEvents {
  /** One waits for the player, who has just come. */
  isOpen = false;
  private isLogin = false;
  private info: SLoginInfo | undefined;

  onBeginnerLoginInfoChange(info: SLoginInfo): void {
    this.info = info;
    if (!this.isLogin) this.isOpen = BeginnerLoginConfHelp.getLoginRed();
    this.isLogin = true;
    this.dispatch(BeginnerLoginEvents.BEGINNER_LOGIN_INFO_CHANGE, info);
  }

  getInfoData(): SLoginInfo | undefined {
    return this.info;
  }
}
