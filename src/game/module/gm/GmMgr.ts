import { SingtonClass } from '#core/SingtonClass';

declare module '#core/App' {
  interface Services {
    GmMgr: GmMgr;
  }
}

/** Whether the player sees what is made for testers. */
export class GmMgr extends SingtonClass {
  isOpen = false;
}
