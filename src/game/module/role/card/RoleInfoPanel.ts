import { GameWinManager } from '#common/unlock/GameWinManager';
import { ownHead } from '#common/widgets/heads/ownHead';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { RoleAttrConst } from '#core/RoleAttrConst';
import { Version } from '#core/start/Version';
import { formatLang } from '#core/texts/StringUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';
import { nativeCall } from '#platform/nativeCall';
import { EditSingleSignPanel } from '../EditSingleSignPanel.ts';
import { ExchangeCodePanel } from '../operator/ExchangeCodePanel.ts';
import { collectionText, copyId } from './cardTexts.ts';

export interface RoleInfoPanel extends Parts<'RoleInfoPanelSkin'> {}

/** The player's profile, and the way to what belongs to it: name, signature, bag, settings, the operator. */
export class RoleInfoPanel extends BaseUxView {
  private codePanel: ExchangeCodePanel | null = null;
  private signPanel: EditSingleSignPanel | null = null;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'RoleInfoPanelSkin';
  }

  protected override initUI(): void {
    super.initUI();
    const { ViewMgr, ViewConf } = App;
    this.head.touchEnabled = false;
    this.addTouchEvent(this.btnBag, () => ViewMgr.open(ViewConf.GiftView));
    this.addTouchEvent(this.btnFrame, () => ViewMgr.open(ViewConf.SelectHeadPanel));
    this.addTouchEvent(this.btnCopy, () => copyId(this.model.attrValue(AttrEnum.actorId)));
    this.addTouchEvent(this.btnFit, () => ViewMgr.open(ViewConf.ScreenAutoFitView));
    this.addTouchEvent(this.btnCode, this.enterCode);
    this.addTouchEvent(this.btnFeedback, () => GameWinManager.setWinID(SystemInfo.FEEDBACK));
    this.addTouchEvent(this.btnQuestionnaire, () => ViewMgr.open(ViewConf.QuestionnaireTipsView));
    this.addTouchEvent(this.btnLogout, this.logOut);
    this.addTouchEvent(this.btnRename, () => ViewMgr.open(ViewConf.NameEditPanel, [this.labName.text]));
    this.addTouchEvent(this.btnSetting, () => ViewMgr.open(ViewConf.SettingView));
    this.addTouchEvent(this.grpSign, this.editSign);
  }

  override open(): void {
    super.open();
    this.title = App._T.find('TITLE27');
    const [owned, all] = App.getModel('ClosetModel').getClotheCollectProgress();
    const { officialQQ } = AppVars;
    this.labId.text = `id:${this.model.attrValue(AttrEnum.actorId) ?? ''}`;
    this.labCollect.text = collectionText(owned, all);
    this.labVersion.text = `版本号:${Version.build.split('build-').at(-1)}`;
    this.labGroup.text = officialQQ ? formatLang(App._T.find('OfficialQQ'), officialQQ) : '';
    this.grpQuestionnaire.visible = this.grpQuestionnaire.includeInLayout = GameWinManager.getIsShow(
      SystemInfo.QUESTIONNAIRE,
    );
  }

  protected override addModelEvents(): void {
    const { head, name, sign } = AttrEnum;
    this.model.addEventListen(RoleAttrConst.getAttrEvent(head), this.showHead, this, true);
    this.model.addEventListen(RoleAttrConst.getAttrEvent(name), this.showName, this, true);
    this.model.addEventListen(RoleAttrConst.getAttrEvent(sign), this.showSign, this, true);
  }

  override close(): void {
    super.close();
    this.codePanel?.close();
    this.signPanel?.close();
  }

  private get model() {
    return App.getModel('RoleModel');
  }

  private showHead(): void {
    this.head.data = ownHead();
  }

  private showName(): void {
    this.labName.text = this.model.attrValue(AttrEnum.name) ?? '';
  }

  private showSign(): void {
    this.labSign.text = this.model.attrValue(AttrEnum.sign) ?? '';
    this.labSignPrompt.visible = !this.labSign.text;
  }

  private enterCode(): void {
    this.codePanel ??= new ExchangeCodePanel();
    this.addChild(this.codePanel);
    this.codePanel.popIn();
  }

  private editSign(): void {
    this.signPanel ??= new EditSingleSignPanel();
    this.addChild(this.signPanel);
    this.signPanel.setSign(this.labSign.text);
  }

  /** The app's account kit has to forget her too. */
  private logOut(): void {
    if (App.DeviceUtils.IsNative) {
      AppVars.user = '';
      nativeCall('sdkLogout');
    }
    App.Session.reLogin();
  }
}
