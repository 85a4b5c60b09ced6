import { startInterval, stopInterval } from '#engine/net/Interval';
import { onWake } from '#engine/net/wake';
import { ProtoMap } from '#proto/ProtoMap';
import { isQuestion } from '#proto/requestKinds';
import { App } from '../App.ts';
import { CallFunc } from '../CallFunc.ts';
import { MessageCenter } from '../ctrl/MessageCenter.ts';
import { Log } from '../Log.ts';
import { GameLogic } from '../time/GameLogic.ts';
import { TimerMgr } from '../time/TimerMgr.ts';
import { Messenger } from './Messenger.ts';
import { reLogin } from './reLogin.ts';
import { Socket, SocketConst } from './Socket.ts';

declare module '#core/App' {
  interface Services {
    Session: Session;
  }
}

export const HEARTBEAT_INTERVAL = 1000;
/** How often stale requests are looked for, and the age at which one is stale. */
export const REQUEST_TIME_OUT = 5000;
/** How long a reconnect may take. */
const RECONNECT_TIME = 10 * 1000;
const MAYBE_LOST = '网络刚刚断开过，上一步可能没有送达，请确认一下';

/** The client's one session with the game server: connects, keeps the heartbeat, and comes back after a loss. */
export class Session extends Messenger {
  /** An attempt to connect is under way. */
  private _isConnecting = false;
  /** The connection was lost and is being made anew. */
  private _isReconnecting = false;
  /** Beats sent since the last one was answered. */
  private _heartBeatCount = 0;
  private _handlerHeartBeat = 0;
  private _connectCallFunc: CallFunc | null = null;
  /** Who plays. */
  private _actorId = 0;

  constructor() {
    super();
    this._registerEvent();
    // Looked at on the next tick, when the clock has caught up with a page that stood still.
    onWake(() => TimerMgr.getInstance().setDelayFrame(1, this._onWake, this, [], true));
  }

  /** Connected, or about to be. */
  get isUnderWay(): boolean {
    return this._isConnected || this._isConnecting;
  }

  heartbeat(): void {
    Log.trace(`session heartbeat = ${this._isConnected}`);
    if (!this._isConnected) return;
    this._heartBeatCount = 0;
    this.removeHeatBeatTick();
    this._handlerHeartBeat = startInterval(() => this._onHeartBeatTick(), HEARTBEAT_INTERVAL);
  }

  removeHeatBeatTick(): void {
    stopInterval(this._handlerHeartBeat);
    this._handlerHeartBeat = 0;
  }

  private _onHeartBeatTick(): void {
    if (this._heartBeatCount > 3) {
      Log.trace('心跳超时，准备重连');
      this._reconnect();
      return;
    }
    this._heartBeatCount++;
    this._beat(true);
  }

  protected override _beat(isTick = false): void {
    this._onTheirWay.beatGoesOut(isTick);
    const { serverTime } = GameLogic.getInstance();
    this.request(ProtoMap.actorBeatTime, { sendTime: serverTime }, this, this._onRequestHeartbeat);
  }

  private _onRequestHeartbeat({ sendTime }: { sendTime: number }): void {
    this._heartBeatCount = 0;
    const { isTick, over } = this._onTheirWay.beatAnswered();
    // Where the server answers some things later than others, their handlers still have some seconds.
    for (const { askers } of over) for (const asker of askers) this._requests.push(asker);
    this._over(over);
    // Whole seconds, which would make the clock jump if they came at any moment.
    if (isTick) GameLogic.getInstance().updateServerTime(sendTime);
  }

  private _onRequestTimeOut(): void {
    this._requests.dropOlderThan(REQUEST_TIME_OUT);
  }

  /** Opens the session. The callback is told SOCKET_CONNECT or SOCKET_NOCONNECT; during an attempt it is ignored. */
  connect(callback: CallFunc): void {
    if (this._isConnecting) return;
    // A connection that is still open would make this one pass for a reconnect.
    this.close();
    this.reset();
    this._connectCallFunc = callback;
    this._isConnecting = true;
    const bus = MessageCenter.getInstance();
    bus.addListener(SocketConst.SOCKET_CONNECT, this._onConnectSuess, this);
    bus.addListener(SocketConst.SOCKET_RECONNECT, this._onReConnectSuess, this);
    bus.addListener(SocketConst.SOCKET_NOCONNECT, this._onConnectFail, this);
    Socket.getInstance().connect();
  }

  close(): void {
    Socket.getInstance().close();
  }

  /** Back to not connected. What was asked in passing is forgotten; its handlers are never called. */
  reset(): void {
    this._isConnected = this._isReconnecting = this._isAway = false;
    this._endAttempt();
    this._requests.clear();
    this._onTheirWay.lineLost();
    this.removeHeatBeatTick();
    TimerMgr.getInstance().remove(this._onRequestTimeOut, this);
  }

