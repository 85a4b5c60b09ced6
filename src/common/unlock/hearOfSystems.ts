import { App } from '#core/App';
import { RoleEvents } from '../events/RoleEvents.ts';
import { SysPreviewEvents } from '../events/SysPreviewEvents.ts';

const { DEL_SYSPREVIEW_CHANGE, UPDATE_DELSYSPREVIEW_CHANGE, UPDATE_SYSPREVIEW_LIST_CHANGE } = SysPreviewEvents;

/** Calls whenever a system has opened, or is announced with other conditions than before. */
export function hearOfSystems(listener: (news: object) => void, receiver: object): void {
  const { RoleModel, SysPreviewModel } = App.models;
  RoleModel?.addEventListen(RoleEvents.UPDATE_SYS_OPEN_STATE, listener, receiver);
  for (const event of [DEL_SYSPREVIEW_CHANGE, UPDATE_DELSYSPREVIEW_CHANGE, UPDATE_SYSPREVIEW_LIST_CHANGE]) {
    SysPreviewModel?.addEventListen(event, listener, receiver);
  }
}
