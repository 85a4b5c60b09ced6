import { PlotEvents } from '#common/events/PlotEvents';
import { PlotConfHelp } from '#config/PlotConfHelp';
import type { PlotChapterConf } from '#config/rows/PlotChapterConf';
import type { PlotSectionConf } from '#config/rows/PlotSectionConf';
import type { StoryPoint } from '#config/rows/PlotSettingConf';

declare module '#core/App' {
  interface Models {
    PlotModel: PlotModel;
  }
}

/** How far the player has come in the story. */
export class PlotModel extends PlotEvents {
  /** The section that she has just completed; 0 once the story has told of it. */
  preAchieveSectionId = 0;

  /** The section that she is at. */
  getSectionId(): number {
    return 0;
  }

  /** Its row; nothing once the story is finished. */
  getPlotSectionConf(): PlotSectionConf | undefined {
    return undefined;
  }

  /** She has come past this point; once the story is finished, past all but its last section. */
  hasPassed([chapter, section]: StoryPoint): boolean {
    const at = this.getPlotSectionConf() ?? PlotConfHelp.getMaxPlotSectionConf();
    return at.chapterId > chapter || (at.chapterId === chapter && at.section > section);
  }

  /** The story before the section's contest has been read. */
  getStoryReadState(_sectionId: number): boolean {
    return false;
  }

  /** The chapter that she is in. */
  getSectionData(): PlotChapterConf | undefined {
    return undefined;
  }
}
