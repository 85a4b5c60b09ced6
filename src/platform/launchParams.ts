import { App } from '#core/App';
import { settings } from './settings.ts';

declare module '#core/AppVars' {
  interface LaunchParams {
    /** The birth server of the chosen entry, which the list of roles is asked from. */
    serverid?: number;
    srvname?: string;
    srvaddr?: string;
    srvport?: number;
    /** The platform: first part of every path at the web back end. */
    pf?: string;
    pfid?: number;
    appid?: string;
    /** The player's id at the shell's account kit. */
    app_openid?: string;
    loadurl?: string;
    kamaUrl?: string;
    headTextureSevPath?: string;
    dbg?: boolean;
    gm?: boolean;
    isShowConsole?: boolean;
    /** Goes along with the login request, as the server list has given it. */
    loginParams?: string;
    login_ip?: string;
    isnew?: number | string;
    version?: string;
    wenJuanUrl?: string;
    officialQQ?: string;
  }
}

/** Fills what the host has left out. */
export function fillLaunchParams(): void {
  const { isLocation } = App.DeviceUtils;
  const { local } = settings;
  AppVars.srvport ||= 9001;
  AppVars.srvname ||= '';
  AppVars.appid ||= '';
  AppVars.headTextureSevPath ||= settings.headTextureSevPath;
  AppVars.phpUrl ||= isLocation ? local.phpUrl : settings.phpUrl;
  AppVars.loadurl ||= isLocation ? local.loadurl : settings.loadurl;
  if (isLocation) {
    AppVars.kamaUrl ||= local.kamaUrl;
    AppVars.pwd ||= local.pwd;
  }
  AppVars.pf ||= 'k2pilot';
  AppVars.pfid = Math.trunc(Number(AppVars.pfid)) || 0;
  AppVars.app_openid ||= '';
}
