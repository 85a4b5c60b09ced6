import { ClientReportDataType, SDKReportDataType } from '#common/report/events';
import { Reporter } from '#common/report/Reporter';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';
import { BaseController } from '#core/ctrl/BaseController';
import { SocketConst } from '#core/net/Socket';
import { RoleAttrConst } from '#core/RoleAttrConst';
import { laterScript } from '#core/start/laterScript';
import type { BaseUxView } from '#core/windows/BaseUxView';
import type { Texture } from '#engine';
import { reloadPage } from '#engine/host/page';
import type {
  SActorList,
  SCheckIdentity,
  SCheckPwd,
  SCreateActor,
  SEnterGame,
  SFcmInfo,
  SFcmLimit,
  SRandomName,
} from '#proto/gen/login';
import { ProtoMap } from '#proto/ProtoMap';
import { CreateActorError, LoginErrorCode } from './errors.ts';
import { LoginModel } from './LoginModel.ts';

declare module '#core/App' {
  interface Ctrls {
    LoginCtrl: LoginCtrl;
  }
}

/** A device whose network says nothing would wait for minutes. */
const PATIENCE = 10_000;
const UNREACHED = '连接服务器失败，请检查网络后重试';
/** What the list of roles tells of the one that plays. */
const IDENTITY = ['actorId', 'name', 'head', 'headFrame', 'level', 'fight'] as const;

interface Wish {
  name: string;
  /** It comes from the story, which is skipped. */
  bFastCreate: boolean;
}

/**
 * The way into the game: connect, say who this is, ask for the account's roles, enter with the last one. An account
 * without a role creates one first. After a reconnect the same way is gone again, beneath what the player is doing.
 */
export class LoginCtrl extends BaseController<LoginModel> {
  /** The town's script could not be had. */
  private isTownLost = false;

  constructor() {
    super();
    new LoginModel(this);
    this.addS2CPushEvent(ProtoMap.loginFcmInfo, this.SFcmInfo, this);
    this.addS2CPushEvent(ProtoMap.loginFcmLimit, this.SFcmLimit, this);
  }

  // ---- requests

  /** Whatever the server tells must find its feature there. */
  connectLoginServer(): void {
    // Who has tapped on meanwhile comes with a new token.
    laterScript.whenLoaded(
      ['town'],
      () => AppVars.srvid && this.connect(),
      () => this.loseTown(),
    );
  }

  /** What all parts of the script import is had again only by a new page, which forgets what she has typed. */
  private loseTown(): void {
    if (this.isTownLost) return reloadPage();
    this.isTownLost = true;
    App.TipsCtrl.popTip(UNREACHED);
  }

  private connect(): void {
    App.Socket.initServer(AppVars.srvaddr ?? '', AppVars.srvport ?? 0, App.Session);
    App.EasyLoading.showLoading();
    App.TimerMgr.remove(this.onNoAnswer, this);
    App.TimerMgr.doTimer(PATIENCE, 1, this.onNoAnswer, this);
    App.Session.connect(new CallFunc(this.onConnected, this));
  }

  CCheckPwd(): void {
    const { srvid, user, pwd } = AppVars;
    this.sendRequest(
      ProtoMap.loginCheckPwd,
      { srvId: srvid, account: user, pwd, returnSelect: 1 },
      this.SCheckPwd,
      this,
    );
  }

  CActorList(): void {
    const bornSrvId = AppVars.serverid || AppVars.srvid;
    this.sendRequest(ProtoMap.loginActorList, { bornSrvId }, this.SActorList, this);
  }

  CEnterGame(actorId: number): void {
    this.sendRequest(ProtoMap.loginEnterGame, { actorId, pf: AppVars.pfid }, this.SEnterGame, this);
  }

  /** Two taps make one role: the window stays for a moment after the first. */
  CCreateActor(name: string, sex: number, head: number, bFastCreate = false): void {
    if (this.getModel().getActorInfo() || App.Session.isWaitingFor(ProtoMap.loginCreateActor)) return;
    const { pfid: pf, srvid: srvId } = AppVars;
    const wish: Wish = { name, bFastCreate };
    this.sendRequest(ProtoMap.loginCreateActor, { name, sex, head, pf, srvId }, this.SCreateActor, this, wish, true);
  }

  CRandomName(): void {
    this.sendRequest(ProtoMap.loginRandomName, {}, this.SRandomName, this);
  }

  CCheckIdentity(name: string, id: string): void {
    this.sendRequest(ProtoMap.loginCheckIdentity, { name, id }, this.SCheckIdentity, this);
  }

  // ---- answers

