import { FakeShell } from '#engine/host/FakeShell';
import { settings } from '#platform/settings';

/**
 * Puts the stand-in of the native shell around the page, so that the game runs as it does in the app for phones. The
 * account is the one that the shell's account kit knows.
 */
export function installPageShell(account: string): void {
  new FakeShell({
    vars: { res: '', srvport: 9001, ...settings.local, ...AppVars, hasSDK: true },
    version: { debug: true },
    login: { openid: `demo-${account}`, account },
  }).install();
  // The app's connection is encrypted, for which the local server has no certificate.
  const Plain = globalThis.WebSocket;
  globalThis.WebSocket = class extends Plain {
    constructor(url: string | URL) {
      super(String(url).replace(/^wss:/, 'ws:'));
    }
  };
}
