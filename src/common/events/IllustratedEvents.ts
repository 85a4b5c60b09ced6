import { BaseModel } from '#core/ctrl/BaseModel';

/** What `IllustratedModel` tells. */
export class IllustratedEvents extends BaseModel {
  static readonly ILLUSTRATION_INFO_CHANGE = 'ILLUSTRATION_INFO_CHANGE';
  static readonly ILLUSTRATION_LEVEL_CHANGE = 'ILLUSTRATION_LEVEL_CHANGE';
  static readonly ILLUSTRATION_GETAWARD_CHANGE = 'ILLUSTRATION_GETAWARD_CHANGE';
  /** With the themes whose level has come. */
  static readonly ILLUSTRATION_THEME_LVUP = 'ILLUSTRATION_THEME_LVUP';
}
