import { table } from '#config/ConfigUtil';
import { eChat } from '#config/chatTypes';
import { GmConfHelp } from '#config/helpers/GmConfHelp';
import type { GmConf, GmSubConf } from '#config/rows/gm';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Group, type Parts } from '#engine';
import type { MainUIView } from '../mainUI/MainUIView.ts';
import { GameCmd } from './GameCmd.ts';

export interface GmView extends Parts<'GmViewSkin'> {}

/** The testers' console: commands to choose from, to change, and to send. */
export class GmView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'GmViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addEvent(Ev.CHANGE, this.tabBarTitle, this.showTab);
    this.addEvent(Ev.CHANGE, this.listSubCommod, () => this.choose(this.listSubCommod.selectedItem as GmSubConf));
    this.addTouchEvent(this.btnSend, this.sendCMd);
    UxUtils.setList<GmConf>(this.tabBarTitle, Object.values(table('GmConf') ?? {}));
    this.tabBarTitle.selectedIndex = 0;
    this.showTab();
  }

  override open(): void {
    super.open();
    this.title = App._T.find('TITLE15');
    App.GmMgr.isOpen = true;
    App.ViewMgr.getView<MainUIView>('MainUIView')?.updateRightFunBtnsLayout();
  }

  /** Also by the Enter key in the local test mode. A hidden console stays silent, whatever is typed elsewhere. */
  sendCMd(): void {
    const { text } = this.inputText;
    if (!this.isShow()) return;
    if (!text.startsWith('@')) return App.TipsCtrl.popTip(App._T.find('PopTips24'));
    if (GameCmd.catchCmd(text)) return;
    App.getCtrl('ChatCtrl').CChat(eChat.Commands, text);
    App.TipsCtrl.popTip(`发送gm ${text}`);
  }

  private showTab(): void {
    const commands = GmConfHelp.getSubCommondListByType(this.tabBarTitle.selectedIndex);
    UxUtils.setList(this.listSubCommod, commands);
    this.listSubCommod.selectedIndex = 0;
    this.choose(commands[0]);
  }

  private choose(command: GmSubConf | undefined): void {
    this.inputText.text = command?.commond ?? '';
    this.txtDesc.text = command?.desc ?? '';
  }
}
