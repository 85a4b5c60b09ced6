import { MemoryEvents } from '#common/events/MemoryEvents';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { DisplayObject, Group, Parts } from '#engine';
import { pictureOf } from './MemoryList.ts';

export interface TaskPanel extends Parts<'TaskPanelSkin'> {}

/** Ways into features, for testers, over the picture on display. No window leads here. */
export class TaskPanel extends BaseUxView {
  private readonly model = App.getModel('MemoryModel');

  constructor(layer: Group | null = null) {
    super(layer);
    this.skinName = 'TaskPanelSkin';
  }

  protected override initUI(): void {
    super.initUI();
    const { ViewMgr, ViewConf } = App;
    const to = (sysId: SystemInfo) => () => GameWinManager.setWinID(sysId);
    const battle = { theme: 1, viewConf: ViewConf.ArenaClothesTipsView, scoreArr: Array(9).fill(1000) };
    const ways: [DisplayObject, () => void][] = [
      [this.eMemoryBtn, () => ViewMgr.open(ViewConf.MemoryView)],
      [this.eStoryBtn, to(SystemInfo.PLOT)],
      [this.eGiftBtn, () => ViewMgr.open(ViewConf.GiftView)],
      [this.eGameBtn, to(SystemInfo.GIFT_GAME)],
      [this.eFetterBtn, to(SystemInfo.FETTER)],
      [this.eMailBtn, to(SystemInfo.MAIL)],
      [this.eStory1Btn, () => ViewMgr.open(ViewConf.DialogueCommonView, [{ id: 5, step: 1 }])],
      [this.eStory2Btn, () => ViewMgr.open(ViewConf.StoryBattleSceneView, [battle])],
      [this.eStory3Btn, to(SystemInfo.ARENA)],
    ];
    for (const [button, act] of ways) this.addTouchEvent(button, act);
  }

  protected override addModelEvents(): void {
    this.model.addEventListen(MemoryEvents.MOMORY_UPICONDATA_CHANGE, this.showPicture, this, true);
    this.model.addEventListen(MemoryEvents.MOMORY_ADDICONDATA_CHANGE, this.showButton, this, true);
  }

  private showPicture(picId = this.model.getPicId() ?? 0): void {
    this.eBgImage.source = picId ? pictureOf(picId) : '';
  }

  private showButton(): void {
    this.eMemoryBtn.visible = this.eMemoryBtn.includeInLayout = this.model.getPicList().length > 1;
  }
}
