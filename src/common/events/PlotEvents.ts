import { BaseModel, type EventName } from '#core/ctrl/BaseModel';
import type { CMatchClothes, SInfo, SMatchClothes, SUpdateExtraPlot } from '#proto/gen/plot';

/** What `PlotModel` tells. */
export class PlotEvents extends BaseModel {
  static readonly PLOT_INFO_CHANGE: EventName<[SInfo]> = 'PLOT_INFO_CHANGE';
  /** The player has come to the next section. */
  static readonly PLOT_NEXT_CHANGE: EventName<[SInfo]> = 'PLOT_NEXT_CHANGE';
  /** The stories that have been read before contests. */
  static readonly PLOT_UPDATE_STORY_READ_STATE: EventName<[number]> = 'PLOT_UPDATE_STORY_READ_STATE';
  /** How far she is with the side stories of a section. */
  static readonly PLOT_UPDATE_EXTRA_PLOT_CHANGE: EventName<[SUpdateExtraPlot]> = 'PLOT_UPDATE_EXTRA_PLOT_CHANGE';
  /** A contest has been judged: the verdict, and what she had sent. */
  static readonly PLOT_MATCH_CLOTHES_CHANGE: EventName<[SMatchClothes, CMatchClothes]> = 'PLOT_MATCH_CLOTHES_CHANGE';
  /** With the chapter that the player looks at now. */
  static readonly PLOT_UPCHAPTER_CHANGE: EventName<[number]> = 'PLOT_UPCHAPTER_CHANGE';
}
