import { FetterConfHelp } from '#config/helpers/FetterConfHelp';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import type { FetterChatConf } from '#config/rows/fetter';
import { App } from '#core/App';
import type { Parts } from '#engine';
import type { FetterView } from '../FetterView.ts';
import { TaleRow } from './tales.ts';

export interface FetterLdleTalkList extends Parts<'FetterLdleTalkListSkin'> {}

/** A talk: new, heard, or still to come. */
export class FetterLdleTalkList extends TaleRow<FetterChatConf> {
  constructor() {
    super();
    this.skinName = 'FetterLdleTalkListSkin';
  }

  protected override dataChanged(): void {
    const { data, man } = this;
    if (!data || !man) return;
    const isOpen = FetterConfHelp.isTalkUnlocked(data, man);
    this.labTitle.text = data.name;
    this.labNum.text = `+${data.firstGet}`;
    this.grpNew.visible = this.grpLove.visible = isOpen && !man.readChatIds.includes(data.id);
    this.grpNoGet.visible = !isOpen;
    this.labLock.text = isOpen ? '' : this.lock('解锁');
  }

  /** What has to happen before. */
  private lock(opens: string): string {
    const { limit, id } = this.data!;
    if (limit) return `羁绊${limit}级后${opens}`;
    const section = PlotConfHelp.getFetterChatUnlockPlot(id);
    return section ? `故事${section.chapterId}-${section.section}后${opens}` : '';
  }

  protected override onClick(): void {
    const { data, man } = this;
    if (!data || !man) return;
    App.SoundMgr.playUIClick();
    if (!FetterConfHelp.isTalkUnlocked(data, man)) return App.TipsCtrl.popTip(this.lock('可解锁'));
    const isNew = !man.readChatIds.includes(data.id);
    App.ViewMgr.getView<FetterView>('FetterView')?.openDialogue(data.plotId, () => {
      if (isNew) App.getCtrl('FetterCtrl').CFetterChat(data.id);
    });
  }
}
