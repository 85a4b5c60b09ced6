import { PlotEvents } from '#common/events/PlotEvents';
import type { PlotChapterConf } from '#config/rows/PlotChapterConf';
import type { PlotSectionConf } from '#config/rows/PlotSectionConf';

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

  /** The chapter that she is in. */
  getSectionData(): PlotChapterConf | undefined {
    return undefined;
  }
}
