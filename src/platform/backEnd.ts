import { App } from '#core/App';
/** What the web back end answers. */

/** A server as the back end offers it to an account. */
export interface PhpServerInfo {
  server_id: number;
  name: string;
  /** 1 smooth, 2 crowded, 3 under maintenance. */
  server_status: number;
  /** The birth server. */
  serverId?: number;
  /** Stands beside the name. */
  labServer?: string | number;
}

export interface PhpServerListReply {
  server?: PhpServerInfo;
  /** "name=value" joined by "&", the account among them. */
  params?: string;
}

export interface PhpLoginReply {
  /** "1": the account is frozen. */
  isBan?: string | number;
  /** What the game server takes as the password. */
  spverify?: string;
  srvaddr?: string;
  srvport?: number;
  pfid?: number;
  appid?: string;
  loadurl?: string;
  login_ip?: string;
  kamaUrl?: string;
  wenJuanUrl?: string;
  isnew?: number | string;
  headTextureSevPath?: string;
  /** See `AppVars.knowsRepeats`. */
  knowsRepeats?: boolean | number;
}

export interface PhpOrderReply {
  /** 0: the order was created. */
  code: number;
  /** For the shell, unread. */
  data?: unknown;
}

/** Whether the server takes players; if not, the player is told. */
export function isOpen(server: PhpServerInfo | undefined): server is PhpServerInfo {
  if (server && server.server_status !== MAINTENANCE) return true;
  App.TipsCtrl?.popTip(server ? '服务器维护中' : '服务器停机维护中');
  return false;
}

const MAINTENANCE = 3;
