import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { FetterConfHelp } from '#config/helpers/FetterConfHelp';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import type { ManConf } from '#config/rows/fetter';
import { App } from '#core/App';
import { RES_DIR_MAN_ICON } from '#core/res/directories';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import { Ev, type Parts } from '#engine';

export interface FetterTipsList extends Parts<'FetterTipsListSkin'> {}

/** Somebody in his window, or a stranger in the dark. */
export class FetterTipsList extends BaseItemRender<ManConf> {
  constructor() {
    super();
    this.skinName = 'FetterTipsListSkin';
  }

  protected override initUI(): void {
    super.initUI();
    // Names and levels don't hang in the air until the picture has come.
    this.grpAll.alpha = 0;
    this.addEvent(Ev.COMPLETE, this.eIconImage, () => (this.grpAll.alpha = 1));
  }

  protected override dataChanged(): void {
    const { data } = this;
    if (!data) return;
    const man = App.getModel('FetterModel').getFetterManData(data.id);
    this.eIconImage.source = `${RES_DIR_MAN_ICON}npc_${data.icon}${man ? '' : '_wjs'}.png`;
    this.grpLock.visible = !man;
    this.grpLevel.visible = this.grpName.visible = Boolean(man);
    this.labLock.text = this.unlocking(({ chapterId, section }) => `通关\n${chapterId}-${section}解锁`);
    this.labName.text = data.name;
    this.imgNameDi.source = `pic_name_${data.icon}_png`;
    this.eLevelLabel.text = man ? `${FetterConfHelp.getFetterConfInfo(man.id, man.fetter)!.level}` : '';
    RedPointUtils.showRedPoint2(this.grpAll, FetterConfHelp.getFetterListRed(data.id), 0, 1, 27, 23);
  }

  /** The section of the story in which she meets him. */
  private unlocking(say: (section: { chapterId: number; section: number }) => string): string {
    const section = PlotConfHelp.getFetterManUnlockPlot(this.data!.id);
    return section ? say(section) : '';
  }

  protected override onClick(): void {
    const { data } = this;
    if (!data) return;
    App.SoundMgr.playUIClick();
    const model = App.getModel('FetterModel');
    if (model.getFetterManData(data.id)) model.upMan(data.id);
    else App.TipsCtrl.popTip(this.unlocking(({ chapterId, section }) => `通关故事${chapterId}-${section}后解锁`));
  }
}
