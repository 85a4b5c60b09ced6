import { BaseModel, type EventName } from '#core/ctrl/BaseModel';
import type { SDelSysPreview, SSysPreview, SSysPreviewList } from '#proto/gen/actor';

/** What `SysPreviewModel` tells of the systems that are announced, each time with the server's message. */
export class SysPreviewEvents extends BaseModel {
  static readonly UPDATE_SYSPREVIEW_LIST_CHANGE: EventName<[SSysPreviewList]> = 'UPDATE_SYSPREVIEW_LIST_CHANGE';
  /** One has been announced, or its conditions have changed. */
  static readonly UPDATE_DELSYSPREVIEW_CHANGE: EventName<[SSysPreview]> = 'UPDATE_DELSYSPREVIEW_CHANGE';
  /** One has opened. */
  static readonly DEL_SYSPREVIEW_CHANGE: EventName<[SDelSysPreview]> = 'DEL_SYSPREVIEW_CHANGE';
}
