import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import { App } from '#core/App';
import { formatLang } from '#core/texts/StringUtils';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import type { Label, Parts } from '#engine';

export interface ChapterEntry {
  id: number;
}

export interface PlotChapterList extends Parts<'PlotChapterSignSkin'> {}

/** A chapter's sign: over its way, and in the list of all chapters, where it can be closed. */
export class PlotChapterList extends BaseItemRender<ChapterEntry> {
  constructor() {
    super();
    this.skinName = 'PlotChapterListSkin';
  }

  protected override dataChanged(): void {
    const row = PlotConfHelp.getPlotChapterConf(this._data?.id ?? 0);
    if (!row) return;
    this.eChapterLabel.text = formatLang(App._T.find('plotTips1'), row.id);
    this.eNameLabel.text = row.name;
    if (this.part('grpLock')) this.showProgress(row.id);
  }

  private showProgress(chapter: number): void {
    const plot = App.getModel('PlotModel');
    const sections = PlotConfHelp.getPlotSectionAll(chapter);
    this.part<Label>('labCount')!.text = `${sections.filter(({ id }) => plot.isPassed(id)).length}/${sections.length}`;
    this.part<Label>('labLock')!.text = '通过前一章后可解锁本章';
    App.DisplayUtils.setVisibleAndLayout(this.part('grpLock')!, this.isLocked);
    App.DisplayUtils.setVisibleAndLayout(this.part('grpCount')!, !this.isLocked);
    RedPointUtils.showRedPoint2(this, !this.isLocked && PlotConfHelp.getChapterAwardRed(chapter), 0, 1, 8, 24);
  }

  protected override onClick(): void {
    if (!this.part('grpLock') || this.isLocked) return;
    App.SoundMgr.playUIClick();
    App.getModel('PlotModel').upChapter(this._data!.id);
  }

  private get isLocked(): boolean {
    return this._data!.id > App.getModel('PlotModel').getChapterId();
  }
}
