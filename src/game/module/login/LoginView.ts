import { CommonDBEffect } from '#avatar/entities/CommonDBEffect';
import { eDragonType } from '#avatar/entities/DBEffectData';
import { ClientReportDataType } from '#common/report/events';
import { Reporter } from '#common/report/Reporter';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { getClass } from '#core/classes';
import { HTTP_FAILED } from '#core/ctrl/busEvents';
import { httpStr2Obj } from '#core/texts/parsing';
import { BaseUxView } from '#core/windows/BaseUxView';
import { clock, type EngineEvent, Ev, type Group, type Parts, Tween } from '#engine';
import type { PhpServerInfo, PhpServerListReply } from '#platform/backEnd';
import { NativeJSBridge } from '#platform/NativeJSBridge';
import type { MainUIView } from '../mainUI/MainUIView.ts';
import { account, consent } from './account.ts';
import { GmTaps } from './GmTaps.ts';
import { hangNotices, isBoardDue } from './notices.ts';
import { UserAgreementView } from './papers/UserAgreementView.ts';
import { showServer } from './servers/ServerRow.ts';
import { isComingIn, webLogin } from './webLogin.ts';

/** After the first tap, a second one within this time is the same. */
const PAUSE = 3000;
/** The box that tells of a lost connection. */
const LOST = 'NetConnectTipsView';

export interface LoginView extends Parts<'LoginSkin'> {}
/**
 * The login screen. The shell's account kit or the player says who plays; then the web back end offers a server and
 * hands out the token for it, and `LoginCtrl` goes on from there. Whatever fails, the start button tries again.
 */
export class LoginView extends BaseUxView {
  /** The server that shows: the one that the account kit's login brought. */
  private server: Partial<PhpServerInfo> = {};
  private bHasUserAgreement = false;
  /** When the start button was tapped first. */
  private preTime = -1;
  /** Answers to older attempts are late. */
  private attempt = 0;
  private scene: CommonDBEffect | null = null;

