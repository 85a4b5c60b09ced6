import { BaseModel, type EventName } from '#core/ctrl/BaseModel';
import type { SClothe } from '#proto/gen/closet';

/** What `ClosetModel` tells, most of it with the record of the piece concerned. */
export class ClosetEvents extends BaseModel {
  /** The first copy of a piece has come. */
  static readonly ADD_CLOTHE: EventName<[SClothe]> = 'add_clothe';
  static readonly UPDATE_CLOTHE: EventName<[SClothe]> = 'update_clothe';
  /** The whole closet has come; without a record. */
  static readonly INIT_CLOTHE_LIST = 'init_clothe_list';
  /** A piece has come or changed, also while the whole closet comes. */
  static readonly ILLUSTRATED_UPDATE_CLOTHE: EventName<[SClothe]> = 'ILLUSTRATED_UPDATE_CLOTHE';
  /** With whether the menu of the home screen has to hide. */
  static readonly HIDE_MENU: EventName<[boolean]> = 'hide_menu';
}
