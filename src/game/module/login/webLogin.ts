import { ClientReportDataType } from '#common/report/events';
import { Reporter } from '#common/report/Reporter';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { Version } from '#core/start/Version';
import { httpStr2Obj } from '#core/texts/parsing';
import { isOpen, type PhpLoginReply, type PhpServerListReply } from '#platform/backEnd';

/** The web back end's answers that the game goes by. */
const TAKEN = [
  'loadurl',
  'login_ip',
  'appid',
  'pfid',
  'srvaddr',
  'srvport',
  'kamaUrl',
  'wenJuanUrl',
  'isnew',
  'knowsRepeats',
] as const;

const SERVERS = '/login/serverlist';
const TOKEN = '/login';

/** The web back end has still to answer for whoever wants to play. */
export const isComingIn = () => [SERVERS, TOKEN].some(path => App.Http.isWaitingFor(AppVars.pf + path, AppVars.user));

/**
 * Logs a typed account in at the web back end: the back end offers a server, then hands out the token for it. `done` runs
 * once both are there, and never when either is refused, which the player is told. An answer that comes when `isWanted`
 * says no is late.
 */
export function webLogin(isWanted: () => boolean, done: () => void): void {
  const ask = <R extends object>(path: string, params: object, take: (reply: R) => void) => {
    const answered = (reply: R) => isWanted() && take(reply);
    App.Http.sendHttpMsg(AppVars.pf + path, params, new CallFunc(answered, {}), AppVars.user);
  };
  ask<PhpServerListReply>(SERVERS, { account: AppVars.user }, ({ server, params }) => {
    if (!isOpen(server)) return;
    const query = { serverId: server.server_id, ...httpStr2Obj({}, params ?? '') };
    ask<PhpLoginReply>(TOKEN, query, reply => {
      // A server without its token would lead nowhere.
      Object.assign(AppVars, { srvid: server.server_id, srvname: server.name, loginParams: params });
      if (takeLogin(reply)) done();
    });
  });
}

/** False for a frozen account. */
function takeLogin(reply: PhpLoginReply): boolean {
  if (String(reply.isBan) === '1') {
    App.TipsCtrl.popTip('该账号已冻结');
    // The next attempt asks anew.
    AppVars.srvid = undefined;
    return false;
  }
  const told = TAKEN.filter(name => reply[name] !== undefined && reply[name] !== null);
  Object.assign(AppVars, { pwd: reply.spverify }, Object.fromEntries(told.map(name => [name, reply[name]])));
  if (reply.headTextureSevPath) AppVars.headTextureSevPath = reply.headTextureSevPath;
  console.log(`version ${AppVars.version ?? ''} ${Version.build}`);
  Reporter.log(ClientReportDataType.loginGame);
  return true;
}
