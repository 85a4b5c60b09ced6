import { BaseModel } from '#core/ctrl/BaseModel';

/** What `PlotModel` tells. */
export class PlotEvents extends BaseModel {
  static readonly PLOT_INFO_CHANGE = 'PLOT_INFO_CHANGE';
  /** The player has come to the next section. */
  static readonly PLOT_NEXT_CHANGE = 'PLOT_NEXT_CHANGE';
  /** The stories that have been read before contests. */
  static readonly PLOT_UPDATE_STORY_READ_STATE = 'PLOT_UPDATE_STORY_READ_STATE';
  /** With the chapter that the player looks at now. */
  static readonly PLOT_UPCHAPTER_CHANGE = 'PLOT_UPCHAPTER_CHANGE';
}