  constructor(layer: Group) {
    super(layer);
    this.__loadGroups = ['res_ui_login'];
    this.skinName = 'LoginSkin';
    this.currentState = AppVars.hasSDK ? 'native' : 'custom';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnStart, this.onClickBtnStart);
    this.addEvent(Ev.CHANGE, this.inputAccount, this.onType);
    this.addEvent(Ev.SUBMIT, this.inputAccount, this.onClickBtnStart);
    this.addEvent(Ev.CHANGE, this.btnGou, this.onClickGou);
    this.addTouchEvent(this.btnServer, this.onClickServer);
    this.addTouchEvent(this.btnAge, () => App.ViewMgr.open(App.ViewConf.AgeNoticeView));
    this.addTouchEvent(this.btnNotice, this.openNotices);
    this.addEvent(Ev.LINK, this.labConsent, this.onLink);
    this.labConsent.textFlow = UserAgreementView.consentLine();
    new GmTaps(this, this.grpGm);
    Tween.get(this.btnStart, { loop: true }).wait(1000).to({ alpha: 0.4 }, 1000).to({ alpha: 1 }, 1000);
    this.scene = this.play('scene', this.grpScene);
    this.play('model', this.grpModel);
  }

  private play(dbName: string, place: Group): CommonDBEffect {
    return place.addChild(
      new CommonDBEffect({ dbName, dbType: eDragonType.UI, autoClean: true, autoPlayEffect: 'effect', loopTime: 0 }),
    );
  }

  override open(): void {
    super.open();
    account.remember();
    App.MessageCenter.addListener(HTTP_FAILED, this.onNoNetwork, this);
    App.ViewMgr.addEventListener('VIEW_OPEN', this.onViewOpen, this);
    showServer(this.btnServer, this.server);
    if (!AppVars.user && AppVars.hasSDK) {
      this.showStart(false);
      if (AppVars.dbg || NativeJSBridge.bSDKInit) this.loginPlatform();
      else this.expectPlatform();
    } else this.checkAccount();
    Reporter.log(ClientReportDataType.loginGame);
  }

  override close(): void {
    App.MessageCenter.removeAll(this);
    App.ViewMgr.removeEventListener('VIEW_OPEN', this.onViewOpen, this);
    App.TimerMgr.removeAll(this);
    super.close();
  }

  /** The loading screen goes on with the same background from here. */
  protected override onRemoved(): void {
    const time = this.scene?.dbAni?.getAnimation().lastState?.currentTime ?? 0;
    Object.assign(getClass('LoadingView') ?? {}, { sceneTime: time });
    super.onRemoved();
  }

  // ---- who plays

  /** The account kit is ready. */
  onSDKInitComplete(): void {
    if (!AppVars.user && AppVars.hasSDK) this.loginPlatform();
  }

  private loginPlatform(): void {
    this.expectPlatform();
    App.platform.login(new CallFunc(this.onSDKLogin, this));
  }

  /** What the account kit is asked may never be answered: after a while the player may ask again. */
  private expectPlatform(): void {
    App.TimerMgr.remove(this.onNoAnswer, this);
    App.TimerMgr.doTimer(PAUSE, 1, this.onNoAnswer, this);
  }

  private onNoAnswer(): void {
    this.showStart(true);
  }

  private onSDKLogin({ params, server }: PhpServerListReply): void {
    const { account: user } = httpStr2Obj({}, params ?? '');
    if (user) AppVars.user = user;
    else console.error('登录结果缺少账号');
    this.updateServer(server!);
    this.tryShowBtnStart();
    this.reqNotice();
    if (!this.inputAccount.text) this.inputAccount.text = AppVars.user ?? '';
  }

  private checkAccount(): void {
    const { isTyped } = account;
    this.grpAccount.visible = isTyped;
    this.inputAccount.text = isTyped ? (AppVars.user ?? '') : '';
    if (App.DeviceUtils.isLocation) this.inputAccount.prompt = '测试账号，如 played 或 new';
    // Whoever has still to be typed has accepted nothing.
    if (AppVars.user) this.tryShowBtnStart();
    if (AppVars.srvid) this.reqNotice();
  }

  // ---- the consent

  private tryShowBtnStart(): void {
    this.showStart(true);
    this.readConsent();
    if (!this.bHasUserAgreement) this.askConsent(() => {});
  }

  /** The tick of an account that has accepted goes with its name; one that the player has set stays. */
  private onType(): void {
    const isStored = consent.isStored(this.inputAccount.text.trim());
    if (isStored || this.bHasUserAgreement) this.bHasUserAgreement = this.bGouState = isStored;
  }

  private showStart(visible: boolean): void {
    this.grpStart.visible = visible;
  }

  private readConsent(): void {
    this.bHasUserAgreement = this.bGouState = consent.isStored();
  }

  private askConsent(accepted: () => void): void {
    const onAccept = () => {
      this.bHasUserAgreement = this.bGouState = true;
      accepted();
    };
    App.ViewMgr.open<UserAgreementView>(App.ViewConf.UserAgreementView)?.setCb(new CallFunc(onAccept, this), null);
  }

  private get bGouState(): boolean {
    return this.btnGou.selected;
  }
  private set bGouState(value: boolean) {
    this.btnGou.selected = value;
  }

  /** The player has changed the tick. */
  private onClickGou(): void {
    if (this.bGouState) return;
    UserAgreementView.openNotice(new CallFunc(() => (this.bGouState = true), this));
  }

  private onLink({ data }: EngineEvent): void {
    App.ViewMgr.open(App.ViewConf.UserAgreementInfoView, [data]);
  }

  // ---- the start

  private onClickBtnStart(): void {
    if (this.preTime < 0) this.preTime = clock.now;
    else if (clock.now - this.preTime < PAUSE) return;
    this.start();
    App.SoundMgr.prePlayBGM();
  }

  private start(): void {
    // Her server and her token are needed again when the line breaks off. Without them it leads nowhere.
    if (App.Session.isUnderWay && AppVars.srvid) return;
    if (AppVars.hasSDK) return AppVars.user && AppVars.srvid ? this.tryLoginGame() : this.loginPlatform();
    const user = account.isTyped ? this.inputAccount.text.trim() : AppVars.user!;
    const isKnown = user === AppVars.user;
    // Asked anew with each tap, a slow line would never answer in time.
    if (isKnown && isComingIn()) return;
    account.type(user);
    // Each account accepts the agreements for itself, and what is still to come was for the one before.
    if (user && !isKnown) {
      this.attempt++;
      const isTicked = this.bGouState;
      this.readConsent();
      this.bGouState ||= isTicked;
      if (!this.bGouState) return this.askConsent(() => this.tryLoginGame());
    }
    this.tryLoginGame();
  }

  private tryLoginGame(): void {
    if (!AppVars.user) return App.TipsCtrl.popTip('账号不能为空');
    if (!this.bGouState) return App.TipsCtrl.popTip('您需要接受用户协议和隐私保密协议才可以进行游戏哦');
    const attempt = ++this.attempt;
    if (!AppVars.srvid) {
      const isWanted = () => this.stage !== null && attempt === this.attempt;
      return webLogin(isWanted, () => {
        // The server is known only now, and the game is about to begin: the board can be opened there.
        App.platform.reqNotice(new CallFunc((notices: object[]) => hangNotices(notices, showTheWay), this));
        this.tryLoginGame();
      });
    }
    if (AppVars.hasSDK) App.platform.loginGame(new CallFunc(this.connect, this));
    else this.connect();
    if (!this.bHasUserAgreement) consent.store();
  }

  private connect(): void {
    if (this.stage) App.getCtrl('LoginCtrl').connectLoginServer();
  }

  // ---- when it doesn't go on

  private onNoNetwork(path: string): void {
    if (!path.startsWith(`${AppVars.pf}/login`)) return;
    App.TipsCtrl.popTip('网络连接失败，请检查网络后重试');
    this.showStart(true);
  }

  /** This scene has no place for the box of a lost connection, and the player needs none: she starts again. */
  private onViewOpen({ data }: EngineEvent): void {
    if ((data as { viewKey: string }).viewKey === LOST) App.TimerMgr.doTimer(1, 1, this.onConnectionLost, this);
  }

  private onConnectionLost(): void {
    App.ViewMgr.close(LOST);
    App.TipsCtrl.popTip('服务器连接已断开，请重新开始');
  }

  // ---- the server, the notices

  updateServer(server: Partial<PhpServerInfo>): void {
    this.server = server;
    showServer(this.btnServer, server);
    if (!App.DeviceUtils.isLocation) AppVars.serverid = server.serverId;
  }

  private onClickServer(): void {
    App.ViewMgr.open(App.ViewConf.LoginServerTipsView, [this.server]);
  }

  private reqNotice(): void {
    App.platform.reqNotice(new CallFunc(this.onNotice, this));
  }

  private onNotice(notices: object[]): void {
    this.btnNotice.visible = notices.length > 0;
    hangNotices(notices, () => this.stage && notices.length && isBoardDue() && this.openNotices());
  }

  private openNotices(): void {
    App.ViewMgr.open(App.ViewConf.NoticeTipsView);
  }
}

/** When the notices come late, the main screen stands without a button for their board. */
function showTheWay(): void {
  App.ViewMgr.getView<MainUIView>('MainUIView')?.updateRightFunBtns();
}
