import { BaseModel } from '#core/BaseModel';

/** What `PlotModel` tells. */
export class PlotEvents extends BaseModel {
  static readonly PLOT_INFO_CHANGE = 'PLOT_INFO_CHANGE';
  /** The player has come to the next section. */
  static readonly PLOT_NEXT_CHANGE = 'PLOT_NEXT_CHANGE';
  /** With the chapter that the player looks at now. */
  static readonly PLOT_UPCHAPTER_CHANGE = 'PLOT_UPCHAPTER_CHANGE';
}
