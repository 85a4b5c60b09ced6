import { App } from '../App.ts';

/** The registry for whoever bears that a service is missing: the connection also works alone, in a test or a tool. */
export const services: Partial<typeof App> = App;

/** After a reconnect the server must be told again who this is. */
export function logInAgain(): void {
  const { srvid, user, pwd } = globalThis.AppVars ?? {};
  const model = App.getModel('LoginModel');
  // The role list that follows changes no scene.
  if (model) model.isRelogin = true;
  if (srvid && user && pwd) App.getCtrl('LoginCtrl')?.CCheckPwd?.();
}
