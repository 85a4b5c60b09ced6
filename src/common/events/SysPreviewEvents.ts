import { BaseModel } from '#core/ctrl/BaseModel';

/** What `SysPreviewModel` tells of the systems that are announced, each time with the server's message. */
export class SysPreviewEvents extends BaseModel {
  static readonly UPDATE_SYSPREVIEW_LIST_CHANGE = 'UPDATE_SYSPREVIEW_LIST_CHANGE';
  /** One has been announced, or its conditions have changed. */
  static readonly UPDATE_DELSYSPREVIEW_CHANGE = 'UPDATE_DELSYSPREVIEW_CHANGE';
  /** One has opened. */
  static readonly DEL_SYSPREVIEW_CHANGE = 'DEL_SYSPREVIEW_CHANGE';
}
