import { GameWinManager } from '#common/unlock/GameWinManager';
import { ViewConf } from '#common/ViewConf';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { RES_DIS_FUN_BTN } from '#core/res/directories';
import { addButtonClickSound } from '#core/utils/touch';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import type { Parts } from '#engine';
import type { MainUIView } from '../MainUIView.ts';
import { setPressEffect } from '../pressEffect.ts';
import { RedWatch } from '../redPoints.ts';
import { eFunIds, type FunBtnInfo } from './FunBtnConst.ts';
import { funBtnReds } from './funBtnReds.ts';

export interface FunBtn extends Parts<'funBtnSkin'> {}

/** A button at the right of the main screen. It keeps its record for life: the column is made anew when that changes. */
export class FunBtn extends BaseUxComponent {
  private readonly reds = new RedWatch(red => this.showRed(red));

  constructor(readonly _funInfo: FunBtnInfo) {
    super();
    this.skinName = 'funBtnSkin';
    this.touchChildren = false;
    this.initFunBtn();
  }

  private initFunBtn(): void {
    const { funId, sysId, isFour } = this._funInfo;
    const isPreviewed = sysId !== undefined && GameWinManager.getWinIsPreview(sysId);
    const hasPicture = funId < eFunIds.MAXLEN && funId !== eFunIds.Test;
    this.iconDisplay.source = `${RES_DIS_FUN_BTN}funBtn_${funId}${isPreviewed ? '_2' : ''}.png`;
    this.imgName.source = hasPicture ? `${RES_DIS_FUN_BTN}wb_funIcon_${funId}.png` : '';
    this.label.text = hasPicture ? '' : this._funInfo.text;
    this.imgBgName.source = `mainUI_json.icon_bg_0${isFour ? 2 : 1}`;
    this.imgLock.source = `mainUI_json.icon_bgdisable_0${isFour ? 2 : 1}`;
    this.grpLogo.visible = this.imgLock.visible = isPreviewed;
    this.imgBgName.visible = !isPreviewed;
    this.visible = this.includeInLayout = this.isWanted();
    addButtonClickSound(this);
    setPressEffect(this, !isPreviewed);
  }

  private isWanted(): boolean {
    const { funId, sysId } = this._funInfo;
    if (funId === eFunIds.NOTICE) return App.getModel('HorseRaceLampModel').getNotice().length > 0;
    if (funId === eFunIds.Test) return App.GmMgr.isOpen;
    return sysId === undefined || GameWinManager.getIsShow(sysId);
  }

  /** What is only announced has nothing to show yet. The questionnaire goes when the player has seen it. */
  private showRed(red: boolean): void {
    this.eRedImage.visible = red && !this.grpLogo.visible;
    if (this._funInfo.funId === eFunIds.QUESTIONNAIRE) this.visible = this.includeInLayout = red && this.isWanted();
  }

  protected override onAdded(): void {
    this.addTouchEvent(this, this.onClick);
    this.reds.watch(funBtnReds[this._funInfo.funId]);
  }

  protected override onRemoved(): void {
    this.close();
    this.reds.stop();
  }

  private onClick(): void {
    const { sysId, winKey, param = null, subGroup } = this._funInfo;
    if (sysId !== undefined) {
      // A tap on its lock doesn't count as having seen it.
      if (GameWinManager.getIsOpen(sysId, false)) this.markSeen(sysId);
      GameWinManager.setWinID(sysId, param);
    } else if (winKey) App.ViewMgr.open(ViewConf[winKey], param);
    else if (subGroup) this.unfold(subGroup);
  }

  private markSeen(sysId: SystemInfo): void {
    const settings = App.getModel('SettingModel');
    if (sysId === SystemInfo.FEEDBACK) settings.setFeedbackShow(1);
    if (sysId !== SystemInfo.QUESTIONNAIRE) return;
    // Later she finds it in her profile.
    App.ViewMgr.open(ViewConf.RoleInfoPanel);
    settings.setQuestionnaireShow(1);
  }

  private unfold(group: string): void {
    const main = App.ViewMgr.getView<MainUIView>(ViewConf.MainUIView.key);
    if (main?.bShowSubGroup()) main.hideSubGroup();
    else main?.crateSubGroup(group);
  }
}
