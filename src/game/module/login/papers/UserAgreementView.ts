import { CommonTipsViewParam } from '#common/tips/CommonTipsViewParam';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type EngineEvent, Ev, type Group, type Parts, type TextRun, toRgb } from '#engine';
import { color } from '#engine/skin/tokens';
import { nativeCall } from '#platform/nativeCall';
import { consent } from '../account.ts';

/** The legal documents, by the numbers that the links name. */
export const USER_AGREEMENT = '2';
export const PRIVACY_POLICY = '1';

export interface UserAgreementView extends Parts<'UserAgreementViewSkin'> {}
/** Asks the player to accept the agreements before her account plays on this device for the first time. */
export class UserAgreementView extends BaseUxView {
  /** The accounts that have accepted are stored under this name, "_" and the account. */
  static readonly User_Agreement = consent.KEY;

  private accepted: CallFunc | null = null;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'UserAgreementViewSkin';
  }

  /** What the login screen says beside its tick. */
  static consentLine(): TextRun[] {
    return [
      { text: '我已详细阅读并同意' },
      { text: '《用户协议》', style: { href: USER_AGREEMENT, textColor: toRgb(color.blush[600]) } },
      { text: '和' },
      { text: '《隐私保密政策》', style: { href: PRIVACY_POLICY, textColor: toRgb(color.blush[600]) } },
    ];
  }

  /** Asks whether the consent is really to end, which ends the game; the callback runs if the player thinks again. */
  static openNotice(thinksAgain: CallFunc | null = null): void {
    const leave = new CallFunc(() => App.DeviceUtils.IsNative && nativeCall('exitGame'), UserAgreementView);
    const text = '如果取消授权，将导致游戏异常，您将无法进入游戏。是否确认取消授权并退出游戏？';
    const param = new CommonTipsViewParam('', text, 2, ['我再想想', '取消授权'], thinksAgain, leave);
    App.ViewMgr.open(App.ViewConf.CommonTipsView, [param]);
  }

  protected override initUI(): void {
    super.initUI();
    this.title = '信息';
    this.labText.textFlow = TEXT;
    this.addEvent(Ev.LINK, this.labText, this.onLink);
    this.addTouchEvent(this.btnOk, this.onOk);
    this.addTouchEvent(this.btnCancel, () => UserAgreementView.openNotice());
  }

  /** A refusal tells nobody: the dialog stays. */
  setCb(accepted: CallFunc | null, _refused: CallFunc | null): void {
    this.accepted = accepted;
  }

  private onOk(): void {
    consent.store();
    const { accepted } = this;
    this.accepted = null;
    this.closeSelf();
    accepted?.exe();
  }

  private onLink({ data }: EngineEvent): void {
    App.ViewMgr.open(App.ViewConf.UserAgreementInfoView, [data]);
  }
}

function link(text: string, href: string): TextRun {
  return { text, style: { href, underline: true, textColor: toRgb(color.alert) } };
}

const TEXT: TextRun[] = [
  { text: '欢迎下载本游戏，我们非常重视个人信息和隐私保护。请在使用我们的服务前，详细阅读并同意' },
  link('《用户协议》', USER_AGREEMENT),
  { text: '和' },
  link('《隐私保护协议》', PRIVACY_POLICY),
  {
    text: [
      '',
      '为了提供完整的游戏体验，我们会向你申请必要的权限和信息。您可选择同意或拒绝权限申请，如果拒绝会导致游戏异常，您将无法进入游戏，权限和信息包括：',
      '存储权限：实现账号、图片的缓存和使用，图片保存于分享',
      '设备信息：读取设备唯一标识用于保护账号安全',
    ].join('\n'),
  },
];
