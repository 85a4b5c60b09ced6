import { BaseModel, type EventName } from '#core/ctrl/BaseModel';

/** What `SettingModel` tells. */
export class SettingEvents extends BaseModel {
  static readonly CLIENT_SETTING_CHANGE = 'client_setting_change';

  /** Told with the new value when that one setting changes. */
  static createEventName(key: string): EventName<[value: string]> {
    return `client_Setting_event_${key}`;
  }
}
