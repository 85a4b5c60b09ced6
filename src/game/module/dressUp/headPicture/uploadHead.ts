import { RoleEvents } from '#common/events/RoleEvents';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';

const SAVED = 200;
/** What the picture that waits for its signature shows: only the latest one is sent. */
const upload = { job: [] as readonly number[] };

/** Has the web back end draw and keep the player's new head, in these clothes. The game server signs the request. */
export function uploadHead(cloths: readonly number[]): void {
  const role = App.getModel('RoleModel');
  const server = App.getCtrl('RoleCtrl');
  upload.job = cloths;
  role.addEventListen(RoleEvents.SEVER_HEAD_SIGN, send, upload);
  server.CUpdateHead();
  server.CHeadImgSign(String(role.attrValue(AttrEnum.actorId)), cloths);
}

function send(sign: string): void {
  const role = App.getModel('RoleModel');
  role.removeAll(upload);
  const { pf, serverid, srvid } = AppVars;
  const request = {
    token: role.attrValue(AttrEnum.actorId),
    job: JSON.stringify(upload.job),
    sign,
    serverId: serverid || srvid,
  };
  App.Http.sendHttpMsg(`${pf}/head/addJob`, request, new CallFunc(saved, upload));
}

function saved({ code }: { code: number }): void {
  App.TipsCtrl.popTip(code === SAVED ? App._T.find('PopTips16') : '上传头像失败');
}