  /** Ends the connection from this side, and tells the player half a second later. */
  clientCloseSocket(): void {
    const timer = TimerMgr.getInstance();
    timer.remove(this.clientCloseSocket, this);
    this.close();
    this.reset();
    App.EasyShowLoading?.hideLoading();
    timer.remove(this._onClientClosed, this);
    timer.doTimer(500, 1, this._onClientClosed, this);
  }

  /** The whole client starts again from its loading scene. */
  reLogin(): void {
    reLogin(this);
    this._onTheirWay.dropAskers();
  }

  /**
   * She is in the game. What was on its way when the line broke goes out once more, before anything new. A server that
   * doesn't know its requests again would do them twice: there she is told to look for herself.
   */
  entered(actorId: number): void {
    if (actorId !== this._actorId) this.forget();
    this._actorId = actorId;
    this._isAway = false;
    const isSafe = Boolean(globalThis.AppVars?.knowsRepeats);
    const lost = this._onTheirWay.keep(({ entry, times }) => isSafe || !times || isQuestion(entry));
    for (const sent of this._onTheirWay.all()) this._goOut(sent);
    // Questions change nothing, and the client asks some by itself.
    if (lost.some(({ entry }) => !isQuestion(entry))) App.TipsCtrl?.popTip(MAYBE_LOST);
    this._over(lost);
  }

  /** Whatever was on its way doesn't go out again. */
  forget(): void {
    this._onTheirWay.clear();
  }

  private _registerEvent(): void {
    const bus = MessageCenter.getInstance();
    bus.addListener(SocketConst.SOCKET_CLOSE, this._onSocketClose, this);
    bus.addListener(SocketConst.SOCKET_START_RECONNECT, this._onLineBroken, this);
  }

  private _onConnectSuess(): void {
    Log.trace('_onConnectSuess---!!');
    this._endAttempt();
    this._begin();
    this._connectCallFunc?.exep([SocketConst.SOCKET_CONNECT]);
  }

  private _onConnectFail(): void {
    Log.trace('_onConnectFail---!!');
    this._endAttempt();
    this.close();
    this._connectCallFunc?.exep([SocketConst.SOCKET_NOCONNECT]);
  }

  private _endAttempt(): void {
    this._isConnecting = false;
    const bus = MessageCenter.getInstance();
    bus.removeListener(SocketConst.SOCKET_CONNECT, this._onConnectSuess, this);
    bus.removeListener(SocketConst.SOCKET_NOCONNECT, this._onConnectFail, this);
  }

  private _onReConnectSuess(): void {
    TimerMgr.getInstance().remove(this.clientCloseSocket, this);
    Log.trace('_onReConnectSuess---!!');
    this._endAttempt();
    this._isReconnecting = false;
    this._begin();
    logInAgain();
    App.EasyShowLoading?.hideLoading();
  }

  private _begin(): void {
    this._isConnected = true;
    this.heartbeat();
    const timer = TimerMgr.getInstance();
    timer.remove(this._onRequestTimeOut, this);
    timer.doTimer(REQUEST_TIME_OUT, 0, this._onRequestTimeOut, this);
  }

  /** The connection is lost: the player waits, for ten seconds at most, until there is a new one. */
  private _reconnect(atOnce = false): void {
    this.reset();
    this._isReconnecting = this._isAway = true;
    Socket.getInstance().manualReconnect(atOnce);
    // Hidden first, so that the sign counts this wait once, however often it begins.
    App.EasyShowLoading?.hideLoading();
    App.EasyShowLoading?.showLoading();
    const timer = TimerMgr.getInstance();
    timer.remove(this.clientCloseSocket, this);
    timer.doTimer(RECONNECT_TIME, 1, this.clientCloseSocket, this);
  }

  /** Who has come in elsewhere would be thrown out there. */
  private _onLineBroken(): void {
    if (Socket.getInstance().cameElsewhere) this._onSocketClose();
    else this._reconnect();
  }

  /** A wait that stood still with the page, or had no network, begins anew. */
  private _onWake(): void {
    if (this._isReconnecting) this._reconnect(true);
  }

  private _onSocketClose(): void {
    // The spinner would take every touch from the box.
    App.EasyShowLoading?.hideLoading();
    this.reset();
    this.showSocketCloseView('重新登录');
  }

  private _onClientClosed(): void {
    this.showSocketCloseView('确定');
  }

  /** The box has one button, which starts the client again. */
  private showSocketCloseView(button: string): void {
    const cbOk = new CallFunc(this.reLogin, this);
    const param = { content: '服务器连接已断开', btnCount: 1, btnLabels: [button], cbOk };
    App.ViewMgr.open(App.ViewConf.NetConnectTipsView, [param]);
  }
}

/** After a reconnect the server must be told again who this is. */
function logInAgain(): void {
  const { srvid, user, pwd } = globalThis.AppVars ?? {};
  const model = App.getModel('LoginModel');
  // The role list that follows changes no scene.
  if (model) model.isRelogin = true;
  if (srvid && user && pwd) App.getCtrl('LoginCtrl')?.CCheckPwd?.();
}
