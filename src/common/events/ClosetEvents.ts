import { BaseModel } from '#core/ctrl/BaseModel';

/** What `ClosetModel` tells, most of it with the record of the piece concerned. */
export class ClosetEvents extends BaseModel {
  /** The first copy of a piece has come. */
  static readonly ADD_CLOTHE = 'add_clothe';
  static readonly UPDATE_CLOTHE = 'update_clothe';
  /** The whole closet has come; without a record. */
  static readonly INIT_CLOTHE_LIST = 'init_clothe_list';
  /** A piece has come or changed, also while the whole closet comes. */
  static readonly ILLUSTRATED_UPDATE_CLOTHE = 'ILLUSTRATED_UPDATE_CLOTHE';
  /** With whether the menu of the home screen has to hide. */
  static readonly HIDE_MENU = 'hide_menu';
}
