import { PlotEvents } from '#common/events/PlotEvents';
import type { PlotChapterConf } from '#config/rows/PlotChapterConf';

declare module '#core/App' {
  interface Models {
    PlotModel: PlotModel;
  }
}

/** How far the player has come in the story. */
export class PlotModel extends PlotEvents {
  /** The section that she is at. */
  getSectionId(): number {
    return 0;
  }

  /** The chapter that she is in. */
  getSectionData(): PlotChapterConf | undefined {
    return undefined;
  }
}
