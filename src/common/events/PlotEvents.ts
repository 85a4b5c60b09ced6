import { BaseModel } from '#core/ctrl/BaseModel';

/** What `PlotModel` tells. */
export class PlotEvents extends BaseModel {
  static readonly PLOT_INFO_CHANGE = 'PLOT_INFO_CHANGE';
  /** The player has come to the next section. */
  static readonly PLOT_NEXT_CHANGE = 'PLOT_NEXT_CHANGE';
  /** The stories that have been read before contests. */
  static readonly PLOT_UPDATE_STORY_READ_STATE = 'PLOT_UPDATE_STORY_READ_STATE';
  /** How far she is with the side stories of a section. */
  static readonly PLOT_UPDATE_EXTRA_PLOT_CHANGE = 'PLOT_UPDATE_EXTRA_PLOT_CHANGE';
  /** With the chapter that the player looks at now. */
  static readonly PLOT_UPCHAPTER_CHANGE = 'PLOT_UPCHAPTER_CHANGE';
}
