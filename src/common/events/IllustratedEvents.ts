import { BaseModel, type EventName } from '#core/ctrl/BaseModel';
import type { IllustrationSuit, SIllustrationLevelInfo } from '#proto/gen/closet';

/** What `IllustratedModel` tells. */
export class IllustratedEvents extends BaseModel {
  static readonly ILLUSTRATION_INFO_CHANGE: EventName<[readonly IllustrationSuit[]]> = 'ILLUSTRATION_INFO_CHANGE';
  static readonly ILLUSTRATION_LEVEL_CHANGE: EventName<[SIllustrationLevelInfo]> = 'ILLUSTRATION_LEVEL_CHANGE';
  static readonly ILLUSTRATION_GETAWARD_CHANGE: EventName<[IllustrationSuit]> = 'ILLUSTRATION_GETAWARD_CHANGE';
  /** With the themes whose level has come. */
  static readonly ILLUSTRATION_THEME_LVUP: EventName<[number[]]> = 'ILLUSTRATION_THEME_LVUP';
}