  private onConnected(result: string): void {
    App.TimerMgr.remove(this.onNoAnswer, this);
    App.EasyLoading.hideLoading();
    if (result === SocketConst.SOCKET_CONNECT) this.CCheckPwd();
    else App.TipsCtrl.popTip(UNREACHED);
  }

  private onNoAnswer(): void {
    App.Session.close();
    App.Session.reset();
    this.onConnected(SocketConst.SOCKET_NOCONNECT);
  }

  private SCheckPwd({ errorCode }: SCheckPwd): void {
    if (errorCode === LoginErrorCode.enSuccess) return this.CActorList();
    App.TipsCtrl.popTip(LoginErrorCode.getErrStr(errorCode));
    this.endRefused();
  }

  /** The scene may change within: the login screen is gone afterwards. */
  private SActorList({ last, list }: SActorList): void {
    this.getModel().setActorList(last, list);
    const actor = this.getModel().getActorInfo();
    if (!actor) return App.ViewMgr.close('LoginView');
    this.CEnterGame(actor.actorId!);
    // Her line broke off while she was given her name: she has it now, and the story greets her by it.
    App.getModel('RoleModel').setAttrValue(AttrEnum.name, actor.name);
    this.endNaming();
  }

  private endNaming(): void {
    App.ViewMgr.getView<BaseUxView & { outOfCreate(): void }>('CreateRoleView')?.outOfCreate();
  }

  private SEnterGame({ ret }: SEnterGame): void {
    if (ret !== 0) {
      App.TipsCtrl.popTip(`错误码:${ret}`);
      return this.endRefused();
    }
    const actor = this.getModel().getActorInfo()!;
    const role = App.getModel('RoleModel');
    for (const name of IDENTITY) role.setAttrValue(AttrEnum[name], actor[name]);
    App.Session.entered(actor.actorId!);
    App.CtrlMgr.onEnterGameCtrl();
    this.loadHead(actor.actorId!, actor.head ?? 0);
    Reporter.log(ClientReportDataType.enterGame);
    Reporter.reportDataToSDK(SDKReportDataType.loginGame);
  }

  private loadHead(actorId: number, version: number): void {
    const loaded = (picture: Texture) => {
      const role = App.getModel('RoleModel');
      // Somebody else may play by now.
      if (role.attrValue(AttrEnum.actorId) !== actorId) return;
      role.roleHeadBitmapData = picture;
      role.dispatch(RoleAttrConst.getAttrEvent(AttrEnum.head), role.attrValue(AttrEnum.head));
    };
    App.HeadImageLoader.startLoad(actorId, version, new CallFunc(loaded, this));
  }

  /** On the login screen the player tries again. Anywhere else she would stay in a game that knows her no more. */
  private endRefused(): void {
    if (!App.ViewMgr.isShow('LoginView')) return App.Session.clientCloseSocket();
    App.Session.close();
    App.Session.reset();
  }

  private SCreateActor({ actorId, errorCode }: SCreateActor, { name, bFastCreate }: Wish): void {
    if (!actorId) return App.TipsCtrl.popTip(CreateActorError[errorCode] ?? `创建角色失败:${errorCode}`);
    this.getModel().createActor(actorId, name);
    const role = App.getModel('RoleModel');
    role.setAttrValue(AttrEnum.name, name);
    role.setAttrValue(AttrEnum.actorId, actorId);
    if (bFastCreate) App.ViewMgr.close('DialogueCommonView');
    Reporter.log(ClientReportDataType.createRoleSuccess);
    Reporter.reportDataToSDK(SDKReportDataType.createRole);
    this.CEnterGame(actorId);
    this.endNaming();
  }

  private SRandomName(reply: SRandomName): void {
    this.getModel().loginRandomName(reply);
  }

  // ---- limits for minors: see `WallowMgr`

  private SFcmInfo(info: SFcmInfo): void {
    App.WallowMgr.setFcmInfo(info);
    if (info.isOpen && info.age === 0) App.ViewMgr.open(App.ViewConf.WallowRegView, [true]);
  }

  /** Whoever is about to register hears of the limit only if she doesn't. */
  private SFcmLimit({ type }: SFcmLimit): void {
    App.WallowMgr.curType = type;
    if (!App.ViewMgr.isShow('WallowRegView')) this.showFcmLimit();
  }

  showFcmLimit(): void {
    App.WallowMgr.showLimit();
  }

  private SCheckIdentity({ ret }: SCheckIdentity): void {
    if (ret) App.ViewMgr.close('WallowRegView');
    else App.TipsCtrl.popTip(App._T.find('PopTips27'));
  }
}
