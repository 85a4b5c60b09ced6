import type { LaunchParams } from '#core/AppVars';
import { storage } from '#engine/host/storage';

/** What the host gave, by its launch parameters: the shell may replace them as a whole. */
const given = new WeakMap<LaunchParams, LaunchParams>();

/** Who is to play: the host says so, or the player types it. */
export const account = {
  /** To be called before anything is known from the web back end. */
  remember(): void {
    if (!given.has(AppVars)) given.set(AppVars, { ...AppVars });
  },

  /** The player may correct it. */
  get isTyped(): boolean {
    return !AppVars.user || !given.get(AppVars)?.user;
  },

  /** The server and the token of another account go with it. */
  type(user: string): void {
    const host = given.get(AppVars);
    const isOther = Boolean(host?.user) && host!.user !== user;
    Object.assign(AppVars, { user, srvid: isOther ? undefined : host?.srvid, pwd: isOther ? undefined : host?.pwd });
  },
};

const CONSENT = 'User_Agreement';

/** Whether the account's player has accepted the agreements, on this device. */
export const consent = {
  KEY: CONSENT,

  isStored(user = AppVars.user): boolean {
    return storage.getItem(`${CONSENT}_${user}`) === '1';
  },

  store(): void {
    storage.setItem(`${CONSENT}_${AppVars.user}`, '1');
  },
};
