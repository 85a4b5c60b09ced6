import { clock } from '../time/Clock.ts';
import { nativeShell, type ShellTransport } from './nativeShell.ts';

export interface FakeShellData {
  /** The launch parameters and the version information that the app starts the game with. */
  vars: object;
  version: object;
  /** What the account login gives. */
  login: { openid: string; account?: string };
}

/** Stands in for the app: grants everything, pays nothing, and answers with the next tick. */
export class FakeShell implements ShellTransport {
  readonly calls: { name: string; argument: string }[] = [];

  /** What it answers to each call; a test may give other answers. */
  readonly answers: Record<string, (argument: string) => [callback: string, argument: string][]> = {
    getInitJSData: () => [['onInitJSData', `${JSON.stringify(this.data.vars)}|||${JSON.stringify(this.data.version)}`]],
    initSDK: () => [['onSDKInitBack', '1']],
    sdkLogin: () => [['onSdkLoginBack', JSON.stringify(this.data.login)]],
    sdkLogout: () => [['onSdkLogout', '']],
    sdkPay: () => [['onPay', JSON.stringify({ isOk: true })]],
    showAD: request => ADVERT.map(state => ['onShowAD', advertEvent(request, state)]),
  };

  private due: [string, string][] = [];

  constructor(private readonly data: FakeShellData) {}

  install(): this {
    globalThis.NativeShell = this;
    clock.onTick(this.answer, this);
    return this;
  }

  remove(): void {
    globalThis.NativeShell = undefined;
    clock.offTick(this.answer, this);
  }

  call(name: string, argument: string): void {
    this.calls.push({ name, argument });
    this.due.push(...(this.answers[name]?.(argument) ?? []));
  }

  private answer(): void {
    const { due } = this;
    this.due = [];
    for (const [callback, argument] of due) nativeShell.receive(callback, argument);
  }
}

/** An advert that is watched to its end: showing, reward, closed. */
const ADVERT = ['2', '7', '3'];

function advertEvent(request: string, content: string): string {
  const { adPosId, clientParams } = JSON.parse(request);
  return JSON.stringify({ type: true, content, ext: clientParams, adPostId: adPosId });
}
