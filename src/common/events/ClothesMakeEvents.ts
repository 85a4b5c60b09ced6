import { BaseModel } from '#core/ctrl/BaseModel';

/** What `ClothesMakeModel` tells. */
export class ClothesMakeEvents extends BaseModel {
  /** A piece has been made. */
  static readonly MAKE_CLOTHESMAKE_SUCCESS = 'MAKE_CLOTHESMAKE_SUCCESS';
  static readonly MAKE_DRAWINGSE_UPDATA = 'MAKE_DRAWINGSE_UPDATA';
}
